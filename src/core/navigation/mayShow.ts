import { isSignedIn } from '../isSignedIn';
import { lockStore } from '../lockStore';
import { type RouteName, routes } from './routes';

type Rule = { locked: boolean; guests?: true };

/** Whether a screen may be seen now: while the app is locked, only those that hold nothing of the person. */
export function mayShow(name: string): boolean {
  const rule: Rule | undefined = routes[name as RouteName];
  return lockStore.unlocked || !rule?.locked || (rule.guests === true && !isSignedIn());
}
