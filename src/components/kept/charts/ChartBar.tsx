/*
 * Draws a bar for each point inside ChartAxis, which gives the height to scale by. Panning is on
 * unless the caller turns it off.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../theme/colors';
import { ChartAxis, type ChartAxisProps } from './ChartAxis';
import { type ChartPoint, placeOf, roundTicks } from './scale';

interface Props extends Omit<ChartAxisProps, 'children'> {
  /**
   * The x of a point is its key and must not repeat.
   */
  chartData?: readonly ChartPoint[];
  chartColor?: string;
}

/** Amounts as bars side by side. */
export function ChartBar({ chartData = [], chartColor = Colors.BUTTON_V2_BLUE, chartAllowPan = true, ...axis }: Props) {
  // One set of ticks serves axis and bars, so they cannot disagree; it is passed after the spread
  // for that reason. A share of 0.25 in a height of 220 gives a bar of 55.
  const ticks = axis.chartYTickValues ?? roundTicks(chartData.map(({ y }) => y));
  return (
    <ChartAxis
      chartXTickValues={chartData.map(({ x }) => x)}
      {...axis}
      chartYTickValues={ticks}
      chartAllowPan={chartAllowPan}
    >
      {(_, height) => (
        <View style={styles.bars}>
          {chartData.map(({ x, y }) => (
            <View key={x} accessible aria-label={`${x}: ${y}`} style={styles.place}>
              <View style={[styles.bar, { height: placeOf(y, ticks) * height, backgroundColor: chartColor }]} />
            </View>
          ))}
        </View>
      )}
    </ChartAxis>
  );
}

/**
 * Equal places line up with the values below.
 */
const styles = StyleSheet.create({
  bars: { flex: 1, flexDirection: 'row' },
  place: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  bar: { width: '60%', borderTopLeftRadius: 3, borderTopRightRadius: 3 },
});
