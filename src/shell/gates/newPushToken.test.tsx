import { act, renderHook, waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { forget, read } from '../../core/storage';
import { loginStore } from '../../core/stores/loginStore';
import { modalStore } from '../../core/stores/modalStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { deviceBound, isUnlocked, locked, signedOut } from '../../core/stores/statusUserStore';
import { signIn } from '../../features/credentials/signIn';
import { refreshToken, requestAndSaveToken } from '../../features/push/pushToken';
import { readAccount } from '../../features/session/readAccount';
import { readSessionFile, removeSessionFile, writeSessionFile } from '../../features/session/sessionFile';
import { signOut } from '../../features/session/signOut';
import { Endpoints as E } from '../../network/endpoints';
import { device } from '../../platform/device/device';
import { shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { pushService } from '../../platform/push/push.sim';
import { keyValue } from '../../platform/storage/keyValue';
import { answer, backend, fault } from '../../testApp';
import { usePinLock } from './usePinLock';

const BORROWER = '081200000003';
const settle = () => new Promise(resolve => setTimeout(resolve, 20));

/** The system has ended the app; it starts again, up to the lock. */
async function start(token: string) {
  signedOut();
  Object.assign(notificationStore, { FCMtoken: '', newestToken: '' });
  pushService.token = token;
  await requestAndSaveToken();
  await settle();
  Object.assign(loginStore, readAccount(await readSessionFile()));
}

async function enterPin() {
  const { result } = renderHook(() => usePinLock({}));
  for (const digit of '123456') act(() => result.current.insertPIN(digit));
  await waitFor(() => expect(modalStore.loadingScreen).toBe(false));
}

const STEPS: string[] = [E.SESSION, E.DEVICE_ACTIVE, E.VALIDATION_PIN];
/** What the server has heard since the sign-in. */
async function heard() {
  const paths = (await backend.control('requests')).map(({ path }: { path: string }) => path);
  return paths.filter((path: string) => STEPS.includes(path)).slice(1);
}

beforeEach(async () => {
  await Promise.all([removeSessionFile(), forget('FCMMtoken'), forget('newestPushToken')]);
  await start('first');
  await signInToTestBackend(BORROWER, await device.id());
  deviceBound(true);
  await writeSessionFile();
  locked();
});
afterEach(() => {
  jest.restoreAllMocks();
});

test('a start at which the push service gives no token opens with the one from before', async () => {
  await start('');
  await enterPin();
  expect(isUnlocked()).toBe(true);
  expect(await heard()).toEqual([E.SESSION, E.VALIDATION_PIN]);
});

test('without any token he reads what is missing, and stays signed in', async () => {
  await forget('FCMMtoken');
  await forget('newestPushToken');
  await start('');
  await enterPin();
  expect(shownDialogs().map(({ message }) => message)).toEqual([expect.stringContaining('layanan notifikasi ponsel')]);
  expect(modalStore.confirmationText).not.toMatch(/perangkat lain/);
});

test('a new token is told once the session is open, and then in use', async () => {
  await start('second');
  await enterPin();
  expect(isUnlocked()).toBe(true);
  expect(await heard()).toEqual([E.SESSION, E.DEVICE_ACTIVE, E.SESSION, E.VALIDATION_PIN]);
  expect([notificationStore.FCMtoken, await read('FCMMtoken')]).toEqual(['second', 'second']);
});

test.each([
  ['a phone that is not bound yet', () => deviceBound(false), []],
  [
    'one that the server refuses to know by it',
    () => answer(E.DEVICE_ACTIVE, { status: 'FAILED' }),
    [E.DEVICE_ACTIVE, E.SESSION],
  ],
])('%s opens with the token from before', async (_, prepare, more) => {
  await prepare();
  await writeSessionFile();
  await start('second');
  await enterPin();
  expect([isUnlocked(), notificationStore.FCMtoken]).toEqual([true, 'first']);
  expect(await heard()).toEqual([E.SESSION, ...more, E.VALIDATION_PIN]);
});

test.each([
  ['is lost', 'drop', undefined],
  ['is answered by a fault', 'status', 500],
  ['is refused by a gateway', 'status', [429, { status: 429, error: 'Too Many Requests' }]],
  ['reaches the server, and its answer is lost', 'lost', undefined],
])(
  'when the request for a new token %s, no PIN is sent; the next one opens, after a restart, too',
  async (_, kind, value) => {
    await start('second');
    await fault(E.DEVICE_ACTIVE, kind, value);
    await enterPin();
    expect(shownDialogs().map(({ message }) => message)).toEqual([
      expect.stringContaining('tidak terhubung ke server'),
    ]);
    expect(await heard()).not.toContain(E.VALIDATION_PIN);
    await start('');
    await enterPin();
    expect(isUnlocked()).toBe(true);
  },
);

test('with a full storage a new token opens at every start', async () => {
  jest.spyOn(keyValue, 'set').mockRejectedValue(new Error('full'));
  for (const _ of [1, 2]) {
    await start('second');
    await enterPin();
    expect(isUnlocked()).toBe(true);
    locked();
  }
});

test('a token that changes while the app is open waits for the next PIN', async () => {
  refreshToken();
  await enterPin();
  pushService.changeToken('second');
  await settle();
  expect(notificationStore).toMatchObject({ FCMtoken: 'first', newestToken: 'second' });
  locked();
  await enterPin();
  expect([isUnlocked(), notificationStore.FCMtoken]).toEqual([true, 'second']);
});

test.each([E.BORROWER_LOGIN_ENCRYPT, E.IS_HAVE_PIN])(
  'a token that changes during a sign-in, while %s is answered, shuts nobody out',
  async path => {
    await signOut();
    refreshToken();
    await fault(path, 'delay', 200);
    const asked = async () => (await backend.control(`requests?path=${path}`)).length;
    const before = await asked();
    const signedIn = signIn(BORROWER, 'Kelvora123');
    await waitFor(async () => expect(await asked()).toBe(before + 1));
    pushService.changeToken('second');
    await signedIn;
    await enterPin();
    expect(isUnlocked()).toBe(true);
  },
);

test('an old phone with a new token does not take the account back', async () => {
  notificationStore.FCMtoken = 'of the new phone';
  await signInToTestBackend(BORROWER, 'the new phone');
  locked();
  await start('second');
  const before = (await heard()).length;
  await enterPin();
  expect(modalStore.confirmationText).toBe('Anda sudah login di perangkat lain');
  expect(new Set((await heard()).slice(before))).toEqual(new Set([E.SESSION]));
});

test('a sign-out takes both tokens off the account, and the newest serves whoever comes next', async () => {
  await start('second');
  await signOut();
  await settle();
  const told = await backend.control(`requests?path=${E.DEVICE_INACTIVE}`);
  expect(told.map(({ request }: { request: { token: string } }) => request.token).sort()).toEqual(['first', 'second']);
  expect(notificationStore.FCMtoken).toBe('second');
});
