import { setGates } from '../../core/navigation/gates';
import { onForeground } from '../../platform/appState';
import { checkOfflineSession } from './checkOfflineSession';
import { openPinLock } from './pinLock';
import { renewSession } from './serverSession';
import { endSession, sessionHasRunOut } from './sessionTimer';
import { signInAgain } from './signInAgain';
import { singleLogin } from './singleLogin';

/** Puts the gates in place. Timers sleep with the phone, so the session's time is compared again when the app returns. */
export function startSession(): void {
  setGates({ checkOfflineSession, singleLogin, lock: openPinLock, renewSession, signInAgain });
  onForeground(() => {
    if (sessionHasRunOut()) endSession();
  });
}
