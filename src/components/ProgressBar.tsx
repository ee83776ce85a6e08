/*
 * Draws a horizontal bar from two flex children that share the track's width. The coloured one
 * takes the clamped progress as its flex and the empty one takes what is left up to the full
 * value, so no width has to be measured. Screen readers get the same clamped figure.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from './theme/colors';

interface Props {
  progressPercentage?: number;
  /** What a full bar stands for. */
  whitespacePercentage?: number;
  progressHeight?: number;
  progressBorderRadius?: number;
  progressPercentageColor?: string;
  whitespacePercentageColor?: string;
  progressStyle?: StyleProp<ViewStyle>;
  /** What is on its way, for screen readers. */
  label: string;
}

/** How far something has come. */
export function ProgressBar({
  progressPercentage = 0,
  whitespacePercentage = 100,
  progressHeight = 5,
  progressBorderRadius = 0,
  progressPercentageColor = Colors.GREEN,
  whitespacePercentageColor = Colors.SHADE_GREY,
  progressStyle,
  label,
}: Props) {
  // Kept between 0 and the full value, because the remainder becomes the second flex and must not
  // turn negative. Of 100, a progress of 130 gives 100 and 0, and -5 gives 0 and 100.
  const done = Math.min(Math.max(progressPercentage, 0), whitespacePercentage);
  const track = {
    height: progressHeight,
    borderRadius: progressBorderRadius,
    backgroundColor: whitespacePercentageColor,
  };
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={whitespacePercentage}
      aria-valuenow={done}
      style={[styles.track, track, progressStyle]}
    >
      <View style={{ flex: done, backgroundColor: progressPercentageColor }} />
      <View style={{ flex: whitespacePercentage - done }} />
    </View>
  );
}

const styles = StyleSheet.create({ track: { flexDirection: 'row', overflow: 'hidden' } });
