import type { PickerItem } from '../../components/parts/pickerItem';
import { similarity } from '../../core/similarity';

const ALIKE = 0.9;

/** Regions are written out here and shortened there. */
const FULL: [short: RegExp, full: string][] = [
  [/^d\.?\s?i\.?\s/i, 'Daerah Istimewa '],
  [/^dki\s/i, 'Daerah Khusus Ibukota '],
  [/^kab\.?\s/i, 'Kabupaten '],
  [/^kep\.?\s/i, 'Kepulauan '],
  [/^kota (adm\w*\.?\s)?(?=jakarta)/i, ''],
  // "1-2 Tahun" is "1 - 2 Tahun".
  [/\s*-\s*/g, '-'],
];
const inFull = (name: string) => FULL.reduce((text, [short, full]) => text.replace(short, full), name.trim());

/** Also "S1" and the "II" of a village. A digit within a word is a letter that was misread; "Kalimantan" has no five. */
const NUMBER = /\b[a-hj-z]?\d+\b|\b(satu|dua|tiga|empat|lima|enam|tujuh|delapan|sembilan)(?=puluh|belas|\b)|\b[ivx]+$/g;
const ROMAN = ['i', 'ii', 'iii', 'iv', 'v', 'vi', 'vii', 'viii', 'ix', 'x'];

const numbersIn = (name: string) =>
  (name.toLowerCase().match(NUMBER) ?? [])
    .map(number => ROMAN.indexOf(number) + 1 || number.replace(/^\D?0*(?=\d)/, ''))
    .join();

/** Blanks are left out here and put in there. */
const letters = (name: string) => name.replace(/\s/g, '').toLowerCase();

export const isSameName = (one: string, other: string) =>
  letters(one) !== '' && (letters(one) === letters(other) || letters(inFull(one)) === letters(inFull(other)));

/** The item that a name means: the same one, or of those with its numbers the one most like it, if more than `alike`. */
export function findItem(items: readonly PickerItem[], name: string, alike = ALIKE): PickerItem | undefined {
  let best: PickerItem | undefined;
  let likeness = 0;
  const wanted = inFull(name);
  const numbers = numbersIn(wanted);
  const same = items.filter(({ pickerName }) => isSameName(pickerName, name));
  const fitting = same.length ? same : items.filter(({ pickerName }) => numbersIn(inFull(pickerName)) === numbers);
  for (const item of fitting) {
    const own = similarity(inFull(item.pickerName), wanted);
    if (own > likeness) [best, likeness] = [item, own];
  }
  return same.length || likeness > alike ? best : undefined;
}
