/*
 * Follows an account on this phone through renewal and time-out, the lock and the PIN, the check
 * for another device, the stored file and signing out. The stores and the test backend do the real
 * work, while navigation is replaced by the array `scenes`, from which a test reads the screens
 * asked for. Before each test a borrower signs in on a bound and confirmed phone, and after it he
 * signs out. Simulated platform parts let a test send the app to the background, cut the
 * connection or look at the disk.
 */
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { initKeySession } from '../../core/cryptoHelpers';
import { ask, closeConfirmation } from '../../core/dialogs';
import { NavigationService } from '../../core/navigation/navigationService';
import { forgetPerson } from '../../core/personalData';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { loginStore } from '../../core/stores/loginStore';
import { modalStore } from '../../core/stores/modalStore';
import { notificationStore } from '../../core/stores/notificationStore';
import {
  deviceBound,
  deviceConfirmed,
  deviceLost,
  isUnlocked,
  locked,
  pinAccepted,
  signedOut,
} from '../../core/stores/statusUserStore';
import { appsFlyerSetCustomerId } from '../../network/analytics/appsFlyerEvents';
import { postAPI } from '../../network/clients';
import { addNetInfoListener } from '../../network/connectivity';
import { Endpoints } from '../../network/endpoints';
import { analyticsCalls } from '../../platform/analytics/analytics.sim';
import { setConnection } from '../../platform/connection/connectivity.sim';
import { comeToForeground, goToBackground } from '../../platform/device/appState.sim';
import { device } from '../../platform/device/device';
import { disk, files } from '../../platform/files/files.sim';
import { pushService } from '../../platform/push/push.sim';
import { backend } from '../../testApp';
import { displayPushMessage } from '../push/pushMessages';
import { adoptToken } from '../push/tokenInUse';
import { fileReader } from './fileReader';
import { goToPIN } from './pinLock';
import { readAccount } from './readAccount';
import { sessionChecking } from './serverSession';
import { readSessionFile, writeSessionFile } from './sessionFile';
import { checkOfflineSession } from './sessionTimer';
import { signOut } from './signOut';
import { isHeldHere, singleLogin } from './singleLogin';

const BORROWER = '081200000003';
const FILE = 'accountInfo.json';
/**
 * Tests replace this array as a whole, so the mocks look the variable up at each call instead of
 * holding on to one array.
 */
let scenes: string[];
/**
 * Gives work that nobody awaits the time to finish, such as what a sign-out tells the server.
 */
const settle = (time = 50) => new Promise(resolve => setTimeout(resolve, time));

beforeAll(async () => {
  await initKeySession();
});

beforeEach(async () => {
  // Must come before the spies below, which it would otherwise take away together with those of
  // the last test.
  jest.restoreAllMocks();
  // The stack in small: what these tests need to know is which screen is asked for.
  scenes = ['DashboardBorrower', 'ChangeEmail'];
  jest.spyOn(NavigationService, 'scenes').mockImplementation(() => scenes);
  jest.spyOn(NavigationService, 'currentScene').mockImplementation(() => (scenes.at(-1) ?? null) as never);
  jest.spyOn(NavigationService, 'navigate').mockImplementation(name => void scenes.push(name));
  jest.spyOn(NavigationService, 'pop').mockImplementation(() => void scenes.pop());
  // Unlike `navigate`, this drops whatever lay below, which is why a finished sign-out shows as
  // `usersPage` alone.
  jest.spyOn(NavigationService, 'reset').mockImplementation(name => {
    scenes = [name];
  });
  await signInToTestBackend(BORROWER, await device.id());
  // The brace in the name is there for the stored file: whoever looks for the end of the JSON
  // object must not stop inside a text.
  Object.assign(loginStore, { name: 'Citra }Maharani', userType: 'B' });
  deviceBound(true);
  deviceConfirmed();
});
afterEach(async () => {
  await signOut();
  modalStore.confirmationModal = false;
});

