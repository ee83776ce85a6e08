import { latinDigits } from './latinDigits';
import { pastePhone } from './pastedPhone';
import { type Pasted, pasteNumber } from './writtenNumbers';

/**
 * What a field takes; every other character is dropped. Letters are A to Z, and "default" takes all. A "card-number" has
 * digits, but whatever else somebody's card shows isn't dropped without a word. In a "street" the 12/5 isn't 125. A "code"
 * takes all, too, but no blanks around a pasted one.
 */
export type InputType =
  | ('numeric' | 'decimal' | 'alphabetic' | 'text' | 'NumericAlphabetic' | 'street' | 'NumericComma')
  | ('default' | 'email-address' | 'phone-pad' | 'card-number' | 'code');

const unwanted: Partial<Record<InputType, RegExp>> = {
  numeric: /[^0-9]/g,
  decimal: /[^0-9.]/g,
  alphabetic: /[^A-Za-z ]/g,
  text: /[^A-Za-z ]/g,
  NumericAlphabetic: /[^A-Za-z0-9 ]/g,
  street: /[^A-Za-z0-9 ]/g,
  NumericComma: /[^0-9.]/g,
  'email-address': /\s/g,
  'phone-pad': /[^0-9]/g,
  'card-number': /\s/g,
};

/**
 * What stands for other characters: decimals have a point, also where the phone's keys have a comma, or an Arabic one.
 * In a street a blank stands for a mark behind a digit, for / and -, and for all blanks at the end.
 */
const instead: Partial<Record<InputType, [marks: RegExp, character: string]>> = {
  decimal: [/[,\u066b]/g, '.'],
  street: [/(\d)[^A-Za-z0-9 ]+ *| *[/-] *| +$/g, '$1 '],
};

export function keep(text: string, type: InputType): string {
  const marked = instead[type] ? text.replace(...instead[type]) : text;
  return unwanted[type] ? marked.replace(unwanted[type], '') : marked;
}

/** The "00" of a pasted "Rp 1.500.000,00" or "1,500,000.00", which would make the amount a hundred times as much. */
const CENTS = /^(\D*\d[\d.]{3,}),\d{1,2}\D*$|^(\D*\d[\d,]{3,})\.\d{1,2}\D*$/;

/** Telephone numbers are kept as they are dialled at home, without the country's 62. */
function read(text: string, type: InputType): string {
  if (type === 'numeric') return keep(text.replace(CENTS, '$1$2'), type);
  return type === 'phone-pad' ? keep(text, type).replace(/^620?/, '0') : keep(text, type);
}

export interface Change {
  /** What the field shows after the change … */
  text: string;
  /** … and where the cursor stands in it. */
  caret?: number;
  /** What it showed before. */
  old: string;
  /** One key in a number, and nothing pasted. The text is then what it means, without marks. */
  isKey?: boolean;
}

function inLatin({ text, caret = text.length, old }: Change): Change {
  const start = latinDigits(text.slice(0, caret));
  return { text: start + latinDigits(text.slice(caret)), caret: start.length, old };
}

/** With how many characters both begin. */
export function sameStart(one: string, other: string): number {
  let same = 0;
  while (same < other.length && one[same] === other[same]) same++;
  return same;
}

/** What has come into a field at once, pasted or filled in by the phone, and not key by key. */
function pastedIn({ text, caret = text.length, old }: Change, type: InputType): Pasted | undefined {
  const start = text.slice(0, caret);
  const behind = text.slice(caret);
  const left = old.slice(0, Math.max(0, old.length - behind.length));
  const same = sameStart(start, left);
  // On a busy phone two quick keys come at once, too. But " 5" was pasted behind the telephone number that is there, and
  // so was "10" where it has no room.
  const isBehind = type === 'phone-pad' && (keep(text, type).length > 13 ? /^.\d$/ : /^\D\d$/).test(start.slice(same));
  if (start.length - same < 3 && !isBehind) return undefined;
  // What gave way may have begun with the same digits.
  const front = same < left.length ? start.slice(0, same).replace(/[\d.]+$/, '') : left;
  return { front, pasted: start.slice(front.length), behind };
}

/** How many digits the longest number has that anybody writes into such a field. */
const longest: Partial<Record<InputType, number>> = { numeric: 16, 'phone-pad': 13 };

interface Entry extends Change {
  /** A pasted text leaves open which telephone number it means, and the field stays as it was. */
  isDoubtful?: boolean;
}

/** What is typed key by key stays as it is, but for digits of other scripts. */
function enter(given: Change, type: InputType, length?: number | null): Entry {
  const change = unwanted[type] ? inLatin(given) : given;
  const most = longest[type];
  const parts = !given.isKey && (most || type === 'code') && pastedIn(change, type);
  if (!parts) return change;
  const { old } = change;
  const { behind } = parts;
  if (most) {
    const paste = type === 'phone-pad' ? pastePhone : pasteNumber;
    const entered = paste(parts, Math.min(most, length ?? most));
    return entered ? { old, ...entered } : { old, text: old, caret: old.length - behind.length, isDoubtful: true };
  }
  const text = change.text.trim();
  return { old, text, caret: text.length - behind.length };
}

export const isDoubtful = (change: Change, type: InputType): boolean => enter(change, type).isDoubtful === true;

/**
 * What is left of a typed or pasted text. Only then it is measured: "0812-0000-0003" fits into 12 places. A full field
 * refuses what was typed at the cursor and keeps what stands behind it.
 */
export function tidy(change: Change, type: InputType, length?: number | null): string {
  const { text, caret = text.length, old } = enter(change, type, length);
  const value = read(text, type);
  const most = Math.max(length ?? Number.POSITIVE_INFINITY, read(old, type).length);
  if (value.length <= most) return value;
  const behind = keep(text.slice(caret), type).slice(0, most);
  return value.slice(0, most - behind.length) + behind;
}

/** Where the cursor belongs once the text is shown anew, such as with other dots: before as many characters as it was. */
export function caretIn(shown: string, change: Change, type: InputType, length?: number | null): number {
  const { text, caret = text.length } = enter(change, type, length);
  const behind = keep(text.slice(caret), type).length;
  let place = 0;
  while (place < shown.length && keep(shown.slice(place), type).length > behind) place++;
  return place;
}
