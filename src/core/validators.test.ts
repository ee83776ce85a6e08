import {
  emailValidator,
  emptyValidator,
  isAlphabetValidator,
  isDigitValidator,
  newLineValidator,
  npwpValidator,
  phoneValidator,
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

test('a crafted address is refused at once', () => {
  const start = Date.now();
  expect(emailValidator(`${'a'.repeat(100_000)}!`)).toBe(false);
  expect(emailValidator(`a@${'a.'.repeat(50_000)}`)).toBe(false);
  expect(isAlphabetValidator(`${'a '.repeat(50_000)}1`)).toBe(false);
  expect(Date.now() - start).toBeLessThan(1000);
});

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

test.each([
  ['telephone', phoneValidator, { 9: true, 10: false, 14: false, 15: true }],
  ['tax number', npwpValidator, { 19: true, 20: false, 21: true }],
  ['empty', emptyValidator, { 0: true, 1: false }],
])('%s: which lengths are reported', (_, reports, lengths) => {
  for (const [length, reported] of Object.entries(lengths)) expect(reports('1'.repeat(Number(length)))).toBe(reported);
});
