// Runs the stories in real Chromium against the real back end. Words behind the command choose stories by name.
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { startBackend } from '../backend/server';
import { backendAt } from './backendAt';
import { writeCameraFile } from './cameraFile';
import { people } from './people';
import { promo } from './steps';
import { type Story, stories } from './story';

/** Ends a story that hangs; a busy machine plays the longest for three minutes. */
const STORY_LIMIT = 300_000;
const wanted = process.argv.slice(2).map(word => word.toLowerCase());
const pictures = join(tmpdir(), 'kelvora-stories');

async function play(browser: Browser, { name, act }: Story): Promise<string | undefined> {
  const server = await startBackend({ port: 0, appFolder: process.env.APP_FOLDER || 'dist-tests' });
  const url = `http://127.0.0.1:${server.port}`;
  const context = await browser.newContext({
    viewport: { width: 360, height: 740 },
    locale: 'id-ID',
    timezoneId: 'Asia/Jakarta',
    geolocation: { latitude: -6.2, longitude: 106.8 },
    permissions: ['geolocation', 'camera', 'clipboard-read', 'clipboard-write', 'notifications'],
  });
  const page = await context.newPage();
  page.setDefaultTimeout(30_000);
  // The promotional pop-up comes when it likes, also under an alert; stories that aren't about it put it away.
  await page.addLocatorHandler(promo(page), pop =>
    pop
      .getByLabel('Tutup')
      // It gives way by itself when an alert opens.
      .dispatchEvent('click', undefined, { timeout: 500 })
      .catch(() => {}),
  );
  const troubles: string[] = [];
  page.on('pageerror', error => troubles.push(`error on the page: ${error.message}`));
  let limit: NodeJS.Timeout | undefined;
  try {
    await Promise.race([
      act({
        page,
        context,
        backend: backendAt(url),
        open: async (path = '/') => void (await page.goto(url + path)),
      }),
      new Promise((_, fail) => {
        limit = setTimeout(() => fail(new Error('took too long')), STORY_LIMIT);
      }),
    ]);
    if (troubles.length) throw new Error(troubles.join('\n'));
  } catch (error) {
    const picture = join(pictures, `${name.replace(/\W+/g, '-')}.png`);
    await page.screenshot({ path: picture }).catch(() => {});
    return [error instanceof Error ? error.message : String(error), ...troubles, `Picture: ${picture}`].join('\n');
  } finally {
    clearTimeout(limit);
    await context.close();
    await server.close();
  }
}

async function main() {
  mkdirSync(pictures, { recursive: true });
  for (const file of readdirSync(__dirname)) if (file.endsWith('.story.ts')) await import(join(__dirname, file));
  const queue = stories.filter(({ name }) => wanted.every(word => name.toLowerCase().includes(word)));
  // Of this run alone: another one would write it while the browser reads.
  const cameraFile = join(pictures, `camera-${process.pid}.y4m`);
  writeCameraFile(cameraFile, people.citra);
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM || '/usr/bin/chromium',
    args: [
      '--use-fake-device-for-media-stream',
      // Whoever photographs something in a story sees an ID card, lying where the camera's guide asks for it.
      `--use-file-for-fake-video-capture=${cameraFile}`,
      '--use-fake-ui-for-media-stream',
      '--disable-background-networking',
    ],
  });
  let passed = 0;
  let failed = 0;
  const player = async () => {
    for (let next = queue.shift(); next; next = queue.shift()) {
      const start = Date.now();
      const trouble = await play(browser, next);
      if (trouble) failed++;
      else passed++;
      console.log(`${trouble ? '✗' : '✓'} ${next.name} (${((Date.now() - start) / 1000).toFixed(1)} s)`);
      if (trouble) console.log(trouble.replace(/^/gm, '    '));
    }
  };
  const players = Number(process.env.PLAYERS) || Math.max(1, Math.floor(availableParallelism() / 2));
  await Promise.all(Array.from({ length: players }, player));
  await browser.close();
  rmSync(cameraFile);
  console.log(`${passed} stories passed, ${failed} failed`);
  if (process.env.REPORT) writeFileSync(process.env.REPORT, JSON.stringify({ passed, failed }));
  process.exit(failed ? 1 : 0);
}

main();
