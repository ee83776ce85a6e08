/*
 * Gathers the repayment screens for export and declares the parameters of two of them. The screens
 * from `kept` get snake_case names on the way out.
 */
import type { PaymentFilterDefaults, PaymentFilterSelection } from './paymentFilter';

export { BankTransfer, InternetBanking, MobileBanking, Teller } from './guides';
export { HowToPayBankOption } from './HowToPayBankOption';
export { HowToPayListLoan } from './HowToPayListLoan';
export {
  BorrowerWithdrawListVa as borrower_withdraw_list_va,
  BorrowerWithdrawVaNavigator as borrower_withdraw_va_navigator,
} from './kept/menus';
export {
  BorrowerWithdrawVa1 as borrower_withdraw_va_1,
  BorrowerWithdrawVa2 as borrower_withdraw_va_2,
  BorrowerWithdrawVa3 as borrower_withdraw_va_3,
} from './kept/spending';
export { LoanActiveList } from './LoanActiveList';
export { PaymentHistory } from './PaymentHistory';
export { PaymentHistoryFilter } from './PaymentHistoryFilter';

/** What these screens are opened with. */
declare module '../../core/navigation/ScreenParams' {
  // Merges with the interface of the same name in the navigation module, so these entries add to
  // it.
  interface ScreenParams {
    /**
     * Required, as the screen reads the filter's label and dates whenever it renders.
     */
    PaymentHistory: { defaultFilterPayment: PaymentFilterSelection };
    /**
     * Optional, as the form can fall back on `firstFilter()`.
     */
    PaymentHistoryFilter: { defaultFilterPayment?: PaymentFilterDefaults };
  }
}
