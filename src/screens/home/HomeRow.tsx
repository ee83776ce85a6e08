/*
 * Draws one tappable card with a picture, a text and a chevron; it keeps no state and leaves the
 * outcome of a tap to the caller's action.
 */
import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { Button } from '../../components/Button';
import { Icon } from '../../components/Icon';
import { Image } from '../../components/Image';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';

interface Props {
  picture: ImageSourcePropType;
  text: string;
  action: () => void;
}

/** A further way on from the home, in a card of its own. */
export const HomeRow = ({ picture, text, action }: Props) => (
  <Button
    action={action}
    buttonRounded={Sizes.bdr_rds_4}
    buttonBorder={1}
    buttonBorderColor={Colors.SHADE_GREY}
    buttonColor={Colors.WHITE}
    buttonStyle={styles.box}
  >
    <Image imageSource={picture} imageStyle={styles.picture} />
    <Text
      textLabel={text}
      textSize={Sizes.fnt_3}
      textFontWeight="500"
      textColor={Colors.MAIN_PRIMARY}
      textStyle={styles.text}
    />
    <Icon iconType="material" iconName="chevron-right" iconSize={24} iconColor={Colors.SOFT_GREY} />
  </Button>
);

/**
 * The text's flex takes whatever the fixed parts leave. In a row 300 wide, before the border, that
 * is 300 - 32 padding - 24 gaps - 44 picture - 24 chevron = 176, and it keeps the chevron at the
 * right edge even when the text is short.
 */
const styles = StyleSheet.create({
  box: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  picture: { width: 44, height: 44 },
  text: { flex: 1 },
});
