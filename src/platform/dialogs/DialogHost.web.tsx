import { useEffect, useLayoutEffect, useState } from 'react';
import { restPressKeys } from '../keys/restPressKeys.web';
import { DateDialog } from './DateDialog';
import { DialogCard } from './DialogCard';
import { type OpenDialog, openDialogs } from './openDialogs';
import { SECOND_TAP } from './secondTap';
import { useOpenDialogs } from './useOpenDialogs';

/** Draws native alerts and the date dialog in the browser. Place it once. */
export function DialogHost() {
  const dialogs = useOpenDialogs();
  const top = dialogs.at(-1);
  const isSettled = useSettled(top);
  // Its first button has the focus at once.
  useLayoutEffect(() => (isSettled ? undefined : restPressKeys()), [isSettled]);

  // The back key belongs to the dialog on top: a date dialog closes, an alert stays. The app never hears it.
  useLayoutEffect(() => {
    if (!top) return;
    const onKey = (event: KeyboardEvent) => {
      if (event.key !== 'Escape') return;
      event.preventDefault();
      event.stopImmediatePropagation();
      if (top.kind === 'date') openDialogs.answer(top, undefined);
    };
    window.addEventListener('keydown', onKey, true);
    return () => window.removeEventListener('keydown', onKey, true);
  }, [top]);

  return (
    <div style={{ display: 'contents', pointerEvents: isSettled ? 'auto' : 'none' }}>
      {dialogs.map(dialog => (
        <Dialog key={dialog.id} dialog={dialog} />
      ))}
    </div>
  );
}

/** False while a tap may still be meant for what lay over the dialog, or for the page under it. */
function useSettled(dialog?: OpenDialog): boolean {
  const [settled, setSettled] = useState<OpenDialog>();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(dialog), SECOND_TAP);
    return () => clearTimeout(timer);
  }, [dialog]);
  return settled === dialog;
}

function Dialog({ dialog }: { dialog: OpenDialog }) {
  if (dialog.kind === 'date') {
    return <DateDialog question={dialog.question} onClose={date => openDialogs.answer(dialog, date)} />;
  }
  const { title, message, buttons } = dialog.question;
  return (
    <DialogCard
      role="alertdialog"
      title={title}
      buttons={buttons.map(({ label, cancel }, index) => ({
        label,
        outlined: cancel,
        onPress: () => openDialogs.answer(dialog, index),
      }))}
    >
      {message}
    </DialogCard>
  );
}
