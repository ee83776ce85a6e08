import { setLanguage } from './language';
import { t } from './t';
import type { TextKey } from './texts';

afterEach(() => setLanguage('en'));

test('fills in the values of a text', () => {
  expect(t('custom_empty_photo_err', { title: 'KTP' })).toBe('Foto KTP tidak boleh kosong!');
  // As a replacement string, `$&` would insert the matched placeholder; `t` passes a function, so
  // the value stays literal.
  expect(t('TUTORIAL_HI', { name: 'Sri $& Dewi' })).toBe('Hi, Sri $& Dewi');
  expect(t('TUTORIAL_HI', { name: null })).toBe('Hi, ');
  // @ts-expect-error the text needs its value
  expect(t('TUTORIAL_HI')).toBe('Hi, ');
});

test('the "id" table has a few texts of its own and takes the others from "en"', () => {
  expect(t('place_of_birth')).toBe('Tempat Lahir');
  setLanguage('id');
  expect(t('place_of_birth')).toBe('Kota Lahir');
  expect(t('LABEL_GLOBAL_CANCEL')).toBe('Batal');
  expect(t('languageType')).toBe('ID');
});

test('a key that only the run time knows and no table holds gives a marker', () => {
  // The cast gets past the key check, as a key built at run time would.
  expect(t('NOT_A_KEY' as TextKey)).toBe('[missing "NOT_A_KEY"]');
  // @ts-expect-error a wrong key does not build
  expect(t('email_not_valid')).toBe('[missing "email_not_valid"]');
});
