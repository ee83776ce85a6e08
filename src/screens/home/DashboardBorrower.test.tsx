/*
 * Runs the borrower's home against a test backend and checks what is shown, what is asked of the
 * server and what is remembered. `enter` signs a test account in, and the telephone number decides
 * whether it has a bill, a loan in process or no debt. `backend.control` then bends the answers
 * for a path, and `asked` tells which requests arrived. Stores, storage and session are shared by
 * all tests, so `beforeEach` clears them. Most tests end their loads with `loaded`, so that no
 * late answer reaches the next one.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { Image } from 'react-native';
import { lookups } from '../../../backend/lookups';
import { products } from '../../../backend/products';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { NavigationService } from '../../core/navigation/navigationService';
import { forgetPerson } from '../../core/personalData';
import { beginProduct, productInProgress } from '../../core/productInProgress';
import { counted } from '../../core/sentCount';
import { settings } from '../../core/settings';
import { keep, keptNames, read } from '../../core/storage';
import { createLoanNavigatorStore } from '../../core/stores/createLoanNavigatorStore';
import { dataPenghasilanStore, type LoanBillItem } from '../../core/stores/dataPenghasilanStore';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { loginStore } from '../../core/stores/loginStore';
import { modalStore } from '../../core/stores/modalStore';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { locked, pinAccepted } from '../../core/stores/statusUserStore';
import { messageStore } from '../../features/inbox/messageStore';
import { removeSessionFile } from '../../features/session/sessionFile';
import { stopSessionTimer } from '../../features/session/sessionTimer';
import { signOut } from '../../features/session/signOut';
import { startSession } from '../../features/session/startSession';
import { isDebtFree } from '../../features/standing/isDebtFree';
import { doubtStanding } from '../../features/standing/lastStanding';
import { loadStanding } from '../../features/standing/loadStanding';
import { standingStore } from '../../features/standing/standingStore';
import { Endpoints } from '../../network/endpoints';
import { secureSubmit } from '../../network/secureSubmit';
import { comeToForeground, goToBackground } from '../../platform/device/appState.sim';
import { device } from '../../platform/device/device';
import { files } from '../../platform/files/files';
import { backend, moves, renderOnTop } from '../../testApp';
import { LoanCard } from './card/LoanCard';
import { DashboardBorrower } from './DashboardBorrower';
import { loadHome, reloadHome } from './loads/startHome';

beforeAll(startSession);

/**
 * Kept in a constant so that a test can pretend that another screen is in front.
 */
const scene = jest.spyOn(NavigationService, 'currentScene');

async function leave() {
  // Stopped first, so that the timer doesn't run on for somebody who is already forgotten.
  stopSessionTimer();
  await forgetPerson();
}

async function enter(telephone: string) {
  // Signing in this way goes past the login screen, so the date and the user type are set by hand.
  // A test that needs an ended session puts the date far back.
  await signInToTestBackend(telephone, await device.id());
  loginStore.lastLoginDate = Date.now();
  loginStore.userType = 'B';
}

beforeEach(async () => {
  await leave();
  await removeSessionFile();
  // A module's store outlives a test, so this is set anew each time.
  netInfoStore.isOnline = true;
  // The promo has had its turn; over the home it would hide what stands there.
  await keep('popUpTime', Date.now());
  // Prefetching pictures would otherwise go out to the network.
  jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
  scene.mockReturnValue('DashboardBorrower');
});

/**
 * The paths of the requests received, in order. Given a path, it asks for that one's only, so the
 * length of the list is how often it was called.
 */
const asked = async (path?: string): Promise<string[]> =>
  (await backend.control(`requests${path ? `?path=${path}` : ''}`)).map((request: { path: string }) => request.path);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/** Until every load has ended. */
const loaded = () => act(() => loadHome());

