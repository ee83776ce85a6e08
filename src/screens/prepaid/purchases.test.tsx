/*
 * Runs the prepaid screens against a test backend and a simulated phone, and checks what the
 * borrower sees, what the server gets and which purchases take effect. A test arranges faults for
 * an endpoint, acts as the borrower would, and then reads the texts, the recorded moves and the
 * backend's requests and effects. Faults are used up in order, so one has to be arranged before
 * the action whose request it is meant for. Stores, gates and the simulated clock are shared by
 * the tests, which is why setup and cleanup put them back. Much of it concerns answers that come
 * late, twice or not at all, where money must move at most once.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { millisToSentDate } from '../../core/dateHelpers';
import { keepDraft } from '../../core/drafts';
import { gates, setGates } from '../../core/navigation/gates';
import { NavigationService } from '../../core/navigation/navigationService';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { loginStore } from '../../core/stores/loginStore';
import { modalStore } from '../../core/stores/modalStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { locked, pinAccepted } from '../../core/stores/statusUserStore';
import type { PinGateParams } from '../../features/credentials/PinGateParams';
import { goToPIN } from '../../features/session/pinLock';
import { checkOfflineSession } from '../../features/session/sessionTimer';
import { Endpoints } from '../../network/endpoints';
import { comeToForeground, goToBackground } from '../../platform/device/appState.sim';
import { device } from '../../platform/device/device';
import { pickedDates } from '../../platform/dialogs/DatePicker.sim';
import { pressDialogButton, shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { pressHardwareBack } from '../../platform/keys/hardwareBack.sim';
import {
  backend,
  begin,
  choose,
  fault,
  moves,
  opened,
  press,
  renderOnTop,
  requests,
  shownTexts,
  type,
} from '../../testApp';
import { emoneyStore } from './emoney/emoneyStore';
import { LastTopUps } from './emoney/LastTopUps';
import { PurchasePrepaidEmoney } from './emoney/PurchasePrepaidEmoney';
import { PurchaseSummaryEmoney } from './emoney/PurchaseSummaryEmoney';
import { FavoriteCardNumber, ListFavorite } from './favourites/screens';
import { type PrepaidHistoryEntry, readPurchase } from './history/entries';
import { PurchasePrepaidHistory } from './history/PurchasePrepaidHistory';
import { PurchasePrepaidHistoryDetail } from './history/PurchasePrepaidHistoryDetail';
import { PurchasePrepaid } from './menus';
import { PurchasePrepaidPLN, PurchasePrepaidPulsa } from './screens';
import { sendPurchase } from './sendPurchase';
import { awaitAnswer, sawPurchases, tellUnanswered, unansweredSince } from './unanswered';

// The stores outlive a single test, so each one starts from the same borrower: signed in, with a
// known PIN and no dialog left open. Tests about a missing PIN undo that part themselves.
beforeEach(async () => {
  await begin('15', 12);
  Object.assign(loginStore, { hasPin: true, userType: 'B' });
  borrowerGlobalStore.loanProductIdPedagangPulsa = 12;
  modalStore.customDialog = false;
});

/**
 * Finds the field by its name while nothing is chosen. After a choice the name holds the product,
 * so a second choice needs a pattern of its own.
 */
const chooseProduct = (item: string) => choose(/^Produk, Pilih Produk/, item);
/**
 * Uses the query that gives an empty list, so a missing text counts as 0 instead of throwing.
 */
const count = (text: string | RegExp) => screen.queryAllByText(text).length;

/** What the PIN page runs once the PIN is right. */
async function enterPin() {
  // The press only starts the checks that come before the PIN, so the page has to be awaited. No
  // PIN page is drawn: the action handed to the router is called directly, with the PIN as its
  // second argument, and act lets the screen take in what follows.
  await waitFor(() => expect(opened).toHaveBeenCalledWith('VALIDATION_PIN', expect.anything()));
  const params = opened.mock.calls.find(([name]) => name === 'VALIDATION_PIN')?.[1] as PinGateParams;
  await act(async () => params.action?.('', '123456'));
}

// Three numbers follow each other, and the answer for the second is held back. The product, the
// price and the order must all belong to the third.
test('what is bought is what the field shows, however late the answers for an earlier number come', async () => {
  render(<PurchasePrepaidPulsa />);
  type('Nomor HP', '081200000027');
  await chooseProduct('Data 3 GB');
  await screen.findByText(/^Rp\..26\.000$/);

  await fault(Endpoints.PURCHASE_PULSA_LIST, 'delay', 800);
  type('Nomor HP', '081200000028');
  // Checked right after typing, before an answer can come: the old price has to go with the old
  // number, not with the arrival of new products.
  expect(count(/^Rp\..26\.000$/)).toBe(0);
  type('Nomor HP', '085700000043');
  await screen.findByRole('button', { name: /^Produk, Pilih Produk/ });
  await press('BELI');
  screen.getByText('Pilih produk dahulu sebelum lanjut');
  // That was about this number alone.
  type('Nomor HP', '085700000042');
  expect(screen.queryByText('Pilih produk dahulu sebelum lanjut')).toBeNull();
  type('Nomor HP', '085700000043');
  await chooseProduct('Data 10 GB');
  await screen.findByText(/^Rp\..71\.500$/);
  // 900 ms outlast the delay of 800, so the answer for the earlier number has come in by the time
  // of the press.
  await act(() => new Promise(resolve => setTimeout(resolve, 900)));
  await press('BELI');
  // The balance gets no answer after the purchase, so the store must not go on showing the one
  // from before.
  await fault(Endpoints.BORROWER_GET_WALLET, 'drop', undefined, 2);
  await enterPin();
  await waitFor(() => expect(opened).toHaveBeenCalledWith('NOTIFICATION_SUCCESS', expect.anything()));
  // Nobody knows what is left.
  expect(onBoardingBorrowerStore.wallet).toBe('');
  // Matching an array compares its length as well, so this also proves that nothing was bought for
  // the earlier numbers.
  expect(await backend.control('effects')).toMatchObject([
    { kind: 'purchased', msisdn: '085700000043', productCode: 'KIRD10', productPrice: 71_500 },
  ]);
});

