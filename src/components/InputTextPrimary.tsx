import { LabelledInput, type LabelledInputProps } from './LabelledInput';
import { Sizes } from './theme/sizes';

/** Underlined, with large text: for a page that asks for one thing. Forms use `form/TextField`. */
export const InputTextPrimary = (props: LabelledInputProps) => (
  <LabelledInput underlined labelSize={Sizes.fnt_2} inputTextSize={Sizes.fnt_8} {...props} />
);
