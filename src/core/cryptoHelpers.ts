import { randomBytes } from '../platform/device/randomBytes';
import { deviceSecret } from '../platform/storage/deviceSecret';
import { encodeLegacy, NONCE_LENGTH, open, seal, sha } from './cipher';
import { settings } from './settings';
import { keep, read, type StoredName } from './storage';
import { keyStore } from './stores/keyStore';
import { loginStore } from './stores/loginStore';

const DEVICE_KEY = 'deviceKey';

async function readOrMakeDeviceKey() {
  // A failed read must not end in a new key: it would make everything stored so far unreadable.
  const kept = await deviceSecret.get(DEVICE_KEY);
  if (kept) return kept;
  const made = Array.from(randomBytes(32), byte => byte.toString(16).padStart(2, '0')).join('');
  await deviceSecret.set(DEVICE_KEY, made);
  return made;
}

let starting: Promise<void> | undefined;

/** Fills the keys of `keyStore`. Later calls wait for the first; one after a failure tries again. */
export function initKeySession() {
  keyStore.longKey = settings.longKey;
  starting ??= readOrMakeDeviceKey()
    .then(key => {
      keyStore.key = key;
    })
    .catch(error => {
      starting = undefined;
      report('The device key', error);
    });
  return starting;
}

/** Tells what went wrong, never the text or the key. */
function report(what: string, error: unknown) {
  console.warn(`${what} failed:`, error instanceof Error ? error.message : 'unknown error');
}

async function deviceKey() {
  if (!keyStore.key) await initKeySession();
  return keyStore.key;
}

/** The enciphered text, or "" when that fails, as it does under an empty key. Without a key: the device's own. */
export async function encrypt(text: string | null | undefined, key?: string | null) {
  if (!text) return '';
  try {
    return seal(text, key ?? (await deviceKey()), randomBytes(NONCE_LENGTH));
  } catch (error) {
    report('Enciphering', error);
    return '';
  }
}

/** The plain text, or "" when the key is another one or the text was changed. Without a key: the device's own. */
export async function decrypt(text: string | null | undefined, key?: string | null) {
  if (!text) return '';
  try {
    return open(text, key ?? (await deviceKey()));
  } catch (error) {
    report('Deciphering', error);
    return '';
  }
}

export const shaGenerator = async (text: string) => sha(text);

/** The character cipher that the back end demands for passwords and PINs inside request data. */
export async function encryptOld(text: string, key?: string | null) {
  try {
    return encodeLegacy(text, key ?? settings.legacyCipherKey);
  } catch (error) {
    report('The character cipher', error);
    return '';
  }
}

/** Keeps an object, enciphered with the device key. When the storage is full the app goes on without it. */
export async function offlineEncryptor(storageKey: StoredName, object: object) {
  const owner = loginStore.telephone;
  const sealed = await encrypt(JSON.stringify(object));
  // Who has signed out meanwhile leaves nothing behind.
  if (owner && owner !== loginStore.telephone) return;
  if (sealed) await keep(storageKey, sealed);
}

/** What `offlineEncryptor` kept, or nothing when it is missing or can't be read. */
export async function offlineDecryptor(storageKey: StoredName): Promise<Record<string, unknown> | undefined> {
  try {
    const sealed = await read(storageKey);
    if (typeof sealed !== 'string') return undefined;
    const object: unknown = JSON.parse(await decrypt(sealed));
    return typeof object === 'object' && object ? (object as Record<string, unknown>) : undefined;
  } catch {
    return undefined;
  }
}
