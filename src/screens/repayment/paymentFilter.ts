import { millisToQueryDate } from '../../core/dateHelpers';
import { t } from '../../i18n/t';

/** What the loan history shows. The filter and the history hand it to each other. */
export interface PaymentFilterSelection {
  pickerFundLabel: string;
  pickerFundValue: string;
  pickerPaymentLabel: string;
  pickerPaymentValue: string;
  pickerProductLabel: string;
  pickerProductValue: string;
  /** Days, as epoch milliseconds. */
  pickerfilterDateFrom: number;
  pickerfilterDateTo: number;
}

/** The choice that the history shows, as its filter gets it back. */
export type PaymentFilterDefaults = PaymentFilterSelection;

const everyPayment = () => ({ pickerPaymentLabel: t('funding_filter_status'), pickerPaymentValue: 'ALL_STATUS' });
const everyProduct = () => ({ pickerProductLabel: t('funding_filter_produk'), pickerProductValue: 'ALL_PRODUCT_FORM' });

/** With which the filter opens first. */
export const firstFilter = (): PaymentFilterSelection => ({
  pickerFundLabel: t('funding_filter_aktif'),
  pickerFundValue: 'ACTIVED',
  ...everyPayment(),
  ...everyProduct(),
  pickerfilterDateFrom: Date.now(),
  pickerfilterDateTo: Date.now(),
});

/** Before the service began. */
const BEGINNING = new Date(2015, 0, 1).getTime();

/** The same loan status, whatever the payment, the product and the time. */
export const widened = (filter: PaymentFilterSelection): PaymentFilterSelection => ({
  ...filter,
  ...everyPayment(),
  ...everyProduct(),
  pickerfilterDateFrom: BEGINNING,
  pickerfilterDateTo: Date.now(),
});

/** As the server asks for it. */
export const queryOf = (filter: PaymentFilterSelection) => ({
  fromDate: millisToQueryDate(filter.pickerfilterDateFrom),
  toDate: millisToQueryDate(filter.pickerfilterDateTo),
  loanHistoryStatus: filter.pickerFundValue,
  overdueStatus: filter.pickerPaymentValue,
  loanProductForm: filter.pickerProductValue,
});
