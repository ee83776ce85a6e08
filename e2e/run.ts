// Runs the stories in real Chromium against the real back end. Words behind the command choose stories by name.
import { mkdirSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { writeCameraFile } from './cameraFile';
import { people } from './people';
import { inTime, loadStories, playAll } from './playAll';
import { putPromoAway } from './steps';
import { type Backend, type Story, stories } from './story';

/**
 * Holds the pictures of failed stories and, while a run lasts, its camera file. The pictures
 * remain afterwards.
 */
const pictures = join(tmpdir(), 'kelvora-stories');

/**
 * Every story gets a browser context of its own, so stories running side by side share no storage,
 * cookies or permissions.
 */
async function play(browser: Browser, { name, act }: Story, backend: Backend) {
  const context = await browser.newContext({
    viewport: { width: 360, height: 740 },
    locale: 'id-ID',
    timezoneId: 'Asia/Jakarta',
    geolocation: { latitude: -6.2, longitude: 106.8 },
    permissions: ['geolocation', 'camera', 'clipboard-read', 'clipboard-write', 'notifications'],
  });
  const page = await context.newPage();
  page.setDefaultTimeout(30_000);
  await putPromoAway(page);
  // An error on the page doesn't stop a story. It is collected here and fails the story at its
  // end, even if every step went well.
  const troubles: string[] = [];
  page.on('pageerror', error => troubles.push(`error on the page: ${error.message}`));
  try {
    await inTime(
      act({
        page,
        context,
        backend,
        open: async (path = '/') => void (await page.goto(backend.url + path)),
        spoil: () => {},
      }),
    );
    if (troubles.length) throw new Error('the app has told errors');
  } catch (error) {
    // Runs of other characters become one hyphen: `two taps, 120 ms apart` gives
    // `two-taps-120-ms-apart`.
    const picture = join(pictures, `${name.replace(/\W+/g, '-')}.png`);
    // Taken before the context closes. If the picture itself fails, that is ignored so the real
    // error isn't replaced.
    await page.screenshot({ path: picture }).catch(() => {});
    throw new Error([error instanceof Error ? error.message : error, ...troubles, `Picture: ${picture}`].join('\n'));
  } finally {
    await context.close();
  }
}

async function main() {
  mkdirSync(pictures, { recursive: true });
  // Loading the files registers their stories, so it has to come before `stories` is read below.
  await loadStories(__dirname);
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
  // By default 65 percent of the processors play, but at least one: 8 give 5, and 1 gives 1. An
  // unset or zero `PLAYERS` counts as no choice.
  await playAll(
    stories.map(story => ({ name: story.name, act: backend => play(browser, story, backend) })),
    Number(process.env.PLAYERS) || Math.max(1, Math.floor(availableParallelism() * 0.65)),
    process.env.APP_FOLDER || 'dist-tests',
  );
  await browser.close();
  rmSync(cameraFile);
  // Without an argument this ends with `process.exitCode`, if one has been set.
  process.exit();
}

main();
