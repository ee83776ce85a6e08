/*
 * Lays out the entry page in three bands: the logo on top, the introduction with the terms in the
 * middle, and the account buttons in the foot. It keeps no state; what the buttons do is left to
 * AccountButtons.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { FootFrame } from '../../components/Foot';
import { Image } from '../../components/Image';
import { PageContainer } from '../../components/PageContainer';
import { Text } from '../../components/Text';
import { TermConditionOneLine } from '../../components/terms/TermConditionOneLine';
import { StartImages } from '../../components/theme/startImages';
import { AccountButtons } from '../../features/signUp/AccountButtons';
import { t } from '../../i18n/t';

/** The choice between signing in and signing up. The app leads here whenever nobody is signed in. */
export function UsersPage() {
  // Only the middle scrolls, so logo and buttons stay in place on a low screen. Line breaks within
  // the second title become single spaces, which lets it wrap by the width it has.
  return (
    <PageContainer>
      <Image imageSource={StartImages.KelvoraLogoSide} imageStyle={styles.logo} label="Kelvora" />
      <ScrollView contentContainerStyle={styles.middle}>
        <Text textLabel={t('TITLE_FIRST')} kind="large" textFontAlign="center" role="heading" />
        <Image imageSource={StartImages.BgUserPage} imageStyle={styles.picture} />
        <Text textLabel={t('TITLE_SECOND').replace(/\s+/g, ' ')} kind="small" textFontAlign="center" />
        <Image imageSource={StartImages.ojkAfpi} imageStyle={styles.regulators} label="OJK, AFPI" />
        <TermConditionOneLine />
      </ScrollView>
      <FootFrame>
        <AccountButtons />
      </FootFrame>
    </PageContainer>
  );
}

/**
 * The middle grows to at least the free height, which gives its even spacing something to share
 * out; taller content scrolls. The regulators' picture takes its height from its width: 328 wide
 * makes it about 52 high.
 */
const styles = StyleSheet.create({
  logo: { width: 140, height: 40, marginHorizontal: 16, marginVertical: 12 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-evenly', gap: 8, paddingHorizontal: 16 },
  picture: { width: 144, height: 144 },
  regulators: { width: '100%', aspectRatio: 6.326923076923077 },
});
