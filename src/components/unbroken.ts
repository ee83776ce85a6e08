/** An amount, date or number as one word, so that a line never ends inside it. */
export const unbroken = (text: string): string => text.replaceAll(' ', '\u00a0');

/** "Rp 2 juta", "Rp. 51.500", "25 Des 2026". */
const FIGURE = /Rp\.? \d[\d.,]*( (juta|jt|ribu)\b)?|\b\d{1,2} [a-z]{3,9} \d{4}\b/gi;

/** The same for the figures within a sentence. */
export const withWholeFigures = (text: string): string => text.replace(FIGURE, unbroken);
