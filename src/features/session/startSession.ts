import { setGates } from '../../core/navigation/gates';
import { onForeground } from '../../platform/device/appState';
import { goToPIN } from './pinLock';
import { renewSession } from './serverSession';
import { checkOfflineSession, endSession } from './sessionTimer';
import { signInAgain } from './signInAgain';
import { isSigningOut } from './signOut';
import { isHeldHere } from './singleLogin';

/** For a signed-in screen that may not be seen. A sign-out leads on by itself, once nothing of the person is left. */
const lockScreen = () => {
  if (!isSigningOut()) goToPIN();
};

/** Puts the gates in place. Timers sleep with the phone, so the session's time is compared again when the app returns. */
export function startSession(): void {
  setGates({ checkOfflineSession, endSession, isHeldHere, lock: lockScreen, renewSession, signInAgain });
  onForeground(checkOfflineSession);
}
