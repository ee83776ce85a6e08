import { isSignedIn } from '../isSignedIn';
import { isUnlocked } from '../stores/statusUserStore';
import { type RouteName, routes } from './screens';

/** Whether a screen may be seen now: while the app is locked, only those that hold nothing of the person. */
export function mayShow(name: RouteName): boolean {
  const { open } = routes[name];
  return isUnlocked() || open === true || (open === 'guests' && !isSignedIn());
}
