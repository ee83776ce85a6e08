import { randomBytes } from '../../platform/device/randomBytes';
import { type OtpType, OtpTypes } from './OtpTypes';

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';

const prefixes: Partial<Record<OtpType, string>> = {
  [OtpTypes.OTP_REGISTER_BORROWER_CONST]: 'RB',
  [OtpTypes.FORGOT_OTP_RESET_CONST]: 'FP',
  [OtpTypes.PIN_OTP_CREATE_CONST]: 'CP',
};

function randomLetter(): string {
  // Bytes above the last whole round of the alphabet would favour its first letters.
  for (;;) {
    const [byte = 255] = randomBytes(1);
    if (byte < 256 - (256 % LETTERS.length)) return LETTERS.charAt(byte % LETTERS.length);
  }
}

/** Stands on the page and in the SMS, so that people can tell that the two belong together. */
export const challengeCode = (type: OtpType): string =>
  (prefixes[type] ?? 'RS') + Array.from({ length: 4 }, randomLetter).join('');
