import type { OTPSessionEntry } from './OTPStore';

type Entry = Pick<
  OTPSessionEntry,
  'inTime' | 'otpTried' | 'otpTriedResend' | 'maxErrorOTP' | 'maxResendCode' | 'maxReuseOTP' | 'otpValidDuration'
>;

/** Too many wrong codes: none is taken until the wait is over. */
export const isShut = ({ otpTried, maxErrorOTP }: Entry) => otpTried !== null && otpTried >= maxErrorOTP;

/** No new code until the wait is over; after the last resend its code still counts. */
export const isLocked = (entry: Entry) =>
  isShut(entry) || (entry.otpTriedResend !== null && entry.otpTriedResend >= entry.maxResendCode);

/** Whole seconds until the next code may be asked for, by the stored time: timers stop in the background. */
export function secondsLeft(entry: Entry, now: number): number {
  const period = isLocked(entry) ? entry.maxReuseOTP : entry.otpValidDuration;
  const left = Math.ceil(period - (now - entry.inTime) / 1000);
  // A clock that was set back must not make the wait longer.
  return Math.min(Math.max(left, 0), period);
}

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** "04:59", and from an hour on "1:00:00". */
export function clockText(seconds: number): string {
  const hours = Math.floor(seconds / 3600);
  const rest = `${twoDigits(Math.floor(seconds / 60) % 60)}:${twoDigits(seconds % 60)}`;
  return hours ? `${hours}:${rest}` : rest;
}
