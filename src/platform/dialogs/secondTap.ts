/** Milliseconds in which a tap may still be the second of a double one, meant for what the first has closed or covered. */
export const SECOND_TAP = 450;
