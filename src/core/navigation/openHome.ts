import { isSignedIn } from '../isSignedIn';
import { RouteConstants } from './RouteConstants';
import { RouterDirector } from './RouterDirector';

/** The home of whoever is here, a borrower or a guest. */
export const openHome = (): void =>
  RouterDirector(isSignedIn() ? RouteConstants.DASHBOARD_BORROWER : RouteConstants.DASHBOARD_BORROWER_NO_LOGIN);
