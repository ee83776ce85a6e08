import { t } from '../../i18n/t';
import { askNatively } from './askNatively';

/** The platform's own dialog with "OK" and "Batal". */
export function CustomDialog(title: string, message: string, onOk: () => void, onCancel: () => void): void {
  void askNatively(title, message, ['OK', t('LABEL_GLOBAL_CANCEL')], onOk, onCancel);
}
