/*
 * Taps products as a borrower or a guest and compares where the app goes, what it says and which
 * requests reach the test backend. Before each test a borrower signs in and what is known of debts
 * is dropped, so that a tap has to ask the server. Most tests fix the answer of one path, tap
 * without waiting for the tap to end, and let `outcome` collect what came of it. Debts come with
 * the telephone number that signs in, or are taught to the standing store directly.
 */
import { waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { resetStore } from '../../core/createStore';
import { NavigationService } from '../../core/navigation/navigationService';
import { forgetPerson } from '../../core/personalData';
import { leaveProduct, productInProgress } from '../../core/productInProgress';
import { counted } from '../../core/sentCount';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { createLoanNavigatorStore, type ProductMenuItem } from '../../core/stores/createLoanNavigatorStore';
import { loginStore } from '../../core/stores/loginStore';
import { modalStore } from '../../core/stores/modalStore';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { locked } from '../../core/stores/statusUserStore';
import { Endpoints as E, type Endpoint } from '../../network/endpoints';
import { device } from '../../platform/device/device';
import { pressDialogButton, shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { backend, forgetMoves, moves } from '../../testApp';
import type { MenuIsOpen } from '../menuGate/useMenuGate';
import { loadStanding } from '../standing/loadStanding';
import { learn, standingStore } from '../standing/standingStore';
import { openGuestProduct, openProduct, startProduct } from './openProduct';

const HOME = 'DASHBOARD_BORROWER';
/**
 * The menus whose gate was asked, in order. Still empty after a tap, it shows that the tap ended
 * before `mayBegin` came to the menu's question.
 */
let gatesAsked: string[];
/** The menu gate has tests of its own; here it is open. */
const menuIsOpen: MenuIsOpen = async ({ name }) => {
  gatesAsked.push(name);
  return true;
};

beforeEach(async () => {
  gatesAsked = [];
  Object.assign(modalStore, { bankPopUp: false });
  // A debt learnt in an earlier test would stop the tap in `tellDebt`, before the requests that a
  // test is about.
  resetStore(standingStore);
  netInfoStore.isOnline = true;
  await signInToTestBackend('081200000003', await device.id());
});

/**
 * Every product gets the id 11 unless told otherwise, so a test that tells products apart by id
 * has to give its own.
 */
const item = (codeName: string, more: Partial<ProductMenuItem> = {}): ProductMenuItem => ({
  codeName,
  name: codeName,
  description: '',
  loanProductId: 11,
  productCode: 'CODE',
  ...more,
});

const serverSays = (path: Endpoint, value: object) => backend.control('faults', { path, kind: 'answer', value });

/** Waits until a tap has led somewhere, and tells where and with what words. */
async function outcome() {
  // The app's own dialog and the native ones both count. The filter drops the empty text of a
  // dialog that says nothing.
  const told = () => [modalStore.confirmationText, ...shownDialogs().map(({ message }) => message)].filter(Boolean);
  // When nothing happens within 4 seconds the result is an empty list, not an error, so the
  // comparison in the test shows what was missing.
  const deadline = Date.now() + 4000;
  while (!moves().length && !told().length && !modalStore.bankPopUp && Date.now() < deadline) {
    await new Promise(resolve => setTimeout(resolve, 5));
  }
  // A move and its message needn't come together, as when a refusal leads home and also says why.
  // The extra 20 ms catch the second one, and also one that nobody expects.
  await new Promise(resolve => setTimeout(resolve, 20));
  // Moves stand first, then words, then the pop-up, whatever came first in time. `[HOME, 'Pesan']`
  // therefore says nothing about their order.
  return [...moves(), ...told(), ...(modalStore.bankPopUp ? ['bank pop-up'] : [])];
}

const ok = (data: object) => ({ responseStatus: 'SUCCESS', responseMessage: 'Pesan', data });
/**
 * Whether a refusal has `data` matters: for the trader's loan one with a flag leads home, one
 * without only shows its message.
 */
const no = (data?: object) => ({ responseStatus: 'FAILED', responseMessage: 'Ditolak', data });

const TRADER = E.CHECK_STATUS_CREATE_LOAN_PEDAGANG_PULSA;
const CASH = E.BORROWER_CHECK_STATUS_CREATE_LOAN_UPL;
const PAYLATER = E.BORROWER_CHECK_STATUS_CREATE_LOAN_PAYLATER;
const FARMING = E.APPLY_AGRICULTURAL_DATA_CHECKING;

// The last column is the path that gives the answer. Rows with CHECK_USER_COMPANY end at the
// employer's question, which `begin` asks before the status. 'True', 'TRUE' and true have to count
// alike, as do 'true' and true for `isFirstBorrower`. 'constructor' is a name that every plain
// object inherits, so a careless lookup of the status would find something there; it has to be
// treated like any unknown status.
test.each<[string, object, string[], Endpoint]>([
  ['PREPAID_RESELLER_FORM', ok({ isFirstBorrower: true, flag: 'OK' }), ['REGISTRATION_BORROWER_NAVIGATOR'], TRADER],
  ['PREPAID_RESELLER_FORM', ok({ flag: 'NEW' }), ['REGISTRATION_BORROWER_NAVIGATOR'], TRADER],
  ['PREPAID_RESELLER_FORM', ok({ flag: 'OK' }), ['CREATE_LOAN'], TRADER],
  ['PREPAID_RESELLER_FORM', ok({ flag: 'WAITING' }), [HOME, 'Pesan'], TRADER],
  ['PREPAID_RESELLER_FORM', no({ flag: 'OK' }), [HOME, 'Ditolak'], TRADER],
  ['PREPAID_RESELLER_FORM', no(), ['Ditolak'], TRADER],

  ['KASVIRO_FORM', no(), ['Ditolak'], E.CHECK_USER_COMPANY],
  ['KASVIRO_FORM', ok({ isFirstBorrower: true, status: 'NEW' }), ['CREATE_LOAN_UPL_NO_LOGIN'], CASH],
  ['KASVIRO_FORM', ok({ isFirstBorrower: 'true' }), ['CREATE_LOAN_UPL_NO_LOGIN'], CASH],
  ['KASVIRO_FORM', ok({ status: 'NEW' }), ['UPL_DATA_PERSONAL'], CASH],
  ['KASVIRO_FORM', ok({ status: 'True' }), ['bank pop-up'], CASH],
  ['KASVIRO_FORM', ok({ status: true }), ['bank pop-up'], CASH],
  ['KASVIRO_FORM', ok({ status: 'WAITING' }), [HOME, 'Pesan'], CASH],
  ['KASVIRO_FORM', ok({ status: 'constructor' }), [HOME, 'Pesan'], CASH],
  ['KASVIRO_FORM', no(), [HOME, 'Ditolak'], CASH],

  ['KELVORA_PAYLATER_FORM', no(), ['Ditolak'], E.CHECK_USER_COMPANY],
  ['KELVORA_PAYLATER_FORM', ok({ isFirstBorrower: true }), ['DISCLAIMER_PAYLATER'], PAYLATER],
  ['KELVORA_PAYLATER_FORM', ok({ status: 'NEW' }), ['DISCLAIMER_PAYLATER'], PAYLATER],
  ['KELVORA_PAYLATER_FORM', ok({ status: 'TRUE' }), ['CREATE_LOAN_PAYLATER'], PAYLATER],
  ['KELVORA_PAYLATER_FORM', no({ status: 'true' }), [HOME, 'Ditolak'], PAYLATER],

  ['AGRICULTURE_FORM', ok({ flag: 'NEW' }), ['AGRICULTURE_REGISTRATION_NAVIGATOR'], FARMING],
  ['AGRICULTURE_FORM', ok({ flag: 'OK' }), ['AGRICULTURE_CREATE_LOAN'], FARMING],
  ['AGRICULTURE_FORM', no(), ['Ditolak'], FARMING],
  ['AGRICULTURE_PAYLATER_FORM', ok({ flag: 'NEW' }), ['AGRICULTURE_REGISTRATION_NAVIGATOR'], FARMING],
  ['AGRICULTURE_PAYLATER_FORM', ok({ flag: 'OK' }), ['AGRICULTURE_CREATE_LOAN'], FARMING],
  ['AGRICULTURE_INTEREST_PAYLATER_FORM', ok({ flag: 'NEW' }), ['PETERNAK_REGISTRATION_NAVIGATOR'], FARMING],
  ['AGRICULTURE_INTEREST_PAYLATER_FORM', ok({ flag: 'OK' }), ['PETERNAK_CREATE_LOAN'], FARMING],
])('%s: %j leads to %j', async (codeName, answer, expected, path) => {
  await serverSays(path, answer);
  void openProduct(item(codeName), menuIsOpen);
  expect(await outcome()).toEqual(expected);
  // Refusals have to take the loading screen away too, or the borrower would be stuck behind it.
  expect(modalStore.loadingScreen).toBe(false);
});

test.each([
  ['OMBREVIX_FORM', 'OMBREVIX', 'OMBREVIX_DISCLAIMER'],
  ['prepaidPurchase', 'BELI_PULSA_TOKEN', 'PURCHASE_PREPAID'],
  ['bankPravenko', 'EFORM_BANK_PRAVENKO', 'HOME_BANK_PRAVENKO'],
])('%s opens at once behind the gate of %s', async (codeName, menu, route) => {
  void openProduct(item(codeName), menuIsOpen);
  expect(await outcome()).toEqual([route]);
  // The gate goes by the product's `menu`, not by its `codeName`. The exact list also shows that
  // it is asked just once.
  expect(gatesAsked).toEqual([menu]);
});

test('whoever never passed the simulation on this phone sees it before the registration', async () => {
  // With this flag off the same answer leads to UPL_DATA_PERSONAL, as in the table above.
  // `beforeEach` doesn't touch the flag, so the test sets it back itself.
  onBoardingBorrowerStore.firstOpen = true;
  await serverSays(CASH, ok({ status: 'NEW' }));
  void openProduct(item('KASVIRO_FORM'), menuIsOpen);
  expect(await outcome()).toEqual(['CREATE_LOAN_UPL_NO_LOGIN']);
  onBoardingBorrowerStore.firstOpen = false;
});

test('what is said about the employer must be accepted first', async () => {
  const employer = ok({ flag: 'True', notes: 'Perusahaan Anda sudah bergabung.' });
  for (const [button, expected] of [
    ['Batal', []],
    ['OK', ['bank pop-up']],
  ] as const) {
    await serverSays(E.CHECK_USER_COMPANY, employer);
    // Awaiting the tap here would never end: it goes on only after a button of the dialog is
    // pressed, which happens further down.
    void openProduct(item('KASVIRO_FORM'), menuIsOpen);
    expect(await outcome()).toEqual(['Perusahaan Anda sudah bergabung.']);
    await pressDialogButton(button);
    // After 'Batal' nothing is to come, and `outcome` would wait its full 4 seconds for it.
    if (expected.length) expect(await outcome()).toEqual(expected);
    expect(modalStore.loadingScreen).toBe(false);
  }
  // Two rounds, one request: only the 'OK' got as far as the loan's status.
  expect(await backend.control(`requests?path=${CASH}`)).toHaveLength(1);
});

/**
 * The same phone in other hands: the first person's data goes, then another number signs in with
 * the same device id.
 */
async function nextPersonComes() {
  await forgetPerson();
  await signInToTestBackend('081200000008', await device.id());
}

test.each([
  ['behind the lock', locked],
  ['for the next person', nextPersonComes],
])('the OK to what is said about the employer begins nothing %s', async (_, meanwhile) => {
  await serverSays(E.CHECK_USER_COMPANY, ok({ flag: 'True', notes: 'Perusahaan Anda sudah bergabung.' }));
  void openProduct(item('KASVIRO_FORM'), menuIsOpen);
  await outcome();
  // The dialog is still open at this point, so its 'OK' belongs to a visit that is over.
  await meanwhile();
  await pressDialogButton('OK');
  // There is no sign to wait for when nothing should happen; 300 ms give an unwanted request time
  // to arrive.
  await new Promise(resolve => setTimeout(resolve, 300));
  expect(await backend.control(`requests?path=${CASH}`)).toEqual([]);
});

test('a tap that waits for the bills does not go on for the next person', async () => {
  await backend.control('faults', { path: E.BORROWER_HOW_TO_PAY_LIST_DASHBOARD, kind: 'delay', value: 1000 });
  const tap = openProduct(item('KASVIRO_FORM'), menuIsOpen);
  // One half of the standing is known and the bills are still on their way, so the tap is now held
  // in `isDebtFree`.
  await waitFor(() => expect(standingStore.inProcess.knownAt).toBeGreaterThan(0));
  await nextPersonComes();
  // Loads the next person's standing, so that the old tap finds a complete one that isn't about
  // its own borrower.
  await loadStanding();
  await tap;
  // The employer is the next question after `isDebtFree`; no request there means that the tap
  // ended at the debts.
  expect(await backend.control(`requests?path=${E.CHECK_USER_COMPANY}`)).toEqual([]);
  expect(modalStore).toMatchObject({ bankPopUp: false, confirmationModal: false });
});

test('a photo that arrives while the server is asked what is owed keeps nobody from the loan', async () => {
  await backend.control('faults', { path: E.DASHBOARD_CHECK_LOAN_PROCESS, kind: 'delay', value: 300 });
  void openProduct(item('KASVIRO_FORM'), menuIsOpen);
  await waitFor(() => expect(standingStore.bills.knownAt).toBeGreaterThan(0));
  // An empty job run through `counted` plays the photo. It falls between the bills, which are
  // known, and the loan in process, which is 300 ms late.
  await counted(async () => {});
  expect(await outcome()).toEqual(['bank pop-up']);
});

test('a registration under review is handed in once, and the borrower stays and reads why', async () => {
  await signInToTestBackend('081200000005');
  // This number is also among the `debtors` below. With its bills left in place the tap would end
  // at home and never reach the registration.
  await serverSays(E.BORROWER_HOW_TO_PAY_LIST_DASHBOARD, ok({ data: [] }));
  void openProduct(item('KASVIRO_FORM'), menuIsOpen);
  expect(await outcome()).toEqual(['Tagihan Anda terlambat. Pengajuan baru kami tinjau terlebih dahulu.']);
  // The whole list is compared, so a second filing would fail the test, as would any other effect.
  expect(await backend.control('effects')).toEqual([expect.objectContaining({ kind: 'applicationFiled' })]);
});

describe('no second cash loan beside one in process or to be paid,', () => {
  // `openProduct` is handed its item, `startProduct` looks it up by code name; both meet in
  // `start`, where the debts are checked.
  const ways: [string, () => void][] = [
    ['from the menu', () => openProduct(item('KASVIRO_FORM'), menuIsOpen)],
    ['from the home or a promo', () => startProduct('KASVIRO_FORM', menuIsOpen)],
  ];
  const debtors = ['081200000004', '081200000005', '081200000006'];

  test.each(ways)('%s', async (_way, tap) => {
    for (const telephone of debtors) {
      // `beforeEach` runs once for all three numbers, so the standing of the one before has to go
      // here.
      resetStore(standingStore);
      await signInToTestBackend(telephone);
      // First nothing is known: the server is asked. Then the app knows by itself.
      for (const gates of [['KASVIRO'], []]) {
        forgetMoves();
        gatesAsked = [];
        tap();
        expect(await outcome()).toEqual([HOME]);
        // In the first round `isDebtFree` finds the debt, and that is asked behind the gate, so
        // 'KASVIRO' is there. In the second the debt is known, `tellDebt` stops the tap in
        // `start`, and no gate is asked.
        expect(gatesAsked).toEqual(gates);
      }
    }
    expect(await backend.control(`requests?path=${CASH}`)).toEqual([]);
    expect(await backend.control('effects')).toEqual([]);
  });

  test('nor while nobody knows', async () => {
    // The client may try a question twice, so two drops use up the first tap's tries and leave the
    // second tap an answer.
    await backend.control('faults', { path: E.DASHBOARD_CHECK_LOAN_PROCESS, kind: 'drop', times: 2 });
    void startProduct('KASVIRO_FORM', menuIsOpen);
    expect(await outcome()).toEqual(['Data pinjaman belum dapat dimuat']);
    void startProduct('KASVIRO_FORM', menuIsOpen);
    // The first tap's message is still there and would end `outcome` at once with the old words.
    modalStore.confirmationText = '';
    expect(await outcome()).toEqual(['bank pop-up']);
  });
});

test('when the server knows of an application that the home doesn’t, the home loads anew', async () => {
  // The borrower counts as being at home already, which is why only the message is expected and no
  // move to HOME.
  const scene = jest.spyOn(NavigationService, 'currentScene').mockReturnValue('DashboardBorrower');
  await signInToTestBackend('081200000006');
  // As far as the app knows, nothing is owed and nothing is in process. Both debt checks let the
  // tap through, and the server is the first to object.
  learn(standingStore.bills, []);
  learn(standingStore.inProcess, null);
  void startProduct('KASVIRO_FORM', menuIsOpen);
  expect(await outcome()).toEqual(['Pengajuan Anda sedang kami proses.']);
  // The home loads anew beside the message, not before it, so its new value has to be waited for.
  await waitFor(() => expect(standingStore.inProcess.value?.title).toBe('Pinjaman Anda sedang diproses'));
  // The mocked scene would otherwise hold for the tests that follow, and moves to HOME would be
  // missing there.
  scene.mockRestore();
});

test('at home, where the card shows the debt, a tap on a promo says so', async () => {
  jest.spyOn(NavigationService, 'currentScene').mockReturnValueOnce('DashboardBorrower');
  // Known beforehand, so `tellDebt` answers without a request. Away from home the same debt leads
  // to HOME, as the debtors' test shows.
  learn(standingStore.inProcess, { title: 'Pinjaman Anda sedang diproses', lines: [], note: '' });
  void startProduct('KASVIRO_FORM', menuIsOpen);
  expect(await outcome()).toEqual(['Pinjaman Anda sedang diproses']);
});

test('what stops a tap before anything is asked', async () => {
  // The phone is offline throughout, which shows the order of the checks: maintenance, an unknown
  // product and a missing sign-in are each told before the connection is looked at.
  const broken = { isMaintenance: true, maintenanceReason: 'Kembali pukul 20.00' };
  netInfoStore.isOnline = false;
  void openProduct(item('AGRICULTURE_FORM', broken), menuIsOpen);
  // Read without waiting: up to the message `openProduct` and `start` run without a pause, so it
  // is there when the call returns.
  expect(modalStore.confirmationText).toBe('Kembali pukul 20.00');
  void openProduct(item('AGRICULTURE_FORM'), menuIsOpen);
  expect(modalStore.confirmationText).toBe('Anda tidak terhubung internet');
  void openProduct(item('NEXT_YEARS_FORM'), menuIsOpen);
  expect(modalStore.confirmationText).toBe('err. 443. Produk belum tersedia NEXT_YEARS_FORM');
  loginStore.telephone = null;
  void openProduct(item('AGRICULTURE_FORM'), menuIsOpen);
  expect(shownDialogs()).toHaveLength(1);
  expect(gatesAsked).toEqual([]);
});

test('the later screens find the tapped product, not the one before it', async () => {
  void openProduct(item('AGRICULTURE_PAYLATER_FORM', { loanProductId: 15 }), menuIsOpen);
  await outcome();
  expect(productInProgress()).toEqual({ id: 15, codeName: 'AGRICULTURE_PAYLATER_FORM' });
  // The id 15 differs from the 11 that `item` gives by default, so the request shows that the
  // tapped product's own values were sent.
  const [{ request }] = await backend.control(`requests?path=${FARMING}`);
  expect(request.data).toEqual({ username: '081200000003', productId: 15, productForm: 'AGRICULTURE_PAYLATER_FORM' });

  forgetMoves();
  // `productKey` has to pass this null on: neither the 15 of the tap before nor the cash loan's id
  // may take its place.
  void openProduct(item('bankPravenko', { loanProductId: null }), menuIsOpen);
  await outcome();
  expect(productInProgress()).toEqual({ id: null, codeName: 'bankPravenko' });

  // Back at home nothing is in progress, and the home is about the cash loan.
  leaveProduct();
  borrowerGlobalStore.loanProductIdHolvira = 11;
  expect(productInProgress()).toEqual({ id: 11, codeName: 'KASVIRO_FORM' });
});

test('of two products tapped in one moment the first begins, and stays whatever the gates of the other say', async () => {
  void openProduct(item('PREPAID_RESELLER_FORM', { loanProductId: 12 }), menuIsOpen);
  // Both taps reach `startOnce` before the first is through. `joinUnderway` lets the second share
  // the first's run, so its own item and gate are never used.
  void openProduct(item('KASVIRO_FORM'), menuIsOpen);
  await outcome();
  // The checks below are about what did not happen, so they have to wait until the run behind the
  // gate is over.
  await waitFor(() => expect(modalStore.loadingScreen).toBe(false));
  expect(gatesAsked).toEqual(['PEDAGANG_PULSA']);
  expect(productInProgress().id).toBe(12);
  expect(await backend.control(`requests?path=${CASH}`)).toEqual([]);
});

test('a banner that is quicker than the list of products waits for that', async () => {
  createLoanNavigatorStore.listMenuKelvoraWithProvider = null;
  // `knownLoans` knows only the two main loans. This one has no id yet and there is no list, so
  // `isKnown` is false and the tap waits, for at most 8 seconds.
  const tap = startProduct('KELVORA_PAYLATER_FORM', menuIsOpen);
  expect(modalStore.loadingScreen).toBe(true);
  expect(gatesAsked).toEqual([]);
  // Setting the list wakes the waiting `when`. Only then is the item looked up, so it comes with
  // the id 13.
  createLoanNavigatorStore.listMenuKelvoraWithProvider = [item('KELVORA_PAYLATER_FORM', { loanProductId: 13 })];
  await tap;
  expect(productInProgress()).toMatchObject({ codeName: 'KELVORA_PAYLATER_FORM', id: 13 });
});

test('a product that a gate refuses changes nothing, and asks nobody about the employer', async () => {
  leaveProduct();
  const before = productInProgress();
  // With a gate that says no, `mayBegin` is false and `begin` isn't called, which is where the
  // product would be set and the employer asked about.
  await openProduct(item('KELVORA_PAYLATER_FORM'), async () => false);
  expect(productInProgress()).toEqual(before);
  expect(await backend.control(`requests?path=${E.CHECK_USER_COMPANY}`)).toEqual([]);
});

test('a tap without a session opens one and runs once; it ends with a message when that fails', async () => {
  // Only the session is gone, the telephone number stays. The tap therefore passes `checkIsLogin`,
  // and `checkSession` opens a new session.
  loginStore.session = null;
  await serverSays(FARMING, ok({ flag: 'OK' }));
  void openProduct(item('AGRICULTURE_FORM'), menuIsOpen);
  expect(modalStore.loadingScreen).toBe(true);
  expect(await outcome()).toEqual(['AGRICULTURE_CREATE_LOAN']);
  expect(loginStore.session).not.toBeNull();

  forgetMoves();
  loginStore.session = null;
  // Both tries for a session fail, so `mayBegin` ends before the gate and the status.
  await backend.control('faults', { path: E.SESSION, kind: 'drop', times: 2 });
  void openProduct(item('AGRICULTURE_FORM'), menuIsOpen);
  expect(await outcome()).toEqual([expect.stringContaining('tidak terhubung ke server')]);
  expect(modalStore.loadingScreen).toBe(false);
  // The one request is from the first tap; the second added none.
  expect(await backend.control(`requests?path=${FARMING}`)).toHaveLength(1);
});

test.each([
  ['KASVIRO_FORM', 'CREATE_LOAN_UPL_NO_LOGIN'],
  ['PREPAID_RESELLER_FORM', 'CREATE_LOAN_NO_LOGIN'],
  ['KELVORA_PAYLATER_FORM', 'DISCLAIMER_PAYLATER'],
  ['AGRICULTURE_FORM', 'AGRICULTURE_CREATE_LOAN_NO_LOGIN'],
  ['AGRICULTURE_PAYLATER_FORM', 'AGRICULTURE_CREATE_LOAN_NO_LOGIN'],
  ['AGRICULTURE_INTEREST_PAYLATER_FORM', 'AGRICULTURE_CREATE_LOAN_NO_LOGIN'],
  ['prepaidPurchase', 'PURCHASE_PREPAID_NO_LOGIN'],
  ['bankPravenko', 'HOME_BANK_PRAVENKO'],
  ['OMBREVIX_FORM', 'sign-in question'],
  ['NEXT_YEARS_FORM', 'sign-in question'],
])('a guest who taps %s comes to %s', async (codeName, expected) => {
  const before = productInProgress();
  const asked: string[] = [];
  await openGuestProduct(item(codeName), menuIsOpen, () => asked.push('sign-in question'));
  // Just one of the two may happen, a move or the question. OMBREVIX_FORM is a product without a
  // guest route and NEXT_YEARS_FORM is no known product; both end in `askToSignIn`.
  expect([...moves(), ...asked]).toEqual([expected]);
  // A guest's tap opens a screen but puts no product in progress, unlike a borrower's.
  expect(productInProgress()).toEqual(before);
});
