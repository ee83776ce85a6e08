import type { PhotoStepParams } from '../../features/capture/photoSteps';
import type { MessageBoard } from '../../features/inbox/messages';
import type { OtpType } from '../../features/otp/OtpTypes';
import type { OtpAction } from '../../features/otp/otpService';

/** What these screens are opened with. */
declare module '../../core/navigation/ScreenParams' {
  interface ScreenParams {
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
  }
}
