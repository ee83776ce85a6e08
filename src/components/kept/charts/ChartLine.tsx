/*
 * Draws points joined by thin turned views, and lays an invisible full-height button over each
 * point's slot. Points are computed once per draw from the size ChartAxis gives, then used for
 * lines, dots and words alike. A tap stores the point's index, which brings up its words.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { millisToDate } from '../../../core/dateHelpers';
import { Button } from '../../buttons/Button';
import { Text } from '../../Text';
import { Colors } from '../../theme/colors';
import { ChartAxis, type ChartAxisProps } from './ChartAxis';
import { type ChartPoint, placeOf, roundTicks } from './scale';

interface Props extends Omit<ChartAxisProps, 'children' | 'chartAllowPan'> {
  chartData?: readonly ChartPoint[];
  chartColor?: string;
}

/** Amounts joined by a line. A tap near one tells it, and its date. */
export function ChartLine({ chartData = [], chartColor = Colors.BUTTON_V2_BLUE, ...axis }: Props) {
  // An index, not a point: after new data it tells whatever stands at that place.
  const [told, setTold] = useState<number>();
  const { chartYTickFormat = String } = axis;
  const ticks = axis.chartYTickValues ?? roundTicks(chartData.map(({ y }) => y));
  // Serves both the spoken label and the visible words; without a date the second line drops out.
  const words = ({ y, date }: ChartPoint) =>
    [chartYTickFormat(y), date && millisToDate(date)].filter(Boolean).join('\n');
  return (
    <ChartAxis chartXTickValues={chartData.map(({ x }) => x)} {...axis} chartYTickValues={ticks}>
      {(width, height) => {
        // Without data this divides by zero, but the result is not used, as there is nothing to
        // map.
        const slot = width / chartData.length;
        // The middle of a slot: at a width of 268, four points stand at 33.5, 100.5, 167.5 and
        // 234.5. Screen y grows downwards, so a share of 0.75 in 220 gives 55 from the top.
        const points = chartData.map(({ y }, place) => ({
          x: (place + 0.5) * slot,
          y: (1 - placeOf(y, ticks)) * height,
        }));
        // At 55 of 220 a point is high and its words go to the foot, out of its way.
        const isHigh = (place: number) => (points[place]?.y ?? 0) < height / 2;
        // The list of line ends starts at the second point, so the same index in points is the
        // start of that line. The buttons come later and lie on top.
        return (
          <>
            {points.slice(1).map((end, place) => (
              <Stretch key={end.x} from={points[place] ?? end} to={end} color={chartColor} />
            ))}
            {chartData.map((point, place) => (
              <Button
                key={point.x}
                label={`${point.x}: ${words(point)}`}
                selected={place === told}
                action={() => setTold(place)}
                buttonSpamAble
                buttonStyle={[styles.slot, { left: place * slot, width: slot }, isHigh(place) && styles.below]}
              >
                <View style={[styles.dot, { top: (points[place]?.y ?? 0) - 4, backgroundColor: chartColor }]} />
                {place === told && <Text textLabel={words(point)} textFontAlign="center" textStyle={styles.words} />}
              </Button>
            ))}
          </>
        );
      }}
    </ChartAxis>
  );
}

type Place = { x: number; y: number };

/** A line between two points: a thin view, turned about its middle. */
function Stretch({ from, to, color }: { from: Place; to: Place; color: string }) {
  const [across, down] = [to.x - from.x, to.y - from.y];
  const width = Math.hypot(across, down);
  // The view turns about its middle, so that must be the middle of the line. From (10, 20) to (40,
  // 60) the width is 50, left 0 and top 39, one less than 40 for half the thickness.
  const place = { left: (from.x + to.x - width) / 2, top: (from.y + to.y) / 2 - 1, width };
  return (
    <View
      style={[
        styles.stretch,
        place,
        { backgroundColor: color, transform: [{ rotate: `${Math.atan2(down, across)}rad` }] },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  stretch: { position: 'absolute', height: 2 },
  slot: { position: 'absolute', top: 0, bottom: 0, minWidth: 0, alignItems: 'flex-start', justifyContent: 'center' },
  /** Words at the foot leave a high point in sight. */
  below: { alignItems: 'flex-end' },
  dot: { position: 'absolute', width: 8, height: 8, borderRadius: 4 },
  words: { backgroundColor: Colors.WHITE_GREY },
});
