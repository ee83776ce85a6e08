import { PixelRatio, StyleSheet, View } from 'react-native';
import { ButtonRow } from '../../../components/buttons/ButtonRow';
import { Image } from '../../../components/Image';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { Images } from '../../../components/theme/images';
import { t } from '../../../i18n/t';
import { HomeCard } from './HomeCard';

const steps = ['home_offer_open', 'home_offer_fill', 'home_offer_choose'] as const;

/** The cash loan, and the way to it in three steps. */
export const OfferCard = ({ open }: { open: () => void }) => (
  <HomeCard>
    <View style={styles.head}>
      <View style={styles.title}>
        <Text role="heading" textLabel={t('home_offer')} kind="large" />
        <Text textLabel={t('home_offer_costs')} kind="body" />
      </View>
      <Image imageSource={Images.DefaultDashboardBannerKasviro} imageStyle={styles.picture} />
    </View>
    <View style={styles.steps}>
      {steps.map((step, place) => (
        <View key={step} style={styles.step}>
          <View style={styles.number}>
            <Text textLabel={place + 1} kind="small" strong />
          </View>
          <Text textLabel={t(step)} kind="body" textColor={Colors.MAIN_PRIMARY} textStyle={styles.words} />
        </View>
      ))}
    </View>
    <ButtonRow button={{ label: t('home_offer_open'), action: open }} />
  </HomeCard>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  // Room for its longest word: where that isn't left beside the picture, the picture stands below.
  title: { flexGrow: 1, flexShrink: 1, flexBasis: 112 * PixelRatio.getFontScale(), gap: 4 },
  words: { flex: 1 },
  picture: { width: 104, height: 104 },
  steps: { gap: 12 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  number: {
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.ICON_BACKGROUND,
  },
});