// The last column counts the PIN pages that open, and also chooses which of the two outcomes is
// awaited. The first row arranges no fault, so the backend's own balance answers the second
// question.
test.each([
  ['has grown since: he buys', undefined, 0, 1],
  ['is still too small: he is refused', 'answer', { responseStatus: 'SUCCESS', data: { lastBalanceAmount: 5000 } }, 0],
  ['gets no answer: he is refused', 'drop', undefined, 0],
  ['hangs: he is refused after four seconds', 'delay', 8000, 0],
])('the balance that was too small is asked for once for two taps, and %s', async (_what, kind, value, opens) => {
  const path = Endpoints.BORROWER_GET_WALLET;
  // The page loads with 5,000 against a price of 21,500. The fault of the row is arranged only
  // after both amounts are on screen, so that it meets the question asked by the press and not the
  // one asked on opening.
  await fault(path, 'answer', { responseStatus: 'SUCCESS', data: { lastBalanceAmount: 5000 } });
  render(<PurchasePrepaidPLN nomor="14022761034" />);
  await chooseProduct('Token 20.000');
  await screen.findByText(/^Rp\..21\.500$/);
  await screen.findByText(/^Rp\..5\.000$/);
  if (kind) await fault(path, kind, value, 2);
  const asked = async () => (await backend.control(`requests?path=${path}`)).length;
  // The count is taken before the presses, because opening the page asks for the balance too. Two
  // taps may add just one request: the second has to share the question that is already out.
  const before = await asked();
  await press('BELI');
  await press('BELI');
  await waitFor(async () => expect(await asked()).toBe(before + 1));
  if (opens) await waitFor(() => expect(moves()).toEqual(['VALIDATION_PIN']));
  else await screen.findByText('Sisa Saldo Anda tidak mencukupi', {}, { timeout: 5000 });
  expect(moves()).toHaveLength(opens);
});

// The answer succeeds but carries no data, so the order has no id to pass on. The purchase must
// then lack the field entirely, and a single one may be sent.
test('an inquiry that names no order leads to the PIN, and the purchase goes out without its id', async () => {
  render(<PurchasePrepaidPLN nomor="14022761034" />);
  await chooseProduct('Token 20.000');
  await screen.findByText(/^Rp\..21\.500$/);
  await fault(Endpoints.PURCHASE_INQUIRY_PLN, 'answer', { responseStatus: 'SUCCESS' }, 2);
  await press('BELI');
  await enterPin();
  const sent = () => requests(Endpoints.PURCHASE_SAVE_PLN);
  await waitFor(async () =>
    expect(await sent()).toEqual([expect.not.objectContaining({ orderTrxId: expect.anything() })]),
  );
});

// The server gives a refund as a negative price: -21,500 becomes "+ Rp. 21.500". A price of 0
// takes the plus as well, and null shows a dash instead of an amount.
test('what was given back stands in the history with a plus', async () => {
  const transactionHistories = [21_500, 0, -21_500, null].map(productPrice => ({ productPrice }));
  const value = { responseStatus: 'SUCCESS', transactionHistories, lastPage: 1 };
  await fault(Endpoints.PURCHASE_PULSA_HISTORY, 'answer', value);
  render(<PurchasePrepaidHistory />);
  await screen.findAllByText(/21\.500/);
  expect(shownTexts().filter(text => /^(\+ )?(Rp\.|-$)/.test(text))).toEqual([
    'Rp. 21.500',
    '+ Rp. 0',
    '+ Rp. 21.500',
    '-',
  ]);
});

// The hours are midnight in each place, written in UTC: 17 for UTC+7, 16 for UTC+8, 15 for UTC+9.
// Midnight in Bali is still 23:00 of the day before in Jakarta, so sending the picked moment as it
// is would name the wrong day.
test.each([
  ['Jakarta', 17],
  ['Bali', 16],
  ['Papua', 15],
])('the last day that somebody picks in %s is the same day for the server in Jakarta', async (_where, hour) => {
  // What the phone there gives for 17 August: its midnight.
  pickedDates.push(Date.UTC(2026, 7, 16, hour));
  render(<PurchasePrepaidHistory />);
  await press(/^Periode sampai/);
  await waitFor(async () => {
    // The first request comes from opening the page; the second one carries the picked day.
    const [, picked] = await backend.control(`requests?path=${Endpoints.PURCHASE_PULSA_HISTORY}`);
    expect(millisToSentDate(picked?.request.toDate)).toBe('2026-08-17');
  });
});

// Without the list the answer still counts as a success, so the page has to show that there is no
// data and not a failure.
test('a history that leaves out its empty list is empty', async () => {
  await fault(Endpoints.PURCHASE_PULSA_HISTORY, 'answer', { responseStatus: 'SUCCESS' });
  render(<PurchasePrepaidHistory />);
  await screen.findByText(/^Tidak ada data/i);
});

// The refusal is used up by the first request. The field then offers to load again, and opening it
// asks a second time, which brings the products and takes the message away.
test('products that are refused for a number are asked for again where one is chosen', async () => {
  const words = 'Layanan tutup sampai pukul 06.00';
  await fault(Endpoints.PURCHASE_PULSA_LIST, 'answer', { responseStatus: 'FAILED', responseMessage: words });
  render(<PurchasePrepaidPulsa />);
  type('Nomor HP', '081200000027');
  await screen.findByText(words);
  await choose(/^Produk, Ketuk untuk muat ulang/, 'Data 3 GB');
  expect(count(words)).toBe(0);
});

const busy = { responseStatus: 'FAILED', responseMessage: 'Server sibuk' };

// After the fault and its value come the number of purchases that take effect and the page that
// opens. A lost answer is the case where the server has bought and the phone doesn't know it, so
// one effect is expected there. A refusal is a clear answer, so it leads nowhere and only shows
// its message.
test.each([
  ['an answer that is lost', 'lost', undefined, 1, 'PURCHASE_PREPAID_HISTORY'],
  ['a server that fails', 'status', 500, 0, 'PURCHASE_PREPAID_HISTORY'],
  ['half an answer', 'body', '{"callback":{"responseStatus":"BERHASIL"', 0, 'PURCHASE_PREPAID_HISTORY'],
  ['a refusal', 'answer', busy, 0, undefined],
])(
  '%s: the money moves at most once, and where nobody knows, the history opens',
  async (_case, kind, value, moves, leadsTo) => {
    render(<PurchasePrepaidPLN nomor="14022761034" />);
    await chooseProduct('Token 20.000');
    await screen.findByText(/^Rp\..21\.500$/);
    await press('BELI');
    await fault(Endpoints.PURCHASE_SAVE_PLN, kind, value);
    await enterPin();
    // The PIN page is left out, since each row passes through it. The parameter of the row hides
    // the imported moves here, so the names are read from the mock itself.
    const next = () => opened.mock.calls.map(([name]) => name).filter(name => name !== 'VALIDATION_PIN');
    if (leadsTo) await waitFor(() => expect(next()).toEqual([leadsTo]));
    else await waitFor(() => expect(modalStore.confirmationText).toBe('Server sibuk'));
    expect(await backend.control('effects')).toHaveLength(moves);
    // Exactly one request, also after a lost answer: sending a purchase again by itself could pay
    // twice.
    expect(await backend.control(`requests?path=${Endpoints.PURCHASE_SAVE_PLN}`)).toHaveLength(1);
  },
);

