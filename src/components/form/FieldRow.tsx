import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Short fields side by side, in equal parts; one below the other where they would cut their values. */
export function FieldRow({ least = 120, children }: { least?: number; children: ReactNode }) {
  const part = [styles.part, { flexBasis: least }];
  return <View style={styles.row}>{Children.map(children, child => child && <View style={part}>{child}</View>)}</View>;
}

/** What a day and its calendar need on one line. */
export const DAY_WIDTH = 146;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 16 },
  part: { flexGrow: 1, flexShrink: 1, minWidth: 0 },
});
