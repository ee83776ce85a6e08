import { type Added, addNumber } from './writtenNumbers';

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
 * What stands for other characters: decimals have a point, also where the phone's keys have a comma. In a street a blank
 * stands for a mark behind a digit, for / and -, and for all blanks at the end.
 */
const instead: Partial<Record<InputType, [marks: RegExp, character: string]>> = {
  decimal: [/,/g, '.'],
  street: [/(\d)[^A-Za-z0-9 ]+ *| *[/-] *| +$/g, '$1 '],
};

function keep(text: string, type: InputType): string {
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
  /** The value before. */
  old: string;
  /** What stood in front of the selected part, if one gave way. */
  before?: string;
}

/** What a change has added, and what is left around it: nothing where the phone has filled in the field anew. */
function partsOf({ text, caret = text.length, old, before }: Change, type: InputType): Added {
  const start = text.slice(0, caret);
  const behind = text.slice(caret);
  const left = before ?? old.slice(0, Math.max(0, old.length - behind.length));
  // Blanks and dots may have moved meanwhile; only the characters count.
  const kept =
    before === undefined ? keep(old, type).slice(0, -keep(behind, type).length || undefined) : keep(before, type);
  if (kept.startsWith(keep(start, type))) return { front: start, added: '', behind };
  let place = start.startsWith(left) ? left.length : 0;
  while (place < start.length && keep(start.slice(0, place), type).length < kept.length) place++;
  const front = start.slice(0, place);
  if (keep(front, type) !== kept) return { front: '', added: text, behind: '' };
  return { front, added: start.slice(place), behind };
}

/** How many digits the longest number has that anybody writes into such a field. */
const longest: Partial<Record<InputType, number>> = { numeric: 16, 'phone-pad': 13 };

/** What is typed key by key stays as it is. What comes at once was pasted, or filled in by the phone. */
function enter(change: Change, type: InputType, length?: number | null): Change {
  const most = longest[type];
  if (!most && type !== 'code') return change;
  const parts = partsOf(change, type);
  if (parts.added.length < 2) return change;
  const { old } = change;
  if (most) return { old, ...addNumber(parts, text => read(text, type), Math.min(most, length ?? most)) };
  // On a busy phone two quick keys come at once, too, and one may be a blank that he wants.
  if (parts.added.length < 3) return change;
  const text = (parts.front + parts.added + parts.behind).trim();
  return { old, text, caret: text.length - parts.behind.length };
}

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
