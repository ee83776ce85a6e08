/*
 * Gathers the partner screens under one import and adds to ScreenParams what the result page must
 * be given.
 */
import type { RealAnswer } from '../../network/answer';

export { BankPravenkoRegistration } from './BankAccountForm';
export { BankPravenkoHome } from './BankOffer';
export { OmbrevixCreateLoan } from './loan';
export { OmbrevixDisclaimer } from './Programme';
export {
  OmbrevixCreatePlafonResult,
  OmbrevixDataBank,
  OmbrevixDataFamily1,
  OmbrevixDataFamilyAddList,
  OmbrevixDataPersonal1,
  OmbrevixDataPersonal2,
  OmbrevixDataPersonal3,
  OmbrevixRegistrationNavigator,
} from './registration';

/** What these screens are opened with. */
declare module '../../core/navigation/ScreenParams' {
  interface ScreenParams {
    /**
     * Merged into the interface declared elsewhere; the page reads both the message and the
     * success from data, so a refusal fits too.
     */
    OmbrevixCreatePlafonResult: {
      /** To the request for the limit. */
      data: RealAnswer;
    };
  }
}