// In the second row the total already holds the penalty: 2.180.000 and 90.000 make 2.270.000.
test.each([
  ['081200000004', 'a bill due', ['Jatuh tempo dalam', 'Rp 2.180.000']],
  ['081200000005', 'a late bill with its penalty', ['Terlambat', 'Rp 2.270.000', 'Termasuk denda Rp 90.000']],
  ['081200000006', 'a loan in process', ['Pinjaman Anda sedang diproses', 'Rp 2.000.000']],
])('%s sees %s', async (telephone, _, texts) => {
  await enter(telephone);
  render(<DashboardBorrower />);
  for (const text of texts) await screen.findByText(text);
  // Looked at only after the texts have appeared; on a card that is still loading, the absence
  // would prove nothing.
  expect(screen.queryByText('Pinjaman Tunai')).toBeNull();
  await loaded();
});

test.each([
  ['081200000003', false],
  ['081200000007', true],
])('%s owes nothing and is offered the cash loan; a higher limit: %s', async (telephone, isOffered) => {
  await enter(telephone);
  render(<DashboardBorrower />);
  await screen.findByText('Pinjaman Tunai');
  await loaded();
  // The raised limit may arrive late, so the loads must have ended before its absence counts.
  // Comparing with null gives a boolean that serves both rows.
  expect(screen.queryByText('Naikkan limit Anda') !== null).toBe(isOffered);
});

test('the pictures of the product menu keep their addresses until there is a new session', async () => {
  // Reads the store at each call, so the lists before and after a load can be compared.
  const pictures = () => createLoanNavigatorStore.listMenuKelvoraWithProvider?.map(({ icon }) => icon);
  await enter('081200000003');
  await loadHome();
  const first = pictures();
  // The session is part of the address. Addresses must therefore change with a new session, but
  // not with a mere reload, as the equality below demands.
  expect(first?.[0]).toContain(`session_id=${loginStore.session}`);
  await loadHome();
  expect(pictures()).toEqual(first);
  await enter('081200000003');
  await loadHome();
  expect(pictures()?.[0]).toContain(`session_id=${loginStore.session}`);
});

test('asks nothing twice, and fills the product menu', async () => {
  await enter('081200000004');
  // Signing in sends requests as well; cutting them off leaves what the home asked for.
  const before = (await asked()).length;
  render(<DashboardBorrower />);
  await loaded();
  // Waited for on its own, because this check may go out after the loads have ended.
  await waitFor(async () => expect(await asked()).toContain(Endpoints.SINGLE_LOGIN_CHECKING));
  const paths = (await asked()).slice(before);
  // Keeps each path whose first place isn't its own: of a, b, a the last a remains. A failure thus
  // names the path that was repeated.
  expect(paths.filter((path, place) => paths.indexOf(path) !== place)).toEqual([]);
  expect(createLoanNavigatorStore.listMenuKelvoraWithProvider?.map(({ name }) => name)).toEqual([
    ...products.map(({ name }) => name),
    'Transaksi Prabayar',
    'Bank Pravenko',
  ]);
});

test('the first home binds the phone, and loads in a session from after that; the next ones only load', async () => {
  await enter('081200000003');
  await loadHome();
  const paths = await asked();
  const steps = [Endpoints.DEVICE_INSERT, Endpoints.SESSION, Endpoints.BORROWER_SALDO_VA];
  // The last place is taken because a session is also opened at sign-in, and the one that counts
  // here is that after the phone was bound.
  const places = steps.map(path => paths.lastIndexOf(path));
  // `sort` changes the array it is called on, so a copy is sorted; otherwise the list would be
  // compared with itself and pass in any order.
  expect(places).toEqual([...places].sort((one, other) => one - other));
  await loadHome();
  expect((await asked()).slice(paths.length)).not.toContain(Endpoints.DEVICE_CHECKING);
});

test('whoever signs out while his account is being stored leaves no phone behind', async () => {
  await enter('081200000003');
  // The next write to a file signs out in its place, without waiting for it, which puts the
  // sign-out in the middle of the first load. Later writes work as usual.
  jest.spyOn(files, 'write').mockImplementationOnce(async () => void signOut());
  await loadHome();
  // The phone may be signed off, but no request that binds or checks it may follow.
  expect((await asked()).filter(path => /device/.test(path))).toEqual([Endpoints.DEVICE_INACTIVE]);
});