test('a session that has run out locks at once and drops the move; one renewed lets it pass', async () => {
  await sessionChecking();
  expect(loginStore.session).toEqual(expect.any(String));
  expect(checkOfflineSession()).toBe(true);

  // A day ago gives an age of 86,400,000 ms, enough for even the longest session time of 24 hours.
  // A day ahead gives the same below zero, far past the tolerance of 60,000 ms for a clock that
  // was set.
  for (const lastLoginDate of [Date.now() - 24 * 3600_000, Date.now() + 24 * 3600_000]) {
    // The first round has locked the app, and a locked app passes the check without a look at the
    // time.
    pinAccepted();
    scenes = ['DashboardBorrower', 'ChangeEmail'];
    loginStore.lastLoginDate = lastLoginDate;
    expect(checkOfflineSession()).toBe(false);
    expect(isUnlocked()).toBe(false);
    expect(scenes).toEqual(['DashboardBorrower', 'ChangeEmail', 'ValidationPinIdle']);
  }
});

test('a phone that slept after a lost renewal locks, too; the PIN opens it even without a session', async () => {
  await sessionChecking();
  await backend.control('faults', { path: Endpoints.SESSION, kind: 'drop', times: 2 });
  expect(await sessionChecking()).toBe('noAnswer');
  // The lost renewal has left the session's length and the last login as they were, so the time
  // still runs from the first one.
  loginStore.lastLoginDate -= 24 * 3600_000;
  expect(checkOfflineSession()).toBe(false);
  pinAccepted();
  // The app is unlocked here, so true means that the time no longer counts as run out, although
  // the server has given no new session.
  expect(checkOfflineSession()).toBe(true);
});

test('a renewal in his pocket prolongs nothing; at the lock it counts wherever the phone is', async () => {
  await sessionChecking();
  loginStore.lastLoginDate -= 24 * 3600_000;
  goToBackground();
  // The server does open a session, but with the app unlocked and in the background `open` leaves
  // the last login a day old.
  expect(await sessionChecking()).toBe('open');
  comeToForeground();
  expect(checkOfflineSession()).toBe(false);

  // The failed check has locked the app, so this time the renewal sets the last login even in the
  // background.
  goToBackground();
  await sessionChecking();
  pinAccepted();
  comeToForeground();
  expect(checkOfflineSession()).toBe(true);
});

// Only 5 to 86,400 seconds are taken as sent. 0 and -1 lie below, 1e12 above, and all fall back to
// 900, as does a missing time; '600' shows that a number sent as text counts.
test.each([
  [undefined, 900],
  ['', 900],
  [0, 900],
  [-1, 900],
  [1e12, 900],
  ['600', 600],
])('a session time of %p seconds locks after %d', async (sessionTime, seconds) => {
  const value = { responseStatus: 'SUCCESS', data: 'session', sessionTime };
  await backend.control('faults', { path: Endpoints.SESSION, kind: 'answer', value });
  await sessionChecking();
  expect(loginStore.sessionTimeInMilliseconds).toBe(seconds * 1000);
});

const home = ['DashboardBorrower'];
const form = [...home, 'ChangeEmail'];

// Each row gives the screens under the lock, the phone number that is signed in when the PIN is
// accepted, and the screens that must be left afterwards.
test.each([
  ['gives the covered form back to its owner', form, BORROWER, form],
  ['leads whoever else has signed in at the lock to his own home', form, '081200000004', home],
  ['leads home from a bill', [...home, 'HowToPayBankOption'], BORROWER, home],
  ['leads home from what lies over the bills', [...home, 'HowToPayListLoan', 'HelpSupport'], BORROWER, home],
])('the lock %s, and takes questions of the covered screen away', (_, covered, telephone, expected) => {
  // A copy, as the mocked navigation pushes and pops in place and the rows share these arrays.
  scenes = [...covered];
  const pay = jest.fn();
  ask('Bayar Rp 500.000?', pay, jest.fn());
  goToPIN();
  expect(modalStore.confirmationModal).toBe(false);
  // Changed between the lock and the PIN, this stands for somebody else who signs in at the lock.
  loginStore.telephone = telephone;
  pinAccepted();
  // The lock screen is handed its way out as the parameter `action`. No screen is drawn here, so
  // the test takes it and runs it itself.
  const [, params] = jest.mocked(NavigationService.navigate).mock.lastCall ?? [];
  const leave = params?.action as (() => void) | undefined;
  leave?.();
  expect(scenes).toEqual(expected);
  expect(pay).not.toHaveBeenCalled();
});

