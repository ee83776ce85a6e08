// What a fresh clone needs before anything else runs. Plain Node: no package is there yet.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { accessSync, constants, existsSync, readFileSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

/**
 * Ends the process on the spot, so callers need no return after it: what follows a call may rely
 * on the check having passed.
 */
export function stop(sentence) {
  console.error(`\n${sentence}`);
  process.exit(1);
}

/**
 * Compares the major number only: 20.11.1 counts as 20 and passes, 18.19.0 counts as 18 and stops.
 */
export function requireNode(major = 20) {
  if (Number(process.versions.node.split('.')[0]) < major) {
    stop(`Kelvora needs Node.js ${major} or newer; this is ${process.versions.node}.`);
  }
}

/** Installs the packages when they are missing or belong to another lock file. */
export function installPackages() {
  const lock = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');
  // The mark holds the hash of the lock file that was installed. It lies inside node_modules, so
  // deleting that folder also asks for a new installation.
  const mark = join(root, 'node_modules', '.installed-from');
  if (existsSync(mark) && readFileSync(mark, 'utf8') === lock) return;
  console.log('Installing packages (about a minute) …');
  // On Windows npm is a command script, which needs a shell to start. Only npm's error output
  // reaches the terminal.
  const install = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: ['ignore', 'ignore', 'inherit'],
    shell: process.platform === 'win32',
  });
  if (install.status !== 0) stop('The packages could not be installed: see the message of npm above.');
  // Written last: after a failed installation there is no matching mark, and the next run tries
  // again.
  writeFileSync(mark, lock);
}

const browserNames = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/**
 * The order of PATH decides first, the order of browserNames only within one folder. Gives
 * undefined when no folder has an executable of these names.
 */
function browserOnPath() {
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of browserNames) {
      const file = join(folder, name);
      try {
        accessSync(file, constants.X_OK);
        return file;
      } catch {
        // not here
      }
    }
  }
}

/** The browser for the tests: CHROMIUM, then PATH, then Debian's package where we may install it. */
export async function findChromium() {
  if (process.env.CHROMIUM) {
    if (!existsSync(process.env.CHROMIUM)) stop(`CHROMIUM names ${process.env.CHROMIUM}, which does not exist.`);
    return process.env.CHROMIUM;
  }
  const found = browserOnPath();
  if (found) return found;
  // Windows has no getuid, hence the optional call; 0 is the root user, who may install packages.
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium …');
    for (const words of ['update -qq', 'install -y -qq chromium'])
      await once(spawn('apt-get', words.split(' '), { stdio: 'ignore' }), 'exit');
    // Success is judged by looking through PATH again, not by the exit codes of apt-get.
    const installed = browserOnPath();
    if (installed) return installed;
  }
  stop('The browser tests need Chromium: install it (Debian: apt-get install chromium) or name it in CHROMIUM.');
}
