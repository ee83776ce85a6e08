import { NavigationService } from '../../core/navigation/navigationService';
import type { RouteName } from '../../core/navigation/screens';

const BILLS: string[] = ['HowToPayListLoan', 'HowToPayBankOption'] satisfies RouteName[];

/** He looks through his bills, or reads or copies an account's number there or in a guide above it. */
export const isAtBills = (): boolean => NavigationService.scenes().some(name => BILLS.includes(name));
