import type { PickerItem } from '../../components/pickerItem';
import { similarity } from '../../core/similarity';

const ALIKE = 0.9;

/** The item that a name means: of those that are more than `alike`, or the same, the one most like it. */
export function findItem(items: readonly PickerItem[], name: string, alike = ALIKE): PickerItem | undefined {
  let best: PickerItem | undefined;
  let likeness = 0;
  for (const item of items) {
    const own = similarity(item.pickerName, name);
    if (own > likeness) [best, likeness] = [item, own];
  }
  return likeness > alike || likeness === 1 ? best : undefined;
}
