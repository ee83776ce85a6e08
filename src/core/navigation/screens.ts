/**
 * Keeps one table of the app's screens and derives the navigation names, types and flags from it.
 * A row ties the constant that callers use to the screen's name on the stack; a flag that is left
 * out means no, so a row with nothing but `screen` waits for the PIN. `screens` lays the areas
 * together under their constants, and `routes` turns the same rows round under the stack names and
 * adds the area of each. Both are built once, when the module loads. The types are read off the
 * table itself, so a new row reaches them too.
 */
type Row = {
  /** The name that it has on the stack. */
  screen: string;
  /** May be seen while the app is locked: by all, or only while nobody is signed in. The others wait for the PIN. */
  open?: true | 'guests';
  /** Only shows what there is: it is drawn out of sight while the server is asked whether it may open. */
  ahead?: true;
  /** Kept by name; nothing opens it. */
  kept?: true;
  /** The screen that is drawn in its place while the cash loan is in progress. */
  ofCashLoan?: string;
};

/**
 * Every screen, under the constant that opens it: `RouterDirector('PROFILE')`. The `index.ts` of each area of
 * `src/screens` exports its own, by their names on the stack, and says what they are opened with.
 */
const areas = {
  // The app itself: start, lock, web views and notices
  shell: {
    WELCOME_PAGE: { screen: 'WelcomePage', open: true },
    USERS_PAGE: { screen: 'usersPage', open: true },
    VALIDATION_PIN: { screen: 'ValidationPin' },
    VALIDATION_PASSWORD: { screen: 'ValidationPasswordIdle', open: true, kept: true },
    IDLE_PIN: { screen: 'ValidationPinIdle', open: true },
    CREATE_LOAN_RESULT: { screen: 'CreateLoanResult' },
    AGRICULTURE_CREATE_LOAN_RESULT: { screen: 'CreateLoanResultAgriculture' },
    PETERNAK_CREATE_LOAN_RESULT: { screen: 'CreateLoanResultPeternak' },
    WEBVIEW_PAGE: { screen: 'WebviewPage', open: true },
    WEBVIEW_CREDIT_CARD: { screen: 'WebviewCreditCard', open: true, kept: true },
    WEBVIEW_PRAVENKO: { screen: 'WebviewPravenko', open: true, kept: true },
    WEBVIEW_PRAVENKO_BANK: { screen: 'WebviewTNCBank', open: true, kept: true },
    WEBVIEW_FAQ: { screen: 'WebviewFAQ', open: true },
    WEBVIEW_TNC: { screen: 'WebviewTNC', open: true },
    WEBVIEW_PRIVACY_POLICY: { screen: 'WebviewPrivacyPolicy', open: true },
    WEBVIEW_PRAVENKO_ASURANSI_MOBIL: { screen: 'WebviewAsuransiMobil', open: true, kept: true },
    WEBVIEW_PRAVENKO_ASURANSI_TRAVEL: { screen: 'WebviewAsuransiTravel', open: true, kept: true },
    WEBVIEW_BANNER: { screen: 'WebviewBanner', open: true },
    NOTIFICATION_WARNING: { screen: 'NotificationError', open: true, kept: true },
    NOTIFICATION_INFO: { screen: 'NotificationInfo', open: true, kept: true },
    NOTIFICATION_SUCCESS: { screen: 'NotificationSuccess', open: true },
    NOTIFICATION_UNDERCONSTRUCTION: { screen: 'NotificationUnderConstruction', open: true, kept: true },
    ATTENTION: { screen: 'Attention', open: true },
    WHATISPIN: { screen: 'WhatIsPin', open: true },
  },
  account: {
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
    NOTIFICATION: { screen: 'Notification', kept: true },
    OTP_SERVICE_PAGE: { screen: 'OtpPage', open: true },
    SIGN_UP_BORROWER_PROFILE_PICTURE: { screen: 'SignUpBorrowerProfilePicture', open: true, kept: true },
    SIGN_UP_BORROWER_PHONE: { screen: 'SignUpBorrowerPhone', open: true, kept: true },
    SIGN_UP_BORROWER_EMAIL: { screen: 'SignUpBorrowerEmail', open: true, kept: true },
    SIGN_UP_BORROWER_PASSWORD: { screen: 'SignUpBorrowerPassword', open: true, kept: true },
    SIGN_UP_BORROWER_NAME_IDCARD: { screen: 'SignupBorrowerNameIdCard', open: true, kept: true },
    SIGN_UP_BORROWER_OTP: { screen: 'SignUpBorrowerOTP', open: true, kept: true },
    CONFIRMATION: { screen: 'Confirmation', open: true, kept: true },
  },
  home: {
    MY_ACCOUNT: { screen: 'MyAccount' },
    MY_ACCOUNT_NO_LOGIN: { screen: 'MyAccountNoLogin', open: true },
    DASHBOARD_BORROWER: { screen: 'DashboardBorrower' },
    DASHBOARD_BORROWER_NO_LOGIN: { screen: 'DashboardBorrowerNoLogin', open: true },
    DASHBOARD_NAVIGATOR: { screen: 'DashboardNavigator', ahead: true },
    DASHBOARD_NAVIGATOR_NO_LOGIN: { screen: 'DashboardNavigatorNoLogin', open: true },
    NO_LOGIN_PAGE: { screen: 'NoLoginPage', open: true },
  },
  camera: {
    UTILS_CAMERA: { screen: 'Camera', open: true },
    CAMERA_NOT_ALLOWED: { screen: 'CameraNotAllowed', open: true, kept: true },
    UTILS_CAMERA_ACTION_BASE64: { screen: 'CameraActionBase64' },
    KTP_RECOGNITION: { screen: 'KTPRecognition' },
    TEXT_SHOW: { screen: 'TextShow', kept: true },
    BORROWER_DATA_PERSONAL_KTP_OCR: { screen: 'KTPOCRRegistration' },
    CAMERAV2: { screen: 'CameraV2', open: true },
    CAMERAV2_PREVIEW: { screen: 'CameraV2Preview', open: true },
    REGISTRATION_PHOTOS_UPLOAD: { screen: 'registrationPhotosUpload' },
  },
  trader: {
    REGISTRATION_BORROWER_NAVIGATOR: { screen: 'registrationNavigator', ofCashLoan: 'registrationNavigatorUPL' },
    CREATE_PLAFON: { screen: 'CreatePlafon' },
    CREATE_PLAFON_RESULT: { screen: 'CreatePlafonResult' },
    BORROWER_DATA_PERSONAL_1: { screen: 'DataPersonal1' },
    BORROWER_DATA_PERSONAL_2: { screen: 'DataPersonal2' },
    BORROWER_DATA_PERSONAL_3: { screen: 'DataPersonal3' },
    BORROWER_PEDAGANG_PULSA_DATA_BUSINESS_1: { screen: 'DataBusiness1' },
    BORROWER_PEDAGANG_PULSA_DATA_KERABAT_1: { screen: 'DataFamily1', ofCashLoan: 'DataFamilyUPL' },
    BORROWER_DATA_KERABAT_ADD_LIST: { screen: 'dataKerabatAddList', ofCashLoan: 'dataKerabatAddListUPL' },
    BORROWER_DATA_BANK: { screen: 'dataBank' },
    BORROWER_DATA_ALAMAT_DOMISILI: { screen: 'OnBoardingBorrowerDataAlamat' },
    CREATE_LOAN: { screen: 'CreateLoan' },
    CREATE_LOAN_NO_LOGIN: { screen: 'CreateLoanNoLogin', open: true },
    BORROWER_PAGU_PINJAMAN_FOTO: { screen: 'PaguUploadFoto' },
    BORROWER_PAGU_PINJAMAN_DATA_1: { screen: 'PaguPinjamanData1' },
    BORROWER_PAGU_PINJAMAN_DATA_2: { screen: 'PaguPinjamanData2' },
    BORROWER_PAGU_PINJAMAN_CONFIRMATION: { screen: 'PaguConfirmation' },
  },
  cashLoan: {
    UPL_REGISTRATION_NAVIGATOR: { screen: 'registrationNavigatorUPL', kept: true },
    UPL_DATA_FAMILY: { screen: 'DataFamilyUPL', kept: true },
    UPL_DATA_ADD_FAMILY: { screen: 'dataKerabatAddListUPL', kept: true },
    BORROWER_DATA_UPL_BANK: { screen: 'dataBankUPL', kept: true },
    CREATE_LOAN_UPL: { screen: 'CreateLoanUPL', kept: true },
    CREATE_LOAN_UPL_NO_LOGIN: { screen: 'CreateLoanUPLNoLogin', open: true },
    CREATE_LOAN_UPL_REAL: { screen: 'CreateLoanUPLREAL' },
    BORROWER_UPL_CONFIRMATION: { screen: 'CreateLoanUPLConfirmation' },
    UPGRADE_PAGU_NAVIGATOR_UPL: { screen: 'upgradePaguNavigatorUPL', kept: true },
    UPGRADE_PAGU_UPL_HOME: { screen: 'upgradePaguUPLHome' },
    UPGRADE_PAGU_REVIEW_DATA_BANK: { screen: 'reviewDataBank', kept: true },
    UPGRADE_PAGU_REVIEW_DATA_FOTO: { screen: 'reviewDataFoto', kept: true },
    UPGRADE_PAGU_REVIEW_DATA_INFORMASI_PRIBADI: { screen: 'reviewDataInformasiPribadi', kept: true },
    UPGRADE_PAGU_REVIEW_KONTAK_KELUARGA: { screen: 'reviewDataKontakKeluarga', kept: true },
    UPGRADE_PAGU_REVIEW_PEKERJAAN: { screen: 'reviewDataPekerjaan', kept: true },
    UPGRADE_PAGU_REVIEW_PRIBADI: { screen: 'reviewDataPribadi', kept: true },
    UPGRADE_PAGU_REVIEW_MULTIPLE_PHOTOS: { screen: 'reviewDataMultiplePhotos', kept: true },
    BORROWER_UPL_DATA_PERSONAL_ZIPCODE: { screen: 'DataPersonalUplZipCode', kept: true },
    BORROWER_DATA_EMPLOYEE_1: { screen: 'upl_data_employee_1', kept: true },
    BORROWER_DATA_EMPLOYEE_2: { screen: 'upl_data_employee_2', kept: true },
    BORROWER_DATA_EMPLOYEE_3: { screen: 'upl_data_employee_3', kept: true },
    BORROWER_UPL_DATA_PERSONAL_1: { screen: 'dataPersonalUPL1', kept: true },
    BORROWER_UPL_DATA_PERSONAL_2: { screen: 'dataPersonalUPL2', kept: true },
    BORROWER_UPL_DATA_PERSONAL_3: { screen: 'dataPersonalUPL3', kept: true },
    UPL_DATA_PERSONAL: { screen: 'UplDataPersonal' },
    UPL_DATA_PERSONAL_INFORMATION: { screen: 'UplDataPersonalInformation' },
    UPL_DATA_JOB: { screen: 'UplDataJob' },
    UPL_DATA_BANK: { screen: 'UplDataBank' },
    UPL_DATA_CONTACTS: { screen: 'UplDataContacts' },
    UPL_DATA_PHOTOS: { screen: 'UplDataPhotos' },
    PERSONAL_PHOTOS_NAVIGATOR: { screen: 'personalPhotoNavigator' },
    PERSONAL_PHOTOS_WITH_TEXT_INPUT: { screen: 'personalPhotoWithText' },
    PERSONAL_PHOTOS_INPUT: { screen: 'personalPhotoMultipleInputV2' },
    PERSONAL_WEB_PDF_VIEWER: { screen: 'personalWebPDFViewer' },
    KTP_RECOGNITION_V2: { screen: 'KTPRecognitionV2' },
    BORROWER_DATA_PERSONAL_KTP_OCR_V2: { screen: 'KTPOCRRegistrationV2' },
  },
  repayment: {
    HOW_TO_PAY_LIST_LOAN: { screen: 'HowToPayListLoan', open: 'guests' },
    HOW_TO_PAY_BANK_OPTION: { screen: 'HowToPayBankOption' },
    LOAN_ACTIVE_LIST: { screen: 'LoanActiveList' },
    LOAN_PAYMENT_HISTORY: { screen: 'PaymentHistory' },
    LOAN_PAYMENT_HISTORY_FILTER: { screen: 'PaymentHistoryFilter' },
    BORROWER_WITHDRAW_VA_1: { screen: 'borrower_withdraw_va_1', kept: true },
    BORROWER_WITHDRAW_VA_2: { screen: 'borrower_withdraw_va_2', kept: true },
    BORROWER_WITHDRAW_VA_3: { screen: 'borrower_withdraw_va_3', kept: true },
    BORROWER_WITHDRAW_VA_NAVIGATOR: { screen: 'borrower_withdraw_va_navigator', kept: true },
    BORROWER_WITHDRAW_LIST_VA: { screen: 'borrower_withdraw_list_va', kept: true },
    BANK_TRANSFER: { screen: 'BankTransfer' },
    INTERNET_BANKING: { screen: 'InternetBanking' },
    MOBILE_BANKING: { screen: 'MobileBanking' },
    TELLER: { screen: 'Teller' },
  },
  prepaid: {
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
  },
  paylater: {
    DISCLAIMER_PAYLATER: { screen: 'Disclaimer', open: 'guests' },
    PAYLATER_REGISTRATION_NAVIGATOR: { screen: 'RegistrationNavigatorPaylater' },
    PAYLATER_PERSONAL_PHOTO_NAVIGATOR: { screen: 'DataPersonalPhotoPaylatorNavigator' },
    PHOTO_UPLOAD_PAYLATER: { screen: 'PhotoUploadPaylater', kept: true },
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
    CAMERA_64_PAYLATER: { screen: 'Camera64Paylater', kept: true },
  },
  // Each farming product has the same screens, which open one another by what follows AGRICULTURE_ or PETERNAK_.
  farming: {
    AGRICULTURE_REGISTRATION_NAVIGATOR: { screen: 'RegistrationNavigatorAgriculture' },
    AGRICULTURE_CREATE_LOAN: { screen: 'CreateLoanAgriculture' },
    AGRICULTURE_CREATE_LOAN_NO_LOGIN: { screen: 'CreateLoanAgricultureNoLogin', open: true },
    AGRICULTURE_PHOTOS_NAVIGATOR: { screen: 'DataPhotosNavigatorAgriculture' },
    AGRICULTURE_DATA_BANK: { screen: 'DataBankAgriculture' },
    AGRICULTURE_DATA_BUSINESS: { screen: 'DataBusinessAgriculture' },
    AGRICULTURE_DATA_ADD_FAMILY: { screen: 'DataAddFamilyAgriculture' },
    AGRICULTURE_DATA_FAMILY: { screen: 'DataFamilyAgriculture' },
    AGRICULTURE_DATA_PERSONAL_1: { screen: 'DataPersonalAgriculture1' },
    AGRICULTURE_DATA_PERSONAL_2: { screen: 'DataPersonalAgriculture2' },
    AGRICULTURE_DATA_PERSONAL_3: { screen: 'DataPersonalAgriculture3' },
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
  },
  partners: {
    REGISTER_BANK_PRAVENKO: { screen: 'BankPravenkoRegistration', open: 'guests' },
    HOME_BANK_PRAVENKO: { screen: 'BankPravenkoHome', open: 'guests' },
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
  },
} as const satisfies Record<string, Record<string, Row>>;

