/** Milliseconds in which a tap may still be the second of a double one, meant for what the first has closed or covered. */
export const SECOND_TAP = 450;

/**
 * The same for what tells the outcome of a submit. Whoever still taps for his answer would close it unseen, and might
 * file or pay once more.
 */
export const FIRST_LOOK = 1000;
