import { useEffect, useState } from 'react';
import { PagePop } from '../../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../../core/navigation/ScreenParams';
import { isInUse, OTPStore } from '../../../features/otp/OTPStore';
import { OtpTypes } from '../../../features/otp/OtpTypes';
import { requestOTPService } from '../../../features/otp/otpService';
import { OtpPage } from '../OtpPage';

/**
 * The older address of the code page: it asks for the server's limits by itself. What the code is for is done by
 * `action`, as on the newer page: a password typed before isn't kept until then.
 */
export function SignUpBorrowerOTP({ tipe, action = PagePop }: ScreenParams['SignUpBorrowerOTP']) {
  const type = tipe === 'RESET_PASSWORD' ? OtpTypes.FORGOT_OTP_RESET_CONST : OtpTypes.OTP_REGISTER_BORROWER_CONST;
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    void requestOTPService(undefined, type).then(() => {
      if (OTPStore.data.some(entry => isInUse(entry) && entry.type === type)) setReady(true);
      else PagePop();
    });
  }, [type]);
  return isReady ? <OtpPage tipe={type} action={() => action()} /> : null;
}
