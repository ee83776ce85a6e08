import { type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import {
  type KeyboardTypeOptions,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { caretAfter, placeCaret } from '../../platform/keys/caret';
import { inFours, phoneInFours } from '../inFours';
import { Colors } from '../theme/colors';
import { typeSizes } from '../theme/type';
import { useFieldsHere } from './Typing';
import { type Entered, isNumber, type Known, understand } from './typedKeys';
import { type Change, caretIn, type InputType, isDoubtful, tidy } from './typedText';
import { useTypedWord } from './useTypedWord';

export type { InputType };

const keyboards: Partial<Record<InputType, KeyboardTypeOptions>> = {
  numeric: 'numeric',
  decimal: 'numeric',
  NumericComma: 'numeric',
  'email-address': 'email-address',
  'phone-pad': 'phone-pad',
  'card-number': 'numeric',
};

export interface InputTextProps {
  /** The field always shows this: the caller keeps what `action` reports, which is another text, and passes it back. */
  inputValue?: string | null;
  action?: (text: string) => void;
  inputType?: InputType;
  inputPlaceholder?: string;
  inputPlaceholderColor?: string;
  inputColor?: string;
  inputTextSize?: number;
  inputLength?: number | null;
  /** A long number that nobody writes in groups, such as that of a bank account. */
  inputUngrouped?: boolean;
  inputHidden?: boolean;
  /** A password stays one while it is shown: the keyboard makes no letter of it large. */
  inputPassword?: boolean;
  inputEditable?: boolean;
  inputMultipleLine?: boolean;
  inputAutoFocus?: boolean;
  inputStyle?: StyleProp<TextStyle>;
  /** Told with each change whether a pasted text left open which number it means, so that the field stayed as it was. */
  inputDoubt?: (isDoubtful: boolean) => void;
  inputFocus?: () => void;
  inputBlur?: () => void;
  /** Receives the platform's field, to focus it later. */
  textReference?: Ref<TextInputInstance>;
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

/** From this length on, digits are easier to compare in groups: a NIK, a telephone, a card. They are kept without. */
const LONG = 13;

export function shownNumber(value: string, type?: InputType, length?: number | null): string {
  if (!/^\d+$/.test(value)) return value;
  if (type === 'phone-pad') return phoneInFours(value);
  return type === 'card-number' || (type === 'numeric' && (length ?? 0) >= LONG) ? inFours(value) : value;
}

/** The bare text field inside every other one. */
export function InputText({
  inputValue,
  action,
  inputType = 'default',
  inputPlaceholder = '',
  inputPlaceholderColor = Colors.SOFT_GREY,
  inputColor = Colors.BLACK,
  inputTextSize = typeSizes.large,
  inputLength,
  inputUngrouped,
  inputHidden = false,
  inputPassword = inputHidden,
  inputEditable = true,
  inputMultipleLine = false,
  inputAutoFocus = false,
  inputStyle,
  inputDoubt,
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
  const field = useRef<TextInputInstance>(null);
  useImperativeHandle<TextInputInstance | null, TextInputInstance | null>(textReference, () => field.current);

  const old = inputValue ?? '';
  const word = useTypedWord(old, inputUngrouped ? old : shownNumber(old, inputType, inputLength));
  const { shown } = word;
  const caret = useRef<Omit<Entered, 'text'>>({});
  const [change, setChange] = useState<Change>({ text: shown, old: shown });
  const known = useRef<Known>({ told: shown, change, value: old });

  const type = (entered: string) => {
    // Phones and browsers that fill in his own number may have kept it as fields showed it earlier.
    const isOwn = inputType === 'phone-pad' && autoComplete;
    const text = isOwn ? entered.replace(/^(\d{4} \d{4} \d{4}) (\d)$/, '$1$2') : entered;
    const typed = understand({ text, ...caret.current }, known.current, inputType);
    caret.current = {};
    const value = tidy(typed, inputType, inputLength);
    // A key that the field refuses is no change. Of quick ones none is drawn before the next.
    const { value: last } = known.current;
    known.current = { told: text, change: typed, value };
    if (value !== last) action?.(value);
    inputDoubt?.(isDoubtful(typed, inputType));
    setChange(typed);
    // What is too long is cut at once, and so is what stands around a pasted code.
    const isWord = !isNumber(inputType) && inputType !== 'code' && text.length <= (inputLength ?? text.length);
    word.type(isWord ? text : undefined, value);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change is shown anew, also one that changes nothing
  useLayoutEffect(() => {
    known.current = { ...known.current, shown, value: old };
  }, [change, shown, old]);
  // A text that isn't shown as it was typed would take the cursor to its end.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each change
  useLayoutEffect(() => {
    if (field.current && change.caret !== undefined && known.current.told !== shown)
      placeCaret(field.current, caretIn(shown, change, inputType, inputLength));
  }, [change]);

  const fields = useFieldsHere();
  const leadsOn = inputEditable && !inputMultipleLine && !inputReturnKeyType;
  useEffect(
    () => (leadsOn && field.current ? fields?.add('typed', field.current, () => field.current?.focus()) : undefined),
    [fields, leadsOn],
  );
  return (
    <TextInput
      {...invalid}
      ref={field}
      value={shown}
      onChange={event => {
        caret.current = caretAfter(event);
      }}
      onChangeText={type}
      keyboardType={keyboards[inputType] ?? 'default'}
      placeholder={inputPlaceholder}
      placeholderTextColor={inputPlaceholderColor}
      secureTextEntry={inputHidden}
      autoCapitalize={inputPassword || inputType === 'email-address' ? 'none' : 'sentences'}
      autoCorrect={false}
      autoComplete={autoComplete}
      onKeyPress={inputOnKeyPress}
      returnKeyType={inputReturnKeyType ?? (leadsOn && fields ? 'next' : undefined)}
      onSubmitEditing={() => leadsOn && field.current && fields?.goOn(field.current)}
      submitBehavior={inputBlurOnSubmit === false || (leadsOn && fields) ? 'submit' : undefined}
      editable={inputEditable}
      multiline={inputMultipleLine}
      autoFocus={inputAutoFocus}
      onFocus={() => {
        word.enter();
        inputFocus?.();
      }}
      onBlur={() => {
        word.leave();
        inputBlur?.();
      }}
      allowFontScaling={false}
      underlineColorAndroid="transparent"
      aria-label={label ?? inputPlaceholder}
      aria-disabled={!inputEditable || undefined}
      accessibilityHint={error}
      style={[styles.field, { color: inputColor, fontSize: inputTextSize }, inputStyle]}
    />
  );
}

const styles = StyleSheet.create({
  // The frame around the field shows its focus; the browser needs no outline of its own.
  field: { margin: 0, padding: 0, minHeight: 44, fontFamily: 'Roboto', outlineStyle: 'solid', outlineWidth: 0 },
});
