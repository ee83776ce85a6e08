/*
 * Describes the collateral loan's form as data and leaves it to LoanLists to draw and run it. Each
 * field formats and checks what is typed. The same values then go two ways: lastLook writes them
 * out for the borrower to confirm, and payload turns them into the request.
 */
import { TermConditionColumn } from '../../components/terms/TermConditionColumn';
import { DigitSeperator } from '../../core/formatters';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { productInProgress } from '../../core/productInProgress';
import {
  askTenors,
  digitsOf,
  type ListLoan,
  LoanLists,
  money,
  noReasons,
  purpose,
  type Reasons,
  source,
  typedMoney,
} from '../../features/loans';
import type { PageField } from '../../features/registration';
import { typed } from '../../features/registration/fields';
import { t } from '../../i18n/t';
import { Endpoints } from '../../network/endpoints';

/** What the borrower wants, and the crypto assets that he has sent for it. */
interface Collateral {
  /** As it is shown, "Rp. 1.500.000". */
  loanValue: string;
  /** As it was typed, with a decimal point. */
  totalQvx: string;
  /**
   * Sent exactly as typed: a leading space stays, as in ' 0xfeed'.
   */
  transactionId: string;
}

const amount = typed('loanValue', 'OMBREVIX_TOTAL_LOAN_ERR', {
  label: 'OMBREVIX_TOTAL_LOAN',
  type: 'numeric',
  length: 11,
  format: typedMoney,
});

/** "1.1234567" becomes "1.123456". */
const sixDecimals = (text: string) => /^[^.]*(\..{0,6})?/.exec(text)?.[0] ?? '';

/**
 * The format only cuts the length. "1.2.3" passes through it unchanged and is stopped by isNumber.
 */
const typedQuantity = typed('totalQvx', 'OMBREVIX_TOTAL_QVX_ERR', {
  label: 'OMBREVIX_TOTAL_QVX',
  note: 'OMBREVIX_INFO_CREATE_LOAN_1',
  type: 'decimal',
  format: sixDecimals,
});
/**
 * Digits must stand on both sides of a point: "5." may stay in the field while he types, but it
 * can't be handed in.
 */
const isNumber = (text: string) => /^\d+(\.\d+)?$/.test(text);
/**
 * The spread comes first; after the new checks it would put the old list back in their place.
 */
const quantity: PageField<Pick<Collateral, 'totalQvx'>> = {
  ...typedQuantity,
  checks: [...typedQuantity.checks, { field: 'totalQvx', passes: isNumber, message: 'OMBREVIX_TOTAL_QVX_ERR_2' }],
};

/** How the server will understand it, in Indonesian writing: "1.250" is "1,25". */
const inWriting = (text: string) => DigitSeperator(text.replace(/(\.\d*?)0+$/, '$1'), t('languageType'));

const transfer = typed('transactionId', 'OMBREVIX_TRANSACTION_ID_ERR', {
  label: 'OMBREVIX_TRANSACTION_ID',
  note: 'OMBREVIX_INFO_CREATE_LOAN_2',
});

/**
 * A function, because collateral is built when the module loads, while the product is wanted when
 * the tenors are asked for and when the loan is sent.
 */
const productId = () => productInProgress().id;

const collateral: ListLoan<Collateral & Reasons> = {
  title: 'APPLY_LOAN_PULSA',
  back: () => RouterDirector('DASHBOARD_BORROWER'),
  labels: { tenor: 'loan_tenor_caps' },
  tenors: () => askTenors(Endpoints.OMBREVIX_TENOR, { loanProductId: productId(), providerId: 0 }),
  fields: [
    amount,
    quantity,
    transfer,
    purpose('traderPurpose', 'loan_purpose_caps'),
    source('traderSource', 'loan_source_caps'),
  ],
  first: { loanValue: '', totalQvx: '', transactionId: '', ...noReasons },
  // Only for reading: "1250.50" is shown as "1.250,5" but goes out as "1250.50".
  lastLook: ({ loanValue, totalQvx, transactionId }) => [
    [t('OMBREVIX_TOTAL_LOAN'), money(digitsOf(loanValue))],
    [t('OMBREVIX_TOTAL_QVX'), inWriting(totalQvx)],
    [t('OMBREVIX_TRANSACTION_ID'), transactionId],
  ],
  terms: (
    <TermConditionColumn
      agreeLabel={t('prepaid_pruchase_agreement')}
      termLabel={t('terms_and_conditions')}
      borderWidth={0}
    />
  ),
  ending: {
    files: {
      submit: 'OMBREVIX_SUBMIT_LOAN',
      // One number of plain digits goes out under two names: "Rp. 015.000.000" gives "15000000"
      // for both loanAmount and amount.
      payload({ tenor, unit, fields }) {
        const digits = digitsOf(fields.loanValue);
        return {
          tenor,
          unit,
          productId: productId(),
          loanAmount: digits,
          amount: digits,
          purposeLoanId: fields.purpose,
          sourcePaymentId: fields.source,
          qvx: fields.totalQvx,
          transactionId: fields.transactionId,
        };
      },
    },
  },
};

export const OmbrevixCreateLoan = () => <LoanLists loan={collateral} />;
