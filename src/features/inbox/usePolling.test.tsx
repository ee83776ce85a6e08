import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ContextType, ReactNode } from 'react';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { comeToForeground, goToBackground } from '../../platform/device/appState.sim';
import { usePolling } from './usePolling';

const listeners: Record<string, () => void> = {};
const navigation = {
  isFocused: () => true,
  addListener: (event: string, listener: () => void) => {
    // Keeps one listener per event, the last one added.
    listeners[event] = listener;
    return () => {};
  },
} as unknown as ContextType<typeof NavigationContext>;
const Screen = ({ children }: { children: ReactNode }) => (
  <NavigationContext.Provider value={navigation}>{children}</NavigationContext.Provider>
);

test('asks at once and every ten seconds, but not while nobody can see or nothing can come', () => {
  jest.useFakeTimers();
  netInfoStore.isOnline = true;
  const ask = jest.fn();
  /** What is asked during the step and the 25 seconds after it: whether each is a repetition. */
  const after = (step: () => void) => {
    ask.mockClear();
    act(step);
    // Holds two ticks of the timer, at 10 and 20 seconds.
    act(() => void jest.advanceTimersByTime(25_000));
    return ask.mock.calls.flat();
  };
  const { unmount } = renderHook(() => usePolling(ask), { wrapper: Screen });
  expect(ask.mock.calls.flat()).toEqual([false]);
  expect(after(() => listeners.blur?.())).toEqual([]);
  expect(after(() => listeners.focus?.())).toEqual([false, true, true]);
  expect(after(goToBackground)).toEqual([]);
  // Coming back asks at once, as a repetition. Only the first call is compared, since the timer
  // ran on in the background and its next tick may fall anywhere.
  expect(after(comeToForeground)[0]).toBe(true);
  const setOnline = (isOnline: boolean) => () => {
    netInfoStore.isOnline = isOnline;
  };
  expect(after(setOnline(false))).toEqual([]);
  expect(after(setOnline(true))[0]).toBe(false);
  expect(after(unmount)).toEqual([]);
});
