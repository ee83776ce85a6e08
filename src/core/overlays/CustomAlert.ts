import { modalStore } from '../stores/modalStore';
import type { ConfirmationOption } from './confirmationQueue';
import { ToggleConfirmation } from './ToggleConfirmation';
import { toggleLoading } from './toggleLoading';

/**
 * Shows a message with an "Ok" button. With `declineAble: false` only the button closes it,
 * and it waits for its turn instead of getting lost behind another dialog.
 */
export function CustomAlert(message?: unknown, onAccept?: () => void, option?: ConfirmationOption | null): void {
  if (modalStore.customDialog && option?.declineAble !== false) return;
  // The loading screen lies above the alert and would hide it.
  toggleLoading(false);
  ToggleConfirmation(typeof message === 'string' ? message : JSON.stringify(message), onAccept, undefined, option);
}
