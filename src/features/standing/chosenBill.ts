import { runInAction } from 'mobx';
import { createPersonalStore } from '../../core/createStore';
import { NavigationService } from '../../core/navigation/navigationService';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { RouteName } from '../../core/navigation/screens';
import { dataPenghasilanStore, type LoanBillItem } from '../../core/stores/dataPenghasilanStore';
import { standingStore } from './standingStore';

/*
 * The bill that he is about to pay. The home's list tells what becomes of it: it may cost more by now, and once there is
 * one bill less of its kind, he has paid it.
 */

const chosen = createPersonalStore(() => ({
  /** When the server told what it costs, in epoch milliseconds. */
  knownAt: 0,
  /** How many bills of its kind the home has known: none yet, one, or more when loans were taken on one day. */
  count: 0,
  isPaid: false,
}));

const names = ['productName', 'virtualAccount', 'dueDate'] as const;
const ofItsKind = (bills: LoanBillItem[]) =>
  bills.filter(bill => names.every(name => bill[name] === dataPenghasilanStore.selectedLoan?.[name]));

/** Opens the page where the bill is paid. */
export function payBill(bill: LoanBillItem, knownAt: number): void {
  dataPenghasilanStore.selectedLoan = bill;
  Object.assign(chosen, { knownAt, count: ofItsKind(standingStore.bills.value).length, isPaid: false });
  RouterDirector('HOW_TO_PAY_BANK_OPTION');
}

/** Takes what the server has told of all that is owed. A refusal tells nothing. */
export function followChosen(bills: LoanBillItem[]): void {
  const { selectedLoan } = dataPenghasilanStore;
  const all = ofItsKind(bills);
  // Of several, one that costs the same is as good as his.
  const bill = all.length === 1 ? all[0] : all.find(({ totalTagihan }) => totalTagihan === selectedLoan?.totalTagihan);
  runInAction(() => {
    chosen.isPaid = all.length < chosen.count;
    // What is left of two is the other one.
    if (chosen.isPaid) return;
    chosen.count = all.length;
    if (!bill) return;
    dataPenghasilanStore.selectedLoan = bill;
    chosen.knownAt = Date.now();
  });
}

/** Of a bill that the home has never known nobody can tell whether he has paid it. */
export const isChosenKnown = (): boolean => chosen.count > 0;
export const isChosenPaid = (): boolean => chosen.isPaid;
export const chosenKnownAt = (): number => chosen.knownAt;

/** He reads or copies the account's number, on the page of the bill or in a guide above it. */
export const isPaying = (): boolean => NavigationService.scenes().includes('HowToPayBankOption' satisfies RouteName);
