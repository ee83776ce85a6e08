import { tell } from '../../core/dialogs';
import { keep, read } from '../../core/storage';
import { notificationStore } from '../../core/stores/notificationStore';
import { push } from '../../platform/push/push';
import { restoreTokens, takeToken } from './tokenInUse';

const ASKED = 'hasPermissionNotif';

async function askForToken(): Promise<void> {
  try {
    await takeToken(await push.token());
  } catch {
    if (notificationStore.FCMtoken !== '' || (await read(ASKED)) === 'has') return;
    tell('Izinkan permisi notifikasi untuk dapat menggunakan aplikasi Kelvora', async () => {
      await keep(ASKED, 'has');
      await push.askPermission();
      await requestAndSaveToken();
    });
  }
}

/**
 * Gets the push token, which enciphers passwords and PINs; it needs no permission of the borrower. Only a phone that has
 * none yet waits for the push service. When that gives none, it says once what may help.
 */
export async function requestAndSaveToken(): Promise<void> {
  await restoreTokens();
  const asked = askForToken();
  if (notificationStore.FCMtoken === '') await asked;
}

/** Asks once whether messages may be shown; later the phone's settings decide. */
export async function requestNotifPermission(): Promise<void> {
  if ((await read(ASKED)) === 'has') return;
  await keep(ASKED, 'has');
  if (!(await push.hasPermission())) await push.askPermission();
}

/** Keeps the token current while the app runs. */
export const followToken = () => push.onToken(token => void takeToken(token));
