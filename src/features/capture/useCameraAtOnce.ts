import { useEffect, useRef } from 'react';
import { useOnTop } from '../../core/navigation/useOnTop';

/** Opens the camera by itself where a photo is the next thing that is missing; once, so that the way back stays open. */
export function useCameraAtOnce(isMissing: boolean, capture: () => void): void {
  const isDue = useOnTop() && isMissing;
  const hasOpened = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when its time comes
  useEffect(() => {
    if (!isDue || hasOpened.current) return;
    hasOpened.current = true;
    capture();
  }, [isDue]);
}
