/*
 * Draws the frame shared by the bar and line charts: amounts at the left, values below, and a plot
 * between them that scrolls sideways when needed. It works out the plot's size and hands it to
 * children, which draw inside it. Amounts are placed with placeOf on the same ticks a chart should
 * use for its data, so that both agree.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '../../Text';
import { Colors } from '../../theme/colors';
import { placeOf } from './scale';

export interface ChartAxisProps {
  chartWidth?: number;
  /**
   * The plot alone; labels and the values below add to it.
   */
  chartHeight?: number;
  /**
   * Also serve as keys, so no two may be equal.
   */
  chartXTickValues?: readonly (string | number)[];
  chartYTickValues?: readonly number[];
  chartXTickFormat?: (value: string | number) => string;
  chartYTickFormat?: (value: number) => string;
  chartXLabel?: string;
  chartYLabel?: string;
  /** More values than fit can be moved into sight. */
  chartAllowPan?: boolean;
  /** Drawn between the axes, which are this large. */
  children?: (width: number, height: number) => ReactNode;
}

/**
 * Width kept for the amounts; they stay in place while the plot scrolls.
 */
const LEFT = 52;
/**
 * The least width of a value once the plot may scroll.
 */
const LEAST = 44;

/** Two axes: values that are told apart below, amounts at the left. */
export function ChartAxis({
  chartWidth = 320,
  chartHeight = 220,
  chartXTickValues = [],
  chartYTickValues = [6, 7, 8, 9, 10],
  chartXTickFormat = String,
  chartYTickFormat = String,
  chartXLabel,
  chartYLabel,
  chartAllowPan = false,
  children,
}: ChartAxisProps) {
  const room = chartWidth - LEFT;
  // With a width of 320 the room is 268. Ten values need 440, so the plot grows and scrolls; six
  // need 264 and the plot keeps 268. Without panning the values share the room, however narrow.
  const width = chartAllowPan ? Math.max(room, chartXTickValues.length * LEAST) : room;
  // placeOf gives a share of the height: 0.5 of 220 is 110, less 8, so that the text straddles its
  // mark instead of standing on it.
  return (
    <View style={{ width: chartWidth }}>
      {chartYLabel && <Text textLabel={chartYLabel} />}
      <View style={styles.row}>
        <View style={{ width: LEFT, height: chartHeight }}>
          {chartYTickValues.map(value => (
            <View key={value} style={[styles.amount, { bottom: placeOf(value, chartYTickValues) * chartHeight - 8 }]}>
              <Text textLabel={chartYTickFormat(value)} />
            </View>
          ))}
        </View>
        <ScrollView horizontal scrollEnabled={width > room} style={{ width: room }}>
          <View style={{ width }}>
            <View style={[styles.plot, { height: chartHeight }]}>{children?.(width, chartHeight)}</View>
            <View style={styles.row}>
              {chartXTickValues.map(value => (
                <View key={value} style={styles.value}>
                  <Text textLabel={chartXTickFormat(value)} textLines={1} textFontAlign="center" />
                </View>
              ))}
            </View>
          </View>
        </ScrollView>
      </View>
      {chartXLabel && <Text textLabel={chartXLabel} textFontAlign="center" textStyle={{ marginLeft: LEFT }} />}
    </View>
  );
}

/**
 * Values share the width equally, which puts them under slots that a chart divides the same way.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 8 },
  amount: { position: 'absolute', right: 8 },
  plot: { borderLeftWidth: 1, borderBottomWidth: 1, borderColor: Colors.SOFT_GREY },
  value: { flex: 1, paddingTop: 4 },
});
