import type { DialogQuestion, NativeDialog } from '../abilities';

const open: { question: DialogQuestion; answer: (index: number) => void }[] = [];

export const nativeDialog: NativeDialog = question => new Promise(answer => open.push({ question, answer }));

/** The dialogs on the screen, the newest last. */
export const shownDialogs = (): readonly DialogQuestion[] => open.map(({ question }) => question);

/** Presses a button of the newest dialog, and waits until the app has heard of it. */
export async function pressDialogButton(label: string) {
  const dialog = open.at(-1);
  const index = dialog?.question.buttons.findIndex(button => button.label === label) ?? -1;
  if (!dialog || index < 0) throw new Error(`no open dialog with a button "${label}"`);
  open.pop();
  dialog.answer(index);
  await new Promise(resolve => setImmediate(resolve));
}

/** For the end of a test. */
export const clearDialogs = () => void open.splice(0);
