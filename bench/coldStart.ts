import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser } from 'playwright-core';
import { folders } from './builds';
import { median, newStage, slowDown } from './pages';

const PAIRS = Number(process.env.PAIRS) || 16;

/** Loads a build for the first time, until the screen with this text is usable. */
async function load(browser: Browser, url: string, text: string) {
  const { page, context, open } = await newStage(browser, url);
  await context.addInitScript(first => Object.assign(window, { start: bench.usable(first) }), text);
  await slowDown(page);
  await open();
  const time = await page.evaluate(() => (window as unknown as { start: Promise<number> }).start);
  const scripts = await page.evaluate(
    until =>
      performance
        .getEntriesByType('resource')
        .filter(entry => entry.startTime < until && entry.name.endsWith('.js'))
        .map(entry => new URL(entry.name).pathname),
    time,
  );
  await context.close();
  return { time, scripts };
}

/** How many times longer than the shell the app takes to its first screen, and the gzipped bytes of script for it. */
export async function coldStart(browser: Browser, appUrl: string, shellUrl: string) {
  const ratios: number[] = [];
  let scripts: string[] = [];
  // The first pair warms the browser up.
  for (let pair = 0; pair < Math.max(PAIRS, 2); pair++) {
    const shell = await load(browser, shellUrl, 'Beranda');
    const app = await load(browser, appUrl, 'Setuju');
    if (pair) ratios.push(app.time / shell.time);
    scripts = app.scripts;
  }
  const bytes = scripts.reduce((sum, file) => sum + gzipSync(readFileSync(join(folders.app, file))).length, 0);
  return { ratio: median(ratios), bytes };
}
