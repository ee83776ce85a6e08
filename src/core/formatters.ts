import { t } from '../i18n/t';

type Missing = null | undefined;
type Amount = string | number | Missing;

/** An amount with a longer whole part is shown without its decimals. */
const LONGEST = 12;

const isEnglish = (lang: string) => /en/i.test(lang);
const thousandsMark = (lang: string) => (isEnglish(lang) ? ',' : '.');
const decimalMark = (lang: string) => (isEnglish(lang) ? '.' : ',');

const group = (digits: string, lang: string) => digits.replace(/\B(?=(\d{3})+(?!\d))/g, thousandsMark(lang));

/** A number as text without an exponent, which large and tiny ones would get. */
const asText = (value: string | number) =>
  typeof value === 'number' && /e/.test(String(value)) ? value.toFixed(0) : String(value);

const AMOUNT = /^-?\d+(\.\d*)?$/;

/**
 * 1500000 becomes "1.500.000", or "1,500,000" in English. Decimals keep their digits; "00" is dropped.
 * What isn't an amount becomes "-", never another figure.
 */
export function DigitSeperator(value: string | number, lang: string): string;
export function DigitSeperator(value: Amount, lang: string): string | null;
export function DigitSeperator(value: Amount, lang: string) {
  if (value === null || value === undefined) return null;
  const text = asText(value).trim();
  if (text && !AMOUNT.test(text)) return '-';
  const [whole = '', fraction = ''] = text.split('.');
  const grouped = group(whole, lang);
  const hasRoom = grouped.length - fraction.length <= LONGEST;
  return Number(fraction) && hasRoom ? grouped + decimalMark(lang) + fraction : grouped;
}

/** "Rp 1.500.000", as every screen shows money; "-" while the amount isn't known. */
export const rupiah = (value: Amount): string => {
  const amount = DigitSeperator(value, t('languageType'));
  return amount && /^\d/.test(amount) ? `Rp ${amount}` : '-';
};

/** "Rp. 1.500.000", as the screens write it that lend or sell something. */
export const money = (value: Amount): string => rupiah(value).replace(/^Rp /, 'Rp. ');

/** Groups an amount while it is typed. A number is the server's own, so its point is a decimal point. */
export function DigitSeperatorInput(value: string | number, lang: string): string;
export function DigitSeperatorInput(value: Amount, lang: string): string | null;
export function DigitSeperatorInput(value: Amount, lang: string) {
  if (value === null || value === undefined) return null;
  return group(RemoveDigitSeperator(typeof value === 'number' ? asText(Math.trunc(value)) : value), lang);
}

export function RemoveDigitSeperator(text: string): string;
export function RemoveDigitSeperator(text: string | Missing): string | null;
export function RemoveDigitSeperator(text: string | Missing) {
  return text?.replace(/[,.]/g, '') ?? null;
}

/** The tax number's mask, 99.999.999.9-999.999, as far as the digits reach. */
export function NPWPFormat(digits: string): string;
export function NPWPFormat(digits: string | Missing): string | null;
export function NPWPFormat(digits: string | Missing) {
  if (digits === null || digits === undefined) return null;
  const marks: Record<number, string> = { 2: '.', 5: '.', 8: '.', 9: '-', 12: '.' };
  return Array.from(digits, (digit, at) => (marks[at] ?? '') + digit).join('');
}

export function RemoveNPWPSeparator(text: string): string;
export function RemoveNPWPSeparator(text: string | Missing): string | null;
export function RemoveNPWPSeparator(text: string | Missing) {
  return text?.replace(/[,.-]/g, '') ?? null;
}

export function CapitalizedFirst(text: string): string;
export function CapitalizedFirst(text: string | Missing): string | null;
export function CapitalizedFirst(text: string | Missing) {
  return text === null || text === undefined ? null : text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
}

export function CapitalizedString(text: string): string;
export function CapitalizedString(text: string | Missing): string | null;
export function CapitalizedString(text: string | Missing) {
  return text?.toUpperCase() ?? null;
}

/** "0812…003": enough to know a borrower by, for himself and for the support team, and for nobody else. */
export const maskPhone = (telephone: string): string => `${telephone.slice(0, 4)}…${telephone.slice(-3)}`;

/** A colour that is always the same for the same text. */
export function StringToRGB(text: string) {
  let hash = 0;
  for (let at = 0; at < text.length; at++) hash = (text.charCodeAt(at) + Math.imul(31, hash)) | 0;
  const bytes = [hash, hash >> 8, hash >> 16].map(byte => (byte & 255).toString(16).padStart(2, '0'));
  return `#${bytes.join('')}`;
}
