import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Short fields side by side, in equal parts. */
export function FieldRow({ children }: { children: ReactNode }) {
  return (
    <View style={styles.row}>{Children.map(children, child => child && <View style={styles.part}>{child}</View>)}</View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 }, part: { flex: 1, minWidth: 0 } });
