import { settings } from '../src/core/settings';
import { Endpoints as E } from '../src/network/endpoints';

export type Key = 'long' | 'push';

/** Their data travel under the push token; those of all others under the long key. */
const pushed = new Set<string>([
  // Sign-in, sign-up and account
  E.BORROWER_LOGIN_ENCRYPT,
  E.USERINFO3,
  E.SIGN_UP_BORROWER,
  E.CHECK_PASSWORD,
  E.VALIDATION_PASSWORD,
  E.VALIDATION_PASSWORD_IS_MATCH,
  E.VALIDATION_PIN,
  E.CREATE_PIN,
  E.CHANGE_PIN_ENCRYPT3,
  E.FORGOT_PIN,
  E.GET_URL_FORGOT_PASS,
  E.CHANGE_EMAIL2,
  E.CHANGE_PASSWORDS_ENCRYPT3,
  E.FORGOT_PASSWORD_EMAIL,
  E.FORGOT_PASSWORD_EMAIL_NO_LOGIN,
  E.BORROWER_OTP_CONFIG,
  E.BORROWER_OTP_SENDV3,
  E.BORROWER_OTP_VALID,
  E.BORROWER_OTP_VALID2,

  // Registration of the trader and the cash loan
  E.BORROWER_LIST_VALIDATION,
  E.BORROWER_CHECK_DATA,
  E.BORROWER_SHOW_PERSONAL_DATA,
  E.BORROWER_SHOW_DATA_USAHA,
  E.BORROWER_SHOW_KERABAT,
  E.BORROWER_SAVE_KERABAT,
  E.BORROWER_LIST_VALIDATION_UPL,
  E.BORROWER_CHECK_REGION,
  E.SHOW_PERSONAL_DATA_UPL,
  E.SAVE_PERSONAL_DATA_UPL,
  E.BORROWER_UPL_SHOW_DOMISILI,
  E.BORROWER_UPL_SAVE_DOMISILI,
  E.BORROWER_SHOW_EMPLOYMENT,
  E.BORROWER_UPL_SAVE_EMPLOYMENT,
  E.UPL_PERSONAL_PHOTOS_DOCUMENTS,
  E.UPL_PERSONAL_SAVE_DOCUMENTS,
  E.UPL_SUBMIT,
  E.ON_OFF_OCR,
  E.IS_EDITED_OCR_DATA,
  E.SAVE_OCR_DATA,

  // Cash loan
  E.BORROWER_CHECK_STATUS_CREATE_LOAN_UPL,
  E.BORROWER_AMOUNT_SLIDER,
  E.BORROWER_TENOR_SLIDER,
  E.BORROWER_DETAIL_NILAI_PENCAIRAN_UPL,
  E.BORROWER_DETAIL_NILAI_PENCAIRAN_UPL_NO_LOGIN,
  E.BORROWER_APPLY_LOAN_UPL2,
  E.CHECK_UPGRADE_PAGU_UPL,
  E.PROCESS_UPGRADE_PAGU_UPL,

  // Balances
  E.BORROWER_GET_WALLET,
  E.BORROWER_LOAN_LIST,
  E.BORROWER_WITHDRAW_DANA_PULSA2,
  E.BORROWER_WITHDRAW_LOAN_PAYMENT2,
  E.BORROWER_WITHDRAW_TRANSFER_BANK2,

  // Collateral loan: its bank form, personal data and loan use the long key
  E.OMBREVIX_LIST_DATA,
  E.OMBREVIX_LIST_DATA_SUBMIT,
  E.OMBREVIX_SHOW_PERSONAL_DATA,
  E.OMBREVIX_SHOW_FAMILY_DATA,
  E.OMBREVIX_SAVE_FAMILY_DATA,
]);

/** The cash loan's forms and those of other products call them, each with its own key. */
const shared = new Set<string>([E.BORROWER_UPL_SHOW_DATA_BANK, E.BORROWER_UPL_SAVE_DATA_BANK, E.CHECK_AGE_SERVER]);

/** The key of an endpoint; nothing where both will do. */
export const keyOf = (path: string): Key | undefined =>
  shared.has(path) ? undefined : pushed.has(path) ? 'push' : 'long';

export const kindOf = (key: string): Key => (key === settings.longKey ? 'long' : 'push');
