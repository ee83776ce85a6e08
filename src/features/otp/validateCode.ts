import { tell } from '../../core/dialogs';
import { whileLoading } from '../../core/overlays/whileLoading';
import { isSuccess } from '../../network/answer';
import { asNumber } from '../../network/readAnswer';
import { keepOtpStore, type OTPSessionEntry } from './OTPStore';
import { OtpTypes } from './OtpTypes';
import { apiOTPValid, apiOTPValidNew } from './otpService';
import { isShut } from './otpTiming';

/** `refused` has already been told to the borrower. */
type CodeOutcome = 'accepted' | 'wrong' | 'refused';

/** Lets the server judge a code. The last wrong one begins a lock-out, which counts from now. */
export async function validateCode(entry: OTPSessionEntry, phone: string, code: string): Promise<CodeOutcome> {
  const isByEmail = entry.type === OtpTypes.FORGOT_OTP_RESET_CONST;
  const judged = isByEmail ? apiOTPValid(code, entry.reffNumber) : apiOTPValidNew(code, phone);
  const answer = await whileLoading(judged, 'loading_code');
  if (answer.kind === 'none') return 'refused';
  entry.otpTried = asNumber(answer.callback.otpTried) ?? entry.otpTried;
  const isWrong = answer.status === 'INVALID_OTP';
  if (isWrong && isShut(entry)) Object.assign(entry, { isInterval: true, inTime: Date.now() });
  keepOtpStore();
  if (isSuccess(answer)) return 'accepted';
  if (isWrong && !isShut(entry)) return 'wrong';
  tell(answer.message);
  return 'refused';
}
