import { useState } from 'react';
import { useVisits } from '../../core/navigation/useOnTop';

/** Milliseconds that people need to see something and tap it. A tap that comes sooner is the second of a double tap. */
const REACTION = 300;

/** False while a tap may still be meant for what lay here before: another screen, or the page under a dialog. */
export function useSettled(reaction = REACTION): boolean {
  const [isSettled, setSettled] = useState(false);
  useVisits(() => {
    const timer = setTimeout(() => setSettled(true), reaction);
    return () => {
      clearTimeout(timer);
      setSettled(false);
    };
  });
  return isSettled;
}
