import { when } from 'mobx';
import { settings } from '../../core/settings';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { loginStore } from '../../core/stores/loginStore';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { notificationStore } from '../../core/stores/notificationStore';
import type { Answer } from '../../network/answer';
import { postAPI_SITBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { platformName } from '../../network/operatingSystem';
import { device } from '../../platform/device/device';

const LONGEST = 128;
/** The server takes 128 characters; what is longer is cut a little shorter than that. */
export const cutForBinding = (text: string) => (text.length > LONGEST ? text.slice(0, LONGEST - 2) : text);

/** Whether one of the requests below is done: the server has answered, in whatever form. No status of it is agreed. */
export const isDone = (answer: Answer) => answer.kind === 'answer' || answer.reason === 'unreadable';
export const says = (answer: Answer, status: string) => answer.kind === 'answer' && answer.status === status;

export const deviceCheckingAPI = async () =>
  postAPI_SITBackground(Endpoints.DEVICE_CHECKING, {
    fields: {
      phoneNumber: loginStore.telephone,
      udid: await device.id(),
      accountStatus: 'BORROWER',
      token: notificationStore.FCMtoken,
      appsFlyerID: informationStoreBorrower.appsFlyerUID,
      adsID: informationStoreBorrower.advertisingId,
    },
    // The home waits for it.
    timeLimit: 8_000,
  });

export async function insertDeviceAPI(): Promise<Answer> {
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
      os: platformName(),
      token: notificationStore.FCMtoken,
      appsFlyerID: informationStoreBorrower.appsFlyerUID,
      adsID: informationStoreBorrower.advertisingId,
    },
  });
}

/** Makes this device, which the server knows, the one that holds the account, and reaches it by this token. */
export const activateDeviceAPI = async (token = notificationStore.FCMtoken) =>
  postAPI_SITBackground(Endpoints.DEVICE_ACTIVE, {
    fields: { phoneNumber: loginStore.telephone, udid: await device.id(), token, os: platformName() },
  });

/** On a line that breaks, until the server has heard it. */
const TRIES = 4;

/**
 * Tells the server that an account has left this phone: its session there ends, and its messages stay away. Without a
 * connection that waits for the next one, as long as the app runs: nothing of the person may be stored for it.
 */
export async function deactivateDevice(phoneNumber: string, token: string, tries = TRIES): Promise<void> {
  const answer = await postAPI_SITBackground(Endpoints.DEVICE_INACTIVE, { fields: { phoneNumber, token } });
  if (isDone(answer)) return;
  const isOffline = answer.kind === 'none' && answer.reason === 'offline';
  if (isOffline) await when(() => netInfoStore.isOnline);
  else await new Promise(resolve => setTimeout(resolve, settings.retryDelay));
  const left = isOffline ? tries : tries - 1;
  // He may have come back meanwhile.
  if (left > 0 && loginStore.telephone !== phoneNumber) await deactivateDevice(phoneNumber, token, left);
}
