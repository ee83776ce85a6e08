export { BorrowerWithdrawListVa, BorrowerWithdrawVaNavigator } from './balance/menus';
export { BorrowerWithdrawVa1, BorrowerWithdrawVa2, BorrowerWithdrawVa3 } from './balance/spending';
export { BankTransfer, InternetBanking, MobileBanking, Teller } from './guides';
export { HowToPayBankOption } from './HowToPayBankOption';
export { HowToPayListLoan } from './HowToPayListLoan';
export { LoanActiveList } from './LoanActiveList';
export { PaymentHistory } from './PaymentHistory';
export { PaymentHistoryFilter } from './PaymentHistoryFilter';
