/*
 * Holds the open dialogs of the whole app in one list, with the callback that each answer goes to.
 * Opening and answering both replace the list through `change`, which then tells the listeners.
 */
import type { DateQuestion, DialogQuestion } from '../abilities';

interface AlertDialog {
  id: number;
  kind: 'alert';
  question: DialogQuestion;
  onAnswer: (pressed: number) => void;
}
interface DateDialog {
  id: number;
  kind: 'date';
  question: DateQuestion;
  onAnswer: (date: number | undefined) => void;
}
export type OpenDialog = AlertDialog | DateDialog;

let dialogs: readonly OpenDialog[] = [];
let count = 0;
const listeners = new Set<() => void>();

/**
 * Needs a new array each time: React compares the list by identity and would miss a change made in
 * place.
 */
const change = (next: readonly OpenDialog[]) => {
  dialogs = next;
  for (const listener of listeners) listener();
};

/** Dialogs that the app draws itself (`DialogHost`), the newest last. */
export const openDialogs = {
  list: () => dialogs,
  listen(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  open(dialog: Omit<AlertDialog, 'id'> | Omit<DateDialog, 'id'>) {
    count += 1;
    change([...dialogs, { ...dialog, id: count }]);
  },
  /** Closes the dialog and answers; a second press finds it gone. */
  answer<Dialog extends OpenDialog>(dialog: Dialog, answer: Parameters<Dialog['onAnswer']>[0]) {
    if (!dialogs.includes(dialog)) return;
    // Removed before it is answered, so a callback that opens the next dialog or answers again no
    // longer finds this one.
    change(dialogs.filter(other => other !== dialog));
    (dialog.onAnswer as (answer: unknown) => void)(answer);
  },
};
