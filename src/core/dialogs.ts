import { t } from '../i18n/t';
import { isInForeground } from '../platform/device/appState';
import { nativeDialog } from '../platform/dialogs/nativeDialog';
import { backInApp } from './backInApp';
import { ignoreSecondTap } from './overlays/ignoreSecondTap';
import { onForget } from './personalData';
import { modalStore } from './stores/modalStore';
import { type Moment, rememberMoment } from './visit';

// The door to messages and questions. `tell` and `ask` show the app's own dialog, of which there is one: an ordinary one
// gives way to the next. The native ones stand above everything, each until it is answered.

/** Closes by its buttons only, waits for its turn and is never replaced: for what signs out, or must not get lost. */
interface Option {
  mustBeSeen?: boolean;
}
interface Confirmation extends Option {
  text: string;
  onAccept?: () => void;
  onDecline?: () => void;
}

let waiting: (Confirmation & { began: Moment })[] = [];
onForget(() => {
  waiting = [];
  dropConfirmations();
});

const shownMustStay = () => modalStore.confirmationModal && !modalStore.confirmationOption.declineAble;

function draw({ text, onAccept, onDecline, mustBeSeen }: Confirmation): void {
  modalStore.confirmationNumber += 1;
  modalStore.confirmationText = text;
  modalStore.confirmationAction = () => onAccept?.();
  modalStore.confirmationDeclineAction = onDecline;
  modalStore.confirmationOption = { declineAble: !mustBeSeen };
  modalStore.confirmationModal = true;
}

/** Asks with "Ya" and "Tidak", or with "Ok" alone when there is nothing to decline. */
export function ask(text: string, onAccept?: () => void, onDecline?: () => void, { mustBeSeen }: Option = {}): void {
  const confirmation = { text, onAccept, onDecline, mustBeSeen };
  const mustWait = mustBeSeen && (modalStore.confirmationModal || modalStore.customDialog);
  if (mustWait || shownMustStay()) waiting.push({ ...confirmation, began: rememberMoment() });
  else draw(confirmation);
}

/** Shows a message with "Ok"; an ordinary one is dropped behind a native question. */
export function tell(message?: unknown, onOk?: () => void, option: Option = {}): void {
  if (modalStore.customDialog && !option.mustBeSeen) return;
  ask(typeof message === 'string' ? message : (JSON.stringify(message) ?? ''), onOk, undefined, option);
}

/** Shows what waits, if nothing is in its way. */
function showNext(): void {
  if (modalStore.confirmationModal || modalStore.customDialog) return;
  const next = waiting.find(({ mustBeSeen }) => mustBeSeen) ?? waiting[0];
  if (!next) return;
  waiting = waiting.filter(other => other !== next);
  const { text, onAccept, onDecline, mustBeSeen, began } = next;
  // What was answered before it may have locked the app.
  if (mustBeSeen) draw(next);
  else began.tell(() => ask(text, onAccept, onDecline));
}

/** Gives what shows the present message once more, for whoever has to take it away. A question isn't asked again. */
export function rememberMessage(): () => void {
  const { confirmationModal, confirmationText, confirmationAction, confirmationDeclineAction } = modalStore;
  const isMessage = confirmationModal && !confirmationDeclineAction && !shownMustStay();
  return () => {
    if (isMessage) tell(confirmationText, confirmationAction);
  };
}

/** Takes back every question and message, shown or waiting, apart from those that must be seen. */
export function dropConfirmations(): void {
  waiting = waiting.filter(({ mustBeSeen }) => mustBeSeen);
  if (modalStore.confirmationModal && !shownMustStay()) closeConfirmation();
}

/**
 * Closes the shown dialog and runs the pressed button's action; a tap outside runs none. The first answer counts: quick
 * fingers reach both buttons before the dialog has gone.
 */
export function closeConfirmation(action?: () => void): void {
  if (!modalStore.confirmationModal) return;
  modalStore.confirmationModal = false;
  action?.();
  showNext();
}

interface Answer {
  label: string;
  cancel?: boolean;
  action?: () => void;
}

/** The phone's own dialog, with buttons of the caller's choice. */
export async function showNatively(title: string, message: string, answers: Answer[]): Promise<void> {
  // iPhones never show one that comes while another app is in front, and nobody could answer it.
  while (!isInForeground()) await backInApp();
  const pressed = await nativeDialog({ title, message, buttons: answers });
  ignoreSecondTap();
  answers[pressed]?.action?.();
}

export const tellNatively = (title: string, message: string, onOk?: () => void): Promise<void> =>
  showNatively(title, message, [{ label: 'OK', action: onOk }]);

/** Gives the answer, once there is one. A further question is dropped while one is open, and counts as declined. */
export async function askNatively(
  title: string,
  message: string,
  onAccept = () => {},
  onDecline = () => {},
  [accept, decline]: readonly [accept: string, decline: string] = ['OK', t('LABEL_GLOBAL_CANCEL')],
): Promise<boolean> {
  if (modalStore.customDialog) return false;
  modalStore.customDialog = true;
  let isAccepted = false;
  const close = (accepts: boolean) => () => {
    isAccepted = accepts;
    modalStore.customDialog = false;
    (accepts ? onAccept : onDecline)();
    showNext();
  };
  await showNatively(title, message, [
    { label: decline, cancel: true, action: close(false) },
    { label: accept, action: close(true) },
  ]);
  return isAccepted;
}

export const YES_OR_NO = ['Ya', 'Tidak'] as const;
