import { type EndpointName, Endpoints, type Kind } from '../src/network/endpoints';
import { asRecord, asText } from '../src/network/readAnswer';
import type { Reply } from './reply';

/** What the app may count on in the real server's answers of an endpoint, and no more. */
interface Promised {
  /** The statuses that are told apart, beside "SUCCESS". Any other refusal is "FAILED", and an empty list a success. */
  also?: readonly string[];
  /** The same where an answer may lack its status: these alone are told, in every other answer there is none. */
  only?: readonly string[];
  /** The fields that are numbers. All others may be numbers or texts. */
  numbers?: readonly string[];
}

const bill = { numbers: ['penalty', 'totalTagihan'] };
const tenorRange = { numbers: ['MinTenor', 'MaxTenor', 'MultipleTenor'] };

/** Of an endpoint that isn't here: "SUCCESS" or not, and the names of its fields. */
const promised: { readonly [Name in EndpointName<Kind>]?: Promised } = {
  // Session, devices and menus
  SINGLE_LOGIN_CHECKING: { only: ['FORCE_SIGN_IN'] },
  DEVICE_CHECKING: { only: ['EXISTS'] },
  DEVICE_INSERT: { only: [] },
  DEVICE_ACTIVE: { only: [] },
  DEVICE_INACTIVE: { only: [] },
  STATUS_MENU: { also: ['FORCE_UPDATE'] },
  USERINFO3: { numbers: ['profilPhotoId', 'totalUnreadMessage'] },

  // Sign-up, PIN and codes
  CHECK_CONTACT_NUMBER: { also: ['PHONE_REFERENCE_DOESNT_EXISTS'] },
  CHECK_PASSWORD: { also: ['INVALID_PASSWORD'] },
  FACE_IS_ALIVE: { only: ['SUCCESS'], numbers: ['result'] },
  IS_HAVE_PIN: { only: ['SUCCESS'] },
  REQUEST_PIN: { only: [] },
  CREATE_PIN: { also: ['SUCCESS_CREATE_PIN'] },
  VALIDATION_PIN: { also: ['BLOCK_PIN'] },
  VALIDATION_PASSWORD: { also: ['BLOCK_ACCOUNT_LOGON'] },
  VALIDATION_PASSWORD_IS_MATCH: { also: ['BLOCK_ACCOUNT_LOGON', 'INACTIVE'] },
  BORROWER_OTP_CONFIG: {
    numbers: [
      ...['maxResendCode', 'maxResendCodeDuration', 'otpCodeLength', 'otpValidDuration', 'maxErrorOTP', 'maxReuseOTP'],
    ],
  },
  BORROWER_OTP_SENDV3: { also: ['INTERVAL_OTP'], numbers: ['otpTried'] },
  BORROWER_OTP_SEND_BY_EMAIL: { also: ['INTERVAL_OTP'] },
  BORROWER_OTP_VALID2: { also: ['INVALID_OTP'] },

  // Home
  DASHBOARD_STATISTIC: { also: ['FORCE_SIGN_IN'], numbers: ['totalUnreadMessage'] },
  BORROWER_SALDO_VA: { numbers: ['saldo'] },
  BORROWER_GET_WALLET: { also: ['NOTFOUND'], numbers: ['lastBalanceAmount'] },

  // Lists of the pickers
  CATEGORY_EMPLOYMENT_STATUS: { only: [] },
  CATEGORY_KEKERABATAN: { only: [] },
  CATEGORY_BUSINESS_UNIT: { only: [] },
  CATEGORY_LAMA_USAHA_2_TAHUN: { only: [] },
  CATEGORY_STATUS_TEMPAT_USAHA: { only: [] },

  // Registration
  BORROWER_SHOW_EMPLOYMENT: { numbers: ['salary', 'salaryPaymentDate'] },
  SHOW_PERSONAL_AGRICULTURE_DATA: { numbers: ['jmlTanggungan'] },
  BORROWER_SHOW_KERABAT: { also: ['EMPTY'] },
  SHOW_FAMILY_DATA_PAYLATER: { also: ['EMPTY'] },
  SHOW_FAMILY_AGRICULTURE_DATA: { also: ['EMPTY'] },
  OMBREVIX_SHOW_FAMILY_DATA: { also: ['EMPTY'] },
  PAYLATER_SUBMIT: { also: ['BLACKLIST_ACCOUNT'] },

  // Loans
  BORROWER_AMOUNT_SLIDER: { numbers: ['amountMin', 'amountMaxLoan', 'amountMultiple'] },
  BORROWER_TENOR_SLIDER: tenorRange,
  BORROWER_TENOR_SLIDER_NO_LOGIN: tenorRange,
  BORROWER_DETAIL_NILAI_PENCAIRAN_UPL: { only: [] },
  BORROWER_DETAIL_NILAI_PENCAIRAN_UPL_NO_LOGIN: { only: [] },
  INSERT_IMAGE_INVOICE: { only: [] },

  // Repayment and history
  BORROWER_HOW_TO_PAY_LIST_DASHBOARD: bill,
  BORROWER_HOW_TO_PAY_LIST: bill,
  BORROWER_ACTIVE_LOAN_LIST: { numbers: ['amount', 'penalty', 'totalTagihan', 'loanDate'] },
  INSTALLMENT_LOAN_ACTIVE: { numbers: ['installment', 'bayar', 'dueDate', 'tgl_bayar'] },
  BORROWER_LOAN_HISTORY: {
    also: ['EMPTY'],
    numbers: ['loanAmount', 'penalty', 'tenor', 'totalBill', 'loanDate', 'overDueDate'],
  },
  AMOR_HISTORY: { numbers: ['InstallmentAmount', 'paymentAmount', 'dueDate', 'paymentDate'] },
  BORROWER_WITHDRAW_TRANSFER_BANK2: { also: ['BERHASIL'] },

  // Purchases
  CHECK_STATUS_LOAN_FOR_PURCHASE_PREPAID: { also: ['LIMITED_PAGU'] },
  PREPAID_PURCHASE_SIMULATION: { only: [] },
  PURCHASE_LIST_PLN: { only: [] },
  PURCHASE_LIST_PLN_NO_LOGIN: { only: [] },
  PURCHASE_PULSA_LIST: { also: ['EMPTY'] },
  PURCHASE_PULSA_LIST_NO_LOGIN: { also: ['EMPTY'] },
  PURCHASE_PULSA_SEND3: { also: ['BERHASIL'] },
  PURCHASE_PULSA_HISTORY: { also: ['EMPTY'] },
};

