import type { TextInputChangeEvent, TextInputInstance } from 'react-native';

/** In the browser a field is its element. */
const elementOf = (field: unknown) => field as HTMLInputElement;

// Fields for e-mail addresses don't tell, and can't be told.
export const caretAfter = ({ target, nativeEvent }: TextInputChangeEvent) => ({
  caret: elementOf(target).selectionEnd ?? undefined,
  isDel: (nativeEvent as { inputType?: string }).inputType === 'deleteContentForward',
});

export const placeCaret = (field: TextInputInstance, place: number): void => {
  const element = elementOf(field);
  if (element.selectionEnd !== null) element.setSelectionRange(place, place);
};

/** Here the browser stands between them. */
export const rewritesWords = (): boolean => false;