const order = { msisdn: '14022761034', productCode: 'PLN20', productName: '', productPrice: 21_500, provider: 'PLN' };
/**
 * Sends the order without form or PIN page, for the tests that concern only what is remembered
 * about an answer.
 */
const buy = () => sendPurchase('PURCHASE_SAVE_PLN', order, { pin: '123456' });
const purchases = async () => (await requests(Endpoints.PURCHASE_SAVE_PLN)).length;

/** Whether the menu tells him to look at the history. */
async function isTold() {
  // Closes the dialog that it finds, so that the next call starts with none and can tell a new one
  // from an old one.
  await tellUnanswered();
  if (shownDialogs().length === 0) return false;
  await pressDialogButton('OK');
  return true;
}

// The doubt begins when the request goes out, not when it fails. Only then can an app that was
// closed in between still warn at its next start.
test('who closes the app while he buys is told to look at the history, until he has done so', async () => {
  await fault(Endpoints.PURCHASE_SAVE_PLN, 'delay', 500);
  const bought = buy();
  await waitFor(async () => expect(await purchases()).toBe(1));
  expect(await isTold()).toBe(true);
  await bought;
  expect(await isTold()).toBe(false);

  // The lost purchase brings a dialog of its own, which is closed first. The next purchase
  // succeeds and must not clear the doubt about the one before it; only the history that shows it
  // does.
  await fault(Endpoints.PURCHASE_SAVE_PLN, 'lost');
  await buy();
  await pressDialogButton('OK');
  // What comes of another one says nothing about it.
  await buy();
  expect(await isTold()).toBe(true);
  render(<PurchasePrepaidHistory />);
  await screen.findAllByText('14022761034');
  await waitFor(async () => expect(await isTold()).toBe(false));
});

const DAY = 24 * 3600_000;
/** He buys so many days ago, by the clock of then, and learns nothing of it. Gives what he does when he is told. */
async function boughtBefore(days: number) {
  // The argument is worked out while the spy still passes calls through, so it starts from the
  // real time. The clock is put back as soon as the purchase is noted. Negative days give a phone
  // whose clock ran ahead.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() - days * DAY);
  const endDoubt = await awaitAnswer('081299998888');
  now.mockRestore();
  return endDoubt;
}

const stay = () => {};

// From and to count days back from now, and the purchase was made one day back. So 1 to 0 covers
// it, 0 to 0 begins too late and 9 to 2 ends too early. In the last two rows the days are right,
// but the borrower can't see the page when the answer comes.
test.each<[what: string, from: number, to: number, leave: () => void, isToldAgain: boolean]>([
  ['that day', 1, 0, stay, false],
  ['the day after it alone', 0, 0, stay, true],
  ['the days before it alone', 9, 2, stay, true],
  ['that day behind his back', 1, 0, goToBackground, true],
  ['that day behind the lock', 1, 0, locked, true],
])('what was bought yesterday and not seen, when the history shows %s', async (_what, from, to, leave, isToldAgain) => {
  await boughtBefore(1);
  // He leaves before the history is reported, so the report arrives while the screen is hidden or
  // locked. Coming back afterwards must not turn it into a look.
  leave();
  await sawPurchases({ from: Date.now() - from * DAY, to: Date.now() - to * DAY }, { rows: [], askedAt: Date.now() });
  comeToForeground();
  expect(await isTold()).toBe(isToldAgain);
});

// A purchase that was made still sets the first day of the history, so that he finds it there, but
// he needs no warning any more. A refused one leaves neither.
test.each([
  ['was made, the history still begins there', true, expect.any(Number)],
  ['was refused, nothing is left of it', false, undefined],
])('who hears on the next day that his purchase %s; no menu asks him to look', async (_what, isBought, since) => {
  const endDoubt = await boughtBefore(1);
  await endDoubt(isBought);
  expect([await unansweredSince(), await isTold()]).toEqual([since, false]);
});

const MINUTE = DAY / 24 / 60;
const late = 'Pembelian yang baru saja dibuat bisa muncul beberapa saat kemudian.';

// The minutes are turned into parts of a day for boughtBefore: 9 of 1,440 are 0.00625. The
// purchase isn't among the rows, so its age decides. At nine minutes the doubt stays and the page
// says that it may still come, at eleven one look ends it, and with both ages a younger purchase
// keeps it open.
test.each<[what: string, minutesAgo: number[], isOpen: boolean]>([
  ['nine minutes ago: it may still come', [9], true],
  ['eleven minutes ago: one look is enough', [11], false],
  ['eleven and five minutes ago: the second may still come', [11, 5], true],
])('among other purchases the history doesn’t name what was bought %s', async (_what, minutesAgo, isOpen) => {
  for (const minutes of minutesAgo) await boughtBefore((minutes * MINUTE) / DAY);
  render(<PurchasePrepaidHistory />);
  await screen.findAllByText(/^Rp\./);
  // The look is recorded after the rows are drawn, so the note about it has to be awaited too.
  await waitFor(async () => expect(await unansweredSince()).toEqual(isOpen ? expect.any(Number) : undefined));
  if (isOpen) await screen.findByText(late);
  expect([count(late), await isTold()]).toEqual([isOpen ? 1 : 0, isOpen]);
});

