/*
 * Draws a row of equal columns, each with a mark between two half lines and its label below. All
 * colours and marks follow from comparing a column's index with `current`; no state is kept. The
 * row is one element for screen readers, which hear the current label and its position, such as
 * 2/3 when `current` is 1.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '../i18n/t';
import { Icon } from './Icon';
import { Text } from './Text';
import { Colors } from './theme/colors';
import { legible } from './theme/legible';

interface Props {
  /**
   * The labels also serve as React keys, so they have to differ from each other.
   */
  steps?: readonly string[];
  /** The step under way, from 0; those before it are done. */
  current: number;
}

/** How far an application has come: sent, being checked, result. */
export function Steps({ steps = [t('kit_step_sent'), t('kit_step_checked'), t('kit_step_result')], current }: Props) {
  // `current` has to be an index within `steps`, as the spoken label is looked up with it. The
  // right half line of one column and the left half of the next turn blue together: with `current`
  // 1, the link from 0 to 1 is blue and the one from 1 to 2 grey.
  return (
    <View style={styles.row} accessible role="img" aria-label={`${steps[current]}, ${current + 1}/${steps.length}`}>
      {steps.map((step, index) => (
        <View key={step} style={styles.step}>
          <View style={styles.track}>
            <Line blue={index <= current} hidden={index === 0} />
            <Mark state={index < current ? 'done' : index === current ? 'now' : 'later'} />
            <Line blue={index < current} hidden={index === steps.length - 1} />
          </View>
          <Text textLabel={step} kind="small" strong={index === current} textFontAlign="center" />
        </View>
      ))}
    </View>
  );
}

/**
 * Hidden by opacity, so the outer half lines still take up their width and keep the first and last
 * marks centred over their labels.
 */
const Line = ({ blue, hidden }: { blue: boolean; hidden: boolean }) => (
  <View style={[styles.line, { backgroundColor: blue ? BLUE : Colors.SHADE_GREY }, hidden && styles.hidden]} />
);

function Mark({ state }: { state: 'done' | 'now' | 'later' }) {
  return (
    <View style={[styles.mark, state === 'later' && styles.open]}>
      {state === 'done' && <Icon iconType="material" iconName="check" iconSize={16} iconColor={Colors.WHITE} />}
      {state === 'now' && <View style={styles.dot} />}
    </View>
  );
}

/**
 * Has to stand before `styles`, which reads it as soon as the module loads.
 */
const BLUE = legible(Colors.BUTTON_V2_BLUE);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'stretch' },
  step: { flex: 1, gap: 6 },
  track: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  line: { flex: 1, height: 3 },
  hidden: { opacity: 0 },
  mark: {
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BLUE,
  },
  open: { borderWidth: 2, borderColor: Colors.SOFT_GREY, backgroundColor: Colors.WHITE },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.WHITE },
});
