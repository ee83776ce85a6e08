/*
 * Draws a pie or ring out of plain turned views. Each point's y becomes a share of the sum and
 * then an angle, and a running total gives the next slice its start. The list below the disc uses
 * the same sum and picks colours by the same place, so it agrees with the slices.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../Text';
import { Colors } from '../../theme/colors';
import type { ChartPoint } from './scale';

interface Props {
  chartData?: readonly ChartPoint[];
  /** Width and height. */
  chartSize?: number;
  /** More than 0 leaves a ring. */
  chartInnerRadius?: number;
  chartColorScale?: readonly string[];
}

/** Shares of a whole, with a list that names them. */
export function ChartPie({
  chartData = [],
  chartSize = 200,
  chartInnerRadius = 0,
  chartColorScale = Colors.CHART_ARRAY,
}: Props) {
  // An empty list or a sum of 0 counts as 1, so that shares come out as 0 and not as NaN.
  const whole = chartData.reduce((sum, { y }) => sum + y, 0) || 1;
  // Colours start over when there are more points than colours. An empty scale makes the index
  // NaN, which ends in blue.
  const colorOf = (place: number) => chartColorScale[place % chartColorScale.length] ?? Colors.BLUE;
  let turned = 0;
  return (
    <View style={styles.chart}>
      <View style={{ width: chartSize, height: chartSize }}>
        {chartData.flatMap(({ x, y }, place) => {
          // The start is read before the total moves on. With y of 3 and 1 the first turns 270
          // degrees, drawn as 180 from 0 and 90 from 180, and the second turns 90 from 270.
          const [start, turn] = [turned, (y / whole) * 360];
          turned += turn;
          const slice = { size: chartSize, color: colorOf(place) };
          return [
            <Slice key={x} {...slice} start={start} turn={Math.min(turn, 180)} />,
            // No slice can pass a half of the disc by itself.
            turn > 180 && <Slice key={`${x} rest`} {...slice} start={start + 180} turn={turn - 180} />,
          ];
        })}
        <Hole radius={chartInnerRadius} middle={chartSize / 2} />
      </View>
      {chartData.map(({ x, y }, place) => (
        <View key={x} style={styles.name}>
          <View style={[styles.color, { backgroundColor: colorOf(place) }]} />
          <Text textLabel={`${x}: ${Math.round((y / whole) * 100)}%`} kind="small" />
        </View>
      ))}
    </View>
  );
}

/** The left half of a disc, turned into a window over its right half. */
function Slice({ size, color, start, turn }: { size: number; color: string; start: number; turn: number }) {
  // At turn 0 the coloured half lies wholly outside the window, at 90 a quarter has come in from
  // the top, at 180 the window is full. Turning further would empty it again, hence the cap in the
  // caller.
  const half = size / 2;
  const disc = { position: 'absolute', width: size, height: size } as const;
  return (
    <View style={[disc, { transform: [{ rotate: `${start}deg` }] }]}>
      <View style={[styles.window, { left: half, width: half, height: size }]}>
        <View style={[disc, { left: -half, transform: [{ rotate: `${turn}deg` }] }]}>
          <View
            style={{
              width: half,
              height: size,
              borderTopLeftRadius: half,
              borderBottomLeftRadius: half,
              backgroundColor: color,
            }}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * Painted white over the slices, so it has to come after them; a radius of 0 gives it no size.
 */
const Hole = ({ radius, middle }: { radius: number; middle: number }) => {
  const place = { left: middle - radius, top: middle - radius, width: 2 * radius, height: 2 * radius };
  return <View style={[styles.hole, place, { borderRadius: radius }]} />;
};

const styles = StyleSheet.create({
  chart: { alignItems: 'center', gap: 6 },
  window: { position: 'absolute', overflow: 'hidden' },
  hole: { position: 'absolute', backgroundColor: Colors.WHITE },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  color: { width: 12, height: 12, borderRadius: 6 },
});
