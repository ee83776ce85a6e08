import { AsyncStoreGetItemSilent, AsyncStoreRemoveItemSilent, AsyncStoreSetItemSilent } from '../../core/asyncStore';
import { loginStore } from '../../core/stores/loginStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { postAPI_SITBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { appPlatform } from '../../platform/appPlatform';
import { device } from '../../platform/device';

const CHANGED = 'pushTokenChanged';

/** The server knows this device, and checks its PINs, by the push token: remember that it has to learn a new one. */
export const rememberChangedToken = () => AsyncStoreSetItemSilent(CHANGED, 'yes');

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
  if (!loginStore.telephone || !(await AsyncStoreGetItemSilent(CHANGED))) return;
  const answer = await activateDeviceAPI();
  if (answer.kind === 'answer') await AsyncStoreRemoveItemSilent(CHANGED);
}
