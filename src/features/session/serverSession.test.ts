import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { loginStore } from '../../core/stores/loginStore';
import { modalStore } from '../../core/stores/modalStore';
import { isSuccess } from '../../network/answer';
import { postAPIEncrypt, postAPIEncryptBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { device } from '../../platform/device/device';
import { shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { backend } from '../../testApp';
import { checkSession } from './serverSession';
import { startSession } from './startSession';

beforeEach(async () => {
  await signInToTestBackend('081200000003', await device.id());
});

const renewals = async () => (await backend.control(`requests?path=${Endpoints.SESSION}`)).length;

test('without a session a tap opens one; of several that wait for it the last goes on', async () => {
  expect(await checkSession()).toBe(true);
  loginStore.session = null;
  const before = await renewals();
  const taps = [checkSession(), checkSession()];
  expect(modalStore.loadingScreen).toBe(true);
  expect(await Promise.all(taps)).toEqual([false, true]);
  expect(modalStore.loadingScreen).toBe(false);
  expect(await renewals()).toBe(before + 1);
});

test('when no session opens the borrower is told', async () => {
  loginStore.session = null;
  await backend.control('faults', { path: Endpoints.SESSION, kind: 'drop', times: 2 });
  expect(await checkSession()).toBe(false);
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