/**
 * The table's type with its literals kept, because `as const` stops `screen` from widening to
 * `string`: `Areas['account']['PROFILE']['screen']` is exactly 'Profile'. `satisfies` holds the
 * table to `Row` without replacing that type. Had the table been annotated with `Record<string,
 * Record<string, Row>>` instead, a constant could be any string and so could the name of a screen,
 * and the types below could refuse nothing. An optional field is in a row's type only where the
 * row writes it, so `ahead` is there for PROFILE and not for CHANGE_PIN.
 */
type Areas = typeof areas;
/**
 * Turns the union of the areas into their intersection. The mapped type gives each area a function
 * that takes its rows, and `[keyof Areas]` makes a union of those functions; when one `Rows` has
 * to fit the parameter of every one of them, TypeScript infers the intersection, as parameters are
 * contravariant. For shell and account that is `Areas['shell'] & Areas['account']`, whose keys
 * hold both WELCOME_PAGE and SIGN_IN. A plain `Areas[keyof Areas]` would offer only the keys that
 * the areas share, and they share none. A constant must stand in one area alone.
 */
type All = { [A in keyof Areas]: (rows: Areas[A]) => void }[keyof Areas] extends (rows: infer Rows) => void
  ? Rows
  : never;
/**
 * One flat object, so that `screens.PROFILE` needs no area. The areas are laid into a new object
 * in the order of the table, which leaves `areas` as it was; a constant that stood in two of them
 * would keep the later row, without an error at run time. The rows themselves aren't copied,
 * whereas `routes` makes new ones with `area` added. The cast is needed because spreading a list
 * loses which area brings which keys. For a destination known only at run time, read the optional
 * flags from `routes`: the type here has them only on the rows that write them.
 */
