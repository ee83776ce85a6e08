import { t } from '../../i18n/t';
import { askNatively } from './askNatively';

/** The platform's own dialog with "OK" and "Batal". True once "OK" was pressed. */
export const CustomDialog = (title: string, message: string, onOk = () => {}, onCancel = () => {}): Promise<boolean> =>
  askNatively(title, message, ['OK', t('LABEL_GLOBAL_CANCEL')], onOk, onCancel);
