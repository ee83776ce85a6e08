/*
 * Pins the round steps between ticks and the even placing of a value among them, with an empty
 * list as one case.
 */
import { placeOf, roundTicks } from './scale';

test.each([
  [
    [3, 7, 10],
    [0, 2.5, 5, 7.5, 10],
  ],
  [[1_250_000], [0, 500_000, 1_000_000, 1_500_000, 2_000_000]],
  [[], [0, 0.25, 0.5, 0.75, 1]],
])('%j stand beside the ticks %j', (values, ticks) => {
  expect(roundTicks(values)).toEqual(ticks);
});

test('a value lies between the ticks by its size', () => {
  // The ticks span 10 - 6 = 4 and the value lies 1 above the first, so 1 / 4.
  expect(placeOf(7, [6, 8, 10])).toBe(0.25);
});
