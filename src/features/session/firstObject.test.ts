/*
 * Checks that `firstObject` reads whole and overlong files and refuses the rest.
 */
import { firstObject } from './firstObject';

/**
 * Quotes, braces and a backslash inside the name test that `endOfObject` skips them.
 */
const account = { name: 'Budi "}{" \\ Santoso}', telephone: '0812' };

it.each([
  ['a whole file', JSON.stringify(account)],
  ['a file with the remains of a longer one', `${JSON.stringify(account)}tOut":false}`],
])('reads %s', (_, text) => expect(firstObject(text)).toEqual(account));

it.each(['', '{"name":"Bu', '{"name":Budi Santoso}', '[]', 'null'])('refuses %j without quoting it', text =>
  expect(() => firstObject(text)).toThrow(/^not an object$/),
);
