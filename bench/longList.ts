import type { Browser, Page } from 'playwright-core';
import { go, openHome } from '../e2e/journey';
import { median, newStage, slowDown } from './pages';

/** Longer than this, and a thumb on the screen feels it. */
const SLOW = 50;
const ROUNDS = 3;
const THROWS = 20;

/** Throws the list up with the thumb, again and again, as whoever looks for something old does. */
async function throwUp(page: Page) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...at: number[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: at.map(y => ({ x: 180, y })) });
  for (let done = 0; done < THROWS; done++) {
    await touch('touchStart', 680);
    for (let y = 620; y > 100; y -= 60) await Promise.all([touch('touchMove', y), page.waitForTimeout(16)]);
    await touch('touchEnd');
    await page.waitForTimeout(300);
  }
}

/** Moves through the list on screen, and tells what its frames were like. */
async function scroll(page: Page) {
  // A thumb hovers over nothing.
  await page.mouse.move(0, 0);
  await slowDown(page);
  await page.evaluate(() => bench.recordFrames());
  await throwUp(page);
  const frames = await page.evaluate(() => bench.stopFrames());
  return { longest: Math.max(...frames), slow: frames.filter(frame => frame > SLOW).length / frames.length };
}

async function plainList(browser: Browser, url: string) {
  const stage = await newStage(browser, url);
  const { page, context } = stage;
  await stage.open();
  await page.getByRole('button', { name: 'Daftar' }).click();
  await page.getByText('Baris 5', { exact: true }).waitFor();
  const frames = await scroll(page);
  await context.close();
  return frames;
}

async function inbox(browser: Browser, url: string) {
  const stage = await newStage(browser, url);
  const { page, context } = stage;
  await openHome(stage, '10');
  await go(page, 'CHAT');
  const rows = page.getByRole('button', { name: 'CS Kelvora' });
  await rows.first().waitFor();
  const frames = await scroll(page);
  const drawn = await rows.count();
  await context.close();
  return { ...frames, drawn };
}

/** The inbox with 2,000 conversations beside the shell's plain list of as many rows, in turn; of each the middle round. */
export async function longList(browser: Browser, appUrl: string, shellUrl: string) {
  const app: Awaited<ReturnType<typeof inbox>>[] = [];
  const shell: Awaited<ReturnType<typeof plainList>>[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    shell.push(await plainList(browser, shellUrl));
    app.push(await inbox(browser, appUrl));
  }
  const middle = (rounds: typeof shell) => ({
    longest: median(rounds.map(({ longest }) => longest)),
    slow: median(rounds.map(({ slow }) => slow)),
  });
  return { app: middle(app), shell: middle(shell), drawn: Math.max(...app.map(({ drawn }) => drawn)) };
}
