import { useEffect, useRef } from 'react';
import { onForeground } from '../../platform/device/appState';
import { isUnlocked } from '../stores/statusUserStore';
import { useVisits } from './useOnTop';

/** Runs `look` when he is back on the screen from another app, also by way of the screens above it. */
export function useReturns(look: () => void): void {
  const newest = useRef(look);
  newest.current = look;
  const wasAway = useRef(false);
  // Listens first, so that the screen on top knows it in the same moment.
  useEffect(
    () =>
      onForeground(() => {
        wasAway.current = true;
      }),
    [],
  );
  useVisits(() => {
    const arrive = () => {
      if (!wasAway.current || !isUnlocked()) return;
      wasAway.current = false;
      newest.current();
    };
    arrive();
    return onForeground(arrive);
  });
}
