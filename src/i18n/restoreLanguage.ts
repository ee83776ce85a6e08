import { keyValue } from '../platform/storage/keyValue';
import { currentLanguage, setLanguage } from './language';

/** At start: takes the stored language; the first start stores the one that the app begins with. */
export async function restoreLanguage() {
  const stored = await keyValue.get('language');
  if (stored === null) await keyValue.set('language', currentLanguage());
  else setLanguage(stored);
}
