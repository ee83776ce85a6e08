import { useEffect, useRef } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';
import { hasNativeDriver } from '../../platform/drawing/hasNativeDriver';

/** A quick answer shouldn't flash. */
const DELAY = 100;
const LONGEST = 8000;

/** Fills its place from the left, ever slower, while the server is asked. */
export function Growing({ style, ...props }: ViewProps) {
  const share = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const growing = Animated.timing(share, {
      toValue: 0.95,
      delay: DELAY,
      duration: LONGEST,
      easing: Easing.out(Easing.exp),
      useNativeDriver: hasNativeDriver,
      isInteraction: false,
    });
    growing.start();
    return () => growing.stop();
  }, [share]);
  return <Animated.View {...props} style={[style, { transformOrigin: 'left', transform: [{ scaleX: share }] }]} />;
}
