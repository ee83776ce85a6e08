import { when } from 'mobx';
import { settings } from '../../core/settings';
import { forget, keep, read } from '../../core/storage';
import { loginStore } from '../../core/stores/loginStore';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { postAPI_SITBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { appPlatform } from '../../platform/device/appPlatform';
import { device } from '../../platform/device/device';

const CHANGED = 'pushTokenChanged';

/** The server knows this device, and checks its PINs, by the push token: remember that it has to learn a new one. */
export const rememberChangedToken = () => keep(CHANGED, 'yes');

/** Makes this device, which the server knows, the one that holds the account. */
export const activateDeviceAPI = async () =>
  postAPI_SITBackground(Endpoints.DEVICE_ACTIVE, {
    fields: {
      phoneNumber: loginStore.telephone,
      udid: await device.id(),
      token: notificationStore.FCMtoken,
      os: appPlatform() === 'android' ? 'ANDROID' : 'IOS',
    },
  });

/** Tells the server about a push token that changed while an account is stored on this device. */
export async function rebindChangedDevice(): Promise<void> {
  if (!loginStore.telephone || !(await read(CHANGED))) return;
  const answer = await activateDeviceAPI();
  if (answer.kind === 'answer') await forget(CHANGED);
}

/** On a line that breaks, until the server has heard it. */
const TRIES = 4;

/**
 * Tells the server that an account has left this phone: its session there ends, and its messages stay away. Without a
 * connection that waits for the next one, as long as the app runs: nothing of the person may be stored for it.
 */
export async function deactivateDevice(phoneNumber: string, tries = TRIES): Promise<void> {
  const fields = { phoneNumber, token: notificationStore.FCMtoken };
  const answer = await postAPI_SITBackground(Endpoints.DEVICE_INACTIVE, { fields });
  if (answer.kind === 'answer') return;
  const isOffline = answer.reason === 'offline';
  if (isOffline) await when(() => netInfoStore.isOnline);
  else await new Promise(resolve => setTimeout(resolve, settings.retryDelay));
  const left = isOffline ? tries : tries - 1;
  // He may have come back meanwhile.
  if (left > 0 && loginStore.telephone !== phoneNumber) await deactivateDevice(phoneNumber, left);
}
