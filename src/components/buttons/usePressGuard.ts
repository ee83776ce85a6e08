import { useContext, useRef } from 'react';
import { Keyboard } from 'react-native';
import { Seen } from '../FirstLook';

export interface PressGuard {
  /** Every press counts, however fast. */
  buttonSpamAble?: boolean;
  /** How long further presses are ignored, in milliseconds. */
  spamTimeout?: number;
  /** Leaves the keyboard open, for whoever goes on typing. */
  keepsKeyboard?: boolean;
}

/** A second tap can't send a request or open a screen twice. */
export function usePressGuard(action?: () => void, options: PressGuard = {}) {
  const { buttonSpamAble = false, spamTimeout = 1000, keepsKeyboard = false } = options;
  const openAgain = useRef(Number.NEGATIVE_INFINITY);
  const seen = useContext(Seen);
  return () => {
    if (!seen.current) return;
    if (!keepsKeyboard) Keyboard.dismiss();
    // Not the wall clock: setting that back would lock the button.
    const now = performance.now();
    if (!buttonSpamAble) {
      if (now < openAgain.current) return;
      openAgain.current = now + spamTimeout;
    }
    action?.();
  };
}
