export { ChangeEmail } from './ChangeEmail';
export { ChangePassword } from './ChangePassword';
export { ChangePin } from './ChangePin';
export { Chat } from './Chat';
export { ChatDetail } from './ChatDetail';
export { Confirmation } from './Confirmation';
export { CreatePin } from './CreatePin';
export { ForgotPassword, ForgotPasswordNoLogin } from './ForgotPassword';
export { ForgotPin, ForgotPinNoLogin as forgotPinNoLogin } from './ForgotPin';
export { HelpSupport } from './HelpSupport';
export { Login } from './Login';
export { Notification } from './Notification';
export { OtpPage } from './OtpPage';
export { Profile } from './Profile';
export { SignUp } from './SignUp';
export { SignUpBorrowerOTP } from './SignUpBorrowerOTP';
export { SignUpBorrowerProfilePicture } from './SignUpBorrowerProfilePicture';
export {
  SignUpBorrowerEmail,
  SignUpBorrowerPassword,
  SignUpBorrowerPhone,
  SignupBorrowerNameIdCard,
} from './signUpSteps';
