import { askNatively } from '../core/dialogs';
import { NavigationService } from '../core/navigation/navigationService';
import { t } from '../i18n/t';

// Past the gates: they would first ask the server that can't be reached.
const openHelp = () => NavigationService.navigate('HelpSupport');

const tell = (title: string, message: string) =>
  void askNatively(title, message, undefined, openHelp, ['OK', t('FOOTER_HELPDESK')]);

/** Says that the server can't be reached, with a message of the server when there is one, and offers the help centre. */
export const errorConnectionMessage = (message = '') =>
  tell('INFO', `${t('INFO_GLOBAL_NOT_CONNECTED')} ${message}`.trim());

export const errorConnectionMessage404 = () => tell('Gagal, Terjadi Kesalahan', t('INFO_GLOBAL_NOT_CONNECTED'));

/** For a request that is never repeated by itself: it may have been carried out. */
export const outcomeUnknownMessage = () => tell('INFO', t('INFO_GLOBAL_OUTCOME_UNKNOWN'));

/** What comes from the push service is missing, not the line. */
export const noTokenMessage = () => tell('INFO', t('INFO_GLOBAL_NO_PUSH_TOKEN'));

/** The line is fine: whoever looks at it looks in vain. */
export const unreadableMessage = () => tell('INFO', t('INFO_GLOBAL_UNREADABLE'));
