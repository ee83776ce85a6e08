import * as SecureStore from 'expo-secure-store';
import type { DeviceSecret } from '../abilities';

// Readable by background tasks after the first unlock, and never moved to another phone.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** Keychain or keystore. Keys hold letters, digits, ".", "-" and "_" only. */
export const deviceSecret: DeviceSecret = {
  get: key => SecureStore.getItemAsync(key, options),
  set: (key, text) => SecureStore.setItemAsync(key, text, options),
  remove: key => SecureStore.deleteItemAsync(key, options),
};
