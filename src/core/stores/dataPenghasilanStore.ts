import { createPersonalStore } from '../createStore';

/** One unpaid bill. An amount that can't be read is null. */
export interface LoanBillItem {
  productName: string;
  /** Written out by the server. */
  dueDate: string;
  /** How long until the due date, the unit of that count, and the words above it. */
  dueDateByDay: string;
  dueDateByDayUnit: string;
  dueDatedescription: string;
  totalTagihan: number | null;
  penalty: number | null;
  virtualAccount: string;
}

/** The bill that the repayment screens pay; null until one is chosen. */
export const dataPenghasilanStore = createPersonalStore(() => ({ selectedLoan: null as LoanBillItem | null }));
