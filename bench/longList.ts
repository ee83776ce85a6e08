import type { Browser, Page } from 'playwright-core';
import { go, openHome } from '../e2e/journey';
import { newStage, slowDown } from './pages';

/** Longer than this, and a hand on the screen feels it. */
const SLOW = 50;
/** Both lists are longer. */
const LENGTH = 140_000;
const STEP = 600;

/** Scrolls through the list on screen, and tells what its frames were like. */
async function scroll(page: Page) {
  await slowDown(page);
  await page.mouse.move(180, 400);
  await page.evaluate(() => bench.recordFrames());
  for (let done = 0; done < LENGTH; done += STEP) await page.mouse.wheel(0, STEP);
  const frames = await page.evaluate(() => bench.stopFrames());
  return { longest: Math.max(...frames), slow: frames.filter(frame => frame > SLOW).length / frames.length };
}

/** The inbox with 2,000 conversations beside the shell's plain list of as many rows. */
export async function longList(browser: Browser, appUrl: string, shellUrl: string) {
  const plain = await newStage(browser, shellUrl);
  await plain.open();
  await plain.page.getByRole('button', { name: 'Daftar' }).click();
  await plain.page.getByText('Baris 5', { exact: true }).waitFor();
  const shell = await scroll(plain.page);
  await plain.context.close();

  const stage = await newStage(browser, appUrl);
  const { page, context } = stage;
  await openHome(stage, '10');
  await go(page, 'CHAT');
  const rows = page.getByRole('button', { name: 'CS Kelvora' });
  await rows.first().waitFor();
  const app = await scroll(page);
  const drawn = await rows.count();
  await context.close();
  return { app, shell, drawn };
}
