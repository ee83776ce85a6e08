// Each answers true for a wrong value.

export const emptyValidator = (text: string): boolean => text === '';
export const phoneValidator = (text: string): boolean => text.length < 10 || text.length > 14;
/** Counts the marks of the tax number, too. */
export const npwpValidator = (text: string): boolean => text.length !== 20;
