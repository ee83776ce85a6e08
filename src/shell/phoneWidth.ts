/** On a wide window the app stands in a column as wide as a large phone. */
export const PHONE_WIDTH = 480;
