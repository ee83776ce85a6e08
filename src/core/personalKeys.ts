import { AppConstants } from './appConstants';
import { OfflineStoreKeys } from './offlineStoreKeys';

/** Every key of the key-value store that may hold data of the person, also of screens that were never opened. */
export const PERSONAL_KEYS: readonly string[] = [
  ...Object.values(OfflineStoreKeys),
  AppConstants.SIGNUP_BORROWER,
  AppConstants.DATA_PERSONAL,
  AppConstants.DATA_USAHA,
  AppConstants.DATA_KERABAT,
  AppConstants.DATA_EMPLOYMENT,
  AppConstants.DATA_PHOTOS_UPL,
  'firstInstallDashboard',
  'userPass',
];
