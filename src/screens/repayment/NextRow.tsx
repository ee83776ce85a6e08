/*
 * Draws a tappable line with an optional picture, a text and an arrow at its end; what the tap
 * does is left to the caller's action.
 */
import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { Button } from '../../components/Button';
import { Icon } from '../../components/Icon';
import { Image } from '../../components/Image';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';

/**
 * Without a picture no room is kept for one, so the text begins further left than in lines that
 * have it.
 */
interface Props {
  text: string;
  picture?: ImageSourcePropType;
  action: () => void;
}

/** A line that leads on. */
export const NextRow = ({ text, picture, action }: Props) => (
  <Button action={action} buttonStyle={styles.row}>
    {picture && <Image imageSource={picture} imageStyle={styles.picture} />}
    <Text
      textLabel={text}
      textSize={Sizes.fnt_4}
      textFontWeight="500"
      textColor={Colors.MAIN_PRIMARY}
      textStyle={styles.text}
    />
    <Icon iconType="material" iconName="chevron-right" iconSize={26} iconColor={Colors.SOFT_GREY} />
  </Button>
);

/**
 * The flex of the text takes up the free width, which keeps the arrow at the right edge and lets a
 * long text wrap before it.
 */
const styles = StyleSheet.create({
  row: { gap: 12, minHeight: 60, borderBottomWidth: 1, borderBottomColor: Colors.SHADE_GREY },
  picture: { width: 44, height: 44 },
  text: { flex: 1 },
});
