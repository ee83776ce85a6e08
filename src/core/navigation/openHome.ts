import { isSignedIn } from '../isSignedIn';
import { RouterDirector } from './RouterDirector';

/** The home of whoever is here, a borrower or a guest. */
export const openHome = (): void => RouterDirector(isSignedIn() ? 'DASHBOARD_BORROWER' : 'DASHBOARD_BORROWER_NO_LOGIN');