export const screens = Object.assign({}, ...Object.values(areas)) as All;

/**
 * The keys of the table as a union, from 'shell' to 'partners', so a new area needs no entry here.
 * It names the `area` that `routes` puts on each row, such as 'account' for Profile, and it bounds
 * `RouteIn`, which gives the screens of one area. Moving a row to another area therefore changes
 * both of these, while its constant stays a `Destination` and its name on the stack stays the
 * same. The area isn't always what the constant seems to say: AGRICULTURE_CREATE_LOAN_RESULT
 * stands in shell, not in farming, so its route carries 'shell'.
 */
export type Area = keyof Areas;
/** What RouterDirector opens. */
export type Destination = keyof typeof screens;
/**
 * Gives the name on the stack for a constant: `RouteOf<'PROFILE'>` is 'Profile'. For a union it
 * gives the union of the names, so PROFILE and CHAT together give 'Profile' | 'Chat', and
 * `RouteName` and `RouteIn` rest on that. The name can't be worked out from the spelling of the
 * constant, as SIGN_IN stands for 'Login' and USERS_PAGE for 'usersPage'; it has to be looked up
 * in the table. It is the row's own `screen`, even where `ofCashLoan` names a replacement:
 * REGISTRATION_BORROWER_NAVIGATOR gives 'registrationNavigator', not 'registrationNavigatorUPL'.
 */
