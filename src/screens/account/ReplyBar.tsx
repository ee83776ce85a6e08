import { observer } from 'mobx-react-lite';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { ActivityIndicator } from '../../components/ActivityIndicator';
import { Button } from '../../components/Button';
import { InputText } from '../../components/InputText';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { legible } from '../../components/theme/legible';
import { Sizes } from '../../components/theme/sizes';
import type { Thread } from '../../features/inbox/thread';
import { t } from '../../i18n/t';

/** Phones let a field grow with its text; browsers must be told. */
const growing = { fieldSizing: 'content' } as TextStyle;

/** Where the reply is written. Its text stays until it has been posted. */
export const ReplyBar = observer(function ReplyBar({ thread, send }: { thread: Thread; send: () => void }) {
  const isIdle = thread.isSending || !thread.typed.trim();
  return (
    <View style={styles.bar}>
      <InputText
        inputValue={thread.typed}
        action={text => {
          thread.typed = text;
        }}
        inputMultipleLine
        inputPlaceholder={t('LABEL_GLOBAL_ENTER_MESSAGE')}
        inputTextSize={Sizes.fnt_4}
        inputStyle={[styles.input, growing]}
      />
      <Button action={send} buttonSpamAble keepsKeyboard disabled={isIdle} buttonStyle={styles.send}>
        {thread.isSending ? (
          <ActivityIndicator indicatorSize={14} />
        ) : (
          <Text
            textLabel={t('LABEL_GLOBAL_CAPS_SEND')}
            textSize={Sizes.fnt_3}
            textFontWeight="bold"
            textStyle={{ color: isIdle ? Colors.SOFT_GREY : legible(Colors.BUTTON_V2_BLUE) }}
          />
        )}
      </Button>
    </View>
  );
});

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
