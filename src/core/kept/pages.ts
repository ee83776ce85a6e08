import { NavigationService, type RouteParams } from '../navigation/navigationService';
import { PagePop } from '../navigation/RouterDirector';
import type { RouteName } from '../navigation/screens';
import { takeTurn } from '../navigation/turn';

export const PagePop2 = PagePop;

export function PagePopTo(key: string): void {
  takeTurn();
  NavigationService.pop(key);
}

/** Opens each on top of the one before: here no screen lies within another. */
export function navigateDeep(path: { routeName: RouteName; params?: RouteParams }[]): void {
  for (const { routeName, params } of path) NavigationService.navigate(routeName, params);
}
