/*
 * Runs one native value from 0 to 1 in a loop while the component is mounted, and maps it to a
 * full turn.
 */
import { useEffect, useRef } from 'react';
import { Animated, Easing } from 'react-native';

/** The style of what turns for ever, once in three seconds. */
export function useTurning() {
  const turn = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    // As an interaction, an endless loop would hold back what waits for InteractionManager.
    const step = Animated.timing(turn, {
      toValue: 1,
      duration: 3000,
      easing: Easing.linear,
      useNativeDriver: true,
      isInteraction: false,
    });
    const loop = Animated.loop(step);
    loop.start();
    return () => loop.stop();
  }, [turn]);
  return { transform: [{ rotate: turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] }) }] };
}
