/*
 * Draws one product as a pressable row with picture, name and description. A product under
 * maintenance gets a pale picture and a badge, but its press still reaches the caller, who decides
 * what happens then.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { CardRow } from '../../../components/CardRow';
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

/**
 * The card holds no state; all it shows comes from the item.
 */
interface Props {
  item: ProductMenuItem;
  action: () => void;
}

/**
 * The picture is looked up by codeName. For bankPravenko the bundled image is found and no tile is
 * drawn; any other code takes the item's link, with the tile behind it.
 */
export const ProductCard = ({ item, action }: Props) => (
  <CardRow
    picture={builtIn[item.codeName] ?? { uri: item.icon }}
    pictureStyle={[!builtIn[item.codeName] && styles.tile, item.isMaintenance && styles.pale]}
    title={item.name}
    text={item.description}
    action={action}
  >
    {item.isMaintenance && (
      <View style={styles.badge}>
        <Text textLabel={t('product_maintenance')} kind="note" strong />
      </View>
    )}
  </CardRow>
);

const styles = StyleSheet.create({
  // Seen while the picture loads, or can't be had.
  tile: { borderRadius: Sizes.bdr_rds_1, backgroundColor: Colors.ICON_BACKGROUND },
  pale: { opacity: 0.4 },
  badge: {
    alignSelf: 'flex-start',
    marginTop: 4,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: Colors.BACKGROUND_CARD_GREY,
  },
});
