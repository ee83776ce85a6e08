import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  /** A narrower part goes to a line of its own. */
  least?: number;
  /** The fields hold days: each is as wide as its date, also with large letters. */
  days?: true;
  children: ReactNode;
}

/** Short fields side by side, in equal parts; one below the other where they would cut their values. */
export function FieldRow({ least = 120, days, children }: Props) {
  const part = [styles.part, days ? styles.day : { flexBasis: least }];
  return <View style={styles.row}>{Children.map(children, child => child && <View style={part}>{child}</View>)}</View>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 16 },
  part: { flexGrow: 1, flexShrink: 1, minWidth: 0 },
  day: { flexBasis: 'auto', minWidth: 146 },
});
