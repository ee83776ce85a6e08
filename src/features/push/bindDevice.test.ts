/*
 * Runs bindDevice against the test backend and checks which requests arrive, in what order, and
 * what the stores hold afterwards. Each test begins with a new sign-in; faults set on the backend
 * then shape its answers. A first answer of EXISTS leads to activation, any other to registration,
 * and the session is checked after either.
 */
import { waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { loginStore } from '../../core/stores/loginStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { signedOut, statusUserStore } from '../../core/stores/statusUserStore';
import { postAPIBackground } from '../../network/clients';
import { Endpoints as E } from '../../network/endpoints';
import { device } from '../../platform/device/device';
import { backend, fault } from '../../testApp';
import { sessionChecking } from '../session/serverSession';
import { bindDevice } from './bindDevice';
import { cutForBinding } from './deviceBinding';

beforeEach(async () => {
  notificationStore.FCMtoken = 'token';
  await signInToTestBackend('081200000003', await device.id());
});

/**
 * Other requests are filtered out, so the tests see only the order of binding. The first match is
 * dropped because it precedes the device check.
 */
const STEPS: string[] = [E.DEVICE_CHECKING, E.DEVICE_INSERT, E.DEVICE_ACTIVE, E.SESSION, E.PUSH_NOTIF_LOGIN];
/** What the server has heard since the sign-in. */
const steps = async () =>
  (await backend.control('requests'))
    .map(({ path }: { path: string }) => path)
    .filter((path: string) => STEPS.includes(path))
    .slice(1);
const serverSays = (value: object) => backend.control('faults', { path: E.DEVICE_CHECKING, kind: 'answer', value });

test('a device that the server knows takes the account over', async () => {
  await serverSays({ status: 'EXISTS' });
  await bindDevice();
  expect(await steps()).toEqual([E.DEVICE_CHECKING, E.DEVICE_ACTIVE, E.SESSION]);
  expect(statusUserStore.device).toBe('new');
  // With isBound set, the second call returns at once, so the count stays at three.
  await bindDevice();
  expect(await steps()).toHaveLength(3);
});

test('a new one is registered, and the borrower told', async () => {
  loginStore.userType = 'L';
  await bindDevice();
  const expected = [E.DEVICE_CHECKING, E.DEVICE_INSERT, E.SESSION, E.PUSH_NOTIF_LOGIN];
  // The message to the other devices is sent without being awaited, so it may arrive after
  // bindDevice has returned.
  await waitFor(async () => expect(await steps()).toEqual(expected));
  const [checked] = await backend.control(`requests?path=${E.DEVICE_CHECKING}`);
  const [inserted] = await backend.control(`requests?path=${E.DEVICE_INSERT}`);
  expect(checked.request).toMatchObject({ phoneNumber: '081200000003', accountStatus: 'BORROWER', token: 'token' });
  expect(inserted.request).toMatchObject({ accountStatus: 'LENDER', os: 'ANDROID' });
});

// Done means that the server itself has answered, even with a refusal or in a form that can't be
// read. A fault, a gateway or a foreign page leaves the phone unbound.
test.each([
  ['without a status', 'answer', {}, true],
  ['in plain text', 'body', 'OK', true],
  ['with a refusal', 'answer', { status: 'FAILED' }, true],
  ['with a fault', 'status', 500, false],
  ['never, but a gateway before it', 'status', [429, { status: 429, error: 'Too Many Requests' }], false],
  ['never, but the sign-in page of a café', 'body', undefined, false],
])('a registration that the server answers %s is done: %p', async (_, kind, value, isDone) => {
  // Without the status EXISTS the device counts as new, which is what makes the registration
  // request go out.
  await serverSays({});
  await fault(E.DEVICE_INSERT, kind, value);
  await bindDevice();
  const before = (await steps()).length;
  expect(loginStore.isBound).toBe(isDone);
  await bindDevice();
  // Only requests after the first call count here: a new device check shows that binding is tried
  // again.
  expect((await steps()).slice(before).includes(E.DEVICE_CHECKING)).toBe(!isDone);
});

test('without an answer nothing waits, and the next home binds the device', async () => {
  await backend.control('faults', { path: E.DEVICE_CHECKING, kind: 'drop' });
  await bindDevice();
  expect(statusUserStore.device).toBe('new');
  await bindDevice();
  expect(await steps()).toContain(E.DEVICE_INSERT);
});

test('whoever signs out while the server is asked is bound to nobody', async () => {
  await backend.control('faults', { path: E.DEVICE_CHECKING, kind: 'delay', value: 50 });
  const bound = bindDevice();
  // The sign-out at 20 ms falls before the answer at 50 ms, so bind finds another visit and stops
  // before registering.
  await new Promise(resolve => setTimeout(resolve, 20));
  signedOut();
  await bound;
  expect(await steps()).toEqual([E.DEVICE_CHECKING]);
});

test('a session that is opened meanwhile lets no request pass before the phone is bound', async () => {
  await fault(E.DEVICE_CHECKING, 'delay', 50);
  const bound = bindDevice();
  await sessionChecking();
  await postAPIBackground(E.ACTIVE_MENU_UE);
  // Checked before bound is awaited: it can hold only if the request above waited for the binding.
  expect(loginStore.isBound).toBe(true);
  await bound;
});

test('names of 128 characters go whole, longer ones as their first 126', () => {
  expect([128, 129].map(length => cutForBinding('x'.repeat(length)).length)).toEqual([128, 126]);
});
