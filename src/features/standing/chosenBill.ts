import { runInAction } from 'mobx';
import { createPersonalStore } from '../../core/createStore';
import { dropConfirmations, tell } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { dataPenghasilanStore, type LoanBillItem } from '../../core/stores/dataPenghasilanStore';
import { modalStore } from '../../core/stores/modalStore';
import { isUnlocked } from '../../core/stores/statusUserStore';
import { t } from '../../i18n/t';
import { isInForeground } from '../../platform/device/appState';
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
  /** How far he has heard of that. */
  told: 'no' as 'no' | 'shown' | 'read',
  /** Until when the home has listed each kind, in epoch milliseconds; Infinity if it still does. */
  listedUntil: new Map<string, number>(),
}));

/** Not by its account, which a bill may get anew: it would seem paid. */
const kindOf = ({ productName, dueDate }: LoanBillItem) => `${productName} ${dueDate}`;
const alike = (bills: LoanBillItem[], bill: LoanBillItem) => bills.filter(other => kindOf(other) === kindOf(bill));
const withoutPenalty = ({ totalTagihan, penalty }: LoanBillItem) => (totalTagihan ?? 0) - (penalty ?? 0);

/** Opens the page where a bill of this list is paid. What he has paid, either the list or the home may not know yet. */
export function payBill(bill: LoanBillItem, knownAt: number, list = standingStore.bills.value): void {
  // What the home has dropped since this list was asked for counts as known: the next answer ends it.
  const wasInHome = knownAt < (chosen.listedUntil.get(kindOf(bill)) ?? 0);
  const inHome = alike(standingStore.bills.value, bill).length || Number(wasInHome);
  dataPenghasilanStore.selectedLoan = bill;
  Object.assign(chosen, { knownAt, count: Math.min(inHome, alike(list, bill).length), isPaid: false, told: 'no' });
  RouterDirector('HOW_TO_PAY_BANK_OPTION');
}

/** Phones end apps for want of room, also while he pays in his bank's: what the last run knew tells of it, too. */
export function restoreChosen(bill: LoanBillItem | null): void {
  if (!bill || dataPenghasilanStore.selectedLoan) return;
  dataPenghasilanStore.selectedLoan = bill;
  chosen.count = alike(standingStore.bills.value, bill).length;
}

function noteListed(bills: LoanBillItem[]): void {
  const { listedUntil } = chosen;
  for (const [kind, until] of listedUntil) listedUntil.set(kind, Math.min(until, Date.now()));
  for (const bill of bills) listedUntil.set(kindOf(bill), Infinity);
}

/** Takes what the server has told of all that is owed. A refusal tells nothing. */
export function followChosen(bills: LoanBillItem[]): void {
  noteListed(bills);
  const { selectedLoan } = dataPenghasilanStore;
  if (!selectedLoan) return;
  const all = alike(bills, selectedLoan);
  // His account, or another one that his bill has got since the home knew it.
  const withHis = all.filter(({ virtualAccount }) => virtualAccount === selectedLoan.virtualAccount);
  const ones = withHis.length > 0 || chosen.count === 0 ? withHis : all;
  // Of several, one that costs the same is as good as his. Their penalties grow.
  const bill = ones.find(other => ones.length === 1 || withoutPenalty(other) === withoutPenalty(selectedLoan));
  runInAction(() => {
    chosen.isPaid = all.length < chosen.count;
    // What is left of two is the other one.
    if (chosen.isPaid) return;
    chosen.count = all.length;
    // The server may have named none by mistake.
    chosen.told = 'no';
    if (!bill) return;
    dataPenghasilanStore.selectedLoan = bill;
    chosen.knownAt = Date.now();
  });
}

/** For the home on top. The next bill there looks like the one that he has paid: he would pay it, too. */
export function tellPaid(): void {
  if (!chosen.isPaid || chosen.told === 'read' || !isUnlocked() || !isInForeground()) return;
  // What he reads or answers just now comes first.
  if (modalStore.confirmationModal || modalStore.customDialog) return;
  const words = t('repay_received');
  // Another message may have come over it before he could read it.
  chosen.told = chosen.told === 'shown' && modalStore.confirmationText === words ? 'read' : 'shown';
  if (chosen.told === 'shown') tell(words);
}

/** Takes all messages away, for whoever leads home. If he hasn't read yet that he has paid, the next home says so. */
export function dropMessages(): void {
  if (modalStore.confirmationModal && chosen.told === 'shown') chosen.told = 'no';
  dropConfirmations();
}

/** Of a bill that the home has never known nobody can tell whether he has paid it. */
export const isChosenKnown = (): boolean => chosen.count > 0;
export const isChosenPaid = (): boolean => chosen.isPaid;
export const chosenKnownAt = (): number => chosen.knownAt;
