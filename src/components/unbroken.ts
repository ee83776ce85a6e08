/** An amount, date or number as one word, so that a line never ends inside it. */
export const unbroken = (text: string): string => text.replaceAll(' ', '\u00a0');
