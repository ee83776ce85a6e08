/*
 * Plays out what may become of a bill once the borrower has picked it, and checks whether it
 * counts as paid and which amount stays chosen. Each case is a run of events before and after
 * payBill, where an event fakes the server's next answer and loads the standing, or empties what
 * is known. The verdict comes from comparing how many bills of one kind were known with how many
 * the next usable answer names. The second table gives payBill a list of its own, older or newer
 * than the home's.
 */
import { forgetInMemory } from '../../core/personalData';
import { dataPenghasilanStore, type LoanBillItem } from '../../core/stores/dataPenghasilanStore';
import { Endpoints } from '../../network/endpoints';
import { begin, fault } from '../../testApp';
import { isChosenPaid, payBill } from './chosenBill';
import { doubtStanding } from './lastStanding';
import { loadStanding } from './loadStanding';
import { standingStore } from './standingStore';

/**
 * Product and due date make the kind that chosenBill counts by: bills with the default date are
 * alike, whatever they cost.
 */
const bill = (totalTagihan: number, dueDate = '6 Januari 2027', penalty = 0) =>
  ({ productName: 'Kasviro', virtualAccount: '8816', dueDate, totalTagihan, penalty }) as LoanBillItem;
const his = bill(500_000);
const grown = bill(570_000);
const ofThatDay = bill(300_000);
/**
 * Changes the account alone. The kind stays, so a bill with a new account isn't taken for one that
 * is gone.
 */
const moving = (known: LoanBillItem) => ({ ...known, virtualAccount: '8899' });
const moved = moving(his);
const other = bill(100_000, '6 Februari 2027');
/** Two late ones of one day, yesterday and today. */
const late = [bill(310_000, undefined, 10_000), bill(500_000, undefined, 20_000)];
/**
 * Without penalties these cost the same as the late ones: 320,000 - 20,000 = 300,000 and 520,000 -
 * 40,000 = 480,000. That is how the second is found again, now at 520,000.
 */
const later = [bill(320_000, undefined, 20_000), bill(520_000, undefined, 40_000)];

type Event = LoanBillItem[] | 'refused' | 'lost' | 'unreadable' | 'emptied' | 'signed out';

/** The home asks what is owed and learns this, or its store is emptied. */
async function happens(event: Event) {
  // Empties the bills in the store, but not the count that payBill took: a later answer without
  // the bill still proves it paid.
  if (event === 'emptied') doubtStanding();
  else if (event === 'signed out') forgetInMemory();
  else {
    const data = Array.isArray(event) ? { data: [{ product: event }] } : { data: ['?'] };
    const value = event === 'refused' ? { responseStatus: 'FAILED' } : { responseStatus: 'SUCCESS', data };
    const kind = event === 'lost' ? 'drop' : 'answer';
    // Without a usable answer it is asked once more.
    const times = event === 'lost' || event === 'unreadable' ? 2 : 1;
    await fault(Endpoints.BORROWER_HOW_TO_PAY_LIST_DASHBOARD, kind, value, times);
    await loadStanding();
  }
}

// A paid bill keeps the amount it was chosen with, as followChosen stops before it replaces the
// selected one. With two of a day the count is 2, so one left means paid, even if the one left has
// his account.
test.each<[what: string, before: Event[], afterwards: Event[], isPaid: boolean, amount?: number]>([
  ['is gone', [[his, other]], [[other]], true, 500_000],
  ['was the only one', [[his]], [[]], true, 500_000],
  ['is still there', [[his]], [[his], [his]], false, 500_000],
  ['has grown', [[his, other]], [[grown, other]], false, 570_000],
  ['has another account by now', [[his, other]], [[moved, other]], false, 500_000],
  ['is one of two of a day, and one is gone', [[his, ofThatDay]], [[ofThatDay]], true, 500_000],
  ['is one of two of a day, and both are there', [[his, ofThatDay]], [[ofThatDay, his]], false, 500_000],
  ['is one of two of a day with accounts of their own, and one is gone', [[his, moved]], [[moved]], true, 500_000],
  ['is one of two of a day, and both have grown', [late], [later], false, 520_000],
  ['is one of two of a day, and both have another account by now', [late], [later.map(moving)], false, 520_000],
  ['is refused to be told', [[his]], ['refused', 'refused'], false, 500_000],
  ['is asked for in vain', [[his]], ['lost', 'unreadable'], false, 500_000],
  ['is gone after that', [[his]], ['refused', 'lost', []], true, 500_000],
  ['was last known only', [[his], 'refused', 'lost'], [[]], true, 500_000],
  ['is none that the home knows', [[other]], [[other], []], false, 500_000],
  ['comes to the home later, and is gone then', ['lost'], [[grown], [other]], true, 570_000],
  ['was in a store that is emptied', [[his]], ['emptied', 'lost'], false, 500_000],
  ['is gone after that store was emptied', [[his]], ['emptied', []], true, 500_000],
  ['is of somebody who signs out', [[his]], ['signed out'], false, undefined],
])('a chosen bill that %s', async (_what, before, afterwards, isPaid, amount) => {
  await begin('04', 11);
  for (const event of before) await happens(event);
  // Picked by its cost, so of the two late ones it is the second. If the home doesn't list it, the
  // count starts at 0, and it can't turn out paid until an answer has named it.
  payBill(standingStore.bills.value.find(({ totalTagihan }) => totalTagihan === his.totalTagihan) ?? his, Date.now());
  for (const event of afterwards) await happens(event);
  expect([isChosenPaid(), dataPenghasilanStore.selectedLoan?.totalTagihan]).toEqual([isPaid, amount]);
});

/**
 * Ages for knownAt, which payBill compares with the time until which the home listed the kind: 0
 * lies before any such time, Infinity before none.
 */
const OLD = 0;
const NEW = Infinity;

// In the last case the home knows two of the kind and the list one, so the count is min(2, 1) = 1.
// The answer still names one, and 1 < 1 is false: not paid.
test.each<
  [what: string, before: Event[], age: number, list: LoanBillItem[], afterwards: LoanBillItem[], isPaid: boolean]
>([
  ['that the home no longer has', [[his, other], [other]], OLD, [his, other], [other], true],
  ['that the home no longer has, but the list still does', [[his], [other]], NEW, [his, other], [other], false],
  ['that the home has never had', [[other]], OLD, [his, other], [other], false],
  ['whose twin he has paid, as only the list knows', [[ofThatDay, his]], NEW, [his], [his], false],
])('a bill of the list %s', async (_what, before, knownAt, list, afterwards, isPaid) => {
  await begin('04', 11);
  for (const event of before) await happens(event);
  payBill(his, knownAt, list);
  await happens(afterwards);
  expect([isChosenPaid(), dataPenghasilanStore.selectedLoan?.totalTagihan]).toEqual([isPaid, 500_000]);
});
