/*
 * Holds the user at a page until the server accepts the account's password, then calls the action
 * it was opened with. The typed password lives in component state, is encrypted just before it is
 * sent, and goes through checkPassword, which allows one request at a time. The answer's status
 * decides what follows: the action, an alert, or an alert that leads to signing out. Two links
 * offer other ways on, to the forgotten password page and to the log-out question.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import { ButtonV2 } from '../../components/ButtonV2';
import { Image } from '../../components/Image';
import { InputText } from '../../components/InputText';
import { PageContainer } from '../../components/PageContainer';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { Sizes } from '../../components/theme/sizes';
import { encryptOld } from '../../core/cryptoHelpers';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { useOnTop } from '../../core/navigation/useOnTop';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { CustomDialogYa } from '../../core/overlays/CustomDialogYa';
import { whileLoading } from '../../core/overlays/whileLoading';
import { signOut } from '../../features/session/signOut';
import { t } from '../../i18n/t';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { appPlatform } from '../../platform/appPlatform';

/**
 * The tap only asks; signOut is left to the dialog. The second callback does nothing, so that
 * answer leaves the lock and the typed password as they are.
 */
const askToLeave = () => CustomDialogYa('', 'Keluar Dari Aplikasi Kelvora? ', signOut, () => {});

/** A lock that opens with the account's password. */
export function ValidationPasswordIdle({ action }: ScreenParams['ValidationPasswordIdle']) {
  const [password, setPassword] = useState('');
  const [isTyping, setIsTyping] = useState(false);
  // A ref changes at once, whereas state would keep its old value until the next render and let a
  // quick second tap through.
  const isChecking = useRef(false);
  // The outer function does no work of its own; it only returns the one that empties the field, in
  // the manner of an effect with nothing but a cleanup.
  useOnTop(() => () => setPassword(''));

  async function checkPassword(): Promise<void> {
    // Checked before the flag is set, so an empty field costs no request and leaves nothing to
    // release.
    if (password === '') {
      CustomAlert(t('empty_password_login'));
      return;
    }
    // A second tap during a check ends here, before the try, so its finally cannot release the
    // flag that the first tap still holds.
    if (isChecking.current) return;
    isChecking.current = true;
    // The encryption runs inside the try as well: if it or the request throws, the flag is
    // released and the button works again.
    try {
      const answer = await postAPIEncryptV2(Endpoints.VALIDATION_PASSWORD, {
        data: { password: await encryptOld(password), operatingSystem: appPlatform() === 'android' ? 'A' : 'I' },
      });
      // An answer of kind 'none' carries no status to act on, so the page stays as it is, password
      // included, and this function shows no alert.
      if (answer.kind === 'none') return;
      // Success does not navigate from here; what happens to the page is up to action. A blocked
      // account gets an alert that cannot be declined and has signOut as its action. Any other
      // status shows the server's message and keeps the password in the field for correction.
      if (answer.status === 'SUCCESS') {
        action?.();
      } else if (answer.status === 'BLOCK_ACCOUNT_LOGON') {
        CustomAlert(answer.message, signOut, { declineAble: false });
      } else CustomAlert(answer.message);
    } finally {
      isChecking.current = false;
    }
  }

  // The picture goes while the field has focus, which leaves its height to the rest: on a page 400
  // wide, 352 remain inside the padding, and 40% of that is a square of about 141. Taps on the
  // links count even with the keyboard open, because the scroll view lets handled taps through.
  return (
    <PageContainer>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text textLabel="Idle Lock" textSize={28} textFontWeight="900" textStyle={styles.heading} role="heading" />
        <Text textLabel={t('INFO_GLOBAL_SECURITY_REASON')} textSize={Sizes.fnt_4} />
        {!isTyping && <Image imageSource={Images.IdleKey} imageStyle={styles.key} />}
        <Text textLabel={t('INFO_GLOBAL_IDLE_INPUT_PASSWORD')} textSize={Sizes.fnt_3} textFontAlign="center" />
        <InputText
          label={t('password')}
          inputPlaceholder={t('password')}
          inputHidden
          inputValue={password}
          inputStyle={styles.field}
          inputFocus={() => setIsTyping(true)}
          inputBlur={() => setIsTyping(false)}
          action={setPassword}
        />
        <View style={styles.links}>
          <Link label={t('FORGOTPASSWORD')} action={() => RouterDirector(RouteConstants.FORGOT_PASSWORD)} />
          <View style={styles.divider} />
          <Link label="Log Out" action={askToLeave} />
        </View>
      </ScrollView>
      <ButtonV2
        textLabel={t('continue_button')}
        buttonStyle={styles.button}
        buttonRounded={10}
        action={() => void whileLoading(checkPassword())}
      />
    </PageContainer>
  );
}

/**
 * Stands below the component that uses it, which works because it is looked up at render time,
 * after the whole module has run.
 */
const Link = ({ label, action }: { label: string; action: () => void }) => (
  <Button action={action} buttonStyle={styles.link}>
    <Text textLabel={label} textSize={Sizes.fnt_3} textColor={Colors.BUTTON_V2_BLUE} />
  </Button>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  heading: { borderBottomWidth: 1, borderColor: Colors.MAIN_PRIMARY, paddingBottom: 4 },
  key: { width: '40%', aspectRatio: 1 },
  field: { width: '70%', textAlign: 'center', borderBottomWidth: 1, borderColor: Colors.MAIN_PRIMARY },
  links: { flexDirection: 'row', alignItems: 'center' },
  link: { paddingHorizontal: 16 },
  divider: { width: 1, height: 18, backgroundColor: Colors.MAIN_PRIMARY },
  button: { margin: 20 },
});
