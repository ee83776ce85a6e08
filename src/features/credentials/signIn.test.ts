/*
 * Signs people in on the test backend and checks where each one lands, what `loginStore` and the
 * disk hold afterwards, and whose drafts survive. The phone number picks the case: a borrower with
 * a PIN, one without, or a lender. The session file on the simulated disk tells `signIn` who was
 * here before, so it is cleared for each test and written where an earlier person matters. Failed
 * logins share a signed-in start and one check that nobody is signed in afterwards.
 */
import { waitFor } from '@testing-library/react-native';
import { decrypt } from '../../core/cryptoHelpers';
import { isSignedIn } from '../../core/isSignedIn';
import { keep, read } from '../../core/storage';
import { loginStore } from '../../core/stores/loginStore';
import { modalStore } from '../../core/stores/modalStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { isUnlocked, pinAccepted, statusUserStore } from '../../core/stores/statusUserStore';
import { Endpoints } from '../../network/endpoints';
import { disk } from '../../platform/files/files.sim';
import { backend, moves } from '../../testApp';
import { signIn } from './signIn';

const FILE = 'accountInfo.json';
/**
 * `signIn` compares only the number in here with the new one: the same keeps the drafts, another
 * takes them away.
 */
const stored = (telephone: string) => JSON.stringify({ telephone, userType: 'B' });

beforeEach(async () => {
  notificationStore.FCMtoken = 'token-of-this-phone';
  disk.clear();
});

test('a borrower with a PIN comes to the lock, signed in', async () => {
  expect(await signIn('081200000003', 'Kelvora123')).toBeUndefined();
  expect(moves()).toEqual(['IDLE_PIN']);
  expect(loginStore).toMatchObject({ telephone: '081200000003', name: 'Citra Maharani', userType: 'B' });
  expect(statusUserStore.lock).toBe('locked');
  // The request carries the password by `encryptOld`, the store by `encrypt`; this reads back the
  // stored one.
  expect(await decrypt(loginStore.password)).toBe('Kelvora123');
});

test('a phone whose start got no push token fetches one first', async () => {
  notificationStore.FCMtoken = '';
  await signIn('081200000003', 'Kelvora123');
  expect(moves()).toEqual(['IDLE_PIN']);
});

test('a borrower without a PIN comes to its creation', async () => {
  await signIn('081200000002', 'Kelvora123');
  expect(moves()).toEqual(['CREATE_PIN']);
  expect(loginStore.telephone).toBe('081200000002');
  // While the lock is `newPin`, PIN creation may still lead to the PIN lock if the server turns
  // out to know a PIN.
  expect(statusUserStore.lock).toBe('newPin');
});

test('the account stored on the phone gives way, with the drafts of another person', async () => {
  await keep('DATA_PERSONAL', 'a draft');
  disk.set(FILE, stored('081200000003'));
  await signIn('081200000003', 'Kelvora123');
  expect(await read('DATA_PERSONAL')).toBe('a draft');

  // The first one has never passed his PIN; the app was closed on the lock.
  loginStore.telephone = null;
  await signIn('081200000004', 'Kelvora123');
  // With the number in memory gone, the file written by the first login decides: it names
  // 081200000003, not 081200000004, so the draft goes.
  expect(await read('DATA_PERSONAL')).toBeNull();
  expect(JSON.parse(disk.get(FILE) ?? '{}')).toMatchObject({ telephone: '081200000004', name: 'Dewi Anggraini' });
  // What the backend hears is the number of the account that gave way, not of the one now signed
  // in.
  await waitFor(async () => {
    const [told] = await backend.control(`requests?path=${Endpoints.DEVICE_INACTIVE}`);
    expect(told.request.phoneNumber).toBe('081200000003');
  });
});

test('whose papers lie here without an account is unknown: they go', async () => {
  // Without a session file there is no stored number that could equal the new one, so the
  // account's data is forgotten as another person's.
  await keep('OCRnik', '3273014503900002');
  await signIn('081200000004', 'Kelvora123');
  expect(await read('OCRnik')).toBeNull();
});

describe('nobody is signed in, not even who was before,', () => {
  // Somebody is signed in and unlocked first; otherwise the checks after each test would pass even
  // if `signIn` had signed nobody out.
  beforeEach(() => {
    loginStore.telephone = '081200000004';
    pinAccepted();
  });
  afterEach(() => {
    expect(isSignedIn()).toBe(false);
    expect(isUnlocked()).toBe(false);
    expect(moves()).toEqual([]);
  });

  test('after a wrong password', async () => {
    expect(await signIn('081200000003', 'salah')).toMatchObject({ message: 'Nomor handphone atau kata sandi salah.' });
  });

  test('when the account is a lender’s', async () => {
    // The password is right here. The account's `userType` stops the login, which is told in the
    // modal instead of being returned as an answer.
    await signIn('081200000011', 'Kelvora123');
    expect(modalStore.confirmationText).toContain('usertype');
  });

  test('when nobody knows whether there is a PIN', async () => {
    // The question is sent twice, so both tries must be lost before `signIn` gives up, which it
    // does before filling `loginStore`.
    await backend.control('faults', { path: Endpoints.IS_HAVE_PIN, kind: 'drop', times: 2 });
    await signIn('081200000003', 'Kelvora123');
    expect(await backend.control(`requests?path=${Endpoints.IS_HAVE_PIN}`)).toHaveLength(2);
  });
});