// The three loads bring an empty answer, a usual one and a refusal. None of them shows the
// purchase, so the hint has to be there again after the second, stay through the third, and leave
// the menu with something to tell.
test('the word that a purchase may still come outlives an answer without any, and one that is refused', async () => {
  await boughtBefore(0);
  render(<PurchasePrepaidHistory />);
  await screen.findByText(late);
  await fault(Endpoints.PURCHASE_PULSA_HISTORY, 'answer', { responseStatus: 'EMPTY' });
  await press('Muat ulang');
  await screen.findByText(/^Tidak ada data/i);
  await press('Muat ulang');
  await screen.findByText(late);
  await fault(Endpoints.PURCHASE_PULSA_HISTORY, 'answer', busy);
  await press('Muat ulang');
  await waitFor(() => expect(modalStore.confirmationText).toBe('Server sibuk'));
  screen.getByText(late);
  expect(await isTold()).toBe(true);
});

/**
 * Builds a history of one purchase with the given token. What is passed in more comes last and so
 * replaces the usual values. Two pages are announced, which makes a search go on when the first
 * page lacks the purchase.
 */
const electricity = (sn: string, more = {}) => ({
  responseStatus: 'SUCCESS',
  transactionHistories: [
    {
      provider: 'PLN',
      msisdn: '14022761034',
      productName: 'Token 20.000',
      transactionDate: 1_790_000_000_000,
      sn,
      ...more,
    },
  ],
  lastPage: 2,
});
const noToken = /^Token belum tersedia/;

// The search compares page by page. The first holds another meter number, so isSame fails there
// and the announced second page is asked for. On it the number agrees, and since the remembered
// purchase has no code, the date and the product name decide, although the new row has a code by
// now.
test('a token that comes late is asked for where it is missing, and stands in the list from then on', async () => {
  const path = Endpoints.PURCHASE_PULSA_HISTORY;
  await fault(path, 'answer', electricity(''));
  render(<PurchasePrepaidHistory />);
  fireEvent.press(await screen.findByRole('link', { name: 'Tampilkan Token' }));
  screen.getByText(noToken);
  // A newer one stands before it by then, and it has got a code.
  await fault(path, 'answer', electricity('11112222333344445555', { msisdn: '14022761099' }));
  await fault(path, 'answer', electricity('12345678901234567890', { transactionCode: 'T1' }));
  await press('Muat ulang');
  await screen.findByText('1234 5678 9012 3456 7890');
  await press('Tutup');
  // No further answer is arranged, so the token comes from the list, whose entry was replaced by
  // the one found.
  fireEvent.press(screen.getByRole('link', { name: 'Tampilkan Token' }));
  screen.getByText('1234 5678 9012 3456 7890');
});

// The reader fills in the fields that the sample leaves out, so the page gets a whole entry. Once
// the token is there the button copies instead of loading, which is why it can't be found by its
// old name.
test('the page of a purchase asks for its late token, too', async () => {
  const data = readPurchase(electricity('').transactionHistories[0]) as PrepaidHistoryEntry;
  const askAgain = jest.fn(async () => ({ ...data, sn: '12345678901234567890' }));
  render(<PurchasePrepaidHistoryDetail data={data} askAgain={askAgain} />);
  screen.getByText(noToken);
  await press('Muat ulang');
  await screen.findByText('1234 5678 9012 3456 7890');
  expect(screen.queryByRole('button', { name: 'Muat ulang' })).toBeNull();
});

// The first dialog is closed before he comes back, so the one found afterwards must be new. The
// menu stays mounted in between, hence a mere mount effect wouldn't be enough.
test('the menu tells him each time that he comes to it', async () => {
  await boughtBefore(0);
  const comeBack = renderOnTop(<PurchasePrepaid />);
  await waitFor(() => expect(shownDialogs()).toHaveLength(1));
  await pressDialogButton('OK');
  comeBack();
  await waitFor(() => expect(shownDialogs()).toHaveLength(1));
});

// Nothing on screen marks that a look was not recorded. The short wait gives a record made by
// mistake the time to happen before the check.
test('a history that the server refuses is no look', async () => {
  await boughtBefore(0);
  await fault(Endpoints.PURCHASE_PULSA_HISTORY, 'answer', busy);
  render(<PurchasePrepaidHistory />);
  await waitFor(() => expect(modalStore.confirmationText).toBe('Server sibuk'));
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(await isTold()).toBe(true);
});

// The number is how many whole days the first request reaches back. Of two purchases the older one
// counts, so 3 and 1 give 3. A time in the future, or none at all, can't serve as a beginning, and
// the history then starts today.
test.each<[what: string, buys: () => Promise<unknown>, days: number]>([
  ['on the day of a purchase that he hasn’t seen', () => boughtBefore(3), 3],
  ['on the day of the first of two', () => boughtBefore(3).then(() => boughtBefore(1)), 3],
  ['today, if the clock was ahead then', () => boughtBefore(-3), 0],
  ['today, if the phone has kept no time of it', () => keepDraft('prepaid', 'unanswered', {}), 0],
])('the history begins %s, and that is his look', async (_what, buys, days) => {
  await buys();
  expect(await isTold()).toBe(true);
  render(<PurchasePrepaidHistory />);
  await screen.findAllByText(/^Rp\./);
  // Takes the first request, the one sent on opening, before the borrower could choose other days.
  const [{ request }] = await backend.control(`requests?path=${Endpoints.PURCHASE_PULSA_HISTORY}`);
  expect(Math.floor((request.toDate - request.fromDate) / DAY)).toBe(days);
  await waitFor(async () => expect(await isTold()).toBe(false));
});

/**
 * Copied before a test replaces a gate. The cleanup runs after each test of the file, so a real
 * session check can't reach into the following ones.
 */
const usual = { ...gates };
afterEach(() => setGates(usual));

