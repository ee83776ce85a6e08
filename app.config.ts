import type { ExpoConfig } from 'expo/config';
import { require as load } from 'tsx/cjs/api';

// Stops here when they have faults, before anything is built.
const { settings, VERSION_APK } = load('./src/core/settings', __filename) as typeof import('./src/core/settings');
const { isRelease } = settings;

// Script updates are taken only when they are signed: without a certificate there is no update service.
const updatesAddress = process.env.UPDATES_ADDRESS;
const updatesCertificate = process.env.UPDATES_CERTIFICATE;
if (updatesAddress && !updatesCertificate) {
  throw new Error('UPDATES_ADDRESS is set without UPDATES_CERTIFICATE: unsigned script updates are not accepted.');
}

/** Stores take each number once, and only upwards. */
const buildNumber = process.env.BUILD_NUMBER || (isRelease ? '' : '1');
if (!/^[1-9]\d*$/.test(buildNumber)) {
  throw new Error('BUILD_NUMBER must be a whole number, and a release needs one: see .env.example.');
}

const googleServices = (name: string, setting: string | undefined) => {
  if (setting) return setting;
  if (isRelease) throw new Error(`A release needs its own ${name}: see .env.example.`);
  return `./development/${name}`;
};

// Links to the pages for a forgotten PIN open the app; the browser keeps all others.
const origin = process.env.EXPO_PUBLIC_SERVER_ORIGIN ?? '';
const resetPages = process.env.RESET_PAGES_PATH;
const linkHost = resetPages && origin.startsWith('https://') ? new URL(origin).host : undefined;

// Part of the app, as a text on a phone doesn't change when its font comes later.
const fonts = [
  { family: 'Roboto', name: '400Regular', weight: 400 },
  { family: 'Roboto-Medium', name: '500Medium', weight: 500 },
  { family: 'Roboto-Bold', name: '700Bold', weight: 700 },
].map(font => ({ ...font, path: `./node_modules/@expo-google-fonts/roboto/${font.name}/Roboto_${font.name}.ttf` }));

const config: ExpoConfig = {
  name: 'Kelvora',
  slug: 'kelvora',
  scheme: 'kelvora',
  version: VERSION_APK,
  orientation: 'portrait',
  icon: './assets/icon.png',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  runtimeVersion: { policy: 'appVersion' },
  updates: updatesAddress
    ? {
        url: updatesAddress,
        checkAutomatically: 'NEVER',
        codeSigningCertificate: updatesCertificate,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      }
    : { enabled: false },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  experiments: { chunking: { mode: 'granular' } },
  ios: {
    bundleIdentifier: 'id.kelvora.app',
    buildNumber,
    appleTeamId: process.env.APPLE_TEAM_ID || undefined,
    associatedDomains: linkHost ? [`applinks:${linkHost}`] : undefined,
    googleServicesFile: googleServices('GoogleService-Info.plist', process.env.GOOGLE_SERVICES_PLIST),
    // Without both, Apple hands out no push token, and logins travel under it.
    entitlements: { 'aps-environment': isRelease ? 'production' : 'development' },
    infoPlist: {
      // Else iOS says its own words ("Next", "Paste") in English.
      CFBundleDevelopmentRegion: 'id',
      UIBackgroundModes: ['remote-notification'],
      // Never asked for, but libraries could, and the App Store wants a text for that.
      NSPhotoLibraryUsageDescription: 'Kelvora memakai foto yang Anda pilih sebagai dokumen.',
    },
  },
  android: {
    package: 'id.kelvora.app',
    versionCode: Number(buildNumber),
    allowBackup: false,
    intentFilters: linkHost
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            data: [{ scheme: 'https', host: linkHost, pathPrefix: resetPages }],
            category: ['BROWSABLE', 'DEFAULT'],
          },
        ]
      : undefined,
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#FFFFFF' },
    googleServicesFile: googleServices('google-services.json', process.env.GOOGLE_SERVICES_JSON),
    blockedPermissions: [
      // Google Play forbids it to apps that lend money.
      'android.permission.ACCESS_FINE_LOCATION',
      // Libraries ask for these, and no screen needs them.
      'android.permission.ACCESS_NOTIFICATION_POLICY',
      'android.permission.ACCESS_WIFI_STATE',
      'android.permission.FOREGROUND_SERVICE',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.RECEIVE_BOOT_COMPLETED',
      'android.permission.RECORD_AUDIO',
      'android.permission.SCHEDULE_EXACT_ALARM',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
  },
  plugins: [
    './plugins/noDocumentsBackup.js',
    './plugins/noDeviceTransfer.js',
    './plugins/androidSigning.js',
    './plugins/androidSentOnce.js',
    './plugins/androidWindow.js',
    './plugins/noForcedDark.js',
    ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 288, backgroundColor: '#FFFFFF' }],
    [
      'expo-font',
      {
        ios: { fonts: fonts.map(({ path }) => path) },
        android: { fonts: fonts.map(({ family, ...file }) => ({ fontFamily: family, fontDefinitions: [file] })) },
      },
    ],
    [
      'expo-camera',
      {
        cameraPermission: 'Kelvora memakai kamera untuk foto selfie dan dokumen Anda.',
        recordAudioAndroid: false,
        microphonePermission: false,
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'Kelvora mencatat lokasi saat foto dokumen diambil untuk mencegah penipuan.',
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: 'Kelvora tidak memakai data gerakan Anda.',
        locationFullAccuracyPermission: false,
      },
    ],
    [
      'expo-build-properties',
      {
        // Libraries that are called by name may get lost in a smaller build: not before one was tried on a phone.
        android: { usesCleartextTraffic: false, enableMinifyInReleaseBuilds: false },
        ios: { useFrameworks: 'static', forceStaticLinking: ['RNFBApp', 'RNFBMessaging'] },
      },
    ],
    ['expo-secure-store', { configureAndroidBackup: false, faceIDPermission: false }],
    '@react-native-community/datetimepicker',
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    [
      'react-native-notify-kit',
      { android: { icons: [{ type: 'small', name: 'ic_notif_white', path: './assets/ic_notif_white.png' }] } },
    ],
    'react-native-appsflyer',
    './plugins/iosServices.js',
    // Without it iPhones read cards with Apple's recogniser, which "corrects" names. Simulators have only that one.
    ['expo-mlkit-ocr', { iosEngine: process.env.IOS_SIMULATOR ? 'vision' : 'mlkit' }],
    './plugins/iosTextReader.js',
    ['expo-tracking-transparency', { userTrackingPermission: 'Untuk mengukur dari mana aplikasi ini dipasang.' }],
  ],
};

export default config;
