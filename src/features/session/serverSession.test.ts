import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { startTestBackend } from '../../../backend/startTestBackend';
import { loginStore } from '../../core/stores/loginStore';
import { modalStore } from '../../core/stores/modalStore';
import { isSuccess } from '../../network/answer';
import { postAPIEncrypt, postAPIEncryptBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { device } from '../../platform/device';
import { clearDialogs, shownDialogs } from '../../platform/nativeDialog.sim';
import { setSessionAction } from './serverSession';
import { stopSessionTimer } from './sessionTimer';
import { startSession } from './startSession';

jest.mock('../../core/settings', () => {
  const real = jest.requireActual('../../core/settings');
  return { ...real, settings: { ...real.settings, retryDelay: 0 } };
});

let backend: Awaited<ReturnType<typeof startTestBackend>>;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(async () => {
  stopSessionTimer();
  await backend.close();
});

const first = jest.fn();
const second = jest.fn();

beforeEach(async () => {
  jest.clearAllMocks();
  await backend.control('reset', {});
  await signInToTestBackend('081200000003', await device.id());
  clearDialogs();
  modalStore.customDialog = false;
});

const renewals = async () => (await backend.control(`requests?path=${Endpoints.SESSION}`)).length;

test('with a session a tap runs at once; without one it opens it, and only the last tap runs', async () => {
  await setSessionAction(first);
  expect(first).toHaveBeenCalledTimes(1);
  loginStore.session = null;
  const before = await renewals();
  const held = [setSessionAction(first), setSessionAction(second)];
  expect(modalStore.loadingScreen).toBe(true);
  await Promise.all(held);
  expect([first, second].map(tap => tap.mock.calls.length)).toEqual([1, 1]);
  expect(modalStore.loadingScreen).toBe(false);
  expect(await renewals()).toBe(before + 1);
});

test('a held tap is let go with a message when no session opens', async () => {
  loginStore.session = null;
  await backend.control('faults', { path: Endpoints.SESSION, kind: 'drop', times: 2 });
  await setSessionAction(first);
  expect(first).not.toHaveBeenCalled();
  expect(modalStore.loadingScreen).toBe(false);
  expect(shownDialogs()).toHaveLength(1);
});

test('what the borrower sends without a session opens one first; a load in the background disturbs nobody', async () => {
  startSession();
  loginStore.session = null;
  expect(isSuccess(await postAPIEncrypt(Endpoints.BORROWER_SALDO_VA))).toBe(true);
  expect(loginStore.session).not.toBeNull();

  loginStore.session = null;
  await backend.control('faults', { path: Endpoints.SESSION, kind: 'drop', times: 2 });
  await postAPIEncryptBackground(Endpoints.BORROWER_SALDO_VA);
  expect(shownDialogs()).toEqual([]);
  expect((await postAPIEncrypt(Endpoints.BORROWER_SALDO_VA)).kind).toBe('none');
  expect(shownDialogs()).toHaveLength(1);
});
