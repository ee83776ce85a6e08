import { type ConfirmationOption, showConfirmation } from './confirmationQueue';

/** Asks a question in the global modal. Without a decline action it has one button, "Ok". */
export function ToggleConfirmation(
  text?: string | null,
  onAccept?: () => void,
  onDecline?: () => void,
  option?: ConfirmationOption | null,
): void {
  showConfirmation({ text: text ?? '', onAccept, onDecline, option });
}
