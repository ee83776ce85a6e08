import { latinDigits } from './latinDigits';
import { type Change, type InputType, keep, sameStart, tidy } from './typedText';

/** What has come of a key or a paste. */
export interface Entered extends Omit<Change, 'old'> {
  /** A key of computers, which deletes what stands behind the cursor. */
  isDel?: boolean;
}

interface Typed extends Change {
  /** The same with the marks that he has typed himself: to delete one takes no digit. */
  marked?: string;
}

/** What a field and he know of each other. On a busy phone he types on before it could show what his last key has given. */
export interface Known {
  /** What it has shown since then, if anything. The phone drops that where another key came first. */
  shown?: string;
  /** What stood in it after his last change … */
  told: string;
  /** … and how that was understood. */
  change: Typed;
  /** What the app has: given by the field, or to it. */
  value: string;
}

const numbers: InputType[] = ['numeric', 'decimal', 'NumericComma', 'phone-pad', 'card-number'];
export const isNumber = (type: InputType) => numbers.includes(type);

/** One key in a number: each gives or takes a digit, also where the field's mark stood there. Nothing if it was more. */
function typeKey(entered: Entered & Change, meant: Typed, value: string, type: InputType): Typed | undefined {
  const { text, caret = text.length, old, isDel } = entered;
  const [start, behind] = [text.slice(0, caret), text.slice(caret)];
  const left = old.slice(0, old.length - behind.length);
  if (text === old || left + behind !== old) return undefined;
  const same = sameStart(start, left);
  const key = start.slice(same);
  if (Array.from(key).length > 1) return undefined;

  const digitsOf = (part: string) => keep(latinDigits(part), type);
  const [before, end] = [meant.marked ?? digitsOf(meant.text), digitsOf(behind)];
  if (!before.endsWith(end)) return undefined;
  const taken = digitsOf(left.slice(same)).length;
  const gone = taken || (key || isDel ? 0 : 1);
  const rest = isDel && !taken ? end.slice(1) : end;
  const front = before.slice(0, Math.max(0, before.length - end.length - gone)) + (digitsOf(key) || key);
  // What a full field has refused stands there until it is shown anew, and he may delete it.
  const [had, all, begun] = [digitsOf(value), digitsOf(before), digitsOf(front)];
  const isRefused = tidy({ text: all, old: all }, type).length > had.length;
  const digits = { text: begun + rest, caret: begun.length, old: isRefused ? had : all };
  return { ...digits, isKey: true, marked: front + rest };
}

/** How a change is meant: by what stood in the field before it, which may not be what the app has shown last. */
export function understand(entered: Entered, known: Known, type: InputType): Typed {
  const { text, caret } = entered;
  const { shown, told, change, value } = known;
  // What is pasted once more, over all that it gave, gives the same again.
  const anew = { text, caret, old: text === told ? change.old : (shown ?? value) };
  if (!isNumber(type)) return anew;
  const key = (old: string, meant: Typed) => typeKey({ ...entered, old }, meant, value, type);
  // "0812 999#" is "0812 999" and a mark, and not "0812 9999" with another key in place of its last.
  const onTold = text.length === told.length ? undefined : key(told, change);
  const keys = [
    shown === undefined ? undefined : key(shown, { text: shown, old: shown }),
    // A pasted text is read anew with what he has changed in it.
    onTold && !change.isKey ? { text, caret, old: change.old } : onTold,
  ];
  // "12.345." may be "12.345" and a point, or "12.345.6" less a digit: nobody types points there.
  return keys.find(one => one && one.text !== one.old) ?? keys.find(Boolean) ?? anew;
}
