import type { Swipe } from './motion';

/** In browsers a swipe from the edge goes back a page. */
export const useSwipe = (_swipe: Swipe) => ({});
