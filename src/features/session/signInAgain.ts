import { ask } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { onForget } from '../../core/personalData';
import { loginStore } from '../../core/stores/loginStore';
import { locked } from '../../core/stores/statusUserStore';
import { t } from '../../i18n/t';
import { firstSignIn } from '../credentials/firstSignIn';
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
    firstSignIn.phone = loginStore.telephone ?? '';
    // Whoever turns back from the login meets the PIN again.
    locked();
    RouterDirector('SIGN_IN');
  };
  ask(t('password_refused'), openLogin, close, { mustBeSeen: true });
}
