/*
 * Two tables pair endpoint names with the settings for sending them: an identity, which every
 * entry has, and optional flags and a loading text. Most submits spread a preset first and then
 * add their identity. `satisfies` checks each key and value but keeps the literal keys, and the
 * two name types at the end are read from those, so an entry added to a table also widens its
 * type.
 */
import type { TextKey } from '../i18n/texts';
import type { EndpointName } from './endpoints';
import { TransactionIdentities as Identities, type TransactionIdentity } from './transactionIdentities';

/**
 * A flag is either `true` or left out: there is no `false` to write.
 */
export type SecureRequest = {
  /**
   * Not unique to an endpoint: both purchases share `APPLY_PREPAID_TRANSACTION`, so the endpoint
   * can't be told from it.
   */
  identity: TransactionIdentity;
  /** Only the device that holds the account may go on. */
  singleLogin?: true;
  /** The outcome goes to the remote log. */
  logs?: true;
  /** What the borrower reads meanwhile. */
  text?: TextKey;
};

/**
 * Without `as const`, `singleLogin` would widen to `boolean` and `text` to `string`, and the
 * entries that spread this would fail the `satisfies` check.
 */
const purchase = { singleLogin: true, text: 'loading_purchase' } as const;
const money = { singleLogin: true, text: 'loading_request' } as const;
/**
 * Two entries below take only `loan.text`, so a flag added here doesn't reach them.
 */
const loan = { singleLogin: true, logs: true, text: 'loading_application' } as const;
const change = { text: 'loading_change' } as const;

/** The transactional requests, by the names of their endpoints: only those that are never sent twice are taken. */
export const secureSubmits = {
  PURCHASE_SAVE_PLN: { ...purchase, identity: Identities.APPLY_PREPAID_TRANSACTION },
  PURCHASE_PULSA_SEND3: { ...purchase, identity: Identities.APPLY_PREPAID_TRANSACTION },
  BORROWER_WITHDRAW_DANA_PULSA2: { ...money, identity: Identities.SISA_SALDO_TRANSACTION },
  BORROWER_WITHDRAW_LOAN_PAYMENT2: { ...money, identity: Identities.LOAN_PAYMENT_TRANSACTION },
  BORROWER_WITHDRAW_TRANSFER_BANK2: { ...money, identity: Identities.DEPOSIT_WITHDRAW_TRANSACTION },

  BORROWER_APPLY_LOAN2: { ...loan, identity: Identities.CREATE_LOAN_TRANSACTION },
  BORROWER_APPLY_LOAN_UPL2: { ...loan, identity: Identities.CREATE_UPL_LOAN_TRANSACTION },
  CREATE_LOAN_PAYLATER: { ...loan, identity: Identities.CREATE_PAYLATER_LOAN_TRANSACTION },
  APPLY_LOAN_AGRICULTURE: { ...loan, identity: Identities.CREATE_AGRICULTURE_LOAN_TRANSACTION },
  APPLY_LOAN_PETERNAK: { ...loan, identity: Identities.CREATE_PETERNAK_LOAN_TRANSACTION },
  OMBREVIX_SUBMIT_LOAN: { ...loan, identity: Identities.CREATE_LOAN_TRANSACTION },

  LOAN_SUBMIT3: { ...loan, identity: Identities.CREATE_PLAFON_TRANSACTION },
  BORROWER_UPGRADE_PLAFON_PROCESS2: {
    logs: true,
    text: loan.text,
    identity: Identities.UPGRADE_PLAFON_PROCESS_TRANSACTION,
  },
  OMBREVIX_LOAN_LIST_SUBMIT: { text: loan.text, identity: Identities.CREATE_PLAFON_TRANSACTION },

  CHANGE_PIN_ENCRYPT3: { ...change, identity: Identities.CHANGE_PIN_TRANSACTION },
  CHANGE_EMAIL2: { ...change, identity: Identities.CHANGE_EMAIL_TRANSACTION },
  CHANGE_PASSWORDS_ENCRYPT3: { ...change, identity: Identities.CHANGE_PASSWORD_TRANSACTION },
} satisfies { [Name in EndpointName<'submit'>]?: SecureRequest };

/** What is loaded by the same steps. */
export const secureLoads = {
  USERINFO3: { identity: Identities.INFORMATION_USER_TRANSACTION },
  BANK_INFO_ACCOUNT_NEW: { identity: Identities.INFO_ACCOUNT_TRANSACTION },
} satisfies { [Name in EndpointName<'load'>]?: SecureRequest };

/**
 * Holds just the names listed above. With a type annotation in place of `satisfies`, it would take
 * in every submit endpoint, listed or not.
 */
export type SecureSubmitName = keyof typeof secureSubmits;
export type SecureLoadName = keyof typeof secureLoads;
