import { isSignedIn } from '../../core/isSignedIn';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { CustomDialog } from '../../core/overlays/CustomDialog';
import { t } from '../../i18n/t';

/** Runs the action for a signed-in borrower; a guest is told to sign in first. */
export function checkIsLogin(action: () => void): void {
  if (isSignedIn()) action();
  else {
    const signIn = () => RouterDirector('USERS_PAGE');
    CustomDialog(t('LABEL_GLOBAL_CAPS_INFO'), t('INFO_GLOBAL_YOU_NEED_TO_LOGIN'), signIn, () => {});
  }
}
