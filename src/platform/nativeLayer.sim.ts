import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';
import * as React from 'react';
import { NativeModules } from 'react-native';

/** Functions of a native module, each with its answer. Tests read what reached them, or let one answer otherwise. */
function native<Name extends string>(answers: Record<Name, unknown>): Record<Name | 'addListener', jest.Mock> {
  const functions = Object.entries(answers).map(([name, answer]) => [
    name,
    typeof answer === 'function' ? jest.fn(answer as () => unknown) : jest.fn(async () => answer),
  ]);
  const addListener = jest.fn(() => ({ remove: () => {} }));
  return { ...Object.fromEntries(functions), addListener, removeListeners: () => {} };
}

interface NativeFile {
  exists: boolean;
  create(options?: { intermediates: boolean }): void;
  delete(): void;
  moveSync(to: NativeFile, options: { overwrite: boolean }): void;
  write(...text: unknown[]): Promise<void>;
  writeSync(...text: unknown[]): void;
  text(): Promise<string>;
}

const FileSystem = jest.requireActual<{ FileSystemFile: { new (uri: string): NativeFile; prototype: NativeFile } }>(
  '../../node_modules/expo-file-system/mocks/FileSystem',
);
// The library's own stand-in writes at once; a phone is still at it when the call returns.
FileSystem.FileSystemFile.prototype.write = async function (...text) {
  await new Promise(setImmediate);
  this.writeSync(...text);
};

const cutPicture = { uri: 'file:///mock/cache/ImageManipulator/cut.jpg', width: 800, height: 500 };
const pictureWork = native({
  crop: null,
  resize: null,
  renderAsync: native({ saveAsync: cutPicture, release: null }),
});

/**
 * What lies below the libraries on a phone, and nothing above it: tests of the phone files run the libraries' own code.
 * Whatever a library asks for that isn't here fails the test.
 */
export const phone = {
  // Push messages and notifications
  NativeRNFBTurboApp: native({
    getConstants: () => ({
      NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
      FIREBASE_RAW_JSON: '{"messaging_ios_auto_register_for_remote_messages":false}',
    }),
    eventsNotifyReady: null,
    eventsAddListener: null,
    eventsRemoveListener: null,
  }),
  NativeRNFBTurboMessaging: native({
    registerForRemoteNotifications: true,
    getToken: 'token of the push service',
    getAPNSToken: 'a1b2c3',
    subscribeToTopic: null,
    unsubscribeFromTopic: null,
    signalBackgroundMessageHandlerSet: null,
    completeNotificationProcessing: null,
  }),
  NotifeeApiModule: native({
    getConstants: () => ({ ANDROID_API_LEVEL: 34 }),
    getNotificationSettings: { authorizationStatus: 1, android: {}, ios: {} },
    requestPermission: { authorizationStatus: 0, android: {}, ios: {} },
    createChannel: null,
    displayNotification: null,
    cancelAllNotifications: null,
  }),
  HeadlessJsTaskSupport: native({ notifyTaskFinished: null }),

  // Files, pictures, text in them
  FileSystem,
  ExpoIntentLauncher: native({ startActivity: null }),
  ExpoSharing: native({ shareAsync: null }),
  ExpoImageManipulator: { manipulate: () => pictureWork, pictureWork },
  ExpoCamera: {
    ...native({}),
    ViewPrototypes: { ExpoCamera: native({ takePicture: null, getAvailablePictureSizes: [] }) },
  },
  ExpoMlkitOcr: native({ recognizeText: { text: '', blocks: [] } }),
  RNCWebViewModule: native({ shouldStartLoadWithLockIdentifier: null }),

  // The phone and where it is
  AppState: native({ getConstants: () => ({ initialAppState: 'active' }), getCurrentAppState: () => {} }),
  ExpoApplication: {
    ...native({ getIosIdForVendorAsync: 'iPhone-1' }),
    androidId: 'android-1',
    applicationId: 'id.kelvora.app',
  },
  ExpoClipboard: native({ setStringAsync: true }),
  ExpoCrypto: native({}),
  ExpoCryptoAES: { EncryptionKey: Object, SealedData: Object },
  ExpoDevice: { brand: 'samsung', modelName: 'SM-A057F', deviceName: null, platformApiLevel: 34 },
  ExpoLocation: native({
    requestForegroundPermissionsAsync: { granted: true, canAskAgain: true },
    getForegroundPermissionsAsync: { granted: true },
    hasServicesEnabledAsync: true,
    getCurrentPositionAsync: { coords: { latitude: -6.2, longitude: 106.8, accuracy: 5 } },
    getLastKnownPositionAsync: null,
  }),
  ExpoNetwork: native({ getNetworkStateAsync: { isConnected: true, type: 'WIFI' } }),
  ExpoSecureStore: {
    ...native({ getValueWithKeyAsync: null, setValueWithKeyAsync: null, deleteValueWithKeyAsync: null }),
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 3,
  },
  ExpoUpdates: {
    ...native({ checkForUpdateAsync: { isAvailable: false }, fetchUpdateAsync: { isNew: true } }),
    isEnabled: true,
  },

  // Messages
  DialogManagerAndroid: native({
    getConstants: () => ({
      buttonClicked: 'buttonClicked',
      dismissed: 'dismissed',
      buttonPositive: -1,
      buttonNegative: -2,
      buttonNeutral: -3,
    }),
    showAlert: () => {},
  }),

  // Days
  RNCDatePicker: native({ open: null, dismiss: null }),
  RNCTimePicker: native({}),
  RNCMaterialDatePicker: native({}),
  RNCMaterialTimePicker: native({}),

  // Other apps and services
  IntentAndroid: native({ openURL: true, getInitialURL: null, openSettings: null }),
  LinkingManager: native({ openURL: true, getInitialURL: null, openSettings: null }),
  ExpoTrackingTransparency: native({ requestPermissionsAsync: {}, getAdvertisingIdAsync: null }),
  PCAppsFlyer: native({}),
  RNAppsFlyer: native({
    initSdkWithPromise: 'started',
    logEventWithPromise: 'sent',
    setCustomerUserId: null,
    updateServerUninstallToken: null,
    getAppsFlyerUID: (answer: (error: unknown, id: string) => void) => answer(null, 'uid'),
  }),
};

