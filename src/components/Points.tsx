import { StyleSheet, View } from 'react-native';
import { Text } from './Text';

/** Lines that begin with "•" or a number, which stands before the rest of a long one. */
export const Points = ({ text }: { text: string }) => (
  <View style={styles.points}>
    {text.split('\n').map(line => {
      const [sign = '', ...words] = line.split(' ');
      return (
        <View key={line} style={styles.point}>
          <Text textLabel={sign} kind="body" textStyle={styles.sign} />
          <Text textLabel={words.join(' ')} kind="body" textStyle={styles.words} />
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  points: { gap: 8 },
  point: { flexDirection: 'row', gap: 4 },
  sign: { minWidth: 16 },
  words: { flex: 1 },
});
