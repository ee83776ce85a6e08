/** Both languages are Indonesian; "en" is the table that users see unless another code was stored. */
export type Language = 'en' | 'id';

let current: Language = 'en';

export const currentLanguage = (): Language => current;

export function setLanguage(code: string) {
  current = code === 'id' ? 'id' : 'en';
}
