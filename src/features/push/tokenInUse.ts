import { isSignedIn } from '../../core/isSignedIn';
import { keep, read } from '../../core/storage';
import { loginStore } from '../../core/stores/loginStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { rememberVisit } from '../../core/visit';
import { updateUninstallToken } from '../../network/analytics/appsFlyerEvents';
import { asText } from '../../network/readAnswer';
import { isInForeground } from '../../platform/device/appState';
import { sessionFileExists } from '../session/sessionFile';
import { activateDeviceAPI, isDone, says } from './deviceBinding';

/*
 * The server opens PINs, and an iPhone's sessions, with the push token by which it knows this phone. So one stays in use
 * until the server has answered for the next, whatever goes wrong in between:
 *
 * - The push service gives none: the one from the storage serves.
 * - The newest is told at the next PIN, after the session has proven that the account is still here. Without an answer no
 *   PIN is sent, as nobody knows which of the two the server has now; the next PIN tells it again.
 * - An iPhone's session is refused then, if the server has the newest already: it is opened under that one.
 * - The app ends, or the storage is full: the next start finds the newest once more, and tells it again.
 */

const IN_USE = 'FCMMtoken';
const NEWEST = 'newestPushToken';

export async function adoptToken(token: string): Promise<void> {
  notificationStore.FCMtoken = token;
  updateUninstallToken();
  await keep(IN_USE, token);
}

/**
 * Those of the last run. False when they must wait until he is in the app: a message may wake an iPhone's before the first
 * unlock, when nothing can be read.
 */
export async function restoreTokens(): Promise<boolean> {
  const wasInFront = isInForeground();
  const [inUse, newest] = await Promise.all([read(IN_USE), read(NEWEST)]);
  if (inUse === undefined && !wasInFront) return false;
  notificationStore.FCMtoken ||= asText(inUse);
  notificationStore.newestToken ||= asText(newest);
  return true;
}

/** Without an account on this phone the server has nothing to hear. Not while an answer is awaited: it comes under the old. */
export async function adoptNewestForGuest(): Promise<void> {
  const { FCMtoken, newestToken } = notificationStore;
  if (!newestToken || newestToken === FCMtoken) return;
  if (!(isSignedIn() || (await sessionFileExists()))) await adoptToken(newestToken);
}

export async function takeToken(token: string): Promise<void> {
  if (!notificationStore.FCMtoken && !(await restoreTokens())) return;
  if (notificationStore.newestToken !== token) {
    notificationStore.newestToken = token;
    await keep(NEWEST, token);
  }
  if (!notificationStore.FCMtoken) await adoptToken(token);
}

/** A phone that isn't bound yet is known by the token of its sign-in. */
export function isTokenOutdated(): boolean {
  const { FCMtoken, newestToken } = notificationStore;
  return loginStore.isBound && newestToken !== '' && newestToken !== FCMtoken;
}

/** Tells the server the newest token; false when it hasn't answered. */
export async function tellNewestToken(): Promise<boolean> {
  const isSameVisit = rememberVisit();
  const { newestToken } = notificationStore;
  const answer = await activateDeviceAPI(newestToken);
  if (!isDone(answer) || !isSameVisit()) return false;
  // A plain refusal leaves it with the old one.
  if (!says(answer, 'FAILED')) await adoptToken(newestToken);
  return true;
}
