/*
 * Checks how long something that was filed without an answer stays in doubt, and what counts as
 * the borrower having looked for it. The cases mostly learn the earlier loans, file something
 * whose answer gets lost, show a page and then ask doubtAbout. The order matters, since beginDoubt
 * copies the loans known at that moment. The later tests set the clock or delay answers, to tell a
 * refusal or an answer that says something about the filing from one that doesn't.
 */
import { forgetInMemory } from '../../core/personalData';
import { counted } from '../../core/sentCount';
import { locked } from '../../core/stores/statusUserStore';
import { Endpoints } from '../../network/endpoints';
import { answer, begin, fault } from '../../testApp';
import { beginDoubt, doubtAbout, type Filed, keepReporting, learnLoans, saw, sawHome, sawLoans } from './doubts';
import { doubtStanding } from './lastStanding';
import { loadStanding } from './loadStanding';

const LOANS = Endpoints.BORROWER_ACTIVE_LOAN_LIST;
const listed = (...ids: number[]) => ids.map(loanId => ({ loanId }));
/** The server has such loans before the next one is filed. */
async function hadLoans(...ids: number[]) {
  // The total equals the number listed; with a greater one learnLoans would not trust the list to
  // be whole.
  await answer(LOANS, { responseStatus: 'SUCCESS', data: { data: listed(...ids), totalData: ids.length } });
  await learnLoans();
}
/**
 * Settles with true, for a lost answer, which leaves the doubt standing.
 */
const file = async (filed: Filed) => (await beginDoubt(filed))(true);

const arrive = (account = '03') => begin(account, 12);
beforeEach(() => arrive());

// A list without a new loan is a look at Infinity and counts at once, while a refusal just after
// the filing is less than an hour away from it and doesn't. Once both have come, the greater one
// stays, so a refusal can't undo a look.
test.each<[what: string, filed: Filed, look: () => unknown, doubt: string]>([
  ['nothing was looked at', 'loan', () => {}, 'open'],
  ['the list shows another loan than before', 'loan', () => sawLoans(listed(7, 8), 12), 'none'],
  ['the list shows the loans of before', 'loan', () => sawLoans(listed(7), 12), 'looked'],
  ['the list is that of another product', 'loan', () => sawLoans(listed(7, 8), 14), 'open'],
  ['the server refuses to list them', 'loan', () => sawLoans([], 12, Date.now()), 'open'],
  [
    'it refuses after a restart',
    'loan',
    async () => {
      // Clears the doubts and looks in memory, so the doubt has to come back from the kept draft,
      // with its time of sending.
      forgetInMemory();
      await arrive();
      await sawLoans([], 12, Date.now());
    },
    'open',
  ],
  [
    'it has listed them before',
    'loan',
    () => [undefined, Date.now()].map(refusedAt => sawLoans(listed(7), 12, refusedAt)),
    'looked',
  ],
  ['the list lies behind the lock', 'loan', () => Promise.all([locked(), sawLoans(listed(7, 8), 12)]), 'open'],
  ['the one of before is paid', 'cashLoan', () => sawLoans([], 12), 'looked'],
  ['the server knows the limit', 'limit', () => saw('limit', true), 'none'],
  ['the server knows that of another product', 'limit', () => saw('limit', true, 11), 'open'],
])('in doubt when %s', async (_what, filed, look, doubt) => {
  await hadLoans(7);
  await file(filed);
  await look();
  expect(await doubtAbout(filed)).toBe(doubt);
});

// One loan listed of two is 1 >= 2, so the loans of before stay unknown. Then loan 8 can't be told
// from an old one, and the list is merely a look.
test.each<[what: string, list: () => Promise<void>]>([
  ['didn’t come', () => fault(LOANS, 'drop', undefined, 2)],
  ['has more pages', () => answer(LOANS, { responseStatus: 'SUCCESS', data: { data: listed(7), totalData: 2 } })],
])('no loan counts as new when the list of those before %s', async (_what, list) => {
  await list();
  await learnLoans();
  await file('loan');
  await sawLoans(listed(7, 8), 12);
  expect(await doubtAbout('loan')).toBe('looked');
});

