import { NavigationService } from '../navigation/navigationService';
import { PagePop } from '../navigation/RouterDirector';
import { takeTurn } from '../navigation/turn';

export const PagePop2 = PagePop;

export function PagePopTo(key: string): void {
  takeTurn();
  NavigationService.pop(key);
}
