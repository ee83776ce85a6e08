import type { TextInputChangeEvent, TextInputInstance } from 'react-native';
import { appPlatform } from '../device/appPlatform';

type Selection = { selection?: { end: number } };

/** Where the cursor stands after a change; undefined where nobody tells. */
export const caretAfter = ({ nativeEvent }: TextInputChangeEvent) => ({
  caret: (nativeEvent as Selection).selection?.end,
});

export const placeCaret = (field: TextInputInstance, place: number): void => field.setSelection(place, place);

/**
 * Keyboards of Android phones write the whole word anew with each letter. Where the field has changed it meanwhile, they
 * write it twice.
 */
export const rewritesWords = (): boolean => appPlatform() === 'android';
