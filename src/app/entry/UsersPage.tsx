/*
 * Offers the two ways on from outside a session, signing in and registering, below a scrolling
 * introduction. Signing in calls fileReader directly, while registering first passes the menu
 * gate, which gets the sign-up identity and the function to run. The gate also hands back an
 * element of its own, which this page has to draw. The buttons stand outside the scrolling part,
 * so they remain in reach on a small screen.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ButtonV2 } from '../../components/ButtonV2';
import { Image } from '../../components/Image';
import { PageContainer } from '../../components/PageContainer';
import { Text } from '../../components/Text';
import { TermConditionOneLine } from '../../components/terms/TermConditionOneLine';
import { Images } from '../../components/theme/images';
import { Sizes } from '../../components/theme/sizes';
import { useMenuGate } from '../../features/menuGate/useMenuGate';
import { fileReader } from '../../features/session/fileReader';
import { routerSignUp } from '../../features/signUp/routerSignUp';
import { t } from '../../i18n/t';
import { TransactionIdentities } from '../../network/transactionIdentities';

/** Where everybody stands who is not inside a session. */
export function UsersPage() {
  // The hook returns its question as something to render. Without updateQuestion in the tree
  // below, the gate would have no place on this page to put it to the user.
  const { runMenu, updateQuestion } = useMenuGate();
  // routerSignUp is handed over uncalled: whether and when it runs is the gate's decision.
  const register = () => runMenu(TransactionIdentities.SIGN_UP_BORROWER, routerSignUp);
  return (
    <PageContainer>
      <Image imageSource={Images.KelvoraLogoSide} imageStyle={styles.logo} label="Kelvora" />
      <ScrollView contentContainerStyle={styles.middle}>
        <Text
          textLabel={t('TITLE_FIRST')}
          textSize={Sizes.fnt_5}
          textFontWeight="bold"
          textFontAlign="center"
          role="heading"
        />
        <Image imageSource={Images.BgUserPage} imageStyle={styles.picture} />
        <Text textLabel={t('TITLE_SECOND').replaceAll('\n', ' ')} textSize={Sizes.fnt_3} textFontAlign="center" />
        <Image imageSource={Images.ojkAfpi} imageStyle={styles.regulators} label="OJK, AFPI" />
        <TermConditionOneLine />
      </ScrollView>
      <View style={styles.buttons}>
        <ButtonV2 textLabel={t('signIn_Title')} buttonRounded={30} action={fileReader} />
        <ButtonV2 textLabel={t('register')} buttonRounded={30} invertColor action={register} />
      </View>
      {updateQuestion}
    </PageContainer>
  );
}

/**
 * The middle part grows to fill a tall screen and spreads its items evenly, and scrolls once they
 * need more room. The regulators' strip takes its height from its width: a screen 377 wide leaves
 * 329 after the padding of 24 on both sides, and 329 / 6.3269 gives a height of 52.
 */
const styles = StyleSheet.create({
  logo: { width: 140, height: 40, marginHorizontal: 20, marginVertical: 12 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-evenly', gap: 8, paddingHorizontal: 24 },
  picture: { width: 144, height: 144 },
  regulators: { width: '100%', aspectRatio: 6.326923076923077 },
  buttons: { gap: 12, paddingHorizontal: 20, paddingVertical: 12 },
});
