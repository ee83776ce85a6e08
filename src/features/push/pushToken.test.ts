import { read } from '../../core/storage';
import { loginStore } from '../../core/stores/loginStore';
import { modalStore } from '../../core/stores/modalStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { postAPI_SITBackground } from '../../network/clients';
import { pushService } from '../../platform/push/push.sim';
import { rebindChangedDevice } from './deviceBinding';
import { followToken, requestAndSaveToken } from './pushToken';

jest.mock('../../network/clients', () => ({ postAPI_SITBackground: jest.fn() }));
const server = jest.mocked(postAPI_SITBackground);
const settle = () => new Promise(resolve => setTimeout(resolve, 20));

test('a token comes without permission, and a changed one is told to the server until it has heard', async () => {
  pushService.allowed = false;
  await requestAndSaveToken();
  expect(notificationStore.FCMtoken).toBe(pushService.token);
  expect(modalStore.confirmationModal).toBe(false);

  loginStore.telephone = '081200000003';
  server.mockResolvedValueOnce({ kind: 'none', reason: 'failed' });
  server.mockResolvedValue({ kind: 'answer', status: 'SUCCESS', message: '', callback: {}, data: undefined });
  followToken();
  pushService.changeToken('another');
  await settle();
  expect([notificationStore.FCMtoken, await read('FCMMtoken')]).toEqual(['another', 'another']);
  await rebindChangedDevice();
  await rebindChangedDevice();
  expect(server.mock.calls.map(([, call]) => call?.fields?.token)).toEqual(['another', 'another']);
});

test('without any token it says once what may help', async () => {
  notificationStore.FCMtoken = '';
  pushService.token = '';
  await requestAndSaveToken();
  expect(modalStore.confirmationText).toMatch(/Izinkan permisi notifikasi/);
});
