/*
 * Maps route names to functions that promise a screen's component. Whoever opens a route calls its
 * entry and awaits the result: web views, notices, gates and homes are imported here and resolve
 * at once, while the other entries run an area's loader and pick one export of the module it
 * brings. Where the trader and the cash loan share a route name, ofProduct settles which of the
 * two is drawn, and does so only at the time of drawing. lateTexts is imported for its effects
 * alone; standing first, it is evaluated before the imports below it, unless those have run
 * already.
 */
import '../i18n/lateTexts';
import { createElement, type ReactNode } from 'react';
import type { PropertiesOf } from '../core/navigation/ScreenParams';
import type { Destination, RouteOf } from '../core/navigation/screens';
import { productInProgress } from '../core/productInProgress';
import * as home from '../screens/home';
import { ValidationPasswordIdle } from './gates/ValidationPasswordIdle';
import { ValidationPin } from './gates/ValidationPin';
import { CreateLoanResult, FarmingLoanResult } from './notices/CreateLoanResult';
import { NotificationSuccess } from './notices/NotificationSuccess';
import { NotificationError, NotificationInfo, NotificationUnderConstruction } from './notices/notices';
import {
  Attention,
  WebviewAsuransiMobil,
  WebviewAsuransiTravel,
  WebviewBanner,
  WebviewFAQ,
  WebviewPage,
  WebviewPravenko,
  WebviewPrivacyPolicy,
  WebviewTNC,
  WebviewTNCBank,
  WhatIsPin,
} from './webviews/pages';
import { WebviewCreditCard } from './webviews/WebviewCreditCard';

/** They come with the app: see AppNavigator. */
type AtStart = 'WelcomePage' | 'usersPage' | 'ValidationPinIdle';

/** Each brings a screen's code when it is first opened. The screen must take what ScreenParams says. */
type Screens = {
  /**
   * One key for each destination route except those of AtStart, so the table doesn't compile when
   * a route lacks its entry or an entry names no route. A name in AtStart that is no route would
   * pass without an error, since Exclude only filters.
   */
  [R in Exclude<RouteOf<Destination>, AtStart>]: () => Promise<(properties: PropertiesOf<R>) => ReactNode>;
};

/**
 * The import() stands inside a function, so nothing is loaded until that function is called. A
 * module is evaluated once: later calls give the same exports, and the screens of one area share
 * whatever state their module holds. Keep the path a literal, because bundlers find the pieces to
 * split off by reading it.
 */
const account = () => import('../screens/account');
/**
 * Serves more than the camera routes: registrationPhotosUpload, which stands among the
 * registration forms, comes from here too.
 */
const camera = () => import('../screens/camera');
/**
 * Trader and cashLoan must both export Checklist, DataFamily and DataAddFamily, because ofProduct
 * picks these by name from either module.
 */
const trader = () => import('../screens/trader');
const repayment = () => import('../screens/repayment');
const cashLoan = () => import('../screens/cashLoan');
const prepaid = () => import('../screens/prepaid');
const paylater = () => import('../screens/paylater');
/**
 * One set of screens behind three families of route names: Agriculture, AgriculturePaylater and
 * Peternak.
 */
const farming = () => import('../screens/farming');
/**
 * A loader added here has to be entered in the list below by hand as well: nothing ties that list
 * to these constants.
 */
const partners = () => import('../screens/partners');

/** In a browser each area of screens comes in a file of its own, and the homes with this table. */
export const areas: (() => Promise<unknown>)[] = [
  account,
  camera,
  trader,
  repayment,
  cashLoan,
  prepaid,
  paylater,
  farming,
  partners,
];

/** A screen that the cash loan and the trader both have: that of the product in progress. */
async function ofProduct(screen: 'Checklist' | 'DataFamily' | 'DataAddFamily') {
  // Loads both areas side by side although only one will be drawn, since the choice falls later,
  // in the returned component, which can't wait for a load. If either load fails the promise
  // rejects, and the route opens for neither product.
  const [ours, theirs] = await Promise.all([cashLoan(), trader()]);
  // Reads the product at each drawing and not at loading, so a component that is kept after its
  // first opening can still follow a change of product. With codeName 'KASVIRO_FORM' and screen
  // 'Checklist' it draws the cash loan's Checklist; any other codeName gives the trader's. When
  // the choice changes between two drawings, React meets another component type and mounts it
  // afresh, without the old state. No properties are handed on, so these screens get nothing from
  // the route.
  return () => createElement((productInProgress().codeName === 'KASVIRO_FORM' ? ours : theirs)[screen]);
}

