/*
 * Checks the small helpers in `kept` by one table of finished results, then the character cipher
 * and the random numbers, which need tests of their own.
 */
import { encryptOld } from '../cryptoHelpers';
import { indexOf } from './arrayHelpers';
import { decryptOld } from './cryptoHelpers';
import * as dates from './dateHelpers';
import { DigitSeperatorSub, IndicationFormat, PhoneNumberFormat } from './formatters';
import { precisionRound, RandomNumberLength, RandomNumberRange } from './numberHelpers';
import { emptyValidator, npwpValidator, phoneValidator } from './validators';

// 00:30:09 in Jakarta, when it is still the day before in UTC.
const night = Date.UTC(1990, 7, 4, 17, 30, 9);

// The middle column is worked out while the table is built, so a helper that throws stops the
// whole file and not just its row. The validators give true for what is wrong: lengths 10 to 14
// pass as telephone numbers. 0.57 guards against plain flooring, as 0.57 * 100 falls just below 57
// and would give 0.56.
test.each<[what: string, given: unknown, expected: unknown]>([
  ['an amount', DigitSeperatorSub(1234567890123, 'ID'), '1.234.567.890.123'],
  ['a short amount', DigitSeperatorSub(1234567890123, 'ID', true), '1.2T'],
  ['an amount that is short already', DigitSeperatorSub('-1234567', 'EN', true), '-1,234,567'],
  ['a gain, nothing and a loss', [5, 0, -5, null].map(IndicationFormat), ['+5', '0', '-5', null]],
  ['telephone numbers', ['+62 812-000', '0620', null].map(PhoneNumberFormat), ['0812000', '0620', null]],
  ['rounding down', [precisionRound(1.26, 1), precisionRound(0.57, 2)], [1.2, 0.57]],
  ['rounding up', [precisionRound(1.21, 1, true), precisionRound(1.1, 1, true)], [1.3, 1.1]],

  ['a day with its name', dates.millisToDateDay(night), 'Minggu, 05 Agt 1990'],
  ['a time', dates.millisToDateExploreLoansFullyFunded(night), '1990-08-05 00:30:09'],
  [
    'a day in UTC',
    [dates.millisToDateFormat(`${night}`), dates.millisToDateDigit(night)],
    ['1990-08-04', '04/08/1990'],
  ],
  ['a day by its digits', dates.convertDateToMilis('05/08/90'), Date.UTC(1990, 7, 4, 17)],
  ['whole seconds', dates.millisToSecond(1999), 1],

  ['nothing typed', ['', ' '].map(emptyValidator), [true, false]],
  [
    'wrong telephone numbers',
    [9, 10, 14, 15].map(length => phoneValidator('0'.repeat(length))),
    [true, false, false, true],
  ],
  ['wrong tax numbers', ['12.345.678.9-012.345', '123456789012345'].map(npwpValidator), [false, true]],
  ['the first entry that fits', [indexOf([1, 2, 2], n => n === 2), indexOf([], () => true)], [1, -1]],
])('%s', (_what, given, expected) => expect(given).toEqual(expected));

test('reads what the character cipher wrote', async () => {
  // Neither call names a key, so both must fall back on the same one.
  expect(decryptOld(await encryptOld('Rahasia 123'))).toBe('Rahasia 123');
  // Unreadable input gives "" and doesn't throw.
  expect(decryptOld('1234', 'short key')).toBe('');
});

test('random numbers stay within their bounds', () => {
  // Chance can hide a wrong bound, hence the many draws.
  for (let count = 0; count < 1000; count++) {
    expect(String(RandomNumberLength(6))).toMatch(/^[1-9]\d{5}$/);
    const drawn = RandomNumberRange(1.5, 4.5);
    // Fractional bounds are drawn inwards, 1.5 to 2 and 4.5 to 4, and the upper one is itself
    // excluded.
    expect(drawn >= 2 && drawn < 4).toBe(true);
  }
});