test.each([
  ['a success', false],
  ['a lost answer', true],
])('%s that comes in his pocket waits for the PIN, when the session has run out there', async (_what, isLost) => {
  // The real session check is put in for this test, with a session of 900,000 ms, which is 15
  // minutes.
  setGates({ checkOfflineSession });
  Object.assign(loginStore, { sessionTimeInMilliseconds: 900_000, lastLoginDate: Date.now() });
  // The delay and the loss meet in the same request: it is held for 300 ms and then gets no
  // answer. The wait of 500 ms further down outlasts that, so everything is decided while the app
  // is in the background.
  await fault(Endpoints.PURCHASE_SAVE_PLN, 'delay', 300);
  if (isLost) await fault(Endpoints.PURCHASE_SAVE_PLN, 'lost');
  const bought = buy();
  await waitFor(async () => expect(await purchases()).toBe(1));
  goToBackground();
  await new Promise(resolve => setTimeout(resolve, 500));
  // Should the phone end the app now, he is told later. The PIN page, which would buy again, is out of reach.
  expect([await unansweredSince(), moves(), modalStore.loadingScreen]).toEqual([expect.any(Number), [], true]);
  // Moving the login back by a day ends the session, so coming to the foreground has to bring the
  // lock first and the outcome only after it.
  loginStore.lastLoginDate -= DAY;
  comeToForeground();
  await waitFor(() => expect(moves()).toEqual(['IDLE_PIN']));
  // Nothing lies over the keys.
  expect(modalStore.loadingScreen).toBe(false);
  // The login is renewed before the PIN is accepted, or the session would still count as run out.
  // Only now does the promise of the purchase resolve, and a lost answer opens the history after
  // the lock, not beneath it.
  loginStore.lastLoginDate = Date.now();
  pinAccepted();
  expect((await bought).kind).toBe(isLost ? 'none' : 'answer');
  expect(moves()).toEqual(isLost ? ['IDLE_PIN', 'PURCHASE_PREPAID_HISTORY'] : ['IDLE_PIN']);
});

// The form gets an old price of 20,500 once, while the backend sells at 21,500 and so refuses the
// order. The scene is faked because the PIN page isn't drawn here, and leaveOldPrice pops only
// when that page is on top.
test('an order whose price has changed gives way to the form, which shows the new one', async () => {
  const pop = jest.spyOn(NavigationService, 'pop').mockImplementation(() => {});
  jest.spyOn(NavigationService, 'currentScene').mockReturnValue('ValidationPin');
  const old = { responseStatus: 'SUCCESS', data: { productPrice: 20_500 } };
  await fault(Endpoints.PURCHASE_PLN_PRICE, 'answer', old);
  render(<PurchasePrepaidPLN nomor="14022761034" />);
  await chooseProduct('Token 20.000');
  await screen.findByText(/^Rp\..20\.500$/);
  await press('BELI');
  await enterPin();
  await waitFor(() => expect(modalStore.confirmationText).toBe('Harga produk sudah berubah.'));
  await waitFor(() => expect(pop).toHaveBeenCalledTimes(1));
  expect(await backend.control('effects')).toEqual([]);
});

// The provider is named after the field, so it is a new one in each row. A logo known from before
// would bring no request, and there would be nothing to look at.
test.each([
  [PurchasePrepaidPulsa, 'Nomor HP', '085700000043', false],
  [PurchasePrepaidEmoney, 'Nomor Kartu', '6032981044551207', true],
])('the logo of a phone’s provider is asked for without the language, that of a card with it', async (...row) => {
  const [Page, field, number, namesLang] = row;
  // Those of the others are known by now.
  const found = { responseStatus: 'SUCCESS', provider: `${field} BARU`, data: { productProviders: [] } };
  await fault(Endpoints.PURCHASE_PULSA_LIST, 'answer', found);
  render(<Page />);
  type(field, number);
  const asked = () => backend.control(`requests?path=${Endpoints.PURCHASE_PULSA_IMAGE}`);
  await waitFor(async () => expect(await asked()).toHaveLength(1));
  expect('lang' in (await asked())[0].request).toBe(namesLang);
});

test('a logo that is no picture loads nothing; the name stands in its place', async () => {
  const found = { responseStatus: 'SUCCESS', provider: 'BARU', data: { productProviders: [] } };
  await fault(Endpoints.PURCHASE_PULSA_LIST, 'answer', found);
  const logo = { responseStatus: 'SUCCESS', providerImage: 'AA"),url("https://elsewhere.example/' };
  await fault(Endpoints.PURCHASE_PULSA_IMAGE, 'answer', logo);
  render(<PurchasePrepaidPulsa />);
  type('Nomor HP', '085700000043');
  await screen.findByText('BARU');
});

// The first product has its price before the refusal is arranged, so there is something to lose:
// both the new choice and the price of the old one have to go.
test('a product whose price is refused is not chosen', async () => {
  render(<PurchasePrepaidPLN />);
  await chooseProduct('Token 20.000');
  await screen.findByText(/^Rp\..21\.500$/);
  await fault(Endpoints.PURCHASE_PLN_PRICE, 'answer', { responseStatus: 'FAILED', responseMessage: 'Stok habis' });
  await choose(/^Produk, Token 20\.000/, 'Token 50.000');
  await screen.findByText('Stok habis');
  await screen.findByRole('button', { name: /^Produk, Pilih Produk/ });
  expect(screen.queryByText(/^Rp\..21\.500$/)).toBeNull();
});

// Unlike a refusal, a missing answer says nothing against the product, so the choice stays. The
// first press only loads the price, because an order may not go out with an amount that he hasn't
// seen; the second one buys.
test('a price that did not load costs no choice: the button asks for it anew, then buys', async () => {
  await fault(Endpoints.PURCHASE_PLN_PRICE, 'drop', undefined, 2);
  render(<PurchasePrepaidPLN nomor="14022761034" />);
  await chooseProduct('Token 20.000');
  await screen.findByText(/^Harga belum bisa dimuat/, {}, { timeout: 5000 });
  await press('BELI');
  await screen.findByText(/^Rp\..21\.500$/);
  expect(count(/^Harga/)).toBe(0);
  expect(opened).not.toHaveBeenCalled();
  await press('BELI');
  await waitFor(() =>
    expect(opened).toHaveBeenCalledWith(
      'VALIDATION_PIN',
      expect.objectContaining({ approves: expect.stringMatching(/^Token 20.000 untuk 14022761034, Rp\..21\.500$/) }),
    ),
  );
});

// Coming back asks for the price a second time while the first question is still held for 1,000
// ms. The price of the newer one is on screen when the older ends, and that must not put the
// message of a failed load beside it.
test('a price that is there has not failed, though the answer to an earlier question for it comes late', async () => {
  const comeBack = renderOnTop(<PurchasePrepaidPLN nomor="14022761034" />);
  await fault(Endpoints.PURCHASE_PLN_PRICE, 'delay', 1000);
  await chooseProduct('Token 20.000');
  await waitFor(async () => expect(await requests(Endpoints.PURCHASE_PLN_PRICE)).toHaveLength(1));
  comeBack();
  await screen.findByText(/^Rp\..21\.500$/);
  await act(() => new Promise(resolve => setTimeout(resolve, 1200)));
  expect(count(/^Harga/)).toBe(0);
});

