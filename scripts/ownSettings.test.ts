/*
 * Starts Expo's development server on a tiny project with an .env file and checks that the script
 * it serves lacks the value from that file. The project uses copies of the real Metro and Babel
 * settings. The server is told to end and the folder is removed even when a check fails.
 */
import { spawn } from 'node:child_process';
import { cpSync, mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { get, type IncomingMessage } from 'node:http';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';

// The bundler overlooks such files in the system's folder for temporary ones.
const folder = 'dist-settings';
afterEach(() => rmSync(folder, { recursive: true, force: true }));

/**
 * A failed request, such as a refused connection while the server still starts, is repeated after
 * 200 ms, without a limit here.
 */
const ask = (url: string): Promise<string> =>
  new Promise<IncomingMessage>((answered, failed) => get(url, answered).on('error', failed)).then(text, () =>
    new Promise(again => setTimeout(again, 200)).then(() => ask(url)),
  );

test('what npm start builds has no settings of a file', async () => {
  mkdirSync(folder, { recursive: true });
  for (const file of ['metro.config.js', 'babel.config.js', 'scripts/knownFunctions.js']) {
    cpSync(file, join(folder, file));
  }
  const files = {
    'package.json': '{ "name": "app", "main": "index.js" }',
    'app.json': '{ "expo": { "name": "app", "slug": "app", "platforms": ["web"], "web": { "bundler": "metro" } } }',
    'index.js': 'console.log(process.env.EXPO_PUBLIC_WORD);',
    '.env': 'EXPO_PUBLIC_WORD=of-a-file',
  };
  for (const [name, content] of Object.entries(files)) writeFileSync(join(folder, name), content);
  // Taken from the process number, so that runs side by side seldom meet: process 123456 gets port
  // 23456.
  const port = 20_000 + (process.pid % 10_000);
  const app = spawn(process.execPath, ['../node_modules/expo/bin/cli', 'start', '--localhost', '--port', `${port}`], {
    cwd: folder,
    // Headless, it fetches no debugger.
    env: { ...process.env, NODE_ENV: 'development', EXPO_NO_TYPESCRIPT_SETUP: '1', EXPO_UNSTABLE_HEADLESS: '1' },
    stdio: 'ignore',
  });
  try {
    const script = await ask(`http://localhost:${port}/index.bundle?platform=web&dev=true`);
    // Shows that the module is in the answer at all; an error page without the value would pass
    // the next check alone.
    expect(script).toContain('EXPO_PUBLIC_WORD');
    expect(script).not.toContain('of-a-file');
  } finally {
    app.kill();
  }
});
