import { tell } from '../../core/dialogs';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { loginStore } from '../../core/stores/loginStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { deviceBound, deviceIntroduced } from '../../core/stores/statusUserStore';
import { rememberVisit } from '../../core/visit';
import type { Answer } from '../../network/answer';
import { postAPI_SITBackground, postAPIBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { appPlatform } from '../../platform/device/appPlatform';
import { device } from '../../platform/device/device';
import { rewriteSessionFile } from '../session/sessionFile';
import { activateDeviceAPI } from './deviceBinding';

const LONGEST = 128;
/** The server takes 128 characters; what is longer is cut a little shorter than that. */
export const cutForBinding = (text: string) => (text.length > LONGEST ? text.slice(0, LONGEST - 2) : text);

const deviceCheckingAPI = async () =>
  postAPI_SITBackground(Endpoints.DEVICE_CHECKING, {
    fields: {
      phoneNumber: loginStore.telephone,
      udid: await device.id(),
      accountStatus: 'BORROWER',
      token: notificationStore.FCMtoken,
      appsFlyerID: informationStoreBorrower.appsFlyerUID,
      adsID: informationStoreBorrower.advertisingId,
    },
  });

async function insertDeviceAPI(): Promise<Answer> {
  const { brand, deviceId, model } = device.info();
  return postAPI_SITBackground(Endpoints.DEVICE_INSERT, {
    fields: {
      phoneNumber: loginStore.telephone,
      accountStatus: loginStore.userType === 'L' ? 'LENDER' : 'BORROWER',
      udid: await device.id(),
      manufacture: borrowerGlobalStore.tempManufacturer,
      brand,
      product: cutForBinding(`${borrowerGlobalStore.tempGetDeviceName}/${deviceId}`),
      model: cutForBinding(model),
      os: appPlatform() === 'ios' ? 'IOS' : 'ANDROID',
      token: notificationStore.FCMtoken,
      appsFlyerID: informationStoreBorrower.appsFlyerUID,
      adsID: informationStoreBorrower.advertisingId,
    },
  });
}

/** Tells the borrower's other devices about the new one. */
async function pushNotifLogin(): Promise<void> {
  const answer = await postAPIBackground(Endpoints.PUSH_NOTIF_LOGIN);
  if (answer.kind === 'answer' && answer.status && answer.status !== 'SUCCESS') tell(answer.message);
}

async function bind(): Promise<Answer> {
  const known = await deviceCheckingAPI();
  if (known.kind === 'none') return known;
  if (known.status === 'EXISTS') return activateDeviceAPI();
  void pushNotifLogin();
  return insertDeviceAPI();
}

/**
 * Binds this device to the account, so that push messages reach it: at the first home after a sign-in, and again at
 * each later one until the server has answered. Meanwhile one-device checks let everything pass.
 */
export async function bindDevice(): Promise<void> {
  const isSameVisit = rememberVisit();
  let { isBound } = loginStore;
  try {
    if (isBound) return;
    deviceIntroduced();
    isBound = (await bind()).kind === 'answer';
  } finally {
    if (isSameVisit()) deviceBound(isBound);
  }
  if (isBound && isSameVisit()) await rewriteSessionFile();
}