// The number of openings tells a new visit from a mere redraw. With the same count the same
// favourite is passed in again, and the typed number has to win over it.
test('a favourite fills the field once; what is typed later stays', async () => {
  const { rerender } = render(<PurchasePrepaidPLN openings={0} />);
  rerender(<PurchasePrepaidPLN openings={1} nomor="14022761034" />);
  expect(screen.getByLabelText('Nomor Meter / ID Pelanggan').props.value).toBe('14022761034');
  type('Nomor Meter / ID Pelanggan', '14022761099');
  rerender(<PurchasePrepaidPLN openings={1} nomor="14022761034" />);
  expect(screen.getByLabelText('Nomor Meter / ID Pelanggan').props.value).toBe('14022761099');
});

// The number appears in groups of four, as in a typed one. The accessibility event shows that a
// screen reader is led to the field, which stands above the tapped row; calls from before are
// cleared so that exactly one is counted.
test('a card that was topped up last fills the field above, and leads there', async () => {
  const last = { provider: 'TAPCASH', msisdn: '6032980000000015', transactionCode: 'T1' };
  const found = { responseStatus: 'SUCCESS', data: { transactionHistories: [last] } };
  await fault(Endpoints.PURCHASE_HISTORY, 'answer', found);
  render(<PurchasePrepaidEmoney />);
  const row = await screen.findByText(/6032/);
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear();
  fireEvent.press(row);
  expect(screen.getByLabelText('Nomor Kartu').props.value).toBe('6032 9800 0000 0015');
  expect(lead).toHaveBeenCalledTimes(1);
});

// The order is copied into the store at the press. Tapping another card and choosing another
// product afterwards changes the form only, so the summary must still show the first card and its
// price.
test('the summary is of the card that was to be paid, though he taps another while it is on its way', async () => {
  const other = { provider: 'TAPCASH', msisdn: '7546000000000015' };
  const found = { responseStatus: 'SUCCESS', data: { transactionHistories: [other] } };
  await fault(Endpoints.PURCHASE_HISTORY, 'answer', found);
  render(<PurchasePrepaidEmoney />);
  type('Nomor Kartu', '6032981044551207');
  await chooseProduct('Top-up 100.000');
  await press('Bayar');
  await waitFor(() => expect(moves()).toEqual(['PURCHASE_SUMMARY_EMONEY']));
  fireEvent.press(await screen.findByText(/7546/));
  await chooseProduct('Top-up 50.000');
  screen.unmount();
  render(<PurchaseSummaryEmoney />);
  const shown = ['Top-up E-MONEY', '6032 9810 4455 1207', 'Top-up 100.000', 'Rp 101.500'];
  expect(shownTexts()).toEqual(expect.arrayContaining(shown));
});

// The second answer holds two rows, one with a code and one without, and the second of them was in
// the first answer too. Exactly two have to remain: rows without a code must neither be kept from
// before nor be shown twice.
test('the last top-ups give way to newer ones, though the server has a code for only some', async () => {
  const serve = (...rows: object[]) => {
    const transactionHistories = rows.map(row => ({ provider: 'TAPCASH', ...row }));
    return fault(Endpoints.PURCHASE_HISTORY, 'answer', { responseStatus: 'SUCCESS', data: { transactionHistories } });
  };
  await serve({ msisdn: '60321' }, { msisdn: '60322' }, { msisdn: '60323' });
  const comeBack = renderOnTop(<LastTopUps take={() => {}} />);
  await screen.findByText('60321');
  await serve({ msisdn: '60324', transactionCode: 'T4' }, { msisdn: '60321' });
  comeBack();
  await screen.findByText('60324');
  expect(count(/^6032/)).toBe(2);
});

const data = 'Anda Harus melengkapi data terlebih dahulu';
const pin = /^Anda membutuhkan pin/;

/** Only the server knows whether there is one. */
const forgetPin = () => Object.assign(loginStore, { hasPin: null });

// Each row gives the server's status, the borrower's standing, the questions he answers with yes,
// and the page he ends on. A first borrower or a new one is sent to registration after one
// question. With a limited status the new one is asked about the PIN as well, and the one in good
// standing goes straight to it.
test.each([
  ['SUCCESS', { isFirstBorrower: true, flag: '' }, [data], 'REGISTRATION_BORROWER_NAVIGATOR'],
  ['SUCCESS', { isFirstBorrower: false, flag: 'NEW' }, [data], 'REGISTRATION_BORROWER_NAVIGATOR'],
  ['LIMITED_PAGU', { isFirstBorrower: false, flag: 'NEW' }, [data, pin], undefined],
  ['LIMITED_PAGU', { isFirstBorrower: false, flag: 'OK' }, [], 'VALIDATION_PIN'],
])('the gate: %s %j', async (responseStatus, standing, questions, leadsTo) => {
  // Only the row without a target page lacks a PIN, and it ends with the message about the link
  // for making one.
  if (!leadsTo) {
    forgetPin();
    await fault(Endpoints.IS_HAVE_PIN, 'answer', { responseStatus: 'FAILED' });
  }
  await fault(Endpoints.CHECK_STATUS_LOAN_FOR_PURCHASE_PREPAID, 'answer', { responseStatus, data: standing });
  render(<PurchasePrepaidPLN nomor="14022761034" />);
  await chooseProduct('Token 20.000');
  await screen.findByText(/^Rp\..21\.500$/);
  await press('BELI');
  for (const question of questions) {
    await screen.findByText(question);
    await press('Ya');
  }
  if (leadsTo) await waitFor(() => expect(opened.mock.calls.map(([name]) => name)).toEqual([leadsTo]));
  else await waitFor(() => expect(modalStore.confirmationText).toMatch('Tautan untuk membuat PIN'));
});

