/*
 * Delays one answer of the test backend, changes who may read the screen in the meantime, and
 * looks at what is left to see. `goToPIN` locks, `pinAccepted` opens again, and `signOut` with a
 * new sign-in brings another person. `told()` then gives the messages, `moves()` the navigation
 * and `requests()` what reached the server. The order matters: a fault is set before the action
 * starts, the lock waits until the request has arrived, and each pause for a delayed answer
 * outlasts its delay.
 */
import { act, render, waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../backend/signInToTestBackend';
import { closeConfirmation, tell } from '../core/dialogs';
import { NavigationService } from '../core/navigation/navigationService';
import { modalStore } from '../core/stores/modalStore';
import { netInfoStore } from '../core/stores/netInfoStore';
import { deviceBound, deviceConfirmed, pinAccepted } from '../core/stores/statusUserStore';
import { openProduct } from '../features/products/openProduct';
import { saldoVA } from '../features/serverData/balances';
import { goToPIN } from '../features/session/pinLock';
import { signInAgain } from '../features/session/signInAgain';
import { signOut } from '../features/session/signOut';
import { isHeldHere } from '../features/session/singleLogin';
import { Endpoints as E, type Endpoint } from '../network/endpoints';
import { clearDialogs, shownDialogs } from '../platform/dialogs/nativeDialog.sim';
import { answer, backend, begin, fault, forgetMoves, moves, press, requests, type } from '../testApp';
import { ChangeEmail } from './account/ChangeEmail';
import { ChangePin } from './account/ChangePin';

import { CreateLoanUPLREAL as CashLoan } from './cashLoan/loan';
import { UplDataContacts } from './cashLoan/registration';
import { CreateLoan as FarmingLoan } from './farming/loan';
import { HowToPayListLoan } from './repayment/HowToPayListLoan';

/*
 * What the borrower waits for when the app locks, or somebody else signs in: nothing of it lies over the PIN keys, and
 * he alone hears of it, once the PIN is in.
 */

const PIN = '123456';
const CITRA = '03';
beforeEach(async () => {
  netInfoStore.isOnline = true;
  await begin(CITRA, 14, 'AGRICULTURE_FORM');
});

/**
 * Waits inside `act`, so that state set by an answer that arrives meanwhile is rendered before the
 * next expectation.
 */
const pause = (time: number) => act(() => new Promise(resolve => setTimeout(resolve, time)));
/**
 * Passes once the backend has counted exactly one request for the path. Locking earlier would test
 * an action that was never sent.
 */
const arrived = (path: Endpoint) =>
  waitFor(async () => expect(await backend.control(`requests?path=${path}`)).toHaveLength(1));

const card = { codeName: 'AGRICULTURE_FORM', name: 'Petani', description: '', loanProductId: 14 };
const menuIsOpen = async () => true;

async function changePin() {
  render(<ChangePin />);
  type('PIN Lama', PIN);
  type('PIN Baru', '246810');
  type('Konfirmasi PIN Baru', '246810');
  await press('SELANJUTNYA');
}

const refused = { responseStatus: 'FAILED', responseMessage: 'Belum bisa' };
/**
 * The first entry is the confirmation's text, or `false` while it is closed; the native dialogs
 * follow. So `[false]` means that nothing is shown at all, and a lone text means the confirmation
 * without any native dialog.
 */
const told = () => [modalStore.confirmationModal && modalStore.confirmationText, ...shownDialogs().map(d => d.message)];

/**
 * `start` is called without waiting for its end. Without `refuse` the backend answers in its
 * ordinary way.
 */
interface Case {
  path: Endpoint;
  start: () => unknown;
  refuse?: () => Promise<unknown>;
  says: string;
}

const cases: Record<string, Case> = {
  'a changed PIN': { path: E.CHANGE_PIN_ENCRYPT3, start: changePin, says: 'PIN Anda berhasil diubah' },
  'a refused product': {
    path: E.APPLY_AGRICULTURAL_DATA_CHECKING,
    start: () => openProduct(card, menuIsOpen),
    refuse: () => answer(E.APPLY_AGRICULTURAL_DATA_CHECKING, refused),
    says: 'Belum bisa',
  },
  'a refused load': {
    path: E.BORROWER_SALDO_VA,
    start: () => saldoVA(),
    refuse: () => answer(E.BORROWER_SALDO_VA, refused),
    says: 'Belum bisa',
  },
  'a dead line': {
    path: E.CHANGE_PIN_ENCRYPT3,
    start: changePin,
    refuse: () => fault(E.CHANGE_PIN_ENCRYPT3, 'body'),
    says: 'Periksa riwayat',
  },
};

describe.each(Object.entries(cases))('%s', (_name, { path, start, refuse, says }) => {
  beforeEach(async () => {
    // Both are in place before the request goes out. For the dead line they are two faults on one
    // path, first the broken body and then the delay.
    await refuse?.();
    await fault(path, 'delay', 300);
    // Not awaited, as the answer must still be on its way when the lock comes.
    void start();
    await arrived(path);
    act(goToPIN);
    // The loading screen has to go with the lock itself, while the answer is still missing, or it
    // would cover the keys.
    expect(modalStore.loadingScreen).toBe(false);
    // At 400 ms the answer, held for 300, has come in behind the lock.
    await pause(400);
    expect(told()).toEqual([false]);
  });

  test('is told once the PIN is in', async () => {
    act(pinAccepted);
    // A message may come by the confirmation or by a native dialog. Dropping the `false` of a
    // closed confirmation lets one expectation serve both.
    await waitFor(() => expect(told().filter(Boolean)).toEqual([expect.stringContaining(says)]));
    clearDialogs();
    modalStore.confirmationModal = false;
    // A second lock and PIN show that the message was used up by the first telling.
    act(goToPIN);
    act(pinAccepted);
    await pause(20);
    expect(told()).toEqual([false]);
  });

  test('is not told to whoever signs in instead', async () => {
    await signOut();
    await signInToTestBackend('081200000004');
    await pause(20);
    expect(told()).toEqual([false]);
  });
});

const employer = { responseStatus: 'SUCCESS', data: { flag: 'True', notes: 'Dipotong dari gaji' } };
test.each([
  ['a note about the employer', E.CHECK_USER_COMPANY, employer, <FarmingLoan key="" />],
  ['a refused list', E.BORROWER_HOW_TO_PAY_LIST, refused, <HowToPayListLoan key="" />],
  ['a loan without amounts', E.BORROWER_AMOUNT_SLIDER, { responseStatus: 'SUCCESS', data: {} }, <CashLoan key="" />],
])('%s says and does nothing on the page that came after', async (_name, path, value, page) => {
  // Stands for the page on top. Its key changes once the question has arrived, which is how the
  // borrower moves on here without unmounting the page that asked.
  const onTop = jest.spyOn(NavigationService, 'getScenewithIndex').mockReturnValue({ key: 'first', name: '' });
  await answer(path, value);
  await fault(path, 'delay', 200);
  render(page);
  await arrived(path);
  onTop.mockReturnValue({ key: 'second', name: '' });
  await pause(300);
  // One list for both: the single `false` is the closed confirmation, and a move would add an
  // entry.
  expect([...told(), ...moves()]).toEqual([false]);
  onTop.mockRestore();
});

test.each([
  ['goes on once the PIN is in', 'form', ['VALIDATION_PIN']],
  ['leads nowhere for whoever came back through the home', 'home', []],
])('a form that was saved behind the lock %s', async (_name, key, expected) => {
  const onTop = jest.spyOn(NavigationService, 'getScenewithIndex').mockReturnValue({ key: 'form', name: '' });
  render(<ChangeEmail />);
  type('Email aktif anda', 'baru@contoh.id');
  type('Konfirmasi Email', 'baru@contoh.id');
  await fault(E.CHECK_EMAIL, 'delay', 200);
  await press('SELANJUTNYA');
  await arrived(E.CHECK_EMAIL);
  act(goToPIN);
  await pause(300);
  // Drops the moves made so far, so that the list holds just what follows the PIN.
  forgetMoves();
  // Set before the PIN is accepted, since the form goes on at that moment if its own page is still
  // on top: `form` leads to the PIN check, `home` nowhere.
  onTop.mockReturnValue({ key, name: '' });
  act(pinAccepted);
  await pause(50);
  expect(moves()).toEqual(expected);
  onTop.mockRestore();
});

test.each([
  ['goes out once the PIN is in', 'form', 1],
  ['is not sent for whoever came back through the home', 'home', 0],
])('an application whose last data were saved behind the lock %s', async (_name, key, filed) => {
  const onTop = jest.spyOn(NavigationService, 'getScenewithIndex').mockReturnValue({ key: 'form', name: '' });
  await begin('13', 11);
  render(<UplDataContacts />);
  await fault(E.BORROWER_SAVE_KERABAT, 'delay', 200);
  await press('SIMPAN');
  await arrived(E.BORROWER_SAVE_KERABAT);
  act(goToPIN);
  await pause(300);
  onTop.mockReturnValue({ key, name: '' });
  act(pinAccepted);
  // Leaves time for the application to reach the backend. With `home` on top the count must still
  // be 0 after it.
  await pause(300);
  expect(await requests(E.UPL_SUBMIT)).toHaveLength(filed);
  onTop.mockRestore();
});

test('nothing is sent behind the lock', async () => {
  // The delay is on the request that goes ahead of the PIN change. Its answer comes behind the
  // lock, and the change is then dropped for good: accepting the PIN doesn't send it either.
  await fault(E.Mervani, 'delay', 300);
  void changePin();
  await arrived(E.Mervani);
  act(goToPIN);
  await pause(400);
  act(pinAccepted);
  await pause(50);
  expect(await requests(E.CHANGE_PIN_ENCRYPT3)).toEqual([]);
});

test('who has to sign out learns it before the lock, too', async () => {
  deviceBound(true);
  deviceConfirmed();
  await answer(E.SINGLE_LOGIN_CHECKING, { responseStatus: 'FORCE_SIGN_IN', responseMessage: 'Akun dipakai' });
  await fault(E.SINGLE_LOGIN_CHECKING, 'delay', 200);
  void isHeldHere();
  await arrived(E.SINGLE_LOGIN_CHECKING);
  act(goToPIN);
  // No PIN is accepted in this test, so this message, unlike the others, shows while the app is
  // locked.
  await waitFor(() => expect(told()).toEqual(['Akun dipakai']));
});

test('a message that waits behind the question to sign in anew is not told over the login', async () => {
  await signInAgain();
  tell('Belum bisa');
  // Closing runs the question's own action, which leads to the login. The waiting message would
  // come up next, but has to stay back until the PIN is accepted.
  act(() => closeConfirmation(modalStore.confirmationAction));
  expect(moves()).toEqual(['SIGN_IN']);
  expect(told()).toEqual([false]);
  act(pinAccepted);
  await waitFor(() => expect(told()).toEqual(['Belum bisa']));
});

test("the next person's product cards open, though the first one's question has no answer yet", async () => {
  await fault(E.APPLY_AGRICULTURAL_DATA_CHECKING, 'delay', 400);
  void openProduct(card, menuIsOpen);
  await arrived(E.APPLY_AGRICULTURAL_DATA_CHECKING);
  await signOut();
  await signInToTestBackend('081200000004');
  await openProduct(card, menuIsOpen);
  const opened = ['USERS_PAGE', expect.stringMatching(/^AGRICULTURE_/)];
  expect(moves()).toEqual(opened);
  // By now the first person's answer, held for 400 ms, has come as well, and must not add a move
  // to those of the second.
  await pause(500);
  expect(moves()).toEqual(opened);
});