// All three are read as an empty list with a total of 0, which is knowledge, unlike null: loan 8
// isn't in it and so is new.
test.each<[what: string, value: object]>([
  ['finds none', { responseStatus: 'NOTFOUND' }],
  ['sends no data', { responseStatus: 'SUCCESS' }],
  ['sends no list', { responseStatus: 'SUCCESS', data: { data: null, totalData: 0 } }],
])('the first loan counts as new when the server %s before', async (_what, value) => {
  await answer(LOANS, value);
  await learnLoans();
  await file('loan');
  await sawLoans(listed(8), 12);
  expect(await doubtAbout('loan')).toBe('none');
});

test('what was seen before it was filed, or on the way, is no look', async () => {
  saw('limit', false);
  const settle = await beginDoubt('limit');
  saw('limit', false);
  // Settling drops the looks taken so far, also the one from before the filing, which beginDoubt
  // leaves in place.
  settle(true);
  expect(await doubtAbout('limit')).toBe('open');
});

test('the doubt outlives a restart with all that it knows, whatever the clock says, but is nobody else’s', async () => {
  // The sending is dated some 116 days ahead of the clock that the rest of the test goes by.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1e10);
  await hadLoans(7);
  const settle = await beginDoubt('loan');
  now.mockRestore();
  forgetInMemory();
  await arrive('04');
  expect(await doubtAbout('loan')).toBe('none');
  await arrive();
  expect(await doubtAbout('loan')).toBe('open');
  // The answer to who was here before the restart.
  settle(false);
  expect(await doubtAbout('loan')).toBe('open');
  await sawLoans(listed(7), 12);
  expect(await doubtAbout('loan')).toBe('looked');
  await sawLoans(listed(7, 8), 12);
  expect(await doubtAbout('loan')).toBe('none');
});

/** Does something as if it were so many minutes later. */
async function later<Result>(minutes: number, work: () => Result | Promise<Result>): Promise<Result> {
  // The clock stands still at that moment until the work is done; negative minutes set it back.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);
  const result = await work();
  now.mockRestore();
  return result;
}

describe.each([
  ['the bills', Endpoints.BORROWER_HOW_TO_PAY_LIST_DASHBOARD],
  ['what is in process', Endpoints.DASHBOARD_CHECK_LOAN_PROCESS],
])('a home where the server refuses %s', (_what, path) => {
  test.each([
    [59, 'open'],
    [61, 'looked'],
  ])('about a loan that went out %d minutes before: %s', async (minutes, doubt) => {
    await begin('03', 11);
    await loadStanding();
    // Only the filing is dated back. The refusal comes now, so 59 minutes lie between them, or 61,
    // on either side of the hour.
    await counted(() => later(-minutes, () => file('cashLoan')));
    doubtStanding();
    // One of the two answers is refused. sawHome takes the lesser of both times, so a single
    // refusal is enough to keep the look from being Infinity.
    await fault(path, 'answer', { responseStatus: 'FAILED', responseMessage: 'Server sibuk' });
    const leave = keepReporting(sawHome);
    await loadStanding();
    expect(await doubtAbout('cashLoan')).toBe(doubt);
    // He looks at the same refusal once more.
    await later(9, sawHome);
    leave();
    expect(await doubtAbout('cashLoan')).toBe(doubt);
  });
});

test('a home that was loading before the loan was filed says nothing about it', async () => {
  await begin('03', 11);
  await loadStanding();
  const slowly = (time: number) => fault(Endpoints.DASHBOARD_CHECK_LOAN_PROCESS, 'delay', time);
  await slowly(100);
  const before = loadStanding();
  await counted(() => file('cashLoan'));
  doubtStanding();
  // Longer than the first delay, so that there is a time when the old answer is in and the new one
  // isn't.
  await slowly(1000);
  const after = loadStanding();
  await before;
  sawHome();
  expect(await doubtAbout('cashLoan')).toBe('open');
  await after;
  sawHome();
  expect(await doubtAbout('cashLoan')).toBe('looked');
});
