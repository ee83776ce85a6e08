import { useEffect, useRef, useState } from 'react';
import { useVisits } from '../../core/navigation/useOnTop';
import { endsLostPin } from '../../core/overlays/ignoreSecondTap';
import { whileLoading } from '../../core/overlays/whileLoading';
import { onBackground } from '../../platform/device/appState';
import { PIN_LENGTH } from './pinLength';

/** What is typed on the PIN keys. The last digit submits it, and whatever comes of that, none of it waits afterwards. */
export function usePinEntry(submit: (pin: string) => Promise<void>) {
  const [pin, setPin] = useState('');
  // State lags behind fast fingers.
  const typed = useRef('');
  const isChecking = useRef(false);
  const newestSubmit = useRef(submit);
  newestSubmit.current = submit;

  const change = (next: string) => {
    typed.current = next;
    setPin(next);
  };
  // Digits that wait could be completed, or changed in one place, by whoever holds the phone next.
  useVisits(() => () => change(''));
  // biome-ignore lint/correctness/useExhaustiveDependencies: it only sets, and lasts as long as the screen.
  useEffect(() => onBackground(() => change('')), []);

  async function check(entered: string): Promise<void> {
    isChecking.current = true;
    try {
      await newestSubmit.current(entered);
    } finally {
      isChecking.current = false;
      change('');
    }
  }

  // Always the same two, so that a digit doesn't draw the keys anew.
  const [keys] = useState({
    insertPIN(digit: string) {
      if (isChecking.current || typed.current.length >= PIN_LENGTH) return;
      change(endsLostPin(typed.current.length, PIN_LENGTH) ? digit : typed.current + digit);
      if (typed.current.length === PIN_LENGTH) void whileLoading(check(typed.current), 'loading_pin');
    },
    deleteDigit() {
      if (!isChecking.current) change(typed.current.slice(0, -1));
    },
  });
  return { pin, ...keys };
}
