// The builds that the tests open: they talk to the address they are loaded from, without waits.
// For browsers as it is released; for both phones, with `phones` behind the command, as code that can be read.
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import './ownSettings.js';

const phones = ['android', 'ios'];
const builds = {
  browser: ['--platform', 'web', '--output-dir', 'dist-tests'],
  phones: [
    ...phones.flatMap(phone => ['--platform', phone]),
    '--no-bytecode',
    '--no-minify',
    '--output-dir',
    'dist-phones',
  ],
};
const build = process.argv[2] === 'phones' ? 'phones' : 'browser';

function run(command: string, args: string[]) {
  const { status } = spawnSync(command, args, {
    stdio: 'inherit',
    env: {
      ...process.env,
      CI: '1',
      EXPO_PUBLIC_SERVER_ORIGIN: 'page',
      EXPO_PUBLIC_FIRST_SINGLE_LOGIN_WAIT: '0',
      EXPO_PUBLIC_RETRY_DELAY: '200',
    },
  });
  if (status !== 0) process.exit(status ?? 1);
}

run(process.execPath, ['node_modules/expo/bin/cli', 'export', ...builds[build]]);

if (build === 'phones') {
  // The phones' engine must understand it, too. Its compiler replaces what it writes to, even the null device.
  const systems: Partial<Record<NodeJS.Platform, string>> = { darwin: 'osx', win32: 'win64' };
  const compiler = `node_modules/hermes-compiler/hermesc/${systems[process.platform] ?? 'linux64'}-bin/hermesc`;
  for (const phone of phones) {
    const folder = `dist-phones/_expo/static/js/${phone}`;
    for (const file of readdirSync(folder))
      run(compiler, ['-O0', '-w', '-emit-binary', '-out', `dist-phones/${phone}.hbc`, `${folder}/${file}`]);
  }
}
