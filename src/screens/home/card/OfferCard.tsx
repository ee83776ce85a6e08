/*
 * Presents the cash loan with a picture, the three steps towards it and one button. The number of
 * steps done drives both halves: the steps before it get a tick instead of their number, and the
 * button takes its words from the step at that place. The card holds no state and leaves the tap
 * to its caller.
 */
import { PixelRatio, StyleSheet, View } from 'react-native';
import { ButtonRow } from '../../../components/buttons/ButtonRow';
import { Icon } from '../../../components/Icon';
import { Image } from '../../../components/Image';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { Images } from '../../../components/theme/images';
import { legible } from '../../../components/theme/legible';
import { t } from '../../../i18n/t';
import { HomeCard } from './HomeCard';

/** Each with what the button says while it is the next one. */
const steps = [
  ['home_offer_open', 'home_offer_open'],
  ['home_offer_fill', 'home_offer_fill_now'],
  ['home_offer_choose', 'home_offer_choose_now'],
] as const;

/**
 * With done at 1, place 0 is ticked, places 1 and 2 show the numbers 2 and 3, and the button reads
 * home_offer_fill_now. The type stops at 2 because done is also the index into the three steps: a
 * 3 would find no entry.
 */
interface Props {
  open: () => void;
  /** How many of the steps are done. */
  done?: 0 | 1 | 2;
}

/** The cash loan, and the way to it in three steps. */
export const OfferCard = ({ open, done = 0 }: Props) => (
  <HomeCard>
    <View style={styles.head}>
      <View style={styles.title}>
        <Text role="heading" textLabel={t('home_offer')} kind="large" />
        <Text textLabel={t('home_offer_costs')} kind="body" />
      </View>
      <Image imageSource={Images.DefaultDashboardBannerKasviro} imageStyle={styles.picture} />
    </View>
    <View style={styles.steps}>
      {steps.map(([step], place) => (
        <View key={step} style={styles.step}>
          {place < done ? (
            <View style={[styles.number, styles.done]} accessible role="img" aria-label={t('LABEL_GLOBAL_DONE')}>
              <Icon iconType="material" iconName="check" iconSize={16} iconColor={Colors.WHITE} />
            </View>
          ) : (
            <View style={styles.number}>
              <Text textLabel={place + 1} kind="small" strong />
            </View>
          )}
          <Text textLabel={t(step)} kind="body" textColor={Colors.MAIN_PRIMARY} textStyle={styles.words} />
        </View>
      ))}
    </View>
    <ButtonRow button={{ label: t(steps[done][1]), action: open }} />
  </HomeCard>
);

/**
 * At a font scale of 1 the title asks for 112, so title, gap and picture need 112 + 12 + 104 = 228
 * to stand side by side; at 1.5 it asks for 168 and they need 284. The scale is read once, when
 * the module loads. A radius of 13 is half of 26, which makes the number's frame a circle, and
 * done changes nothing but its colour.
 */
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
  done: { backgroundColor: legible(Colors.BUTTON_V2_BLUE) },
});
