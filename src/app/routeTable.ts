import '../i18n/lateTexts';
import type { ReactNode } from 'react';
import type { PropertiesOf } from '../core/navigation/ScreenParams';
import type { Destination, RouteOf } from '../core/navigation/screens';

/** They come with the app: see AppNavigator. */
type AtStart = 'WelcomePage' | 'usersPage' | 'ValidationPinIdle';

/** Each brings a screen's code when it is first opened. The screen must take what ScreenParams says. */
type Screens = {
  [R in Exclude<RouteOf<Destination>, AtStart>]: () => Promise<(properties: PropertiesOf<R>) => ReactNode>;
};

/** Each brings the file of an area of screens; a release for the browser fills it in (scripts/requireOnCall.js). */
export const areas: (() => Promise<unknown>)[] = [];

/** One set of screens for agriculture, for its paylater routes, which nothing opens, and for livestock. */
const farming = {
  Checklist: () => import('../screens/farming/Checklist').then(m => m.Checklist),
  DataPhotos: () => import('../screens/farming/registration').then(m => m.DataPhotos),
  DataPersonal1: () => import('../screens/farming/registration').then(m => m.DataPersonal1),
  DataPersonal2: () => import('../screens/farming/registration').then(m => m.DataPersonal2),
  DataPersonal3: () => import('../screens/farming/registration').then(m => m.DataPersonal3),
  DataBusiness: () => import('../screens/farming/registration').then(m => m.DataBusiness),
  DataBank: () => import('../screens/farming/registration').then(m => m.DataBank),
  DataFamily: () => import('../screens/farming/registration').then(m => m.DataFamily),
  DataAddFamily: () => import('../screens/farming/registration').then(m => m.DataAddFamily),
  CreateLoan: () => import('../screens/farming/loan').then(m => m.CreateLoan),
  Result: () => import('../screens/loans/CreateLoanResult').then(m => m.CreateLoanResult),
  CreateLoanNoLogin: () => import('../screens/farming/loan').then(m => m.CreateLoanNoLogin),
};

