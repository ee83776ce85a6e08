import * as SecureStore from 'expo-secure-store';
import type { DeviceSecret } from '../abilities';
import { timeLimit } from '../timeLimit';

// Readable by background tasks after the first unlock, and never moved to another phone.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

const STORE_TIME = 3000;
const inTime = <T>(work: Promise<T>) => timeLimit(work, STORE_TIME, 'secure store');

/** Keychain or keystore. Keys hold letters, digits, ".", "-" and "_" only. */
export const deviceSecret: DeviceSecret = {
  get: key => inTime(SecureStore.getItemAsync(key, options)),
  set: (key, text) => inTime(SecureStore.setItemAsync(key, text, options)),
  remove: key => inTime(SecureStore.deleteItemAsync(key, options)),
};
