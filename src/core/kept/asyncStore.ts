import { tell } from '../dialogs';
import { forget, keep, read, type StoredName } from '../storage';

// The storage by the names that other teams use, for texts alone. The app itself takes core/storage.

const told = (what: string) => (error: unknown) => tell(`on ERROR catch ${what} Data: ${error}`);
const asText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

/** null when the key is missing, nothing after a failure. */
export const AsyncStoreGetItem = async (key: StoredName) => {
  const value = await read(key, told('Get'));
  return value === null ? null : asText(value);
};
export const AsyncStoreSetItem = (key: StoredName, value: string) => keep(key, value, told('Store'));
export const AsyncStoreRemoveItem = (key: StoredName) => forget(key, told('Remove'));

/** "" when there is nothing, or it can't be read. */
export const AsyncStoreGetItemSilent = async (key: StoredName) => asText((await read(key)) ?? '');
/** An empty value (also 0 and false) stores nothing: the old one stays. */
export const AsyncStoreSetItemSilent = async (key: StoredName, value: unknown) =>
  key && value ? keep(key, String(value)) : '';
export const AsyncStoreSetItemBanner = (key: StoredName, value: string) => keep(key, value);
export const AsyncStoreRemoveItemSilent = (key: StoredName) => forget(key);
