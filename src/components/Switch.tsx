/*
 * A toggle without state of its own: a tap calls `action` with the opposite of `toggleValue`, and
 * the thumb moves once the caller passes the new value back.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from './buttons/Button';
import { Colors } from './theme/colors';
import { legible } from './theme/legible';

interface Props {
  toggleValue?: boolean;
  action?: (value: boolean) => void;
  /** What the switch is for. */
  label: string;
}

/** Drawn here, as the platforms' own switches are smaller than a fingertip. */
export const Switch = ({ toggleValue = false, action, label }: Props) => (
  <Button
    role="switch"
    checked={toggleValue}
    label={label}
    action={() => action?.(!toggleValue)}
    buttonSpamAble
    buttonStyle={styles.target}
  >
    <View style={[styles.track, toggleValue && styles.on]}>
      <View style={styles.thumb} />
    </View>
  </Button>
);

/**
 * Inside its padding the track is 38 by 20, so the thumb of 20 fills the height and `flex-end`
 * shifts it by 18.
 */
const styles = StyleSheet.create({
  target: { justifyContent: 'center' },
  track: { width: 44, height: 26, padding: 3, borderRadius: 13, backgroundColor: Colors.SOFT_GREY },
  on: { alignItems: 'flex-end', backgroundColor: legible(Colors.BUTTON_V2_BLUE) },
  thumb: { width: 20, height: 20, borderRadius: 10, backgroundColor: Colors.WHITE },
});
