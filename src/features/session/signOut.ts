import { lock } from '../../core/lockStore';
import { NavigationService } from '../../core/navigation/navigationService';
import { whileLoading } from '../../core/overlays/whileLoading';
import { forgetPerson } from '../../core/personalData';
import { loginStore } from '../../core/stores/loginStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { netcoreClearUserIdentity } from '../../network/analytics/netcoreEvents';
import { postAPI_SITBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { unsubscribeTopic } from '../push/topics';
import { removeSessionFile } from './sessionFile';
import { stopSessionTimer } from './sessionTimer';

let underway: Promise<void> | undefined;

/** The full sign-out: nothing of the person stays on this device. Always ends on the sign-in choice. */
export function signOut(): Promise<void> {
  underway ??= forgetAccount().finally(() => {
    underway = undefined;
  });
  return underway;
}

async function forgetAccount(): Promise<void> {
  const fields = { phoneNumber: loginStore.telephone, token: notificationStore.FCMtoken };
  // Its headers are read at once, while the session is still there; the answer matters to nobody.
  void postAPI_SITBackground(Endpoints.DEVICE_INACTIVE, { fields });
  stopSessionTimer();
  lock();
  try {
    const forgotten = forgetPerson();
    unsubscribeTopic();
    netcoreClearUserIdentity();
    await whileLoading(Promise.allSettled([forgotten, removeSessionFile()]));
  } finally {
    NavigationService.reset('usersPage');
  }
}
