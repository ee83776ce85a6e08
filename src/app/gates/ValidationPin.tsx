/*
 * Takes a PIN, has the server check it against the telephone number in loginStore, and passes the
 * result to callbacks from the screen's parameters. No button is needed: change sends the PIN as
 * soon as it reaches its full length. A right PIN goes to action together with the data the page
 * was opened with; a blocked one runs blockAction and closes the page. The field is emptied after
 * each check, whatever its outcome.
 */
import { useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { HeaderPlainV2 } from '../../components/headers/HeaderPlainV2';
import { Image } from '../../components/Image';
import { InputText } from '../../components/InputText';
import { PageContainer } from '../../components/PageContainer';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { Sizes } from '../../components/theme/sizes';
import { PagePop } from '../../core/navigation/RouterDirector';
import { useOnTop } from '../../core/navigation/useOnTop';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { whileLoading } from '../../core/overlays/whileLoading';
import { loginStore } from '../../core/stores/loginStore';
import type { PinGateParams } from '../../features/credentials/PinGateParams';
import { PIN_LENGTH } from '../../features/credentials/pinLength';
import { t } from '../../i18n/t';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

/**
 * Given to the header when going back is ruled out: its buttons are hidden then, and its action
 * has no effect.
 */
const stay = () => {};

/** Asks for the PIN in the middle of a task and, once it is right, runs what completes the task. */
export function ValidationPin({ data, action, blockAction, removeBack }: PinGateParams) {
  const [pin, setPin] = useState('');
  const isChecking = useRef(false);
  // Hands the hook only the function that empties the field; nothing happens in the outer call.
  useOnTop(() => () => setPin(''));

  async function checkPin(entered: string): Promise<void> {
    // A full PIN entered during a running check is dropped here, before the try. It leaves both
    // the flag and the field to the first check, which clears them when it ends.
    if (isChecking.current) return;
    isChecking.current = true;
    try {
      const answer = await postAPIEncryptV2(Endpoints.VALIDATION_PIN, {
        data: { username: loginStore.telephone, pin: entered },
      });
      // Without an answer there is no status to judge: no callback runs and no alert comes from
      // here, but the finally still empties the field for another attempt.
      if (answer.kind === 'none') return;
      if (answer.status === 'SUCCESS') {
        // The action receives the PIN as it was sent, not the state, which is about to be emptied.
        // It is not awaited, so the flag is released even while its work goes on.
        action?.(data, entered);
        return;
      }
      CustomAlert(answer.message);
      // A merely wrong PIN ends here with its message, and the page stays open for the next
      // attempt. Only a blocked one goes on to blockAction, which runs before the page is popped.
      if (answer.status !== 'BLOCK_PIN') return;
      blockAction?.();
      PagePop();
    } finally {
      isChecking.current = false;
      // Whatever came of it, no PIN waits in the field; what it was for may fail and ask for it again.
      setPin('');
    }
  }

  // Called with the whole text at each change, not with a single digit. With a length of 6,
  // '12345' is only kept, while '123456' also closes the keyboard and starts the check.
  function change(text: string): void {
    setPin(text);
    if (text.length !== PIN_LENGTH) return;
    Keyboard.dismiss();
    // The text is passed on directly because pin still holds the previous value until the next
    // render, one digit short.
    void whileLoading(checkPin(text));
  }

  // removeBack governs the header as a whole: both buttons disappear and the action becomes the
  // empty one, so the two settings must change together.
  return (
    <PageContainer>
      <HeaderPlainV2
        textLabel={t('LABEL_GLOBAL_SECURITY_PIN')}
        showBackButton={!removeBack}
        showHomeButton={!removeBack}
        action={removeBack ? stay : PagePop}
      />
      <ScrollView style={styles.ground} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text
          textLabel={t('LABEL_GLOBAL_PIN_VALIDATION')}
          textSize={28}
          textFontWeight="bold"
          textStyle={styles.white}
          role="heading"
        />
        <Text textLabel={t('INFO_GLOBAL_ENTER_YOUR_PIN')} textSize={Sizes.fnt_4} textStyle={styles.white} />
        <InputText
          label="PIN"
          inputPlaceholder="PIN"
          inputPlaceholderColor={Colors.WHITE}
          inputType="numeric"
          inputHidden
          inputAutoFocus
          inputLength={PIN_LENGTH}
          inputValue={pin}
          inputColor={Colors.WHITE}
          inputTextSize={22}
          inputStyle={styles.field}
          action={change}
        />
        <Image imageSource={Images.IcoPIN} imageStyle={styles.picture} />
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  ground: { borderTopWidth: 3, borderColor: Colors.SHADE_GREY, backgroundColor: '#0073C0' },
  content: { flexGrow: 1, alignItems: 'center', gap: 16, paddingTop: 40, paddingHorizontal: 24 },
  white: { color: Colors.WHITE, textAlign: 'center' },
  field: { width: '80%', textAlign: 'center', borderBottomWidth: 1, borderColor: Colors.WHITE, letterSpacing: 8 },
  picture: { width: 160, height: 160, marginTop: 24 },
});
