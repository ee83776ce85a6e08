import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { Button } from './Button';
import { Icon } from './Icon';
import { Image } from './Image';
import { Text } from './Text';
import { Colors } from './theme/colors';
import { Sizes } from './theme/sizes';

interface Props {
  picture: ImageSourcePropType;
  text: string;
  /** The ways on are all that the page offers. */
  large?: boolean;
  action: () => void;
}

/** A way on, in a card of its own. */
export const CardRow = ({ picture, text, large, action }: Props) => (
  <Button
    action={action}
    buttonRounded={Sizes.bdr_rds_4}
    buttonBorder={1}
    buttonBorderColor={Colors.SHADE_GREY}
    buttonColor={Colors.WHITE}
    buttonStyle={[styles.box, large && styles.large]}
  >
    <Image imageSource={picture} imageStyle={styles.picture} />
    <Text
      textLabel={text}
      textSize={large ? Sizes.fnt_5 : Sizes.fnt_3}
      textFontWeight={large ? 'bold' : '500'}
      textColor={Colors.MAIN_PRIMARY}
      textStyle={styles.text}
    />
    <Icon iconType="material" iconName="chevron-right" iconSize={24} iconColor={Colors.SOFT_GREY} />
  </Button>
);

const styles = StyleSheet.create({
  box: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  large: { minHeight: 76, gap: 16, paddingVertical: 0 },
  picture: { width: 44, height: 44 },
  text: { flex: 1 },
});
