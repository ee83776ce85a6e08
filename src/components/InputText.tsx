import type { Ref } from 'react';
import {
  type KeyboardTypeOptions,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { Colors } from './theme/colors';
import { Sizes } from './theme/sizes';

/** What a field takes; every other character is dropped. Letters are A to Z, and "default" takes all. */
export type InputType =
  | ('numeric' | 'decimal' | 'alphabetic' | 'text' | 'NumericAlphabetic' | 'NumericComma')
  | ('default' | 'email-address' | 'phone-pad');

const unwanted: Partial<Record<InputType, RegExp>> = {
  numeric: /[^0-9]/g,
  decimal: /[^0-9.]/g,
  alphabetic: /[^A-Za-z ]/g,
  text: /[^A-Za-z ]/g,
  NumericAlphabetic: /[^A-Za-z0-9 ]/g,
  NumericComma: /[^0-9.]/g,
  'email-address': /\s/g,
  'phone-pad': /[^0-9]/g,
};

const keyboards: Partial<Record<InputType, KeyboardTypeOptions>> = {
  numeric: 'numeric',
  decimal: 'numeric',
  NumericComma: 'numeric',
  'email-address': 'email-address',
  'phone-pad': 'phone-pad',
};

/**
 * What is left of a typed or pasted text. It is cut last: "0812-0000-0003" fits into 12 places once its marks are gone.
 * Telephone numbers are kept as they are dialled at home, without the country's 62. Decimals have a point, also where the
 * phone's keys have a comma.
 */
function tidy(text: string, type: InputType, length?: number | null): string {
  const wanted = unwanted[type];
  const marked = type === 'decimal' ? text.replaceAll(',', '.') : text;
  const kept = wanted ? marked.replace(wanted, '') : marked;
  const number = type === 'phone-pad' ? kept.replace(/^620?/, '0') : kept;
  return number.slice(0, length ?? undefined);
}

export interface InputTextProps {
  /** The field always shows this: the caller keeps what `action` reports and passes it back. */
  inputValue?: string | null;
  action?: (text: string) => void;
  inputType?: InputType;
  inputPlaceholder?: string;
  inputPlaceholderColor?: string;
  inputColor?: string;
  inputTextSize?: number;
  inputLength?: number | null;
  inputHidden?: boolean;
  inputEditable?: boolean;
  inputMultipleLine?: boolean;
  inputAutoFocus?: boolean;
  inputStyle?: StyleProp<TextStyle>;
  inputFocus?: () => void;
  inputBlur?: () => void;
  /** Receives the platform's field, to focus it later. */
  textReference?: Ref<TextInput>;
  /** What the phone may offer to fill in. */
  autoComplete?: TextInputProps['autoComplete'];
  inputOnKeyPress?: TextInputProps['onKeyPress'];
  /** What the keyboard's return key is labelled with. */
  inputReturnKeyType?: TextInputProps['returnKeyType'];
  /** Whether the return key leaves the field. */
  inputBlurOnSubmit?: boolean;
  /** Said by screen readers; needed as the title stands beside the field. */
  label?: string;
  /** Why the value is refused. */
  error?: string;
}

/** The bare text field inside every other one. */
export function InputText({
  inputValue,
  action,
  inputType = 'default',
  inputPlaceholder = '',
  inputPlaceholderColor = Colors.SOFT_GREY,
  inputColor = Colors.BLACK,
  inputTextSize = Sizes.fnt_8,
  inputLength,
  inputHidden = false,
  inputEditable = true,
  inputMultipleLine = false,
  inputAutoFocus = false,
  inputStyle,
  inputFocus,
  inputBlur,
  textReference,
  autoComplete,
  inputOnKeyPress,
  inputReturnKeyType,
  inputBlurOnSubmit,
  label,
  error,
}: InputTextProps) {
  // Browsers know this state; phones are told by the hint.
  const invalid: object = { 'aria-invalid': error ? true : undefined };
  return (
    <TextInput
      {...invalid}
      ref={textReference}
      value={inputValue ?? ''}
      onChangeText={text => action?.(tidy(text, inputType, inputLength))}
      keyboardType={keyboards[inputType] ?? 'default'}
      placeholder={inputPlaceholder}
      placeholderTextColor={inputPlaceholderColor}
      secureTextEntry={inputHidden}
      autoCapitalize={inputHidden || inputType === 'email-address' ? 'none' : 'sentences'}
      autoCorrect={false}
      autoComplete={autoComplete}
      onKeyPress={inputOnKeyPress}
      returnKeyType={inputReturnKeyType}
      submitBehavior={inputBlurOnSubmit === false ? 'submit' : undefined}
      editable={inputEditable}
      multiline={inputMultipleLine}
      autoFocus={inputAutoFocus}
      onFocus={inputFocus}
      onBlur={inputBlur}
      allowFontScaling={false}
      underlineColorAndroid="transparent"
      aria-label={label ?? inputPlaceholder}
      aria-disabled={!inputEditable || undefined}
      accessibilityHint={error}
      style={[styles.field, { color: inputColor, fontSize: inputTextSize }, inputStyle]}
    />
  );
}

/** With text of the usual size. */
export const InputTextNew = (props: InputTextProps) => <InputText inputTextSize={Sizes.fnt_3} {...props} />;

/** For a code sent by message: the phone offers it, and the return key keeps the focus. */
export const InputTextOTP = (props: InputTextProps) => (
  <InputText autoComplete="one-time-code" inputBlurOnSubmit={false} {...props} />
);

const styles = StyleSheet.create({
  // The frame around the field shows its focus; the browser needs no outline of its own.
  field: { margin: 0, padding: 0, minHeight: 44, fontFamily: 'Roboto', outlineStyle: 'solid', outlineWidth: 0 },
});
