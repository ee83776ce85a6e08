/*
 * Tests the page of running loans against the test server, whose answers and faults are queued
 * before the page asks. Most of them render LoanActiveList and read the amounts in the order
 * shown; the last one drives AllLoans by itself. The queue is used up in the order of the
 * requests, and the product in progress is asked first, so what is queued first meets that
 * product. Together they hold the list to showing what has come, saying when something is missing,
 * and asking again for just that.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { beginProduct, leaveProduct } from '../../core/productInProgress';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { createLoanNavigatorStore } from '../../core/stores/createLoanNavigatorStore';
import { modalStore } from '../../core/stores/modalStore';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { populateMenu } from '../../features/products/populateMenu';
import { beginDoubt, doubtAbout } from '../../features/standing/doubts';
import { Endpoints } from '../../network/endpoints';
import { answer, begin, fault, press, requests, shownTexts } from '../../testApp';
import { AllLoans } from './allLoans';
import { LoanActiveList } from './LoanActiveList';

const LOANS = Endpoints.BORROWER_ACTIVE_LOAN_LIST;
/**
 * Stands on the page as long as the list may lack a loan.
 */
const MISSING = 'Belum dapat dimuat';
const NONE = 'Tidak ada pinjaman yang sedang berjalan.';
const REFUSED = { responseStatus: 'FAILED', responseMessage: 'Server sibuk' };

/** Opens it for somebody whom the home has told its products. */
async function open(account: string, codeName = 'KASVIRO_FORM', id: number | string = 11) {
  netInfoStore.isOnline = true;
  await begin(account, 0);
  await populateMenu();
  beginProduct({ codeName, id });
}
/**
 * The amounts in the order of the page, so a wrong order fails as well as a missing loan.
 */
const listed = () => shownTexts().filter(text => /^Pinjaman Rp/.test(text));
/**
 * Waits for exactly these loans: one too many keeps it waiting, too, until it fails.
 */
const lists = (...amounts: string[]) =>
  waitFor(() => expect(listed()).toEqual(amounts.map(amount => `Pinjaman Rp ${amount}`)));

test('the loans of every product stand below those of the one in progress, which comes from two places', async () => {
  await open('14', 'PREPAID_RESELLER_FORM', '12');
  Object.assign(borrowerGlobalStore, { loanProductIdHolvira: '11', loanProductIdPedagangPulsa: 12 });
  const bank = createLoanNavigatorStore.listMenuKelvoraWithProvider?.find(
    ({ codeName }) => codeName === 'bankPravenko',
  );
  // With 18 set here and absent from the numbers expected below, the test also shows that this
  // product isn't asked for its loans.
  Object.assign(bank ?? {}, { loanProductId: 18 });
  render(<LoanActiveList />);
  await lists('1.000.000', '3.000.000', '5.000.000');
  expect(screen.queryByText(MISSING)).toBeNull();
  const asked = await requests(LOANS);
  // 12 is known both as the text '12' and as a number, yet it may be asked for once only. The
  // numbers are compared as text because both kinds occur.
  expect(asked.map(({ loanProductId }) => String(loanProductId)).sort()).toEqual('11 12 13 14 15 16 17'.split(' '));
  expect(asked[1]).toEqual({ username: '081200000014', loanProductId: expect.anything(), pageNumber: 1 });
});

test.each<[how: string, spoil: () => Promise<unknown>]>([
  ['is refused', () => answer(LOANS, REFUSED)],
  ['gets lost', () => fault(LOANS, 'drop', undefined, 12)],
])(
  'when the answer for another product %s, what has come is shown, and the rest can be asked for',
  async (_how, spoil) => {
    // The first queued answer goes to product 11 and puts 700.000 in the place of its usual
    // 3.000.000; the spoilt one meets the next product asked.
    await open('14');
    const loan = { loanId: 1, productName: 'Kasviro', amount: 700_000 };
    await answer(LOANS, { responseStatus: 'SUCCESS', data: { data: [loan], totalData: 1, limit: 10 } });
    await spoil();
    render(<LoanActiveList />);
    await screen.findByText(MISSING);
    expect(listed()[0]).toBe('Pinjaman Rp 700.000');
    // Which of the other products is hit isn't fixed here, only that at least one of the three
    // loans is still missing.
    expect(listed().length).toBeLessThan(3);
    await press('Muat ulang');
    await lists('700.000', '1.000.000', '5.000.000');
    expect(screen.queryByText(MISSING)).toBeNull();
  },
);

test('a product that has none and says so by refusing keeps its words above the loans, and out of their way', async () => {
  await open('14');
  // Cleared beforehand, so that the last check speaks of this test and not of an earlier one.
  modalStore.confirmationModal = false;
  await answer(LOANS, { responseStatus: 'FAILED', responseMessage: 'Anda belum memiliki pinjaman' });
  render(<LoanActiveList />);
  await screen.findByText('Anda belum memiliki pinjaman');
  await lists('1.000.000', '5.000.000');
  expect(modalStore.confirmationModal).toBe(false);
});

