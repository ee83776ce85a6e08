/*
 * Gathers the native modules into one table, which the app searches by name when its libraries ask
 * for them. Stores, files, secrets and the clipboard work on the phone's own state, so what is
 * written there doesn't hang on this table, which is made anew at each start of the app. Other
 * modules give fixed answers or come from the neighbouring files. The whole table passes through
 * `spoilable` at the end.
 */
import { randomFillSync, randomUUID } from 'node:crypto';
import { alerts } from './alerts';
import { animations } from './animations';
import type { App } from './app';
import { camera } from './camera';
import { allowed, constants, type Done, native } from './native';
import { fetchModule, networking } from './network';
import { permissions } from './permissions';
import type { Phone } from './phone';
import { spoilable } from './services';
import { SIZE } from './views';

/** A phone's store of short texts, as its library asks for it. iPhones hand a text over up to its first zero. */
const store = ({ texts, os }: Phone) =>
  native({
    // A key without a text gives null, while an empty text stays empty. On an iPhone `ab\0cd` is
    // read as `ab`, though the store still holds all of it.
    multiGet: (keys: string[], done: Done) =>
      done(
        null,
        keys.map(key => [key, (os === 'ios' ? texts.get(key)?.split('\0')[0] : texts.get(key)) ?? null]),
      ),
    // The callback takes the error first, so null means success. Of two pairs with the same key
    // the later one stays.
    multiSet: (pairs: [string, string][], done: Done) => {
      for (const [key, text] of pairs) texts.set(key, text);
      done(null);
    },
    multiRemove: (keys: string[], done: Done) => {
      for (const key of keys) texts.delete(key);
      done(null);
    },
    getAllKeys: (done: Done) => done(null, [...texts.keys()]),
  });

/** Files whose `write` comes back before the text is there, as the library's does; its stand-in would write at once. */
function slowFiles({ phone, later }: App) {
  const { files } = phone;
  // Just `write` waits; `writeSync` still writes at once. `later` does nothing for an app that has
  // ended, so when that happens within the 500 ms, the text is never written and the promise stays
  // open.
  class SlowFile extends files.FileSystemFile {
    async write(...content: Parameters<typeof this.writeSync>) {
      await new Promise<void>(done => later(done, 500));
      this.writeSync(...content);
    }
  }
  // A copy with the one class replaced: `phone.files` keeps the quick one for whoever uses it
  // directly.
  return { ...files, FileSystemFile: SlowFile };
}

/**
 * What lies below React Native and the libraries, by the names they ask for. A story that needs more fails with the name
 * of what is missing: it belongs here then.
 */
