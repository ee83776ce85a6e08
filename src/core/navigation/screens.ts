type Row = {
  /** The name that it has on the stack. */
  screen: string;
  /** May be seen while the app is locked: by all, or only while nobody is signed in. The others wait for the PIN. */
  open?: true | 'guests';
  /** Only shows what there is: it is drawn out of sight while the server is asked whether it may open. */
  ahead?: true;
  /** A name without a screen, which nothing can open: RouterDirector doesn't take it. */
  empty?: true;
};

/** Every screen of the app, under the constant that opens it. What a screen is opened with stands in ScreenParams. */
export const screens = {
  // The app itself
  WELCOME_PAGE: { screen: 'WelcomePage', open: true },
  USERS_PAGE: { screen: 'usersPage', open: true },
  VALIDATION_PIN: { screen: 'ValidationPin' },
  VALIDATION_PASSWORD: { screen: 'ValidationPasswordIdle', open: true },
  VALIDATION_OTP: { screen: 'ValidationOTP', open: true, empty: true },
  IDLE_PIN: { screen: 'ValidationPinIdle', open: true },
  IDLE_PIN_V2: { screen: 'ValidationPinIdleV2', open: true, empty: true },

  // Sign-in, sign-up, account and help
  SIGN_IN: { screen: 'Login', open: true },
  SIGN_UP: { screen: 'SignUp', open: true },
  FORGOT_PASSWORD: { screen: 'ForgotPassword', open: true },
  FORGOT_PASSWORD_NO_LOGIN: { screen: 'ForgotPasswordNoLogin', open: true },
  CHANGE_PASSWORD: { screen: 'ChangePassword' },
  CHANGE_EMAIL: { screen: 'ChangeEmail' },
  CHANGE_PIN: { screen: 'ChangePin' },
  CREATE_PIN: { screen: 'CreatePin', open: true },
  FORGOT_PIN: { screen: 'ForgotPin', open: true },
  FORGOT_PIN_NO_LOGIN: { screen: 'forgotPinNoLogin', open: true },
  PROFILE: { screen: 'Profile', ahead: true },
  HELP_SUPPORT: { screen: 'HelpSupport', open: true, ahead: true },
  CHAT: { screen: 'Chat', ahead: true },
  CHAT_DETAIL: { screen: 'ChatDetail' },
  NOTIFICATION: { screen: 'Notification' },
  OTP_SERVICE_PAGE: { screen: 'OtpPage', open: true },
  MY_ACCOUNT: { screen: 'MyAccount' },
  MY_ACCOUNT_NO_LOGIN: { screen: 'MyAccountNoLogin', open: true },
  SIGN_UP_BORROWER_PROFILE_PICTURE: { screen: 'SignUpBorrowerProfilePicture', open: true },
  SIGN_UP_BORROWER_PHONE: { screen: 'SignUpBorrowerPhone', open: true },
  SIGN_UP_BORROWER_EMAIL: { screen: 'SignUpBorrowerEmail', open: true },
  SIGN_UP_BORROWER_PASSWORD: { screen: 'SignUpBorrowerPassword', open: true },
  SIGN_UP_BORROWER_NAME_IDCARD: { screen: 'SignupBorrowerNameIdCard', open: true },
  SIGN_UP_BORROWER_OTP: { screen: 'SignUpBorrowerOTP', open: true },

  // Homes and product menu
  DASHBOARD_BORROWER: { screen: 'DashboardBorrower' },
  DASHBOARD_BORROWER_NO_LOGIN: { screen: 'DashboardBorrowerNoLogin', open: true },
  DASHBOARD_NAVIGATOR: { screen: 'DashboardNavigator', ahead: true },
  DASHBOARD_NAVIGATOR_NO_LOGIN: { screen: 'DashboardNavigatorNoLogin', open: true },
  NO_LOGIN_PAGE: { screen: 'NoLoginPage', open: true },

  // Camera, ID-card recognition and document photos
  UTILS_CAMERA: { screen: 'Camera', open: true },
  CAMERA_NOT_ALLOWED: { screen: 'CameraNotAllowed', open: true },
  UTILS_CAMERA_ACTION_BASE64: { screen: 'CameraActionBase64' },
  PERSONAL_PHOTOS_NAVIGATOR: { screen: 'personalPhotoNavigator' },
  PERSONAL_PHOTOS_WITH_TEXT_INPUT: { screen: 'personalPhotoWithText' },
  PERSONAL_PHOTOS_MULTIPLE_INPUT: { screen: 'personalPhotoMultipleInput', empty: true },
  PERSONAL_PHOTOS_INPUT: { screen: 'personalPhotoMultipleInputV2' },
  PERSONAL_WEB_PDF_VIEWER: { screen: 'personalWebPDFViewer' },
  KTP_RECOGNITION: { screen: 'KTPRecognition' },
  TEXT_SHOW: { screen: 'TextShow' },
  BORROWER_DATA_PERSONAL_KTP_OCR: { screen: 'KTPOCRRegistration' },
  CAMERAV2: { screen: 'CameraV2', open: true },
  CAMERAV2_PREVIEW: { screen: 'CameraV2Preview', open: true },
  KTP_RECOGNITION_V2: { screen: 'KTPRecognitionV2' },
  BORROWER_DATA_PERSONAL_KTP_OCR_V2: { screen: 'KTPOCRRegistrationV2' },

  // Registration checklist and data forms
  REGISTRATION_BORROWER_NAVIGATOR: { screen: 'registrationNavigator' },
  CREATE_PLAFON: { screen: 'CreatePlafon' },
  CREATE_PLAFON_RESULT: { screen: 'CreatePlafonResult' },
  BORROWER_DATA_PERSONAL_1: { screen: 'DataPersonal1' },
  BORROWER_DATA_PERSONAL_2: { screen: 'DataPersonal2' },
  BORROWER_DATA_PERSONAL_3: { screen: 'DataPersonal3' },
  BORROWER_PEDAGANG_PULSA_DATA_BUSINESS_1: { screen: 'DataBusiness1' },
  BORROWER_PEDAGANG_PULSA_DATA_KERABAT_1: { screen: 'DataFamily1' },
  BORROWER_DATA_KERABAT_ADD_LIST: { screen: 'dataKerabatAddList' },
  REGISTRATION_PHOTOS_UPLOAD: { screen: 'registrationPhotosUpload' },
  BORROWER_DATA_BANK: { screen: 'dataBank' },
  BORROWER_DATA_UPL_BANK: { screen: 'dataBankUPL' },
  BORROWER_DATA_ALAMAT_DOMISILI: { screen: 'OnBoardingBorrowerDataAlamat' },

  // Loan applications and credit limits
  CREATE_LOAN: { screen: 'CreateLoan' },
  CREATE_LOAN_RESULT: { screen: 'CreateLoanResult' },
  CREATE_LOAN_NO_LOGIN: { screen: 'CreateLoanNoLogin', open: true },
  CREATE_LOAN_UPL: { screen: 'CreateLoanUPL' },
  CREATE_LOAN_UPL_NO_LOGIN: { screen: 'CreateLoanUPLNoLogin', open: true },
  CREATE_LOAN_UPL_REAL: { screen: 'CreateLoanUPLREAL' },
  BORROWER_UPL_CONFIRMATION: { screen: 'CreateLoanUPLConfirmation' },
  BORROWER_PAGU_PINJAMAN_FOTO: { screen: 'PaguUploadFoto' },
  BORROWER_PAGU_PINJAMAN_DATA_1: { screen: 'PaguPinjamanData1' },
  BORROWER_PAGU_PINJAMAN_DATA_2: { screen: 'PaguPinjamanData2' },
  BORROWER_PAGU_PINJAMAN_CONFIRMATION: { screen: 'PaguConfirmation' },
  UPGRADE_PAGU_NAVIGATOR_UPL: { screen: 'upgradePaguNavigatorUPL' },
  UPGRADE_PAGU_UPL_HOME: { screen: 'upgradePaguUPLHome' },
  UPGRADE_PAGU_REVIEW_DATA_BANK: { screen: 'reviewDataBank' },
  UPGRADE_PAGU_REVIEW_DATA_FOTO: { screen: 'reviewDataFoto' },
  UPGRADE_PAGU_REVIEW_DATA_INFORMASI_PRIBADI: { screen: 'reviewDataInformasiPribadi' },
  UPGRADE_PAGU_REVIEW_KONTAK_KELUARGA: { screen: 'reviewDataKontakKeluarga' },
  UPGRADE_PAGU_REVIEW_PEKERJAAN: { screen: 'reviewDataPekerjaan' },
  UPGRADE_PAGU_REVIEW_PRIBADI: { screen: 'reviewDataPribadi' },
  UPGRADE_PAGU_REVIEW_MULTIPLE_PHOTOS: { screen: 'reviewDataMultiplePhotos' },

  // Repayment, withdrawal and history
  HOW_TO_PAY_LIST_LOAN: { screen: 'HowToPayListLoan', open: 'guests' },
  HOW_TO_PAY_NAVIGATOR: { screen: 'HowToPayNavigator', empty: true },
  HOW_TO_PAY_BANK_OPTION: { screen: 'HowToPayBankOption' },
  LOAN_ACTIVE_NAVIGATOR: { screen: 'LoanActiveNavigator', empty: true },
  LOAN_ACTIVE_LIST: { screen: 'LoanActiveList' },
  LOAN_PAYMENT_HISTORY: { screen: 'PaymentHistory' },
  LOAN_PAYMENT_HISTORY_FILTER: { screen: 'PaymentHistoryFilter' },
  BORROWER_WITHDRAW_VA_1: { screen: 'borrower_withdraw_va_1' },
  BORROWER_WITHDRAW_VA_2: { screen: 'borrower_withdraw_va_2' },
  BORROWER_WITHDRAW_VA_3: { screen: 'borrower_withdraw_va_3' },
  BORROWER_WITHDRAW_VA_NAVIGATOR: { screen: 'borrower_withdraw_va_navigator' },
  BORROWER_WITHDRAW_LIST_VA: { screen: 'borrower_withdraw_list_va' },
  BANK_TRANSFER: { screen: 'BankTransfer' },
  INTERNET_BANKING: { screen: 'InternetBanking' },
  MOBILE_BANKING: { screen: 'MobileBanking' },
  TELLER: { screen: 'Teller' },

  // Cash-loan data forms
  BORROWER_UPL_DATA_PERSONAL_ZIPCODE: { screen: 'DataPersonalUplZipCode' },
  BORROWER_DATA_EMPLOYEE_1: { screen: 'upl_data_employee_1' },
  BORROWER_DATA_EMPLOYEE_2: { screen: 'upl_data_employee_2' },
  BORROWER_DATA_EMPLOYEE_3: { screen: 'upl_data_employee_3' },
  BORROWER_DATA_EMPLOYEE_4: { screen: 'upl_data_employee_4', empty: true },
  BORROWER_UPL_DATA_PERSONAL_1: { screen: 'dataPersonalUPL1' },
  BORROWER_UPL_DATA_PERSONAL_2: { screen: 'dataPersonalUPL2' },
  BORROWER_UPL_DATA_PERSONAL_3: { screen: 'dataPersonalUPL3' },
  UPL_DATA_PERSONAL: { screen: 'UplDataPersonal' },
  UPL_DATA_PERSONAL_INFORMATION: { screen: 'UplDataPersonalInformation' },
  UPL_DATA_JOB: { screen: 'UplDataJob' },
  UPL_DATA_BANK: { screen: 'UplDataBank' },
  UPL_DATA_CONTACTS: { screen: 'UplDataContacts' },
  UPL_DATA_PHOTOS: { screen: 'UplDataPhotos' },

  // Prepaid purchases
  PURCHASE_PREPAID: { screen: 'PurchasePrepaid' },
  PURCHASE_PREPAID_PLN: { screen: 'PurchasePrepaidPLN' },
  PURCHASE_PREPAID_PULSA: { screen: 'PurchasePrepaidPulsa' },
  PURCHASE_PREPAID_EMONEY: { screen: 'PurchasePrepaidEmoney', open: 'guests' },
  PURCHASE_PREPAID_HISTORY: { screen: 'PurchasePrepaidHistory' },
  PURCHASE_PREPAID_HISTORY_DETAIL: { screen: 'PurchasePrepaidHistoryDetail' },
  LIST_FAVORITE: { screen: 'ListFavorite' },
  LIST_FAVORITE_PLN: { screen: 'ListFavoritePLN' },
  NOTIF_PREPAID: { screen: 'notifPrepaid' },
  FAVORITE_CARD_PREPAID: { screen: 'favoriteCardNumber' },
  PURCHASE_PREPAID_NO_LOGIN: { screen: 'PurchasePrepaidNoLogin', open: true },
  PURCHASE_PREPAID_PLN_NO_LOGIN: { screen: 'PurchasePrepaidPLNNoLogin', open: true },
  PURCHASE_PREPAID_PULSA_NO_LOGIN: { screen: 'PurchasePrepaidPulsaNoLogin', open: true },
  PURCHASE_SUMMARY_EMONEY: { screen: 'PurchaseSummaryEmoney' },

  // Paylater
  DISCLAIMER_PAYLATER: { screen: 'Disclaimer', open: 'guests' },
  PAYLATER_REGISTRATION_NAVIGATOR: { screen: 'RegistrationNavigatorPaylater' },
  PAYLATER_PERSONAL_PHOTO_NAVIGATOR: { screen: 'DataPersonalPhotoPaylatorNavigator' },
  PHOTO_UPLOAD_PAYLATER: { screen: 'PhotoUploadPaylater' },
  DATA_CREDIT_CARD: { screen: 'DataCreditCard' },
  CREATE_LOAN_PAYLATER: { screen: 'CreateloanPaylater' },
  BORROWER_PAYLATER_DATA_PERSONAL_PHOTO_UPLOAD: { screen: 'PaylaterDataPersonalPhotoUpload' },
  BORROWER_PAYLATER_DATA_PERSONAL_1: { screen: 'PaylaterDataPersonal1' },
  BORROWER_PAYLATER_DATA_PERSONAL_2: { screen: 'PaylaterDataPersonal2' },
  BORROWER_PAYLATER_DATA_PERSONAL_3: { screen: 'PaylaterDataPersonal3' },
  PAYLATER_DATA_ALAMAT_DOMISILI: { screen: 'PaylaterDataAlamatDomisili' },
  PAYLATER_DATA_EMPLOYEE_PHOTO_UPLOAD: { screen: 'PaylaterDataEmployeePhotoUpload' },
  PAYLATER_DATA_EMPLOYEE_1: { screen: 'PaylaterDataEmployee1' },
  PAYLATER_DATA_EMPLOYEE_2: { screen: 'PaylaterDataEmployee2' },
  PAYLATER_DATA_EMPLOYEE_3: { screen: 'PaylaterDataEmployee3' },
  PAYLATER_DATA_BANK: { screen: 'PaylaterDataBank' },
  PAYLATER_DATA_FAMILY: { screen: 'PaylaterDataFamily' },
  PAYLATER_ADD_DATA_FAMILY: { screen: 'PaylaterAddDataFamily' },
  PAYLATER_PERSONAL_PHOTOS_INPUT: { screen: 'PaylaterPersonalPhotosInput' },
  PAYLATER_PERSONAL_PHOTOS_WITH_TEXT_INPUT: { screen: 'PaylaterPersonalPhotoWithText' },
  PAYLATER_PERSONAL_WEB_PDF_VIEWER: { screen: 'PaylaterPersonalWebPDFViewer' },
  CAMERA_64_PAYLATER: { screen: 'Camera64Paylater' },

  // Agriculture and livestock loans
  AGRICULTURE_REGISTRATION_NAVIGATOR: { screen: 'RegistrationNavigatorAgriculture' },
  AGRICULTURE_CREATE_LOAN: { screen: 'CreateLoanAgriculture' },
  AGRICULTURE_CREATE_LOAN_NO_LOGIN: { screen: 'CreateLoanAgricultureNoLogin', open: true },
  AGRICULTURE_CREATE_LOAN_RESULT: { screen: 'CreateLoanResultAgriculture' },
  AGRICULTURE_PHOTOS_NAVIGATOR: { screen: 'DataPhotosNavigatorAgriculture' },
  AGRICULTURE_DATA_BANK: { screen: 'DataBankAgriculture' },
  AGRICULTURE_DATA_BUSINESS: { screen: 'DataBusinessAgriculture' },
  AGRICULTURE_DATA_ADD_FAMILY: { screen: 'DataAddFamilyAgriculture' },
  AGRICULTURE_DATA_FAMILY: { screen: 'DataFamilyAgriculture' },
  AGRICULTURE_DATA_PERSONAL_1: { screen: 'DataPersonalAgriculture1' },
  AGRICULTURE_DATA_PERSONAL_2: { screen: 'DataPersonalAgriculture2' },
  AGRICULTURE_DATA_PERSONAL_3: { screen: 'DataPersonalAgriculture3' },
  // Twins that nothing opens: their constants have the values of the plain ones.
  AGRICULTURE_REGISTRATION_NAVIGATOR_PAYLATER: { screen: 'RegistrationNavigatorAgriculturePaylater' },
  AGRICULTURE_CREATE_LOAN_PAYLATER: { screen: 'CreateLoanAgriculturePaylater' },
  AGRICULTURE_CREATE_LOAN_NO_LOGIN_PAYLATER: { screen: 'CreateLoanAgricultureNoLoginPaylater', open: true },
  AGRICULTURE_CREATE_LOAN_RESULT_PAYLATER: { screen: 'CreateLoanResultAgriculturePaylater' },
  AGRICULTURE_PHOTOS_NAVIGATOR_PAYLATER: { screen: 'DataPhotosNavigatorAgriculturePaylater' },
  AGRICULTURE_DATA_BANK_PAYLATER: { screen: 'DataBankAgriculturePaylater' },
  AGRICULTURE_DATA_BUSINESS_PAYLATER: { screen: 'DataBusinessAgriculturePaylater' },
  AGRICULTURE_DATA_ADD_FAMILY_PAYLATER: { screen: 'DataAddFamilyAgriculturePaylater' },
  AGRICULTURE_DATA_FAMILY_PAYLATER: { screen: 'DataFamilyAgriculturePaylater' },
  AGRICULTURE_DATA_PERSONAL_1_PAYLATER: { screen: 'DataPersonalAgriculture1Paylater' },
  AGRICULTURE_DATA_PERSONAL_2_PAYLATER: { screen: 'DataPersonalAgriculture2Paylater' },
  AGRICULTURE_DATA_PERSONAL_3_PAYLATER: { screen: 'DataPersonalAgriculture3Paylater' },
  PETERNAK_REGISTRATION_NAVIGATOR: { screen: 'RegistrationNavigatorPeternak' },
  PETERNAK_PHOTOS_NAVIGATOR: { screen: 'DataPhotoNavigatorPeternak' },
  PETERNAK_DATA_PERSONAL_1: { screen: 'DataPersonalPeternak1' },
  PETERNAK_DATA_PERSONAL_2: { screen: 'DataPersonalPeternak2' },
  PETERNAK_DATA_PERSONAL_3: { screen: 'DataPersonalPeternak3' },
  PETERNAK_DATA_BUSINESS: { screen: 'DataBusinessPeternak' },
  PETERNAK_DATA_FAMILY: { screen: 'DataFamilyPeternak' },
  PETERNAK_DATA_BANK: { screen: 'DataBankPeternak' },
  PETERNAK_DATA_ADD_FAMILY: { screen: 'DataAddFamilyPeternak' },
  PETERNAK_CREATE_LOAN: { screen: 'CreateLoanPeternak' },
  PETERNAK_CREATE_LOAN_RESULT: { screen: 'CreateLoanResultPeternak' },

  // Partner programmes
  REGISTER_BANK_PRAVENKO: { screen: 'BankPravenkoRegistration', open: 'guests' },
  HOME_BANK_PRAVENKO: { screen: 'BankPravenkoHome', open: 'guests' },
  OMBREVIX_PENGAJUAN_PLAFON: { screen: 'OmbrevixCreatePlafon', empty: true },
  OMBREVIX_PENGAJUAN_PLAFON_RESULT: { screen: 'OmbrevixCreatePlafonResult' },
  OMBREVIX_DATA_BANK: { screen: 'OmbrevixDataBank' },
  OMBREVIX_DATA_PERSONAL_1: { screen: 'OmbrevixDataPersonal1' },
  OMBREVIX_DATA_PERSONAL_2: { screen: 'OmbrevixDataPersonal2' },
  OMBREVIX_DATA_PERSONAL_3: { screen: 'OmbrevixDataPersonal3' },
  OMBREVIX_DATA_FAMILY_1: { screen: 'OmbrevixDataFamily1' },
  OMBREVIX_DATA_FAMILY_ADD_LIST: { screen: 'OmbrevixDataFamilyAddList' },
  OMBREVIX_REGISTRATION_NAVIGATOR: { screen: 'OmbrevixRegistrationNavigator' },
  OMBREVIX_CREATE_LOAN: { screen: 'OmbrevixCreateLoan' },
  OMBREVIX_DISCLAIMER: { screen: 'OmbrevixDisclaimer' },

  // Web views, notices and information pages
  CONFIRMATION: { screen: 'Confirmation', open: true },
  WEBVIEW_PAGE: { screen: 'WebviewPage', open: true },
  WEBVIEW_CREDIT_CARD: { screen: 'WebviewCreditCard', open: true },
  WEBVIEW_PRAVENKO: { screen: 'WebviewPravenko', open: true },
  WEBVIEW_PRAVENKO_BANK: { screen: 'WebviewTNCBank', open: true },
  WEBVIEW_FAQ: { screen: 'WebviewFAQ', open: true },
  WEBVIEW_TNC: { screen: 'WebviewTNC', open: true },
  WEBVIEW_PRIVACY_POLICY: { screen: 'WebviewPrivacyPolicy', open: true },
  WEBVIEW_PRAVENKO_ASURANSI_MOBIL: { screen: 'WebviewAsuransiMobil', open: true },
  WEBVIEW_PRAVENKO_ASURANSI_TRAVEL: { screen: 'WebviewAsuransiTravel', open: true },
  WEBVIEW_BANNER: { screen: 'WebviewBanner', open: true },
  NOTIFICATION_WARNING: { screen: 'NotificationError', open: true },
  NOTIFICATION_INFO: { screen: 'NotificationInfo', open: true },
  NOTIFICATION_SUCCESS: { screen: 'NotificationSuccess', open: true },
  NOTIFICATION_UNDERCONSTRUCTION: { screen: 'NotificationUnderConstruction', open: true },
  ATTENTION: { screen: 'Attention', open: true },
  WHATISPIN: { screen: 'WhatIsPin', open: true },
} as const satisfies Record<string, Row>;

export type ScreenConstant = keyof typeof screens;
/** What RouterDirector opens. */
export type Destination = {
  [C in ScreenConstant]: (typeof screens)[C] extends { empty: true } ? never : C;
}[ScreenConstant];
export type RouteOf<C extends ScreenConstant> = (typeof screens)[C]['screen'];
export type RouteName = RouteOf<ScreenConstant>;

/** The same rows by the name on the stack. */
export const routes = Object.fromEntries(Object.values(screens).map(row => [row.screen, row])) as Record<
  RouteName,
  Row
>;