Object.defineProperties(NativeModules, Object.getOwnPropertyDescriptors(phone));
Object.assign(globalThis.expo.modules, phone);

// Above the native layer all is real: what the test kit replaces, and the phone files that others use.
const PUSH_NATIVE = '@react-native-firebase/app/dist/module/internal/nativeModule';
const real: Record<string, string> = {
  'expo-modules-core': 'expo-modules-core',
  'react-native/Libraries/AppState/AppState': 'react-native/Libraries/AppState/AppState',
  'react-native/Libraries/Linking/Linking': 'react-native/Libraries/Linking/Linking',
  'react-native-pdf-renderer': 'react-native-pdf-renderer/src',
  // Else the test kit takes the one for browsers.
  [PUSH_NATIVE]: `${PUSH_NATIVE}.ios`,
};
for (const file of readdirSync(__dirname, { recursive: true, encoding: 'utf8' })) {
  const [, name] = /^([\w/]+)\.tsx?$/.exec(file) ?? [];
  if (name) real[`./${name}`] = `./${file}`;
}
for (const [name, file] of Object.entries(real)) jest.doMock(name, () => jest.requireActual(file));
// What draws in a test outlives each restart, and can't use a second React.
jest.doMock('react', () => React);

// The test kit doesn't find what a library has for Android alone.
for (const folder of ['@react-native-community/datetimepicker/src', 'expo-intent-launcher/build']) {
  for (const name of readdirSync(`node_modules/${folder}`)) {
    const file = resolve('node_modules', folder, name);
    const common = file.replace('.android.js', '');
    if (common !== file) jest.doMock(common, () => jest.requireActual(file), { virtual: true });
  }
}

/** Opens a phone file as it runs on that phone, from a fresh start of the app. */
export function startOn<Opened>(os: 'android' | 'ios', open: () => Opened): Opened {
  jest.resetModules();
  for (const library of ['react-native', 'expo-modules-core']) require(library).Platform.OS = os;
  return open();
}
