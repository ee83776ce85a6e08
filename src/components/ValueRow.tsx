import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from './Text';
import { unbroken } from './unbroken';

/** Longer than any amount, date or number. */
const SENTENCE = 24;

/**
 * A label and its value at the other end of the line. A sentence takes more lines there; anything shorter stays whole,
 * and goes below the label where both don't fit.
 */
export const ValueRow = memo(function ValueRow({ label, value }: { label: string; value: string }) {
  const isSentence = value.length > SENTENCE;
  return (
    <View style={styles.row}>
      <Text textLabel={label} kind="small" />
      <Text
        textLabel={isSentence ? value : unbroken(value)}
        kind="body"
        strong
        textStyle={[styles.value, isSentence && styles.sentence]}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 16,
    rowGap: 4,
  },
  value: { flexShrink: 1, marginLeft: 'auto', textAlign: 'right' },
  sentence: { flex: 1, minWidth: '40%' },
});
