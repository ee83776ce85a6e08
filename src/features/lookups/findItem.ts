import type { PickerItem } from '../../components/pickerItem';
import { similarity } from '../../core/similarity';

const ALIKE = 0.9;

/** The item that a stored name means: the one with this name, or else the first that is nearly the same. */
export const findItem = (items: readonly PickerItem[], name: string, alike = ALIKE): PickerItem | undefined =>
  name === ''
    ? undefined
    : (items.find(({ pickerName }) => pickerName === name) ??
      items.find(({ pickerName }) => similarity(pickerName, name) > alike));
