/*
 * Runs the real network code against a test back end and checks both sides: what the caller and
 * the borrower get, and what has arrived at the server and taken effect there. `backend.control`
 * plants faults for a path before a request and lists requests, effects and log lines after it.
 * Each test starts signed out with fresh gates, so it signs in before it sends anything. A secure
 * submission is followed through its key exchange at `Mervani`, the gates, and then its own
 * endpoint.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../backend/signInToTestBackend';
import { setGates } from '../core/navigation/gates';
import { beginProduct } from '../core/productInProgress';
import { keyStore } from '../core/stores/keyStore';
import { loginStore } from '../core/stores/loginStore';
import { modalStore } from '../core/stores/modalStore';
import { notificationStore } from '../core/stores/notificationStore';
import { shownDialogs } from '../platform/dialogs/nativeDialog.sim';
import { backend } from '../testApp';
import type { RealAnswer } from './answer';
import { postAPI, postAPIEncryptV2 } from './clients';
import { Endpoints } from './endpoints';
import { loadFileURL, loadImageURL } from './fileLinks';
import { asRecord, asText } from './readAnswer';
import { secureLoad, secureSubmit } from './secureSubmit';
import { TransactionIdentities } from './transactionIdentities';

const PHONE = '081200000003';
const lockApp = jest.fn();

const signIn = () => signInToTestBackend(PHONE);

beforeEach(async () => {
  setGates({ endSession: lockApp, isHeldHere: () => true });
  // The mock is shared by the tests, and one of them counts its calls.
  lockApp.mockClear();
  loginStore.telephone = null;
  loginStore.session = null;
});

const newEmail = { newEmail: 'citra.baru@contoh.id' };
/**
 * What the server has carried out, which can differ from what the caller was told.
 */
const effects = () => backend.control('effects');
/**
 * An empty list proves that a request was held back on the phone, not merely refused by the
 * server.
 */
const arrived = async (path: string) => backend.control(`requests?path=${path}`);
const seen = () => shownDialogs().map(({ message }) => message);

test('signs in and loads the account, each under its own key and token', async () => {
  expect(await signIn()).toMatchObject({ status: 'SUCCESS', data: { telephone: PHONE, name: 'Citra Maharani' } });
  expect(await secureLoad('USERINFO3', { operatingSystem: 'A' }, asRecord)).toMatchObject({
    status: 'SUCCESS',
    data: { telephone: PHONE, userType: 'B' },
  });
  const [exchange] = await arrived(Endpoints.Mervani);
  // Any object passes as `data` here: its content isn't compared.
  expect(exchange.request).toEqual({ version: '25', username: PHONE, data: expect.objectContaining({}) });
});

test('the server refuses a wrong request token, a wrong key and an ended session', async () => {
  await signIn();
  const change = { data: newEmail, identity: TransactionIdentities.CHANGE_EMAIL_TRANSACTION };
  // Only the identity is wrong here: that of a sign-in, for a change of email.
  expect(
    await postAPIEncryptV2(Endpoints.CHANGE_EMAIL2, { ...change, identity: TransactionIdentities.LOGIN }),
  ).toMatchObject({ status: 'FAILED', message: expect.stringContaining('tanda pengenal') });
  const token = notificationStore.FCMtoken;
  // The push token is the key of this client, so with another one the server can't decipher
  // `data`.
  notificationStore.FCMtoken = 'token of another phone';
  expect(await postAPIEncryptV2(Endpoints.CHANGE_EMAIL2, change)).toMatchObject({
    status: 'FAILED',
    message: expect.stringContaining('tidak dapat dibaca'),
  });
  // Put back first, so that the ended session is the only thing wrong with the next request.
  notificationStore.FCMtoken = token;
  loginStore.session = 'an ended one';
  expect(await postAPIEncryptV2(Endpoints.CHANGE_EMAIL2, change)).toEqual({ kind: 'none', reason: 'sessionEnded' });
  expect(lockApp).toHaveBeenCalledTimes(1);
  // None of the three refused requests may have changed anything.
  expect(await effects()).toEqual([]);
});