// One refusal may come from a busy server, so the question is asked again and the second answer
// counts. Two of them bring the offer to make a PIN, unless the phone already knows that he has
// one, as the setup states.
test.each([
  ['once, as a busy server does, and buys', 1, 0, forgetPin],
  ['twice, and is offered one', 2, 1, forgetPin],
  ['twice, but has just typed his, and buys', 2, 0, () => {}],
])('somebody hears that he has no PIN %s', async (_case, refusals, questions, prepare) => {
  prepare();
  await fault(Endpoints.IS_HAVE_PIN, 'answer', { responseStatus: 'FAILED' }, refusals);
  render(<PurchasePrepaidPLN nomor="14022761034" />);
  await chooseProduct('Token 20.000');
  await screen.findByText(/^Rp\..21\.500$/);
  await press('BELI');
  if (questions) await screen.findByText(pin);
  else await waitFor(() => expect(opened).toHaveBeenCalledWith('VALIDATION_PIN', expect.anything()));
  expect(count(pin)).toBe(questions);
});

const standingIs = (responseStatus: string, responseMessage: string, flag = '') =>
  fault(Endpoints.CHECK_STATUS_LOAN_FOR_PURCHASE_PREPAID, 'answer', {
    responseStatus,
    responseMessage,
    data: { flag },
  });

/**
 * Waits for the price, because a press before it is there wouldn't go on to buy.
 */
async function pressBuy() {
  await chooseProduct('Token 20.000');
  await screen.findByText(/^Rp\..21\.500$/);
  await press('BELI');
}

// The refusal is used up by the first press and must not be remembered as his standing. The second
// press waits until the loading screen is gone, so that it is a press of its own.
test('whom a busy server has refused once buys with the next press', async () => {
  await standingIs('FAILED', 'Server sibuk');
  render(<PurchasePrepaidPLN nomor="14022761034" />);
  await pressBuy();
  await waitFor(() => expect(modalStore.confirmationText).toBe('Server sibuk'));
  await waitFor(() => expect(modalStore.loadingScreen).toBe(false));
  await press('BELI');
  await waitFor(() => expect(moves()).toEqual(['VALIDATION_PIN']));
});

/**
 * Fills the store as the card form would and then goes through the confirmation to the PIN pad.
 * Hardware back is pressed before the digits to show that the pad doesn't close under it.
 */
async function confirmTopUp() {
  const cardNumber = '6032981044551207';
  Object.assign(emoneyStore, { cardNumber, productCode: 'EMO100', productPrice: 101_500, typeBank: 'E-MONEY' });
  await press('Bayar');
  await press('Ya');
  await screen.findByText('Lupa Pin');
  // Two people may share a phone.
  screen.getByText('0812…015');
  // The keys stay.
  act(() => void pressHardwareBack());
  for (const digit of '123456') await press(digit);
}

// The answer about his standing may come before the press, during it, or only when asked for
// again. In each case he has to see one message and land on the dashboard once, also when the PIN
// of a top-up has been typed already.
test.each([
  ['the answer comes at once', PurchasePrepaidPLN, undefined, async () => {}],
  ['it comes after the press', PurchasePrepaidPLN, 'delay', pressBuy],
  ['the press has to ask again', PurchasePrepaidPLN, 'drop', pressBuy],
  ['it comes after the PIN of a top-up', PurchaseSummaryEmoney, 'delay', confirmTopUp],
  ['the PIN of a top-up has to ask again', PurchaseSummaryEmoney, 'drop', confirmTopUp],
])('who may not buy at all is told once and led home: %s', async (_case, Page, kind, buys) => {
  const path = Endpoints.CHECK_STATUS_LOAN_FOR_PURCHASE_PREPAID;
  // The PIN pad opens a new session, as the phone that has signed in.
  await signInToTestBackend('081200000015', await device.id());
  // Arranged ahead of the standing: a delay holds back that very answer, while two drops use up
  // the requests before it.
  if (kind) await fault(path, kind, 2500, kind === 'drop' ? 2 : 1);
  await standingIs('SUCCESS', 'Akun ditinjau', 'REVIEW');
  render(<Page nomor="14022761034" />);
  await buys();
  await waitFor(() => expect(modalStore.confirmationText).toBe('Akun ditinjau'));
  await waitFor(() => expect(modalStore.loadingScreen).toBe(false));
  expect(moves()).toEqual(['DASHBOARD_BORROWER']);
  expect(await backend.control('effects')).toEqual([]);
});

// The request goes out before the lock and its answer comes after the PIN has been accepted. Going
// on then would act on a press from before the lock, so the lock is the only move expected and
// nothing is paid.
test.each([
  ['the order of electricity asks for no PIN', PurchasePrepaidPLN, Endpoints.PURCHASE_INQUIRY_PLN, pressBuy],
  ['a top-up isn’t paid', PurchaseSummaryEmoney, Endpoints.VALIDATION_PIN, confirmTopUp],
])('when the server answers past the lock that has come meanwhile, %s', async (_what, Page, path, buys) => {
  await signInToTestBackend('081200000015', await device.id());
  await fault(path, 'delay', 1000);
  render(<Page nomor="14022761034" />);
  await buys();
  await waitFor(async () => expect(await backend.control(`requests?path=${path}`)).toHaveLength(1));
  act(goToPIN);
  act(pinAccepted);
  // 2,000 ms outlast the delay of 1,000, so the answer has surely come when the moves are counted.
  await act(() => new Promise(resolve => setTimeout(resolve, 2000)));
  expect([moves(), await backend.control('effects')]).toEqual([['IDLE_PIN'], []]);
});

// The check of the card's limit ends after the lock, so its question may not appear. The loading
// screen still has to go, and a fresh press must work as usual: only the old press is void, not
// the order.
test('a top-up whose card was being checked when the lock came asks for nothing past it', async () => {
  Object.assign(emoneyStore, { cardNumber: '6032981044551207', productPrice: 101_500, typeBank: 'E-MONEY' });
  const limit = Endpoints.CHECK_LIMIT_EMONEY;
  await fault(limit, 'delay', 500);
  render(<PurchaseSummaryEmoney />);
  await press('Bayar');
  await waitFor(async () => expect(await backend.control(`requests?path=${limit}`)).toHaveLength(1));
  act(goToPIN);
  act(pinAccepted);
  await waitFor(() => expect(modalStore.loadingScreen).toBe(false));
  expect(screen.queryByRole('button', { name: 'Ya' })).toBeNull();
  // Asked for anew it goes on.
  await press('Bayar');
  await screen.findByRole('button', { name: 'Ya' });
});

