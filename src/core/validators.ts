const isWord = (text: string) => /^\w+$/.test(text);

/** Word characters with single "." or "-" between them. */
const isChain = (text: string) => text.split(/[.-]/).every(isWord);

/** Plain addresses only. Taken apart in steps, since one pattern for all of it can take for ever on a crafted text. */
export function emailValidator(text: string) {
  const [name = '', domain = '', ...more] = text.split('@');
  const dot = domain.lastIndexOf('.');
  const ending = domain.slice(dot + 1);
  return more.length === 0 && isChain(name) && dot > 0 && isChain(domain.slice(0, dot)) && /^\w{2,3}$/.test(ending);
}

/** Words of the letters A to Z, with one white space between them. */
export const isAlphabetValidator = (text: string) => text.split(/\s/).every(word => /^[A-Za-z]+$/.test(word));

export const isDigitValidator = (text: string) => /^[0-9]+$/.test(text);

/** The server writes a line break as a backslash and an "n"; the first one becomes a real one. */
export const newLineValidator = (text: string) => text.replace('\\n', '\n');

/** "3.0.12" gives "3012", which only serves to notice another version. */
export const versionValidation = (text: string) => text.replace(/[.,\s]/g, '');
