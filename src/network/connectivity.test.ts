/*
 * Drives the store, the listener and the questions about being offline through a simulated
 * connection with fake timers. A report reaches `netInfoStore` at once, its kind is judged half a
 * second later, and a report of no connection is checked again every three seconds until the
 * platform says otherwise.
 */
import { netInfoStore } from '../core/stores/netInfoStore';
import { connectivity, setConnection } from '../platform/connection/connectivity.sim';
import { addNetInfoListener, isKnownOffline, isOfflineNow } from './connectivity';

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
  // Losing the line starts no new look at its kind, so the last verdict stays.
  expect(netInfoStore).toMatchObject({ isOnline: false, isConnectionGood: true });
  expect(isKnownOffline()).toBe(true);
  setConnection({ connected: true, type: 'ethernet' });
  jest.advanceTimersByTime(500);
  expect(netInfoStore).toMatchObject({ isOnline: true, isConnectionGood: false });
});

test('"no connection" is believed for seconds alone, then the phone is asked anew', async () => {
  jest.useFakeTimers();
  addNetInfoListener();
  const none = { connected: false, type: 'none' };
  const now = jest.spyOn(connectivity, 'now').mockResolvedValue(none);
  setConnection(none);
  // The phone is asked about 3, 6 and 9 seconds in, and each "none" starts the next wait.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(isKnownOffline()).toBe(true);
  now.mockResolvedValue({ connected: true, type: 'wifi' });
  await jest.advanceTimersByTimeAsync(3000);
  expect(isKnownOffline()).toBe(false);

  setConnection(none);
  expect([isKnownOffline(), await isOfflineNow()]).toEqual([true, false]);
  // What it tells while it is being asked is newer.
  setConnection(none);
  const asked = isOfflineNow();
  // `lookAnew` compares reports by identity: the copy counts as a newer one, so the wifi answer is
  // dropped.
  setConnection({ ...none });
  expect(await asked).toBe(true);
  now.mockRestore();
});
