import { CustomAlert } from '../../core/overlays/CustomAlert';
import { whileLoading } from '../../core/overlays/whileLoading';
import { settings } from '../../core/settings';
import { loginStore } from '../../core/stores/loginStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { statusUserStore } from '../../core/stores/statusUserStore';
import type { RealAnswer } from '../../network/answer';
import { postAPIBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { appPlatform } from '../../platform/appPlatform';
import { signOut } from './signOut';

const mayCheck = () =>
  !statusUserStore.checkingSingleLogin &&
  statusUserStore.checkingActiveFinish &&
  loginStore.telephone !== null &&
  !statusUserStore.wasOnPin;

/** Another device has taken the account over: one alert that can't be put away, then the sign-out. */
function signOutByForce({ message }: RealAnswer): void {
  statusUserStore.singleLoginShowAlert = true;
  CustomAlert(
    message,
    () => {
      statusUserStore.singleLoginShowAlert = false;
      void signOut();
    },
    { declineAble: false },
  );
}

/**
 * Runs the action when this device still holds the account, also when the server doesn't answer.
 * The first check of a run waits longer than `delay`, while the device registration settles.
 */
export function singleLogin(action?: () => void, delay?: number, showLoading = false): void {
  // The account is known to be elsewhere: whatever is asked for until the sign-out doesn't happen.
  if (statusUserStore.singleLoginShowAlert) return;
  if (!mayCheck()) {
    action?.();
    return;
  }
  const { telephone } = loginStore;
  const wait =
    delay !== undefined && statusUserStore.haveUseTimeout ? delay : settings.firstSingleLoginWait[appPlatform()];
  const check = async () => {
    await new Promise(resolve => setTimeout(resolve, wait));
    statusUserStore.haveUseTimeout = true;
    statusUserStore.checkingSingleLogin = true;
    const answer = await postAPIBackground(Endpoints.SINGLE_LOGIN_CHECKING, {
      fields: { token: notificationStore.FCMtoken },
      // Every move waits for this answer.
      timeLimit: 8_000,
    });
    statusUserStore.checkingSingleLogin = false;
    // Whoever asked has signed out meanwhile, or is about to; his action is nobody's.
    if (loginStore.telephone !== telephone || statusUserStore.singleLoginShowAlert) return;
    if (answer.kind === 'answer' && answer.status === 'FORCE_SIGN_IN') signOutByForce(answer);
    else action?.();
  };
  void (showLoading && action ? whileLoading(check()) : check());
}
