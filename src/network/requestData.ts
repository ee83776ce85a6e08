import { decrypt, encrypt } from '../core/cryptoHelpers';
import { keyStore } from '../core/stores/keyStore';
import { notificationStore } from '../core/stores/notificationStore';

export type CipherKey = 'long' | 'push';

const keyOf = (cipher: CipherKey) => (cipher === 'long' ? keyStore.longKey : notificationStore.FCMtoken);

/** Cipher text on one line, as it travels in bodies and links. Fails rather than to send anything unciphered. */
export async function encipher(text: string, cipher: CipherKey): Promise<string> {
  const key = keyOf(cipher);
  const enciphered = key && (await encrypt(text, key));
  if (!enciphered) throw new Error(`Nothing can be enciphered without the ${cipher} key`);
  return enciphered.replace(/[\r\n]/g, '');
}

/** Reads `callback.data`: some clients' comes enciphered; a plain client's may, and is then under the long key. */
export async function readData(
  cipher: CipherKey | undefined,
  data: unknown,
): Promise<{ value: unknown; unreadable?: boolean }> {
  if (typeof data !== 'string' || data === '') return { value: data ?? undefined };
  const key = keyOf(cipher ?? 'long');
  const text = key && (await decrypt(data, key));
  if (!text) return cipher ? { value: undefined, unreadable: true } : { value: data };
  try {
    return { value: JSON.parse(text) };
  } catch {
    return { value: text };
  }
}