// Without a `decline` function it is a message, with one a question. Only a message may return,
// and only to the same person on a screen that he gets back.
test.each([
  ['a message comes back after the PIN, with what follows it', form, undefined, BORROWER, true],
  ['but not for anybody else', form, undefined, '081200000004', false],
  ['nor over the home, if he read it over a bill', [...home, 'HowToPayBankOption'], undefined, BORROWER, false],
  ['a question does not', form, () => {}, BORROWER, false],
])('of what the lock has taken away, %s', async (_, covered, decline, telephone, comesBack) => {
  scenes = [...covered];
  const goOn = jest.fn();
  ask('Saldo tidak cukup', goOn, decline);
  goToPIN();
  // The pause would bring to light a message that returns too early, over the lock.
  await settle();
  expect(modalStore.confirmationModal).toBe(false);
  loginStore.telephone = telephone;
  pinAccepted();
  await settle();
  // The text stays in the store even when the dialog is closed, so `confirmationModal` alone tells
  // whether it is shown.
  expect(modalStore).toMatchObject({ confirmationModal: comesBack, confirmationText: 'Saldo tidak cukup' });
  // Where nothing came back, closing must find no action of the covered screen left to run.
  closeConfirmation(modalStore.confirmationAction);
  expect(goOn).toHaveBeenCalledTimes(comesBack ? 1 : 0);
});

test('a refused renewal at the lock says that another device has the account, and signs out', async () => {
  // Unlocked, the same answer would only give the connection message; the lock makes it mean
  // another device.
  locked();
  await backend.control('faults', { path: Endpoints.SESSION, kind: 'answer', value: { responseStatus: 'FAILED' } });
  expect(await sessionChecking()).toBe('refused');
  expect(modalStore).toMatchObject({
    confirmationText: 'Anda sudah login di perangkat lain',
    confirmationOption: { declineAble: false },
  });
});

// `runs` is the expected number of calls and also a switch: only the row with 0 goes on to the
// second half.
test.each([
  ['runs the action when the account is still here', undefined, 1],
  ['runs it when no answer comes', { kind: 'status', value: 500 }, 1],
  ['never runs it for another device', { kind: 'answer', value: { responseStatus: 'FORCE_SIGN_IN' } }, 0],
])('the one-device check %s', async (_, fault, runs) => {
  // A fault without `times` serves one request, so the later checks below have to remember the
  // loss by themselves.
  if (fault) await backend.control('faults', { path: Endpoints.SINGLE_LOGIN_CHECKING, ...fault });
  const action = jest.fn();
  await singleLogin(action);
  expect(action).toHaveBeenCalledTimes(runs);
  if (runs) return;
  // Neither another answer nor the lock brings it back.
  await singleLogin(action);
  locked();
  await singleLogin(action);
  expect(action).not.toHaveBeenCalled();
  // Closing the dialog runs its action, the sign-out, which nobody awaits.
  closeConfirmation(modalStore.confirmationAction);
  await settle();
  expect(scenes).toEqual(['usersPage']);
});

/**
 * Stages in a phone's life, as steps to be run in order; each list starts from an account that has
 * just signed in.
 */
const bound = [() => deviceBound(true)];
/** An earlier run has bound the phone, and the account comes from its file. */
const restarted = [() => Object.assign(loginStore, readAccount({ ...loginStore, isBound: true })), locked, pinAccepted];
const checked = [...bound, deviceConfirmed];
// `asks` counts the requests of both calls together. Once the phone is known to be lost, both are
// refused without another request.
test.each<[string, (() => void)[], move: boolean, submit: boolean, asks: number]>([
  ['before the server knows the phone', [], true, true, 0],
  ['after a restart, before the home has loaded', restarted, true, true, 1],
  ['before the first check, for which only submits wait', bound, true, true, 1],
  ['after it', checked, true, true, 2],
  ['at the lock', [...checked, locked], true, true, 0],
  ['once another phone has the account', [...checked, deviceLost], false, false, 0],
])('whether the account is here, %s', async (_, steps, move, submit, asks) => {
  // The set-up before each test has bound and confirmed the phone already, so the stages need a
  // new sign-in to begin from.
  signedOut();
  await signInToTestBackend(BORROWER, await device.id());
  for (const step of steps) step();
  // The second call starts only when the first has ended, so the two can't share a request.
  expect([await isHeldHere('move'), await isHeldHere('submit')]).toEqual([move, submit]);
  expect(await backend.control(`requests?path=${Endpoints.SINGLE_LOGIN_CHECKING}`)).toHaveLength(asks);
});

