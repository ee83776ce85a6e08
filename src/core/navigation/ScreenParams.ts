import type { PersonalDocument } from '../../features/capture/documents/Documents';
import type { PhotoStepParams } from '../../features/capture/photoSteps';
import type { MessageBoard } from '../../features/inbox/messages';
import type { OtpType } from '../../features/otp/OtpTypes';
import type { OtpAction } from '../../features/otp/otpService';
import type { RealAnswer } from '../../network/answer';
import type { PaymentFilterDefaults, PaymentFilterSelection } from '../../screens/repayment/paymentFilter';
import type { Destination, RouteName, RouteOf } from './screens';

/**
 * What screens are opened with: `RouterDirector` asks for it, and a screen takes `ScreenParams['ItsName']` as its
 * properties. Each area adds its own in its `params.ts`. A screen that is in none is opened with nothing.
 */
export interface ScreenParams {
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

  // Cash-loan data forms
  UplDataPersonal: {
    data?: PhotoStepParams;
    /** Nothing is loaded yet: the way leads over the ID card and back here. */
    begins?: boolean;
  };

  // Agriculture and livestock loans
  DataPhotosNavigatorAgriculture: { data?: PhotoStepParams };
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
}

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
