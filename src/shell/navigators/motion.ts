import { hasNativeDriver } from '../../platform/drawing/hasNativeDriver';

/** As phones move their own pages: quick at first, then gently into its place. */
export const SLIDE = {
  stiffness: 1000,
  damping: 500,
  mass: 3,
  overshootClamping: true,
  restDisplacementThreshold: 0.01,
  restSpeedThreshold: 1,
  useNativeDriver: hasNativeDriver,
  isInteraction: false,
};

export interface Swipe {
  isOpen: boolean;
  isLocked: boolean;
  /** The finger has moved by so many points, to the right. */
  drag: (distance: number) => void;
  release: (opens: boolean) => void;
}

/** Navigators of ours add neither to what those of the library have. */
export type Actions = Record<string, () => void>;
export type Events = Record<string, object>;
