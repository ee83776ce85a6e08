import { tellNatively } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { rememberMoment } from '../../core/visit';

/** Tells that a mail with a link was sent, and leads on, unless he reads it late: above the page to which that link led. */
export function tellMailSent(title: string, message: string, next: 'USERS_PAGE' | 'DASHBOARD_BORROWER'): void {
  const { isElsewhere } = rememberMoment();
  void tellNatively(title, message, () => {
    if (!isElsewhere()) RouterDirector(next);
  });
}
