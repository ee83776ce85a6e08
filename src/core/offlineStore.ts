import { runInAction } from 'mobx';
import { offlineDecryptor, offlineEncryptor } from './cryptoHelpers';
import type { OfflineStoreKey } from './offlineStoreKeys';

export { OfflineStoreKeys } from './offlineStoreKeys';

/** Keeps a store for the time without a connection. Nobody needs to wait for it. */
export function saveToOffline(key: OfflineStoreKey, store: object) {
  return offlineEncryptor(key, store).catch(() => {});
}

/** Copies each kept store onto its target; `done` runs once for each that there was. */
export async function loadFromOffline(keys: OfflineStoreKey[], targets: object[], done?: () => void) {
  await Promise.all(
    keys.map(async (key, i) => {
      const [kept, target] = [await offlineDecryptor(key), targets[i]];
      if (!kept || !target) return;
      runInAction(() => Object.assign(target, kept));
      done?.();
    }),
  );
}
