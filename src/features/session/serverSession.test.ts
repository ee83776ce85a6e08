/*
 * Puts the renewal of the server session to the test backend: by taps, after a refusal due to a
 * wrong clock, on a broken line, and by requests that find no session. Each test starts from a
 * fresh sign-in, spoils the session or queues faults for its endpoint, and reads the outcome from
 * the stores, the dialogs and the backend's list of requests. Faults are used up in the order they
 * were queued, so they must stand before the call that is to meet them.
 */
import { sessionProof } from '../../../backend/sessionProof';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { loginStore } from '../../core/stores/loginStore';
import { modalStore } from '../../core/stores/modalStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { locked } from '../../core/stores/statusUserStore';
import { isSuccess } from '../../network/answer';
import { postAPIEncrypt, postAPIEncryptBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { appPlatform } from '../../platform/device/appPlatform';
import { device } from '../../platform/device/device';
import { shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { backend } from '../../testApp';
import { checkSession, sessionChecking } from './serverSession';
import { startSession } from './startSession';

beforeEach(async () => {
  await signInToTestBackend('081200000003', await device.id());
});

const renewals = async () => (await backend.control(`requests?path=${Endpoints.SESSION}`)).length;

test('without a session a tap opens one; of several that wait for it the last goes on', async () => {
  expect(await checkSession()).toBe(true);
  loginStore.session = null;
  const before = await renewals();
  // Both calls start before either is awaited, so they share one request, and only the second is
  // still the newest when it ends.
  const taps = [checkSession(), checkSession()];
  expect(modalStore.loadingScreen).toBe(true);
  expect(await Promise.all(taps)).toEqual([false, true]);
  expect(modalStore.loadingScreen).toBe(false);
  expect(await renewals()).toBe(before + 1);
});

test('a refusal that shows that the clock is wrong is followed by a proof of the right time', async () => {
  const now = Date.now();
  // The proof hashes hour and minute in UTC, so three hours make another hash: 10:20 gives 1020,
  // later 1320.
  const later = now + 3 * 3600_000;
  const line = global.fetch;
  const aheadOfUs = async (...call: Parameters<typeof fetch>) =>
    Object.assign(await line(...call), { headers: new Headers({ date: new Date(later).toUTCString() }) });
  const refusal = { responseStatus: 'FAILED', responseMessage: 'Anda sudah login di perangkat lain' };
  await backend.control('faults', { path: Endpoints.SESSION, kind: 'answer', value: refusal });
  const value = { responseStatus: 'SUCCESS', data: 'new session' };
  await backend.control('faults', { path: Endpoints.SESSION, kind: 'answer', value });
  global.fetch = aheadOfUs;
  // At the lock a refusal that stood would bring up the question that signs him out; the closed
  // modal below shows that the second proof came first.
  locked();
  expect(await sessionChecking()).toBe('open');
  global.fetch = line;
  expect(modalStore.confirmationModal).toBe(false);
  const holder = appPlatform() === 'android' ? await device.id() : notificationStore.FCMtoken;
  const proofs = (await backend.control(`requests?path=${Endpoints.SESSION}`)).slice(-2);
  expect(proofs.map(({ request }: { request: { data: string } }) => request.data)).toEqual([
    sessionProof('081200000003', holder, now),
    sessionProof('081200000003', holder, later),
  ]);
});

test('when no session opens the borrower is told', async () => {
  loginStore.session = null;
  await backend.control('faults', { path: Endpoints.SESSION, kind: 'drop', times: 2 });
  expect(await checkSession()).toBe(false);
  expect(modalStore.loadingScreen).toBe(false);
  // `sessionChecking` keeps quiet about a missing answer, so the one dialog is that of
  // `renewSession`.
  expect(shownDialogs()).toHaveLength(1);
});

test('what the borrower sends without a session opens one first; a load in the background disturbs nobody', async () => {
  startSession();
  loginStore.session = null;
  expect(isSuccess(await postAPIEncrypt(Endpoints.BORROWER_SALDO_VA))).toBe(true);
  expect(loginStore.session).not.toBeNull();

  loginStore.session = null;
  await backend.control('faults', { path: Endpoints.SESSION, kind: 'drop', times: 2 });
  // The background load goes first, while no dialog has been shown, so that its silence can be
  // told from the one message that follows.
  await postAPIEncryptBackground(Endpoints.BORROWER_SALDO_VA);
  expect(shownDialogs()).toEqual([]);
  expect((await postAPIEncrypt(Endpoints.BORROWER_SALDO_VA)).kind).toBe('none');
  expect(shownDialogs()).toHaveLength(1);
});
