/** 081299998888, 0812-9999-8888: with ten digits or more between two blanks, a number is complete. */
const complete = /(?:\d{10,}|\d(?:[-.)]?\d){9,})/.source;
/** 6.500.000, 1,500,000.00 */
const amount = /\d{1,3}(?:[.,]\d{3})+(?:[.,]\d\d)?(?![-.,]?\d)/.source;
/** The first group of others, but not the 2 of "kamar 2 0812 9999 8888". */
const first = /(?![1-9][ )])\d+/.source;
/** What may stand between two groups: 0812 9999, 0812 - 9999, (021) 555. */
const between = / ?- ?|[.,]|\) ?| {1,2}/.source;
/** The next group, but not the 50 of "0812 9999 8888 50rb", nor the hour of 10:15. */
const next = /\d+(?![\da-z]|:\d)/.source;

const number = new RegExp(`${complete}|${amount}|${first}(?:(?:${between})(?!${complete})${next})*|\\d`, 'gi');

/** The numbers in what somebody has written, with their marks. */
export const writtenNumbers = (text: string): string[] =>
  text
    // Chats have blanks and dashes of their own.
    .replace(/[^\S\n]/g, ' ')
    .replace(/[‐-―]/g, '-')
    // The country's number belongs to what follows it.
    .replace(/(?:^|\+)62\W+/g, '62')
    .match(number) ?? [];

const digitsIn = (text: string) => text.replace(/\D/g, '');

/** What a field would keep of a number. */
type Read = (number: string) => string;

/** A telephone, an account or a meter, not an amount or half a number. */
const isWhole = (digits: string) => digits.length >= 10;

/** The number that is meant in a text with several: the first whole one, else the longest. */
function numberIn(text: string, read: Read, most: number): string {
  const numbers = writtenNumbers(text);
  const whole = numbers.find(each => isWhole(read(each)));
  // Without a blank it is one, with slips in it.
  if (!whole && !/\s/.test(text)) return text;
  let meant = whole ?? numbers.reduce((a, b) => (read(b).length > read(a).length ? b : a), '');
  // Groups that have no room are another number: a short one in front, such as that of a house, or those behind.
  while (read(meant).length > most && meant.includes(' ')) meant = meant.replace(/^\d\d? | [^ ]*$/, '');
  return meant;
}

/** A text that has come into a field at once, and what is left around it. */
export interface Added {
  front: string;
  added: string;
  behind: string;
}

/**
 * What then stands in a field for one number, and the cursor's place if not its end. A whole number takes the place of
 * another; a part, or the rest of a begun one, goes on with the digits around it.
 */
export function addNumber({ front, added, behind }: Added, read: Read, most: number) {
  const all = front + added + behind;
  const isOne = read(all).length <= most && writtenNumbers(all).length === 1;
  const text = isOne ? added : numberIn(added, read, most);
  const digits = read(text);
  const begun = digitsIn(front);
  const around = begun + digitsIn(behind);
  if (!around) return { text };

  const goesOn = /^\W*\d/.test(added) && digitsIn(added).startsWith(digitsIn(text));
  const hasRoom = (around + digits).length <= most;
  // He had typed its first digits before he pasted it.
  const startsAnew = begun.length > 1 ? digits.startsWith(begun) : begun === '0' && digits.startsWith('08');
  if (isWhole(digits) && (!goesOn || !hasRoom || startsAnew)) return { text };
  const start = goesOn ? front + text : front;
  return { text: start + behind, caret: start.length };
}
