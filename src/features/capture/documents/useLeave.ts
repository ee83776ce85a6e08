import { useEffect, useState } from 'react';
import { useOnTop } from '../../../core/navigation/useOnTop';

/** Gives what leaves a page that is done: at once, or when it is on top again, so that nobody is pulled away elsewhere. */
export function useLeave(leave: () => void): () => void {
  const [isDone, setDone] = useState(false);
  const isOnTop = useOnTop();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time it is done
  useEffect(() => {
    if (!isDone || !isOnTop) return;
    setDone(false);
    leave();
  }, [isDone, isOnTop]);
  return () => setDone(true);
}
