/*
 * Pins down how amounts, tax numbers and recognised texts are shown, mostly as tables of input and
 * expected text. The odd inputs matter most: what can't be read must become "-" and not a wrong
 * figure.
 */
import {
  DigitSeperator,
  DigitSeperatorInput,
  NPWPFormat,
  RemoveNPWPSeparator,
  rupiah,
  StringToRGB,
} from './formatters';
import { checkIsKTPAddressIsTwoLine, deleteLastCommaAndDot, keepDateOnly, replaceAt } from './kept/recognisedText';
import { editDistance, similarity } from './similarity';

// "123456789012.5" loses its decimal because the grouped part has 15 characters, and 15 - 1 is
// above the limit of 12. "1234.05" keeps its zero, since the fraction is appended as text.
test.each([
  [1500000, 'ID', '1.500.000'],
  [1500000, 'EN', '1,500,000'],
  [-1234567, 'ID', '-1.234.567'],
  [0, 'ID', '0'],
  [1234.5, 'ID', '1.234,5'],
  ['1234.50', 'ID', '1.234,50'],
  ['1000.00', 'ID', '1.000'],
  [1234.05, 'EN', '1,234.05'],
  ['123456789012.5', 'ID', '123.456.789.012'],
  ['', 'ID', ''],
  ['2.180.000', 'ID', '-'],
  [true as never, 'ID', '-'],
  ['1e5', 'ID', '-'],
  [Number.NaN, 'ID', '-'],
  [null, 'ID', null],
])('DigitSeperator(%j, %s) is %j', (value, lang, shown) => {
  expect(DigitSeperator(value, lang)).toBe(shown);
});

test.each([
  [2_180_000, 'Rp 2.180.000'],
  ['0', 'Rp 0'],
  [-5000, '-'],
  ['', '-'],
  [null, '-'],
  [undefined, '-'],
  ['2.180.000', '-'],
])('money: %j is shown as %s', (value, shown) => expect(rupiah(value)).toBe(shown));

// "1.500.0001" is what a field holds after one more digit was typed: the marks are stripped and
// set anew. The number 5000000.5 is cut instead, or its point would be taken for a mark and make
// it ten times larger.
test.each([
  ['1.500.0001', '15.000.001'],
  ['1,5', '15'],
  [5000000.5, '5.000.000'],
  [null, null],
])('a salary field shows %j as %j', (value, shown) => {
  expect(DigitSeperatorInput(value, 'ID')).toBe(shown);
});

test.each([
  ['123456789012345', '12.345.678.9-012.345'],
  ['1234567890', '12.345.678.9-0'],
  ['123', '12.3'],
  ['12', '12'],
])('the tax number %s is shown as %s, and comes back', (digits, shown) => {
  expect(NPWPFormat(digits)).toBe(shown);
  expect(RemoveNPWPSeparator(shown)).toBe(digits);
});

test('similarity counts kept characters, letter case aside', () => {
  expect(similarity('Jawa Barat', 'JAWA BARAT')).toBe(1);
  // Three edits over the longer length of seven leave 4/7.
  expect(similarity('kitten', 'sitting')).toBeCloseTo(4 / 7);
  expect(similarity('', 'text')).toBe(0);
  expect(editDistance('', 'abc')).toBe(3);
});

test('the colour of a text', () => {
  expect(StringToRGB('')).toBe('#000000');
  // The hash is 96354, or 0x017862, and its lowest byte comes first.
  expect(StringToRGB('abc')).toBe('#627801');
});

test('recognised texts are cleaned up', () => {
  expect(['001/002', '', 'RT 001', undefined].map(checkIsKTPAddressIsTwoLine)).toEqual([true, true, false, false]);
  expect(deleteLastCommaAndDot('BOGOR,.')).toBe('BOGOR,');
  expect(keepDateOnly('BOGOR, 05-08-1990')).toBe('05-08-1990');
  expect(replaceAt('0010002', 3, '/')).toBe('001/002');
});
