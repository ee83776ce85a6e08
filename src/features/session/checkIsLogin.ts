import { askNatively } from '../../core/dialogs';
import { isSignedIn } from '../../core/isSignedIn';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { t } from '../../i18n/t';

/** Whether somebody is signed in; a guest is told to do so first. */
export function checkIsLogin(): boolean {
  if (isSignedIn()) return true;
  const signIn = () => RouterDirector('USERS_PAGE');
  askNatively(t('LABEL_GLOBAL_CAPS_INFO'), t('INFO_GLOBAL_YOU_NEED_TO_LOGIN'), signIn);
  return false;
}
