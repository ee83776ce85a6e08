import { sessionLasts } from './sessionTimer';

/** Runs the action while the session lasts. Otherwise the app locks and drops it. */
export function checkOfflineSession(action: () => void): void {
  if (sessionLasts()) action();
}
