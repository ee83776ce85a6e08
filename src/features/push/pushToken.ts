import { tell } from '../../core/dialogs';
import { keep, read } from '../../core/storage';
import { notificationStore } from '../../core/stores/notificationStore';
import { push } from '../../platform/push/push';
import { restoreTokens, takeToken } from './tokenInUse';

// Other teams know `checkAgain`, `requestFCMPermission` and `refreshToken` by these names, which say little of what they do.

const ASKED = 'hasPermissionNotif';

/** Asks the push service, and keeps what it gives. */
export async function getFCMToken(): Promise<string | undefined> {
  try {
    const token = await push.token();
    await takeToken(token);
    return token;
  } catch {
    return undefined;
  }
}

/** Without any token, says once what may help. */
export async function checkAgain(): Promise<void> {
  if (notificationStore.FCMtoken !== '' || (await read(ASKED)) === 'has') return;
  tell('Izinkan permisi notifikasi untuk dapat menggunakan aplikasi Kelvora', async () => {
    await keep(ASKED, 'has');
    await push.askPermission();
    await requestAndSaveToken();
  });
}

/**
 * Gets the push token, which enciphers passwords and PINs; it needs no permission of the borrower. Only a phone that has
 * none yet waits for the push service. When that gives none, it says once what may help.
 */
export async function requestAndSaveToken(): Promise<void> {
  if (!(await restoreTokens())) return;
  const asked = getFCMToken().then(token => (token === undefined ? checkAgain() : undefined));
  if (notificationStore.FCMtoken === '') await asked;
}

/** Before anything that travels under it: a slow push service may have kept the app's start without one. */
export async function ensureToken(): Promise<void> {
  if (!notificationStore.FCMtoken) await requestAndSaveToken();
}

/** Whether messages may be shown. */
export const requestFCMPermission = () => push.hasPermission();

/** Asks once whether messages may be shown; later the phone's settings decide. */
export async function requestNotifPermission(): Promise<void> {
  if ((await read(ASKED)) === 'has') return;
  await keep(ASKED, 'has');
  if (!(await requestFCMPermission())) await push.askPermission();
}

/** Keeps the token current while the app runs. */
export const refreshToken = () => push.onToken(token => void takeToken(token));
