import { InputText, type InputTextProps } from '../parts/InputText';
import { typeSizes } from '../theme/type';

/** With text of the usual size. */
export const InputTextNew = (props: InputTextProps) => <InputText inputTextSize={typeSizes.small} {...props} />;

/** For a code sent by message: the phone offers it, and the return key keeps the focus. */
export const InputTextOTP = (props: InputTextProps) => (
  <InputText autoComplete="one-time-code" inputBlurOnSubmit={false} {...props} />
);
