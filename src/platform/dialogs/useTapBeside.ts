import { useState } from 'react';

/** A tap that comes sooner is the second of the double tap that opened the dialog. */
const REACTION = 300;

/** What a tap beside the dialog does. */
export function useTapBeside(close: () => void) {
  const [opened] = useState(() => performance.now());
  return () => {
    if (performance.now() - opened > REACTION) close();
  };
}