export type RouteOf<D extends Destination> = (typeof screens)[D]['screen'];
/**
 * Every `screen` in the table as one union, the kept ones included. The names that `namesOf` adds
 * at run time aren't in it: `routes` has an entry DataBankAgriculturePaylater, but the type knows
 * only 'DataBankAgriculture'. The names in `ofCashLoan` are in it because they have rows of their
 * own in cashLoan; 'DataFamilyUPL' comes from UPL_DATA_FAMILY, so that row can't go while another
 * names its screen. A name must belong to one row only: two rows with the same `screen` would be
 * one member here, and the later would replace the earlier in `routes`.
 */
export type RouteName = RouteOf<Destination>;
/** The screens that an area must have. */
export type RouteIn<A extends Area> = RouteOf<Extract<keyof Areas[A], Destination>>;

/** Agriculture's screens stand there once more for its paylater loan; these names are kept, and no move leads to them. */
const namesOf = ([to, { screen }]: [string, Row]) =>
  to.startsWith('AGRICULTURE_') ? [screen, `${screen}Paylater`] : [screen];

/** The same rows by the name on the stack. */
export const routes = Object.fromEntries(
  Object.entries(areas).flatMap(([area, rows]) =>
    Object.entries<Row>(rows).flatMap(entry => namesOf(entry).map(name => [name, { ...entry[1], area }])),
  ),
) as Record<RouteName, Row & { area: Area; screen: RouteName; ofCashLoan?: RouteName }>;
