import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { TransactionIdentities, type TransactionIdentity } from '../../network/transactionIdentities';
import {
  agricultureCheck,
  cashLoanCheck,
  livestockCheck,
  paylaterCheck,
  type StatusCheck,
  traderCheck,
} from './statusChecks';

export interface Product {
  /** The menu whose gate must be open. */
  menu: TransactionIdentity;
  /** It leaves the loan in progress as it is. */
  isPurchase?: true;
  /** Nobody gets it beside one that is in process or has a bill to be paid. */
  oneAtATime?: true;
  /** Asks first whether the borrower's employer takes part. */
  asksEmployer?: true;
  /** Where a signed-in borrower gets: at once, or by the answer to a check. */
  start: PlainDestination | StatusCheck;
  /** Without the one-device check before the first question. */
  skipsSingleLogin?: true;
  /** What guests may see; without it they are asked to sign in. */
  guestRoute?: PlainDestination;
}

/** Every product of the two menus, the banners and the home's cash-loan offer, by the server's code. */
export const catalogue = {
  KASVIRO_FORM: {
    menu: TransactionIdentities.HOLVIRA,
    oneAtATime: true,
    asksEmployer: true,
    start: cashLoanCheck,
    guestRoute: 'CREATE_LOAN_UPL_NO_LOGIN',
  },
  PREPAID_RESELLER_FORM: {
    menu: TransactionIdentities.PEDAGANG_PULSA_BORROWER,
    start: traderCheck,
    guestRoute: 'CREATE_LOAN_NO_LOGIN',
  },
  KELVORA_PAYLATER_FORM: {
    menu: TransactionIdentities.KELVORA_PAYLATER,
    asksEmployer: true,
    start: paylaterCheck,
    skipsSingleLogin: true,
    guestRoute: 'DISCLAIMER_PAYLATER',
  },
  AGRICULTURE_FORM: {
    menu: TransactionIdentities.AGRICULTURE_BORROWER,
    start: agricultureCheck,
    guestRoute: 'AGRICULTURE_CREATE_LOAN_NO_LOGIN',
  },
  AGRICULTURE_PAYLATER_FORM: {
    menu: TransactionIdentities.AGRICULTURE_PAYLATER_BORROWER,
    start: agricultureCheck,
    guestRoute: 'AGRICULTURE_CREATE_LOAN_NO_LOGIN',
  },
  AGRICULTURE_INTEREST_PAYLATER_FORM: {
    menu: TransactionIdentities.BORROWER_PETERNAK,
    start: livestockCheck,
    guestRoute: 'AGRICULTURE_CREATE_LOAN_NO_LOGIN',
  },
  OMBREVIX_FORM: {
    menu: TransactionIdentities.OMBREVIX,
    start: 'OMBREVIX_DISCLAIMER',
  },
  prepaidPurchase: {
    menu: TransactionIdentities.PREPAID_TRANSACTION_BORROWER,
    isPurchase: true,
    start: 'PURCHASE_PREPAID',
    guestRoute: 'PURCHASE_PREPAID_NO_LOGIN',
  },
  bankPravenko: {
    menu: TransactionIdentities.EFORM_BANK_PRAVENKO,
    start: 'HOME_BANK_PRAVENKO',
    guestRoute: 'HOME_BANK_PRAVENKO',
  },
} satisfies Record<string, Product>;

export type ProductCode = keyof typeof catalogue;

/** Nothing for a code that this version of the app doesn't know. */
export const productOf = (codeName: string): Product | undefined =>
  Object.hasOwn(catalogue, codeName) ? catalogue[codeName as ProductCode] : undefined;
