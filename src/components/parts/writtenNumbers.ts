/** The numbers in a text, as far as no blank parts them, but for thousands: 0812-9999-8888, 6.500.000, 6 500 000 */
export const writtenNumbers = (text: string): string[] => text.match(/\d(?:[-.,]*\d| (?=\d{3}(?!\d))\d)*/g) ?? [];

export const digitsIn = (text: string) => text.replace(/\D/g, '');

/** A telephone, an account or a meter. */
const isWhole = (digits: string) => digits.length >= 10;

/** The first whole number in a text: 081299998888, 0812-9999-8888, or as many groups as have room. */
function wholeIn(text: string, most: number): string | undefined {
  let number = '';
  // "50rb" and "50 ribu" are one word; in "HP0812" and "081299998888.50" the number is one of its own.
  const parted = text.replace(/(^|[^-\d])(\d{10,})(?![-\d])/g, '$1 $2 ');
  for (const word of parted.match(/\d[-.()\d]*(?: (?=ribu|rb|gb))?[a-z]*|[^\d ]+/gi) ?? []) {
    const digits = digitsIn(word);
    const isGroup = /^\d[^a-z]*$/i.test(word) && !isWhole(digits);
    if (isGroup && (number + digits).length <= most) {
      // A room isn't the beginning: "kamar 2 0812 9999 8888".
      const isOther = number.length === 1 || (number.length === 2 && /^08\d/.test(digits));
      number = isOther ? digits : number + digits;
    } else {
      const whole = [number, digits].find(isWhole);
      if (whole) return whole;
      number = isGroup ? digits : '';
    }
  }
  return isWhole(number) ? number : undefined;
}

/** Chats have blanks and dashes of their own, and write telephone numbers with the country's. */
const inPlainMarks = (text: string) =>
  text
    .replace(/[^\S\n]/g, ' ')
    .replace(/[‐-―]/g, '-')
    .replace(/(?:\+62|\b62(?=[ -]8))[ (0)-]*/, '0');

/** When a copied message was sent, and by whom: "[29/12 10.46] +62 812-3456-7890:" */
const SENDER = /\[\d\d?[/.:]\d\d?[^\]\n]{0,20}\][^:\n]{0,50}:/g;

/** A text that has come into a field at once, and what stands around it. */
export interface Pasted {
  front: string;
  pasted: string;
  behind: string;
}

/** What then stands in the field, and the cursor's place if not its end. */
export interface Entered {
  text: string;
  caret?: number;
}

/**
 * What a pasted text gives a field for one number. Digits alone go on with those that are there, while there is room. Of
 * other texts the first whole number takes the place of all that is there, or else the longest goes into an empty field.
 * Where only the sender of a message has a whole one, nothing does.
 */
export function pasteNumber({ front, pasted, behind }: Pasted, most: number): Entered | undefined {
  const all = inPlainMarks(pasted);
  const added = inPlainMarks(pasted.replace(SENDER, ''));
  const [begun, digits] = [digitsIn(front), digitsIn(added)];
  const around = begun + digitsIn(behind);
  // Letters in a text without a blank are slips.
  const isOne = /^([-.,()/ \d]*|\S*)$/.test(all);
  const hasRoom = (around + digits).length <= most;
  const own = wholeIn(added, most);
  if (!own && wholeIn(all, most)) return undefined;
  // He may have typed its first digits before he pasted it.
  if (!isOne || !hasRoom || own?.startsWith(begun)) {
    // Or the pasted text has two, and the first began as what gave way to it.
    const isSecond = own && !isWhole(begun) && isWhole(begun + digits.slice(0, digits.indexOf(own)));
    const whole = own && !isSecond ? own : wholeIn(front + added, most);
    if (whole) return { text: whole };
  }
  const numbers = around ? [] : writtenNumbers(added);
  const longest = numbers.reduce((a, b) => (digitsIn(b).length > digitsIn(a).length ? b : a), '');
  const start = front + (isOne ? added : longest);
  return { text: start + behind, caret: start.length };
}
