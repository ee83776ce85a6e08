/*
 * Draws the banners as the slides of a swiper inside a pop-up, each with its picture and, if the
 * banner names a menu, a button that leads there. It keeps no state: which slide comes first, and
 * what closing or opening does, is up to HomeBanners.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { Image } from '../../components/Image';
import { BannerPopUp } from '../../components/overlays/BannerPopUp';
import { SwiperDashboard } from '../../components/SwiperDashboard';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { legible } from '../../components/theme/legible';
import { Sizes } from '../../components/theme/sizes';
import { t } from '../../i18n/t';
import { asText } from '../../network/readAnswer';
import type { Slide } from './popUpSlides';

interface Props {
  /**
   * Each needs a bannerId of its own, since that is the React key.
   */
  slides: Slide[];
  /** The place of the slide shown first. */
  first: number;
  /**
   * HomeBanners also records the closing here, with the slide that was shown first and the number
   * of slides.
   */
  close: () => void;
  /**
   * Needn't be preceded by `close`: HomeBanners closes the pop-up itself before it follows the
   * banner.
   */
  open: (slide: Slide) => void;
}

/** The banners side by side. Only the cross and a banner's own button close them. */
export const BannerSlides = ({ slides, first, close, open }: Props) => (
  <BannerPopUp modalVisible actionDecline={close} label={t('banners_title')}>
    <SwiperDashboard
      showsButtons
      buttonWrapperStyle={styles.turns}
      index={first}
      activeDotColor={Colors.BUTTON_V2_BLUE}
      dotColor={Colors.DARK_GREY}
    >
      {slides.map(slide => (
        <View key={String(slide.banner.bannerId)} style={styles.slide}>
          <Image imageSource={{ uri: slide.picture }} imageStyle={styles.picture} label={slide.title} />
          {asText(slide.banner.menuNameMobile) !== '' && (
            <Button
              action={() => open(slide)}
              buttonColor={legible(Colors.BUTTON_V2_BLUE)}
              buttonRounded={Sizes.bdr_rds_1}
              buttonStyle={styles.button}
            >
              <Text textLabel={t('LABEL_GLOBAL_FIND_OUT_MORE')} kind="body" strong textStyle={styles.label} />
            </Button>
          )}
        </View>
      ))}
    </SwiperDashboard>
  </BannerPopUp>
);

/**
 * The picture's flex of 1 lets it grow into the height that the button leaves, so a slide without
 * a button has more room for it.
 */
const styles = StyleSheet.create({
  slide: { flex: 1, paddingHorizontal: 16, paddingBottom: 40, gap: 12 },
  // Beside the dots.
  turns: { top: 'auto', bottom: -10, paddingHorizontal: 16 },
  // The width of its own keeps what stands there while it loads in the middle.
  picture: { flex: 1, width: '100%', borderRadius: 20 },
  button: { justifyContent: 'center' },
  label: { color: Colors.WHITE },
});
