import { NavigationService } from '../core/navigation/navigationService';
import { CustomDialog } from '../core/overlays/CustomDialog';
import { t } from '../i18n/t';

function tell(title: string, message: string) {
  CustomDialog(
    title,
    message,
    // Past the gates: they would first ask the server that can't be reached.
    () => NavigationService.navigate('HelpSupport'),
    () => {},
  );
}

/** Says that the server can't be reached, with a message of the server when there is one; OK opens the help centre. */
export const errorConnectionMessage = (message = '') =>
  tell('INFO', `${t('INFO_GLOBAL_NOT_CONNECTED')} ${message}`.trim());

export const errorConnectionMessage404 = () => tell('Gagal, Terjadi Kesalahan', t('INFO_GLOBAL_NOT_CONNECTED'));

/** For a request that is never repeated by itself: it may have been carried out. */
export const outcomeUnknownMessage = () => tell('INFO', t('INFO_GLOBAL_OUTCOME_UNKNOWN'));
