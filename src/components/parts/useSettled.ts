import { useState } from 'react';
import { useVisits } from '../../core/navigation/useOnTop';
import { onForeground } from '../../platform/device/appState';
import { FIRST_LOOK } from '../../platform/dialogs/secondTap';

/** Milliseconds that people need to see something and tap it. A tap that comes sooner is the second of a double tap. */
const REACTION = 300;

/**
 * False while a tap may still be meant for what lay here before: another screen, or the page under a dialog. A first
 * look begins anew for whoever comes back from another app.
 */
export function useSettled(reaction = REACTION): boolean {
  const [isSettled, setSettled] = useState(false);
  useVisits(() => {
    let timer: ReturnType<typeof setTimeout>;
    const begin = () => {
      clearTimeout(timer);
      setSettled(false);
      timer = setTimeout(() => setSettled(true), reaction);
    };
    begin();
    const stop = reaction === FIRST_LOOK ? onForeground(begin) : undefined;
    return () => {
      stop?.();
      clearTimeout(timer);
      setSettled(false);
    };
  });
  return isSettled;
}