describe('a transactional request', () => {
  beforeEach(signIn);
  const submit = () => secureSubmit('CHANGE_EMAIL2', newEmail);

  test('two presses make one effect and one result, under one loading screen', async () => {
    // The answer takes at least 80 ms, so the second press after 50 ms falls into the first
    // request.
    await backend.control('faults', { path: Endpoints.CHANGE_EMAIL2, kind: 'delay', value: 80 });
    const first = submit();
    await new Promise(resolve => setTimeout(resolve, 50));
    expect(await submit()).toEqual({ kind: 'none', reason: 'withheld' });
    // The press that was withheld must not close the loading screen of the one still under way.
    expect(modalStore.loadingScreen).toBe(true);
    expect(await first).toMatchObject({ status: 'SUCCESS' });
    expect(modalStore.loadingScreen).toBe(false);
    expect(await effects()).toHaveLength(1);
  });

  test('a lost answer is told as an open outcome, and nothing is sent again', async () => {
    await backend.control('faults', { path: Endpoints.CHANGE_EMAIL2, kind: 'lost' });
    expect(await submit()).toEqual({ kind: 'none', reason: 'outcomeUnknown' });
    expect(seen()).toEqual([expect.stringContaining('mungkin sudah diproses')]);
    expect(modalStore.loadingScreen).toBe(false);
    // The change was carried out although its answer never came, which is why a second sending
    // would be wrong.
    expect(await effects()).toHaveLength(1);
  });

  test('stays unsent without its key exchange, which is tried twice', async () => {
    // A lost exchange is sent once more, as its kind is `apart`. Two drops use up both tries, and
    // the submission itself never leaves the phone.
    await backend.control('faults', { path: Endpoints.Mervani, kind: 'drop', times: 2 });
    expect(await submit()).toEqual({ kind: 'none', reason: 'failed' });
    expect(await arrived(Endpoints.Mervani)).toHaveLength(2);
    expect(await arrived(Endpoints.CHANGE_EMAIL2)).toEqual([]);
    expect(modalStore.loadingScreen).toBe(false);
    // The guard is free again.
    expect(await submit()).toMatchObject({ status: 'SUCCESS' });
  });

  describe('whose key exchange is refused', () => {
    const signInAgain = jest.fn(() => {
      loginStore.password = null;
    });
    let changes = 0;
    // Each call asks for another address, so no two of these submissions are alike.
    const change = () => secureSubmit('CHANGE_EMAIL2', { newEmail: `citra${++changes}@contoh.id` });
    // Lets the server answer the next `times` requests for a path with FAILED; after that it
    // answers normally again.
    const refuse = (path: string, times: number) =>
      backend.control('faults', { path, kind: 'answer', value: { responseStatus: 'FAILED' }, times });
    beforeEach(() => {
      signInAgain.mockClear();
      setGates({ signInAgain });
    });

    test('goes out each time, and leaves the password alone that the server knows', async () => {
      await refuse(Endpoints.Mervani, 3);
      for (let time = 1; time <= 4; time++) expect(await change()).toMatchObject({ status: 'SUCCESS' });
      // One exchange for each of the four submissions: a refusal is an answer, so it isn't
      // repeated at once like a lost request, but the next submission tries again.
      expect(await arrived(Endpoints.Mervani)).toHaveLength(4);
      expect(signInAgain).not.toHaveBeenCalled();
    });

    test.each([
      ['', false],
      [', though the storage is full', true],
    ])('goes out, too, when the password is refused: that is never sent again%s', async (_case, isFull) => {
      // Only one write fails. The refusal must then be remembered all the same.
      if (isFull) jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
      await refuse(Endpoints.Mervani, 1);
      await refuse(Endpoints.VALIDATION_PASSWORD_IS_MATCH, 1);
      for (let time = 1; time <= 3; time++) expect(await change()).toMatchObject({ status: 'SUCCESS' });
      // The first submission learns that the password is refused; the other two go out without
      // trying the exchange again.
      expect(await arrived(Endpoints.Mervani)).toHaveLength(1);
      expect(await arrived(Endpoints.VALIDATION_PASSWORD_IS_MATCH)).toHaveLength(1);
      expect(signInAgain).toHaveBeenCalledTimes(1);
    });
  });

  test('goes out without a key exchange while the phone gives no key to read the password', async () => {
    const signInAgain = jest.fn();
    setGates({ signInAgain });
    // Kept to be put back at the end, as the tests after this one use the same store.
    const { key } = keyStore;
    keyStore.key = '';
    const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
    expect(await submit()).toMatchObject({ status: 'SUCCESS' });
    expect(await arrived(Endpoints.Mervani)).toHaveLength(0);
    expect(signInAgain).not.toHaveBeenCalled();
    keyStore.key = key;
    warn.mockRestore();
  });

  test('stays unsent when another phone has taken the account over', async () => {
    setGates({ isHeldHere: async () => false });
    // "Withheld" and not "failed": the gate has stopped it before anything was sent to this
    // endpoint.
    expect(await secureSubmit('LOAN_SUBMIT3', { amount: '1000000' })).toEqual({ kind: 'none', reason: 'withheld' });
    expect(await arrived(Endpoints.LOAN_SUBMIT3)).toEqual([]);
    expect(modalStore.loadingScreen).toBe(false);
  });

  test('waits until the server has said that the account is still here', async () => {
    // Replaced as soon as the gate is asked; calling it then lets the waiting submission go on.
    let say: (isHeld: boolean) => void = () => {};
    const isHeldHere = jest.fn(
      () =>
        new Promise<boolean>(resolve => {
          say = resolve;
        }),
    );
    setGates({ isHeldHere });
    const answer = secureSubmit('LOAN_SUBMIT3', { amount: '1000000' });
    await waitFor(async () => expect(await arrived(Endpoints.Mervani)).toHaveLength(1));
    // Once the exchange has arrived, this leaves time for a submission that wrongly doesn't wait
    // for the gate to show up.
    await new Promise(resolve => setTimeout(resolve, 50));
    expect(await arrived(Endpoints.LOAN_SUBMIT3)).toEqual([]);
    say(true);
    expect((await answer).kind).toBe('answer');
    expect(isHeldHere).toHaveBeenCalledWith('submit');
  });

  test('of a loan leaves a log line, without a secret', async () => {
    // The id 7 must turn up in the log line, between the transaction and the status.
    beginProduct({ codeName: '', id: 7 });
    const answer = await secureSubmit('LOAN_SUBMIT3', { amount: '1000000' });
    const { status, message } = answer as RealAnswer;
    const lines = async () => (await backend.control('outbox')).filter(({ kind }: { kind: string }) => kind === 'log');
    // The line may reach the server after the answer has come back, so the outbox is asked until
    // it is there.
    while ((await lines()).length === 0);
    const [{ text }] = await lines();
    expect(text).toContain(` - device-of-the-tests CREATE_PLAFON_TRANSACTION 7 ${status} ${message} - UTC time : `);
    expect(text).not.toContain(notificationStore.FCMtoken);
  });
});

test('a photo is sent again after a cut, tells its progress and comes back by its links', async () => {
  await signIn();
  const progress = jest.fn();
  const photo = Buffer.from('ffd8ffe000104a464946', 'hex').toString('base64');
  // One drop only: an upload is `apart`, so its second sending gets through.
  await backend.control('faults', { path: Endpoints.UPLOAD_IMAGE_LAT_LONG, kind: 'drop' });
  const answer = await postAPI(Endpoints.UPLOAD_IMAGE_LAT_LONG, {
    fields: { photo, fileName: 'DATA_KTP.jpg', contentType: 'image/jpg', latitude: -6.2, longitude: 106.8 },
    onProgress: progress,
  });
  expect(answer).toMatchObject({ status: 'SUCCESS', callback: { uploadFileImageId: expect.any(Number) } });
  expect(progress).toHaveBeenLastCalledWith(1);
  const id = asText((answer as RealAnswer).callback.uploadFileImageId);
  for (const link of [await loadImageURL(id), await loadFileURL(id)]) {
    expect((await fetch(link)).status).toBe(200);
    // The same link with the value of `hf` taken out must not lead to the photo.
    expect((await fetch(link.replace(/hf=[^&]+/, 'hf='))).status).toBe(404);
  }
});
