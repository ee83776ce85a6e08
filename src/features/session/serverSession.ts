import { asNewest } from '../../core/asNewest';
import { shaGenerator } from '../../core/cryptoHelpers';
import { tell } from '../../core/dialogs';
import { joinUnderway } from '../../core/joinUnderway';
import { whileLoading } from '../../core/overlays/whileLoading';
import { loginStore } from '../../core/stores/loginStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { isUnlocked, statusUserStore } from '../../core/stores/statusUserStore';
import { rememberVisit } from '../../core/visit';
import { t } from '../../i18n/t';
import { isSuccess, type NoAnswerReason, none } from '../../network/answer';
import { postAPIBackground } from '../../network/clients';
import { errorConnectionMessage, noTokenMessage } from '../../network/connectionMessages';
import { Endpoints } from '../../network/endpoints';
import { operatingSystem } from '../../network/operatingSystem';
import { asFilled, asNumber, recordOf } from '../../network/readAnswer';
import { rememberClock, serverTime } from '../../network/serverClock';
import { appPlatform } from '../../platform/device/appPlatform';
import { isInForeground } from '../../platform/device/appState';
import { device } from '../../platform/device/device';
import { adoptToken, isTokenOutdated, tellNewestToken } from '../push/tokenInUse';
import { rewriteSessionFile } from './sessionFile';
import { sessionCheck } from './sessionTimer';
import { signOut } from './signOut';

/** Proves who asks: a hash of the phone number, the device (an iPhone's is its push token) and the time to the minute. */
async function sessionProof(telephone: string | null, token: string): Promise<string> {
  const holder = appPlatform() === 'android' ? await device.id() : token;
  const now = new Date(serverTime()).toISOString();
  return shaGenerator(`${telephone}${holder}${now.slice(11, 13)}${now.slice(14, 16)}`);
}

const USUAL = 15 * 60;
const LONGEST = 24 * 60 * 60;
const SHORTEST = 5;

/** Milliseconds until the app locks. A missing or absurd time must neither leave it open nor lock it at once. */
function lockAfter(sessionTime: unknown): number {
  const seconds = asNumber(sessionTime) ?? USUAL;
  return (seconds >= SHORTEST && seconds <= LONGEST ? seconds : USUAL) * 1000;
}

const readSession = recordOf({
  data: asFilled,
  sessionTime: lockAfter,
  maxIdleTime: sent => (asNumber(sent) ?? 0) * 1000,
});

/**
 * `open`: things go on, also when the server has answered and gives no session. `refused` has been told to the borrower,
 * `noAnswer` has not.
 */
type SessionOutcome = 'open' | 'refused' | 'noAnswer';

async function ask(isSameVisit: () => boolean, token = notificationStore.FCMtoken) {
  const data = await sessionProof(loginStore.telephone, token);
  if (!isSameVisit()) return none('withheld');
  // From here on the other requests wait for the answer.
  loginStore.session = null;
  return postAPIBackground(Endpoints.SESSION, {
    fields: { operatingSystem: operatingSystem(), data },
    reads: readSession,
  });
}

const isAnswered = (reason: NoAnswerReason) => reason === 'sessionEnded' || reason === 'unreadable';

async function open(): Promise<SessionOutcome> {
  const isSameVisit = rememberVisit();
  if (appPlatform() === 'ios' && !notificationStore.FCMtoken) {
    noTokenMessage();
    return 'refused';
  }
  const wasWrong = rememberClock();
  let answer = await ask(isSameVisit);
  // The proof was of another time.
  if (!isSuccess(answer) && wasWrong()) answer = await ask(isSameVisit);
  // The server may have an iPhone's newest token already, though its answer got lost.
  const isRefused = answer.kind === 'answer' && answer.status === 'FAILED';
  if (isRefused && appPlatform() === 'ios' && isTokenOutdated()) {
    const { newestToken } = notificationStore;
    answer = await ask(isSameVisit, newestToken);
    if (isSuccess(answer)) await adoptToken(newestToken);
  }
  if (!isSameVisit()) return 'refused';
  if (answer.kind === 'none') return isAnswered(answer.reason) ? 'open' : 'noAnswer';
  if (isSuccess(answer)) {
    Object.assign(loginStore, {
      session: answer.value.data,
      sessionTimeInMilliseconds: answer.value.sessionTime,
      idleTimeInMilliseconds: answer.value.maxIdleTime,
    });
    // In his pocket the phone goes on telling of the connection, and what that renews would keep the account open.
    if (isInForeground() || !isUnlocked()) {
      loginStore.lastLoginDate = Date.now();
      sessionCheck();
    }
  } else if (answer.status === 'FAILED' && statusUserStore.lock === 'locked') {
    tell(t('INFO_GLOBAL_LOGIN_ON_OTHER_DEVICES'), signOut, { mustBeSeen: true });
  } else {
    errorConnectionMessage(answer.message);
  }
  await rewriteSessionFile();
  return isSuccess(answer) ? 'open' : 'refused';
}

/**
 * Opens the server session anew, once for all who ask at the same time. At the lock it then tells a new push token: not
 * before, as that takes the account over from another phone.
 */
export const sessionChecking = joinUnderway(async (): Promise<SessionOutcome> => {
  const isSameVisit = rememberVisit();
  const outcome = await open();
  if (loginStore.session === null || isUnlocked() || !isTokenOutdated()) return outcome;
  const isTold = await tellNewestToken();
  if (!isSameVisit()) return 'refused';
  // The server may end a session when it binds the phone.
  return isTold ? open() : 'noAnswer';
});

/** The same for what the borrower is doing just now: whether it goes on; otherwise he has been told why not. */
export async function renewSession(): Promise<boolean> {
  const outcome = await sessionChecking();
  if (outcome === 'noAnswer') errorConnectionMessage();
  return outcome === 'open';
}

/**
 * Whether there is a server session; without one a new one is opened under the loading screen. Of several taps that
 * wait for it only the last one goes on.
 */
export async function checkSession(): Promise<boolean> {
  const isNewest = asNewest(checkSession);
  return (loginStore.session !== null || (await whileLoading(renewSession(), 'loading_account'))) && isNewest();
}
