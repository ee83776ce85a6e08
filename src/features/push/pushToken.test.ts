/*
 * Checks how the push token is obtained, kept and restored when permission, storage or the push
 * service fails. The simulated service, the stored values and notificationStore are set
 * separately, so each test decides where a token can still be found.
 */
import { forget } from '../../core/storage';
import { modalStore } from '../../core/stores/modalStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { comeToForeground, goToBackground } from '../../platform/device/appState.sim';
import { pushService } from '../../platform/push/push.sim';
import { keyValue } from '../../platform/storage/keyValue';
import { ensureToken, refreshToken, requestAndSaveToken } from './pushToken';

test('a token comes without permission', async () => {
  pushService.allowed = false;
  await requestAndSaveToken();
  expect(notificationStore.FCMtoken).toBe(pushService.token);
  expect(modalStore.confirmationModal).toBe(false);
});

test.each([
  ['another', 'of the night'],
  ['none', ''],
])('the token in use outlasts a night without any storage, in which the push service gives %s', async (_, token) => {
  const inUse = notificationStore.FCMtoken;
  // Empties the token in memory, as after a restart; only storage still holds the one in use.
  Object.assign(notificationStore, { FCMtoken: '', newestToken: '' });
  const stopListening = refreshToken();
  goToBackground();
  const locked = jest.spyOn(keyValue, 'get').mockRejectedValue(new Error('locked'));
  pushService.changeToken(token);
  await requestAndSaveToken();
  locked.mockRestore();
  comeToForeground();
  // The store is still empty, so this tries again, now that storage can be read.
  await ensureToken();
  expect([notificationStore.FCMtoken, modalStore.confirmationModal]).toEqual([inUse, false]);
  stopListening();
});

test('without any token it says once what may help', async () => {
  // Storage, memory and the push service must all be without a token, since checkAgain stays
  // silent while FCMtoken holds one.
  await forget('FCMMtoken');
  Object.assign(notificationStore, { FCMtoken: '', newestToken: '' });
  pushService.token = '';
  await requestAndSaveToken();
  expect(modalStore.confirmationText).toMatch(/Izinkan permisi notifikasi/);
});
