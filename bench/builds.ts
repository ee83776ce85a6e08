/*
 * Makes the production builds that the benchmarks compare and measures their size on disk. The
 * builds run one after another as child processes, and the first failure stops the rest. Both
 * measuring functions read finished folders, so a build has to come before them, and they throw
 * when they find nothing to measure rather than report zero.
 */
import { spawnSync } from 'node:child_process';
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { gzipSync } from 'node:zlib';
import '../scripts/ownSettings.js';

export const folders = {
  app: 'dist-tests',
  shell: 'dist-shell',
  appPhone: 'dist-bench',
  shellPhone: 'dist-shell-phone',
};
/**
 * Absolute, because the shell's builds run in bench/shell, where a relative path would lead
 * elsewhere; their output folders are resolved for the same reason.
 */
const expo = resolve('node_modules/expo/bin/cli');

function run(args: string[], cwd = '.'): void {
  const { status, stdout, stderr } = spawnSync(process.execPath, args, {
    cwd,
    env: { ...process.env, CI: '1' },
    encoding: 'utf8',
  });
  // A process ended by a signal has the status null, which also counts as failed.
  if (status !== 0) throw new Error(`${args.join(' ')} failed:\n${stdout}\n${stderr}`);
}

/** The production builds of the app and of the shell, for the browser and for Android. */
export function build(): void {
  run([resolve('node_modules/tsx/dist/cli.mjs'), 'scripts/buildForTests.ts']);
  run([expo, 'export', '--platform', 'android', '--output-dir', folders.appPhone]);
  run([expo, 'export', '--platform', 'web', '--output-dir', resolve(folders.shell)], 'bench/shell');
  run([expo, 'export', '--platform', 'android', '--output-dir', resolve(folders.shellPhone)], 'bench/shell');
}

/** The largest browser file that comes after the start, gzipped. */
export function largestLateFile(folder: string): { name: string; bytes: number } {
  const scripts = join(folder, '_expo/static/js/web');
  const start = readFileSync(join(folder, 'index.html'), 'utf8');
  // A script that index.html names is loaded at the start, so only the others are late.
  const late = readdirSync(scripts).filter(file => file.endsWith('.js') && !start.includes(file));
  const sizes = late.map(name => ({ name, bytes: gzipSync(readFileSync(join(scripts, name))).length }));
  const [largest] = sizes.sort((a, b) => b.bytes - a.bytes);
  if (!largest) throw new Error(`${scripts} holds no late file`);
  return largest;
}

/** Bytes of Hermes bytecode in a phone build. */
export function bytecodeSize(folder: string): number {
  // Names come relative to the folder, with subfolders included, so joining them gives the full
  // path.
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter(file => file.endsWith('.hbc'));
  if (!files.length) throw new Error(`${folder} holds no bytecode`);
  return files.reduce((sum, file) => sum + statSync(join(folder, file)).size, 0);
}
