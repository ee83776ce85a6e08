import type { PickerItem } from '../../components/pickerItem';
import { similarity } from '../../core/similarity';

const ALIKE = 0.9;

/** The item that a name means: of those that are more than `alike`, the one most like it. */
export function findItem(items: readonly PickerItem[], name: string, alike = ALIKE): PickerItem | undefined {
  let best: PickerItem | undefined;
  let likeness = alike;
  for (const item of items) {
    const own = similarity(item.pickerName, name);
    if (own > likeness) [best, likeness] = [item, own];
  }
  return best;
}
