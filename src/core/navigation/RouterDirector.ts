import { when } from 'mobx';
import { afterThisFrame } from '../../platform/drawing/afterNextFrame';
import { isSignedIn } from '../isSignedIn';
import { isUnlocked } from '../stores/statusUserStore';
import { rememberVisit } from '../visit';
import { takeCheck } from './deviceCheck';
import { gates } from './gates';
import { NavigationService, type RouteParams } from './navigationService';
import type { ParamsOf } from './ScreenParams';
import { type Destination, type RouteName, screens } from './screens';
import { showWaiting, takeTurn } from './turn';

/** These always start a fresh stack, with nothing below them to go back to. */
const FRESH_STACK: ReadonlySet<RouteName> = new Set<RouteName>([
  'DashboardBorrower',
  'DashboardBorrowerNoLogin',
  'usersPage',
  'PaymentHistory',
]);

function move(to: Destination, params?: RouteParams): void {
  const route = screens[to]?.screen;
  if (!route) return;
  if (FRESH_STACK.has(route)) NavigationService.reset(route, params);
  else if (route === 'CameraV2Preview') NavigationService.push(route, params);
  else NavigationService.navigate(route, params);
}

function prepare(to: Destination, params?: RouteParams): () => void {
  const route = screens[to]?.screen;
  return !route || FRESH_STACK.has(route) ? () => {} : NavigationService.prepare(route, params);
}

/**
 * Opens a screen with what ScreenParams asks for it, after the session's time and the single login were checked. When
 * another move, a step back or a sign-out comes first, it stays closed.
 */
export function RouterDirector<D extends Destination>(to: D, ...[params]: ParamsOf<D>): void {
  const isHeld = takeCheck();
  const isNewest = takeTurn();
  if (!gates.checkOfflineSession()) return;
  const go = (isAllowed: boolean) => {
    if (!isNewest()) return;
    takeTurn();
    if (isAllowed) move(to, params);
  };
  if (typeof isHeld === 'boolean') {
    go(isHeld);
    return;
  }
  showWaiting();
  let forget = () => {};
  // Behind the frame that shows that the tap was heard.
  void afterThisFrame().then(() => {
    if (isNewest()) forget = prepare(to, params);
  });
  void isHeld.then(isAllowed => {
    go(isAllowed);
    forget();
  });
}

/**
 * Opens the page that tells what became of a submit. It doesn't wait for the single-login check: the submit has just
 * passed one, and whoever still sees the form could send it again. In a locked app it opens after the PIN.
 */
export function openOutcome<D extends Destination>(to: D, ...[params]: ParamsOf<D>): void {
  const isOurs = rememberVisit();
  const open = () => {
    if (isOurs()) move(to, params);
  };
  if (gates.checkOfflineSession() && (isUnlocked() || !isSignedIn())) open();
  else void when(isUnlocked).then(open);
}

const CHECK_AFTER_BACK = 1000;

/** Goes back one screen. Some callers pass an argument, as they would to a back action of their own; it isn't used. */
export function PagePop(_params?: unknown): void {
  takeTurn();
  setTimeout(() => void gates.isHeldHere(), CHECK_AFTER_BACK);
  // Before the function returns: later it could take away a screen that the caller has opened in the next line.
  NavigationService.pop();
}
export const PageRefresh = PagePop;

export const OpenDrawer = () => NavigationService.openDrawer();
export const CloseDrawer = () => NavigationService.closeDrawer();
export const GetCurrentScene = () => NavigationService.currentScene();