test('the messages that the footer counts as unread are there before it is tapped', async () => {
  await enter('081200000003');
  await loadHome();
  expect(informationStoreBorrower.totalUnreadMessage).toBeGreaterThan(0);
  // The list may come in after the count, so it is waited for rather than read at once.
  await waitFor(() => expect(messageStore.chatList).not.toEqual([]));
});

test('back on the home he sees that the service has answered, and hears of no failure', async () => {
  await enter('081200000008');
  const comeBack = renderOnTop(<DashboardBorrower />);
  await loaded();
  // Bends the message list so that it holds one conversation with the given number of unread
  // messages; the footer's button shows that number in its name.
  const answers = (unreadMsg: number) => {
    const board = { messageBoardId: 7, subject: 'Halo', lastMessageDateTime: '2026-12-25T14:05:00', unreadMsg };
    const data = { messageGroupByDateLists: [{ messageBoardLists: [board] }], numberOfMessage: 1 };
    return backend.control('faults', {
      path: Endpoints.CHAT_MESSAGELIST_PAGGING,
      kind: 'answer',
      value: { responseStatus: 'SUCCESS', data },
    });
  };
  // Compared at the end: coming back asks for messages, not for the borrower's data again.
  const infos = (await asked(Endpoints.USERINFO3)).length;
  await answers(1);
  act(comeToForeground);
  await screen.findByRole('button', { name: 'Pesan, 1 belum dibaca' });
  await answers(2);
  comeBack();
  await screen.findByRole('button', { name: 'Pesan, 2 belum dibaca' });
  // A single return sends the question twice when the first one is lost, so both must be dropped.
  // The count below waits for the second before anything is judged.
  await backend.control('faults', { path: Endpoints.CHAT_MESSAGELIST_PAGGING, kind: 'drop', times: 2 });
  const before = (await asked(Endpoints.CHAT_MESSAGELIST_PAGGING)).length;
  act(comeToForeground);
  await waitFor(async () => expect(await asked(Endpoints.CHAT_MESSAGELIST_PAGGING)).toHaveLength(before + 2));
  // The number last known stays, and the next line makes sure that neither a message nor a loading
  // screen shows up.
  screen.getByRole('button', { name: 'Pesan, 2 belum dibaca' });
  expect([modalStore.confirmationText, modalStore.loadingScreen]).toEqual(['', false]);
  expect(await asked(Endpoints.USERINFO3)).toHaveLength(infos);
});

test('what the home loads leaves a product alone that was begun meanwhile', async () => {
  await enter('081200000003');
  const trader = { codeName: 'PREPAID_RESELLER_FORM', id: 12 };
  // Not awaited yet, so that the product is begun while the loads are still running.
  const loads = loadHome();
  beginProduct(trader);
  await loads;
  expect(createLoanNavigatorStore.listMenuKelvoraWithProvider).not.toBeNull();
  expect(productInProgress()).toEqual(trader);
});

test('opens the payment of the bill that the card shows', async () => {
  await enter('081200000004');
  render(<DashboardBorrower />);
  await screen.findByText('Rp 2.180.000');
  await loaded();
  // Cleared, so that a bill found here afterwards can only come from the press.
  dataPenghasilanStore.selectedLoan = null;
  press('Bayar');
  await waitFor(() => expect(moves()).toEqual(['HOW_TO_PAY_BANK_OPTION']));
  expect(dataPenghasilanStore).toMatchObject({ selectedLoan: { totalTagihan: 2_180_000 } });
});

test('forgets a paid bill, and leaves the later screens their bill', async () => {
  await enter('081200000004');
  render(<DashboardBorrower />);
  await loaded();
  press('Bayar');
  const path = Endpoints.BORROWER_HOW_TO_PAY_LIST_DASHBOARD;
  await backend.control('faults', { path, kind: 'answer', value: { responseStatus: 'SUCCESS', data: { data: [] } } });
  // The borrower now stands on the payment screen. That screen still needs the bill he chose,
  // though the home has learnt that it is gone.
  scene.mockReturnValue('HowToPayBankOption');
  await act(() => reloadHome());
  expect(dataPenghasilanStore.selectedLoan?.totalTagihan).toBe(2_180_000);
  screen.getByText('Pinjaman Tunai');
});

