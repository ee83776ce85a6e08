import type { PlainDestination } from '../core/navigation/ScreenParams';
import type { PinGateParams } from '../features/credentials/PinGateParams';

// The app's own screens, listed as an area of `screens` lists its own.
export { UsersPage as usersPage } from './entry/UsersPage';
export { WelcomePage } from './entry/WelcomePage';
export { ValidationPin } from './gates/ValidationPin';
export { ValidationPinIdle } from './gates/ValidationPinIdle';
export { NotificationError, NotificationInfo, NotificationUnderConstruction } from './kept/notices';
export { ValidationPasswordIdle } from './kept/ValidationPasswordIdle';
export { WebviewCreditCard } from './kept/WebviewCreditCard';
export { WebviewAsuransiMobil, WebviewAsuransiTravel, WebviewPravenko, WebviewTNCBank } from './kept/webviews';
export {
  CreateLoanResult,
  FarmingLoanResult as CreateLoanResultAgriculture,
  FarmingLoanResult as CreateLoanResultPeternak,
} from './notices/CreateLoanResult';
export { NotificationSuccess } from './notices/NotificationSuccess';
export {
  Attention,
  WebviewBanner,
  WebviewFAQ,
  WebviewPage,
  WebviewPrivacyPolicy,
  WebviewTNC,
  WhatIsPin,
} from './webviews/pages';

/** What these screens are opened with. */
declare module '../core/navigation/ScreenParams' {
  interface ScreenParams {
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
  }
}
