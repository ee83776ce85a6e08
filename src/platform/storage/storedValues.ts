/**
 * Everything that the app keeps in the phone's key-value store, and whose it is: a sign-out removes what is the
 * person's, also of screens that were never opened. A name that isn't here doesn't compile.
 */
export const storedValues = {
  // Whole stores, enciphered, for the time without a connection
  CREATE_LOAN_NAVIGATOR_CONST: 'person',
  HELP_AND_SUPPORT_STORE_CONST: 'person',
  DASHBOARD_STATISTIC_STORE_CONST: 'person',
  USER_INFO_STORE_CONST: 'person',
  ALL_PRODUCT_CODE_CONST: 'person',
  MESSAGE_STORE_CONST: 'person',
  OTP_STORE_CONST: 'person',
  BANNER_STORE_CONST: 'person',

  // Sections under way, and the photo of each
  DATA_PERSONAL: 'person',
  DATA_USAHA: 'person',
  DATA_KERABAT: 'person',
  DATA_EMPLOYMENT: 'person',
  DATA_PHOTOS_UPL: 'person',
  newestPhotos: 'person',

  // The ID card's last reviewed values
  OCRidFotoKtp: 'person',
  OCRnik: 'person',
  OCRname: 'person',
  OCRlocationBirthDate: 'person',
  OCRbirthDate: 'person',
  OCRbirthDateMilis: 'person',
  OCRbirthDateV2: 'person',
  OCRgender: 'person',
  OCRbloodType: 'person',
  OCRaddress: 'person',
  OCRrt: 'person',
  OCRrw: 'person',
  OCRprovince: 'person',
  OCRcity: 'person',
  OCRvillage: 'person',
  OCRzipCode: 'person',
  OCRsubDistrict: 'person',
  OCRreligion: 'person',
  OCRstatusPerkawinan: 'person',
  OCRoccupation: 'person',
  OCRnationality: 'person',
  OCRvalidIdCard: 'person',
  OCRunclear: 'person',
  OCRconfirmed: 'person',

  // The account and its device
  userPass: 'person',
  refusedPassword: 'person',
  NOTIFICATION_MESSAGE: 'person',
  firstInstallDashboard: 'person',
  firstOpenUPL: 'person',
  begunUPL: 'person',
  handedInUPL: 'person',

  // The sign-up under way, of somebody who has no account yet. It goes within the hour, or when anybody comes in.
  SIGNUP_BORROWER: 'phone',

  // The phone
  language: 'phone',
  firstInstall: 'phone',
  acceptTNCandPrivacy: 'phone',
  FCMMtoken: 'phone',
  newestPushToken: 'phone',
  hasPermissionNotif: 'phone',
  NOTIF_RECEIVED: 'phone',
  EL_NOTIF_COUNTER: 'phone',

  // Banners
  saveBannerURL: 'phone',
  saveTotalBannerURL: 'phone',
  saveBannerSlider: 'phone',
  saveTotalBannerSlider: 'phone',
  sliderBannerOrder: 'phone',
  saveBannerSpecifik: 'phone',
  saveTotalBannerSpecifik: 'phone',
  specifikBannerOrder: 'phone',
  saveBannerPopup: 'phone',
  saveTotalBannerPopup: 'phone',
  popupBannerOrder: 'phone',
  saveBanner: 'phone',
  saveTotalBanner: 'phone',
  bannerStatus: 'phone',
  firstInstallApp: 'phone',
  lastBannerChange: 'phone',
  lastBannerCreated: 'phone',
  versionSaved: 'phone',
  popUpTime: 'phone',
  popUpIndex: 'phone',
  currentIndex: 'phone',
  mobilePopUpTime: 'phone',
} as const satisfies Record<string, 'person' | 'phone'>;

/** What was typed and not sent yet, see core/drafts. It goes with the person. */
export type DraftName = `draft/${string}`;
export type StoredName = keyof typeof storedValues | DraftName;
