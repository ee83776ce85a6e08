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
