/*
 * Checks both branches of `restoreLanguage` through storage and through `t`, using a key whose
 * text differs between the two tables.
 */
import { keyValue } from '../platform/storage/keyValue';
import { setLanguage } from './language';
import { restoreLanguage } from './restoreLanguage';
import { t } from './t';

// The language is module state and would outlast the test.
afterEach(() => setLanguage('en'));

test('the first start stores "en"; a later start takes what is stored', async () => {
  await restoreLanguage();
  expect(await keyValue.get('language')).toBe('en');
  expect(t('place_of_birth')).toBe('Tempat Lahir');

  await keyValue.set('language', 'id');
  await restoreLanguage();
  expect(t('place_of_birth')).toBe('Kota Lahir');
});
