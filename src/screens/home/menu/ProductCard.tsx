import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Button } from '../../../components/Button';
import { Image } from '../../../components/Image';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { Images } from '../../../components/theme/images';
import { Sizes } from '../../../components/theme/sizes';
import type { ProductMenuItem } from '../../../core/stores/createLoanNavigatorStore';
import { t } from '../../../i18n/t';

/** The built-in products have pictures of their own; the others bring a link. */
const builtIn: Partial<Record<string, ImageSourcePropType>> = {
  bankPravenko: Images.icoBankPravenko,
  prepaidPurchase: Images.IcoPrepaidBorrowerID,
};

interface Props {
  item: ProductMenuItem;
  action: () => void;
}

export const ProductCard = ({ item, action }: Props) => (
  <Button
    action={action}
    buttonColor={Colors.WHITE}
    buttonRounded={16}
    buttonBorder={1}
    buttonBorderColor={Colors.SHADE_GREY}
    buttonStyle={styles.card}
  >
    <Image
      imageSource={builtIn[item.codeName] ?? { uri: item.icon }}
      imageStyle={[styles.picture, !builtIn[item.codeName] && styles.tile, item.isMaintenance && styles.pale]}
    />
    <View style={styles.texts}>
      <Text textLabel={item.name} textSize={Sizes.fnt_4} textFontWeight="bold" textColor={Colors.MAIN_PRIMARY} />
      {item.description !== '' && <Text textLabel={item.description} textSize={Sizes.fnt_3} />}
      {item.isMaintenance && (
        <View style={styles.badge}>
          <Text textLabel={t('product_maintenance')} textSize={Sizes.fnt_2} textFontWeight="bold" />
        </View>
      )}
    </View>
  </Button>
);

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16 },
  picture: { width: 60, height: 60, borderRadius: 12 },
  // Seen while the picture loads, or can't be had.
  tile: { backgroundColor: Colors.ICON_BACKGROUND },
  pale: { opacity: 0.4 },
  texts: { flex: 1, gap: 4 },
  badge: {
    alignSelf: 'flex-start',
    marginTop: 4,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: Colors.BACKGROUND_CARD_GREY,
  },
});
