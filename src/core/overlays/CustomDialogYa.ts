import { askNatively } from './askNatively';

/** The platform's own dialog with "Ya" and "Tidak". */
export function CustomDialogYa(title: string, message: string, onYes: () => void, onNo: () => void): void {
  void askNatively(title, message, ['Ya', 'Tidak'], onYes, onNo);
}
