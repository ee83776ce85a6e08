import { useRef } from 'react';
import { onForeground } from '../../platform/device/appState';
import { isLocked } from '../visit';
import { useVisits } from './useOnTop';

/** Runs `look` when he is back on the screen: from another one, such as the PIN lock, or from another app. */
export function useComingBack(look: () => void): void {
  const newest = useRef(look);
  newest.current = look;
  const isNew = useRef(true);
  useVisits(() => {
    if (!isNew.current) newest.current();
    isNew.current = false;
    return onForeground(() => {
      // The lock may have come with him: he is back once it is open.
      if (!isLocked()) newest.current();
    });
  });
}
