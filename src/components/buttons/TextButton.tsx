import { type Role, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { Button } from './Button';

interface Props {
  text: string;
  action: () => void;
  /** Says more, for who can't see where it stands. */
  label?: string;
  /** "link" for what leads to another page. */
  role?: Role;
  style?: StyleProp<ViewStyle>;
}

/** Blue words: something to do, or a way out, beside what the page is about. */
export const TextButton = ({ text, label, action, role, style }: Props) => (
  <Button action={action} label={label} role={role} buttonStyle={[styles.button, style]}>
    <Text textLabel={text} kind="small" textFontWeight="500" textColor={Colors.BUTTON_V2_BLUE} />
  </Button>
);

const styles = StyleSheet.create({ button: { justifyContent: 'center', paddingHorizontal: 8 } });
