import { keyValue } from '../platform/storage/keyValue';
import type { StoredName } from '../platform/storage/storedValues';
import { CustomAlert } from './overlays/CustomAlert';

// The phone's key-value store. Take the ones that end in "Silent": when the storage fails, the app goes on as if nothing
// had been kept. The plain ones tell the borrower.

const tell = (what: string) => (error: unknown) => CustomAlert(`on ERROR catch ${what} Data: ${error}`);

/** null when the key is missing, nothing after a failure. */
export const AsyncStoreGetItem = (key: StoredName): Promise<string | null | undefined> =>
  keyValue.get(key).catch(error => {
    tell('Get')(error);
    return undefined;
  });

export const AsyncStoreSetItem = (key: StoredName, value: string) => keyValue.set(key, value).catch(tell('Store'));

export const AsyncStoreRemoveItem = (key: StoredName) => keyValue.remove(key).catch(tell('Remove'));

/** "" when there is nothing, or it can't be read. */
export const AsyncStoreGetItemSilent = async (key: StoredName) =>
  key ? ((await keyValue.get(key).catch(() => '')) ?? '') : '';

/** An empty value (also 0 and false) stores nothing: the old one stays. */
export async function AsyncStoreSetItemSilent(key: StoredName, value: string | number | boolean | null | undefined) {
  if (key && value) await keyValue.set(key, String(value)).catch(() => {});
}

export const AsyncStoreSetItemBanner = (key: StoredName, value: string) => keyValue.set(key, value).catch(() => {});

export const AsyncStoreRemoveItemSilent = (key: StoredName) => keyValue.remove(key).catch(() => {});
