/*
 * Turns amounts, changes, texts and phone numbers into what is shown. The helpers written out in
 * full here give null for missing input, while an amount that isn't shortened is left to
 * DigitSeperator.
 */
import { DigitSeperator } from '../formatters';
import { precisionRound } from './numberHelpers';

type Missing = null | undefined;

const TRILLION = 1e12;

/** As DigitSeperator; with a flag, whatever it says, 1234567890123 becomes "1.2T". */
export function DigitSeperatorSub(value: string | number | Missing, lang: string, flag?: unknown): string | null {
  // Rounding down makes 1990000000000 "1.9T" and -1250000000000 "-1.3T". Null counts as 0 and
  // undefined as NaN, so neither is shortened.
  const isShort = flag !== null && flag !== undefined && Math.abs(Number(value)) >= TRILLION;
  return isShort ? `${precisionRound(Number(value) / TRILLION, 1)}T` : DigitSeperator(value, lang);
}

/** 5 becomes "+5". */
export const IndicationFormat = (value: number | Missing): string | null =>
  value === null || value === undefined ? null : `${value > 0 ? '+' : ''}${value}`;

export const LowercaseString = (text: string | Missing): string | null => text?.toLowerCase() ?? null;

/** "+62 812-000" becomes "0812000". */
export const PhoneNumberFormat = (text: string | Missing): string | null =>
  text?.replace(/\D/g, '').replace(/^62/, '0') ?? null;
