import { askNatively, tell } from '../../../core/dialogs';
import { isSignedIn } from '../../../core/isSignedIn';
import { OpenDrawer, RouterDirector } from '../../../core/navigation/RouterDirector';
import { loginStore } from '../../../core/stores/loginStore';
import { modalStore } from '../../../core/stores/modalStore';
import { isUnlocked, locked } from '../../../core/stores/statusUserStore';
import { rememberVisit } from '../../../core/visit';
import { t } from '../../../i18n/t';
import { endSession } from '../sessionTimer';

/** Locks the app when nothing is heard from the borrower for as long as the server allows: call it at each sign of him. */
export function idleCheck(): void {
  if (loginStore.idleTimeOut !== null) clearTimeout(loginStore.idleTimeOut);
  const time = isUnlocked() ? loginStore.idleTimeInMilliseconds : 0;
  const isSameVisit = rememberVisit();
  loginStore.idleTimeOut = time ? setTimeout(() => isSameVisit() && endSession(), time) : null;
}

/** Says that the session is over, and leads to the sign-in choice. */
export function sessionConfirmation(): void {
  const text = `${t('INFO_GLOBAL_SESSION')}\n\n${t('INFO_GLOBAL_SESSION_NOTICE')}`;
  if (modalStore.confirmationModal && modalStore.confirmationText === text) return;
  const leave = () => {
    locked();
    RouterDirector('USERS_PAGE');
  };
  tell(text, leave, { mustBeSeen: true });
}

/** As checkIsLogin; a guest finds the way in behind the drawer. */
export function bannerCheckIsLogin(action: () => void): void {
  if (isSignedIn()) action();
  else void askNatively(t('LABEL_GLOBAL_CAPS_INFO'), t('INFO_GLOBAL_YOU_NEED_TO_LOGIN'), OpenDrawer);
}
