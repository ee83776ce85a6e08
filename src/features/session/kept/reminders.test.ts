/*
 * Tests the idle lock, the end-of-session message and the guest check on the real stores, each
 * starting signed in and unlocked with an idle time of 60 ms.
 */
import { closeConfirmation } from '../../../core/dialogs';
import { loginStore } from '../../../core/stores/loginStore';
import { modalStore } from '../../../core/stores/modalStore';
import { isUnlocked, pinAccepted } from '../../../core/stores/statusUserStore';
import { clearDialogs, shownDialogs } from '../../../platform/dialogs/nativeDialog.sim';
import { bannerCheckIsLogin, idleCheck, sessionConfirmation } from './reminders';

beforeEach(() => {
  Object.assign(loginStore, { telephone: '0811', idleTimeInMilliseconds: 60 });
  pinAccepted();
});

test('the app locks once nothing was heard from the borrower for the whole time', () => {
  jest.useFakeTimers();
  idleCheck();
  jest.advanceTimersByTime(40);
  idleCheck();
  jest.advanceTimersByTime(40);
  // 80 ms have passed, but only 40 since the second `idleCheck` restarted the 60; the next 20
  // complete them.
  expect(isUnlocked()).toBe(true);
  jest.advanceTimersByTime(20);
  expect(isUnlocked()).toBe(false);
  jest.useRealTimers();
});

test('the end of the session is told once, and locks', () => {
  sessionConfirmation();
  sessionConfirmation();
  // One close must be enough: had the second call queued another message, the modal would still be
  // open.
  closeConfirmation(modalStore.confirmationAction);
  expect(modalStore.confirmationModal).toBe(false);
  expect(isUnlocked()).toBe(false);
});

test('a guest is told to sign in first', () => {
  const action = jest.fn();
  bannerCheckIsLogin(action);
  // Without a telephone number the same call counts as a guest's.
  loginStore.telephone = null;
  bannerCheckIsLogin(action);
  expect(action).toHaveBeenCalledTimes(1);
  expect(shownDialogs()).toHaveLength(1);
  clearDialogs();
});
