// What `npm run android` and `npm run ios` need beside Node.
import { spawn, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';
import { root, stop } from './setUp.mjs';

function findAdb() {
  const { ANDROID_HOME, ANDROID_SDK_ROOT, LOCALAPPDATA } = process.env;
  const usual = [join(homedir(), 'Library/Android/sdk'), join(homedir(), 'Android/Sdk')];
  for (const sdk of [ANDROID_HOME, ANDROID_SDK_ROOT, LOCALAPPDATA && join(LOCALAPPDATA, 'Android/Sdk'), ...usual]) {
    const adb = sdk && join(sdk, 'platform-tools', process.platform === 'win32' ? 'adb.exe' : 'adb');
    if (adb && existsSync(adb)) return adb;
  }
}

export function requirePhoneTools(phone) {
  if (phone === 'android' && !findAdb()) {
    stop(
      'npm run android needs the Android SDK: install Android Studio, or name the folder of the SDK in ANDROID_HOME.',
    );
  }
  if (phone === 'ios' && spawnSync('xcrun', ['--find', 'simctl']).status !== 0) {
    stop('npm run ios needs a Mac with Xcode.');
  }
}

/** Writes the phone's project anew, so that it follows app.config.ts. */
export function writePhoneProject(phone, settings) {
  const args = ['node_modules/expo/bin/cli', 'prebuild', '--no-install', '--platform', phone];
  const env = { ...process.env, ...settings, EXPO_NO_GIT_STATUS: '1' };
  const { status } = spawnSync(process.execPath, args, { cwd: root, env, stdio: ['ignore', 'inherit', 'inherit'] });
  if (status !== 0) stop('The phone project could not be written: see above.');
}

export function phoneSettings(phone) {
  const pushService = phone === 'ios' ? process.env.GOOGLE_SERVICES_PLIST : process.env.GOOGLE_SERVICES_JSON;
  return {
    // The made-up project of the push service gives no token, and logins travel under one.
    ...(!pushService && { EXPO_PUBLIC_PUSH_TOKEN: 'token-of-a-phone-in-development' }),
    ...(phone === 'ios' && { IOS_SIMULATOR: '1' }),
  };
}

/** An Android phone takes 127.0.0.1 for itself: its calls to this port are handed on to the computer. */
export function reachFromAndroid(port) {
  spawn(findAdb(), ['wait-for-device', 'reverse', `tcp:${port}`, `tcp:${port}`], { stdio: 'ignore' });
}
