/*
 * Reads the generated Android project and the manifests and build files of its libraries as text,
 * and returns a line for each thing that would break the build, a feature or the protection of the
 * borrower's data. The helpers compare names: resources, permissions and package servers. The main
 * function adds its own checks of the manifest, the Gradle file, the styles and two Kotlin
 * classes. Nothing is compiled, so many patterns depend on exact wording, order and indentation:
 * whoever changes the generated code must change them, too.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { given, type Projects, texts } from './write';

/** What a screen or a message to the borrower needs. */
const PERMISSIONS = [
  'android.permission.ACCESS_COARSE_LOCATION',
  'android.permission.ACCESS_NETWORK_STATE',
  'android.permission.CAMERA',
  'android.permission.INTERNET',
  'android.permission.POST_NOTIFICATIONS',
  'android.permission.VIBRATE',
  'android.permission.WAKE_LOCK',
  'com.google.android.gms.permission.AD_ID',
];

/** Named by `src/platform/push/push.ts` while the app runs. */
const ICONS = ['drawable/ic_notif_white', 'mipmap/ic_launcher'];

const FONTS = ['Roboto', 'Roboto-Medium', 'Roboto-Bold'];

/** Changes of the phone for which Android would make the window anew. */
const TAKEN = ['fontScale', 'fontWeightAdjustment', 'density', 'locale', 'layoutDirection', 'grammaticalGender'];

/** Every resource that the project itself brings, as "type/name". */
function resources(folder: string): Set<string> {
  const found = new Set<string>();
  for (const part of readdirSync(folder)) {
    // The qualifier falls away, so drawable-hdpi/ic_notif_white.png is found as
    // drawable/ic_notif_white. One variant of a resource is enough.
    const type = part.replace(/-.*/, '');
    for (const file of readdirSync(join(folder, part))) {
      if (type !== 'values') found.add(`${type}/${file.replace(/\..*/, '')}`);
      else {
        const text = readFileSync(join(folder, part, file), 'utf8');
        // A file of values holds many resources, so here the tags count and not the file: a color
        // tag named primary gives color/primary.
        for (const [, kind, name] of text.matchAll(/<(\w+) name="([^"]+)"/g)) found.add(`${kind}/${name}`);
      }
    }
  }
  return found;
}

function missingResources(main: string): string[] {
  const here = resources(join(main, 'res'));
  // The icons are put in beforehand, because the search below reads only XML and Kotlin.
  const named = new Set(ICONS);
  for (const { text } of texts(main, /\.(xml|kt)$/)) {
    // Those with "abc_" come with the toolkit's own theme.
    for (const [, name] of text.matchAll(/"@((?!android:)\w+\/(?!abc_)[\w.]+)"|>@(\w+\/(?!abc_)[\w.]+)</g)) {
      if (name) named.add(name);
    }
    // Neither a dot nor a letter may stand before the R, which passes over the system's own
    // resources, such as android.R.id.content.
    for (const [, type, name] of text.matchAll(/[^.\w]R\.(\w+)\.(\w+)/g)) named.add(`${type}/${name}`);
  }
  return [...named].filter(name => !here.has(name)).map(name => `named, but nowhere: @${name}`);
}

/** Permissions of the app and its libraries together, without those that the app takes out. */
function permissions(manifests: string[]): Set<string> {
  // Both sets are filled from all manifests before one is taken from the other. So the order of
  // the manifests doesn't matter, and a removal in the app's own cancels what a library wants.
  const wanted = new Set<string>();
  const removed = new Set<string>();
  for (const manifest of manifests) {
    for (const [line, name = ''] of manifest.matchAll(/<uses-permission[^>]*?android:name="([^"]+)"[^>]*>/g)) {
      (line.includes('tools:node="remove"') ? removed : wanted).add(name);
    }
  }
  return new Set([...wanted].filter(name => !removed.has(name)));
}

/** Package servers that a library names for itself: the app has to find the same packages. */
function missingServers(build: string, gradles: string[]): string[] {
  const servers = gradles.flatMap(text => [...text.matchAll(/['"](https:\/\/[^'"]+)['"]/g)].map(([, url = '']) => url));
  // An address is known when the app's build file contains it letter for letter; Google's server
  // needs no mention.
  const isKnown = (url: string) => build.includes(url) || url.startsWith('https://maven.google.com');
  return [...new Set(servers)].filter(url => !isKnown(url)).map(url => `packages of ${url} can't be found`);
}

