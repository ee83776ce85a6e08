import { reaction } from 'mobx';
import { useRef } from 'react';
import { useVisits } from '../../core/navigation/useOnTop';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { isUnlocked } from '../../core/stores/statusUserStore';
import { isInForeground, onForeground } from '../../platform/device/appState';

const EVERY = 10_000;

/**
 * Asks when the screen comes on top or the connection is back, and then every ten seconds: only while the borrower can see
 * the answer, as the server then counts it as read.
 */
export function usePolling(ask: (isRepeated: boolean) => void): void {
  const newest = useRef(ask);
  newest.current = ask;
  useVisits(() => {
    const askIfSeen = (isRepeated: boolean) => {
      if (netInfoStore.isOnline && isInForeground() && isUnlocked()) newest.current(isRepeated);
    };
    const askAgain = () => askIfSeen(true);
    const stopWatching = reaction(
      () => netInfoStore.isOnline,
      () => askIfSeen(false),
      { fireImmediately: true },
    );
    const stopListening = onForeground(askAgain);
    const timer = setInterval(askAgain, EVERY);
    return () => {
      stopWatching();
      stopListening();
      clearInterval(timer);
    };
  });
}
