/*
 * Passes events and identities to AppsFlyer and Smartech and turns their failures into plain
 * results. Attribution calls go through `accepted`, which waits for a promise within a time limit;
 * marketing calls go through `handedOver`, which waits for nothing.
 */
import { getAPNSToken, getMessaging } from '@react-native-firebase/messaging';
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import appsFlyer from 'react-native-appsflyer';
import SmartechBaseReact from 'smartech-base-react-native';
import type { Attribution, Marketing } from './abilities';
import { appPlatform } from './appPlatform';
import { timeLimit } from './timeLimit';

/**
 * In seconds, as AppsFlyer takes it, while `SERVICE_TIME` is in milliseconds.
 */
const TRACKING_ANSWER_SECONDS = 10;
const SERVICE_TIME = 15_000;

/** Analytics must never disturb the app: a refusal becomes `false`. */
const accepted = (call: () => Promise<unknown>): Promise<boolean> =>
  timeLimit(Promise.resolve().then(call), SERVICE_TIME, 'attribution').then(
    () => true,
    () => false,
  );

/**
 * `true` says only that the call didn't throw; what fails later inside the library isn't seen
 * here.
 */
const handedOver = (call: () => void): boolean => {
  try {
    call();
    return true;
  } catch {
    return false;
  }
};

export const attribution: Attribution = {
  start: ({ developerKey, iosAppId }) => {
    // The service waits for this answer, so nobody else has to.
    requestTrackingPermissionsAsync().catch(() => {});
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
  // `async` makes a promise of whatever the library returns, as `accepted` needs one.
  setCustomerId: id => accepted(async () => appsFlyer.setCustomerUserId(id)),
  setUninstallToken: token =>
    accepted(async () => {
      // An iPhone's uninstall is known by Apple's own token.
      const known = appPlatform() === 'ios' ? await getAPNSToken(getMessaging()) : token;
      // Becomes `false` in `accepted`. On an iPhone this happens while Apple's token isn't there
      // yet, even if the caller passed a token.
      if (!known) throw new Error('no token');
      appsFlyer.updateServerUninstallToken(known);
    }),
  // Turns the library's callback into a promise. An error and a late answer both give "", so the
  // caller can't tell them apart.
  deviceId: () =>
    timeLimit(
      new Promise<string>(resolve => appsFlyer.getAppsFlyerUID((error, id) => resolve(error ? '' : id))),
      SERVICE_TIME,
      'attribution id',
    ).catch(() => ''),
  // Does nothing on phones; it is there because the interface asks for it.
  connectDevelopmentServer: () => {},
};

export const marketing: Marketing = {
  installedOrUpdated: () => handedOver(() => SmartechBaseReact.trackAppInstallUpdateBySmartech()),
  event: (name, values) => handedOver(() => SmartechBaseReact.trackEvent(name, values)),
  login: id => handedOver(() => SmartechBaseReact.login(id)),
  updateProfile: profile => handedOver(() => SmartechBaseReact.updateUserProfile(profile)),
  clearIdentity: () => handedOver(() => SmartechBaseReact.logoutAndClearUserIdentity(true)),
};
