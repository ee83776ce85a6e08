import { forget } from '../../core/storage';
import { modalStore } from '../../core/stores/modalStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { pushService } from '../../platform/push/push.sim';
import { requestAndSaveToken } from './pushToken';

test('a token comes without permission', async () => {
  pushService.allowed = false;
  await requestAndSaveToken();
  expect(notificationStore.FCMtoken).toBe(pushService.token);
  expect(modalStore.confirmationModal).toBe(false);
});

test('without any token it says once what may help', async () => {
  await forget('FCMMtoken');
  Object.assign(notificationStore, { FCMtoken: '', newestToken: '' });
  pushService.token = '';
  await requestAndSaveToken();
  expect(modalStore.confirmationText).toMatch(/Izinkan permisi notifikasi/);
});
