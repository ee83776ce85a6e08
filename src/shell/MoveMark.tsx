import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Growing } from '../components/parts/Growing';
import { Colors } from '../components/theme/colors';
import { moveWaits } from '../core/navigation/turn';
import { t } from '../i18n/t';

/** A line that grows along the top edge of the page: a tap has been heard, and the server is asked whether its move may happen. */
export const MoveMark = observer(() => moveWaits() && <Line />);

function Line() {
  const { top } = useSafeAreaInsets();
  return <Growing role="progressbar" aria-label={t('kit_loading')} style={[styles.line, { top }]} />;
}

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 4,
    backgroundColor: Colors.BUTTON_V2_BLUE,
    pointerEvents: 'none',
  },
});
