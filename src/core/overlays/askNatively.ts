import { nativeDialog } from '../../platform/nativeDialog';
import { modalStore } from '../stores/modalStore';
import { showNextConfirmation } from './confirmationQueue';

/** One two-button native dialog at a time: a further one is dropped while it is open. */
export async function askNatively(
  title: string,
  message: string,
  labels: readonly [accept: string, decline: string],
  onAccept: () => void,
  onDecline: () => void,
): Promise<void> {
  if (modalStore.customDialog) return;
  modalStore.customDialog = true;
  let pressed: number;
  try {
    pressed = await nativeDialog({
      title,
      message,
      buttons: [{ label: labels[0] }, { label: labels[1], cancel: true }],
    });
  } finally {
    modalStore.customDialog = false;
  }
  if (pressed === 0) onAccept();
  else onDecline();
  showNextConfirmation();
}
