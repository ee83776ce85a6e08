import { digitsIn, type Entered, type Pasted, pasteNumber } from './writtenNumbers';

/** What can be nothing but an amount: "50rb", "50 ribu", "2 GB", " 50.000". */
const AMOUNTS = /\b\d+\s?(?:r[ie]bu|rb|gb)\b|(?:^|\s)\d+(?:[.,]000)+(?![-.\d])/gi;

/** What may stand between the digits of one number: blanks, dashes, points and all else that chats and people put there. */
const MARKS = /[^\p{L}\d,;:/+*=#@[\]]/gu;

/** Behind a slash stands another number of the same person: "0812 9999 8888 / 0813 1111 2222". */
const SECOND = /((?:\d *){10})\/ *(?:\+?62|0)[ \d]*/g;

/** The text as long as before, with blanks for marks, and commas for digits that belong to no number. */
const plain = (text: string): string =>
  text
    .replace(AMOUNTS, amount => ','.repeat(amount.length))
    .replace(MARKS, mark => ' '.repeat(mark.length))
    .replace(SECOND, (both, first) => first.padEnd(both.length, ','));

/** The most digits of a number, and so its most groups: "62 0812…". */
const MOST = 15;

/**
 * All telephone numbers that somebody could read in a text, and where they begin: 10 to 13 digits, from the beginning of
 * a group to the end of one. Without the 0 they begin where no other digits stand before them.
 */
function phonesIn(text: string): Map<string, number> {
  const phones = new Map<string, number>();
  for (const { 0: together, index } of plain(text).matchAll(/\d[ \d]*/g)) {
    // Without a 0: neither Hong Kong's "+852 9123 4567" nor "jam 8 812-3456-789".
    const hasNone = /^8\d/.test(together) && text[index - 1] !== '+';
    const groups = [...together.matchAll(/\d+/g)];
    groups.forEach((group, first) => {
      groups.slice(first, first + MOST).reduce((begun, [digits]) => {
        const [, start, own] = /^(0|620?)?(8[1-9]\d{7,10})$/.exec(begun + digits) ?? [];
        if (own && (start || (first === 0 && hasNone))) phones.set(`0${own}`, index + group.index);
        return begun + digits;
      }, '');
    });
  }
  return phones;
}

/**
 * What a pasted text gives a field for a telephone number: nothing where it may mean several, as any but the wanted one is
 * a stranger's.
 */
export function pastePhone(parts: Pasted, most: number): Entered | undefined {
  const { front, pasted, behind } = parts;
  // Keys that come at once are typed.
  if (front + behind && /^\d{1,9}$/.test(pasted)) return pasteNumber(parts, most);
  const start = front + pasted;
  const [own, ...others] = [...phonesIn(`${front} ${pasted}`)].filter(([, place]) => place > front.length);
  if (own) {
    const [phone, place] = own;
    // Of two in a pasted text the first may have begun as what gave way to it.
    const before = phonesIn(start.slice(0, place - 1)).keys();
    const isFirst = digitsIn(front).length >= 10 || [...before].every(other => other === phone);
    return isFirst && others.length === 0 ? { text: phone } : undefined;
  }
  const goesOn = /^[ \d]*$/.test(plain(pasted)) && digitsIn(start + behind).length <= most;
  const whole = goesOn ? start + behind : start;
  // "813 1111 2222" begins without the 0, and ends no other number that was begun there.
  const alone = /^\D*8/.test(pasted) ? phonesIn(pasted).keys() : [];
  const [only, ...more] = new Set([...phonesIn(whole).keys(), ...alone]);
  if (more.length > 0) return undefined;
  if (only) return goesOn && digitsIn(whole) === only ? { text: whole, caret: start.length } : { text: only };
  const entered = pasteNumber(parts, most);
  // What begins otherwise is refused by the form, in its own words.
  return !/^(62|0)?8\d{8}/.test(digitsIn(entered.text)) ? entered : undefined;
}