test('the borrower comes back from paying part of a bill: it is asked for anew', async () => {
  // Catches the listeners that the card registers, so that the test can fire blur and focus
  // itself, without a real navigator.
  const listeners: Record<string, () => void> = {};
  const addListener = (event: string, listener: () => void) => {
    listeners[event] = listener;
    return () => {};
  };
  const navigation: object = { isFocused: () => true, addListener };
  await enter('081200000014');
  render(
    <NavigationContext value={navigation as ContextType<typeof NavigationContext>}>
      <LoanCard menuIsOpen={async () => true} />
    </NavigationContext>,
  );
  await loaded();
  // What is still owed in all, read from the store at each call.
  const due = () => standingStore.bills.value.reduce((sum, { totalTagihan }) => sum + Number(totalTagihan), 0);
  const before = due();
  // The order is that of a real visit: leave the home, pay elsewhere, come back. Only the focus at
  // the end should lead to the new question.
  act(() => listeners.blur?.());
  await secureSubmit('BORROWER_WITHDRAW_LOAN_PAYMENT2', { amount: 350_000, loanId: [7001, 7002, 7003] });
  act(() => listeners.focus?.());
  await waitFor(() => expect(due()).toBe(before - 350_000));
});

const BILLS = Endpoints.BORROWER_HOW_TO_PAY_LIST_DASHBOARD;
const PROCESS = Endpoints.DASHBOARD_CHECK_LOAN_PROCESS;
const success = (data?: unknown) => ({ responseStatus: 'SUCCESS', data });

const refused = (responseStatus: string) => ({ responseStatus, responseMessage: 'Tidak ada pinjaman' });

// The last column is the message told to the borrower. Only the refusal of bills with NOTFOUND has
// one; the other ways of saying none pass silently.
test.each<[what: string, path: string, value: object, told: string]>([
  ['bills: no data', BILLS, success(), ''],
  ['bills: null', BILLS, success({ data: null }), ''],
  ['bills: a group of none', BILLS, success({ data: [{ product: null }] }), ''],
  ['bills: one without an amount', BILLS, success({ data: [{ product: [{ productName: 'Kasviro' }] }] }), ''],
  ['bills: none found', BILLS, refused('NOTFOUND'), 'Tidak ada pinjaman'],
  ['a loan in process: none found', PROCESS, refused('FAILED'), ''],
  ['a loan in process: no data', PROCESS, success(), ''],
  ['a loan in process: no word about it', PROCESS, success({ other: 1 }), ''],
])(
  'whoever owes nothing is offered a loan, in whatever way the server says so. %s',
  async (_what, path, value, told) => {
    await enter('081200000003');
    // More times than the loads should need, so that repeated questions don't meet the normal
    // answer.
    await backend.control('faults', { path, kind: 'answer', value, times: 9 });
    render(<DashboardBorrower />);
    await screen.findByText('Pinjaman Tunai');
    await loaded();
    expect(modalStore.confirmationText).toBe(told);
    expect(await isDebtFree()).toBe(true);
  },
);

/**
 * A refusal that says nothing about debts, unlike NOTFOUND above: it must not be read as owing
 * nothing while something is known.
 */
const busy = { responseStatus: 'FAILED', responseMessage: 'Server sibuk' };
describe.each([
  ['a bill', '081200000004', BILLS, 'Rp 2.180.000'],
  ['a loan in process', '081200000006', PROCESS, 'Pinjaman Anda sedang diproses'],
])('%s that is known', (_what, telephone, path, shown) => {
  // The last column is what a fresh home shows once the known standing is in doubt. A plain
  // refusal then counts as no debt, while the error statuses 503 and 403 leave it open.
  test.each([
    ['a busy server refuses', 'answer', busy, 'Pinjaman Tunai'],
    [
      'it does so with zeros',
      'answer',
      { ...busy, data: { data: [{ product: [{ totalTagihan: 0, dueDateByDay: 0 }] }] } },
      'Pinjaman Tunai',
    ],
    ['one in trouble does', 'status', [503, { callback: busy }], 'Data pinjaman belum dapat dimuat'],
    ['a gateway does', 'status', [403, { callback: busy }], 'Data pinjaman belum dapat dimuat'],
  ])('stays as last known when %s, until something is sent', async (_case, kind, value, afterwards) => {
    await enter(telephone);
    render(<DashboardBorrower />);
    await screen.findByText(shown);
    await loaded();
    // Set only after the first load, since a bill or process must be known before it can be kept.
    await backend.control('faults', { path, kind, value, times: 9 });
    await act(() => reloadHome());
    screen.getByText(shown);
    // The card says from when its data is, so old figures aren't taken for fresh ones.
    screen.getByText(/^Data per /);
    expect(await isDebtFree()).toBe(false);
    screen.unmount();
    // Marks the standing as doubtful in the way that sending something does; from then on the
    // remembered one may not be shown as it is.
    await counted(async () => doubtStanding());
    render(<DashboardBorrower />);
    await screen.findByText(afterwards);
    await loaded();
  });
});

