import { useEffect, useRef } from 'react';

const PAGE_TIME = 30_000;

/** Reports a page that doesn't load in time, and one that may not load at all. Gives what to call when it has loaded. */
export function usePageTime(page: string, allowed: boolean, onFailed: (() => void) | undefined): () => void {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const failed = useRef(onFailed);
  failed.current = onFailed;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page has its own time
  useEffect(() => {
    timer.current = setTimeout(() => failed.current?.(), allowed ? PAGE_TIME : 0);
    return () => clearTimeout(timer.current);
  }, [page, allowed]);
  return () => clearTimeout(timer.current);
}
