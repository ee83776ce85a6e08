import { open } from '../core/cipher';
import { encrypt } from '../core/cryptoHelpers';
import { settings } from '../core/settings';
import { notificationStore } from '../core/stores/notificationStore';

export type CipherKey = 'long' | 'push';

const secretOf = (cipher: CipherKey) => (cipher === 'long' ? settings.longKey : notificationStore.FCMtoken);

/** Cipher text on one line, as it travels in bodies and links. Rejects rather than to give a text that no key closed. */
export async function encipher(text: string, cipher: CipherKey): Promise<string> {
  const enciphered = await encrypt(text, secretOf(cipher));
  if (!enciphered) throw new Error(`Nothing can be enciphered without the ${cipher} key`);
  return enciphered.replace(/[\r\n]/g, '');
}

function decipher(text: string, cipher: CipherKey): string | undefined {
  try {
    return open(text, secretOf(cipher));
  } catch {
    return undefined;
  }
}

/** Reads `callback.data`: some clients' comes enciphered; a plain client's may, and is then under the long key. */
export function readData(cipher: CipherKey | undefined, data: unknown): { value: unknown; unreadable?: boolean } {
  if (typeof data !== 'string' || data === '') return { value: data ?? undefined };
  const text = decipher(data, cipher ?? 'long');
  if (text === undefined) return cipher ? { value: undefined, unreadable: true } : { value: data };
  try {
    return { value: JSON.parse(text) };
  } catch {
    return { value: text };
  }
}
