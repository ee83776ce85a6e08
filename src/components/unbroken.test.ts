/*
 * Checks that spaces inside amounts and dates become non-breaking ones, while a bare number keeps
 * ordinary spaces around it.
 */
import { withWholeFigures } from './unbroken';

test.each([
  ['jatuh tempo 25 Des 2026, Rp. 51.500', 'jatuh tempo 25\u00a0Des\u00a02026, Rp.\u00a051.500'],
  ['Token 50.000 untuk 14022761034', 'Token 50.000 untuk 14022761034'],
])('in "%s" only the spaces within figures hold', (text, whole) => {
  expect(withWholeFigures(text)).toBe(whole);
});
