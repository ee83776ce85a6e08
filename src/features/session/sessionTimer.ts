import { isSignedIn } from '../../core/isSignedIn';
import { loginStore } from '../../core/stores/loginStore';
import { modalStore } from '../../core/stores/modalStore';
import { isUnlocked } from '../../core/stores/statusUserStore';
import { goToPIN } from './pinLock';

const LOOK_AGAIN = 1000;
/** A clock may be set a little while the app runs; more than that is somebody prolonging his session. */
const CLOCK_TOLERANCE = 60_000;

/** Whether so many milliseconds have passed since, however the phone slept or its clock was set meanwhile. */
export function hasPassed(time: number, since: number): boolean {
  const age = Date.now() - since;
  return age >= time || age < -CLOCK_TOLERANCE;
}

/** Also when a renewal got lost. */
function hasRunOut(): boolean {
  const { sessionTimeInMilliseconds, lastLoginDate } = loginStore;
  return sessionTimeInMilliseconds !== 0 && hasPassed(sessionTimeInMilliseconds, lastLoginDate);
}

/** Ends the session on this device; the account stays and opens again with the PIN. */
export function endSession(): void {
  if (isUnlocked()) goToPIN();
}

/** False when the session's time is over; the app has then locked. */
export function checkOfflineSession(): boolean {
  if (!isUnlocked() || !hasRunOut()) return true;
  endSession();
  return false;
}

/** Starts the session's time anew. */
export function sessionCheck(): void {
  stopSessionTimer();
  if (loginStore.sessionTimeInMilliseconds > 0) wait(loginStore.sessionTimeInMilliseconds);
}

export function stopSessionTimer(): void {
  if (loginStore.sessionTimeOut !== null) clearTimeout(loginStore.sessionTimeOut);
  loginStore.sessionTimeOut = null;
}

function wait(time: number): void {
  loginStore.sessionTimeOut = setTimeout(() => {
    if (!isSignedIn()) return;
    // A request is on its way: let it finish, then lock.
    if (modalStore.loadingScreen) wait(LOOK_AGAIN);
    else endSession();
  }, time);
}
