import { digitsIn, type Entered, type Pasted, pasteNumber } from './writtenNumbers';

/** What can be nothing but an amount, or another country's: "50rb", "50 ribu", "2 GB", " 50.000", "+852". */
const OTHERS = /\b\d+\s?(?:r[ie]bu|rb|gb)\b|(?:^|\s)\d+(?:[.,]000)+(?![-.\d])|\+(?!62)\d+/gi;

/** What may stand between the digits of one number: blanks, dashes, points and all else that chats and people put there. */
const MARKS = /[^\p{L}\d,;:/+*=#@[\]]/gu;

/** A number with its 0, or the country's: 10 to 13 digits, from the beginning of a group to the end of one. */
const PHONE = /\b(?:0|62 *0?) *8 *[1-9](?: *\d){7,10}\b/g;

const commas = (text: string) => ','.repeat(text.length);

/** All telephone numbers that somebody could read in a text, and where each begins first. */
function phonesIn(text: string): Map<string, number> {
  const groups = text
    .replace(OTHERS, commas)
    .replace(MARKS, mark => ' '.repeat(mark.length))
    .replace(/[^\d ]/g, ',')
    // With 12 digits in one piece, a number is complete.
    .replace(/\b((?:08\d|628)\d{9,}) /g, '$1,');
  const phones = [7, 8, 9, 10].flatMap(more => [
    ...groups.matchAll(new RegExp(`\\b(?=(?:(0|62 *0?) *8 *|8)([1-9](?: *\\d){${more}})\\b)`, 'g')),
  ]);
  // Those without the 0 begin within no other.
  const others = groups.replace(PHONE, commas);
  const own = phones.filter(({ index, 1: start }) => start || others[index] !== ',').reverse();
  return new Map(own.map(({ index, 2: digits = '' }) => [`08${digitsIn(digits)}`, index]));
}

/** What stands between two numbers of a text that was pasted over the first: " / ", " 50rb\n" */
const BETWEEN = /^\W*[\n/,;&]|^ .*\n/;

const isWhole = (text: string) => digitsIn(text).length >= 10;

/**
 * What a pasted text gives a field for a telephone number: nothing where it may mean several, as any but the wanted one is
 * a stranger's.
 */
export function pastePhone(parts: Pasted, most: number): Entered | undefined {
  const { front, pasted, behind } = parts;
  const [own, ...more] = phonesIn(pasted);
  if (more.length > 0) return undefined;
  if (own) {
    const [phone, place] = own;
    const between = pasted.slice(0, place);
    const isApart = isWhole(front) && !BETWEEN.test(between);
    const before = isApart ? between : front + between;
    // "813 1111 2222" may go on with digits before it. And of two the first may have begun as what gave way to it.
    const isRest = pasted[place] === '8' && before !== '0' && /\d[-.\s]*$/.test(before);
    return isRest || phonesIn(before).size > 0 ? undefined : { text: phone };
  }
  // A number that is there whole stays, unless he pasted over its "0812" what begins with that, too.
  if (isWhole(front + behind) && !(front.length === 4 && digitsIn(pasted).length > 6)) return undefined;
  const start = front + pasted;
  const all = start + behind;
  const hasRoom = digitsIn(all).length <= most;
  const [phone, ...others] = phonesIn(hasRoom ? start + digitsIn(behind) : start).keys();
  if (others.length > 0) return undefined;
  if (phone) return digitsIn(all) === phone ? { text: all, caret: start.length } : { text: phone };
  const entered = pasteNumber(parts, most);
  // What begins otherwise is refused by the form, in its own words.
  return entered && /^(62|0)?8\d{8}/.test(digitsIn(entered.text)) ? undefined : entered;
}
