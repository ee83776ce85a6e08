import { decodeLegacy, sha } from '../cipher';
import { settings } from '../settings';

/** Reads what `encryptOld` wrote; "" when it can't. */
export function decryptOld(text: string, key?: string | null): string {
  try {
    return decodeLegacy(text, key ?? settings.legacyCipherKey);
  } catch {
    return '';
  }
}

export const disgest = sha;
