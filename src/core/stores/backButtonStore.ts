import { createPersonalStore } from '../createStore';

export interface BackActionEntry {
  /** Route name of the screen that pushed the entry. */
  currentScene: string;
  /** What the hardware back key does there; null blocks the key. */
  action: (() => void) | null;
}

export const backButtonStore = createPersonalStore(() => ({
  action: [{ currentScene: 'default', action: () => {} }] as BackActionEntry[],
}));
