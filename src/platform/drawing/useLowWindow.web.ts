import { useEffect, useState } from 'react';
import type { LowWindow } from '../abilities';

/** A window has room for a panel and a form below it when it is so many times as high as the panel's first figure. */
const ROOM = 7.5;

/** The keyboard makes a window low, too, and leaves up to so many milliseconds after the field lost the focus. */
const KEYBOARD_LEAVES = 500;
const TYPED = 'textarea, input:not([type=range])';

/** Browsers enlarge letters without telling: the height of a figure tells it. */
export function useLowWindow(): LowWindow {
  // The highest yet, or the panel might move there and back.
  const [figure, setFigure] = useState(0);
  const [isLow, setIsLow] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const look = () => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        if (!document.activeElement?.matches(TYPED)) setIsLow(window.innerHeight < figure * ROOM);
      }, KEYBOARD_LEAVES);
    };
    look();
    window.addEventListener('resize', look);
    window.addEventListener('focusout', look);
    return () => {
      clearTimeout(timer);
      window.removeEventListener('resize', look);
      window.removeEventListener('focusout', look);
    };
  }, [figure]);
  return { isLow, onLayout: ({ nativeEvent }) => setFigure(Math.max(figure, nativeEvent.layout.height)) };
}
