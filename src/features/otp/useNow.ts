import { useEffect, useState } from 'react';
import { onForeground } from '../../platform/device/appState';

/** The time, renewed each second and at once when the app comes back to the foreground. */
export function useNow(): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const tick = () => setNow(Date.now());
    const timer = setInterval(tick, 1000);
    const stopListening = onForeground(tick);
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, []);
  return now;
}
