import { reaction } from 'mobx';
import { useRef } from 'react';
import { useVisits } from '../../core/navigation/useOnTop';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { isInForeground, onForeground } from '../../platform/device/appState';

const EVERY = 10_000;

/**
 * Asks when the screen comes on top or the connection is back, and then every ten seconds. It rests while the screen is
 * covered, the app is in the background or there is no connection.
 */
export function usePolling(ask: (isRepeated: boolean) => void): void {
  const newest = useRef(ask);
  newest.current = ask;
  useVisits(() => {
    const askAgain = () => {
      if (netInfoStore.isOnline && isInForeground()) newest.current(true);
    };
    const stopWatching = reaction(
      () => netInfoStore.isOnline,
      isOnline => isOnline && newest.current(false),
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
