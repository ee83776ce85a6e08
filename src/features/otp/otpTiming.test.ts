/*
 * Checks the waits, the lock-outs and the clock text with fixed times handed in, so no timer has
 * to run.
 */
import { clockText, isLocked, isShut, secondsLeft } from './otpTiming';

const BEGAN = 1_000_000;
const code = {
  inTime: BEGAN,
  otpTried: 0 as number | null,
  otpTriedResend: 0 as number | null,
  maxErrorOTP: 5,
  maxResendCode: 3,
  maxReuseOTP: 7200,
  otpValidDuration: 300,
};
const shut = { ...code, otpTried: 5 };
const lastResend = { ...code, otpTriedResend: 3 };

// The wait is rounded up and kept between 0 and its period: after 250.4 of 300 seconds 49.6 are
// left, which gives 50, and a clock set back by an hour gives 3900, cut to 300. A locked entry
// counts down from 7200 instead.
test.each([
  ['a code that was just sent', code, 0, 300],
  ['one that was sent while the app slept', code, 250.4, 50],
  ['one whose time is over', code, 301, 0],
  ['a clock that was set back', code, -3600, 300],
  ['a lock-out after wrong codes', shut, 200, 7000],
  ['one after the last resend', lastResend, 7200, 0],
])('the wait counts from the stored time: %s', (_case, entry, after, left) => {
  expect(secondsLeft(entry, BEGAN + after * 1000)).toBe(left);
});

test('the code of the last resend can still be typed; after too many wrong ones none can', () => {
  expect([isLocked(code), isShut(code)]).toEqual([false, false]);
  expect([isLocked(lastResend), isShut(lastResend)]).toEqual([true, false]);
  expect([isLocked(shut), isShut(shut)]).toEqual([true, true]);
  // Null counters reach no limit.
  expect(isLocked({ ...code, otpTried: null, otpTriedResend: null })).toBe(false);
});

test.each([
  [0, '00:00'],
  [299, '04:59'],
  [3600, '1:00:00'],
  [43_205, '12:00:05'],
])('%i seconds are shown as %s', (seconds, text) => expect(clockText(seconds)).toBe(text));
