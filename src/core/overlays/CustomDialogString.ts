import { tellNatively } from './tellNatively';

/** The platform's own dialog with two labels of the caller's choice. */
export const CustomDialogString = (
  title: string,
  message: string,
  okLabel: string,
  onOk: (() => void) | undefined,
  cancelLabel: string,
  onCancel?: () => void,
): Promise<void> =>
  tellNatively(title, message, [
    { label: cancelLabel, cancel: true, action: onCancel },
    { label: okLabel, action: onOk },
  ]);
