import type { LowWindow } from '../abilities';

/** Phones leave the letters of this app as they are, and its window is as high as the phone. */
export const useLowWindow = (): LowWindow => ({ isLow: false });
