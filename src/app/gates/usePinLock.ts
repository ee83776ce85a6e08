import { useEffect, useRef, useState } from 'react';
import { useOnTop } from '../../core/navigation/useOnTop';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { whileLoading } from '../../core/overlays/whileLoading';
import { statusUserStore } from '../../core/stores/statusUserStore';
import type { PinGateParams } from '../../features/credentials/PinGateParams';
import { PIN_LENGTH } from '../../features/credentials/pinLength';
import { rebindChangedDevice } from '../../features/push/deviceBinding';
import { pinAccepted } from '../../features/session/pinLock';
import { renewSession } from '../../features/session/sessionChecking';
import { signOut } from '../../features/session/signOut';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { logPost } from '../../network/remoteLog';
import { onBackground } from '../../platform/appState';

/** The entry of the PIN lock: the sixth digit renews the server session and asks whether the PIN is right. */
export function usePinLock({ data, action, blockAction }: PinGateParams) {
  const [pin, setPin] = useState('');
  // State lags behind fast fingers.
  const typed = useRef('');
  const isChecking = useRef(false);
  useEffect(() => {
    statusUserStore.wasOnPin = true;
  }, []);

  const change = (next: string) => {
    typed.current = next;
    setPin(next);
  };
  // Digits that wait could be completed, or changed in one place, by whoever holds the phone next.
  useOnTop(() => () => change(''));
  // biome-ignore lint/correctness/useExhaustiveDependencies: it only sets, and lasts as long as the lock.
  useEffect(() => onBackground(() => change('')), []);

  async function check(entered: string): Promise<void> {
    const answer = await postAPIEncryptV2(Endpoints.VALIDATION_PIN, { data: { pin: entered } });
    if (answer.kind === 'none') return;
    if (answer.status === 'SUCCESS') {
      pinAccepted();
      action?.(data, entered);
    } else if (answer.status === 'BLOCK_PIN') {
      CustomAlert(answer.message, signOut, { declineAble: false });
      blockAction?.();
    } else CustomAlert(answer.message);
  }

  async function submit(entered: string): Promise<void> {
    isChecking.current = true;
    logPost('PIN ');
    try {
      // The server opens the PIN with the push token that it knows.
      await rebindChangedDevice();
      if (await renewSession()) await check(entered);
    } finally {
      isChecking.current = false;
      change('');
    }
  }

  return {
    pin,
    insertPIN(digit: string) {
      if (isChecking.current || typed.current.length >= PIN_LENGTH) return;
      change(typed.current + digit);
      if (typed.current.length === PIN_LENGTH) void whileLoading(submit(typed.current));
    },
    deleteDigit() {
      if (!isChecking.current) change(typed.current.slice(0, -1));
    },
  };
}
