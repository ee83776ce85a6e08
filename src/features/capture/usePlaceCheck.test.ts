/*
 * Runs the hook against a simulated GPS and reads what the borrower is told from the shared modal
 * store. Time is faked, because even without a delay the hook asks for the position from a timer,
 * after the permission has been answered.
 */
import { act, renderHook } from '@testing-library/react-native';
import { modalStore } from '../../core/stores/modalStore';
import { gps, PositionError } from '../../platform/location/location.sim';
import { ForcedPermissionFirst } from './ForcedPermission';
import { usePlaceCheck } from './usePlaceCheck';

beforeEach(() => {
  jest.useFakeTimers();
  // The store outlives a test, and an old message would pass for a new one.
  modalStore.confirmationText = '';
  // Code 2 brings the general words whatever notFound says; another code, such as the 3 below,
  // brings those of notFound.
  gps.error = new PositionError(2);
});
afterEach(() => jest.useRealTimers());

const told = /^Anda harus menyalakan .* untuk melanjutkan$/;

test('a phone without a position is told as the page opens', async () => {
  renderHook(() => usePlaceCheck());
  // Advancing asynchronously also lets the promises between permission, timer and position settle.
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(modalStore.confirmationText).toMatch(told);
});

test.each([
  [{}, told],
  [{ notFound: 'turnOnGPSBorrower2' } as const, /^Anda harus menyalakan dan mengijinkan akses GPS$/],
])('so is one that doesn’t find it in time: %j', async (options, words) => {
  gps.error = new PositionError(3);
  renderHook(() => usePlaceCheck(options));
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(modalStore.confirmationText).toMatch(words);
});

test('or after a while', async () => {
  // The delay is given in seconds and the timers count milliseconds: silent at 29,000, told by
  // 31,000.
  renderHook(() => usePlaceCheck({ after: 30 }));
  await act(() => jest.advanceTimersByTimeAsync(29_000));
  expect(modalStore.confirmationText).toBe('');
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(modalStore.confirmationText).toMatch(told);
});

test('nothing comes once the page is closed', async () => {
  const { unmount } = renderHook(() => usePlaceCheck({ after: 30 }));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  // Closing comes after the permission was answered, so the timer is already running and has to be
  // cleared by the hook's cleanup.
  unmount();
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(modalStore.confirmationText).toBe('');
});

test('a refused place counts as allowed on every page once it was allowed anywhere', async () => {
  gps.answers.push('blocked');
  const { result } = renderHook(() => usePlaceCheck());
  await act(async () => {});
  expect(result.current.isRefused).toBe(true);
  // Asked outside the hook, as another page would. The hook hears of it because it watches the
  // shared placeAccess.
  await act(async () => void (await ForcedPermissionFirst()));
  expect(result.current.isRefused).toBe(false);
});
