import { askNatively } from './askNatively';

/** The platform's own dialog with "OK" and "Cancel". */
export function CustomDialog(title: string, message: string, onOk: () => void, onCancel: () => void): void {
  void askNatively(title, message, ['OK', 'Cancel'], onOk, onCancel);
}
