/** Both tables are Indonesian. Users see "en", unless the phone has stored "id". */
export type Language = 'en' | 'id';

let current: Language = 'en';

export const currentLanguage = (): Language => current;

export function setLanguage(code: string) {
  current = code === 'id' ? 'id' : 'en';
}
