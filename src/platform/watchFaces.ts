import type { WatchFaces } from './abilities';

/** The phone's camera library finds no faces. */
export const watchFaces: WatchFaces = (_frame, { onNoFaces }) => {
  onNoFaces('unavailable');
  return () => {};
};
