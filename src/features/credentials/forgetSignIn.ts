import { signedOut } from '../../core/stores/statusUserStore';
import { stopSessionTimer } from '../session/sessionTimer';

/** Nobody is signed in any more. An account stored on this device stays there, behind its PIN. */
export function forgetSignIn(): void {
  stopSessionTimer();
  signedOut();
}
