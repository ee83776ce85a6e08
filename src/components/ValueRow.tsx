import { StyleSheet, View } from 'react-native';
import { Text } from './Text';
import { Colors } from './theme/colors';
import { Sizes } from './theme/sizes';

/** A label and its value at the other end of the line; a long value takes more lines. */
export const ValueRow = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.row}>
    <Text textLabel={label} textSize={Sizes.fnt_3} />
    <Text
      textLabel={value}
      textSize={Sizes.fnt_4}
      textFontWeight="bold"
      textColor={Colors.MAIN_PRIMARY}
      textStyle={styles.value}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'space-between', gap: 4 },
  value: { flex: 1, minWidth: '33%', textAlign: 'right' },
});
