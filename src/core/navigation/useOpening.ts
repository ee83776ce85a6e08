import { useEffect, useRef } from 'react';

/**
 * Runs a screen's opening steps: when it is first shown, and again when a forward move returns to it.
 * Pass the screen's `openings` property. Going back to the screen doesn't run them.
 */
export function useOpening(openings: number | undefined, open: () => void): void {
  const latest = useRef(open);
  latest.current = open;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new count is what asks for another run.
  useEffect(() => latest.current(), [openings]);
}
