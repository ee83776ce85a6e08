import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../components/theme/colors';
import { moveWaits } from '../core/navigation/turn';
import { t } from '../i18n/t';

/** A line that grows along the top edge of the page: a tap has been heard, and the server is asked whether its move may happen. */
export const MoveMark = observer(() => moveWaits() && <Line />);

/** A quick answer shouldn't flash. */
const DELAY = 100;
const LONGEST = 8000;

function Line() {
  const { top } = useSafeAreaInsets();
  const share = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const growing = Animated.timing(share, {
      toValue: 0.95,
      delay: DELAY,
      duration: LONGEST,
      easing: Easing.out(Easing.exp),
      useNativeDriver: true,
      isInteraction: false,
    });
    growing.start();
    return () => growing.stop();
  }, [share]);
  return (
    <Animated.View
      role="progressbar"
      aria-label={t('kit_loading')}
      style={[styles.line, { top, transform: [{ scaleX: share }] }]}
    />
  );
}

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 4,
    backgroundColor: Colors.BUTTON_V2_BLUE,
    transformOrigin: 'left',
    pointerEvents: 'none',
  },
});