/** Every screen that can be opened. */
export const routeTable: Screens = {
  // The app itself
  ValidationPin: () => import('./gates/ValidationPin').then(m => m.ValidationPin),
  ValidationPasswordIdle: () => import('./gates/ValidationPasswordIdle').then(m => m.ValidationPasswordIdle),

  // Web views, notices and information pages
  WebviewCreditCard: () => import('./webviews/WebviewCreditCard').then(m => m.WebviewCreditCard),
  WebviewPravenko: () => import('./webviews/pages').then(m => m.WebviewPravenko),
  WebviewFAQ: () => import('./webviews/pages').then(m => m.WebviewFAQ),
  WebviewTNC: () => import('./webviews/pages').then(m => m.WebviewTNC),
  WebviewTNCBank: () => import('./webviews/pages').then(m => m.WebviewTNCBank),
  WebviewPrivacyPolicy: () => import('./webviews/pages').then(m => m.WebviewPrivacyPolicy),
  WebviewAsuransiTravel: () => import('./webviews/pages').then(m => m.WebviewAsuransiTravel),
  WebviewAsuransiMobil: () => import('./webviews/pages').then(m => m.WebviewAsuransiMobil),
  WebviewPage: () => import('./webviews/pages').then(m => m.WebviewPage),
  WebviewBanner: () => import('./webviews/pages').then(m => m.WebviewBanner),
  Attention: () => import('./webviews/pages').then(m => m.Attention),
  WhatIsPin: () => import('./webviews/pages').then(m => m.WhatIsPin),
  NotificationSuccess: () => import('./notices/NotificationSuccess').then(m => m.NotificationSuccess),
  NotificationError: () => import('./notices/notices').then(m => m.NotificationError),
  NotificationInfo: () => import('./notices/notices').then(m => m.NotificationInfo),
  NotificationUnderConstruction: () => import('./notices/notices').then(m => m.NotificationUnderConstruction),

  // Sign-in, sign-up, account and help
  Login: () => import('../screens/account/Login').then(m => m.Login),
  CreatePin: () => import('../screens/account/CreatePin').then(m => m.CreatePin),
  ChangePin: () => import('../screens/account/ChangePin').then(m => m.ChangePin),
  ForgotPin: () => import('../screens/account/ForgotPin').then(m => m.ForgotPin),
  forgotPinNoLogin: () => import('../screens/account/ForgotPin').then(m => m.ForgotPinNoLogin),
  ChangeEmail: () => import('../screens/account/ChangeEmail').then(m => m.ChangeEmail),
  ChangePassword: () => import('../screens/account/ChangePassword').then(m => m.ChangePassword),
  ForgotPassword: () => import('../screens/account/ForgotPassword').then(m => m.ForgotPassword),
  ForgotPasswordNoLogin: () => import('../screens/account/ForgotPassword').then(m => m.ForgotPasswordNoLogin),
  Profile: () => import('../screens/account/Profile').then(m => m.Profile),
  HelpSupport: () => import('../screens/account/HelpSupport').then(m => m.HelpSupport),
  Chat: () => import('../screens/account/Chat').then(m => m.Chat),
  ChatDetail: () => import('../screens/account/ChatDetail').then(m => m.ChatDetail),
  Notification: () => import('../screens/account/Notification').then(m => m.Notification),
  SignUp: () => import('../screens/account/SignUp').then(m => m.SignUp),
  OtpPage: () => import('../screens/account/OtpPage').then(m => m.OtpPage),
  Confirmation: () => import('../screens/account/Confirmation').then(m => m.Confirmation),
  SignUpBorrowerProfilePicture: () =>
    import('../screens/account/SignUpBorrowerProfilePicture').then(m => m.SignUpBorrowerProfilePicture),
  SignupBorrowerNameIdCard: () => import('../screens/account/signUpSteps').then(m => m.SignupBorrowerNameIdCard),
  SignUpBorrowerPhone: () => import('../screens/account/signUpSteps').then(m => m.SignUpBorrowerPhone),
  SignUpBorrowerEmail: () => import('../screens/account/signUpSteps').then(m => m.SignUpBorrowerEmail),
  SignUpBorrowerPassword: () => import('../screens/account/signUpSteps').then(m => m.SignUpBorrowerPassword),
  SignUpBorrowerOTP: () => import('../screens/account/SignUpBorrowerOTP').then(m => m.SignUpBorrowerOTP),

  // Homes, their drawers and the product menu
  DashboardBorrower: () => import('../screens/home/DashboardBorrower').then(m => m.DashboardBorrower),
  DashboardBorrowerNoLogin: () =>
    import('../screens/home/DashboardBorrowerNoLogin').then(m => m.DashboardBorrowerNoLogin),
  DashboardNavigator: () => import('../screens/home/DashboardNavigator').then(m => m.DashboardNavigator),
  DashboardNavigatorNoLogin: () =>
    import('../screens/home/DashboardNavigatorNoLogin').then(m => m.DashboardNavigatorNoLogin),
  MyAccount: () => import('../screens/home/drawer/MyAccount').then(m => m.MyAccount),
  MyAccountNoLogin: () => import('../screens/home/drawer/MyAccountNoLogin').then(m => m.MyAccountNoLogin),
  NoLoginPage: () => import('../screens/home/NoLoginPage').then(m => m.NoLoginPage),

  // Camera, ID-card recognition and document photos
  Camera: () => import('../screens/camera/Camera').then(m => m.Camera),
  CameraActionBase64: () => import('../screens/camera/Camera').then(m => m.TextCamera),
  CameraNotAllowed: () => import('../screens/camera/CameraNotAllowed').then(m => m.CameraNotAllowed),
  personalPhotoNavigator: () => import('../screens/camera/documents').then(m => m.PersonalPhotoNavigator),
  personalPhotoWithText: () => import('../screens/camera/documents').then(m => m.PersonalPhotoWithText),
  personalPhotoMultipleInputV2: () => import('../screens/camera/documents').then(m => m.PersonalPhotoMultipleInput),
  personalWebPDFViewer: () => import('../screens/camera/documents').then(m => m.PersonalWebPDFViewer),
  CameraV2: () => import('../screens/camera/CameraV2').then(m => m.CameraV2),
  CameraV2Preview: () => import('../screens/camera/CameraV2Preview').then(m => m.CameraV2Preview),
  KTPRecognition: () => import('../screens/camera/KTPRecognition').then(m => m.KTPRecognition),
  TextShow: () => import('../screens/camera/TextShow').then(m => m.TextShow),
  KTPRecognitionV2: () => import('../screens/camera/KTPRecognitionV2').then(m => m.KTPRecognitionV2),
  KTPOCRRegistration: () => import('../screens/camera/KTPOCRRegistration').then(m => m.KTPOCRRegistration),
  KTPOCRRegistrationV2: () => import('../screens/camera/KTPOCRRegistrationV2').then(m => m.KTPOCRRegistrationV2),

  // Registration checklist and data forms
  registrationPhotosUpload: () =>
    import('../screens/camera/RegistrationPhotosUpload').then(m => m.RegistrationPhotosUpload),
  registrationNavigator: () =>
    import('../screens/registration/RegistrationNavigator').then(m => m.RegistrationNavigator),
  DataPersonal1: () => import('../screens/registration/forms').then(m => m.DataPersonal1),
  DataPersonal2: () => import('../screens/registration/forms').then(m => m.DataPersonal2),
  DataPersonal3: () => import('../screens/registration/forms').then(m => m.DataPersonal3),
  DataBusiness1: () => import('../screens/registration/forms').then(m => m.DataBusiness1),
  OnBoardingBorrowerDataAlamat: () => import('../screens/registration/forms').then(m => m.OnBoardingBorrowerDataAlamat),
  DataFamily1: () => import('../screens/registration/contacts').then(m => m.DataFamily1),
  dataKerabatAddList: () => import('../screens/registration/contacts').then(m => m.DataKerabatAddList),
  dataBank: () => import('../screens/registration/bank').then(m => m.DataBank),
  dataBankUPL: () => import('../screens/registration/bank').then(m => m.DataBankUPL),

  // Loan applications and credit limits
  CreateLoan: () => import('../screens/loans/traderLoan').then(m => m.CreateLoan),
  CreateLoanNoLogin: () => import('../screens/loans/traderLoan').then(m => m.CreateLoanNoLogin),
  CreateLoanUPLREAL: () => import('../screens/loans/cashLoan').then(m => m.CreateLoanUPLREAL),
  CreateLoanUPLNoLogin: () => import('../screens/loans/simulation').then(m => m.CreateLoanUPLNoLogin),
  CreateLoanUPL: () => import('../screens/loans/simulation').then(m => m.CreateLoanUPL),
  CreateLoanUPLConfirmation: () => import('../screens/loans/simulation').then(m => m.CreateLoanUPLConfirmation),
  CreateLoanResult: () => import('../screens/loans/CreateLoanResult').then(m => m.CreateLoanResult),
  CreatePlafon: () => import('../screens/loans/firstLimit').then(m => m.CreatePlafon),
  CreatePlafonResult: () => import('../screens/loans/firstLimit').then(m => m.CreatePlafonResult),
  PaguUploadFoto: () => import('../screens/loans/increase/photos').then(m => m.PaguUploadFoto),
  PaguPinjamanData1: () => import('../screens/loans/increase/forms').then(m => m.PaguPinjamanData1),
  PaguPinjamanData2: () => import('../screens/loans/increase/forms').then(m => m.PaguPinjamanData2),
  PaguConfirmation: () => import('../screens/loans/increase/forms').then(m => m.PaguConfirmation),
  upgradePaguUPLHome: () => import('../screens/loans/upgrade/UpgradePaguUPLHome').then(m => m.UpgradePaguUPLHome),
  upgradePaguNavigatorUPL: () =>
    import('../screens/loans/upgrade/UpgradePaguNavigatorUPL').then(m => m.UpgradePaguNavigatorUPL),
  reviewDataBank: () => import('../screens/loans/upgrade/reviews').then(m => m.ReviewDataBank),
  reviewDataInformasiPribadi: () => import('../screens/loans/upgrade/reviews').then(m => m.ReviewDataInformasiPribadi),
  reviewDataKontakKeluarga: () => import('../screens/loans/upgrade/reviews').then(m => m.ReviewDataKontakKeluarga),
  reviewDataPekerjaan: () => import('../screens/loans/upgrade/reviews').then(m => m.ReviewDataPekerjaan),
  reviewDataPribadi: () => import('../screens/loans/upgrade/reviews').then(m => m.ReviewDataPribadi),
  reviewDataFoto: () => import('../screens/loans/upgrade/documents').then(m => m.ReviewDataFoto),
  reviewDataMultiplePhotos: () => import('../screens/loans/upgrade/documents').then(m => m.ReviewDataMultiplePhotos),

  // Repayment, withdrawal and history
  HowToPayListLoan: () => import('../screens/repayment/HowToPayListLoan').then(m => m.HowToPayListLoan),
  HowToPayBankOption: () => import('../screens/repayment/HowToPayBankOption').then(m => m.HowToPayBankOption),
  LoanActiveList: () => import('../screens/repayment/LoanActiveList').then(m => m.LoanActiveList),
  PaymentHistory: () => import('../screens/repayment/PaymentHistory').then(m => m.PaymentHistory),
  PaymentHistoryFilter: () => import('../screens/repayment/PaymentHistoryFilter').then(m => m.PaymentHistoryFilter),
  borrower_withdraw_list_va: () => import('../screens/repayment/balance/menus').then(m => m.BorrowerWithdrawListVa),
  borrower_withdraw_va_navigator: () =>
    import('../screens/repayment/balance/menus').then(m => m.BorrowerWithdrawVaNavigator),
  borrower_withdraw_va_1: () => import('../screens/repayment/balance/spending').then(m => m.BorrowerWithdrawVa1),
  borrower_withdraw_va_2: () => import('../screens/repayment/balance/spending').then(m => m.BorrowerWithdrawVa2),
  borrower_withdraw_va_3: () => import('../screens/repayment/balance/spending').then(m => m.BorrowerWithdrawVa3),
  BankTransfer: () => import('../screens/repayment/guides').then(m => m.BankTransfer),
  InternetBanking: () => import('../screens/repayment/guides').then(m => m.InternetBanking),
  MobileBanking: () => import('../screens/repayment/guides').then(m => m.MobileBanking),
  Teller: () => import('../screens/repayment/guides').then(m => m.Teller),

  // Cash-loan data forms
  dataPersonalUPL1: () => import('../screens/cashLoan/older').then(m => m.DataPersonalUPL1),
  dataPersonalUPL2: () => import('../screens/cashLoan/older').then(m => m.DataPersonalUPL2),
  dataPersonalUPL3: () => import('../screens/cashLoan/older').then(m => m.DataPersonalUPL3),
  DataPersonalUplZipCode: () => import('../screens/cashLoan/older').then(m => m.DataPersonalUplZipCode),
  upl_data_employee_1: () => import('../screens/cashLoan/older').then(m => m.UplDataEmployee1),
  upl_data_employee_2: () => import('../screens/cashLoan/older').then(m => m.UplDataEmployee2),
  upl_data_employee_3: () => import('../screens/cashLoan/older').then(m => m.UplDataEmployee3),
  UplDataPersonal: () => import('../screens/cashLoan/UplDataPersonal').then(m => m.UplDataPersonal),
  UplDataPersonalInformation: () => import('../screens/cashLoan/screens').then(m => m.UplDataPersonalInformation),
  UplDataJob: () => import('../screens/cashLoan/screens').then(m => m.UplDataJob),
  UplDataBank: () => import('../screens/cashLoan/screens').then(m => m.UplDataBank),
  UplDataContacts: () => import('../screens/cashLoan/lastSteps').then(m => m.UplDataContacts),
  UplDataPhotos: () => import('../screens/cashLoan/lastSteps').then(m => m.UplDataPhotos),

  // Prepaid purchases
  PurchasePrepaid: () => import('../screens/prepaid/menus').then(m => m.PurchasePrepaid),
  PurchasePrepaidPLN: () => import('../screens/prepaid/screens').then(m => m.PurchasePrepaidPLN),
  PurchasePrepaidPulsa: () => import('../screens/prepaid/screens').then(m => m.PurchasePrepaidPulsa),
  PurchasePrepaidEmoney: () =>
    import('../screens/prepaid/emoney/PurchasePrepaidEmoney').then(m => m.PurchasePrepaidEmoney),
  PurchaseSummaryEmoney: () =>
    import('../screens/prepaid/emoney/PurchaseSummaryEmoney').then(m => m.PurchaseSummaryEmoney),
  notifPrepaid: () => import('../screens/prepaid/emoney/NotifPrepaid').then(m => m.NotifPrepaid),
  PurchasePrepaidHistory: () =>
    import('../screens/prepaid/history/PurchasePrepaidHistory').then(m => m.PurchasePrepaidHistory),
  PurchasePrepaidHistoryDetail: () =>
    import('../screens/prepaid/history/PurchasePrepaidHistoryDetail').then(m => m.PurchasePrepaidHistoryDetail),
  ListFavorite: () => import('../screens/prepaid/favourites/screens').then(m => m.ListFavorite),
  ListFavoritePLN: () => import('../screens/prepaid/favourites/screens').then(m => m.ListFavoritePLN),
  favoriteCardNumber: () => import('../screens/prepaid/favourites/screens').then(m => m.FavoriteCardNumber),
  PurchasePrepaidNoLogin: () => import('../screens/prepaid/menus').then(m => m.PurchasePrepaidNoLogin),
  PurchasePrepaidPLNNoLogin: () => import('../screens/prepaid/screens').then(m => m.PurchasePrepaidPLNNoLogin),
  PurchasePrepaidPulsaNoLogin: () => import('../screens/prepaid/screens').then(m => m.PurchasePrepaidPulsaNoLogin),

  // Paylater
  Disclaimer: () => import('../screens/paylater/Disclaimer').then(m => m.Disclaimer),
  RegistrationNavigatorPaylater: () => import('../screens/paylater/Checklist').then(m => m.Checklist),
  PaylaterDataPersonalPhotoUpload: () => import('../screens/paylater/photos').then(m => m.CardPhoto),
  PaylaterDataPersonal1: () => import('../screens/paylater/registration').then(m => m.DataPersonal1),
  PaylaterDataPersonal2: () => import('../screens/paylater/registration').then(m => m.DataPersonal2),
  PaylaterDataPersonal3: () => import('../screens/paylater/registration').then(m => m.DataPersonal3),
  PaylaterDataAlamatDomisili: () => import('../screens/paylater/registration').then(m => m.DataDomicile),
  PaylaterDataEmployeePhotoUpload: () => import('../screens/paylater/photos').then(m => m.EmployeeCardPhoto),
  PaylaterDataEmployee1: () => import('../screens/paylater/registration').then(m => m.DataEmployee1),
  PaylaterDataEmployee2: () => import('../screens/paylater/registration').then(m => m.DataEmployee2),
  PaylaterDataEmployee3: () => import('../screens/paylater/registration').then(m => m.DataEmployee3),
  PaylaterDataBank: () => import('../screens/paylater/registration').then(m => m.DataBank),
  PaylaterDataFamily: () => import('../screens/paylater/registration').then(m => m.DataFamily),
  PaylaterAddDataFamily: () => import('../screens/paylater/registration').then(m => m.AddDataFamily),
  PhotoUploadPaylater: () => import('../screens/paylater/photos').then(m => m.SectionPhoto),
  DataPersonalPhotoPaylatorNavigator: () => import('../screens/paylater/documents').then(m => m.DocumentList),
  PaylaterPersonalPhotoWithText: () => import('../screens/paylater/documents').then(m => m.PhotoWithNumber),
  PaylaterPersonalPhotosInput: () => import('../screens/paylater/documents').then(m => m.Photos),
  PaylaterPersonalWebPDFViewer: () => import('../screens/paylater/documents').then(m => m.Viewer),
  Camera64Paylater: () => import('../screens/paylater/documents').then(m => m.Camera64),
  DataCreditCard: () => import('../screens/paylater/CreditCard').then(m => m.CreditCard),
  CreateloanPaylater: () => import('../screens/paylater/CreateLoan').then(m => m.CreateLoan),

  // Agriculture and livestock loans
  RegistrationNavigatorAgriculture: farming.Checklist,
  DataPhotosNavigatorAgriculture: farming.DataPhotos,
  DataPersonalAgriculture1: farming.DataPersonal1,
  DataPersonalAgriculture2: farming.DataPersonal2,
  DataPersonalAgriculture3: farming.DataPersonal3,
  DataBusinessAgriculture: farming.DataBusiness,
  DataBankAgriculture: farming.DataBank,
  DataFamilyAgriculture: farming.DataFamily,
  DataAddFamilyAgriculture: farming.DataAddFamily,
  CreateLoanAgriculture: farming.CreateLoan,
  CreateLoanResultAgriculture: farming.Result,
  CreateLoanAgricultureNoLogin: farming.CreateLoanNoLogin,
  RegistrationNavigatorAgriculturePaylater: farming.Checklist,
  DataPhotosNavigatorAgriculturePaylater: farming.DataPhotos,
  DataPersonalAgriculture1Paylater: farming.DataPersonal1,
  DataPersonalAgriculture2Paylater: farming.DataPersonal2,
  DataPersonalAgriculture3Paylater: farming.DataPersonal3,
  DataBusinessAgriculturePaylater: farming.DataBusiness,
  DataBankAgriculturePaylater: farming.DataBank,
  DataFamilyAgriculturePaylater: farming.DataFamily,
  DataAddFamilyAgriculturePaylater: farming.DataAddFamily,
  CreateLoanAgriculturePaylater: farming.CreateLoan,
  CreateLoanResultAgriculturePaylater: farming.Result,
  CreateLoanAgricultureNoLoginPaylater: farming.CreateLoanNoLogin,
  RegistrationNavigatorPeternak: farming.Checklist,
  DataPhotoNavigatorPeternak: farming.DataPhotos,
  DataPersonalPeternak1: farming.DataPersonal1,
  DataPersonalPeternak2: farming.DataPersonal2,
  DataPersonalPeternak3: farming.DataPersonal3,
  DataBusinessPeternak: farming.DataBusiness,
  DataBankPeternak: farming.DataBank,
  DataFamilyPeternak: farming.DataFamily,
  DataAddFamilyPeternak: farming.DataAddFamily,
  CreateLoanPeternak: farming.CreateLoan,
  CreateLoanResultPeternak: farming.Result,

  // Partner programmes
  OmbrevixDisclaimer: () => import('../screens/partners/Programme').then(m => m.OmbrevixDisclaimer),
  OmbrevixRegistrationNavigator: () =>
    import('../screens/partners/Checklist').then(m => m.OmbrevixRegistrationNavigator),
  OmbrevixCreatePlafonResult: () => import('../screens/partners/Checklist').then(m => m.OmbrevixCreatePlafonResult),
  OmbrevixDataPersonal1: () => import('../screens/partners/registration').then(m => m.OmbrevixDataPersonal1),
  OmbrevixDataPersonal2: () => import('../screens/partners/registration').then(m => m.OmbrevixDataPersonal2),
  OmbrevixDataPersonal3: () => import('../screens/partners/registration').then(m => m.OmbrevixDataPersonal3),
  OmbrevixDataBank: () => import('../screens/partners/registration').then(m => m.OmbrevixDataBank),
  OmbrevixDataFamily1: () => import('../screens/partners/registration').then(m => m.OmbrevixDataFamily1),
  OmbrevixDataFamilyAddList: () => import('../screens/partners/registration').then(m => m.OmbrevixDataFamilyAddList),
  OmbrevixCreateLoan: () => import('../screens/partners/loan').then(m => m.OmbrevixCreateLoan),
  BankPravenkoHome: () => import('../screens/partners/BankOffer').then(m => m.BankPravenkoHome),
  BankPravenkoRegistration: () => import('../screens/partners/BankAccountForm').then(m => m.BankPravenkoRegistration),
};
