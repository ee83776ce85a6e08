import { runInAction } from 'mobx';
import { createPersonalStore } from '../../core/createStore';
import type { ServerId } from '../../core/received';
import { sentCount } from '../../core/sentCount';
import type { LoanBillItem } from '../../core/stores/dataPenghasilanStore';

/** What the server last said about one thing. */
export interface Fact<Value> {
  value: Value;
  /** When it said so, in epoch milliseconds, for the borrower to read; 0 when nothing is known. */
  knownAt: number;
  /** The `sentCount` of that; null for what an earlier run of the app has kept. */
  count: number | null;
  /** The last question got no answer. */
  failed: boolean;
  /** When the server refused to tell: last, or first since it named what is still known. Infinity when it has told. */
  refusedAt: number;
  /** The server is being asked for it. */
  isAsked: boolean;
}

/** A cash-loan application that waits for its decision, in the server's words. */
export interface LoanInProcess {
  title: string;
  lines: string[];
  note: string;
}

const unknown = { knownAt: 0, count: null, failed: false, refusedAt: Infinity, isAsked: false };

/** Where the borrower stands. It outlives the screens, so that a later home draws it at once. */
export const standingStore = createPersonalStore(() => ({
  /** Unpaid, the one that is due first on top. */
  bills: { value: [], ...unknown } as Fact<LoanBillItem[]>,
  inProcess: { value: null, ...unknown } as Fact<LoanInProcess | null>,
  /** The server offers a higher limit of the cash loan. */
  offersUpgrade: false,
  /** Of which product it last said so or not, and the `sentCount` of that. */
  upgradeKnown: null as { product: ServerId; count: number } | null,
}));

/** A busy server refuses for minutes. After this long its refusal means that there is nothing. */
export const BUSY = 3600_000;

/**
 * Takes what the server says. Its refusal means "none", but what it has named since anything was sent stays as last known
 * until it has refused for long.
 */
export function learn<Value>(fact: Fact<Value>, value: Value, isRefused = false): void {
  const isKnown = Array.isArray(fact.value) ? fact.value.length > 0 : fact.value !== null;
  const [now, count] = [Date.now(), sentCount()];
  const refusedAt = Math.min(fact.refusedAt, now);
  const isBusy = isRefused && isKnown && fact.count === count && now - refusedAt < BUSY;
  const news = isBusy
    ? { failed: true, refusedAt }
    : { value, knownAt: now, count, failed: false, refusedAt: isRefused ? now : Infinity };
  // Whoever looks on must not see half of it.
  runInAction(() => Object.assign(fact, news, { isAsked: false }));
}

/** Once all answers are there: a loan in process that the server no longer names gives way to a bill. It was paid out. */
export function endPaidOut(): void {
  const { bills, inProcess } = standingStore;
  const isBillNew = bills.value.length > 0 && !bills.failed;
  if (!isBillNew || !inProcess.value || inProcess.refusedAt === Infinity) return;
  runInAction(() => Object.assign(inProcess, { value: null, failed: false }));
}

/** What was known stays. */
export function miss(fact: Fact<unknown>): void {
  runInAction(() => Object.assign(fact, { failed: true, isAsked: false }));
}

/** Call it when the server is asked for all of it, or for the session that this needs. */
export function expectNews({ bills, inProcess } = standingStore): void {
  runInAction(() => {
    bills.isAsked = true;
    inProcess.isAsked = true;
  });
}

/** Whether all of it is known since something was last sent. Nothing older is good enough to lend on. */
export const isUpToDate = ({ bills, inProcess } = standingStore): boolean =>
  [bills, inProcess].every(({ failed, knownAt, count }) => !failed && knownAt > 0 && count === sentCount());

type Standing = 'inProcess' | 'billDue' | 'offer' | 'loading' | 'failed';

/** What the home shows. Nobody is offered a loan before it is known that nothing is owed. */
export function standing({ bills, inProcess } = standingStore): Standing {
  if (inProcess.value) return 'inProcess';
  if (bills.value.length) return 'billDue';
  const facts = [bills, inProcess];
  if (facts.every(({ knownAt }) => knownAt > 0)) return 'offer';
  return facts.some(({ knownAt, failed }) => failed && !knownAt) ? 'failed' : 'loading';
}

/** Whether a loan in process or an unpaid bill is known. */
export const isInDebt = (): boolean => ['inProcess', 'billDue'].includes(standing());

let returns = 0;
/** Call it when he comes back from another app: he may have paid there, and what was asked before is out of date. */
export const countReturn = (): void => {
  returns += 1;
};
/** As `sentCount`, for what also changes elsewhere. */
export const askedAt = (): number => sentCount() + returns;
