/*
 * Pins down when an unsuccessful answer is a refusal: an amount of 0 is no content, one of 500 is.
 */
import { isRefusal } from './contentOf';

const answer = { kind: 'answer', message: '', callback: {}, data: undefined } as const;

test.each([
  ['SUCCESS', undefined, false],
  ['EMPTY', undefined, false],
  ['FAILED', undefined, true],
  ['FAILED', [{ amount: 0 }], true],
  ['FAILED', [{ amount: 500 }], false],
])('"%s" with %j is a refusal: %j', (status, value, expected) => {
  expect(isRefusal({ ...answer, status, value })).toBe(expected);
});
