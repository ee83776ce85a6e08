import { NavigationService } from '../core/navigation/navigationService';
import { openHome } from '../core/navigation/openHome';
import { PagePop } from '../core/navigation/RouterDirector';

/** Leaves the page: back, or home when nothing lies below it. */
export function leavePage(): void {
  if (NavigationService.scenes().length > 1) PagePop();
  else openHome();
}
