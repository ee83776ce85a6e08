// The browser build that the browser tests open: minified, talking to the address it was loaded from, without waits.
import { spawnSync } from 'node:child_process';

const build = spawnSync(
  process.execPath,
  ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', 'dist-tests'],
  {
    stdio: 'inherit',
    env: {
      ...process.env,
      CI: '1',
      EXPO_PUBLIC_SERVER_ORIGIN: 'page',
      EXPO_PUBLIC_FIRST_SINGLE_LOGIN_WAIT: '0',
      EXPO_PUBLIC_RETRY_DELAY: '200',
    },
  },
);
process.exit(build.status ?? 1);
