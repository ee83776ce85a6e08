import { StyleSheet } from 'react-native';
import { Button } from '../../components/Button';
import { Icon } from '../../components/Icon';
import { Image } from '../../components/Image';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { Sizes } from '../../components/theme/sizes';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { t } from '../../i18n/t';

/** The way to all other products. */
export const ProductMenuButton = ({ route }: { route: PlainDestination }) => (
  <Button
    action={() => RouterDirector(route)}
    buttonRounded={16}
    buttonBorder={1}
    buttonBorderColor={Colors.SHADE_GREY}
    buttonColor={Colors.WHITE}
    buttonStyle={styles.box}
  >
    <Image imageSource={Images.IcoOtherProduct} imageStyle={styles.picture} />
    <Text
      textLabel={t('DASHBOARD_PRODUCT_ROUTER')}
      textSize={Sizes.fnt_2}
      textFontWeight="bold"
      textColor={Colors.MAIN_PRIMARY}
      textStyle={styles.text}
    />
    <Icon iconType="material" iconName="chevron-right" iconSize={24} iconColor={Colors.SOFT_GREY} />
  </Button>
);

const styles = StyleSheet.create({
  box: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  picture: { width: 44, height: 44 },
  text: { flex: 1 },
});
