/*
 * Draws a button with a picture, whatever lies on that picture, and a text below. It keeps no
 * state: the caller supplies the picture, the words and the action.
 */
import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Button } from '../buttons/Button';
import { Image } from '../Image';
import { Text } from '../Text';
import { Colors } from '../theme/colors';

interface Props {
  picture: ImageSourcePropType;
  text: string;
  /** When the text alone doesn't say everything. */
  label?: string;
  action: () => void;
  /** Drawn on the picture. */
  children?: ReactNode;
}

/** A picture above its name. */
export const FooterButton = ({ picture, text, label, action, children }: Props) => (
  <Button label={label} action={action} buttonStyle={styles.button}>
    <View>
      <Image imageSource={picture} imageStyle={styles.picture} />
      {children}
    </View>
    <Text textLabel={text} kind="note" strong textColor={Colors.DARK_BLUE} />
  </Button>
);

/**
 * `flex: 1` gives each button in a row an equal share of the width, whatever the length of its
 * text. The direction is set to column to put the text below the picture.
 */
const styles = StyleSheet.create({
  button: { flex: 1, flexDirection: 'column', justifyContent: 'center', gap: 4 },
  picture: { width: 42, height: 42 },
});
