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
];
const inFull = (name: string) => FULL.reduce((text, [short, full]) => text.replace(short, full), name);

export const isSameName = (one: string, other: string) => similarity(inFull(one), inFull(other)) === 1;

/** The item that a name means: of those that are more than `alike`, or the same, the one most like it. */
export function findItem(items: readonly PickerItem[], name: string, alike = ALIKE): PickerItem | undefined {
  let best: PickerItem | undefined;
  let likeness = 0;
  const wanted = inFull(name);
  for (const item of items) {
    const own = similarity(inFull(item.pickerName), wanted);
    if (own > likeness) [best, likeness] = [item, own];
  }
  return likeness > alike || likeness === 1 ? best : undefined;
}
