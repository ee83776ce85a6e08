/*
 * Drives the back key's handler with made-up scenes and entries, and watches what it runs, closes,
 * shows or exits. The stores are shared by the whole module, so they are set back before each
 * test. The order of the handler's checks matters: an open question or picture comes before a
 * screen's own action.
 */
import { NavigationService } from '../core/navigation/navigationService';
import { moveWaits, showWaiting } from '../core/navigation/turn';
import type { BackActionEntry } from '../core/stores/backButtonStore';
import { backButtonStore } from '../core/stores/backButtonStore';
import { modalStore } from '../core/stores/modalStore';
import { toasts } from '../platform/dialogs/toast.android.sim';
import { exits } from '../platform/keys/hardwareBack.sim';
import { backHandler } from './backHandler';

const action = jest.fn();
/**
 * The last scene is the one on top, so both mocks agree on which screen is open.
 */
const at = (...scenes: string[]) => {
  jest.spyOn(NavigationService, 'scenes').mockReturnValue(scenes);
  jest.spyOn(NavigationService, 'currentScene').mockReturnValue(scenes.at(-1) as never);
};
const entry = (currentScene: string, run: BackActionEntry['action'] = action) => ({ currentScene, action: run });

beforeEach(() => {
  // Fresh fake timers also keep a running exit timer of one test from firing in the next.
  jest.useFakeTimers();
  jest.clearAllMocks();
  exits.count = 0;
  backButtonStore.action = [entry('Profile')];
  Object.assign(modalStore, { toastOn: false, loadingScreen: false, imagePopUp: false, confirmationModal: false });
});
afterEach(() => jest.useRealTimers());

// The default entry belongs to Profile. It runs only with Profile on top: below ChangeEmail it is
// kept but doesn't match, without Profile in the stack it is dropped, and on the PIN lock the
// handler returns before looking at entries.
test.each([
  ['runs the back action of the screen on top', ['DashboardBorrower', 'Profile'], 1],
  ['not that of a screen below', ['Profile', 'ChangeEmail'], 0],
  ['not that of a screen that is gone', ['DashboardBorrower', 'ChangeEmail'], 0],
  ['nothing on the PIN lock', ['Profile', 'ValidationPinIdle'], 0],
])('%s', (_, scenes, runs) => {
  at(...scenes);
  expect(backHandler()).toBe(true);
  expect(action).toHaveBeenCalledTimes(runs);
  expect(exits.count).toBe(0);
});

test('an entry without action blocks the key, and an open question too', () => {
  at('Profile');
  // The last entry decides, so its null action hides the working one before it.
  backButtonStore.action = [entry('Profile'), entry('Profile', null)];
  backHandler();
  backButtonStore.action = [entry('Profile')];
  modalStore.confirmationModal = true;
  backHandler();
  expect(action).not.toHaveBeenCalled();
});

test('a picture closes before anything else happens', () => {
  at('Profile');
  modalStore.imagePopUp = true;
  backHandler();
  expect([modalStore.imagePopUp, action.mock.calls.length]).toEqual([false, 0]);
});

test('on a home it first takes back a move that waits for the server', () => {
  at('DashboardBorrower');
  // Counted first, as toasts of earlier tests may still be in the list.
  const shown = toasts.length;
  showWaiting();
  backHandler();
  expect([moveWaits(), toasts.length]).toEqual([false, shown]);
});

test('on a home, and while the app is busy, the second press within two seconds leaves the app', () => {
  at('DashboardBorrower');
  backHandler();
  expect(toasts.at(-1)).toMatch(/sekali lagi/);
  // One millisecond past the two seconds the first press is forgotten, so the next press only
  // shows the toast again.
  jest.advanceTimersByTime(2001);
  backHandler();
  expect(exits.count).toBe(0);
  // The third press follows at once and counts as the second, though another screen is on top: the
  // flag is shared, and a busy app goes the same way as a home.
  at('Profile');
  modalStore.loadingScreen = true;
  backHandler();
  expect(exits.count).toBe(1);
});
