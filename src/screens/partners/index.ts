import type { RealAnswer } from '../../network/answer';

export { BankPravenkoRegistration } from './BankAccountForm';
export { BankPravenkoHome } from './BankOffer';
export { OmbrevixCreatePlafonResult, OmbrevixRegistrationNavigator } from './Checklist';
export { OmbrevixCreateLoan } from './loan';
export { OmbrevixDisclaimer } from './Programme';
export {
  OmbrevixDataBank,
  OmbrevixDataFamily1,
  OmbrevixDataFamilyAddList,
  OmbrevixDataPersonal1,
  OmbrevixDataPersonal2,
  OmbrevixDataPersonal3,
} from './registration';

/** What these screens are opened with. */
declare module '../../core/navigation/ScreenParams' {
  interface ScreenParams {
    OmbrevixCreatePlafonResult: {
      /** To the request for the limit. */
      data: RealAnswer;
    };
  }
}