test('the stored account comes back behind the lock, whatever its name holds', async () => {
  await writeSessionFile();
  // The handles of running timers mean nothing to the next start, so they stay out of the file.
  expect(disk.get(FILE)).not.toMatch(/TimeOut/);
  // Emptied after the write, which needs a signed-in account, so that what is found below can only
  // come from the file.
  Object.assign(loginStore, { telephone: null, name: null });
  locked();
  scenes = ['WelcomePage'];
  await fileReader();
  expect(loginStore).toMatchObject({ telephone: BORROWER, name: 'Citra }Maharani' });
  expect(scenes).toEqual(['WelcomePage', 'ValidationPinIdle']);
});

// The app comes forward about 50 ms after the start. With 0 the read has failed by then; with 100
// it fails when the app is already in front.
test.each([
  ['at once', 0],
  ['after it, as the app slept', 100],
])('an account that cannot be read before the first unlock, as the app hears %s, is read in front', async (_, time) => {
  await writeSessionFile();
  Object.assign(loginStore, { telephone: null });
  modalStore.confirmationModal = false;
  goToBackground();
  // Fails once only, so a second read finds the real file.
  jest.spyOn(files, 'read').mockImplementationOnce(async () => {
    await settle(time);
    throw new Error('locked');
  });
  // Not awaited yet, as it can only end well once the app has come to the foreground.
  const opening = fileReader();
  await settle();
  comeToForeground();
  await opening;
  expect([loginStore.telephone, modalStore.confirmationModal]).toEqual([BORROWER, false]);
});

test.each([
  ['leads to a new one whoever is not known to have a PIN', false, ['ValidationPinIdle', 'CreatePin']],
  ['leaves the lock to whoever has one', true, ['ValidationPinIdle']],
])('a server that knows of no PIN at the start %s', async (_, hasPin, expected) => {
  // Set before the write, so that it reaches the file; `forgetPerson` then empties the memory as a
  // new start would.
  Object.assign(loginStore, { hasPin });
  await writeSessionFile();
  await forgetPerson();
  scenes = ['WelcomePage'];
  const value = { responseStatus: 'FAILED', responseMessage: 'Anda belum memiliki PIN.' };
  await backend.control('faults', { path: Endpoints.IS_HAVE_PIN, kind: 'answer', value, times: 2 });
  await fileReader();
  await settle(300);
  expect(scenes).toEqual(['WelcomePage', ...expected]);
  // Without this the second row would also pass if the server had never been asked.
  expect(await backend.control(`requests?path=${Endpoints.IS_HAVE_PIN}`)).not.toEqual([]);
});

test.each([
  ['of a lender', { telephone: BORROWER, userType: 'L' }, 'usertype'],
  ['without a phone number', { name: 'Citra', userType: 'B' }, 'WELCOME'],
])('a stored account %s is told once, then forgotten', async (_, account, word) => {
  // Written directly, because `writeSessionFile` stores only what a signed-in `loginStore` holds.
  await files.write(FILE, JSON.stringify(account));
  Object.assign(loginStore, { telephone: null });
  locked();
  scenes = ['WelcomePage'];
  await fileReader();
  expect(modalStore.confirmationText).toContain(word);
  expect(modalStore.confirmationOption).toEqual({ declineAble: false });
  // The account is forgotten through this action, so the file and the screens are looked at only
  // afterwards.
  closeConfirmation(modalStore.confirmationAction);
  await settle();
  expect([disk.has(FILE), scenes]).toEqual([false, ['usersPage']]);
});

