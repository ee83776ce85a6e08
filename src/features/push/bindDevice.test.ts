import { loginStore } from '../../core/stores/loginStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { statusUserStore } from '../../core/stores/statusUserStore';
import { Endpoints as E } from '../../network/endpoints';
import { backend } from '../../testApp';
import { bindDevice, cutForBinding } from './bindDevice';

beforeEach(async () => {
  loginStore.telephone = '081200000003';
  notificationStore.FCMtoken = 'token';
});

const STEPS: string[] = [E.DEVICE_CHECKING, E.DEVICE_INSERT, E.DEVICE_ACTIVE, E.PUSH_NOTIF_LOGIN];
const steps = async () =>
  (await backend.control('requests'))
    .map(({ path }: { path: string }) => path)
    .filter((path: string) => STEPS.includes(path));
const serverSays = (value: object) => backend.control('faults', { path: E.DEVICE_CHECKING, kind: 'answer', value });

test('a device that the server knows takes the account over', async () => {
  await serverSays({ status: 'EXISTS' });
  await bindDevice();
  expect(await steps()).toEqual([E.DEVICE_CHECKING, E.DEVICE_ACTIVE]);
  expect(statusUserStore.device).toBe('new');
  await bindDevice();
  expect(await steps()).toHaveLength(2);
});

test('a new one is registered, and the borrower told', async () => {
  loginStore.userType = 'L';
  await bindDevice();
  expect((await steps()).sort()).toEqual([E.DEVICE_CHECKING, E.DEVICE_INSERT, E.PUSH_NOTIF_LOGIN].sort());
  const [checked] = await backend.control(`requests?path=${E.DEVICE_CHECKING}`);
  const [inserted] = await backend.control(`requests?path=${E.DEVICE_INSERT}`);
  expect(checked.request).toMatchObject({ phoneNumber: '081200000003', accountStatus: 'BORROWER', token: 'token' });
  expect(inserted.request).toMatchObject({ accountStatus: 'LENDER', os: 'ANDROID' });
});

test('without an answer nothing waits, and the next home binds the device', async () => {
  await backend.control('faults', { path: E.DEVICE_CHECKING, kind: 'drop' });
  await bindDevice();
  expect(statusUserStore.device).toBe('new');
  await bindDevice();
  expect(await steps()).toContain(E.DEVICE_INSERT);
});

test('names of 128 characters go whole, longer ones as their first 126', () => {
  expect([128, 129].map(length => cutForBinding('x'.repeat(length)).length)).toEqual([128, 126]);
});
