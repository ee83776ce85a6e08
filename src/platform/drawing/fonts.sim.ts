/*
 * Counts each font as present, so nothing is ever loaded.
 */
import type { Fonts } from '../abilities';

export const fonts: Fonts = { isHere: () => true, load: async () => {} };
