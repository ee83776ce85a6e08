import { LabelledInput, type LabelledInputProps } from './LabelledInput';
import { Colors } from './theme/colors';
import { Sizes } from './theme/sizes';

// The looks of a text field whose value the screen keeps. Forms use `form/TextField`.

/** Underlined, with large text: for a page that asks for one thing. */
export const InputTextPrimary = (props: LabelledInputProps) => (
  <LabelledInput underlined labelSize={Sizes.fnt_2} inputTextSize={Sizes.fnt_8} {...props} />
);

/** Boxed, for a new password. */
export const InputTextPrimary2 = LabelledInput;

/** Underlined, with a small blue title: for forms of the partner bank. */
export const InputTextPrimaryNew = (props: LabelledInputProps) => (
  <LabelledInput underlined labelSize={Sizes.fnt_2} labelColor={Colors.BLUE_FIELD} {...props} />
);

/** Named by its placeholder alone: for further fields of one question. */
export const InputTextNoTitle = (props: Omit<LabelledInputProps, 'inputLabel'>) => <InputTextPrimary {...props} />;

/** Underlined, with an icon that hints at what to type. */
export const InputTextIcon = (props: LabelledInputProps) => (
  <LabelledInput underlined labelSize={Sizes.fnt_2} {...props} />
);
