/*
 * Checks that different hours of a local day lead to one midnight and one text, and that empty
 * text gives no day.
 */
import { dayText, fromDayText, midnight } from './midnight';

it('keeps the local day, early and late', () => {
  const day = new Date(1991, 7, 24).getTime();
  for (const hour of [0, 6, 23]) {
    expect(midnight(new Date(1991, 7, 24, hour, 59))).toBe(day);
    expect(dayText(new Date(1991, 7, 24, hour).getTime())).toBe('1991-08-24');
  }
  expect(fromDayText('1991-08-24')).toBe(day);
  expect(fromDayText('')).toBeUndefined();
});
