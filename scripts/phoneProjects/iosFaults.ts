/*
 * Looks through the generated iOS project and the sources of its native libraries for what would
 * stop the build, the App Store or a feature, and returns a line for each finding. First the pods
 * that libraries ask for are compared with known names; then the property lists, the AppDelegate
 * and the Podfile are searched as text. Purposes are checked both ways: linked code that uses a
 * listed class needs its text, and a text whose key isn't in the table is refused.
 */
import { readFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { given, type Library, type Projects, texts } from './write';

/** Pods of makers outside the app's packages. Each was looked at: an unknown name may belong to anybody. */
const OUTSIDE_PODS = [
  'AppsFlyerFramework',
  'GoogleMLKit',
  'PurchaseConnector',
  'ReachabilitySwift',
  'React-jsc',
  'SDWebImageWebPCoder',
  'sqlite3',
];
/** Written by React Native during the installation. */
const GENERATED_PODS = ['ReactAppDependencyProvider', 'ReactCodegen'];

/** The App Store wants a text for whatever the linked code could ask for, called or not. */
const PURPOSES: Record<string, RegExp> = {
  NSCameraUsageDescription: /\bAVCaptureDevice\b/,
  NSLocationWhenInUseUsageDescription: /\bCLLocationManager\b/,
  NSMotionUsageDescription: /\bCM(MotionActivityManager|Pedometer)\b/,
  NSPhotoLibraryUsageDescription: /\bPH(PhotoLibrary|Asset)\b/,
  NSUserTrackingUsageDescription: /\bATTrackingManager\b/,
  NSContactsUsageDescription: /\bCNContactStore\b/,
  NSCalendarsFullAccessUsageDescription: /\bEKEventStore\b/,
  NSBluetoothAlwaysUsageDescription: /\bCBCentralManager\b/,
  NSSpeechRecognitionUsageDescription: /\bSFSpeechRecognizer\b/,
};

const podName = ({ path }: Library) => basename(path, '.podspec');

function strangePods(folder: string, ios: Library[]): string[] {
  const ownPods = texts(join(folder, 'node_modules/react-native/'), /\.podspec$/).map(({ file }) =>
    basename(file, '.podspec'),
  );
  const known = new Set([...ownPods, ...ios.map(podName), ...OUTSIDE_PODS, ...GENERATED_PODS]);
  return ios.flatMap(library => {
    // Conditional blocks are cut out before the search. Each pattern runs to the end with the same
    // indentation as its if, so blocks nested deeper go with it.
    const spec = readFileSync(library.path, 'utf8')
      // For versions of React Native that can't say themselves what a library needs.
      .replace(/^( *)if [^\n]*install_modules_dependencies[\s\S]*?\n\1end/gm, '')
      // For the makers of a library.
      .replace(/^( *)if defined\?\(\$\w+\)[\s\S]*?\n\1end/gm, '');
    // The name stops at a slash, so a part of a pod counts as the pod: GoogleMLKit/TextRecognition
    // is looked up as GoogleMLKit.
    return [...spec.matchAll(/\bs\.dependency\(?\s*['"]([^'"/]+)/g)]
      .filter(([, pod = '']) => !known.has(pod))
      .map(([, pod]) => `${library.name} brings a pod that nobody here knows: ${pod}`);
  });
}

export function iosFaults({ folder, ios }: Projects): string[] {
  // Unlike its Android counterpart, this throws when a file is missing, so the files read below
  // must exist.
  const read = (file: string) => readFileSync(join(folder, 'ios', file), 'utf8');
  const info = read('Kelvora/Info.plist');
  const entitlements = read('Kelvora/Kelvora.entitlements');
  const start = read('Kelvora/AppDelegate.swift');
  const podfile = read('Podfile');
  const service = read('Kelvora/GoogleService-Info.plist');
  const faults = strangePods(folder, ios);
  const expect = (isSo: boolean, fault: string) => {
    if (!isSo) faults.push(fault);
  };
  // Gives the first string of a key, whether it stands alone or begins an array. An absent key and
  // an empty string both give empty text, which the checks below take as missing.
  const value = (plist: string, key: string) =>
    new RegExp(`<key>${key}</key>\\s*(?:<array>\\s*)?<string>([^<]+)`).exec(plist)?.[1] ?? '';

  // Takes the Swift and Objective-C files around each podspec, without folders of tests or nested
  // packages.
  const sources = ios.flatMap(library => texts(dirname(library.path), /^(?!.*(Tests|node_modules)\/).*\.(swift|mm?)$/));
  for (const [key, use] of Object.entries(PURPOSES)) {
    // The same pattern tests many files, so those in the table must stay without the g flag: with
    // it, test would go on from the place of the last match and could miss one.
    const isLinked = sources.some(({ text }) => use.test(text));
    expect(!isLinked || !!value(info, key), `the App Store wants a text for ${key}`);
  }
  for (const [, key = ''] of info.matchAll(/<key>(NS\w+UsageDescription)<\/key>/g)) {
    expect(key in PURPOSES, `asks for what no feature uses: ${key}`);
  }

  expect(!!value(entitlements, 'aps-environment'), 'Apple hands out no push token');
  // Only the first mode of the list is compared, so remote-notification has to come first.
  expect(value(info, 'UIBackgroundModes') === 'remote-notification', 'push messages wait until the app is opened');
  expect(value(entitlements, 'com.apple.developer.associated-domains') === 'applinks:server.example', 'takes no links');
  expect(info.includes('UIApplicationSceneManifest'), 'iOS 27 does not start the app');
  expect(!/<key>NSAllowsArbitraryLoads<\/key>\s*<true\/>/.test(info), 'clear-text traffic is allowed');
  expect(value(info, 'CFBundleVersion') === given.BUILD_NUMBER, 'the build number is not the one given');
  expect(value(info, 'CFBundleDevelopmentRegion') === 'id', 'iOS says its own words in English');
  expect(info.includes('Roboto_700Bold.ttf'), 'fonts come after the first texts');

  expect(start.includes('isExcludedFromBackup = true'), 'the documents folder goes into backups');
  expect(start.includes('FirebaseApp.configure()'), 'the push service is not started');
  // Cuts out the one method, so that a window made elsewhere doesn't count. In it, React Native
  // must be started before super passes the message on.
  const onMessage = /\n {4}didReceiveRemoteNotification userInfo.*?\n {2}\}\n/s.exec(start)?.[0] ?? '';
  expect(
    /if window == nil \{\s+window = UIWindow\(\)\s+reactNativeFactory\?\.startReactNative\(.*\)\s+\}\s+super\./.test(
      onMessage,
    ),
    'no message wakes the closed app',
  );
  // Two calls split the text into three parts: one for opened addresses, one for continued
  // activities. More or fewer calls are a fault.
  expect(start.split('AppsFlyerAttribution.shared()').length === 3, 'install attribution hears of no links');
  expect(
    start.includes('{ RCTLinkingManager.scene(scene, continue: userActivity) }'),
    'a link is lost when a message has woken the app before it',
  );
  // Firebase says so itself, when its pods are installed.
  expect(podfile.includes('$RNFirebaseDisableSPM = true'), 'Firebase refuses static frameworks from Swift packages');
  expect(!/^ENV\['EXPO_MLKIT_OCR_DISABLE_MLKIT'\] = '1'/m.test(podfile), 'cards are read with another recogniser');
  // The old call may stand in the library if the Podfile replaces it, as that happens only when
  // the pods are installed.
  const oldCall = 'TextRecognizer.textRecognizer()';
  expect(
    !sources.some(({ text }) => text.includes(oldCall)) || podfile.includes(`.sub('${oldCall}',`),
    'the reader of cards does not compile',
  );
  // Firebase ends the app when it starts with other forms than these.
  expect(/^1:\d+:ios:[0-9a-f]+$/.test(value(service, 'GOOGLE_APP_ID')), 'the push service has no app id');
  expect(/^A[\w-]{38}$/.test(value(service, 'API_KEY')), 'the push service has no key');
  for (const key of ['GCM_SENDER_ID', 'PROJECT_ID']) expect(!!value(service, key), `the push service has no ${key}`);
  return faults.map(fault => `iOS: ${fault}`);
}
