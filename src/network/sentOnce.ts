import { Endpoints } from './endpoints';

/**
 * What moves money, files an application, changes a credential or posts a message. When its answer is lost
 * it may have been carried out, so no client ever sends it again by itself.
 */
export const sentOnce: ReadonlySet<string> = new Set([
  Endpoints.PURCHASE_SAVE_PLN,
  Endpoints.PURCHASE_PULSA_SEND,
  Endpoints.PURCHASE_PULSA_SEND2,
  Endpoints.PURCHASE_PULSA_SEND3,
  Endpoints.BORROWER_WITHDRAW_DANA_PULSA2,
  Endpoints.BORROWER_WITHDRAW_LOAN_PAYMENT2,
  Endpoints.BORROWER_WITHDRAW_TRANSFER_BANK2,

  Endpoints.BORROWER_APPLY_LOAN2,
  Endpoints.BORROWER_APPLY_LOAN_UPL2,
  Endpoints.APPLY_LOAN_AGRICULTURE,
  Endpoints.CREATE_LOAN_PAYLATER,
  Endpoints.OMBREVIX_SUBMIT_LOAN,

  Endpoints.LOAN_SUBMIT3,
  Endpoints.UPL_SUBMIT,
  Endpoints.PAYLATER_SUBMIT,
  Endpoints.SUBMIT_LOAN_CEILING_AGRICULTURE,
  Endpoints.OMBREVIX_LOAN_LIST_SUBMIT,
  Endpoints.BORROWER_UPGRADE_PLAFON_PROCESS,
  Endpoints.BORROWER_UPGRADE_PLAFON_PROCESS2,
  Endpoints.PROCESS_UPGRADE_PAGU_UPL,
  Endpoints.BANK_REGISTRATION_NEW,

  Endpoints.SIGN_UP_BORROWER,
  Endpoints.CREATE_PIN,
  Endpoints.CHANGE_PIN_ENCRYPT3,
  Endpoints.FORGOT_PIN,
  Endpoints.REQUEST_PIN,
  Endpoints.CHANGE_EMAIL2,
  Endpoints.CHANGE_PASSWORDS_ENCRYPT3,
  Endpoints.FORGOT_PASSWORD_EMAIL,
  Endpoints.FORGOT_PASSWORD_EMAIL_NO_LOGIN,
  Endpoints.FORGOT_PASSWORD_OTP,

  Endpoints.CHAT_SENDMESSAGEPOST,
]);

/**
 * What the server counts as a try, to block a PIN, a password or a code after a few wrong ones. A lost answer may have
 * cost one already, so no client spends another by itself; the borrower may.
 */
export const countedTries: ReadonlySet<string> = new Set([
  Endpoints.BORROWER_LOGIN_ENCRYPT,
  Endpoints.VALIDATION_PIN,
  Endpoints.VALIDATION_PASSWORD,
  Endpoints.VALIDATION_PASSWORD_IS_MATCH,
  Endpoints.BORROWER_OTP_VALID,
  Endpoints.BORROWER_OTP_VALID2,
]);
