import { offlineDecryptor, offlineEncryptor } from './cryptoHelpers';
import { loginStore } from './stores/loginStore';

/** Keys under which whole stores are kept, enciphered, for the time without a connection. */
export const OfflineStoreKeys = {
  CREATE_LOAN_NAVIGATOR_CONST: 'CREATE_LOAN_NAVIGATOR_CONST',
  HELP_AND_SUPPORT_STORE_CONST: 'HELP_AND_SUPPORT_STORE_CONST',
  DASHBOARD_STATISTIC_STORE_CONST: 'DASHBOARD_STATISTIC_STORE_CONST',
  USER_INFO_STORE_CONST: 'USER_INFO_STORE_CONST',
  ALL_PRODUCT_CODE_CONST: 'ALL_PRODUCT_CODE_CONST',
  MESSAGE_STORE_CONST: 'MESSAGE_STORE_CONST',
  OTP_STORE_CONST: 'OTP_STORE_CONST',
  BANNER_STORE_CONST: 'BANNER_STORE_CONST',
} as const;

type OfflineStoreKey = keyof typeof OfflineStoreKeys;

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
