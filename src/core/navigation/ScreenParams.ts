// Only this file of core may import from features and screens: what it takes are types, which leave no code behind.
import type { CameraParams, TextCameraParams } from '../../features/capture/CameraShot';
import type { DocumentsHome } from '../../features/capture/documents/cashLoanDocuments';
import type { PersonalDocument } from '../../features/capture/documents/Documents';
import type { PhotoStepParams } from '../../features/capture/photoSteps';
import type { PinGateParams } from '../../features/credentials/PinGateParams';
import type { KtpReading } from '../../features/idCard/readKtp';
import type { KtpScanResult } from '../../features/idCard/TextRecognition';
import type { MessageBoard } from '../../features/inbox/messages';
import type { OtpType } from '../../features/otp/OtpTypes';
import type { OtpAction } from '../../features/otp/otpService';
import type { ProductCode } from '../../features/products/catalogue';
import type { RealAnswer } from '../../network/answer';
import type { TextLine } from '../../platform/abilities';
import type { FavoriteEntry } from '../../screens/prepaid/favourites/favouriteRequests';
import type { PrepaidHistoryEntry } from '../../screens/prepaid/history/purchases';
import type { PaymentFilterDefaults, PaymentFilterSelection } from '../../screens/repayment/paymentFilter';
import type { KtpRecord } from '../stores/emptyKtpRecord';
import type { Destination, RouteName, RouteOf } from './screens';

/**
 * What a screen is opened with, in one line: `RouterDirector` asks for it, and the screen takes
 * `ScreenParams['ItsName']` as its properties. A screen that isn't here is opened with nothing.
 */
export interface ScreenParams {
  // The app itself
  ValidationPin: PinGateParams;
  ValidationPinIdle: PinGateParams;
  ValidationPasswordIdle: { action?: () => void };

  // Web views, notices and information pages
  WebviewCreditCard: { url: string };
  WebviewBanner: { title?: string; url?: string };
  NotificationSuccess: {
    /** Where the button leads. */
    goTo?: PlainDestination;
    textTop?: string;
    textBottom?: string;
    /** Above the button: where to look next. */
    line?: string;
    /** Runs before the screen is left. */
    action?: () => void;
    /** UPL_DATA_COMPLETE shows another picture. */
    type?: string;
  };
  NotificationError: { goTo?: PlainDestination };
  NotificationInfo: { goTo?: PlainDestination };
  NotificationUnderConstruction: { action?: () => void };

  // Sign-in, sign-up, account and help
  ChangePin: { createNewPIN?: boolean };
  ChatDetail: { propsData: MessageBoard };
  OtpPage: {
    tipe: OtpType;
    /** Goes on once the code has been accepted. */
    action: OtpAction;
  };
  SignUp: { data?: PhotoStepParams };
  SignUpBorrowerOTP: {
    /** "RESET_PASSWORD" sends the code by e-mail. */
    tipe?: string;
    /** Goes on once the code has been accepted. */
    action?: () => void;
  };

  // Camera, ID-card recognition and document photos
  Camera: CameraParams;
  CameraActionBase64: TextCameraParams;
  personalPhotoWithText: DocumentParams;
  personalPhotoMultipleInputV2: DocumentParams;
  personalWebPDFViewer: DocumentParams;
  CameraV2: { data?: PhotoStepParams };
  CameraV2Preview: { data?: PhotoStepParams };
  KTPRecognition: {
    /** The product whose photo step opens when the card can't be read. */
    routeKTPMiss?: ProductCode;
    /** Hears what was read. */
    action?: (result: KtpScanResult) => void;
  };
  TextShow: { text?: (Pick<TextLine, 'text'> & { lines: Pick<TextLine, 'text' | 'words'>[] })[] };
  KTPOCRRegistration: { codeName: ProductCode; take: (card: KtpRecord) => void };
  KTPOCRRegistrationV2: { codeName: 'KASVIRO_FORM'; action: KtpReading };

  // Registration checklist and data forms
  registrationPhotosUpload: { data?: PhotoStepParams };

  // Cash-loan data forms
  UplDataPersonal: {
    data?: PhotoStepParams;
    /** Nothing is loaded yet: the way leads over the ID card and back here. */
    begins?: boolean;
  };

  // Paylater
  PhotoUploadPaylater: { data?: PhotoStepParams };
  PaylaterPersonalPhotoWithText: { data: PersonalDocument };
  PaylaterPersonalPhotosInput: { data: PersonalDocument };
  PaylaterPersonalWebPDFViewer: { data: PersonalDocument };
  Camera64Paylater: TextCameraParams;

  // Agriculture and livestock loans
  DataPhotosNavigatorAgriculture: { data?: PhotoStepParams };
  DataPhotosNavigatorAgriculturePaylater: { data?: PhotoStepParams };
  DataPhotoNavigatorPeternak: { data?: PhotoStepParams };

  // Loan applications and credit limits
  CreatePlafonResult: {
    /** To the request for the limit. */
    data: RealAnswer;
  };
  reviewDataMultiplePhotos: { data: PersonalDocument };

  // Partner programmes
  OmbrevixCreatePlafonResult: ScreenParams['CreatePlafonResult'];

  // Repayment, withdrawal and history
  PaymentHistory: { defaultFilterPayment: PaymentFilterSelection };
  PaymentHistoryFilter: {
    defaultFilterPayment?: PaymentFilterDefaults;
  };

  // Prepaid purchases
  PurchasePrepaidPLN: ChosenNumber;
  PurchasePrepaidPulsa: ChosenNumber;
  PurchasePrepaidEmoney: {
    /** For a guest, who may only look. */
    dummy?: boolean;
  };
  favoriteCardNumber: {
    /** Takes the chosen entry; the product has then to be chosen anew. */
    tap?: (entry: FavoriteEntry, nominal: null) => void;
    /** "OVO" and "GOPAY" keep phone numbers instead of cards. */
    productType?: string;
    /** false: a number is saved without asking whom it belongs to. */
    isPulsa?: boolean;
  };
  notifPrepaid: {
    /** In place of the usual words. */
    textTop?: string;
    textBottom?: string;
  };
  PurchasePrepaidHistory: { from?: 'notificationSuccess' };
  PurchasePrepaidHistoryDetail: { data: PrepaidHistoryEntry };
}

type DocumentParams = {
  data: PersonalDocument;
  /** The list to which it returns. */
  home?: DocumentsHome;
};

type ChosenNumber = {
  /** Taken from the favourites. */
  nomor?: string;
};

type WithParams = keyof ScreenParams;
type MustHaveParams = { [R in WithParams]: object extends ScreenParams[R] ? never : R }[WithParams];

/** What may be opened with nothing. */
export type PlainDestination = { [D in Destination]: RouteOf<D> extends MustHaveParams ? never : D }[Destination];

/** What RouterDirector asks for beside the destination. */
export type ParamsOf<D extends Destination> = [D] extends [PlainDestination]
  ? [params?: ScreenParams[Extract<RouteOf<D>, WithParams>]]
  : [params: ScreenParams[Extract<RouteOf<D>, WithParams>]];

/** The properties that a screen gets; `openings` is for useOpening. */
export type PropertiesOf<R extends RouteName> = (R extends WithParams ? ScreenParams[R] : object) & {
  openings?: number;
};