test('a loan that was in process gives way to its bill, though the server only refuses to speak of a process', async () => {
  await enter('081200000006');
  render(<DashboardBorrower />);
  await loaded();
  const product = [{ productName: 'Kasviro', totalTagihan: 750_000 }];
  await backend.control('faults', { path: BILLS, kind: 'answer', value: success({ data: [{ product }] }) });
  // The process is refused, not denied. The bill alone must be enough to replace it on the card.
  await backend.control('faults', { path: PROCESS, kind: 'answer', value: busy });
  await act(() => reloadHome());
  screen.getByText('Rp 750.000');
  // And stays, whatever becomes of the next question.
  await backend.control('faults', { path: '*', kind: 'drop', times: 100 });
  await act(() => reloadHome());
  screen.getByText('Rp 750.000');
});

const outside = () => {
  goToBackground();
  comeToForeground();
};

test.each([
  ['a bill that was paid', '081200000004', BILLS, success({ data: [] })],
  ['a loan that was decided', '081200000006', PROCESS, success({})],
])(
  '%s while he was in another app is gone when he comes back, or is home again',
  async (_what, telephone, path, value) => {
    // Both ways back run in turn: straight from the other app to the home, and by way of another
    // screen on top of it.
    for (const isElsewhere of [false, true]) {
      await enter(telephone);
      const comeBack = renderOnTop(<LoanCard menuIsOpen={async () => true} />);
      await loaded();
      expect(screen.queryByText('Pinjaman Tunai')).toBeNull();
      await backend.control('faults', { path, kind: 'answer', value });
      if (isElsewhere) comeBack(outside);
      else act(outside);
      await screen.findByText('Pinjaman Tunai');
      // Taken down before the next round, or two cards would be on the screen.
      screen.unmount();
    }
  },
);

test('a payment that the bank tells of only after he is back is seen at his next return to the home', async () => {
  await enter('081200000005');
  const comeBack = renderOnTop(<LoanCard menuIsOpen={async () => true} />);
  await loaded();
  // At this return the server still lists the bill. The paid answer is set only afterwards, and
  // the next visit to the home must ask again to find it.
  act(outside);
  await loaded();
  screen.getByText('Terlambat');
  await backend.control('faults', { path: BILLS, kind: 'answer', value: success({ data: [] }) });
  comeBack();
  await screen.findByText('Pinjaman Tunai');
});

// In both rows the process is over but the bill isn't known yet. That gap must not look like
// having no debt.
test.each([
  ['is late', 'delay', 1500, 'Memuat data pinjaman Anda'],
  ['gets lost', 'drop', undefined, 'Data pinjaman belum dapat dimuat'],
])(
  'whose loan was granted is offered no other one while the answer with its bill %s',
  async (_, kind, value, shown) => {
    await enter('081200000006');
    render(<LoanCard menuIsOpen={async () => true} />);
    await loaded();
    // An answer without a word about a process means that the loan was decided.
    await backend.control('faults', { path: PROCESS, kind: 'answer', value: success({}), times: 9 });
    await backend.control('faults', { path: BILLS, kind, value, times: 2 });
    act(outside);
    await screen.findByText(shown);
    expect(screen.queryByText('Pinjaman Tunai')).toBeNull();
    // It was refused, and nothing is owed.
    await act(loadStanding);
    await act(loadStanding);
    screen.getByText('Pinjaman Tunai');
  },
);

