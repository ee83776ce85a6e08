/*
 * Checks the date formats by Jakarta's clock, seven hours ahead of UTC, so the expected texts hold
 * only where the tests run in that zone.
 */
import { millisToDate, millisToDateExploreLoansFormat, millisToSentDate, textToMillis } from './dateHelpers';
import { dateToMillis } from './kept/dateHelpers';

// 00:30 in Jakarta is still the day before in UTC.
const justAfterMidnight = Date.UTC(1990, 7, 4, 17, 30);

test('dates are the days of the phone, in Indonesian', () => {
  expect(millisToDate(justAfterMidnight)).toBe('05 Agt 1990');
  // The server's digit texts must be read as numbers first, or they would not give the same day.
  expect(millisToDate(String(justAfterMidnight))).toBe('05 Agt 1990');
  expect(dateToMillis(justAfterMidnight)).toBe('5 Agt 1990');
  expect(millisToSentDate(justAfterMidnight)).toBe('1990-08-05');
});

test('the afternoon is told from the morning', () => {
  expect(millisToDateExploreLoansFormat(Date.UTC(2026, 11, 25, 6, 5, 9))).toBe('Des 25, 2026. 13:05:09');
});

test('what is no date shows as nothing', () => {
  expect([null, '', 'kemarin', Number.NaN].map(millisToDate)).toEqual(['', '', '', '']);
});

test('a text gives local midnight, and an impossible day nothing', () => {
  expect(textToMillis('05-08-1990', 'DD-MM-YYYY')).toBe(Date.UTC(1990, 7, 4, 17));
  // Strict parsing refuses this day; a lenient one would roll over to 3 March.
  expect(textToMillis('31-02-1990', 'DD-MM-YYYY')).toBeUndefined();
});
