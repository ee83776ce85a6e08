import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

/** How often a forward move has returned to the screen around; as a key it draws the screen's content anew. */
export const useOpenings = () =>
  (useContext(NavigationRouteContext)?.params as { openings?: number } | undefined)?.openings;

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
