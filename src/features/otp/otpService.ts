import { RouterDirector } from '../../core/navigation/RouterDirector';
import { NumberGeneratorMillis } from '../../core/numberHelpers';
import { whileLoading } from '../../core/overlays/whileLoading';
import { borrowerStore } from '../../core/stores/borrowerStore';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { loginStore } from '../../core/stores/loginStore';
import { accepted } from '../../network/accepted';
import { type Answer, isSuccess } from '../../network/answer';
import { postAPIBackground, postAPIEncryptBackgroundV2, postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { platformName } from '../../network/operatingSystem';
import { asFlag, asNumber, asRecord } from '../../network/readAnswer';
import { ensureToken } from '../push/pushToken';
import { isInUse, keepOtpStore, type OTPSessionEntry, OTPStore, type OtpPolicy, restoreOtpStore } from './OTPStore';
import { type OtpType, OtpTypes } from './OtpTypes';

/** Runs once the person has proved to hold the phone; gets the place of the entry in the store. */
export type OtpAction = (index: number) => Promise<void> | void;

export function phoneFor(type: OtpType): string {
  const known = [informationStoreBorrower.telephone, loginStore.telephone];
  if (type === OtpTypes.OTP_REGISTER_BORROWER_CONST) known.unshift(borrowerStore.noHp);
  return known.find(Boolean) ?? '';
}

function readPolicy(data: unknown): OtpPolicy {
  const policy = asRecord(data);
  const number = (field: string, usual: number) => asNumber(policy[field]) ?? usual;
  return {
    isOtpBorrowerReg: asFlag(policy.isOtpBorrowerReg),
    maxResendCode: number('maxResendCode', 5),
    maxResendCodeDuration: number('maxResendCodeDuration', 300),
    otpCodeLength: number('otpCodeLength', 4),
    otpValidDuration: number('otpValidDuration', 300),
    maxErrorOTP: number('maxErrorOTP', 5),
    maxReuseOTP: number('maxReuseOTP', 300),
  };
}

/** The same phone goes on with its counters and lock-outs; another one starts anew. */
function prepareEntry(type: OtpType, policy: OtpPolicy): void {
  const handphone = phoneFor(type);
  const place = OTPStore.data.findIndex(entry => entry.type === type);
  const found = OTPStore.data[place];
  if (isInUse(found) && found.handphone && found.handphone === handphone) return;
  const fresh: OTPSessionEntry = {
    type,
    reffNumber: NumberGeneratorMillis(),
    inTime: Date.now(),
    ...policy,
    otpTried: null,
    otpTriedResend: null,
    isInterval: false,
    isSend: false,
    handphone,
  };
  if (found) OTPStore.data[place] = fresh;
  else OTPStore.data.push(fresh);
}

async function askPolicy(): Promise<Answer<OtpPolicy>> {
  await ensureToken();
  return postAPIEncryptV2(Endpoints.BORROWER_OTP_CONFIG, { reads: readPolicy });
}

/** Asks for the server's limits, then opens the page that sends and takes the code. */
export async function requestOTPService(action: OtpAction | undefined, type: OtpType): Promise<void> {
  const [answer] = await whileLoading(Promise.all([askPolicy(), restoreOtpStore()]));
  const policy = accepted(answer);
  if (!policy) return;
  prepareEntry(type, policy.value);
  keepOtpStore();
  if (action) RouterDirector('OTP_SERVICE_PAGE', { tipe: type, action });
}

type SmsRequest = { challengeCharacter: string; phoneNumber: string; referenceNumber: number; info: string };

/** Sends a code by SMS and notes the answer in the entry. Nothing is sent once the sign-up has been accepted. */
export async function apiOTPSend(sms: SmsRequest, index: number): Promise<Answer | undefined> {
  const entry = OTPStore.data[index];
  if (OTPStore.alreadySuccessSignUp || !isInUse(entry)) return undefined;
  const triedBefore = entry.otpTried;
  const fields = { ...sms, device: platformName() };
  const answer = await postAPIEncryptBackgroundV2(Endpoints.BORROWER_OTP_SENDV3, { fields, data: fields });
  // The entry may have begun another code, or another phone's, meanwhile.
  if (OTPStore.data[index] !== entry || entry.reffNumber !== sms.referenceNumber) return undefined;
  entry.isInterval = false;
  if (answer.kind === 'none') return answer;
  if (isSuccess(answer) || answer.status === 'INTERVAL_OTP') {
    entry.isSend = true;
    entry.isInterval = true;
    entry.otpTriedResend = asNumber(answer.callback.otpTried) ?? entry.otpTriedResend;
    if (isSuccess(answer) && entry.otpTried === triedBefore) entry.otpTried = 0;
  }
  keepOtpStore();
  return answer;
}

/** Sends a code by e-mail. */
export async function apiOTPEmailSend(email: string, index: number): Promise<Answer | undefined> {
  const entry = OTPStore.data[index];
  if (!isInUse(entry)) return undefined;
  const answer = await postAPIBackground(Endpoints.BORROWER_OTP_SEND_BY_EMAIL, {
    fields: { email: email.toLowerCase(), referenceNumber: entry.reffNumber, device: platformName(), info: entry.type },
  });
  entry.isSend = answer.kind === 'answer';
  entry.isInterval = entry.isSend;
  return answer;
}

export const apiOTPValidNew = (otp: string, phoneNumber: string): Promise<Answer> =>
  postAPIEncryptV2(Endpoints.BORROWER_OTP_VALID2, { data: { otp, phoneNumber } });

/** For the older OTP page, which names the code by its reference number. */
export const apiOTPValid = (otp: string, referenceNumber: number): Promise<Answer> =>
  postAPIEncryptV2(Endpoints.BORROWER_OTP_VALID, { data: { otp, referenceNumber } });

/** Forgets a purpose whose flow is done. The other entries keep their places. */
export function clearOTPStoreIndex(index: number): void {
  OTPStore.data[index] = {
    type: '',
    reffNumber: '',
    inTime: '',
    isOtpBorrowerReg: '',
    maxResendCodeDuration: '',
    otpCodeLength: '',
    otpValidDuration: '',
  };
  keepOtpStore();
}
