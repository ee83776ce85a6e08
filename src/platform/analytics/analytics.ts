import { getAPNSToken, getMessaging } from '@react-native-firebase/messaging';
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import appsFlyer from 'react-native-appsflyer';
import type { Attribution, Marketing } from '../abilities';
import { appPlatform } from '../device/appPlatform';
import { ask } from '../device/appState';
import { timeLimit } from '../timeLimit';

const TRACKING_ANSWER_SECONDS = 10;
const SERVICE_TIME = 15_000;

/** Analytics must never disturb the app: a refusal becomes `false`. */
const accepted = (call: () => Promise<unknown>): Promise<boolean> =>
  timeLimit(Promise.resolve().then(call), SERVICE_TIME, 'attribution').then(
    () => true,
    () => false,
  );

export const attribution: Attribution = {
  start: ({ developerKey, iosAppId }) => {
    // The service waits for this answer, so nobody else has to.
    ask(requestTrackingPermissionsAsync).catch(() => {});
    return accepted(() =>
      appsFlyer.initSdk({
        devKey: developerKey,
        appId: iosAppId,
        isDebug: false,
        timeToWaitForATTUserAuthorization: TRACKING_ANSWER_SECONDS,
      }),
    );
  },
  event: (name, values) => accepted(() => appsFlyer.logEvent(name, values)),
  setCustomerId: id => accepted(async () => appsFlyer.setCustomerUserId(id)),
  setUninstallToken: token =>
    accepted(async () => {
      // An iPhone's uninstall is known by Apple's own token.
      const known = appPlatform() === 'ios' ? await getAPNSToken(getMessaging()) : token;
      if (!known) throw new Error('no token');
      appsFlyer.updateServerUninstallToken(known);
    }),
  deviceId: () =>
    timeLimit(
      new Promise<string>(resolve => appsFlyer.getAppsFlyerUID((error, id) => resolve(error ? '' : id))),
      SERVICE_TIME,
      'attribution id',
    ).catch(() => ''),
  connectDevelopmentServer: () => {},
};

// The service's library doesn't fit today's React Native, so phones tell it nothing.
const refused = () => false;

export const marketing: Marketing = {
  installedOrUpdated: refused,
  event: refused,
  login: refused,
  updateProfile: refused,
  clearIdentity: refused,
};
