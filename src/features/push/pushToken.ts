import { tell } from '../../core/dialogs';
import { keep, read } from '../../core/storage';
import { notificationStore } from '../../core/stores/notificationStore';
import { updateUninstallToken } from '../../network/analytics/appsFlyerEvents';
import { push } from '../../platform/push/push';
import { rebindChangedDevice, rememberChangedToken } from './deviceBinding';

const TOKEN = 'FCMMtoken';
const ASKED = 'hasPermissionNotif';

async function take(token: string): Promise<void> {
  const before = await read(TOKEN);
  notificationStore.FCMtoken = token;
  if (before === token) return;
  await keep(TOKEN, token);
  if (!before) return;
  await rememberChangedToken();
  await rebindChangedDevice();
}

/**
 * Gets the push token, which enciphers passwords and PINs; it needs no permission of the borrower.
 * When the push service gives none, it says once what may help.
 */
export async function requestAndSaveToken(): Promise<void> {
  try {
    await take(await push.token());
    updateUninstallToken();
  } catch {
    if (notificationStore.FCMtoken !== '' || (await read(ASKED)) === 'has') return;
    tell('Izinkan permisi notifikasi untuk dapat menggunakan aplikasi Kelvora', async () => {
      await keep(ASKED, 'has');
      await push.askPermission();
      await requestAndSaveToken();
    });
  }
}

/** Asks once whether messages may be shown; later the phone's settings decide. */
export async function requestNotifPermission(): Promise<void> {
  if ((await read(ASKED)) === 'has') return;
  await keep(ASKED, 'has');
  if (!(await push.hasPermission())) await push.askPermission();
}

/** Keeps the token current while the app runs. */
export const followToken = () => push.onToken(token => void take(token));
