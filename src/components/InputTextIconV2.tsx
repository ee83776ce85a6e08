import { LabelledInput, type LabelledInputProps } from './LabelledInput';

/** The boxed field of sign-in and credential screens, for values kept by the screen. Forms use `form/TextField`. */
export const InputTextIconV2 = (props: LabelledInputProps) => <LabelledInput {...props} />;
