import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';
import { Text } from '../Text';

interface Props {
  /** Stands over all of them. */
  title?: TextKey;
  /** A narrower part goes to a line of its own. */
  least?: number;
  /** The fields hold days: each is as wide as its date, also with large letters. */
  days?: true;
  children: ReactNode;
}

/** Short fields side by side, in equal parts; one below the other where they would cut their values. */
export function FieldRow({ title, least = 120, days, children }: Props) {
  const part = [styles.part, days ? styles.day : { flexBasis: least }];
  return (
    <View style={styles.whole}>
      {title && <Text textLabel={t(title)} kind="small" />}
      <View style={styles.row}>{Children.map(children, child => child && <View style={part}>{child}</View>)}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { gap: 6 },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 16 },
  part: { flexGrow: 1, flexShrink: 1, minWidth: 0 },
  day: { flexBasis: 'auto', minWidth: 146 },
});