test('a phone that sets its clock back while he waits shows what follows a loan that was decided', async () => {
  await enter('081200000006');
  render(<LoanCard menuIsOpen={async () => true} />);
  await loaded();
  const path = PROCESS;
  await backend.control('faults', { path, kind: 'answer', value: success({}) });
  await backend.control('faults', { path, kind: 'delay', value: 500 });
  act(outside);
  // The spy still passes calls through while its argument is worked out, so this is the real time
  // less one minute. The answer under way then seems to arrive before it was asked for.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() - 60_000);
  await screen.findByText('Pinjaman Tunai');
  now.mockRestore();
});

/**
 * The four fields describe one bill; `change` is spread last and so overrides them.
 */
const owed = (totalTagihan: number, change = {}) => ({
  ...{ productName: 'Kasviro', virtualAccount: '8816', dueDate: '6 Januari 2027', totalTagihan },
  ...change,
});

// A chosen bill takes the new amount only if exactly one loaded bill matches it. Another due date
// tells the two in the first row apart; another account means no match, and twins can't be told
// apart, so 500.000 stays.
test.each([
  ['has grown', [owed(570_000), owed(100_000, { dueDate: '6 Februari 2027' })], 570_000],
  ['is no longer there', [owed(570_000, { virtualAccount: '8817' })], 500_000],
  ['is one of two that look the same', [owed(570_000), owed(100_000)], 500_000],
])('the bill that he is about to pay is what the home loads, where it %s', async (_what, product, expected) => {
  await enter('081200000004');
  dataPenghasilanStore.selectedLoan = owed(500_000) as LoanBillItem;
  await backend.control('faults', { path: BILLS, kind: 'answer', value: success({ data: [{ product }] }) });
  await loadStanding();
  expect(dataPenghasilanStore.selectedLoan.totalTagihan).toBe(expected);
});

test.each([
  ['', outside],
  [
    ', past the PIN, too',
    () => {
      // The return happens behind the lock, and the PIN is accepted after it. The load that
      // follows isn't awaited, as in the app it would overlap the old one.
      locked();
      outside();
      pinAccepted();
      void loadStanding();
    },
  ],
])(
  'he pays while the home still waits for what it has asked at an earlier return: the bill goes all the same%s',
  async (_, comesBack) => {
    await enter('081200000004');
    renderOnTop(<LoanCard menuIsOpen={async () => true} />);
    await loaded();
    await backend.control('faults', { path: BILLS, kind: 'delay', value: 1000 });
    act(outside);
    // The first request belongs to the first load. Only once a second has left is the slow
    // question under way, and the answer may change.
    await waitFor(async () => expect((await asked(BILLS)).length).toBeGreaterThan(1));
    await backend.control('faults', { path: BILLS, kind: 'answer', value: success({ data: [] }) });
    act(comesBack);
    await screen.findByText('Pinjaman Tunai');
    // Outlasts the delay of 1000 ms, so the old answer, bill included, has arrived by now. It must
    // not bring the bill back.
    await act(() => new Promise(resolve => setTimeout(resolve, 1200)));
    screen.getByText('Pinjaman Tunai');
  },
);

test.each<[who: string, telephone: string, comesBack: () => void]>([
  ['who owes nothing', '081200000003', outside],
  [
    'whose session has ended there',
    '081200000004',
    () => {
      // One millisecond after the start of 1970, so the session counts as long over.
      loginStore.lastLoginDate = 1;
      outside();
    },
  ],
  [
    'who is at the lock',
    '081200000004',
    () => {
      locked();
      outside();
    },
  ],
])('for somebody %s a return to the app asks for no bills', async (_who, telephone, comesBack) => {
  await enter(telephone);
  renderOnTop(<LoanCard menuIsOpen={async () => true} />);
  await loaded();
  const before = await asked(BILLS);
  act(comesBack);
  // A request would need a moment to arrive; without this pause the comparison would hold too
  // early.
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  expect(await asked(BILLS)).toEqual(before);
});

