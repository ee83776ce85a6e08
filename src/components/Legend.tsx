import { StyleSheet, View } from 'react-native';
import { Text } from './Text';
import { Colors } from './theme/colors';

/** What the colours at the edges of a list's cards mean: pairs of colour and word. */
export const Legend = ({ signs }: { signs: [colour: string, word: string][] }) => (
  <View style={styles.legend}>
    {signs.map(([colour, word]) => (
      <View key={word} style={styles.sign}>
        <View style={[styles.square, { backgroundColor: colour }]} />
        <Text textLabel={word} kind="small" textColor={Colors.MAIN_PRIMARY} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  sign: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  square: { width: 10, height: 10, borderWidth: 0.5, borderColor: Colors.SOFT_GREY },
});
