/*
 * Asks for the account's password and hands the rest to the `action` it was opened with. The typed
 * text lives in local state, goes encrypted to the server, and the answer's status picks between
 * `action`, a forced sign-out and a plain message. The screen itself unlocks nothing and moves
 * nowhere on success. The ways out beside it are the page for a forgotten password and a log-out
 * that asks first.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TextButton } from '../../components/buttons/TextButton';
import { Foot } from '../../components/Foot';
import { Image } from '../../components/Image';
import { PageContainer } from '../../components/PageContainer';
import { LabelledInput } from '../../components/parts/LabelledInput';
import { Text } from '../../components/Text';
import { Images } from '../../components/theme/images';
import { encryptOld } from '../../core/cryptoHelpers';
import { askNatively, tell, YES_OR_NO } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { useVisits } from '../../core/navigation/useOnTop';
import { whileLoading } from '../../core/overlays/whileLoading';
import { useOneAtATime } from '../../core/useOneAtATime';
import { signOut } from '../../features/session/signOut';
import { t } from '../../i18n/t';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { operatingSystem } from '../../network/operatingSystem';
import { useKeyboardUp } from '../../platform/keys/useKeyboardUp';

/**
 * The `undefined` holds the fourth place, so that `YES_OR_NO` arrives as the fifth argument.
 */
const askToLeave = () => askNatively('', 'Keluar Dari Aplikasi Kelvora? ', signOut, undefined, YES_OR_NO);

/** A lock that opens with the account's password. */
export function ValidationPasswordIdle({ action }: ScreenParams['ValidationPasswordIdle']) {
  const [password, setPassword] = useState('');
  const isTyping = useKeyboardUp();
  // Shaped like an effect that has nothing but a cleanup: the outer function changes nothing, and
  // the one it returns empties the field.
  useVisits(() => () => setPassword(''));

  const checkPassword = useOneAtATime(async () => {
    // An empty field is answered here, before anything is encrypted or sent.
    if (password === '') {
      tell(t('empty_password_login'));
      return;
    }
    const answer = await postAPIEncryptV2(Endpoints.VALIDATION_PASSWORD, {
      data: { password: await encryptOld(password), operatingSystem: operatingSystem() },
    });
    // Without an answer there is no status to judge, so the field keeps its text and the borrower
    // can press the button again.
    if (answer.kind === 'none') return;
    // `action` is optional: without it a right password changes nothing on the screen. A blocked
    // account passes `signOut` to its message, while any other status shows the message alone and
    // leaves the typed text in place.
    if (answer.status === 'SUCCESS') action?.();
    else if (answer.status === 'BLOCK_ACCOUNT_LOGON') tell(answer.message, signOut, { mustBeSeen: true });
    else tell(answer.message);
  });

  // With `handled`, a tap on one of the links works at the first touch even while the keyboard is
  // up.
  return (
    <PageContainer>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        {/* Above the keyboard there is room for the field or for the picture. */}
        {!isTyping && <Image imageSource={Images.IdleKey} imageStyle={styles.key} />}
        <Text textLabel="Idle Lock" kind="large" textFontAlign="center" role="heading" />
        <Text textLabel={t('INFO_GLOBAL_SECURITY_REASON')} kind="body" textFontAlign="center" />
        <Text textLabel={t('INFO_GLOBAL_IDLE_INPUT_PASSWORD')} kind="body" textFontAlign="center" />
        <LabelledInput
          inputLabel={t('password')}
          inputPassword
          inputValue={password}
          action={setPassword}
          autoComplete="current-password"
        />
        <View style={styles.links}>
          <TextButton text={t('FORGOTPASSWORD')} action={() => RouterDirector('FORGOT_PASSWORD')} />
          <TextButton text="Log Out" action={askToLeave} />
        </View>
      </ScrollView>
      <Foot button={{ label: t('continue_button'), action: () => void whileLoading(checkPassword()) }} />
    </PageContainer>
  );
}

/**
 * `flexGrow` lets short content fill the height and sit in its middle, while taller content still
 * scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', gap: 16, padding: 16 },
  key: { width: 120, height: 120, alignSelf: 'center' },
  links: { flexDirection: 'row', justifyContent: 'space-between' },
});
