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

/** With which the filter opens first: this month and the two before it. */
export function firstFilter(now = new Date()): PaymentFilterSelection {
  return {
    pickerFundLabel: t('funding_filter_aktif'),
    pickerFundValue: 'ACTIVED',
    pickerPaymentLabel: t('funding_filter_status'),
    pickerPaymentValue: 'ALL_STATUS',
    pickerProductLabel: t('funding_filter_produk'),
    pickerProductValue: 'ALL_PRODUCT_FORM',
    pickerfilterDateFrom: new Date(now.getFullYear(), now.getMonth() - 2, 1).getTime(),
    pickerfilterDateTo: now.getTime(),
  };
}

/** As the server asks for it. */
export const queryOf = (filter: PaymentFilterSelection) => ({
  fromDate: millisToQueryDate(filter.pickerfilterDateFrom),
  toDate: millisToQueryDate(filter.pickerfilterDateTo),
  loanHistoryStatus: filter.pickerFundValue,
  overdueStatus: filter.pickerPaymentValue,
  loanProductForm: filter.pickerProductValue,
});
