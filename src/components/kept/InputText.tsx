import { InputText, type InputTextProps } from '../parts/InputText';
import { Sizes } from '../theme/sizes';

/** With text of the usual size. */
export const InputTextNew = (props: InputTextProps) => <InputText inputTextSize={Sizes.fnt_3} {...props} />;

/** For a code sent by message: the phone offers it, and the return key keeps the focus. */
export const InputTextOTP = (props: InputTextProps) => (
  <InputText autoComplete="one-time-code" inputBlurOnSubmit={false} {...props} />
);
