/*
 * Adds the route parameters of the loan history and its filter; only the filter opens without any.
 */
import type { PaymentFilterDefaults, PaymentFilterSelection } from './paymentFilter';

/** What these screens are opened with. */
declare module '../../core/navigation/ScreenParams' {
  interface ScreenParams {
    PaymentHistory: { defaultFilterPayment: PaymentFilterSelection };
    PaymentHistoryFilter: { defaultFilterPayment?: PaymentFilterDefaults };
  }
}
