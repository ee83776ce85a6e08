/*
 * Wraps `InputText` in a `FieldFrame` and holds the state that both need: focus, hiding and doubt.
 * `InputText` reports focus and doubt upwards through callbacks, and the frame draws the result.
 * The value itself isn't kept here: it passes straight through from the caller, as does `action`.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { t } from '../../i18n/t';
import { Button } from '../buttons/Button';
import { Icon, type IconName } from '../Icon';
import { Colors } from '../theme/colors';
import { roboto } from '../theme/fonts';
import { Sizes } from '../theme/sizes';
import { typeSizes } from '../theme/type';
import { FieldFrame, type FieldFrameProps } from './FieldFrame';
import { InputText, type InputTextProps } from './InputText';

/**
 * The picked properties go on to `InputText` or `FieldFrame` under the same names; those declared
 * below are renamed, combined or used here.
 */
export interface LabelledInputProps
  extends Pick<
      InputTextProps,
      'inputValue' | 'action' | 'inputType' | 'inputLength' | 'inputEditable' | 'inputMultipleLine' | 'inputAutoFocus'
    >,
    Pick<InputTextProps, 'inputUngrouped' | 'textReference' | 'autoComplete' | 'inputTextSize'>,
    Pick<FieldFrameProps, 'labelSize' | 'labelColor' | 'titleIcon' | 'underlined' | 'note' | 'style'> {
  inputLabel?: string;
  /**
   * Also names the field for screen readers when `inputLabel` is empty.
   */
  inputPlaceholderLabel?: string;
  /** Why the value is refused. */
  inputLabelError?: string;
  /** Starts hidden, with an eye to show it. */
  inputPassword?: boolean;
  inputAlign?: TextStyle['textAlign'];
  /**
   * An object of icon properties, spread into `Icon` before the size and colour, so those two are
   * fixed here.
   */
  iconLeft?: IconName;
  iconRight?: IconName;
  /** Stands at the right end, such as the logo of whom the number belongs to. */
  trailing?: ReactNode;
}

/** A text field with its title, frame and message. */
export function LabelledInput({
  inputLabel = '',
  inputPlaceholderLabel,
  inputLabelError,
  inputPassword = false,
  inputAlign = 'left',
  iconLeft,
  iconRight,
  trailing,
  labelSize,
  labelColor,
  titleIcon,
  underlined,
  note,
  style,
  inputTextSize = typeSizes.body,
  ...input
}: LabelledInputProps) {
  const [focused, setFocused] = useState(false);
  // `inputPassword` sets this at the first render only; afterwards the eye alone changes it.
  // `InputText` gets both, so that a password being shown still isn't treated as ordinary text.
  const [hidden, setHidden] = useState(inputPassword);
  // A paste that leaves doubt doesn't change the value, so the effect below doesn't run and the
  // message stays until the next change in the field or a new value from the caller.
  const [isDoubtful, setIsDoubtful] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a number that comes from elsewhere leaves no doubt
  useEffect(() => setIsDoubtful(false), [input.inputValue]);
  // The caller's error comes first and the doubt on a line of its own: "Kosong" with a doubt gives
  // two lines. With neither, the empty string becomes undefined. The frame shows the text and
  // `InputText` gives the same to screen readers, so the two can't differ.
  const error = [inputLabelError, isDoubtful && t('kit_number_alone')].filter(Boolean).join('\n') || undefined;
  // Compared with false because a caller who leaves the property out gets an editable field, as in
  // `InputText`.
  const locked = input.inputEditable === false;
  return (
    <FieldFrame
      label={inputLabel}
      labelSize={labelSize}
      labelColor={labelColor}
      titleIcon={titleIcon}
      underlined={underlined}
      focused={focused}
      locked={locked}
      error={error}
      note={note}
      style={style}
    >
      {iconLeft && <Icon {...iconLeft} iconSize={Sizes.fnt_6} iconColor={Colors.SOFT_GREY} iconStyle={styles.left} />}
      <InputText
        {...input}
        inputTextSize={inputTextSize}
        inputColor={locked ? Colors.TEXT : Colors.MAIN_PRIMARY}
        inputPlaceholder={inputPlaceholderLabel}
        inputPassword={inputPassword}
        inputHidden={hidden}
        inputDoubt={setIsDoubtful}
        inputFocus={() => setFocused(true)}
        inputBlur={() => setFocused(false)}
        label={inputLabel || inputPlaceholderLabel}
        error={error}
        inputStyle={[
          styles.input,
          { textAlign: inputAlign },
          !!input.inputValue && styles.filled,
          input.inputMultipleLine && styles.tall,
        ]}
      />
      {inputPassword && (
        <Button
          action={() => setHidden(!hidden)}
          buttonSpamAble
          label={t(hidden ? 'kit_show_password' : 'kit_hide_password')}
          buttonStyle={styles.eye}
        >
          <Icon iconName={hidden ? 'eye' : 'eye-slash'} iconSize={Sizes.fnt_6} />
        </Button>
      )}
      {iconRight && <Icon {...iconRight} iconSize={Sizes.fnt_6} iconColor={Colors.SOFT_GREY} />}
      {trailing}
    </FieldFrame>
  );
}

/**
 * `minWidth: 0` lets the text shrink beside icons, the eye and `trailing` instead of pushing them
 * out of the frame. `filled` and `tall` come later in the style list and so win over `input`.
 */
const styles = StyleSheet.create({
  input: { flex: 1, minWidth: 0, alignSelf: 'stretch' },
  filled: { fontFamily: roboto('500') },
  tall: { paddingVertical: 10, minHeight: 80, textAlignVertical: 'top' },
  left: { marginRight: 10 },
  eye: { justifyContent: 'center' },
});
