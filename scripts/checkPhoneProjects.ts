// Writes both phone projects into a temporary folder and checks what they allow.
import { spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

const PERMISSIONS = [
  'android.permission.ACCESS_COARSE_LOCATION',
  'android.permission.CAMERA',
  'android.permission.INTERNET',
  'android.permission.VIBRATE',
  'com.google.android.gms.permission.AD_ID',
];

const folder = mkdtempSync(join(tmpdir(), 'kelvora-phones-'));
const faults: string[] = [];
try {
  for (const name of [
    'app.config.ts',
    'package.json',
    'plugins',
    'assets',
    'development',
    'index.ts',
    'babel.config.js',
  ]) {
    cpSync(name, join(folder, name), { recursive: true });
  }
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  const build = spawnSync(process.execPath, ['node_modules/expo/bin/cli', 'prebuild', '--no-install'], {
    cwd: folder,
    env: { ...process.env, CI: '1', EXPO_NO_GIT_STATUS: '1' },
    encoding: 'utf8',
  });
  if (build.status !== 0) throw new Error(`expo prebuild failed:\n${build.stdout}\n${build.stderr}`);

  const main = join(folder, 'android/app/src/main');
  const manifest = readFileSync(join(main, 'AndroidManifest.xml'), 'utf8');
  const rules = /android:dataExtractionRules="@(xml\/\w+)"/.exec(manifest)?.[1];
  const transfer = rules && readFileSync(join(main, `res/${rules}.xml`), 'utf8').split('<device-transfer>')[1];
  if (!transfer?.includes('<exclude domain="root" path="." />')) {
    faults.push('Android: the app data goes to a new phone');
  }
  if (!manifest.includes('android:allowBackup="false"')) faults.push('Android: the app data goes into backups');
  if (!manifest.includes('android:usesCleartextTraffic="false"')) faults.push('Android: clear-text traffic is allowed');
  for (const [line, name] of manifest.matchAll(/<uses-permission[^>]*android:name="([^"]+)"[^>]*>/g)) {
    if (!line.includes('tools:node="remove"') && !PERMISSIONS.includes(name ?? '')) {
      faults.push(`Android: permission that no feature uses: ${name}`);
    }
  }
  const info = readFileSync(join(folder, 'ios/Kelvora/Info.plist'), 'utf8');
  if (/<key>NSAllowsArbitraryLoads<\/key>\s*<true\/>/.test(info)) faults.push('iOS: clear-text traffic is allowed');
  const start = readFileSync(join(folder, 'ios/Kelvora/AppDelegate.swift'), 'utf8');
  if (!start.includes('isExcludedFromBackup = true')) faults.push('iOS: the documents folder goes into backups');
  if (!start.includes('FirebaseApp.configure()')) faults.push('iOS: the push service is not started');
  if (start.split('AppsFlyerAttribution.shared()').length < 3)
    faults.push('iOS: install attribution hears of no links');
  for (const unused of ['NSMicrophone', 'NSLocationAlways', 'NSFaceID']) {
    if (info.includes(unused)) faults.push(`iOS: asks for what no feature uses: ${unused}`);
  }
} finally {
  rmSync(folder, { recursive: true, force: true });
}
for (const fault of faults) console.error(fault);
process.exit(faults.length ? 1 : 0);
