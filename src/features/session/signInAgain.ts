import { RouterDirector } from '../../core/navigation/RouterDirector';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { onForget } from '../../core/personalData';
import { loginStore } from '../../core/stores/loginStore';
import { t } from '../../i18n/t';
import { rewriteSessionFile } from './sessionFile';

let isAsking = false;
onForget(() => {
  isAsking = false;
});

/** The password that this phone keeps doesn't count any more: it is forgotten, and the borrower told once to sign in. */
export async function signInAgain(): Promise<void> {
  loginStore.password = null;
  if (isAsking) return;
  isAsking = true;
  // Before anything else: the next start must not find it either.
  await rewriteSessionFile();
  const openLogin = () => {
    isAsking = false;
    RouterDirector('SIGN_IN');
  };
  CustomAlert(t('password_refused'), openLogin, { declineAble: false });
}
