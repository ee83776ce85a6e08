/*
 * Compares orientations only: a 4000x3000 photo is sideways on a 400x800 screen.
 */
import type { IsSideways } from '../abilities';

export const isSideways: IsSideways = (photo, screen) => photo.width > photo.height !== screen.width > screen.height;