test.each([
  ['a bill is known', '081200000004'],
  ['a loan is in process', '081200000006'],
])('while %s, a refusal to list bills is told once, though they are asked for at each return', async (_, telephone) => {
  await enter(telephone);
  await loadHome();
  await backend.control('faults', { path: BILLS, kind: 'answer', value: busy, times: 9 });
  const told = [];
  for (const _ of [1, 2]) {
    // Emptied in each round, so that a message left from the first isn't counted as told again.
    modalStore.confirmationText = '';
    await loadStanding();
    told.push(modalStore.confirmationText);
  }
  expect(told).toEqual(['Server sibuk', '']);
});

test.each([
  ['no bill is known', '081200000003'],
  ['a bill is', '081200000004'],
])('a refusal is told where %s, though the answer before it got lost', async (_what, telephone) => {
  await enter(telephone);
  await loadHome();
  // Both tries are lost, so this load ends without an answer. It must not count as the refusal
  // having been told already.
  await backend.control('faults', { path: BILLS, kind: 'drop', times: 2 });
  await loadStanding();
  await backend.control('faults', { path: BILLS, kind: 'answer', value: busy });
  modalStore.confirmationText = '';
  await loadStanding();
  expect(modalStore.confirmationText).toBe('Server sibuk');
});

test.each([
  ['something else than the server answers', 'body', undefined],
  ['the answer is under another key', 'answer', success('???')],
  ['there are bills that can’t be read', 'answer', success({ data: ['?'] })],
])('nobody is offered a loan where %s', async (_what, kind, value) => {
  await enter('081200000003');
  // Lasts for two questions only, so that 'Muat ulang' afterwards gets the server's real answer
  // and the loan is offered.
  await backend.control('faults', { path: BILLS, kind, value, times: 2 });
  render(<DashboardBorrower />);
  await screen.findByText('Data pinjaman belum dapat dimuat');
  expect(screen.queryByText('Pinjaman Tunai')).toBeNull();
  press('Muat ulang');
  await screen.findByText('Pinjaman Tunai');
  await loaded();
});

test('fields of a wrong type are drawn as nothing, now and at the next start', async () => {
  await enter('081200000004');
  // An amount as text, a penalty as a boolean, a date as an object and a number of days as a list:
  // none may be drawn or break the card.
  const product = [{ totalTagihan: '2.180.000', penalty: true, dueDate: { day: 1 }, dueDateByDay: [5] }];
  await backend.control('faults', { path: BILLS, kind: 'answer', value: success({ data: [{ product }] }), times: 9 });
  const info = { name: { first: 'Dewi' }, email: 7, telephone: '081200000004' };
  await backend.control('faults', { path: Endpoints.USERINFO3, kind: 'answer', value: success(info), times: 9 });
  render(<DashboardBorrower />);
  await screen.findByText('-');
  await loaded();
  screen.unmount();
  // Copied before `leave` wipes it and put back after, which imitates a new start of the app with
  // the same storage.
  const kept = await Promise.all((await keptNames()).map(async key => [key, await read(key)] as const));
  await leave();
  for (const [key, text] of kept) await keep(key, text ?? '');
  await enter('081200000004');
  // With every request lost, the card can only draw what was stored.
  await backend.control('faults', { path: '*', kind: 'drop', times: 100 });
  render(<DashboardBorrower />);
  await loaded();
  expect(screen.getAllByText('-')).toHaveLength(1);
  expect(screen.queryByText(/Rp/)).toBeNull();
});

test('one failed load keeps no other back, and can be asked again', async () => {
  await enter('081200000004');
  const path = Endpoints.BORROWER_HOW_TO_PAY_LIST_DASHBOARD;
  await backend.control('faults', { path, kind: 'status', value: 500, times: 2 });
  // Slower than the 2000 ms that the bill is given below. If one load waited for the other, the
  // amount would come too late.
  await backend.control('faults', { path: PROCESS, kind: 'delay', value: 3000 });
  render(<DashboardBorrower />);
  await screen.findByText('Data pinjaman belum dapat dimuat');
  expect(createLoanNavigatorStore.listMenuKelvoraWithProvider?.length).toBeGreaterThan(0);
  press('Muat ulang');
  await screen.findByText('Rp 2.180.000', {}, { timeout: 2000 });
  await loaded();
});

