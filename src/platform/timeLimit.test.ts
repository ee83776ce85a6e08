/*
 * Pins down both ends of `timeLimit`: a late answer that still wins, and none at all.
 */
import { timeLimit } from './timeLimit';

test('what a phone answers after a sleep still counts', async () => {
  jest.useFakeTimers();
  let answer: (text: string) => void = () => {};
  const result = timeLimit(
    new Promise<string>(resolve => {
      answer = resolve;
    }),
    1000,
    'file',
  );
  // Whatever was due goes first.
  jest.runOnlyPendingTimers();
  // The limit has run out by now, so its timer alone must not reject.
  answer('here');
  expect(await result).toBe('here');
  const never = timeLimit(new Promise(() => {}), 1000, 'file').catch(error => error.message);
  await jest.advanceTimersByTimeAsync(1000);
  expect(await never).toBe('file: no answer in 1000 ms');
});
