/*
 * Prepares what the benchmarks run on: a browser, a served build, a phone-like page and the middle
 * of several readings. A build is served first, and its url then goes to newStage, which gives a
 * fresh context and page in the shape that the browser stories use. Slowing down is a separate
 * call on that page, so sign-in and other preparation can run at full speed before it.
 */
import { join } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import { startBackend } from '../backend/server';
import { backendAt } from '../e2e/backendAt';
import type { Stage } from '../e2e/story';

declare global {
  /** Written in inPage.js. */
  var bench: {
    usable(text: string): Promise<number>;
    tap(text: string): Promise<{ life: number; usable: number }>;
    recordFrames(): void;
    stopFrames(): number[];
  };
}

export const launch = (more: string[] = []) =>
  chromium.launch({
    executablePath: process.env.CHROMIUM || '/usr/bin/chromium',
    args: ['--disable-background-networking', ...more],
  });

/** A build on a port of its own, behind a back end of its own. */
export async function serve(appFolder: string) {
  // Port 0 lets the system pick a free port, so two builds can be served side by side; the real
  // number is read back from the server.
  const server = await startBackend({ port: 0, appFolder });
  return { url: `http://127.0.0.1:${server.port}`, close: server.close };
}

/** As on a cheap phone. */
export async function slowDown(page: Page): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
}

/** A page that knows nothing yet, with what the steps of the browser stories need. */
export async function newStage(browser: Browser, url: string): Promise<Stage> {
  const context = await browser.newContext({
    viewport: { width: 360, height: 740 },
    locale: 'id-ID',
    timezoneId: 'Asia/Jakarta',
    geolocation: { latitude: -6.2, longitude: 106.8 },
    permissions: ['geolocation', 'camera', 'notifications'],
  });
  // Init scripts run before a page's own scripts at each navigation, so window.bench is there from
  // the start and survives reloads.
  await context.addInitScript({ path: join(__dirname, 'inPage.js') });
  const page = await context.newPage();
  page.setDefaultTimeout(30_000);
  const open = async (path = '/') => void (await page.goto(url + path));
  return { page, context, backend: backendAt(url), open, spoil: () => {} };
}

export function median(numbers: number[]): number {
  // Of five numbers both indexes are 2, so the middle one is averaged with itself; of four they
  // are 1 and 2. An empty list gives NaN.
  const sorted = numbers.toSorted((a, b) => a - b);
  const middle = sorted.length / 2;
  return ((sorted[Math.ceil(middle) - 1] ?? Number.NaN) + (sorted[Math.floor(middle)] ?? Number.NaN)) / 2;
}
