import { useEffect, useRef } from 'react';
import { onReturn } from '../../platform/device/appState';
import { isLocked } from '../visit';
import { useVisits } from './useOnTop';

/**
 * Runs `look` when he is back on the screen from another app or window, also by way of the screens above it, such as the
 * PIN lock; and when he is back from another screen alone, unless `onlyFromApps`.
 */
export function useComingBack(look: () => void, { onlyFromApps = false } = {}): void {
  const newest = useRef(look);
  newest.current = look;
  const wasAway = useRef(false);
  // Listens first, so that the screen on top knows it in the same moment.
  useEffect(
    () =>
      onReturn(() => {
        wasAway.current = true;
      }),
    [],
  );
  useVisits(() => {
    const arrive = () => {
      // The lock may have come with him: he is back once it is open.
      if (!wasAway.current || isLocked()) return;
      wasAway.current = false;
      newest.current();
    };
    arrive();
    const stopListening = onReturn(arrive);
    return () => {
      stopListening();
      if (!onlyFromApps) wasAway.current = true;
    };
  });
}
