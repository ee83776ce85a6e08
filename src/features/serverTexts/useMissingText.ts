import { when } from 'mobx';
import { useEffect, useState } from 'react';
import { netInfoStore } from '../../core/stores/netInfoStore';

/**
 * Asks for a server text that a page needs and the app's start didn't get. Once that has failed, `ask` tries again;
 * without a connection that happens by itself when there is one.
 */
export function useMissingText(isMissing: boolean, load?: () => Promise<unknown>) {
  const [isAsking, setIsAsking] = useState(isMissing);
  const ask = async () => {
    setIsAsking(true);
    await load?.();
    setIsAsking(false);
  };
  const hasFailed = isMissing && !isAsking;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens.
  useEffect(() => {
    if (isMissing) void ask();
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each failure.
  useEffect(() => {
    if (hasFailed && !netInfoStore.isOnline) return when(() => netInfoStore.isOnline, ask);
    return undefined;
  }, [hasFailed]);
  return { hasFailed, ask };
}
