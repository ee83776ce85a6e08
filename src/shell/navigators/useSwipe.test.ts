/*
 * Calls the handlers of the hook in the order of a real touch, for the start stores the point from
 * which later distances are measured.
 */
import { renderHook } from '@testing-library/react-native';
import { Dimensions, type GestureResponderEvent, type ViewProps } from 'react-native';
import { useSwipe } from './useSwipe';

const EDGE = Dimensions.get('window').width;
/**
 * Counts from the right edge, so a larger `fromEdge` is a finger further to the left.
 */
const at = (fromEdge: number, timestamp: number) =>
  ({ nativeEvent: { pageX: EDGE - fromEdge, pageY: 300, timestamp } }) as GestureResponderEvent;

test.each([
  ['a thumb that rolls while it presses something at the edge', 6, false],
  ['a swipe from the edge', 20, true],
])('%s', (_case, distance, opens) => {
  const release = jest.fn();
  const { result } = renderHook(() => useSwipe({ isOpen: false, isLocked: false, drag: jest.fn(), release }));
  const drawer: ViewProps = result.current;
  drawer.onStartShouldSetResponderCapture?.(at(30, 0));
  expect(drawer.onMoveShouldSetResponderCapture?.(at(30 + distance, 50))).toBe(opens);
  if (!opens) return;
  drawer.onResponderMove?.(at(130, 100));
  // The last move went from 50 to 130 points off the edge in 50 ms, a speed of -1.6. That is
  // faster than 0.5 and to the left, so it opens.
  drawer.onResponderRelease?.(at(130, 120));
  expect(release).toHaveBeenCalledWith(true);
});
