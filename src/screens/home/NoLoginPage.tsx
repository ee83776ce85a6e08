/*
 * The dead end for guests: a logo header with a home button, a picture with an explanation, and
 * the account buttons at the foot. It keeps no state of its own. Control leaves it through
 * RouterDirector on going back and on signing in; AccountButtons gets only the sign-in action from
 * here.
 */
import { StyleSheet, View } from 'react-native';
import { FootFrame } from '../../components/Foot';
import { HomeButton } from '../../components/headers/HeaderButtons';
import { Image } from '../../components/Image';
import { PageContainer } from '../../components/PageContainer';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { useBackAction } from '../../core/navigation/useBackAction';
import { AccountButtons } from '../../features/signUp/AccountButtons';
import { t } from '../../i18n/t';

/** Where a guest's taps on profile and messages end: an account is needed, and this is how to get one. */
export function NoLoginPage() {
  // Going back leads to the guest dashboard by name, so it ends there whichever page the guest
  // came from.
  useBackAction(() => RouterDirector('DASHBOARD_BORROWER_NO_LOGIN'));
  return (
    <PageContainer>
      <View style={styles.header}>
        <Image imageSource={Images.KelvoraLogoSide} imageStyle={styles.logo} label="Kelvora" />
        <HomeButton color={Colors.BLACK} />
      </View>
      <View style={styles.content}>
        <Image imageSource={Images.BgNoLogin} imageStyle={styles.picture} />
        <Text textLabel={t('LABEL_NO_LOGIN')} kind="body" textFontAlign="center" />
      </View>
      <FootFrame>
        <AccountButtons signIn={() => RouterDirector('SIGN_IN')} />
      </FootFrame>
    </PageContainer>
  );
}

/**
 * The content takes the height that header and foot leave. In a low window the picture shrinks
 * below its 320, so the text under it keeps its room.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 60,
    paddingLeft: 16,
  },
  logo: { width: 140, height: 36 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, paddingHorizontal: 16 },
  picture: { width: '90%', flexShrink: 1, flexBasis: 320 },
});
