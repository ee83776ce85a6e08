import { shaGenerator } from '../../core/cryptoHelpers';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { loginStore } from '../../core/stores/loginStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { rememberVisit } from '../../core/visit';
import { t } from '../../i18n/t';
import type { RealAnswer } from '../../network/answer';
import { postAPIBackground } from '../../network/clients';
import { errorConnectionMessage } from '../../network/connectionMessages';
import { Endpoints } from '../../network/endpoints';
import { asNumber, asText } from '../../network/readAnswer';
import { appPlatform } from '../../platform/appPlatform';
import { device } from '../../platform/device';
import { rewriteSessionFile } from './sessionFile';
import { sessionCheck } from './sessionTimer';
import { signOut } from './signOut';

/** Proves who asks: a hash of the phone number, the device and the time to the minute. */
async function sessionProof(telephone: string | null): Promise<string> {
  const holder = appPlatform() === 'android' ? await device.id() : notificationStore.FCMtoken;
  const now = new Date().toISOString();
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

function openSession({ callback }: RealAnswer): void {
  loginStore.session = asText(callback.data) || null;
  loginStore.sessionTimeInMilliseconds = lockAfter(callback.sessionTime);
  loginStore.idleTimeInMilliseconds = (asNumber(callback.maxIdleTime) ?? 0) * 1000;
  loginStore.lastLoginDate = Date.now();
  loginStore.inSessionEnd = false;
}

/** Opens the server session anew, then runs the action. Without an answer it runs all the same. */
export async function sessionChecking(action?: () => void): Promise<void> {
  const { telephone } = loginStore;
  const isSameVisit = rememberVisit();
  const data = await sessionProof(telephone);
  if (!isSameVisit()) return;
  // From here on the other requests wait for the answer.
  loginStore.session = null;
  const answer = await postAPIBackground(Endpoints.SESSION, {
    fields: { operatingSystem: appPlatform() === 'android' ? 'A' : 'I', data },
  });
  if (!isSameVisit()) return;
  if (answer.kind === 'none') {
    action?.();
    return;
  }
  if (answer.status === 'SUCCESS') {
    openSession(answer);
    action?.();
    sessionCheck();
  } else if (answer.status === 'FAILED' && loginStore.onIdle) {
    CustomAlert(t('INFO_GLOBAL_LOGIN_ON_OTHER_DEVICES'), signOut, { declineAble: false });
  } else {
    errorConnectionMessage(answer.message);
  }
  await rewriteSessionFile();
}

/** Opens the server session anew; false when the server refused it, which the borrower has been told. */
export async function renewSession(): Promise<boolean> {
  let mayGoOn = false;
  await sessionChecking(() => {
    mayGoOn = true;
  });
  return mayGoOn;
}
