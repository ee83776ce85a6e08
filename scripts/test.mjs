// npm test: the whole project, from a fresh clone. The last line counts what passed and failed.
import { spawn } from 'node:child_process';
import { readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { findChromium, installPackages, requireNode, root } from './setUp.mjs';

requireNode();
installPackages();

let passed = 0;
let failed = 0;

function run(file, args, env = {}) {
  return new Promise(done => {
    const child = spawn(process.execPath, [join(root, 'node_modules', file), ...args], {
      cwd: root,
      env: { ...process.env, TZ: 'Asia/Jakarta', ...env },
      stdio: ['ignore', 'inherit', 'inherit'],
    });
    child.on('exit', code => done(code === 0));
  });
}

async function step(name, work) {
  const start = Date.now();
  console.log(`\n── ${name}`);
  const ok = await work();
  console.log(`── ${name}: ${ok ? 'passed' : 'FAILED'} (${Math.round((Date.now() - start) / 1000)} s)`);
  return ok;
}

async function check(name, work) {
  if (await step(name, work)) passed++;
  else failed++;
}

/** Runs a test program that writes {passed, failed} to a file, and counts its tests. */
async function tests(name, work) {
  const report = join(tmpdir(), `kelvora-${process.pid}-${name}.json`);
  const ok = await step(name, () => work(report));
  let counted = { passed: 0, failed: 0 };
  try {
    const result = JSON.parse(readFileSync(report, 'utf8'));
    counted = {
      passed: result.numPassedTests ?? result.passed,
      failed: result.numFailedTests ?? result.failed,
    };
  } catch {
    // It ended before it could report.
  }
  rmSync(report, { force: true });
  passed += counted.passed;
  // A suite that does not even load has no failed test, yet it failed.
  failed += ok ? counted.failed : Math.max(counted.failed, 1);
}

const [chromium] = await Promise.all([
  findChromium(),
  check('Types, phones', () => run('typescript/bin/tsc', ['--noEmit', '-p', 'tsconfig.json'])),
  check('Types, browser', () => run('typescript/bin/tsc', ['--noEmit', '-p', 'tsconfig.web.json'])),
  check('Lint', () => run('@biomejs/biome/bin/biome', ['check', '--error-on-warnings', '.'])),
]);
await tests('Unit and screen tests', report =>
  run('jest/bin/jest.js', ['--silent', '--json', `--outputFile=${report}`]),
);
await Promise.all([
  check('Phone bundles', () => run('tsx/dist/cli.mjs', ['scripts/buildForTests.ts', 'phones'])),
  check('Phone projects', () => run('tsx/dist/cli.mjs', ['scripts/checkPhoneProjects.ts'])),
  check('Browser bundle', () => run('tsx/dist/cli.mjs', ['scripts/buildForTests.ts'])),
]);
const playOn = phone => report => run('tsx/dist/cli.mjs', ['e2e/phone/run.ts', `${phone}:`], { REPORT: report });
// All phones of a run share one thread.
await Promise.all([tests('Android stories', playOn('android')), tests('iPhone stories', playOn('ios'))]);
await tests('Browser tests', report => run('tsx/dist/cli.mjs', ['e2e/run.ts'], { CHROMIUM: chromium, REPORT: report }));

console.log(`\n${passed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
