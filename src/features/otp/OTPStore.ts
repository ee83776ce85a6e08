import { createPersonalStore } from '../../core/createStore';
import { loadFromOffline, OfflineStoreKeys, saveToOffline } from '../../core/offlineStore';
import { asFlag, asNumber, asText, listOf, recordOf } from '../../network/readAnswer';
import { type OtpType, OtpTypes } from './OtpTypes';

/** The server's limits. Times are in seconds. */
export interface OtpPolicy {
  /** A code that was sent and still counts serves again when the page is reopened. */
  isOtpBorrowerReg: boolean;
  maxResendCode: number;
  maxResendCodeDuration: number;
  otpCodeLength: number;
  otpValidDuration: number;
  maxErrorOTP: number;
  /** Length of a lock-out. */
  maxReuseOTP: number;
}

/** One purpose's codes for one phone number. The code itself is never kept. */
export interface OTPSessionEntry extends OtpPolicy {
  type: OtpType;
  /** Names the current code to the server. */
  reffNumber: number;
  /** When the current code or lock-out began. */
  inTime: number;
  /** Wrong entries and used resends, as the server counts them. */
  otpTried: number | null;
  otpTriedResend: number | null;
  isInterval: boolean;
  /** The server has answered the request for the current code. */
  isSend: boolean;
  handphone: string;
}

/** What is left of an entry when its flow is done; others keep their place in the list. */
interface SpentEntry {
  type: '';
  [field: string]: unknown;
}

export const OTPStore = createPersonalStore(() => ({
  data: [] as (OTPSessionEntry | SpentEntry)[],
  /** Since an accepted sign-up no code leaves, until the next sign-up begins. */
  alreadySuccessSignUp: false,
  /** Reference number of the older OTP page. */
  reffno: undefined as number | undefined,
}));

export const isInUse = (entry: OTPSessionEntry | SpentEntry | undefined): entry is OTPSessionEntry =>
  Boolean(entry?.type);

export const keepOtpStore = () => void saveToOffline(OfflineStoreKeys.OTP_STORE_CONST, OTPStore);

const readEntry = recordOf<OTPSessionEntry>({
  type: sent => Object.values(OtpTypes).find(type => type === sent),
  reffNumber: asNumber,
  inTime: asNumber,
  isOtpBorrowerReg: asFlag,
  maxResendCode: asNumber,
  maxResendCodeDuration: asNumber,
  otpCodeLength: asNumber,
  otpValidDuration: asNumber,
  maxErrorOTP: asNumber,
  maxReuseOTP: asNumber,
  otpTried: sent => asNumber(sent) ?? null,
  otpTriedResend: sent => asNumber(sent) ?? null,
  isInterval: asFlag,
  isSend: asFlag,
  handphone: asText,
});

/** Brings back counters and lock-outs of an earlier run. What this run has counted is newer. */
export async function restoreOtpStore(): Promise<void> {
  if (OTPStore.data.length) return;
  const kept = await loadFromOffline(OfflineStoreKeys.OTP_STORE_CONST);
  const entries = listOf(readEntry)(kept?.data);
  if (entries && !OTPStore.data.length) OTPStore.data = entries;
}
