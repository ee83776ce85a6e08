import { currentLanguage, setLanguage } from '../i18n/language';
import { keep, read } from './storage';

/** At start: takes the stored language; the first start stores the one that the app begins with. */
export async function restoreLanguage() {
  const stored = await read('language');
  if (stored === null) await keep('language', currentLanguage());
  else if (typeof stored === 'string') setLanguage(stored);
}
