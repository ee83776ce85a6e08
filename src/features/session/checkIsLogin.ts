import { isSignedIn } from '../../core/isSignedIn';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { CustomDialog } from '../../core/overlays/CustomDialog';
import { t } from '../../i18n/t';

/** Whether somebody is signed in; a guest is told to do so first. */
export function checkIsLogin(): boolean {
  if (isSignedIn()) return true;
  const signIn = () => RouterDirector('USERS_PAGE');
  CustomDialog(t('LABEL_GLOBAL_CAPS_INFO'), t('INFO_GLOBAL_YOU_NEED_TO_LOGIN'), signIn, () => {});
  return false;
}
