import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Short fields side by side, in equal parts; one below the other where they would cut their values. */
export function FieldRow({ children }: { children: ReactNode }) {
  return (
    <View style={styles.row}>{Children.map(children, child => child && <View style={styles.part}>{child}</View>)}</View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 16 },
  part: { flexGrow: 1, flexShrink: 1, flexBasis: 120, minWidth: 0 },
});
