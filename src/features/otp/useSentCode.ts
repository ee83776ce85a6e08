import { useEffect, useRef, useState } from 'react';
import { tell } from '../../core/dialogs';
import { PagePop } from '../../core/navigation/RouterDirector';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { signupLenderStore } from '../../core/stores/signupLenderStore';
import { isSuccess } from '../../network/answer';
import { challengeCode } from './challengeCode';
import { isInUse, keepOtpStore, OTPStore } from './OTPStore';
import { type OtpType, OtpTypes } from './OtpTypes';
import { apiOTPEmailSend, apiOTPSend, phoneFor } from './otpService';
import { isLocked, secondsLeft } from './otpTiming';
import { useNow } from './useNow';

/** Sends the codes of one purpose: when its page opens, when the borrower asks, and by itself after a lock-out. */
export function useSentCode(type: OtpType, onResent: () => void) {
  const [index] = useState(() => OTPStore.data.findIndex(entry => entry.type === type));
  const now = useNow();
  const [isSending, setSending] = useState(false);
  const isOpen = useRef(true);
  const isBusy = useRef(false);
  /** The letters of the newest request. They show once a code has left with them. */
  const letters = useRef('');
  const stored = OTPStore.data[index];
  const entry = isInUse(stored) ? stored : undefined;
  const phone = phoneFor(type);
  // Until the server has answered there is no code whose time could run.
  const seconds = entry?.isSend ? secondsLeft(entry, now) : 0;

  async function send(isResend: boolean) {
    if (!entry) return;
    isBusy.current = true;
    setSending(true);
    const isByEmail = type === OtpTypes.FORGOT_OTP_RESET_CONST;
    const sms = {
      challengeCharacter: letters.current,
      phoneNumber: phone,
      referenceNumber: entry.reffNumber,
      info: type,
    };
    const answer = await (isByEmail ? apiOTPEmailSend(signupLenderStore.email, index) : apiOTPSend(sms, index));
    isBusy.current = false;
    if (answer && isSuccess(answer) && !isByEmail) onBoardingBorrowerStore.challengeCharacter = letters.current;
    if (!isOpen.current) return;
    setSending(false);
    if (answer?.kind !== 'answer') return;
    if (isSuccess(answer)) {
      if (isResend && !isLocked(entry)) onResent();
      return;
    }
    tell(answer.message);
    if (answer.status !== 'INTERVAL_OTP') PagePop();
  }

  function sendNew(isResend: boolean) {
    if (!entry || isBusy.current) return;
    letters.current = challengeCode(type);
    // Those of an earlier code hold until the new one has left.
    if (!entry.isSend) onBoardingBorrowerStore.challengeCharacter = '';
    const time = Date.now();
    Object.assign(entry, { reffNumber: time, inTime: time, isInterval: false, isSend: false });
    keepOtpStore();
    void send(isResend);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    isOpen.current = true;
    const isWaiting = entry?.isSend && secondsLeft(entry, Date.now()) > 0;
    // A code that still counts serves again, and a lock-out goes on.
    const goesOn = isWaiting && entry && (entry.isOtpBorrowerReg || isLocked(entry));
    // Where codes serve again, one that has run out is sent again, and that is told.
    if (!goesOn) sendNew(entry?.isSend === true && entry.isOtpBorrowerReg);
    return () => {
      isOpen.current = false;
    };
  }, []);

  useEffect(() => {
    if (!entry || entry.inTime <= now) return;
    // The clock was set back: the wait would stand still until it has caught up.
    entry.inTime = now;
    keepOtpStore();
  }, [entry, now]);

  const isWaitOver = entry?.isSend === true && seconds === 0 && isLocked(entry);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each lock-out
  useEffect(() => {
    if (isWaitOver) sendNew(true);
  }, [isWaitOver]);

  function sendAgain() {
    if (!entry || isBusy.current) return;
    if (entry.isSend) {
      sendNew(true);
      return;
    }
    // A request without an answer is repeated as it was: the server knows it by its number, and sends no second code.
    entry.inTime = Date.now();
    void send(false);
  }
  return { index, entry, phone, seconds, isSending, sendAgain };
}
