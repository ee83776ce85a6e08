/*
 * Runs the enciphering helpers and `saveToOffline` against the key-value store, with faults put in
 * by spies. The first test expects that no key has been made yet, so it has to stay first; it
 * leaves the key in `keyStore` for those after it. Values go in through `saveToOffline` and are
 * read back with `offlineDecryptor` directly.
 */
import { deviceSecret } from '../platform/storage/deviceSecret';
import { keyValue } from '../platform/storage/keyValue';
import { decrypt, encrypt, initKeySession, offlineDecryptor } from './cryptoHelpers';
import { saveToOffline } from './offlineStore';
import { keyStore } from './stores/keyStore';

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

test('the device key is made once and waited for, and a failed read makes no new one', async () => {
  const read = jest.spyOn(deviceSecret, 'get').mockRejectedValueOnce(new Error('locked'));
  const write = jest.spyOn(deviceSecret, 'set');
  // A failed read doesn't mean that there is no key. Writing a new one here would make everything
  // enciphered under the old one unreadable.
  expect(await encrypt('text')).toBe('');
  expect(write).not.toHaveBeenCalled();
  expect(keyStore.key).toBe('');

  const [sealed] = await Promise.all([encrypt('text'), initKeySession(), initKeySession()]);
  expect(await decrypt(sealed)).toBe('text');
  expect(write).toHaveBeenCalledTimes(1);
  // The rejected read and one more, which the three calls started together share.
  expect(read).toHaveBeenCalledTimes(2);
  expect(keyStore.key).toMatch(/^[0-9a-f]{64}$/);
});

test('a failure gives "", and an empty key enciphers nothing', async () => {
  expect(await encrypt('pin', '')).toBe('');
  expect(await encrypt(null)).toBe('');
  expect(await decrypt('not sealed', 'key')).toBe('');
});

test('a kept store comes back, enciphered in between', async () => {
  await saveToOffline('MESSAGE_STORE_CONST', { list: ['Pesan rahasia'], unread: 2 });
  expect(await keyValue.get('MESSAGE_STORE_CONST')).toMatch(/^"[\w+/=]+"$/);
  expect(await offlineDecryptor('MESSAGE_STORE_CONST')).toEqual({ list: ['Pesan rahasia'], unread: 2 });
  expect(await offlineDecryptor('ALL_PRODUCT_CODE_CONST')).toBeUndefined();
});

// What is kept is a JSON string of ciphertext. The first row isn't JSON, the second is a string
// that can't be deciphered, and the last two are JSON but not strings.
test.each([['half a te'], ['"not sealed"'], ['17'], ['null']])('%s in the storage restores nothing', async stored => {
  await keyValue.set('OTP_STORE_CONST', stored);
  expect(await offlineDecryptor('OTP_STORE_CONST')).toBeUndefined();
});

test('a full storage is no reason to stop', async () => {
  jest.spyOn(keyValue, 'set').mockRejectedValue(new Error('full'));
  await expect(saveToOffline('OTP_STORE_CONST', { data: 1 })).resolves.toBeUndefined();
});