/** Every screen that can be opened. */
export const routeTable: Screens = {
  // The app itself
  ValidationPin: async () => ValidationPin,
  // The component is here already; async only wraps it in the promise that Screens asks for.
  ValidationPasswordIdle: async () => ValidationPasswordIdle,

  // Web views, notices and information pages
  WebviewCreditCard: async () => WebviewCreditCard,
  WebviewPravenko: async () => WebviewPravenko,
  WebviewFAQ: async () => WebviewFAQ,
  WebviewTNC: async () => WebviewTNC,
  WebviewTNCBank: async () => WebviewTNCBank,
  WebviewPrivacyPolicy: async () => WebviewPrivacyPolicy,
  WebviewAsuransiTravel: async () => WebviewAsuransiTravel,
  WebviewAsuransiMobil: async () => WebviewAsuransiMobil,
  WebviewPage: async () => WebviewPage,
  WebviewBanner: async () => WebviewBanner,
  Attention: async () => Attention,
  WhatIsPin: async () => WhatIsPin,
  NotificationSuccess: async () => NotificationSuccess,
  // Being part of this module, the error notice can open even when an area's code could not be
  // fetched.
  NotificationError: async () => NotificationError,
  NotificationInfo: async () => NotificationInfo,
  NotificationUnderConstruction: async () => NotificationUnderConstruction,

  // Sign-in, sign-up, account and help
  Login: () => account().then(m => m.Login),
  // The first screen opened from an area brings the code of the whole area; its other screens then
  // follow without another load.
  CreatePin: () => account().then(m => m.CreatePin),
  ChangePin: () => account().then(m => m.ChangePin),
  ForgotPin: () => account().then(m => m.ForgotPin),
  // The key must repeat the route name letter for letter, small first letter included. The export
  // behind it may be spelled differently, as it is here.
  forgotPinNoLogin: () => account().then(m => m.ForgotPinNoLogin),
  ChangeEmail: () => account().then(m => m.ChangeEmail),
  ChangePassword: () => account().then(m => m.ChangePassword),
  ForgotPassword: () => account().then(m => m.ForgotPassword),
  ForgotPasswordNoLogin: () => account().then(m => m.ForgotPasswordNoLogin),
  Profile: () => account().then(m => m.Profile),
  HelpSupport: () => account().then(m => m.HelpSupport),
  Chat: () => account().then(m => m.Chat),
  ChatDetail: () => account().then(m => m.ChatDetail),
  Notification: () => account().then(m => m.Notification),
  SignUp: () => account().then(m => m.SignUp),
  OtpPage: () => account().then(m => m.OtpPage),
  Confirmation: () => account().then(m => m.Confirmation),
  SignUpBorrowerProfilePicture: () => account().then(m => m.SignUpBorrowerProfilePicture),
  SignupBorrowerNameIdCard: () => account().then(m => m.SignupBorrowerNameIdCard),
  SignUpBorrowerPhone: () => account().then(m => m.SignUpBorrowerPhone),
  SignUpBorrowerEmail: () => account().then(m => m.SignUpBorrowerEmail),
  SignUpBorrowerPassword: () => account().then(m => m.SignUpBorrowerPassword),
  SignUpBorrowerOTP: () => account().then(m => m.SignUpBorrowerOTP),

  // Homes, their drawers and the product menu
  DashboardBorrower: async () => home.DashboardBorrower,
  // The export is looked up when the entry is called, not when the table is built, so it would be
  // found even if the home module finished evaluating later, as can happen in an import cycle.
  DashboardBorrowerNoLogin: async () => home.DashboardBorrowerNoLogin,
  DashboardNavigator: async () => home.DashboardNavigator,
  DashboardNavigatorNoLogin: async () => home.DashboardNavigatorNoLogin,
  MyAccount: async () => home.MyAccount,
  MyAccountNoLogin: async () => home.MyAccountNoLogin,
  NoLoginPage: async () => home.NoLoginPage,

  // Camera, ID-card recognition and document photos
  Camera: () => camera().then(m => m.Camera),
  // Route and component differ in name: CameraActionBase64 opens TextCamera, so search for the
  // export when you look for the code.
  CameraActionBase64: () => camera().then(m => m.TextCamera),
  CameraNotAllowed: () => camera().then(m => m.CameraNotAllowed),
  personalPhotoNavigator: () => camera().then(m => m.PersonalPhotoNavigator),
  personalPhotoWithText: () => camera().then(m => m.PersonalPhotoWithText),
  // The V2 belongs to the route name alone here. CameraV2, KTPRecognitionV2 and
  // KTPOCRRegistrationV2, by contrast, lead to exports other than those of the same names without
  // V2.
  personalPhotoMultipleInputV2: () => camera().then(m => m.PersonalPhotoMultipleInput),
  personalWebPDFViewer: () => camera().then(m => m.PersonalWebPDFViewer),
  CameraV2: () => camera().then(m => m.CameraV2),
  CameraV2Preview: () => camera().then(m => m.CameraV2Preview),
  KTPRecognition: () => camera().then(m => m.KTPRecognition),
  TextShow: () => camera().then(m => m.TextShow),
  KTPRecognitionV2: () => camera().then(m => m.KTPRecognitionV2),
  KTPOCRRegistration: () => camera().then(m => m.KTPOCRRegistration),
  KTPOCRRegistrationV2: () => camera().then(m => m.KTPOCRRegistrationV2),

  // Registration checklist and data forms
  registrationPhotosUpload: () => camera().then(m => m.RegistrationPhotosUpload),
  // The route name doesn't say whose checklist it is: what is drawn depends on productInProgress()
  // at that moment, so the product has to be set before this opens.
  registrationNavigator: () => ofProduct('Checklist'),
  // The trader's, whatever product is in progress. The cash loan has dataPersonalUPL1 to
  // dataPersonalUPL3 for itself.
  DataPersonal1: () => trader().then(m => m.DataPersonal1),
  DataPersonal2: () => trader().then(m => m.DataPersonal2),
  DataPersonal3: () => trader().then(m => m.DataPersonal3),
  DataBusiness1: () => trader().then(m => m.DataBusiness1),
  OnBoardingBorrowerDataAlamat: () => trader().then(m => m.OnBoardingBorrowerDataAlamat),
  // The route ends in 1, but ofProduct needs the name under which both areas export the screen. A
  // name that only one of them had would not compile there.
  DataFamily1: () => ofProduct('DataFamily'),
  dataKerabatAddList: () => ofProduct('DataAddFamily'),
  dataBank: () => trader().then(m => m.DataBank),
  // Bank data isn't chosen by product as the family data is: dataBank leads to the trader and this
  // route to the cash loan, so the caller has to pick the right one.
  dataBankUPL: () => cashLoan().then(m => m.DataBankUPL),

  // Loan applications and credit limits
  CreateLoan: () => trader().then(m => m.CreateLoan),
  CreateLoanNoLogin: () => trader().then(m => m.CreateLoanNoLogin),
  // Three keys that are easily mixed up: CreateLoanUPLREAL, CreateLoanUPLNoLogin and CreateLoanUPL
  // lead to three different exports of the same area.
  CreateLoanUPLREAL: () => cashLoan().then(m => m.CreateLoanUPLREAL),
  CreateLoanUPLNoLogin: () => cashLoan().then(m => m.CreateLoanUPLNoLogin),
  CreateLoanUPL: () => cashLoan().then(m => m.CreateLoanUPL),
  CreateLoanUPLConfirmation: () => cashLoan().then(m => m.CreateLoanUPLConfirmation),
  // Comes from the notices and not from an area, so the result of an application shows without any
  // further load. CreatePlafonResult below is loaded with the trader area instead.
  CreateLoanResult: async () => CreateLoanResult,
  CreatePlafon: () => trader().then(m => m.CreatePlafon),
  CreatePlafonResult: () => trader().then(m => m.CreatePlafonResult),
  PaguUploadFoto: () => trader().then(m => m.PaguUploadFoto),
  PaguPinjamanData1: () => trader().then(m => m.PaguPinjamanData1),
  PaguPinjamanData2: () => trader().then(m => m.PaguPinjamanData2),
  PaguConfirmation: () => trader().then(m => m.PaguConfirmation),
  upgradePaguUPLHome: () => cashLoan().then(m => m.UpgradePaguUPLHome),
  upgradePaguNavigatorUPL: () => cashLoan().then(m => m.UpgradePaguNavigatorUPL),
  // Keys of this group start with a small letter and exports with a capital. The types check both
  // sides, so a slip in either shows at compile time.
  reviewDataBank: () => cashLoan().then(m => m.ReviewDataBank),
  reviewDataInformasiPribadi: () => cashLoan().then(m => m.ReviewDataInformasiPribadi),
  reviewDataKontakKeluarga: () => cashLoan().then(m => m.ReviewDataKontakKeluarga),
  reviewDataPekerjaan: () => cashLoan().then(m => m.ReviewDataPekerjaan),
  reviewDataPribadi: () => cashLoan().then(m => m.ReviewDataPribadi),
  reviewDataFoto: () => cashLoan().then(m => m.ReviewDataFoto),
  reviewDataMultiplePhotos: () => cashLoan().then(m => m.ReviewDataMultiplePhotos),

  // Repayment, withdrawal and history
  HowToPayListLoan: () => repayment().then(m => m.HowToPayListLoan),
  HowToPayBankOption: () => repayment().then(m => m.HowToPayBankOption),
  LoanActiveList: () => repayment().then(m => m.LoanActiveList),
  PaymentHistory: () => repayment().then(m => m.PaymentHistory),
  PaymentHistoryFilter: () => repayment().then(m => m.PaymentHistoryFilter),
  // Callers name the five borrower_withdraw routes in snake case while the exports are in Pascal
  // case: borrower_withdraw_va_1 opens BorrowerWithdrawVa1.
  borrower_withdraw_list_va: () => repayment().then(m => m.BorrowerWithdrawListVa),
  borrower_withdraw_va_navigator: () => repayment().then(m => m.BorrowerWithdrawVaNavigator),
  borrower_withdraw_va_1: () => repayment().then(m => m.BorrowerWithdrawVa1),
  borrower_withdraw_va_2: () => repayment().then(m => m.BorrowerWithdrawVa2),
  borrower_withdraw_va_3: () => repayment().then(m => m.BorrowerWithdrawVa3),
  BankTransfer: () => repayment().then(m => m.BankTransfer),
  InternetBanking: () => repayment().then(m => m.InternetBanking),
  MobileBanking: () => repayment().then(m => m.MobileBanking),
  Teller: () => repayment().then(m => m.Teller),

  // Cash-loan data forms
  dataPersonalUPL1: () => cashLoan().then(m => m.DataPersonalUPL1),
  dataPersonalUPL2: () => cashLoan().then(m => m.DataPersonalUPL2),
  dataPersonalUPL3: () => cashLoan().then(m => m.DataPersonalUPL3),
  DataPersonalUplZipCode: () => cashLoan().then(m => m.DataPersonalUplZipCode),
  // The upl_data_employee routes and the UplData ones below are two sets with separate exports;
  // opening one in place of the other gives another screen.
  upl_data_employee_1: () => cashLoan().then(m => m.UplDataEmployee1),
  upl_data_employee_2: () => cashLoan().then(m => m.UplDataEmployee2),
  upl_data_employee_3: () => cashLoan().then(m => m.UplDataEmployee3),
  UplDataPersonal: () => cashLoan().then(m => m.UplDataPersonal),
  UplDataPersonalInformation: () => cashLoan().then(m => m.UplDataPersonalInformation),
  UplDataJob: () => cashLoan().then(m => m.UplDataJob),
  UplDataBank: () => cashLoan().then(m => m.UplDataBank),
  UplDataContacts: () => cashLoan().then(m => m.UplDataContacts),
  UplDataPhotos: () => cashLoan().then(m => m.UplDataPhotos),

  // Prepaid purchases
  PurchasePrepaid: () => prepaid().then(m => m.PurchasePrepaid),
  PurchasePrepaidPLN: () => prepaid().then(m => m.PurchasePrepaidPLN),
  PurchasePrepaidPulsa: () => prepaid().then(m => m.PurchasePrepaidPulsa),
  PurchasePrepaidEmoney: () => prepaid().then(m => m.PurchasePrepaidEmoney),
  PurchaseSummaryEmoney: () => prepaid().then(m => m.PurchaseSummaryEmoney),
  notifPrepaid: () => prepaid().then(m => m.NotifPrepaid),
  PurchasePrepaidHistory: () => prepaid().then(m => m.PurchasePrepaidHistory),
  PurchasePrepaidHistoryDetail: () => prepaid().then(m => m.PurchasePrepaidHistoryDetail),
  ListFavorite: () => prepaid().then(m => m.ListFavorite),
  ListFavoritePLN: () => prepaid().then(m => m.ListFavoritePLN),
  favoriteCardNumber: () => prepaid().then(m => m.FavoriteCardNumber),
  // The NoLogin routes have exports of their own, so consider the counterpart when you change
  // PurchasePrepaid, PurchasePrepaidPLN or PurchasePrepaidPulsa. PurchasePrepaidEmoney has no such
  // counterpart in this table.
  PurchasePrepaidNoLogin: () => prepaid().then(m => m.PurchasePrepaidNoLogin),
  PurchasePrepaidPLNNoLogin: () => prepaid().then(m => m.PurchasePrepaidPLNNoLogin),
  PurchasePrepaidPulsaNoLogin: () => prepaid().then(m => m.PurchasePrepaidPulsaNoLogin),

  // Paylater
  Disclaimer: () => paylater().then(m => m.Disclaimer),
  // This Checklist is the paylater module's own. The route already tells the product, so ofProduct
  // isn't needed, and the exports of this area do without the word Paylater.
  RegistrationNavigatorPaylater: () => paylater().then(m => m.Checklist),
  PaylaterDataPersonalPhotoUpload: () => paylater().then(m => m.CardPhoto),
  PaylaterDataPersonal1: () => paylater().then(m => m.DataPersonal1),
  PaylaterDataPersonal2: () => paylater().then(m => m.DataPersonal2),
  PaylaterDataPersonal3: () => paylater().then(m => m.DataPersonal3),
  PaylaterDataAlamatDomisili: () => paylater().then(m => m.DataDomicile),
  PaylaterDataEmployeePhotoUpload: () => paylater().then(m => m.EmployeeCardPhoto),
  PaylaterDataEmployee1: () => paylater().then(m => m.DataEmployee1),
  PaylaterDataEmployee2: () => paylater().then(m => m.DataEmployee2),
  PaylaterDataEmployee3: () => paylater().then(m => m.DataEmployee3),
  PaylaterDataBank: () => paylater().then(m => m.DataBank),
  PaylaterDataFamily: () => paylater().then(m => m.DataFamily),
  PaylaterAddDataFamily: () => paylater().then(m => m.AddDataFamily),
  // The route name is a poor guide to the export from here on: this one opens SectionPhoto, the
  // next DocumentList, and PaylaterPersonalPhotoWithText opens PhotoWithNumber.
  PhotoUploadPaylater: () => paylater().then(m => m.SectionPhoto),
  // Paylator is how the route is spelled among the destinations, so the key has to keep that
  // spelling.
  DataPersonalPhotoPaylatorNavigator: () => paylater().then(m => m.DocumentList),
  PaylaterPersonalPhotoWithText: () => paylater().then(m => m.PhotoWithNumber),
  PaylaterPersonalPhotosInput: () => paylater().then(m => m.Photos),
  PaylaterPersonalWebPDFViewer: () => paylater().then(m => m.Viewer),
  Camera64Paylater: () => paylater().then(m => m.Camera64),
  DataCreditCard: () => paylater().then(m => m.CreditCard),
  CreateloanPaylater: () => paylater().then(m => m.CreateLoan),

  // Agriculture and livestock loans
  RegistrationNavigatorAgriculture: () => farming().then(m => m.Checklist),
  DataPhotosNavigatorAgriculture: () => farming().then(m => m.DataPhotos),
  DataPersonalAgriculture1: () => farming().then(m => m.DataPersonal1),
  DataPersonalAgriculture2: () => farming().then(m => m.DataPersonal2),
  DataPersonalAgriculture3: () => farming().then(m => m.DataPersonal3),
  DataBusinessAgriculture: () => farming().then(m => m.DataBusiness),
  DataBankAgriculture: () => farming().then(m => m.DataBank),
  DataFamilyAgriculture: () => farming().then(m => m.DataFamily),
  DataAddFamilyAgriculture: () => farming().then(m => m.DataAddFamily),
  CreateLoanAgriculture: () => farming().then(m => m.CreateLoan),
  // One component shows the result for all three farming families, so it must accept the
  // properties of each of their result routes.
  CreateLoanResultAgriculture: async () => FarmingLoanResult,
  CreateLoanAgricultureNoLogin: () => farming().then(m => m.CreateLoanNoLogin),
  // Paylater at the end of these names doesn't lead to the paylater area. The entry resolves to
  // the very same component as RegistrationNavigatorAgriculture and RegistrationNavigatorPeternak,
  // so the component can't tell from the entry which of the three was opened.
  RegistrationNavigatorAgriculturePaylater: () => farming().then(m => m.Checklist),
  DataPhotosNavigatorAgriculturePaylater: () => farming().then(m => m.DataPhotos),
  DataPersonalAgriculture1Paylater: () => farming().then(m => m.DataPersonal1),
  DataPersonalAgriculture2Paylater: () => farming().then(m => m.DataPersonal2),
  DataPersonalAgriculture3Paylater: () => farming().then(m => m.DataPersonal3),
  DataBusinessAgriculturePaylater: () => farming().then(m => m.DataBusiness),
  DataBankAgriculturePaylater: () => farming().then(m => m.DataBank),
  DataFamilyAgriculturePaylater: () => farming().then(m => m.DataFamily),
  DataAddFamilyAgriculturePaylater: () => farming().then(m => m.DataAddFamily),
  CreateLoanAgriculturePaylater: () => farming().then(m => m.CreateLoan),
  CreateLoanResultAgriculturePaylater: async () => FarmingLoanResult,
  // Agriculture and AgriculturePaylater both have a loan page without login; the Peternak family
  // below has no such route.
  CreateLoanAgricultureNoLoginPaylater: () => farming().then(m => m.CreateLoanNoLogin),
  RegistrationNavigatorPeternak: () => farming().then(m => m.Checklist),
  // Photo in the singular, unlike DataPhotosNavigatorAgriculture: a route name put together from
  // the family's suffix would miss this one.
  DataPhotoNavigatorPeternak: () => farming().then(m => m.DataPhotos),
  DataPersonalPeternak1: () => farming().then(m => m.DataPersonal1),
  // A change to farming's DataPersonal2 shows on three routes: this one, DataPersonalAgriculture2
  // and DataPersonalAgriculture2Paylater.
  DataPersonalPeternak2: () => farming().then(m => m.DataPersonal2),
  DataPersonalPeternak3: () => farming().then(m => m.DataPersonal3),
  DataBusinessPeternak: () => farming().then(m => m.DataBusiness),
  DataBankPeternak: () => farming().then(m => m.DataBank),
  DataFamilyPeternak: () => farming().then(m => m.DataFamily),
  DataAddFamilyPeternak: () => farming().then(m => m.DataAddFamily),
  CreateLoanPeternak: () => farming().then(m => m.CreateLoan),
  CreateLoanResultPeternak: async () => FarmingLoanResult,

  // Partner programmes
  OmbrevixDisclaimer: () => partners().then(m => m.OmbrevixDisclaimer),
  // Exports of this area repeat the route names, partner prefix included, which keeps the
  // partners' screens apart within one module.
  OmbrevixRegistrationNavigator: () => partners().then(m => m.OmbrevixRegistrationNavigator),
  // Unlike the farming results this one belongs to its area, so it waits for the partners module
  // if that isn't loaded yet.
  OmbrevixCreatePlafonResult: () => partners().then(m => m.OmbrevixCreatePlafonResult),
  OmbrevixDataPersonal1: () => partners().then(m => m.OmbrevixDataPersonal1),
  OmbrevixDataPersonal2: () => partners().then(m => m.OmbrevixDataPersonal2),
  OmbrevixDataPersonal3: () => partners().then(m => m.OmbrevixDataPersonal3),
  OmbrevixDataBank: () => partners().then(m => m.OmbrevixDataBank),
  OmbrevixDataFamily1: () => partners().then(m => m.OmbrevixDataFamily1),
  OmbrevixDataFamilyAddList: () => partners().then(m => m.OmbrevixDataFamilyAddList),
  OmbrevixCreateLoan: () => partners().then(m => m.OmbrevixCreateLoan),
  BankPravenkoHome: () => partners().then(m => m.BankPravenkoHome),
  BankPravenkoRegistration: () => partners().then(m => m.BankPravenkoRegistration),
};
