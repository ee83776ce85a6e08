import { isSignedIn } from '../../core/isSignedIn';
import { joinUnderway } from '../../core/joinUnderway';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { whileLoading } from '../../core/overlays/whileLoading';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { loginStore } from '../../core/stores/loginStore';
import { t } from '../../i18n/t';
import { renewSession } from './sessionChecking';

/** `refused` has been told to the borrower; `noAnswer` has not. */
export type SessionOutcome = 'open' | 'refused' | 'noAnswer';

const hasSession = () => isSignedIn() && loginStore.session !== null;

async function renew(): Promise<SessionOutcome> {
  if (!(await renewSession())) return 'refused';
  if (!hasSession()) return 'noAnswer';
  borrowerGlobalStore.checkSession = true;
  return 'open';
}

/** Opens the server session anew, once for all who ask at the same time. */
export const openServerSession = joinUnderway(renew);

let held: (() => void) | undefined;

/**
 * Runs the action at once while there is a server session. Otherwise holds it under the loading screen, opens a
 * session, and runs it then, or says why not. A later tap takes the place of the held one.
 */
export async function setSessionAction(action: () => void): Promise<void> {
  if (hasSession()) {
    action();
    return;
  }
  held = action;
  const outcome = await whileLoading(openServerSession());
  if (held !== action) return;
  held = undefined;
  if (outcome === 'open') action();
  else if (outcome === 'noAnswer') CustomAlert(t('INFO_GLOBAL_NOT_CONNECTED'));
}
