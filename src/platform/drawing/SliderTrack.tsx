import Slider from '@react-native-community/slider';
import type { SliderTrackProps } from '../abilities';

/** The line with its marker. It also reports the value on which the finger rests, as the marker may not have moved. */
export const SliderTrack = ({
  label,
  words,
  value,
  least,
  most,
  step,
  disabled,
  color,
  onChange,
}: SliderTrackProps) => (
  <Slider
    value={value}
    minimumValue={least}
    maximumValue={most}
    step={step}
    disabled={disabled}
    minimumTrackTintColor={color}
    thumbTintColor={color}
    onValueChange={onChange}
    onSlidingComplete={onChange}
    accessibilityLabel={label}
    accessibilityValue={{ text: words }}
    style={{ height: 44 }}
  />
);