// Delays are given in the order of the requests. With 1 and 7000 the product in progress answers
// and another one hangs, so the doubt is already 'looked'; with 7000 alone it hangs itself, and
// the doubt stays 'open' although other loans are in sight.
test.each([
  ['another product', [1, 7000], ['3.000.000', '5.000.000'], 'looked'],
  ['the one in progress', [7000], ['1.000.000', '5.000.000'], 'open'],
])(
  '%s that hangs holds up nothing that has come, and still counts when it comes',
  async (_who, delays, come, doubt) => {
    await open('14');
    // beginDoubt resolves to a function whose result is awaited as well, so the doubt stands
    // before the page opens.
    await (await beginDoubt('loan'))(true);
    // The one in progress is asked first.
    for (const delay of delays) await fault(LOANS, 'delay', delay);
    render(<LoanActiveList />);
    await lists(...come);
    await screen.findByText(MISSING);
    expect(await doubtAbout('loan')).toBe(doubt);
    // On a slow line his tap costs him no answer that is on its way.
    await press('Muat ulang');
    await lists('3.000.000', '1.000.000', '5.000.000');
    expect(screen.queryByText(MISSING)).toBeNull();
    // Seven products, seven requests: the tap on a product whose answer is still under way has
    // sent no second one.
    expect(await requests(LOANS)).toHaveLength(7);
    await waitFor(async () => expect(await doubtAbout('loan')).toBe('looked'));
  },
);

test('there are no loans only when every product has said so', async () => {
  await open('03');
  // One product says that it has none, the next one refuses. That is not enough for the words in
  // NONE, which may come only after the second has been asked again.
  await answer(LOANS, { responseStatus: 'EMPTY' });
  await answer(LOANS, REFUSED);
  render(<LoanActiveList />);
  await screen.findByText(MISSING);
  expect(screen.queryByText(NONE)).toBeNull();
  await press('Muat ulang');
  await screen.findByText(NONE);
});

test('products that nobody knows yet are asked for; without them the list may lack a loan', async () => {
  await open('14');
  // Null means not known, unlike an empty list, so the page has to ask for the products itself;
  // that request is the one refused here.
  createLoanNavigatorStore.listMenuKelvoraWithProvider = null;
  await answer(Endpoints.BORROWER_LOAN_NAVIGATOR_LIST, REFUSED);
  render(<LoanActiveList />);
  await screen.findByText(MISSING);
  // The product in progress is known without the list of products, so its loan stands there all
  // the same.
  expect(listed()[0]).toBe('Pinjaman Rp 3.000.000');
  await press('Muat ulang');
  await lists('3.000.000', '1.000.000', '5.000.000');
  expect(screen.queryByText(MISSING)).toBeNull();
});

test('from a home that doesn’t know the main loans yet he finds all his loans, too', async () => {
  await open('14');
  // Now nothing tells the page where to begin: no product in progress, no numbers of the main
  // loans, and a refusal for their codes. The same three loans must still come, with no note that
  // one is missing.
  leaveProduct();
  Object.assign(borrowerGlobalStore, { loanProductIdHolvira: null, loanProductIdPedagangPulsa: null });
  await answer(Endpoints.BORROWER_POPULATE_PRODUCT_CODE, REFUSED);
  render(<LoanActiveList />);
  await lists('3.000.000', '1.000.000', '5.000.000');
  expect(screen.queryByText(MISSING)).toBeNull();
});

test('the next page of the product in progress joins its first one', async () => {
  await open('14');
  // The product's name serves as the number of the page. Every row has the same loanId, so the
  // count also shows that rows aren't merged by it.
  const answers = (productName: string, count: number) =>
    answer(LOANS, {
      responseStatus: 'SUCCESS',
      data: { data: Array(count).fill({ loanId: 1, productName }), totalData: 12, limit: 10 },
    });
  await answers('1', 10);
  const loans = new AllLoans(11);
  // The first picture of the page, before anything is asked.
  expect(loans.inSight.isAsking).toBe(true);
  const leave = loans.start();
  const names = () => loans.inSight.rows.map(({ productName }) => productName).join(' ');
  await waitFor(() => expect(names()).toBe('1 1 1 1 1 1 1 1 1 1 Pedagang Pulsa Pinjaman Peternak'));
  await answers('2', 2);
  // The second answer is queued before this call, as next() sends the request that takes it.
  loans.inSight.next();
  await waitFor(() => expect(names()).toBe('1 1 1 1 1 1 1 1 1 1 2 2 Pedagang Pulsa Pinjaman Peternak'));
  // Ten rows and two make the total of 12, so there is no further page.
  expect(loans.inSight.hasMore).toBe(false);
  leave();
});
