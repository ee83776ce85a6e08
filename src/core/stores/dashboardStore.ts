import { createPersonalStore } from '../createStore';

/** Platform statistics. They are the same for everyone, the unread messages apart. */
export const dashboardStore = createPersonalStore(
  () => ({
    allFundingAmount: '',
    allPaymentAmount: '',
    allFinishLoan: '',
    allLoan: '',
    lenderBalance: '',
    countLender: '',
    totalUnreadMessage: 0,
    lastUpdated: undefined as string | undefined,
  }),
  { keep: ['allFundingAmount', 'allPaymentAmount', 'allFinishLoan', 'allLoan', 'countLender', 'lastUpdated'] },
);
