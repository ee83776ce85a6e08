/*
 * Lays out a growing text field beside a send button. The text belongs to the caller: `change`
 * reports each edit, `send` carries no text, and emptying the field after sending is up to the
 * caller too.
 */
import { StyleSheet, type TextStyle, View } from 'react-native';
import { t } from '../i18n/t';
import { ActivityIndicator } from './ActivityIndicator';
import { Button } from './buttons/Button';
import { InputText } from './parts/InputText';
import { Text } from './Text';
import { Colors } from './theme/colors';
import { legible } from './theme/legible';
import { typeSizes } from './theme/type';

/** Phones let a field grow with its text; browsers must be told. */
const growing = { fieldSizing: 'content' } as TextStyle;

interface Props {
  text: string;
  change: (text: string) => void;
  send: () => void;
  isSending: boolean;
}

/** Where a message is written and sent. */
export function MessageBar({ text, change, send, isSending }: Props) {
  // Spaces and line breaks alone can't be sent: "  " trims to nothing. The trimming serves this
  // check only, and the caller's text keeps its spaces. While a message is on its way the button
  // is disabled as well, so it isn't sent twice.
  const isIdle = isSending || !text.trim();
  return (
    <View style={styles.bar}>
      <InputText
        inputValue={text}
        action={change}
        inputMultipleLine
        inputPlaceholder={t('LABEL_GLOBAL_ENTER_MESSAGE')}
        inputTextSize={typeSizes.body}
        inputStyle={[styles.input, growing]}
      />
      <Button action={send} buttonSpamAble keepsKeyboard disabled={isIdle} buttonStyle={styles.send}>
        {isSending ? (
          <ActivityIndicator indicatorSize={14} />
        ) : (
          <Text
            textLabel={t('LABEL_GLOBAL_CAPS_SEND')}
            kind="small"
            strong
            textStyle={{ color: isIdle ? Colors.SOFT_GREY : legible(Colors.BUTTON_V2_BLUE) }}
          />
        )}
      </Button>
    </View>
  );
}

/**
 * The field grows up to 75, borders and padding included: less 18 and 4, that leaves 53 for the
 * text, and beyond it the text scrolls. `send` has a fixed width, so the field doesn't shift when
 * the word gives way to the loading mark. With `flex-end` the button stays at the bottom as the
 * field grows.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 4,
    paddingLeft: 12,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderColor: Colors.SHADE_GREY,
  },
  input: {
    flex: 1,
    maxHeight: 75,
    paddingHorizontal: 14,
    paddingVertical: 2,
    // Unlike a padding it stays free when a long text scrolls.
    borderTopWidth: 9,
    borderBottomWidth: 9,
    borderColor: Colors.WHITE_GREY,
    borderRadius: 16,
    backgroundColor: Colors.WHITE_GREY,
  },
  send: { width: 72, justifyContent: 'center' },
});