// The first answer would let him buy but is held for 1,000 ms, and the second one, which refuses,
// overtakes it. After 1,500 ms both have come, and the press has to follow the one that was asked
// for last.
test('a late answer about the borrower doesn’t replace a newer one', async () => {
  await fault(Endpoints.CHECK_STATUS_LOAN_FOR_PURCHASE_PREPAID, 'delay', 1000);
  await standingIs('SUCCESS', '', 'OK');
  const comeBack = renderOnTop(<PurchasePrepaidPLN nomor="14022761034" />);
  await waitFor(async () => expect(await requests(Endpoints.CHECK_STATUS_LOAN_FOR_PURCHASE_PREPAID)).toHaveLength(1));
  await standingIs('FAILED', 'Akun ditinjau');
  comeBack();
  await new Promise(resolve => setTimeout(resolve, 1500));
  await pressBuy();
  await waitFor(() => expect(modalStore.confirmationText).toBe('Akun ditinjau'));
  expect(moves()).toEqual([]);
});

// The press is still waiting for the first answer when he leaves and comes back. It then has to
// end without a request of its own: two in all, one for each visit, and the message comes from the
// second.
test('a press whose page was left asks nothing more: whoever has come back is told by the new answer', async () => {
  const path = Endpoints.CHECK_STATUS_LOAN_FOR_PURCHASE_PREPAID;
  await fault(path, 'delay', 2000);
  await standingIs('SUCCESS', '', 'OK');
  const comeBack = renderOnTop(<PurchasePrepaidPLN nomor="14022761034" />);
  await pressBuy();
  await fault(path, 'delay', 2500);
  await standingIs('SUCCESS', 'Akun ditinjau', 'REVIEW');
  comeBack();
  await waitFor(() => expect(moves()).toEqual(['DASHBOARD_BORROWER']));
  expect(modalStore.confirmationText).toBe('Akun ditinjau');
  expect(await requests(path)).toHaveLength(2);
});

// The country code becomes the leading 0, the dashes and spaces go, and the digits stand in groups
// of four again.
test.each([
  ['a purchase', PurchasePrepaidPulsa, 'Nomor HP'],
  ['a new favourite', ListFavorite, 'Nomor'],
])('the field of %s knows a number as chats show it', async (_what, Page, field) => {
  render(<Page />);
  if (Page === ListFavorite) await press('Tambah Baru');
  type(field, '+62 812-9999-8888');
  expect(screen.getByLabelText(field).props.value).toBe('0812 9999 8888');
});

// The name is matched as a whole, so "Bapak 2" doesn't count as "Bapak" and may stay in the
// filtered list while the deleted one leaves.
test('a favourite that was deleted leaves the filtered list too; the twenty-first finds no room', async () => {
  render(<ListFavorite />);
  await screen.findByText('Bapak');
  fireEvent.changeText(screen.getByLabelText('Cari Kontak...'), 'ba');
  expect(screen.queryByText('Budi')).toBeNull();
  await press('Hapus Bapak');
  await press('Ya');
  await screen.findByText('Bapak 2');
  await waitFor(() => expect(count('Bapak')).toBe(0));

  // The two saves fill the list to its limit of twenty. Each form has to close before the next one
  // opens, or the texts of two forms would be mixed up.
  for (const number of ['081299999901', '081299999902']) {
    await press('Tambah Baru');
    type('Nomor', number);
    type('Deskripsi', 'Baru');
    await press('Simpan');
    await waitFor(() => expect(count('TAMBAH FAVORIT')).toBe(0));
  }
  // The filter is cleared first, since the new entries don't match it and would be missing from
  // the count.
  fireEvent.changeText(screen.getByLabelText('Cari Kontak...'), '');
  await waitFor(() => expect(count('Baru')).toBe(2));
  await press('Tambah Baru');
  expect(modalStore.confirmationText).toMatch(/batas maksimum/);
});

// The server has saved the number although the phone heard nothing. Finding it in the list closes
// the form, and the single request to add shows that it wasn't sent twice.
test('a favourite whose answer is lost is looked for, not saved again', async () => {
  await fault(Endpoints.ADD_FAVORITE_PREPAID, 'lost');
  render(<ListFavorite />);
  await press('Tambah Baru');
  type('Nomor', '081299999901');
  type('Deskripsi', 'Baru');
  await press('Simpan');
  await screen.findByText('081299999901');
  expect(count('TAMBAH FAVORIT')).toBe(0);
  const asked = (path: string) => backend.control(`requests?path=${path}`);
  expect(await asked(Endpoints.ADD_FAVORITE_PREPAID)).toMatchObject([{ request: { lang: 'ID' } }]);
  // The list takes no language.
  for (const { request } of await asked(Endpoints.LIST_FAVORTIE_PREPAID)) expect(request).not.toHaveProperty('lang');
});

// The answer carries two messages, and for phone numbers the general one is shown. The test of the
// card list below expects the opposite from the same kind of answer.
test('a refused number is told by the answer’s message, though it has words of its own', async () => {
  const value = { responseStatus: 'FAILED', responseMessage: 'Gagal', data: { popUpMessage: 'Nomor ini sudah ada.' } };
  await fault(Endpoints.ADD_FAVORITE_PREPAID, 'answer', value);
  render(<ListFavorite />);
  await press('Tambah Baru');
  type('Nomor', '081299999901');
  type('Deskripsi', 'Baru');
  await press('Simpan');
  await waitFor(() => expect(modalStore.confirmationText).toBe('Gagal'));
});

// The number that the card form left in the store is offered once. After a cancel the next form
// starts blank, so that the same card isn't put forward again.
test('the first new card has the number of the form, the next none; a refusal is told in its own words', async () => {
  emoneyStore.cardNumber = '6032980000000015';
  const value = { responseStatus: 'FAILED', responseMessage: 'Gagal', data: { popUpMessage: 'Kartu ini sudah ada.' } };
  await fault(Endpoints.ADD_FAVORITE_PREPAID, 'answer', value);
  render(<FavoriteCardNumber isPulsa={false} />);
  const number = () => screen.getByLabelText('Nomor').props.value;
  await press('Tambah Baru');
  expect(number()).toMatch(/15$/);
  type('Deskripsi', 'Kartu baru');
  await press('Simpan');
  await waitFor(() => expect(modalStore.confirmationText).toBe('Kartu ini sudah ada.'));
  await press('Batal');
  await press('Tambah Baru');
  expect(number()).toBe('');
});
