import { isSignedIn } from '../../core/isSignedIn';
import { NavigationService } from '../../core/navigation/navigationService';
import { endSession, sessionHasRunOut } from './sessionTimer';

/** Runs the action while the session lasts. Otherwise, or when the server said so (`force`), locks the app and drops it. */
export function checkOfflineSession(action: () => void, force = false): void {
  if (!force && !sessionHasRunOut()) action();
  else if (isSignedIn()) endSession();
  else NavigationService.reset('usersPage');
}
