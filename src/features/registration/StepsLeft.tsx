/*
 * Shows a panel with the number of sections still missing, a note on what comes next, and a bar
 * with one piece for each section.
 */
import { StyleSheet, View } from 'react-native';
import { Panel } from '../../components/Panel';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { t } from '../../i18n/t';

interface Props {
  /**
   * Counts the missing ones, too: with 5 in all and 2 missing, pieces 0 to 2 are white.
   */
  all: number;
  missing: readonly string[];
  optional: readonly string[];
}

/** How many sections are left, and which comes next. */
export function StepsLeft({ all, missing, optional }: Props) {
  const [next] = missing;
  // Optional sections are named only once nothing is missing. Without any, this is the number 0,
  // which must not be drawn as a bare child of the `View`; hence the ternary below.
  const note = next
    ? t('steps_next', { step: next })
    : optional.length && t('steps_optional', { steps: optional.join(', ') });
  return (
    <Panel>
      <View>
        <Text
          role="heading"
          textLabel={missing.length > 0 ? t('steps_left', { count: missing.length }) : t('steps_done')}
          kind="large"
          textStyle={styles.white}
        />
        {note ? <Text textLabel={note} kind="small" textStyle={styles.white} /> : null}
      </View>
      <View style={styles.bar} aria-hidden>
        {Array.from({ length: all }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the pieces are all alike
          <View key={index} style={[styles.piece, index < all - missing.length && styles.done]} />
        ))}
      </View>
    </Panel>
  );
}

const styles = StyleSheet.create({
  white: { color: Colors.WHITE },
  bar: { flexDirection: 'row', gap: 6 },
  piece: { flex: 1, height: 8, borderRadius: 4, backgroundColor: Colors.GARIS_BATAS },
  done: { backgroundColor: Colors.WHITE },
});
