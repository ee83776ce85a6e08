import type { TextInputChangeEvent, TextInputInstance } from 'react-native';

type Selection = { selection?: { end: number } };

/** Where the cursor stands after a change; undefined where nobody tells. */
export const caretAfter = ({ nativeEvent }: TextInputChangeEvent): number | undefined =>
  (nativeEvent as Selection).selection?.end;

export const placeCaret = (field: TextInputInstance, place: number): void => field.setSelection(place, place);
