// Clean-up steps for texts that were read from a picture of an ID card.

type Text = string | null | undefined;

/** The line holds only digits, "/" and spaces, as the neighbourhood's "001/002" does. */
export const checkIsKTPAddressIsTwoLine = (text: Text) => typeof text === 'string' && /^[\d/ ]*$/.test(text);

export const deleteLastCommaAndDot = <T extends Text>(text: T) => (text ? text.replace(/[,.]$/, '') : text);

export const keepDateOnly = (text: Text) => (text ? text.replace(/[^\d-]/g, '') : null);

export const keepNumberOnly = (text: Text) => (text ? text.replace(/\D/g, '') : null);

export const modifyNullUndefined = (text: Text) => text || '';

/** Puts `part` over the characters from `index` on. */
export const replaceAt = (text: Text, index: number, part: Text) =>
  text && part ? text.slice(0, index) + part + text.slice(index + part.length) : '';

export const trimWhitespace = <T extends Text>(text: T) => (text ? text.trim() : text);
