import { useRef, useState } from 'react';
import type { GestureResponderEvent, NativeTouchEvent, ViewInstance } from 'react-native';
import { needsHearing, placeOn } from '../../platform/keys/fingerOn';

/** So far a finger may roll on its key, in points. */
const ROLL = 30;

interface Finger {
  id: number;
  x: number;
  y: number;
  /** Under it, until it has been pressed. */
  key?: string;
}

const isOf =
  ({ id }: Finger) =>
  ({ identifier }: NativeTouchEvent) =>
    identifier === id;

/**
 * Hears fingers on rows of keys that share a view evenly. Each presses its key when it lifts, after those that landed
 * before it. What it needn't hear presses the buttons themselves, as keys and screen readers do.
 */
export function useFingers(rows: readonly (readonly string[])[], press: (key: string) => void) {
  const view = useRef<ViewInstance>(null);
  const newestPress = useRef(press);
  newestPress.current = press;
  /** The keys under them in one text, as the same one draws nothing anew. */
  const [held, setHeld] = useState('');

  const [listeners] = useState(() => {
    /** As they landed. */
    let fingers: Finger[] = [];
    let isHearing = false;

    const change = (next: Finger[]) => {
      fingers = next;
      setHeld(isHearing ? next.map(({ key }) => key).join(' ') : '');
    };
    const land = (touch: NativeTouchEvent): Finger => {
      const [x, y] = view.current ? placeOn(view.current, touch) : [-1, -1];
      const row = rows[Math.floor(y * rows.length)];
      const key = row?.[Math.floor(x * row.length)];
      return { id: touch.identifier, x: touch.pageX, y: touch.pageY, key };
    };
    const lift = ({ nativeEvent }: GestureResponderEvent, presses: boolean) => {
      // Browsers have lists of their own for them.
      const lifted = Array.from(nativeEvent.changedTouches);
      const places = [...lifted, ...Array.from(nativeEvent.touches)];
      const hasLifted = (finger: Finger) => lifted.some(isOf(finger));
      const hasStayed = (finger: Finger) => {
        const now = places.find(isOf(finger));
        return now && Math.hypot(now.pageX - finger.x, now.pageY - finger.y) < ROLL;
      };
      const last = fingers.map(hasLifted).lastIndexOf(true);
      for (const finger of isHearing && presses ? fingers.slice(0, last + 1) : []) {
        if (finger.key && hasStayed(finger)) newestPress.current(finger.key);
        finger.key = undefined;
      }
      change(fingers.filter(finger => !hasLifted(finger)));
    };

    return {
      // The buttons would press, too.
      onStartShouldSetResponderCapture: ({ nativeEvent }: GestureResponderEvent) => needsHearing(nativeEvent),
      onTouchStart({ nativeEvent }: GestureResponderEvent) {
        isHearing = needsHearing(nativeEvent);
        const landed = Array.from(nativeEvent.changedTouches);
        const resting = Array.from(nativeEvent.touches);
        // Nobody may have told that one has gone.
        const before = fingers.filter(finger => resting.some(isOf(finger)) && !landed.some(isOf(finger)));
        change([...before, ...landed.map(land)]);
      },
      onTouchEnd(event: GestureResponderEvent) {
        // A browser's click would press once more.
        if (isHearing) event.preventDefault();
        lift(event, true);
      },
      onTouchCancel: (event: GestureResponderEvent) => lift(event, false),
    };
  });
  return { held, listeners: { ref: view, ...listeners } };
}
