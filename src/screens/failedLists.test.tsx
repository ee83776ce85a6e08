/*
 * Mounts screens that show lists or choices from the server, makes the request behind each of them
 * fail, and checks what the borrower reads and how the content comes back. Two tables pair a label
 * with the endpoint to break and the page to mount, and each table feeds the tests below it. A
 * fault has to be set before the page is mounted, because the first load is the one that must
 * fail. Leaving and coming back are played through a stub of the navigation context and through
 * the shared connection store, without a real navigator.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import type { ContextType, ReactElement } from 'react';
import { resetStore } from '../core/createStore';
import { borrowerGlobalStore } from '../core/stores/borrowerGlobalStore';
import { netInfoStore } from '../core/stores/netInfoStore';
import { refreshInbox } from '../features/inbox/inbox';
import type { MessageBoard } from '../features/inbox/messages';
import { Endpoints as E, type Endpoint } from '../network/endpoints';
import { begin, fault, press, requests } from '../testApp';
import { Chat } from './account/Chat';
import { ChatDetail } from './account/ChatDetail';
import { ReviewDataBank } from './cashLoan/upgrade/kept/reviews';
import { ListFavorite } from './prepaid/favourites/screens';
import { PurchasePrepaidHistory } from './prepaid/history/PurchasePrepaidHistory';
import { HowToPayBankOption } from './repayment/HowToPayBankOption';
import { HowToPayListLoan } from './repayment/HowToPayListLoan';
import { LoanActiveList } from './repayment/LoanActiveList';
import { PaymentHistory } from './repayment/PaymentHistory';
import { PaymentHistoryFilter } from './repayment/PaymentHistoryFilter';
import { firstFilter } from './repayment/paymentFilter';
import { CreatePlafon } from './trader/firstLimit';
import { PaguPinjamanData2 } from './trader/increase/forms';

const board = { messageBoardId: 1, subject: 'Selamat datang' } as MessageBoard;

/**
 * The endpoint of a row must be the one its page loads from, or the fault misses and the page
 * simply fills. The pages are functions, so that an element, and with it `firstFilter()`, is made
 * inside the test, after `beforeEach` has set the state.
 */
const lists: [what: string, path: Endpoint, page: () => ReactElement][] = [
  ['bills', E.BORROWER_HOW_TO_PAY_LIST, () => <HowToPayListLoan />],
  ['ways to pay', E.BORROWER_LIST_HOW_TO_PAY, () => <HowToPayBankOption />],
  ['running loans', E.BORROWER_ACTIVE_LOAN_LIST, () => <LoanActiveList />],
  ['past loans', E.BORROWER_LOAN_HISTORY, () => <PaymentHistory defaultFilterPayment={firstFilter()} />],
  ['purchases', E.PURCHASE_PULSA_HISTORY, () => <PurchasePrepaidHistory />],
  ['favourites', E.LIST_FAVORTIE_PREPAID, () => <ListFavorite />],
  ['messages', E.CHAT_MESSAGELIST_PAGGING, () => <Chat />],
  ['a conversation', E.CHAT_MESSAGEPOSTLIST, () => <ChatDetail propsData={board} />],
  ['a page', E.BORROWER_UPL_SHOW_DATA_BANK, () => <ReviewDataBank />],
];

/**
 * One pair of sets serves the whole file. A listener leaves it through the function that
 * `addListener` returns.
 */
const listeners: Record<'focus' | 'blur', Set<() => void>> = { focus: new Set(), blur: new Set() };
const navigation = {
  // Stays true even after `turn('blur')`: a page learns that it was left from the event alone.
  isFocused: () => true,
  addListener(event: 'focus' | 'blur', listener: () => void) {
    listeners[event].add(listener);
    return () => listeners[event].delete(listener);
  },
} as unknown as ContextType<typeof NavigationContext>;
const turn = (event: 'focus' | 'blur') =>
  act(async () => {
    // Goes over a copy, because a Set also visits what is added during the loop. A listener that
    // removes itself and subscribes again when called would otherwise be called once more in the
    // same turn.
    for (const listener of [...listeners[event]]) listener();
  });

const setOnline = (isOnline: boolean) =>
  act(async () => {
    // Set within `act`, so that the renders and effects it causes are done before the test goes
    // on.
    netInfoStore.isOnline = isOnline;
  });

