import { tell } from '../../core/dialogs';
import { isSignedIn } from '../../core/isSignedIn';
import { joinUnderway } from '../../core/joinUnderway';
import type { Answered } from '../../core/navigation/gates';
import { settings } from '../../core/settings';
import { notificationStore } from '../../core/stores/notificationStore';
import { deviceConfirmed, deviceLost, isUnlocked, statusUserStore } from '../../core/stores/statusUserStore';
import { rememberVisit } from '../../core/visit';
import { postAPIBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { appPlatform } from '../../platform/device/appPlatform';
import { signOut } from './signOut';

/** Asks the server, once for all who want to know at the same time. Without an answer the account counts as here. */
const ask = joinUnderway(async (): Promise<boolean> => {
  const isSameVisit = rememberVisit();
  // The registration of the device has to settle first.
  const wait = statusUserStore.device === 'new' ? settings.firstSingleLoginWait[appPlatform()] : 0;
  if (wait > 0) await new Promise(resolve => setTimeout(resolve, wait));
  const answer = await postAPIBackground(Endpoints.SINGLE_LOGIN_CHECKING, {
    fields: { token: notificationStore.FCMtoken },
    // Every move waits for this answer.
    timeLimit: 8_000,
  });
  // What was asked for by somebody who has left is nobody's.
  if (!isSameVisit()) return false;
  if (answer.kind === 'answer' && answer.status === 'FORCE_SIGN_IN') {
    deviceLost();
    tell(answer.message, signOut, { mustBeSeen: true });
    return false;
  }
  deviceConfirmed();
  return true;
});

/** Whether this device still holds the account, as `gates.isHeldHere` tells it. */
export function isHeldHere(before: 'move' | 'submit' = 'move'): Answered {
  const { device } = statusUserStore;
  // The account is known to be elsewhere: whatever is asked for until the sign-out doesn't happen.
  if (device === 'lost') return false;
  // At the lock the new session tells.
  const cantTell = device === 'unknown' || !isUnlocked() || !isSignedIn();
  if (cantTell || (device === 'new' && before === 'move')) return true;
  return ask();
}

/** Runs the action when this device still holds the account. */
export async function singleLogin(action?: () => void): Promise<void> {
  if (await isHeldHere()) action?.();
}
