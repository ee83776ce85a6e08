export { UsersPage as usersPage } from './entry/UsersPage';
export { WelcomePage } from './entry/WelcomePage';
export { ValidationPasswordIdle } from './gates/ValidationPasswordIdle';
export { ValidationPin } from './gates/ValidationPin';
export { ValidationPinIdle } from './gates/ValidationPinIdle';
export {
  CreateLoanResult,
  FarmingLoanResult as CreateLoanResultAgriculture,
  FarmingLoanResult as CreateLoanResultPeternak,
} from './notices/CreateLoanResult';
export { NotificationSuccess } from './notices/NotificationSuccess';
export { NotificationError, NotificationInfo, NotificationUnderConstruction } from './notices/notices';
export {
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
export { WebviewCreditCard } from './webviews/WebviewCreditCard';
