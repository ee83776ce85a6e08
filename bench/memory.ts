import { go, signInToHome } from '../e2e/journey';
import { launch, newStage } from './pages';

const ROUNDS = 20;

/** Memory in use after many rounds of home, form and back, as a share of what it was before them. */
export async function memoryGrowth(url: string): Promise<number> {
  // Else most of it would be machine code, which the engine goes on writing for what runs often.
  const browser = await launch(['--js-flags=--jitless']);
  const stage = await newStage(browser, url);
  const { page, context } = stage;
  const session = await context.newCDPSession(page);
  const round = async () => {
    await go(page, 'CHANGE_PASSWORD');
    const field = page.getByRole('textbox').first();
    await field.waitFor();
    await page.keyboard.press('Escape');
    await field.waitFor({ state: 'detached' });
  };
  const used = async () => {
    await page.waitForTimeout(2000);
    await session.send('HeapProfiler.collectGarbage');
    return (await session.send('Runtime.getHeapUsage')).usedSize;
  };
  await signInToHome(stage);
  // The first home keeps copies of the banners, once.
  await page.waitForFunction(() => localStorage.getItem('bannerStatus') === '"saved"');
  // The first rounds bring code and fill caches.
  for (let count = 0; count < 3; count++) await round();
  const before = await used();
  for (let count = 0; count < ROUNDS; count++) await round();
  const after = await used();
  await browser.close();
  return after / before;
}
