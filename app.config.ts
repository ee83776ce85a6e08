import type { ExpoConfig } from 'expo/config';

// Script updates are taken only when they are signed: without a certificate there is no update service.
const updatesAddress = process.env.UPDATES_ADDRESS;
const updatesCertificate = process.env.UPDATES_CERTIFICATE;
if (updatesAddress && !updatesCertificate) {
  throw new Error('UPDATES_ADDRESS is set without UPDATES_CERTIFICATE: unsigned script updates are not accepted.');
}

const isRelease = process.env.EXPO_PUBLIC_RELEASE === '1';
const googleServices = (name: string, setting: string | undefined) => {
  if (setting) return setting;
  if (isRelease) throw new Error(`A release needs its own ${name}: see .env.example.`);
  return `./development/${name}`;
};

// Links to the pages for a forgotten PIN open the app; the browser keeps all others.
const origin = process.env.EXPO_PUBLIC_SERVER_ORIGIN ?? '';
const resetPages = process.env.RESET_PAGES_PATH;
const linkHost = resetPages && origin.startsWith('https://') ? new URL(origin).host : undefined;

const config: ExpoConfig = {
  name: 'Kelvora',
  slug: 'kelvora',
  scheme: 'kelvora',
  version: '3.0.12',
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
  ios: {
    bundleIdentifier: 'id.kelvora.app',
    associatedDomains: linkHost ? [`applinks:${linkHost}`] : undefined,
    googleServicesFile: googleServices('GoogleService-Info.plist', process.env.GOOGLE_SERVICES_PLIST),
  },
  android: {
    package: 'id.kelvora.app',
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
      'android.permission.RECORD_AUDIO',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
  },
  plugins: [
    './plugins/noDocumentsBackup.js',
    './plugins/noDeviceTransfer.js',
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
        motionUsagePermission: false,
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
    '@react-native-firebase/app',
    [
      '@react-native-firebase/messaging',
      { android: { notificationIcon: './assets/ic_notif_white.png', notificationColor: '#67C8FF' } },
    ],
    [
      'react-native-notify-kit',
      { android: { icons: [{ type: 'small', name: 'ic_notif_white', path: './assets/ic_notif_white.png' }] } },
    ],
    'react-native-appsflyer',
    './plugins/iosServices.js',
    'expo-mlkit-ocr',
    ['expo-tracking-transparency', { userTrackingPermission: 'Untuk mengukur dari mana aplikasi ini dipasang.' }],
  ],
};

export default config;