const byPath = new Map<string, Promised>(
  Object.entries(promised).map(([name, row]) => [Endpoints[name as EndpointName<Kind>], row]),
);

/** Leading zeros would be lost, and of a long number its last digits. */
const SHORT_NUMBER = /^(0|[1-9]\d{0,8})$/;

function retype(value: unknown, toText: boolean) {
  if (toText) return typeof value === 'number' ? String(value) : value;
  return typeof value === 'string' && SHORT_NUMBER.test(value) ? Number(value) : value;
}

const isNothing = (value: unknown) =>
  value === null || value === undefined || (typeof value === 'object' && Object.keys(value).length === 0);

function loosenValue(value: unknown, toText: boolean, numbers: readonly string[]): unknown {
  if (Array.isArray(value)) return value.map(each => loosenValue(each, toText, numbers));
  if (typeof value !== 'object' || value === null) return retype(value, toText);
  const fields = Object.entries(value).map(([name, field]) => [
    name,
    numbers.includes(name) ? field : loosenValue(field, toText, numbers),
  ]);
  return Object.fromEntries(fields.filter(([, field]) => !isNothing(field)));
}

function loosenStatus(status: string, { also = [], only }: Promised): string | undefined {
  if (only && status !== 'EXPKELVO45') return only.includes(status) ? status : undefined;
  if (['SUCCESS', 'EXPKELVO45', ...also].includes(status)) return status;
  return status === 'EMPTY' ? 'SUCCESS' : 'FAILED';
}

/** The same answer, as loosely as the real server may give it. */
export function loosen(path: string, { fields, secret, bare }: Reply): Reply {
  const row = byPath.get(path) ?? {};
  const loosely = (value: unknown) => loosenValue(value, path.length % 2 === 0, row.numbers ?? []);
  const statusName = bare ? 'status' : 'responseStatus';
  const status = asText(fields[statusName]);
  // Somebody's first loan is open to him whatever the status says.
  const isFirst = asRecord(secret).isFirstBorrower === true;
  const hasData = secret !== undefined || fields.data !== undefined;
  const looseSecret = loosely(secret);
  return {
    fields: {
      ...asRecord(loosely(fields)),
      [statusName]: loosenStatus(status, isFirst ? { only: [] } : row),
      // What an answer of ours has no data for, nobody reads any of.
      ...(!bare && !hasData && /SUCCESS|BERHASIL/.test(status) && { data: 'OK' }),
    },
    secret: isNothing(looseSecret) ? undefined : looseSecret,
    bare,
  };
}
