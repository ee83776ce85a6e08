import type { IsSideways } from '../abilities';

/** A browser shows what it takes, only cut at the window's edges. */
export const isSideways: IsSideways = () => false;
