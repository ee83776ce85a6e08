import { forgetPerson } from '../../core/personalData';
import { notificationStore } from '../../core/stores/notificationStore';
import { netcoreClearUserIdentity } from '../../network/analytics/netcoreEvents';
import { postAPI_SITBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { unsubscribeTopic } from '../push/topics';
import { removeSessionFile } from './sessionFile';

/** Takes an account off this phone: its messages stay away from now on, and nothing of the person is left. */
export async function forgetAccount(phoneNumber: string | null): Promise<void> {
  const fields = { phoneNumber, token: notificationStore.FCMtoken };
  // The answer matters to nobody.
  if (phoneNumber) void postAPI_SITBackground(Endpoints.DEVICE_INACTIVE, { fields });
  const forgotten = forgetPerson();
  unsubscribeTopic();
  netcoreClearUserIdentity();
  await Promise.allSettled([forgotten, removeSessionFile()]);
}
