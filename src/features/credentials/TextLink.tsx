/*
 * Draws a short text as a pressable link: the button carries the press and the link role, the text
 * inside only the label and its look.
 */
import { StyleSheet } from 'react-native';
import { Button } from '../../components/Button';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';

interface Props {
  text: string;
  action: () => void;
}

/** A way out beside a form, such as for a forgotten password. */
export const TextLink = ({ text, action }: Props) => (
  <Button action={action} role="link" buttonStyle={styles.link}>
    <Text textLabel={text} textSize={Sizes.fnt_3} textFontWeight="500" textColor={Colors.BUTTON_V2_BLUE} />
  </Button>
);

/**
 * `alignSelf` moves this link alone to the end side of a column, whatever the parent does with its
 * other children.
 */
const styles = StyleSheet.create({ link: { alignSelf: 'flex-end', paddingHorizontal: 8 } });
