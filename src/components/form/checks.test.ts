import { isFilled, isNpwp, isPhone } from './checks';

test.each([
  ['telephone', isPhone, { 9: false, 10: true, 14: true, 15: false }],
  ['tax number', isNpwp, { 19: false, 20: true, 21: false }],
])('%s: which lengths pass', (_, passes, lengths) => {
  for (const [length, passed] of Object.entries(lengths)) expect(passes('1'.repeat(Number(length)))).toBe(passed);
});

test('zero is a choice, nothing and "no" are none', () => {
  expect([0, 'a', true, '', ' ', null, undefined, false].map(isFilled)).toEqual([
    true,
    true,
    true,
    false,
    false,
    false,
    false,
    false,
  ]);
});
