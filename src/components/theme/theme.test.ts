/*
 * Tests the colour of an amount by its sign, and the sizes that follow the window's height. Those
 * are computed while sizes.ts loads, so the test loads a fresh copy under a faked window.
 */
import { Colors } from './colors';

function sizesOnWindow(height: number) {
  let sizes: typeof import('./sizes').Sizes | undefined;
  jest.isolateModules(() => {
    // Required within the isolated registry, so that the spy sits on the Dimensions that sizes.ts
    // reads, and before that file loads.
    const { Dimensions } = require('react-native');
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 360, height, scale: 2, fontScale: 1 });
    sizes = require('./sizes').Sizes;
  });
  return sizes;
}

test.each([
  [0, '#8BBD85'],
  [12, '#8BBD85'],
  [-0.5, '#EE4442'],
  [null, null],
  [undefined, null],
])('an amount of %p has the colour %p', (value, colour) => {
  expect(Colors.NotionsColor(value)).toBe(colour);
});

test('heights are unrounded fractions of the window', () => {
  const sizes = sizesOnWindow(800);
  expect(sizes?.screenh_size_0_0_1_c).toBeCloseTo(12, 10);
  expect(sizes?.screenh_size_0_0_1_d).toBeCloseTo(14.4, 10);
});