export function natives(app: App): Record<string, object> {
  const { phone, views } = app;
  const { ask, notifications } = permissions(app);
  const metrics = { ...SIZE, scale: 2, fontScale: 1 };
  // One module for both systems, entered below under two names. `phone.link` is read here, so a
  // link set later is first seen at the next start.
  const links = native({ openURL: true, canOpenURL: true, getInitialURL: phone.link, openSettings: null });
  // In `native` a plain value becomes an async function that answers with it, and a function is
  // taken as it is. What a library expects at once, without a promise, must therefore be written
  // as a function, like `getLoadedFonts`.
  const all = {
    // React Native itself
    NativeReactNativeFeatureFlagsCxx: {},
    NativeDOMCxx: views.document,
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: { now: () => performance.now() },
    // Each system has its own name for it.
    [phone.os === 'ios' ? 'NativeAnimatedTurboModule' : 'NativeAnimatedModule']: animations(app),
    PlatformConstants: constants({ reactNativeVersion: { major: 0, minor: 88 }, Version: 34, osVersion: '18.5' }),
    DeviceInfo: constants({ Dimensions: { window: metrics, screen: metrics } }),
    SourceCode: constants({ scriptURL: 'file:///app.bundle' }),
    StatusBarManager: constants({ HEIGHT: 24 }, { setStyle() {}, setHidden() {} }),
    KeyboardObserver: native(),
    AppState: constants({ initialAppState: app.state() }, { getCurrentAppState() {} }),
    ExceptionsManager: native({
      reportException: ({ message }: { message: string }) => {
        // The group in the pattern makes `split` keep the component names between the pieces:
        // `Oops`, then lines `at Row (…)` and `at Home (…)`, give `Oops`, `Row`, an empty text,
        // `Home` and another empty text.
        const [what, ...around] = message.split(/\s+(?:This error is located at:\s+)?at (\w+) .*/);
        // The filter drops the empty pieces and names without a capital at the start or a small
        // letter after it. At most five names stay, nearest first: `Oops < Row < Home`.
        phone.troubles.push([what, ...around.filter(name => /^[A-Z]\w*[a-z]/.test(name)).slice(0, 5)].join(' < '));
      },
    }),

    // The line, the camera, alerts
    Networking: networking(app),
    ExpoFetchModule: fetchModule(app),
    ExpoNetwork: native({ getNetworkStateAsync: async () => app.connection() }),
    ...camera(phone, ask),
    ...alerts(app),
    RNCWebViewModule: native(),

    // What it keeps
    RNCAsyncStorage: store(phone),
    FileSystem: slowFiles(app),
    ExpoSecureStore: native({
      getValueWithKeyAsync: async (key: string) => phone.secrets.get(key) ?? null,
      // The text comes before the key here, the other way round than in the map.
      setValueWithKeyAsync: async (text: string, key: string) => void phone.secrets.set(key, text),
      deleteValueWithKeyAsync: async (key: string) => void phone.secrets.delete(key),
    }),
    ExpoClipboard: native({
      setStringAsync: async (text: string) => {
        // Replaces the string on the phone; what `browserNames` gave out earlier still reads the
        // old one.
        phone.clipboard = text;
        return true;
      },
    }),

    // What it is and where
    ExpoApplication: Object.assign(native({ getIosIdForVendorAsync: 'iPhone-1' }), {
      androidId: 'android-1',
      nativeApplicationVersion: '3.0.12',
    }),
    ExpoDevice: { brand: 'Merk', modelName: 'Model 1', platformApiLevel: 34 },
    ExpoCrypto: native({ getRandomValues: (bytes: Uint8Array) => randomFillSync(bytes), randomUUID }),
    ExpoCryptoAES: { EncryptionKey: Object, SealedData: Object },
    ExpoLocation: native({
      requestForegroundPermissionsAsync: ask,
      getForegroundPermissionsAsync: allowed,
      hasServicesEnabledAsync: true,
      getCurrentPositionAsync: { coords: { latitude: -6.2, longitude: 106.8, accuracy: 5 } },
      getLastKnownPositionAsync: { coords: { latitude: -6.3, longitude: 106.9, accuracy: 50 } },
    }),
    ExpoFontLoader: native({ getLoadedFonts: () => ['Roboto', 'Roboto-Medium', 'Roboto-Bold'], loadAsync: null }),
    ExpoAsset: native({ downloadAsync: 'file:///asset' }),
    ExpoUpdates: native(),
    ExpoTrackingTransparency: native({ requestPermissionsAsync: allowed, getAdvertisingId: () => null }),

    // Other apps and services
    IntentAndroid: links,
    LinkingManager: links,
    NativeRNFBTurboApp: constants(
      { NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }], FIREBASE_RAW_JSON: '{}' },
      { eventsNotifyReady() {}, eventsAddListener() {}, eventsRemoveListener() {} },
    ),
    NativeRNFBTurboMessaging: constants(
      {},
      {
        registerForRemoteNotifications: true,
        getToken: phone.pushToken,
        getAPNSToken: 'a1b2c3',
        subscribeToTopic: null,
        unsubscribeFromTopic: null,
        signalBackgroundMessageHandlerSet: null,
      },
    ),
    NotifeeApiModule: constants({ ANDROID_API_LEVEL: 34 }, { ...notifications, cancelAllNotifications: null }),
    RNAppsFlyer: native({
      initSdkWithPromise: 'started',
      logEventWithPromise: 'sent',
      setCustomerUserId: null,
      updateServerUninstallToken: null,
      // Answers through a callback with the error first, so it can't be a plain value as its
      // neighbours are.
      getAppsFlyerUID: (done: Done) => done(null, 'uid'),
    }),
    PCAppsFlyer: native(),
  };
  return spoilable(all, phone);
}
