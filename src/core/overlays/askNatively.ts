import { modalStore } from '../stores/modalStore';
import { showNextConfirmation } from './confirmationQueue';
import { tellNatively } from './tellNatively';

/**
 * Gives the answer, once there is one. One two-button native dialog at a time: a further one is dropped while it is
 * open, and counts as declined.
 */
export async function askNatively(
  title: string,
  message: string,
  labels: readonly [accept: string, decline: string],
  onAccept: () => void,
  onDecline: () => void,
): Promise<boolean> {
  if (modalStore.customDialog) return false;
  modalStore.customDialog = true;
  let isAccepted = false;
  const close = (accepts: boolean) => () => {
    isAccepted = accepts;
    modalStore.customDialog = false;
    (accepts ? onAccept : onDecline)();
    showNextConfirmation();
  };
  await tellNatively(title, message, [
    { label: labels[1], cancel: true, action: close(false) },
    { label: labels[0], action: close(true) },
  ]);
  return isAccepted;
}
