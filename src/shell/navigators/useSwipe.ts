import { useRef } from 'react';
import { type GestureResponderEvent, useWindowDimensions, type ViewProps } from 'react-native';
import type { Swipe } from './motion';

/** In points, and in points a millisecond. Android keeps up to 40 points at the edge for its own "back". */
const EDGE = 72;
/** Further than a thumb rolls that presses something. */
const START = 16;
const FAR = 60;
const FAST = 0.5;

/** What a view needs to hear swipes for its drawer: from the right edge while that is closed, from anywhere while open. */
export function useSwipe({ isOpen, isLocked, drag, release }: Swipe): ViewProps {
  const { width } = useWindowDimensions();
  const start = useRef({ x: 0, y: 0 });
  const last = useRef({ x: 0, time: 0, speed: 0 });
  const follow = ({ nativeEvent: { pageX: x, timestamp: time } }: GestureResponderEvent) => {
    const speed = (x - last.current.x) / Math.max(1, time - last.current.time);
    last.current = { x, time, speed };
    return x - start.current.x;
  };
  return {
    onStartShouldSetResponderCapture: ({ nativeEvent: { pageX: x, pageY: y, timestamp: time } }) => {
      start.current = { x, y };
      last.current = { x, time, speed: 0 };
      return false;
    },
    onMoveShouldSetResponderCapture: event => {
      const distance = Math.abs(follow(event));
      const isSideways = distance > START && distance > Math.abs(event.nativeEvent.pageY - start.current.y);
      return !isLocked && isSideways && (isOpen || start.current.x > width - EDGE);
    },
    // True keeps the lists of the phone from taking the finger.
    onResponderGrant: () => true,
    onResponderMove: event => drag(follow(event)),
    onResponderRelease: () => {
      const distance = last.current.x - start.current.x;
      const { speed } = last.current;
      const isSwipe = Math.abs(distance) > FAR || Math.abs(speed) > FAST;
      release(isSwipe ? (speed || distance) < 0 : isOpen);
    },
    onResponderTerminate: () => release(isOpen),
  };
}
