import { resetStore } from '../../core/createStore';
import { lock } from '../../core/lockStore';
import { loginStore } from '../../core/stores/loginStore';
import { stopSessionTimer } from '../session/sessionTimer';

/** Nobody is signed in any more. An account stored on this device stays there, behind its PIN. */
export function forgetSignIn(): void {
  stopSessionTimer();
  lock();
  resetStore(loginStore);
}
