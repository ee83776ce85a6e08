import { postAPIEncrypt, postAPIEncryptV2 } from './clients';
import { type Endpoint, Endpoints } from './endpoints';
import { TransactionIdentities as Identities, type TransactionIdentity } from './transactionIdentities';

type SecureSubmit = {
  /** Also decides which key enciphers the data. */
  post: typeof postAPIEncrypt;
  endpoint: Endpoint;
  identity: TransactionIdentity;
  /** Only the device that holds the account may go on. */
  singleLogin?: boolean;
  /** The outcome goes to the remote log. */
  logs?: boolean;
  /** Changes nothing: it may be repeated, and shows no loading screen of its own. */
  isLoad?: boolean;
};

const loan = { singleLogin: true, logs: true };
const money = { singleLogin: true };

/** The transactional requests. Each name is that of its endpoint, apart from the livestock loan, which shares one. */
const table = {
  PURCHASE_SAVE_PLN: {
    ...money,
    post: postAPIEncrypt,
    endpoint: Endpoints.PURCHASE_SAVE_PLN,
    identity: Identities.APPLY_PREPAID_TRANSACTION,
  },
  PURCHASE_PULSA_SEND3: {
    ...money,
    post: postAPIEncrypt,
    endpoint: Endpoints.PURCHASE_PULSA_SEND3,
    identity: Identities.APPLY_PREPAID_TRANSACTION,
  },
  BORROWER_WITHDRAW_DANA_PULSA2: {
    ...money,
    post: postAPIEncryptV2,
    endpoint: Endpoints.BORROWER_WITHDRAW_DANA_PULSA2,
    identity: Identities.SISA_SALDO_TRANSACTION,
  },
  BORROWER_WITHDRAW_LOAN_PAYMENT2: {
    ...money,
    post: postAPIEncryptV2,
    endpoint: Endpoints.BORROWER_WITHDRAW_LOAN_PAYMENT2,
    identity: Identities.LOAN_PAYMENT_TRANSACTION,
  },
  BORROWER_WITHDRAW_TRANSFER_BANK2: {
    ...money,
    post: postAPIEncryptV2,
    endpoint: Endpoints.BORROWER_WITHDRAW_TRANSFER_BANK2,
    identity: Identities.DEPOSIT_WITHDRAW_TRANSACTION,
  },

  BORROWER_APPLY_LOAN2: {
    ...loan,
    post: postAPIEncrypt,
    endpoint: Endpoints.BORROWER_APPLY_LOAN2,
    identity: Identities.CREATE_LOAN_TRANSACTION,
  },
  BORROWER_APPLY_LOAN_UPL2: {
    ...loan,
    post: postAPIEncryptV2,
    endpoint: Endpoints.BORROWER_APPLY_LOAN_UPL2,
    identity: Identities.CREATE_UPL_LOAN_TRANSACTION,
  },
  CREATE_LOAN_PAYLATER: {
    ...loan,
    post: postAPIEncrypt,
    endpoint: Endpoints.CREATE_LOAN_PAYLATER,
    identity: Identities.CREATE_PAYLATER_LOAN_TRANSACTION,
  },
  APPLY_LOAN_AGRICULTURE: {
    ...loan,
    post: postAPIEncrypt,
    endpoint: Endpoints.APPLY_LOAN_AGRICULTURE,
    identity: Identities.CREATE_AGRICULTURE_LOAN_TRANSACTION,
  },
  APPLY_LOAN_PETERNAK: {
    ...loan,
    post: postAPIEncrypt,
    endpoint: Endpoints.APPLY_LOAN_AGRICULTURE,
    identity: Identities.CREATE_PETERNAK_LOAN_TRANSACTION,
  },
  OMBREVIX_SUBMIT_LOAN: {
    ...loan,
    post: postAPIEncrypt,
    endpoint: Endpoints.OMBREVIX_SUBMIT_LOAN,
    identity: Identities.CREATE_LOAN_TRANSACTION,
  },

  LOAN_SUBMIT3: {
    ...loan,
    post: postAPIEncrypt,
    endpoint: Endpoints.LOAN_SUBMIT3,
    identity: Identities.CREATE_PLAFON_TRANSACTION,
  },
  BORROWER_UPGRADE_PLAFON_PROCESS2: {
    logs: true,
    post: postAPIEncrypt,
    endpoint: Endpoints.BORROWER_UPGRADE_PLAFON_PROCESS2,
    identity: Identities.UPGRADE_PLAFON_PROCESS_TRANSACTION,
  },
  OMBREVIX_LOAN_LIST_SUBMIT: {
    post: postAPIEncrypt,
    endpoint: Endpoints.OMBREVIX_LOAN_LIST_SUBMIT,
    identity: Identities.CREATE_PLAFON_TRANSACTION,
  },

  CHANGE_PIN_ENCRYPT3: {
    post: postAPIEncryptV2,
    endpoint: Endpoints.CHANGE_PIN_ENCRYPT3,
    identity: Identities.CHANGE_PIN_TRANSACTION,
  },
  CHANGE_EMAIL2: {
    post: postAPIEncryptV2,
    endpoint: Endpoints.CHANGE_EMAIL2,
    identity: Identities.CHANGE_EMAIL_TRANSACTION,
  },
  CHANGE_PASSWORDS_ENCRYPT3: {
    post: postAPIEncryptV2,
    endpoint: Endpoints.CHANGE_PASSWORDS_ENCRYPT3,
    identity: Identities.CHANGE_PASSWORD_TRANSACTION,
  },

  USERINFO3: {
    isLoad: true,
    post: postAPIEncryptV2,
    endpoint: Endpoints.USERINFO3,
    identity: Identities.INFORMATION_USER_TRANSACTION,
  },
  BANK_INFO_ACCOUNT_NEW: {
    isLoad: true,
    post: postAPIEncrypt,
    endpoint: Endpoints.BANK_INFO_ACCOUNT_NEW,
    identity: Identities.INFO_ACCOUNT_TRANSACTION,
  },
} satisfies Record<string, SecureSubmit>;

export type SecureSubmitName = keyof typeof table;
export const secureSubmits: Record<SecureSubmitName, SecureSubmit> = table;
