/*
 * Draws a whole card as one button: the picture, then the words, then a chevron, with a tap on it
 * running the action.
 */
import type { ReactNode } from 'react';
import { type ImageSourcePropType, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { Button } from './buttons/Button';
import { Chevron } from './Chevron';
import { Image } from './Image';
import { Text } from './Text';
import { Colors } from './theme/colors';
import { Sizes } from './theme/sizes';

interface Props {
  picture: ImageSourcePropType;
  /**
   * Comes after the default of 44 by 44, so a size given here wins.
   */
  pictureStyle?: StyleProp<ImageStyle>;
  title?: string;
  /**
   * Without a title it takes the title's part and is drawn in weight 500 and the main colour. An
   * empty string is left out like a missing one.
   */
  text?: string;
  action: () => void;
  /** Stands below the words. */
  children?: ReactNode;
}

/** A way on that stands for itself, in a card of its own. Several of a kind are a list: `ListRow`. */
export const CardRow = ({ picture, pictureStyle, title, text, action, children }: Props) => (
  <Button
    action={action}
    buttonRounded={Sizes.bdr_rds_4}
    buttonBorder={1}
    buttonBorderColor={Colors.SHADE_GREY}
    buttonColor={Colors.WHITE}
    buttonStyle={styles.box}
  >
    <Image imageSource={picture} imageStyle={[styles.picture, pictureStyle]} />
    <View style={styles.words}>
      {title ? <Text textLabel={title} kind="body" strong /> : null}
      {text ? (
        <Text
          textLabel={text}
          kind="small"
          textFontWeight={title ? 'normal' : '500'}
          textColor={title ? Colors.TEXT : Colors.MAIN_PRIMARY}
        />
      ) : null}
      {children}
    </View>
    <Chevron />
  </Button>
);

/**
 * flex: 1 gives the words the room that is left, which holds the chevron at the right edge.
 */
const styles = StyleSheet.create({
  box: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  picture: { width: 44, height: 44 },
  words: { flex: 1, gap: 4 },
});
