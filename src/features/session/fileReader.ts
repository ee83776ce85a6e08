import { backInApp } from '../../core/backInApp';
import { tell } from '../../core/dialogs';
import { isSignedIn } from '../../core/isSignedIn';
import { GetCurrentScene, RouterDirector } from '../../core/navigation/RouterDirector';
import { loginStore } from '../../core/stores/loginStore';
import { locked } from '../../core/stores/statusUserStore';
import { t } from '../../i18n/t';
import { logPost } from '../../network/remoteLog';
import { isInForeground } from '../../platform/device/appState';
import { goToPIN } from './pinLock';
import { checkVerificationPIN, hasPin } from './pinVerification';
import { readAccount } from './readAccount';
import { readSessionFile } from './sessionFile';
import { isSigningOut, signOut } from './signOut';

/** Where somebody without a stored account goes on, by the screen he is on. */
function openWithoutAccount(): void {
  const scene = GetCurrentScene();
  if (scene === 'DashboardBorrowerNoLogin') RouterDirector('SIGN_IN');
  else if (scene === 'usersPage') RouterDirector('DASHBOARD_BORROWER_NO_LOGIN');
  else RouterDirector('USERS_PAGE');
}

/** Opens the account stored on this device behind its PIN, or goes on without one. */
export async function fileReader(): Promise<void> {
  // What lies below was left for this: the lock leads home, not back to it.
  locked();
  const wasInFront = isInForeground();
  try {
    const account = await readSessionFile();
    // A message may have woken the closed app for a sign-out, which leads on by itself.
    if (isSigningOut()) return;
    if (!account) {
      // A full storage has not taken the account that is signed in.
      if (isSignedIn()) goToPIN();
      else openWithoutAccount();
      return;
    }
    const known = readAccount(account);
    if (!known) throw new Error('no telephone');
    Object.assign(loginStore, known);
    if (loginStore.userType !== 'B') {
      // Left by an older app: it would be met again at every start.
      tell(t('INFO_GLOBAL_ERROR_OCCURED', { word: 'usertype' }), signOut, { mustBeSeen: true });
      return;
    }
    goToPIN();
    // The other side counts on being asked, though no answer takes this lock away.
    if (hasPin()) void checkVerificationPIN();
  } catch (error) {
    // An iPhone may wake the app before its first unlock, when no file can be read yet.
    if (!wasInFront) {
      if (!isInForeground()) await backInApp();
      return fileReader();
    }
    logPost(`err file reader : ${error}`);
    const forceSignOut = () => {
      void signOut();
      logPost(`(FORCE SIGNOUT) err file reader : ${error}`);
    };
    tell(t('INFO_GLOBAL_ERROR_OCCURED', { word: 'WELCOME' }), forceSignOut, { mustBeSeen: true });
  }
}
