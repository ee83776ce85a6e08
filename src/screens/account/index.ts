/*
 * Gathers the account screens under one import path and adds the parameters of some of them to the
 * navigation's ScreenParams. That second part exists for the type checker alone and leaves nothing
 * at run time.
 */
import type { PhotoStepParams } from '../../features/capture/photoSteps';
import type { MessageBoard } from '../../features/inbox/messages';
import type { OtpType } from '../../features/otp/OtpTypes';
import type { OtpAction } from '../../features/otp/otpService';

export { ChangeEmail } from './ChangeEmail';
export { ChangePassword } from './ChangePassword';
export { ChangePin } from './ChangePin';
export { Chat } from './Chat';
export { ChatDetail } from './ChatDetail';
export { CreatePin } from './CreatePin';
export { ForgotPassword, ForgotPasswordNoLogin } from './ForgotPassword';
export { ForgotPin, ForgotPinNoLogin as forgotPinNoLogin } from './ForgotPin';
export { HelpSupport } from './HelpSupport';
export { Confirmation } from './kept/Confirmation';
export { Notification } from './kept/Notification';
export { SignUpBorrowerOTP } from './kept/SignUpBorrowerOTP';
export { SignUpBorrowerProfilePicture } from './kept/SignUpBorrowerProfilePicture';
export {
  SignUpBorrowerEmail,
  SignUpBorrowerPassword,
  SignUpBorrowerPhone,
  SignupBorrowerNameIdCard,
} from './kept/signUpSteps';
export { Login } from './Login';
export { OtpPage } from './OtpPage';
export { Profile } from './Profile';
export { SignUp } from './SignUp';

/** What these screens are opened with. */
declare module '../../core/navigation/ScreenParams' {
  // Interfaces of the same name merge, so these entries join those declared elsewhere instead of
  // replacing them.
  interface ScreenParams {
    ChangePin: { createNewPIN?: boolean };
    ChatDetail: { propsData: MessageBoard };
    /**
     * Both parameters are required here: the page can't choose a kind of code or a next step by
     * itself.
     */
    OtpPage: {
      tipe: OtpType;
      /** Goes on once the code has been accepted. */
      action: OtpAction;
    };
    SignUp: { data?: PhotoStepParams };
    /**
     * Both are optional here. Opened with neither, the screen asks for a registration code and
     * goes back one page once it is accepted.
     */
    SignUpBorrowerOTP: {
      /** "RESET_PASSWORD" sends the code by e-mail. */
      tipe?: string;
      /** Goes on once the code has been accepted. */
      action?: () => void;
    };
  }
}
