import { modalStore } from '../stores/modalStore';
import { showNextConfirmation } from './confirmationQueue';
import { tellNatively } from './tellNatively';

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
  const close = (action: () => void) => () => {
    modalStore.customDialog = false;
    action();
    showNextConfirmation();
  };
  await tellNatively(title, message, [
    { label: labels[1], cancel: true, action: close(onDecline) },
    { label: labels[0], action: close(onAccept) },
  ]);
}
