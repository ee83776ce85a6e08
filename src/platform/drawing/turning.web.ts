import { type ImageStyle, StyleSheet } from 'react-native';

const styles = StyleSheet.create({
  turning: {
    animationKeyframes: [{ to: { transform: 'rotate(360deg)' } }],
    animationDuration: '3s',
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as ImageStyle,
});

/** The browser turns it: our code would have to draw each frame, beside all that is being loaded. */
export const useTurning = (): ImageStyle => styles.turning;
