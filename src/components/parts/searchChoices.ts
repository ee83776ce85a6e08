import type { PickerItem } from './pickerItem';

/**
 * Makes the search of a list: one or two letters find names that begin with them, more find them anywhere.
 * The names are prepared once, so that each key press only compares.
 */
export function searchChoices(data: readonly PickerItem[]): (search: string) => readonly PickerItem[] {
  let names: string[] | undefined;
  return search => {
    if (search === '') return data;
    names ??= data.map(item => item.pickerName.toUpperCase());
    const wanted = search.toUpperCase();
    const fits = (name: string) => (search.length < 3 ? name.startsWith(wanted) : name.includes(wanted));
    return data.filter((_, index) => fits(names?.[index] ?? ''));
  };
}
