import { tellNatively } from '../../core/dialogs';
import { NavigationService } from '../../core/navigation/navigationService';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { rememberMoment } from '../../core/visit';

/**
 * Tells that a mail with a link was sent, and leads on. Who reads it late stays on the page to which that link led, and
 * the form below it, which has done its part, goes.
 */
export function tellMailSent(title: string, message: string, next: 'USERS_PAGE' | 'DASHBOARD_BORROWER'): void {
  const { isElsewhere } = rememberMoment();
  const form = NavigationService.getScenewithIndex(0);
  void tellNatively(title, message, () => {
    if (!isElsewhere()) RouterDirector(next);
    else if (form) NavigationService.remove(form.key);
  });
}
