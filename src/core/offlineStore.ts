import { offlineDecryptor, offlineEncryptor } from './cryptoHelpers';
import type { OfflineStoreKey } from './offlineStoreKeys';
import { loginStore } from './stores/loginStore';

export { OfflineStoreKeys } from './offlineStoreKeys';

/** Keeps a store for the time without a connection. Nobody needs to wait for it. */
export function saveToOffline(key: OfflineStoreKey, store: object) {
  return offlineEncryptor(key, store).catch(() => {});
}

/** What was kept under a key, unless it bears another person's number. */
export async function loadFromOffline(key: OfflineStoreKey): Promise<Record<string, unknown> | undefined> {
  const kept = await offlineDecryptor(key);
  const isOurs = kept?.telephone === undefined || kept.telephone === loginStore.telephone;
  return isOurs ? kept : undefined;
}
