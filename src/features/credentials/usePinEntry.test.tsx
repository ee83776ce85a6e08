import { act, renderHook } from '@testing-library/react-native';
import { ignoreSecondTap, takeTap } from '../../core/overlays/ignoreSecondTap';
import { modalStore } from '../../core/stores/modalStore';
import { Keypad } from './Keypad';
import { usePinEntry } from './usePinEntry';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  // A second "Ok" is a tap more, and the end of what a tap can prolong.
  { taps: 'the PIN', rows: ['123456', '123456'] },
  { taps: '"Ok" again and the PIN', rows: ['x123456', '123456'] },
  { taps: '"Ok" again and the PIN twice', rows: ['x123456123456'] },
  { taps: 'the PIN twice', rows: ['123456123456', '123456'] },
])('right after a message, whoever types $taps sends no half PIN', async ({ rows }) => {
  for (const gap of [100, 300, 700]) {
    const submit = jest.fn(async () => {});
    const { result, unmount } = renderHook(() => usePinEntry(submit), {
      wrapper: ({ children }) => (
        <>
          <Keypad onDigit={() => {}} onDelete={() => {}} />
          {children}
        </>
      ),
    });
    act(ignoreSecondTap);
    for (const row of rows) {
      for (const [place, digit] of [...row].entries()) {
        await act(() => jest.advanceTimersByTimeAsync(place === 0 ? 300 : gap));
        act(() => (modalStore.ignoresTaps ? takeTap() : result.current.insertPIN(digit)));
      }
      await act(() => jest.advanceTimersByTimeAsync(1000));
    }
    expect(submit.mock.calls).toEqual([['123456']]);
    unmount();
  }
});