beforeEach(async () => {
  // A test that fails between going offline and coming back would otherwise leave the next one
  // without a connection.
  netInfoStore.isOnline = true;
  // No other product is known: of the running loans one list is missing.
  resetStore(borrowerGlobalStore);
  await begin('14', 11);
});

const open = (page: () => ReactElement) => render(<NavigationContext value={navigation}>{page()}</NavigationContext>);
/**
 * Matches the whole text, so "Belum dapat dimuat" and "Data belum bisa dimuat" count and a longer
 * sentence does not. It gives null when neither is shown.
 */
const missing = () => screen.queryByText(/^(Belum dapat|Data belum bisa) dimuat$/);

describe.each(lists)('%s', (_what, path, page) => {
  test('that the server refuses keep its words, beside the way to ask again', async () => {
    const words = 'Layanan tutup sampai pukul 06.00';
    // The refusal is used up by the first load, so the request that "Muat ulang" sends gets a
    // proper answer and the words go.
    await fault(path, 'answer', { responseStatus: 'FAILED', responseMessage: words });
    open(page);
    await screen.findByText(words);
    // The server's own reason must stand alone, without the general line about the connection or
    // the missing data.
    expect(screen.queryByText(/sambungan internet|Belum dapat dimuat/)).toBeNull();
    await press('Muat ulang');
    await waitFor(() => expect(screen.queryByText(words)).toBeNull());
    expect(missing()).toBeNull();
  });

  test.each([
    ['come by themselves once there is a connection', () => setOnline(false), () => setOnline(true)],
    ['whose session ended come by themselves after the PIN', () => turn('blur'), () => turn('focus')],
  ])('%s', async (_case, leave, comeBack) => {
    await fault(path, 'drop', undefined, 2);
    open(page);
    await waitFor(() => expect(missing()).not.toBeNull());
    await leave();
    // Counted after leaving and before coming back. If 2 requests were made so far, the wait below
    // is for the third, which comes although no button was pressed.
    const asked = (await requests(path)).length;
    await comeBack();
    await waitFor(async () => expect((await requests(path)).length).toBe(asked + 1));
    await waitFor(() => expect(missing()).toBeNull());
  });
});

test('an inbox that knows messages says a refusal above them, at its opening and later, until an answer comes', async () => {
  const words = 'Layanan tutup sampai pukul 06.00';
  const refuse = () =>
    fault(E.CHAT_MESSAGELIST_PAGGING, 'answer', { responseStatus: 'FAILED', responseMessage: words });
  // Replaces the state that `beforeEach` began with by another one.
  await begin('03', 11);
  // Fills the inbox while the server still answers. The refusal set next then meets a page that
  // already has messages to show.
  await refreshInbox();
  await refuse();
  open(() => <Chat />);
  await screen.findByText(words);
  expect(screen.getAllByText(/Selamat datang/)).not.toHaveLength(0);
  await press('Muat ulang');
  await waitFor(async () => expect((await requests(E.CHAT_MESSAGELIST_PAGGING)).length).toBe(4));
  expect(screen.queryByText(words)).toBeNull();

  await refuse();
  // The page is still mounted, so this refresh from outside must bring the refusal onto the
  // screen; the next one, which is answered, must take it away.
  await act(() => refreshInbox(true));
  screen.getByText(words);
  await act(() => refreshInbox(true));
  expect(screen.queryByText(words)).toBeNull();
});

const choices: [what: string, path: Endpoint, page: () => ReactElement][] = [
  ['of the loan history', E.NEW_LOOKUP_HISTORY, () => <PaymentHistoryFilter />],
  ['of the first limit', E.LOAN_LIST, () => <CreatePlafon />],
  ['of a higher limit', E.BORROWER_UPGRADE_PLAFON_DATA, () => <PaguPinjamanData2 />],
];

test.each(choices)(
  'the choices %s that the server refuses keep its words at their field',
  async (_what, path, page) => {
    const words = 'Layanan tutup sampai pukul 06.00';
    await fault(path, 'answer', { responseStatus: 'FAILED', responseMessage: words });
    open(page);
    // The same words may stand at more than one field, which a search for a single match would
    // reject.
    expect(await screen.findAllByText(words)).not.toHaveLength(0);
  },
);
