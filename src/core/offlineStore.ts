import { offlineEncryptor } from './cryptoHelpers';
import type { OfflineStoreKey } from './offlineStoreKeys';

export { OfflineStoreKeys } from './offlineStoreKeys';

/** Keeps a store for the time without a connection. Nobody needs to wait for it. */
export function saveToOffline(key: OfflineStoreKey, store: object) {
  return offlineEncryptor(key, store).catch(() => {});
}
