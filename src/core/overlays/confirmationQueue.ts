import { onForget } from '../personalData';
import { modalStore } from '../stores/modalStore';

export type ConfirmationOption = { declineAble?: boolean };
export type Confirmation = {
  text: string;
  onAccept?: () => void;
  onDecline?: () => void;
  option?: ConfirmationOption | null;
};

/** An alert that closes by its button only, such as one that signs out, must not get lost. */
const mustBeSeen = (confirmation: Confirmation) => confirmation.option?.declineAble === false;
const shownMustStay = () => modalStore.confirmationModal && modalStore.confirmationOption.declineAble === false;

let waiting: Confirmation[] = [];
onForget(() => {
  waiting = [];
});

function draw({ text, onAccept, onDecline, option }: Confirmation): void {
  modalStore.confirmationText = text;
  modalStore.confirmationAction = () => onAccept?.();
  modalStore.confirmationDeclineAction = onDecline;
  modalStore.confirmationOption = { declineAble: option?.declineAble ?? true };
  modalStore.confirmationModal = true;
}

/** Shows it at once in place of an ordinary one; what must be seen waits for its turn and is never replaced. */
export function showConfirmation(confirmation: Confirmation): void {
  const mustWait = mustBeSeen(confirmation) && (modalStore.confirmationModal || modalStore.customDialog);
  if (mustWait || shownMustStay()) waiting.push(confirmation);
  else draw(confirmation);
}

/** Shows what waits, if nothing is in its way. */
export function showNextConfirmation(): void {
  if (modalStore.confirmationModal || modalStore.customDialog) return;
  const next = waiting.find(mustBeSeen) ?? waiting[0];
  if (!next) return;
  waiting = waiting.filter(other => other !== next);
  draw(next);
}

/** Takes back every question and alert, shown or waiting, apart from those that must be seen. */
export function dropConfirmations(): void {
  waiting = waiting.filter(mustBeSeen);
  if (modalStore.confirmationModal && !shownMustStay()) closeConfirmation();
}

/**
 * Closes the shown confirmation and runs the pressed button's action; a tap outside runs none. The first answer counts:
 * quick fingers reach both buttons before the dialog has gone.
 */
export function closeConfirmation(action?: () => void): void {
  if (!modalStore.confirmationModal) return;
  modalStore.confirmationModal = false;
  action?.();
  showNextConfirmation();
}
