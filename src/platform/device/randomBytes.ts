import { getRandomBytes } from 'expo-crypto';

/** Random numbers fit for keys and nonces. */
export const randomBytes = (length: number): Uint8Array => getRandomBytes(length);