test.each([
  ['the balance', Endpoints.BORROWER_SALDO_VA],
  ['whether one is in process', PROCESS],
])(
  'a loan that was filed while an earlier home still asks for %s is in sight at once, and stays',
  async (_what, path) => {
    await enter('081200000003');
    await backend.control('faults', { path, kind: 'delay', value: 3000 });
    render(<DashboardBorrower />);
    // Kept, so that the test can later wait until the slow answer of this earlier home is in.
    const earlier = loadHome();
    await waitFor(async () => expect(await asked(path)).toHaveLength(1));
    const [purposeLoanId, sourcePaymentId] = [lookups.purpose[0]?.lookupId, lookups.source[0]?.lookupId];
    const reasons = { purposeLoanId, sourcePaymentId };
    const loan = { amount: '2500000', loanAmount: 2_500_000, tenor: 4, productId: 11, promoCode: '', ...reasons };
    expect(await secureSubmit('BORROWER_APPLY_LOAN_UPL2', loan)).toMatchObject({ status: 'SUCCESS' });
    screen.unmount();
    render(<DashboardBorrower />);
    // Less than the delay of 3000 ms: the new loan must be seen before the earlier home has its
    // answer.
    await screen.findByText('Pinjaman Anda sedang diproses', {}, { timeout: 2500 });
    // Now the outdated answer has come in too, and it must not push the new loan off the card.
    await act(() => earlier);
    screen.getByText('Pinjaman Anda sedang diproses');
  },
);

test('money never goes out before the check that the home has begun', async () => {
  // Makes the first check wait a while, so that the transfer below is tried before the check has
  // its answer.
  jest.replaceProperty(settings.firstSingleLoginWait as { android: number }, 'android', 500);
  await enter('081200000004');
  const elsewhere = { responseStatus: 'FORCE_SIGN_IN', responseMessage: 'Anda sudah login di perangkat lain' };
  await backend.control('faults', { path: Endpoints.SINGLE_LOGIN_CHECKING, kind: 'answer', value: elsewhere });
  await loadHome();
  const answer = await secureSubmit('BORROWER_WITHDRAW_TRANSFER_BANK2', { amount: 100_000 });
  // The app itself holds the transfer back; the empty list below shows that it never reached the
  // server.
  expect(answer).toEqual({ kind: 'none', reason: 'withheld' });
  expect(await asked(Endpoints.BORROWER_WITHDRAW_TRANSFER_BANK2)).toEqual([]);
});

test('after the session has run out and the PIN was given, it loads anew', async () => {
  await enter('081200000004');
  render(<DashboardBorrower />);
  await loaded();
  const path = Endpoints.BORROWER_HOW_TO_PAY_LIST_DASHBOARD;
  const before = (await asked(path)).length;
  // In an `act` of its own, so that the screen goes through the locked state before the PIN is
  // accepted.
  act(locked);
  act(pinAccepted);
  await waitFor(async () => expect(await asked(path)).toHaveLength(before + 1));
  await loaded();
});

test('offline it shows what it last knew, to the same borrower only', async () => {
  await enter('081200000004');
  render(<DashboardBorrower />);
  await loaded();
  screen.unmount();
  const kept = await Promise.all((await keptNames()).map(async key => [key, await read(key)] as const));
  // Neither the amount nor the name may be legible in storage.
  expect(JSON.stringify(kept)).not.toMatch(/2180000|Dewi/);

  // The same storage is given to both accounts: another borrower must see no amount, its owner
  // exactly one.
  for (const [telephone, amounts] of [
    ['081200000003', 0],
    ['081200000004', 1],
  ] as const) {
    await leave();
    for (const [key, text] of kept) await keep(key, text ?? '');
    await enter(telephone);
    await backend.control('faults', { path: '*', kind: 'drop', times: 100 });
    render(<DashboardBorrower />);
    await loaded();
    expect(screen.queryAllByText('Rp 2.180.000')).toHaveLength(amounts);
    screen.unmount();
    // Lifts the loss of all requests, which would otherwise hit the sign-in of the next round.
    await backend.control('reset', {});
  }
});
