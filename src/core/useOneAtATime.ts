import { useRef } from 'react';

/** The same work, which can't begin anew while it runs: a second press does nothing. */
export function useOneAtATime<Given extends unknown[]>(work: (...given: Given) => Promise<unknown>) {
  const isRunning = useRef(false);
  return async (...given: Given): Promise<void> => {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      await work(...given);
    } finally {
      isRunning.current = false;
    }
  };
}
