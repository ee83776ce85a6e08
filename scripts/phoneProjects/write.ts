import { spawnSync } from 'node:child_process';
import { cpSync, readdirSync, readFileSync, symlinkSync } from 'node:fs';
import { join, resolve } from 'node:path';
import '../ownSettings.js';

const parts = [
  'app.config.ts',
  'src/core',
  'package.json',
  'plugins',
  'assets',
  'development',
  'index.ts',
  'babel.config.js',
];

/** What a release would set, so that it shows in the projects. */
export const given = {
  BUILD_NUMBER: '42',
  EXPO_PUBLIC_SERVER_ORIGIN: 'https://server.example',
  RESET_PAGES_PATH: '/pin/reset/',
};

/** Settings of a release that name files, which the empty folder doesn't have. */
const without = { GOOGLE_SERVICES_JSON: '', GOOGLE_SERVICES_PLIST: '', UPDATES_ADDRESS: '' };

/** Firebase's plugin doesn't know this start of the app; ours does its work. */
const KNOWN_WARNING = 'Unable to determine correct Firebase insertion point';

/** A library's own part of one of the projects. */
export interface Library {
  name: string;
  /** Android: where its build.gradle lies. iOS: its podspec. */
  path: string;
}

export interface Projects {
  folder: string;
  android: Library[];
  ios: Library[];
  faults: string[];
}

function run(folder: string, ...args: string[]) {
  const env = { ...process.env, ...given, ...without, CI: '1', EXPO_NO_GIT_STATUS: '1' };
  const { status, stdout, stderr } = spawnSync(process.execPath, args, { cwd: folder, env, encoding: 'utf8' });
  if (status !== 0) throw new Error(`${args.join(' ')} failed:\n${stdout}\n${stderr}`);
  return { stdout, stderr };
}

type Linked = {
  dependencies: Record<string, { platforms: { ios?: { podspecPath: string }; android?: { sourceDir: string } } }>;
};
type Modules = {
  modules: {
    packageName: string;
    pods?: { podName: string; podspecDir: string }[];
    projects?: { sourceDir: string }[];
  }[];
};

/** The libraries that the builds will link, as the builds themselves ask for them. */
function linked(folder: string, platform: 'android' | 'ios'): Library[] {
  const ask = (...args: string[]) =>
    JSON.parse(
      run(folder, '--eval', "require('expo/bin/autolinking')", 'autolinking', ...args, '--json', '--platform', platform)
        .stdout,
    );
  const found: Library[] = [];
  for (const [name, { platforms }] of Object.entries((ask('react-native-config') as Linked).dependencies)) {
    const path = platforms.ios?.podspecPath ?? platforms.android?.sourceDir;
    if (path) found.push({ name, path });
  }
  for (const { packageName: name, pods = [], projects = [] } of (ask('resolve') as Modules).modules) {
    for (const pod of pods) found.push({ name, path: join(pod.podspecDir, `${pod.podName}.podspec`) });
    for (const { sourceDir } of projects) found.push({ name, path: sourceDir });
  }
  return found;
}

/** Writes both projects into an empty folder, as a build would. */
export function writeProjects(folder: string): Projects {
  for (const name of parts) cpSync(name, join(folder, name), { recursive: true });
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  const { stdout, stderr } = run(folder, 'node_modules/expo/bin/cli', 'prebuild', '--no-install');
  const faults = `${stdout}\n${stderr}`
    .split('\n')
    .filter(line => line.startsWith('»') && !line.includes(KNOWN_WARNING))
    .map(line => `A plugin warns: ${line.slice(2)}`);
  for (const platform of ['android', 'ios']) {
    const codegen = 'node_modules/react-native/scripts/generate-codegen-artifacts.js';
    run(folder, codegen, '--path', '.', '--targetPlatform', platform, '--outputPath', `generated/${platform}`);
  }
  return { folder, android: linked(folder, 'android'), ios: linked(folder, 'ios'), faults };
}

/** All files below a folder whose names match, with their texts. */
export function texts(folder: string, name: RegExp): { file: string; text: string }[] {
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(file => name.test(file))
    .map(file => ({ file, text: readFileSync(join(folder, file), 'utf8') }));
}
