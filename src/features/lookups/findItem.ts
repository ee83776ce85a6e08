import type { PickerItem } from '../../components/pickerItem';
import { similarity } from '../../core/similarity';

const ALIKE = 0.9;

/** The item that a stored name means: the one with this name, or else the first that is nearly the same. */
export function findItem(items: readonly PickerItem[], name: string, exactly = false): PickerItem | undefined {
  const wanted = name.toUpperCase();
  const same = items.find(({ pickerName }) => pickerName.toUpperCase() === wanted);
  return same ?? (exactly ? undefined : items.find(({ pickerName }) => similarity(pickerName, name) > ALIKE));
}
