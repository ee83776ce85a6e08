import { createPersonalStore } from '../../../core/createStore';
import type { LoanBillItem } from '../../../core/stores/dataPenghasilanStore';

/** What the server last said about one thing. */
export interface Fact<Value> {
  value: Value | null;
  /** When it said so, in epoch milliseconds; 0 before the first answer. */
  knownAt: number;
  /** The last question got no answer. */
  failed: boolean;
}

const unknown = <Value>(): Fact<Value> => ({ value: null, knownAt: 0, failed: false });

/** A cash-loan application that waits for its decision, in the server's words. */
export interface LoanInProcess {
  title: string;
  lines: string[];
  note: string;
}

/** Where the borrower stands. It outlives the screen, so that a later home draws it at once. */
export const homeStore = createPersonalStore(() => ({
  bill: unknown<LoanBillItem>(),
  inProcess: unknown<LoanInProcess>(),
  /** The server offers a higher limit of the cash loan. */
  offersUpgrade: false,
}));

export function learn<Value>(fact: Fact<Value>, value: Value | null): void {
  Object.assign(fact, { value, knownAt: Date.now(), failed: false });
}

export type Standing = 'inProcess' | 'billDue' | 'offer' | 'loading' | 'failed';

/** Which card the home shows. Nobody is offered a loan before it is known that nothing is owed. */
export function standing({ bill, inProcess }: Pick<typeof homeStore, 'bill' | 'inProcess'>): Standing {
  if (inProcess.value) return 'inProcess';
  if (bill.value) return 'billDue';
  const facts = [bill, inProcess];
  if (facts.every(({ knownAt }) => knownAt > 0)) return 'offer';
  return facts.some(({ knownAt, failed }) => failed && !knownAt) ? 'failed' : 'loading';
}
