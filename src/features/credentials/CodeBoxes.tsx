import { observer } from 'mobx-react-lite';
import { useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  Keyboard,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewInstance,
} from 'react-native';
import { FieldError } from '../../components/parts/FieldFrame';
import { latinDigits } from '../../components/parts/latinDigits';
import { ShowView } from '../../components/parts/ShowView';
import { writtenNumbers } from '../../components/parts/writtenNumbers';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { legible } from '../../components/theme/legible';
import { Sizes } from '../../components/theme/sizes';
import { useOnTop } from '../../core/navigation/useOnTop';
import { modalStore } from '../../core/stores/modalStore';
import { afterNextFrame } from '../../platform/drawing/afterNextFrame';
import { useKeyboardUp } from '../../platform/keys/useKeyboardUp';

interface Props {
  /** How many digits the code has. */
  length: number;
  value: string;
  onChange: (digits: string) => void;
  /** Runs with the last digit; the keyboard has closed then. */
  onFilled?: (digits: string) => void;
  /** What the code is, for screen readers. */
  label: string;
  /** Why the code is refused. */
  error?: string;
  /** A PIN: its digits hide after a moment, and the keyboard must not learn it. A one-time code may be filled in by the phone. */
  secret?: boolean;
  /** For a PIN that exists already: its digits never show. */
  hidden?: boolean;
  autoFocus?: boolean;
}

/** Long enough to see whether the PIN is the one meant. */
const SHOW_TIME = 2000;

/** The code in a message that was pasted, also behind what he had typed of it; of other texts the first digits. */
function codeIn(text: string, typed: string, length: number): string {
  const added = text.startsWith(typed) ? text.slice(typed.length) : text;
  const code = [text, added].flatMap(writtenNumbers).find(number => number.length === length && !/\D/.test(number));
  return code ?? text.replace(/[^0-9]/g, '').slice(0, length);
}

/** Whether nothing has been typed for a moment. */
function useIdle(value: string): boolean {
  const [idleSince, setIdleSince] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setIdleSince(value), SHOW_TIME);
    return () => clearTimeout(timer);
  }, [value]);
  return idleSince === value;
}

/** Whether nothing lies over the page: no loading screen, no alert, no other page. */
function useFree(): boolean {
  const isOnTop = useOnTop();
  return isOnTop && !modalStore.loadingScreen && !modalStore.confirmationModal && !modalStore.customDialog;
}

/** One box a digit. The field that takes them lies under the row, which lets every tap through. */
export const CodeBoxes = observer(function CodeBoxes({
  length,
  value,
  onChange,
  onFilled,
  label,
  error,
  secret = false,
  hidden = false,
  autoFocus,
}: Props) {
  const field = useRef<TextInputInstance>(null);
  const whole = useRef<ViewInstance>(null);
  const [focused, setFocused] = useState(false);

  const isFree = useFree();
  const isFull = value.length === length;
  // Whatever lay over the page has taken the keyboard with it.
  useEffect(() => {
    if (!autoFocus || !isFree || isFull) return;
    let isWanted = true;
    void afterNextFrame().then(() => isWanted && field.current?.focus());
    return () => {
      isWanted = false;
    };
  }, [autoFocus, isFree, isFull]);

  const show = useContext(ShowView);
  const isTyping = useKeyboardUp();
  useEffect(() => {
    if (isTyping && focused && whole.current) show?.(whole.current);
  }, [isTyping, focused, show]);

  const invalid: object = { 'aria-invalid': error ? true : undefined };
  const autoComplete: TextInputProps['autoComplete'] = secret ? 'off' : 'one-time-code';

  // Of quick keys none is drawn before the next.
  const typed = useRef(value);
  useLayoutEffect(() => {
    typed.current = value;
  });
  function change(text: string) {
    const digits = codeIn(latinDigits(text), typed.current, length);
    if (digits === typed.current) return;
    typed.current = digits;
    onChange(digits);
    if (digits.length < length) return;
    field.current?.blur();
    Keyboard.dismiss();
    onFilled?.(digits);
  }

  const next = Math.min(value.length, length - 1);
  const shown = (useIdle(value) && secret) || hidden ? '•'.repeat(value.length) : value;
  return (
    <View ref={whole} collapsable={false} style={styles.whole}>
      <View style={styles.boxes}>
        <TextInput
          {...invalid}
          ref={field}
          value={value}
          onChangeText={change}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          keyboardType="number-pad"
          secureTextEntry={secret}
          autoComplete={autoComplete}
          autoCorrect={false}
          autoFocus={autoFocus}
          caretHidden
          allowFontScaling={false}
          underlineColorAndroid="transparent"
          aria-label={label}
          accessibilityHint={error}
          style={styles.field}
        />
        <View style={styles.row} aria-hidden importantForAccessibility="no-hide-descendants">
          {Array.from({ length }, (_, place) => place).map(place => (
            <View
              key={place}
              style={[styles.box, focused && place === next && styles.next, error !== undefined && styles.wrong]}
            >
              <Text textLabel={shown[place] ?? ''} kind="large" />
            </View>
          ))}
        </View>
      </View>
      <FieldError error={error} />
    </View>
  );
});

const styles = StyleSheet.create({
  whole: { alignSelf: 'stretch', alignItems: 'center', gap: 8 },
  boxes: { alignSelf: 'stretch' },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8, pointerEvents: 'none' },
  // They share the width of a narrow screen.
  box: {
    flex: 1,
    maxWidth: 48,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: Sizes.bdr_rds_1,
    borderColor: Colors.SOFT_GREY,
    backgroundColor: Colors.WHITE,
  },
  next: { borderWidth: 2, borderColor: legible(Colors.BUTTON_V2_BLUE) },
  wrong: { borderColor: Colors.DARK_RED },
  // Its text can't be seen, the field itself must be: phones give no tap and no code of a message to one without
  // opacity. So small that a tap always sets the cursor behind the last digit.
  field: {
    ...StyleSheet.absoluteFill,
    padding: 0,
    fontSize: 1,
    color: 'transparent',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