export function androidFaults({ folder, android }: Projects): string[] {
  const app = join(folder, 'android/app');
  const main = join(app, 'src/main');
  // A missing file counts as empty text, so a check that looks for something in it reports a fault
  // instead of ending the script with an exception.
  const read = (file: string) => (existsSync(file) ? readFileSync(file, 'utf8') : '');
  const manifest = read(join(main, 'AndroidManifest.xml'));
  const build = read(join(app, 'build.gradle'));
  const start = texts(join(main, 'java'), /MainApplication\.kt$/)[0]?.text ?? '';
  const window = texts(join(main, 'java'), /MainActivity\.kt$/)[0]?.text ?? '';
  const faults = [
    ...missingResources(main),
    ...missingServers(
      read(join(folder, 'android/build.gradle')),
      android.map(({ path }) => read(join(path, 'build.gradle')).replace(/buildscript \{[\s\S]*?\n\}/, '')),
    ),
  ];
  // Collects instead of throwing, so one run shows all faults.
  const expect = (isSo: boolean, fault: string) => {
    if (!isSo) faults.push(fault);
  };

  const manifests = android.map(({ path }) => read(join(path, 'src/main/AndroidManifest.xml')));
  for (const name of permissions([manifest, ...manifests])) {
    expect(PERMISSIONS.includes(name), `permission that no feature uses: ${name}`);
  }

  const rules = /android:dataExtractionRules="@(xml\/\w+)"/.exec(manifest)?.[1];
  const transfer = read(join(main, `res/${rules}.xml`)).split('<device-transfer>')[1];
  expect(!!transfer?.includes('<exclude domain="root" path="." />'), 'the app data goes to a new phone');
  expect(manifest.includes('android:allowBackup="false"'), 'the app data goes into backups');
  expect(manifest.includes('android:usesCleartextTraffic="false"'), 'clear-text traffic is allowed');
  expect(
    manifest.includes(`android:host="server.example" android:pathPrefix="${given.RESET_PAGES_PATH}"`),
    'the app takes other links than those to the pages for a forgotten PIN',
  );

  // The line break belongs to the search: without it, a given 12 would also be found in
  // versionCode 123.
  expect(build.includes(`versionCode ${given.BUILD_NUMBER}\n`), 'the build number is not the one given');
  expect(!/ release \{[^}]*signingConfigs\.debug/.test(build), 'releases are signed with the key for development');
  // Cuts out the body of the client factory, which must be set directly after super.onCreate() and
  // end with a brace indented by four spaces. The next two checks look into this body, and both
  // report a fault if it isn't found.
  const client = /super\.onCreate\(\)\s+OkHttpClientProvider\.setOkHttpClientFactory \{(.*?)\n {4}\}/s.exec(start)?.[1];
  expect(
    !!client?.includes('SentOnce(it)') && /class SentOnce\([^}]*override fun isOneShot\(\) = true\n/.test(start),
    'a request goes out twice when the line breaks before its answer',
  );
  expect(
    !!client?.includes('.connectionPool(ConnectionPool(5, 4, TimeUnit.SECONDS))'),
    'a request fails on a connection that the server has closed after five idle seconds',
  );
  expect(
    /super\.onCreate\(null\)\s+if \(Build\.VERSION\.SDK_INT >= 33\) setRecentsScreenshotEnabled\(false\)\n/.test(
      window,
    ),
    'the account stands in the list of apps',
  );
  // The order is checked as well: the old link has to be cleared before super.onCreate, or what
  // starts there could still read it.
  expect(
    /= savedInstanceState != null \|\| .*LAUNCHED_FROM_HISTORY.*\s+if \(isBack\) intent\.data = null\s+super\.onCreate/.test(
      window,
    ),
    'a link opens again each time Android brings the ended app back',
  );
  expect(
    /fun onNewIntent\(intent: Intent\) \{\s+setIntent\(intent\)\s+super\.onNewIntent\(intent\)\n/.test(window),
    'a link that starts the ended app is lost',
  );
  // Splitting at the bars gives whole names to compare. Without the attribute right behind the
  // activity's name there is no list, and each change is reported.
  const taken = /android:name="\.MainActivity" android:configChanges="([^"]+)"/.exec(manifest)?.[1]?.split('|');
  for (const change of TAKEN) expect(!!taken?.includes(change), `what was typed is lost at another ${change}`);
  // The quotes are searched for, too: otherwise Roboto-Bold alone would also satisfy Roboto.
  for (const font of FONTS) expect(start.includes(`"${font}"`), `the font ${font} comes after the first texts`);
  const styles = read(join(main, 'res/values/styles.xml'));
  expect(styles.includes('parent="Theme.SplashScreen"'), 'the first window is the toolkit’s own');
  // Ends at the first closing tag, so the same item in another style doesn't count.
  const theme = /<style name="AppTheme".*?<\/style>/s.exec(styles)?.[0] ?? '';
  expect(
    /<item name="android:forceDarkAllowed" tools:targetApi="29">false</.test(theme),
    'the dark mode of some makers turns the colours',
  );
  return faults.map(fault => `Android: ${fault}`);
}
