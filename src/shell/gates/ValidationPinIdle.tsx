import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { Image } from '../../components/Image';
import { PageContainer } from '../../components/PageContainer';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { StartImages } from '../../components/theme/startImages';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { Keypad } from '../../features/credentials/Keypad';
import { PinDots } from '../../features/credentials/PinDots';
import type { PinGateParams } from '../../features/credentials/PinGateParams';
import { PinOwner } from '../../features/credentials/PinOwner';
import { changeAccount } from '../../features/session/changeAccount';
import { signOutTemporary } from '../../features/session/signOutTemporary';
import { t } from '../../i18n/t';
import { usePinLock } from './usePinLock';

/** The PIN lock: the only way past it is the right PIN. */
export function ValidationPinIdle(params: PinGateParams) {
  return (
    <PageContainer statusBarColor={Colors.MAIN_PRIMARY} containerStyle={styles.page}>
      {/* On iPhones a thumb that rolls on its key would drag the page, and press nothing. */}
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <Image imageSource={StartImages.KelvoraLogoWhite} imageStyle={styles.logo} label="Kelvora" />
        <View style={styles.texts}>
          <Text textLabel={t('PIN_VALIDATION').toUpperCase()} textStyle={styles.white} role="heading" />
          <Text textLabel={t('PIN_ENTER_SIX_DIGIT')} kind="body" textStyle={styles.white} />
          <PinOwner textStyle={styles.white} />
        </View>
        <Entry {...params} />
        <View style={styles.links}>
          <Link label={t('FORGOTPIN')} action={() => RouterDirector('FORGOT_PIN_NO_LOGIN')} />
          <View style={styles.divider} />
          <Link label="Log Out" action={signOutTemporary} />
        </View>
      </ScrollView>
      <Button action={changeAccount} buttonColor={Colors.GARIS_BATAS} buttonStyle={styles.bottom}>
        <Text textLabel={t('LABEL_GLOBAL_CHANGE_ACCOUNT')} kind="body" textStyle={styles.white} />
      </Button>
    </PageContainer>
  );
}

/** Apart, as a digit changes nothing else. */
function Entry(params: PinGateParams) {
  const { pin, insertPIN, deleteDigit } = usePinLock(params);
  return (
    <>
      <PinDots filled={pin.length} />
      <Keypad onDigit={insertPIN} onDelete={deleteDigit} />
    </>
  );
}

const Link = ({ label, action }: { label: string; action: () => void }) => (
  <Button action={action} buttonStyle={styles.link}>
    <Text textLabel={label} kind="small" textStyle={styles.white} />
  </Button>
);

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.MAIN_PRIMARY },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-evenly', gap: 8, paddingVertical: 8 },
  logo: { width: 137, height: 35 },
  texts: { alignItems: 'center', gap: 6 },
  white: { color: Colors.WHITE, textAlign: 'center' },
  links: { flexDirection: 'row', alignItems: 'center' },
  link: { paddingHorizontal: 20 },
  divider: { width: 1, height: 18, backgroundColor: Colors.WHITE },
  bottom: { minHeight: 52, justifyContent: 'center' },
});
