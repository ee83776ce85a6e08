import { createPersonalStore } from '../createStore';

/** One unpaid bill, kept whole as the server sent it; these of its fields are shown. */
export interface LoanBillItem {
  productName?: string;
  /** Written out by the server. */
  dueDate?: string;
  /** How long until the due date, the unit of that count, and the words above it. */
  dueDateByDay?: string | number;
  dueDateByDayUnit?: string;
  dueDatedescription?: string;
  totalTagihan?: string | number | null;
  penalty?: string | number | null;
  virtualAccount?: string;
  [field: string]: unknown;
}

/** The bill that the repayment screens pay; empty until one is chosen. */
export const dataPenghasilanStore = createPersonalStore(() => ({ selectedLoan: {} as LoanBillItem }));
