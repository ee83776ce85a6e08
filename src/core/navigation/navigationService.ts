import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  StackActions,
  type StackNavigationState,
} from '@react-navigation/native';
import { keepProduct, leaveProduct } from '../productInProgress';
import { gates } from './gates';
import { mayShow } from './mayShow';
import { toPlainParams } from './plainParams';
import type { RouteName } from './screens';
import { takeTurn } from './turn';

export type RouteParams = Record<string, unknown>;

type Container = {
  getRootState: () => NavigationState | undefined;
  dispatch: (action: NavigationAction) => void;
};
type Stack = StackNavigationState<ParamListBase>;
type RouteInstance = NavigationState['routes'][number];

let container: Container | null = null;

const rootState = () => container?.getRootState() ?? undefined;

/** Acts on the root stack, never on the drawer inside its top screen. */
function dispatch(action: NavigationAction): void {
  const state = rootState();
  if (state) container?.dispatch({ ...action, target: state.key });
}

function keepRoutes(kept: RouteInstance[]): void {
  const state = rootState();
  if (state) dispatch(CommonActions.reset({ ...state, routes: kept, index: kept.length - 1 } as NavigationState));
}

/** Every road to a screen passes here: while the app is locked, signed-in screens lead to the lock. */
function admits(name: string): boolean {
  if (mayShow(name as RouteName)) return true;
  gates.lock();
  return false;
}

function currentScene(): RouteName | null {
  const state = rootState();
  return (state?.routes[state.index]?.name as RouteName | undefined) ?? null;
}

const mayOpen = (name: RouteName) => rootState() !== undefined && currentScene() !== name && admits(name);

function getScenewithIndex(below: number): RouteInstance | null {
  const state = rootState();
  return state?.routes[state.index - below] ?? null;
}

/** Of each screen on the stack, by its key: what brings the product back with which it was opened. */
const products = new Map<string, () => void>();

function open(action: NavigationAction): void {
  dispatch(action);
  const top = getScenewithIndex(0);
  if (top) products.set(top.key, keepProduct());
}

export const NavigationService = {
  /** Gives what takes it away again. A phone may begin a new window before it has ended the old one: the new one stays. */
  setContainer(next: Container | null): () => void {
    container = next;
    return () => {
      if (container === next) container = null;
    };
  },

  currentScene,
  getScenewithIndex,

  /** The names on the stack, the lowest first. */
  scenes: (): string[] => rootState()?.routes.map(route => route.name) ?? [],

  /** Returns to the route's screen when it is on the stack, otherwise opens a new one on top. */
  navigate(name: RouteName, params?: RouteParams): void {
    takeTurn();
    if (!mayOpen(name)) return;
    const stack = rootState()?.routes ?? [];
    const place = stack.findIndex(route => route.name === name);
    const found = stack[place];
    if (!found) {
      open(StackActions.push(name, toPlainParams(params)));
      return;
    }
    // A count tells the screen that it was opened again, not merely uncovered (see useOpening).
    const earlier = (found.params ?? {}) as RouteParams;
    const openings = Number(earlier.openings ?? 0) + 1;
    keepRoutes([...stack.slice(0, place), { ...found, params: { ...earlier, ...toPlainParams(params), openings } }]);
    products.set(found.key, keepProduct());
  },

  /**
   * Brings a screen's code, and draws it out of sight where that changes nothing (`ahead` in screens.ts), for a move that
   * the server has yet to allow. Gives what takes it away again, unless it was opened meanwhile.
   */
  prepare(name: RouteName, params?: RouteParams): () => void {
    const stack = rootState();
    if (!stack || !mayShow(name) || stack.routes.some(route => route.name === name)) return () => {};
    dispatch(CommonActions.preload(name, toPlainParams(params)));
    return () => {
      const state = rootState() as Stack | undefined;
      const preloadedRoutes = state?.preloadedRoutes.filter(route => route.name !== name);
      if (preloadedRoutes?.length !== state?.preloadedRoutes.length) {
        dispatch(CommonActions.reset({ ...state, preloadedRoutes } as Stack));
      }
    };
  },

  reset(name: RouteName, params?: RouteParams): void {
    takeTurn();
    if (!mayOpen(name)) return;
    products.clear();
    leaveProduct();
    open(CommonActions.reset({ index: 0, routes: [{ name, params: toPlainParams(params) }] }));
  },

  push(name: RouteName, params?: RouteParams): void {
    takeTurn();
    if (admits(name)) open(StackActions.push(name, toPlainParams(params)));
  },

  /** Goes back one screen, or to below the screen with the given key. */
  pop(key?: string): void {
    const stack = rootState()?.routes ?? [];
    const place = key === undefined ? stack.length - 1 : stack.findIndex(route => route.key === key);
    const uncovered = stack[place - 1];
    if (!uncovered || !admits(uncovered.name)) return;
    products.get(uncovered.key)?.();
    keepRoutes(stack.slice(0, place));
  },

  /** Takes a screen away wherever it lies. */
  remove(key: string): void {
    if (getScenewithIndex(0)?.key === key) NavigationService.pop();
    else keepRoutes((rootState()?.routes ?? []).filter(route => route.key !== key));
  },

  replace(name: RouteName, params?: RouteParams): void {
    takeTurn();
    if (mayOpen(name)) open(StackActions.replace(name, toPlainParams(params)));
  },

  openDrawer: () => moveDrawer('OPEN_DRAWER', getScenewithIndex(0)),
  /** Also that of a home below other screens. */
  closeDrawer: () => moveDrawer('CLOSE_DRAWER', rootState()?.routes.find(drawerOf)),
};

function drawerOf(route?: RouteInstance | null): string | undefined {
  return route?.state?.type === 'drawer' ? route.state.key : undefined;
}

function moveDrawer(type: 'OPEN_DRAWER' | 'CLOSE_DRAWER', home?: RouteInstance | null): void {
  const target = drawerOf(home);
  if (target) container?.dispatch({ type, target });
}
