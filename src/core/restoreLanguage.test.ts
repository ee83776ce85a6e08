/*
 * Runs the restore twice over the same storage, first while it is empty and then with "id" in it,
 * and judges by a translated text.
 */
import { setLanguage } from '../i18n/language';
import { t } from '../i18n/t';
import { restoreLanguage } from './restoreLanguage';
import { keep, read } from './storage';

afterEach(() => setLanguage('en'));

test('the first start stores "en"; a later start takes what is stored', async () => {
  await restoreLanguage();
  expect(await read('language')).toBe('en');
  expect(t('place_of_birth')).toBe('Tempat Lahir');

  await keep('language', 'id');
  await restoreLanguage();
  expect(t('place_of_birth')).toBe('Kota Lahir');
});
