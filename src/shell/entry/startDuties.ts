import { initKeySession } from '../../core/cryptoHelpers';
import { restoreLanguage } from '../../core/restoreLanguage';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { bannersLoaded } from '../../features/banners/refreshLoadBanner';
import { restoreOtpStore } from '../../features/otp/OTPStore';
import { populateProductCode } from '../../features/products/populateProductCode';
import { requestAndSaveToken, requestNotifPermission } from '../../features/push/pushToken';
import { subsToTopic } from '../../features/push/topics';
import {
  getattHTML,
  getDataTKB,
  getLinkPinInfo,
  getprivacyHTML,
  getTNCHTML,
} from '../../features/serverTexts/loadServerTexts';
import { keptSignUp } from '../../features/signUp/keptSignUp';
import { startAttribution } from '../../network/analytics/appsFlyerEvents';
import { netcoreTrackAppInstallUpdateBySmartech } from '../../network/analytics/netcoreEvents';
import { logPost } from '../../network/remoteLog';
import { device } from '../../platform/device/device';
import { timeLimit } from '../../platform/timeLimit';

const LONGEST_WAIT = 5000;

/** Keys, push token and language, which the first requests need. A slow push service doesn't hold the start up for ever. */
export async function prepareStart(): Promise<void> {
  const steps = [initKeySession(), requestAndSaveToken(), restoreLanguage()];
  const results = await timeLimit(Promise.allSettled(steps), LONGEST_WAIT, 'start').catch(() => []);
  for (const result of results) if (result.status === 'rejected') logPost(`err on initKeySession ${result.reason}`);
}

function rememberDevice(): void {
  const { manufacturer, name } = device.info();
  borrowerGlobalStore.tempManufacturer = manufacturer;
  borrowerGlobalStore.tempGetDeviceName = name;
}

/** Each with how its line in the log begins. */
const duties: [run: () => unknown, failure?: string][] = [
  [rememberDevice, 'Error getDeviceInfo '],
  [startAttribution, 'Error initAppsFlyer '],
  [netcoreTrackAppInstallUpdateBySmartech],
  [() => subsToTopic('INFO'), 'Error Notification subs topic INFO'],
  [requestNotifPermission],
  [() => bannersLoaded()],
  [restoreOtpStore],
  [keptSignUp],
  [populateProductCode],
  [getTNCHTML],
  [getattHTML],
  [getprivacyHTML],
  [getLinkPinInfo],
  [getDataTKB],
];

/** What nobody waits for. Each duty fails alone: the borrower goes on, and the log says why. */
export function runStartDuties(): void {
  for (const [duty, failure = 'err on start duty '] of duties) {
    const run = async () => duty();
    run().catch(error => logPost(failure + error));
  }
}
