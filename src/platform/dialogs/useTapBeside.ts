import { useState } from 'react';
import { SECOND_TAP } from './secondTap';

/** What a tap beside the dialog does. */
export function useTapBeside(close: () => void) {
  const [opened] = useState(() => performance.now());
  return () => {
    if (performance.now() - opened > SECOND_TAP) close();
  };
}
