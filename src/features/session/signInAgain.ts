import { RouterDirector } from '../../core/navigation/RouterDirector';
import { ToggleConfirmation } from '../../core/overlays/ToggleConfirmation';
import { onForget } from '../../core/personalData';
import { loginStore } from '../../core/stores/loginStore';
import { t } from '../../i18n/t';
import { rewriteSessionFile } from './sessionFile';

let isAsking = false;
onForget(() => {
  isAsking = false;
});

/** The password that this phone keeps is refused: it is forgotten, and the borrower asked once to sign in, now or later. */
export async function signInAgain(): Promise<void> {
  loginStore.password = null;
  if (isAsking) return;
  isAsking = true;
  // Before anything else: the next start must not find it either.
  await rewriteSessionFile();
  const close = () => {
    isAsking = false;
  };
  const openLogin = () => {
    close();
    RouterDirector('SIGN_IN');
  };
  ToggleConfirmation(t('password_refused'), openLogin, close, { declineAble: false });
}
