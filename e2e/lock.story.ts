import type { Page } from 'playwright-core';
import { RouteConstants } from '../src/core/navigation/RouteConstants';
import { type RouteName, routes } from '../src/core/navigation/routes';
import { begin, borrower, enterPin, openScreen, press, signIn } from './steps';
import { type Stage, story } from './story';

const lock = (page: Page) => page.getByText('VALIDASI PIN');
const home = (page: Page) => page.getByText('Citra Maharani').first();

async function enter(stage: Stage) {
  await begin(stage);
  await go(stage.page, RouteConstants.LOGIN);
  await signIn(stage.page);
  await enterPin(stage.page);
  await home(stage.page).waitFor();
}

/** Asks the app for a screen as its own code does. */
const go = (page: Page, constant: string) =>
  page.evaluate(name => (globalThis as unknown as { openScreen(name: string): void }).openScreen(name), constant);

/** Fails when anything but the lock, or a page that is open to everyone, can be seen. */
async function staysShut(page: Page, way: string) {
  const seen = await page.locator('#root').innerText();
  for (const secret of ['Citra', 'Saldo', 'belum tersedia']) {
    if (seen.includes(secret)) throw new Error(`${way} shows "${secret}" without the PIN:\n${seen}`);
  }
}

story('a stored session opens behind the PIN, on the home', async stage => {
  await enter(stage);
  await stage.page.reload();
  await lock(stage.page).waitFor();
  await staysShut(stage.page, 'A restart');
  await enterPin(stage.page);
  await home(stage.page).waitFor();
});
