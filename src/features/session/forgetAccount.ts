import { forgetPerson } from '../../core/personalData';
import { notificationStore } from '../../core/stores/notificationStore';
import { appsFlyerClearCustomerId } from '../../network/analytics/appsFlyerEvents';
import { netcoreClearUserIdentity } from '../../network/analytics/netcoreEvents';
import { push } from '../../platform/push/push';
import { deactivateDevice } from '../push/deviceBinding';
import { restoreTokens } from '../push/tokenInUse';
import { unsubscribeTopic } from '../push/topics';
import { removeSessionFile } from './sessionFile';

/** Takes an account off this phone: its messages stay away from now on, and nothing of the person is left. */
export async function forgetAccount(phoneNumber: string): Promise<void> {
  if (!notificationStore.FCMtoken) await restoreTokens();
  const { FCMtoken, newestToken } = notificationStore;
  // After a lost answer the server may know this phone by either.
  const tokens = new Set([FCMtoken, newestToken || FCMtoken]);
  if (phoneNumber) for (const token of tokens) void deactivateDevice(phoneNumber, token);
  const forgotten = forgetPerson();
  unsubscribeTopic();
  netcoreClearUserIdentity();
  appsFlyerClearCustomerId();
  await Promise.allSettled([forgotten, removeSessionFile(), push.clear()]);
}
