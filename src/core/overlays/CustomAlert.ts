import { modalStore } from '../stores/modalStore';
import type { ConfirmationOption } from './confirmationQueue';
import { ToggleConfirmation } from './ToggleConfirmation';

/**
 * Shows a message with an "Ok" button. With `declineAble: false` only the button closes it,
 * and it waits for its turn instead of getting lost behind another dialog.
 */
export function CustomAlert(message?: unknown, onAccept?: () => void, option?: ConfirmationOption | null): void {
  if (modalStore.customDialog && option?.declineAble !== false) return;
  ToggleConfirmation(typeof message === 'string' ? message : JSON.stringify(message), onAccept, undefined, option);
}
