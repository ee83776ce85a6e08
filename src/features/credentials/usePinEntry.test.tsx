/*
 * Types PINs tap by tap right after a message was closed, and checks that `submit` gets one whole
 * PIN and nothing else. `ignoreSecondTap` starts a stretch in which taps are swallowed, so the
 * first digits may be lost. `usePinEntry` then has to notice, through `endsLostPin`, that a new
 * try has begun, and start over instead of appending to the remains.
 */
import { act, renderHook } from '@testing-library/react-native';
import { ignoreSecondTap, takeTap } from '../../core/overlays/ignoreSecondTap';
import { modalStore } from '../../core/stores/modalStore';
import { Keypad } from './Keypad';
import { usePinEntry } from './usePinEntry';

// The time between taps is what matters here, so the clock moves only when a test moves it.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** The entry beside its keys; a tap goes where one would go now. */
function start() {
  const submit = jest.fn(async () => {});
  const { result, unmount } = renderHook(() => usePinEntry(submit), {
    // The keypad's handlers do nothing, as digits go straight to `insertPIN`.
    wrapper: ({ children }) => (
      <>
        <Keypad onDigit={() => {}} onDelete={() => {}} />
        {children}
      </>
    ),
  });
  const tapAfter = async (time: number, digit: string) => {
    await act(() => jest.advanceTimersByTimeAsync(time));
    // Asked at each tap, once the time has passed, since the swallowing may have ended in between.
    act(() => (modalStore.ignoresTaps ? takeTap() : result.current.insertPIN(digit)));
  };
  return { submit, unmount, tapAfter };
}

test.each([
  // A second "Ok" is a tap more, and the end of what a tap can prolong.
  { taps: 'the PIN', rows: ['123456', '123456'] },
  { taps: '"Ok" again and the PIN', rows: ['x123456', '123456'] },
  { taps: '"Ok" again and the PIN twice', rows: ['x123456123456'] },
  { taps: 'the PIN twice', rows: ['123456123456', '123456'] },
])('right after a message, whoever types $taps sends no half PIN', async ({ rows }) => {
  for (const gap of [100, 300, 700]) {
    const { submit, unmount, tapAfter } = start();
    act(ignoreSecondTap);
    for (const row of rows) {
      for (const [place, digit] of [...row].entries()) await tapAfter(place === 0 ? 300 : gap, digit);
      // A pause between two tries, which also lets a submitted PIN finish and empty the entry.
      await act(() => jest.advanceTimersByTimeAsync(1000));
    }
    expect(submit.mock.calls).toEqual([['123456']]);
    unmount();
  }
});

test('a message closed with two quick taps swallows nothing of the PIN that follows', async () => {
  const { submit, unmount, tapAfter } = start();
  act(ignoreSecondTap);
  // The `x` is the second tap on the message. Let through, it would count as a digit, and `x12345`
  // would fill the PIN.
  await tapAfter(150, 'x');
  for (const digit of '123456') await tapAfter(310, digit);
  expect(submit.mock.calls).toEqual([['123456']]);
  unmount();
});

test.each([240, 400, 700])(
  'whose first digit was taken for a second tap on the message sends no half PIN either, at one each %i ms',
  async gap => {
    const { submit, unmount, tapAfter } = start();
    act(ignoreSecondTap);
    await tapAfter(240, '1');
    for (const digit of '23456') await tapAfter(gap, digit);
    // If only the first 1 was swallowed, 23456 is waiting. Appending this 1 would submit 234561,
    // so it has to begin a new PIN.
    await tapAfter(1000, '1');
    for (const digit of '23456') await tapAfter(gap, digit);
    expect(submit.mock.calls).toEqual([['123456']]);
    unmount();
  },
);

test('whoever taps "Ok" twice and thinks in the middle of his PIN keeps what he has typed', async () => {
  const { submit, unmount, tapAfter } = start();
  act(ignoreSecondTap);
  await tapAfter(200, 'x');
  for (const digit of '123') await tapAfter(280, digit);
  // A long pause alone mustn't look like a lost PIN: three digits wait, and the 4 makes them 1234.
  await tapAfter(1500, '4');
  for (const digit of '56') await tapAfter(280, digit);
  expect(submit.mock.calls).toEqual([['123456']]);
  unmount();
});
