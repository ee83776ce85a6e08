/*
 * Holds a page inside FirstLook to its promise: it tries each way out during the first second and
 * again once that second is over. Fake timers move the clock, and the shared `leave` mock counts
 * whatever gets through.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { pressHardwareBack } from '../platform/keys/hardwareBack.sim';
import { Button } from './buttons/Button';
import { FirstLook } from './FirstLook';
import { Page } from './Page';
import * as settling from './parts/useSettled';

beforeEach(() => {
  jest.useFakeTimers();
  // The real hook must run here, since the test is about its delay. Afterwards the mock answers
  // true again, so that pages count as settled at once.
  jest.mocked(settling.useSettled).mockImplementation(jest.requireActual('./parts/useSettled').useSettled);
});
afterEach(() => {
  jest.useRealTimers();
  jest.mocked(settling.useSettled).mockReturnValue(true);
});

const leave = jest.fn();

test('nothing closes the page of an outcome in its first second', () => {
  render(
    <FirstLook>
      <Page title="Hasil">
        <Button action={leave} label="TUTUP" />
      </Page>
    </FirstLook>,
  );
  const tries = () => {
    const button = screen.getByRole('button', { name: 'TUTUP' });
    leave.mockClear();
    fireEvent.press(button);
    // So a screen reader does it, and no `pointerEvents` hold it up.
    fireEvent(button, 'click', { nativeEvent: {} });
    // Read after all three tries, so a single call of `leave` by press, click or back key makes it
    // false.
    const isHeldUp = pressHardwareBack() && leave.mock.calls.length === 0;
    return { isHeldUp };
  };
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
  // 900 ms is still short of FIRST_LOOK; the next 100 bring it to exactly 1000, where the page
  // opens up.
  wait(900);
  expect(tries()).toEqual({ isHeldUp: true });
  wait(100);
  expect(tries()).toEqual({ isHeldUp: false });
});
