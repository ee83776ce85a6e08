/**
 * Digits in a PIN: entry submits at this length, creation refuses any other.
 */
export const PIN_LENGTH = 6;
