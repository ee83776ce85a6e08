// npm start: set-up, back end, app; ends everything together.
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { stripVTControlCharacters } from 'node:util';
import './ownSettings.js';
import { phoneSettings, reachFromAndroid, requirePhoneTools, writePhoneProject } from './phoneTools.mjs';
import { installPackages, requireNode, root, stop } from './setUp.mjs';

const appPort = port('APP_PORT', 8081);
const backendPort = port('BACKEND_PORT', 4000);
const phone = process.argv[2]; // android, ios or nothing for the browser
/**
 * Filled by run and emptied of life by end; each entry leads a process group.
 */
const children = [];

/**
 * Unset takes the usual port. Text such as "80a" becomes NaN and is refused, as are 0, 80.5 and
 * 70000.
 */
function port(name, usual) {
  const value = Number(process.env[name] ?? usual);
  if (!Number.isInteger(value) || value < 1 || value > 65535) stop(`${name} must be a port number.`);
  return value;
}

/**
 * Tries the port by listening on it for a moment. The promise resolves only once the probe has
 * closed, so the port is free again for the program that needs it.
 */
function requireFree(number, setting) {
  return new Promise(done => {
    const probe = createServer();
    probe.once('error', () => stop(`Port ${number} is in use: free it, or choose another with ${setting}.`));
    probe.listen(number, '127.0.0.1', () => probe.close(done));
  });
}

function end(code) {
  for (const child of children) {
    try {
      // A negative number signals the whole group, so grandchildren get it too; it throws when the
      // group no longer exists.
      process.kill(-child.pid, 'SIGTERM');
    } catch {
      // already gone
    }
  }
  process.exit(code);
}

function run(name, file, args, env = {}) {
  // A group of its own, so that its own children end with it.
  const child = spawn(process.execPath, [join(root, 'node_modules', file), ...args], {
    cwd: root,
    detached: true,
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  // Quiet output is kept to its last 4000 characters and shown only if the program stops.
  let last = '';
  const keep = chunk => {
    // A phone's build takes minutes: it tells how far it is.
    if (process.env.VERBOSE || args[0]?.startsWith('run:')) process.stdout.write(chunk);
    else last = (last + chunk).slice(-4000);
  };
  child.stdout.on('data', keep);
  child.stderr.on('data', keep);
  // Neither program is meant to finish by itself: even exit code 0 ends the other one and the
  // whole run.
  child.on('exit', code => {
    fail(`${last}\n${name} stopped (code ${code}).`);
  });
  children.push(child);
}

/**
 * Asks every 300 ms until the address answers. A refused connection means "not up yet" and is
 * tried again, while an answer with an error status ends the run at once. The one time limit
 * covers all tries together and also breaks off a request that hangs.
 */
async function answers(url, seconds) {
  const limit = AbortSignal.timeout(seconds * 1000);
  while (!limit.aborted) {
    const answer = await fetch(url, { signal: limit }).catch(() => undefined);
    if (answer?.ok) return answer;
    if (answer) fail(`${url} answered with an error:\n${plain(await answer.text())}`);
    await new Promise(again => setTimeout(again, 300));
  }
  fail(`${url} did not answer within ${seconds} seconds.`);
}

/**
 * Unlike stop, this also ends the children; use it for anything that goes wrong once run has been
 * called.
 */
function fail(sentence) {
  console.error(`\n${sentence}`);
  end(1);
}

/** The message of a failed build, without its JSON and colours. */
function plain(text) {
  try {
    return stripVTControlCharacters(JSON.parse(text).message);
  } catch {
    return text.slice(0, 2000);
  }
}

// Detached children don't get the terminal's Ctrl-C themselves, so end has to pass it on.
process.on('SIGINT', () => end(0));
process.on('SIGTERM', () => end(0));
process.on('SIGHUP', () => end(0));

// Checks come before the slow installation, and all of it before the first child starts: until
// then stop may exit without leaving anything running.
requireNode();
if (phone) requirePhoneTools(phone);
await requireFree(appPort, 'APP_PORT');
await requireFree(backendPort, 'BACKEND_PORT');
installPackages();

const backend = `http://127.0.0.1:${backendPort}`;
const app = `http://localhost:${appPort}`;
const settings = {
  EXPO_PUBLIC_SERVER_ORIGIN: backend,
  BROWSER: 'none',
  ...(phone && phoneSettings(phone)),
};
// Gets the same settings as the app's own start below, so project and build agree.
if (phone) writePhoneProject(phone, settings);

console.log('Starting the back end and the app …');
run('The back end', 'tsx/dist/cli.mjs', ['backend/main.ts'], { BACKEND_PORT: String(backendPort), APP_ORIGIN: app });
// A browser finds it on this machine; a phone may come by the network.
const command = phone ? [`run:${phone}`] : ['start', '--web', '--localhost'];
// For android this becomes "run:android --port 8081"; the "run:" at its head is what makes run
// print the output live.
run('The app', 'expo/bin/cli', [...command, '--port', `${appPort}`], settings);
if (phone === 'android') reachFromAndroid(backendPort);
/**
 * Doubles as the wait for the back end: the table below needs its accounts.
 */
const accounts = await (await answers(`${backend}/_control/accounts`, 30)).json();
if (!phone) {
  const page = await (await answers(app, 120)).text();
  // The first build of the script takes longest: have it done before anybody looks.
  const script = page.match(/<script src="([^"]+)"/)?.[1];
  // The script's address may be relative, so it is resolved against the app's. Asking for it makes
  // the bundler build it.
  if (script) await answers(new URL(script, app), 300);
}

console.log(`
Kelvora runs:  ${phone ? 'on the phone, once it is built; the first time takes minutes' : app}
One-time codes: ${backend}/_control/outbox

Phone number    Password        PIN      State`);
// Padding matches the heading above; an account without a PIN shows a dash.
for (const { telephone, password, pin, about } of accounts) {
  console.log([telephone.padEnd(15), password.padEnd(15), (pin || '–').padEnd(8), about].join(' '));
}
console.log('\nCtrl-C ends both.');
