import { AppConstants } from './appConstants';
import { OfflineStoreKeys } from './offlineStoreKeys';

/** The ID card's last reviewed values; each key is "OCR" and the field's name. */
export const OcrCacheKeys = [
  'OCRidFotoKtp',
  'OCRnik',
  'OCRname',
  'OCRlocationBirthDate',
  'OCRbirthDate',
  'OCRbirthDateMilis',
  'OCRbirthDateV2',
  'OCRgender',
  'OCRbloodType',
  'OCRaddress',
  'OCRrt',
  'OCRrw',
  'OCRprovince',
  'OCRcity',
  'OCRvillage',
  'OCRzipCode',
  'OCRsubDistrict',
  'OCRreligion',
  'OCRstatusPerkawinan',
  'OCRoccupation',
  'OCRnationality',
  'OCRvalidIdCard',
] as const;

/**
 * Files that may hold papers or pictures of the person: opened documents, pictures of push messages, and what an
 * interrupted write or download has left. The session file is the session's own concern.
 */
export const PERSONAL_FILES = /^(download-|shown-|icon-|bigPict-)|\.part$/;

/** Every key of the key-value store that may hold data of the person, also of screens that were never opened. */
export const PERSONAL_KEYS: readonly string[] = [
  ...Object.values(OfflineStoreKeys),
  ...OcrCacheKeys,
  AppConstants.SIGNUP_BORROWER,
  AppConstants.DATA_PERSONAL,
  AppConstants.DATA_USAHA,
  AppConstants.DATA_KERABAT,
  AppConstants.DATA_EMPLOYMENT,
  AppConstants.DATA_PHOTOS_UPL,
  'firstInstallDashboard',
  'firstOpenUPL',
  'deviceNotBound',
  'userPass',
  'pushTokenChanged',
];
