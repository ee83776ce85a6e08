/*
 * Pins down which texts the validators accept and how two of them rewrite a text, mostly by tables
 * of input and result.
 */
import {
  emailValidator,
  isAlphabetValidator,
  isDigitValidator,
  newLineValidator,
  versionValidation,
} from './validators';

test.each([
  ['siti.aminah@mail.com', true],
  ['siti-a_b@mail.co.id', true],
  ['SITI@MAIL.COM', true],
  ['siti+a@mail.com', false],
  ['siti@mail', false],
  ['siti@mail.c', false],
  ['siti@mail.info', false],
  ['.siti@mail.com', false],
  ['si..ti@mail.com', false],
  ['siti@mail.com.', false],
  ['siti@@mail.com', false],
  ['siti@.com', false],
  ['', false],
])('the address %j: %s', (text, valid) => {
  expect(emailValidator(text)).toBe(valid);
});

// Each text fails only near its end, where a backtracking pattern could take very long; one second
// has to do for all three.
test('a crafted address is refused at once', () => {
  const start = Date.now();
  expect(emailValidator(`${'a'.repeat(100_000)}!`)).toBe(false);
  expect(emailValidator(`a@${'a.'.repeat(50_000)}`)).toBe(false);
  expect(isAlphabetValidator(`${'a '.repeat(50_000)}1`)).toBe(false);
  expect(Date.now() - start).toBeLessThan(1000);
});

// Two spaces leave an empty word between them, which fails.
test.each([
  ['Siti Aminah', true],
  ['Siti  Aminah', false],
  [' Siti', false],
  ["Nu'man", false],
  ['José', false],
  ['', false],
])('the name %j: %s', (text, valid) => {
  expect(isAlphabetValidator(text)).toBe(valid);
});

test('digits only', () => {
  expect(['0812', '', '08-12', '٣'].map(isDigitValidator)).toEqual([true, false, false, false]);
});

test('the first written line break becomes a real one', () => {
  expect(newLineValidator('a\\nb\\nc')).toBe('a\nb\\nc');
});

test('a version without its marks', () => {
  expect(['3.0.12', '3, 0, 12'].map(versionValidation)).toEqual(['3012', '3012']);
});
