import { netInfoStore } from '../core/stores/netInfoStore';
import { setConnection } from '../platform/connection/connectivity.sim';
import { addNetInfoListener, isKnownOffline } from './connectivity';

test('follows the connection, and looks at its kind once it has settled', () => {
  jest.useFakeTimers();
  // Nobody knows yet: that isn't the same as offline.
  expect(isKnownOffline()).toBe(false);
  addNetInfoListener();
  addNetInfoListener();
  expect(netInfoStore).toMatchObject({ isOnline: true, isConnectionGood: false });
  jest.advanceTimersByTime(500);
  expect(netInfoStore.isConnectionGood).toBe(true);
  setConnection({ connected: false, type: 'none' });
  jest.advanceTimersByTime(500);
  expect(netInfoStore).toMatchObject({ isOnline: false, isConnectionGood: true });
  expect(isKnownOffline()).toBe(true);
  setConnection({ connected: true, type: 'ethernet' });
  jest.advanceTimersByTime(500);
  expect(netInfoStore).toMatchObject({ isOnline: true, isConnectionGood: false });
});
