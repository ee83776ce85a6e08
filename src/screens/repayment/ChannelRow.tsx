import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import { Icon } from '../../components/Icon';
import { Image } from '../../components/Image';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { Sizes } from '../../components/theme/sizes';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { t } from '../../i18n/t';

/** The guides, by the names that the server gives the ways to pay. */
const guides = new Map<string, PlainDestination>([
  ['Internet Banking', RouteConstants.INTERNET_BANKING],
  ['Bank Transfer', RouteConstants.BANK_TRANSFER],
  ['Teller', RouteConstants.TELLER],
  ['Mobile Banking', RouteConstants.MOBILE_BANKING],
]);

function openGuide(name: string): void {
  const guide = guides.get(name);
  if (guide) RouterDirector(guide);
  else CustomAlert(t('repay_unknown_channel'));
}

/** A way to pay; a tap opens its guide. */
export const ChannelRow = ({ name }: { name: string }) => (
  <Button action={() => openGuide(name)} buttonStyle={styles.row}>
    <View style={styles.ring}>
      <Image imageSource={Images.IcoOtherProduct} imageStyle={styles.picture} />
    </View>
    <Text
      textLabel={name}
      textSize={Sizes.fnt_4}
      textFontWeight="500"
      textColor={Colors.MAIN_PRIMARY}
      textStyle={styles.name}
    />
    <Icon iconType="material" iconName="chevron-right" iconSize={26} iconColor={Colors.SOFT_GREY} />
  </Button>
);

const styles = StyleSheet.create({
  row: { gap: 12, minHeight: 64, borderBottomWidth: 1, borderBottomColor: Colors.SHADE_GREY },
  ring: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: Colors.ICON_BACKGROUND,
  },
  picture: { width: 28, height: 28 },
  name: { flex: 1 },
});
