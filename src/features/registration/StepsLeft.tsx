import { StyleSheet, View } from 'react-native';
import { Panel } from '../../components/Panel';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';
import { t } from '../../i18n/t';

interface Props {
  all: number;
  missing: readonly string[];
}

/** How many sections are left, and which comes next. */
export const StepsLeft = ({ all, missing }: Props) => (
  <Panel>
    <View>
      <Text
        role="heading"
        textLabel={missing.length > 0 ? t('steps_left', { count: missing.length }) : t('steps_done')}
        textSize={Sizes.fnt_8}
        textFontWeight="bold"
        textStyle={styles.white}
      />
      {missing[0] && (
        <Text textLabel={t('steps_next', { step: missing[0] })} textSize={Sizes.fnt_3} textStyle={styles.white} />
      )}
    </View>
    <View style={styles.bar} aria-hidden>
      {Array.from({ length: all }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces are all alike
        <View key={index} style={[styles.piece, index < all - missing.length && styles.done]} />
      ))}
    </View>
  </Panel>
);

const styles = StyleSheet.create({
  white: { color: Colors.WHITE },
  bar: { flexDirection: 'row', gap: 6 },
  piece: { flex: 1, height: 8, borderRadius: 4, backgroundColor: Colors.GARIS_BATAS },
  done: { backgroundColor: Colors.WHITE },
});
