import { StyleSheet } from 'react-native';
import { Button } from '../../components/Button';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';

/** A small thing to do beside a field. */
export const TextButton = ({ text, action }: { text: string; action: () => void }) => (
  <Button action={action} buttonStyle={styles.button}>
    <Text textLabel={text} textSize={Sizes.fnt_3} textFontWeight="500" textColor={Colors.BUTTON_V2_BLUE} />
  </Button>
);

const styles = StyleSheet.create({ button: { justifyContent: 'flex-end', paddingHorizontal: 8 } });
