import { cleanPhotoStore } from '../../../core/cleanPhotoStore';
import { tellNatively } from '../../../core/dialogs';
import { joinUnderway } from '../../../core/joinUnderway';
import { gates } from '../../../core/navigation/gates';
import { sentCount } from '../../../core/sentCount';
import { informationStoreBorrower } from '../../../core/stores/informationStoreBorrower';
import { loginStore } from '../../../core/stores/loginStore';
import { rememberVisit } from '../../../core/visit';
import { restoreProgress } from '../../../features/cashLoan/progress';
import { bindDevice } from '../../../features/push/bindDevice';
import { sessionChecking } from '../../../features/session/serverSession';
import { sessionFileExists, writeSessionFile } from '../../../features/session/sessionFile';
import { signOut } from '../../../features/session/signOut';
import { forgetSignUp } from '../../../features/signUp/keptSignUp';
import { expectNews, miss, standingStore } from '../../../features/standing/standingStore';
import { t } from '../../../i18n/t';
import { appsFlyerGetAppsFlyerUID } from '../../../network/analytics/appsFlyerEvents';
import { isKnownOffline } from '../../../network/connectivity';
import { logPost } from '../../../network/remoteLog';
import { device } from '../../../platform/device/device';
import { functionDashboardAPI } from './functionDashboardAPI';
import { restoreLastKnown } from './lastKnown';
import { markFirstHome } from './markFirstHome';

/** The PIN lock opens a server session just before the home; a second one would say nothing new. */
const FRESH = 15_000;

const hasFreshSession = () => loginStore.session !== null && Math.abs(Date.now() - loginStore.lastLoginDate) < FRESH;

/** Opens a session where needed, and binds the device if the server hasn't heard of it yet. */
async function fileWriter(): Promise<boolean> {
  const isSameVisit = rememberVisit();
  // For the next start.
  if (!(await sessionFileExists())) await writeSessionFile();
  if (!isSameVisit()) return false;
  if (!hasFreshSession() && (await sessionChecking()) !== 'open') return false;
  return bindDevice();
}

/** What the borrower sees when not even the session could be opened. */
function markFailed(): void {
  miss(standingStore.bills);
  miss(standingStore.inProcess);
}

async function load(): Promise<void> {
  const isSameVisit = rememberVisit();
  // Left when the app was closed over them.
  void cleanPhotoStore().catch(() => {});
  const restored = restoreLastKnown();
  if (isKnownOffline()) {
    await restored;
    return;
  }
  expectNews();
  const isOpen = await fileWriter();
  if (!isSameVisit()) return;
  if (!isOpen) {
    markFailed();
    return;
  }
  await restored;
  // The first check of a run begins here, beside the loads; whoever has lost the account is signed out when it ends.
  void gates.isHeldHere('submit');
  await functionDashboardAPI();
}

let joinLoad = joinUnderway(load, sentCount);

/** Opens the session where needed and loads the home; once for all who ask while nothing else is sent. */
export const loadHome = () => joinLoad();

/** After a lost connection or session: what still waits for it is no answer for this one. */
export function reloadHome(): Promise<void> {
  joinLoad = joinUnderway(load, sentCount);
  return joinLoad();
}

/** The steps of every new home. */
export function startHome(): void {
  if (loginStore.telephone === null) {
    void tellNatively(t('LABEL_GLOBAL_INFO'), t('INFO_GLOBAL_LOGIN_AGAIN'), signOut);
    logPost('loginStore telephone not loaded on load component');
    return;
  }
  void device.advertisingId().then(
    ({ id, limited }) => {
      informationStoreBorrower.advertisingId = id;
      informationStoreBorrower.isLimitAdTrackingEnabled = limited;
    },
    () => {},
  );
  void appsFlyerGetAppsFlyerUID();
  void markFirstHome();
  // Whoever was signing up on this phone is somebody else.
  void forgetSignUp();
  void restoreProgress();
  informationStoreBorrower.telephone = loginStore.telephone;
  if (gates.checkOfflineSession()) void loadHome();
}
