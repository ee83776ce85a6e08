/*
 * Fits differing argument lists to the dialog functions of the app. The first two translate their
 * option with optionOf, and the rest end in native dialogs, with unknown values made into text
 * first where the signature allows them.
 */
import { ask, askNatively, showNatively, tell, tellNatively, YES_OR_NO } from '../dialogs';

// The dialogs by the names that other teams use. The app itself takes core/dialogs.

type Action = () => void;
type Option = { declineAble?: boolean } | null;
/**
 * Only an explicit false makes the dialog one that must be seen; null, no option or an empty
 * object doesn't.
 */
const optionOf = (option?: Option) => ({ mustBeSeen: option?.declineAble === false });

export const CustomAlert = (message?: unknown, onAccept?: Action, option?: Option) =>
  tell(message, onAccept, optionOf(option));

export const ToggleConfirmation = (text?: string | null, onAccept?: Action, onDecline?: Action, option?: Option) =>
  ask(text ?? '', onAccept, onDecline, optionOf(option));

export const SimpleDialog = tellNatively;

/**
 * JSON.stringify gives undefined for undefined or a function, hence the fallback to "". Null
 * becomes the text "null".
 */
const asText = (value: unknown) => (typeof value === 'string' ? value : (JSON.stringify(value) ?? ''));

export const CustomAlertWithTitle = (title: unknown, message: unknown, onOk?: Action) =>
  tellNatively(asText(title), asText(message), onOk);

export const CustomDialog = (title: string, message: string, onOk: Action, onCancel: Action) =>
  askNatively(title, message, onOk, onCancel);

export const CustomDialogYa = (title: string, message: string, onYes: Action, onNo: Action) =>
  askNatively(title, message, onYes, onNo, YES_OR_NO);

export const CustomDialogString = (
  title: string,
  message: string,
  okLabel: string,
  onOk: Action | undefined,
  cancelLabel: string,
  onCancel?: Action,
) =>
  showNatively(title, message, [
    { label: cancelLabel, cancel: true, action: onCancel },
    { label: okLabel, action: onOk },
  ]);
