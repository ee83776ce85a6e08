import { useEffect, useRef } from 'react';
import { netInfoStore } from '../stores/netInfoStore';
import { useOnTop } from './useOnTop';

/**
 * For an observer that stands where something didn't come: asks for it once more when the connection is back, or the
 * screen is uncovered, as after the PIN.
 */
export function useSecondChance(ask: () => unknown): void {
  const isOnTop = useOnTop();
  const isReady = isOnTop && netInfoStore.isOnline;
  const wasReady = useRef(isReady);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time that the way is free again
  useEffect(() => {
    if (isReady && !wasReady.current) ask();
    wasReady.current = isReady;
  }, [isReady]);
}