test('signing out leaves nothing of the person, also when the file cannot be deleted', async () => {
  informationStoreBorrower.name = 'Citra';
  await writeSessionFile();
  // The failed removal makes `removeSessionFile` write an empty object instead, which
  // `readSessionFile` takes for no account.
  jest.spyOn(files, 'remove').mockRejectedValueOnce(new Error('busy'));
  await signOut();
  expect(await readSessionFile()).toBeNull();
  expect(disk.get(FILE)).toBe('{}');
  expect([loginStore.telephone, informationStoreBorrower.name, isUnlocked()]).toEqual([null, null, false]);
  expect(scenes).toEqual(['usersPage']);
  await settle();
  const [call] = await backend.control(`requests?path=${Endpoints.DEVICE_INACTIVE}`);
  // The request still names the borrower, although the store has forgotten his number by now.
  expect(call.request.phoneNumber).toBe(BORROWER);
});

test('a sign-out that wakes the closed app takes the stored account off this phone', async () => {
  await adoptToken('its token');
  await writeSessionFile();
  goToBackground();
  // Memory is emptied as in an app that has just been woken, so the number and the token sent to
  // the server must come from what was stored.
  signedOut();
  notificationStore.FCMtoken = '';
  await signOut();
  await settle();
  const told = await backend.control(`requests?path=${Endpoints.DEVICE_INACTIVE}`);
  expect(told).toMatchObject([{ request: { phoneNumber: BORROWER, token: 'its token' } }]);
  // Otherwise the next test would begin in the background.
  comeToForeground();
});

test('an account that the start has read while a sign-out took it away does not come back', async () => {
  await writeSessionFile();
  signedOut();
  scenes = ['WelcomePage'];
  // Kept before the spy takes its place, as the mock still needs the real read.
  const read = files.read.bind(files);
  // The text is read but held back for 50 ms, so the sign-out begins while the start still waits
  // for the account.
  jest.spyOn(files, 'read').mockImplementationOnce(async name => {
    const text = await read(name);
    await settle();
    return text;
  });
  await Promise.all([fileReader(), signOut()]);
  expect([loginStore.telephone, scenes]).toEqual([null, ['usersPage']]);
});

test("who has left is no longer in the phone's notifications, nor behind what the next person does", async () => {
  const bill = { type: 'MESSAGE', title: 'Tagihan Citra', body: 'Rp 2.180.000' };
  await displayPushMessage({ id: 'bill', data: { custom_notification: JSON.stringify(bill) } });
  appsFlyerSetCustomerId();
  // A function, since it is asked once before the sign-out and once after.
  const customer = () => analyticsCalls.filter(({ call }) => call === 'setCustomerId').at(-1)?.values;
  expect([pushService.shown.length, customer()]).toEqual([1, { id: BORROWER }]);
  await signOut();
  expect([pushService.shown, customer()]).toEqual([[], { id: '' }]);
});

test('signing out on a line that breaks ends the session at the server all the same', async () => {
  // Taken before the sign-out, to be tried again at the server afterwards.
  const { session } = loginStore;
  await backend.control('faults', { path: Endpoints.DEVICE_INACTIVE, kind: 'drop', times: 2 });
  await signOut();
  await settle(200);
  // With number and session put back, the phone itself has no reason to refuse, so `sessionEnded`
  // shows that the server has closed the session.
  Object.assign(loginStore, { telephone: BORROWER, session });
  expect(await postAPI(Endpoints.ACTIVE_MENU_UE)).toEqual({ kind: 'none', reason: 'sessionEnded' });
});

test('signing out without a connection reaches the server once that is back', async () => {
  // Has to listen before the connection changes, or its return would go unnoticed.
  addNetInfoListener();
  setConnection({ connected: false, type: 'none' });
  // `setConnection` only sets what the app hears of the connection; the requests themselves must
  // fail as well.
  const line = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('no connection'));
  await signOut();
  await settle();
  // The line works again from here, but the app has not heard of it yet, so nothing may have
  // arrived.
  line.mockRestore();
  const told = () => backend.control(`requests?path=${Endpoints.DEVICE_INACTIVE}`);
  expect(await told()).toEqual([]);
  setConnection({ connected: true, type: 'wifi' });
  await settle();
  expect(await told()).toMatchObject([{ request: { phoneNumber: BORROWER } }]);
});
