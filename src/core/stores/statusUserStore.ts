import { createPersonalStore, resetStore } from '../createStore';
import { isSignedIn } from '../isSignedIn';
import { loginStore } from './loginStore';

type Status = {
  /**
   * `locked`: nothing of an account may be seen; also while nobody is signed in.
   * `newPin`: as locked, for a borrower who has yet to make his first PIN.
   * `open`: a PIN was accepted, or made.
   */
  lock: 'locked' | 'newPin' | 'open';
  /**
   * `unknown`: the server hasn't heard which phone this is, so it isn't asked whether the account is still here.
   * `new`: it has. The first check of a run takes seconds, and only what files or pays waits for it.
   * `held`: the server has been asked. `lost`: another phone has the account; there is no way on but the sign-out.
   */
  device: 'unknown' | 'new' | 'held' | 'lost';
};

const status = createPersonalStore<Status>(() => ({ lock: 'locked', device: 'unknown' }));

/** Whether the account may be seen, and whether it is still this phone's. Only the transitions below change it. */
export const statusUserStore: Readonly<Status> = {
  get lock() {
    return status.lock;
  },
  get device() {
    return status.device;
  },
};

export const isUnlocked = () => status.lock === 'open';

/** The start, the end of a session and both ways of signing out: from here on only a PIN leads back. */
export function locked(): void {
  status.lock = 'locked';
}

/** The server says whether the account at the lock has a PIN. */
export function pinFound(): void {
  Object.assign(loginStore, { hasPin: true });
}
export function pinMissing(): void {
  if (!isSignedIn() || isUnlocked()) return;
  status.lock = 'newPin';
  Object.assign(loginStore, { hasPin: false });
}

/** He has asked for another, and may have none until he sets it. */
export function pinForgotten(): void {
  Object.assign(loginStore, { hasPin: null });
}

/** The server accepted a PIN or took a new one. An answer that comes after the sign-out opens nothing. */
export function pinAccepted(): void {
  if (!isSignedIn()) return;
  status.lock = 'open';
  // The server may give none; then the time until the next lock begins here.
  if (loginStore.session === null) loginStore.lastLoginDate = Date.now();
  // The server has heard of this phone in an earlier run.
  if (loginStore.isBound && status.device === 'unknown') status.device = 'new';
  pinFound();
}

/** The server is being told which phone this is. */
export function deviceIntroduced(): void {
  if (status.device !== 'lost') status.device = 'unknown';
}

/** That has ended; `isBound`: the server has answered, and needs no second telling. */
export function deviceBound(isBound: boolean): void {
  Object.assign(loginStore, { isBound });
  if (status.device === 'unknown') status.device = 'new';
}

/** The server was asked whether this phone still has the account, and didn't say no. */
export function deviceConfirmed(): void {
  if (status.device === 'new') status.device = 'held';
}

/** The server said no. */
export function deviceLost(): void {
  status.device = 'lost';
}

/** Nobody is signed in any more. What the phone keeps of the account stays, behind its PIN. */
export function signedOut(): void {
  resetStore(status);
  resetStore(loginStore);
}
