import type { Browser } from 'playwright-core';
import { home, signInToHome } from '../e2e/journey';
import { median, newStage, slowDown } from './pages';

/** What buttons of the signed-in home begin with, and a text that only their screens show. */
const taps: [button: string, text: string][] = [
  ['Profil', 'Ubah Kata Sandi'],
  ['Pesan', 'CS Kelvora'],
  ['Temukan Produk', 'Pedagang Pulsa'],
  // Last: the way back from here opens the home anew, with its pop-up.
  ['Bantuan', 'Kantor Cabang'],
];

const ROUNDS = 5;

/** First visits; every answer of the server takes 100 ms. */
async function visits(browser: Browser, url: string) {
  const stage = await newStage(browser, url);
  const { page, context, backend } = stage;
  await signInToHome(stage);
  // The banners' pop-up lies over the buttons.
  await page.getByRole('button', { name: 'Tutup' }).filter({ visible: true }).first().click();
  await backend.control('faults', { path: '*', times: 1_000_000, kind: 'delay', value: 100 });
  await slowDown(page);
  const times: { life: number; usable: number }[] = [];
  for (const [button, text] of taps) {
    const [time] = await Promise.all([
      page.evaluate(shown => bench.tap(shown), text),
      page
        .getByRole('button', { name: new RegExp(`^${button}`) })
        .first()
        .click(),
    ]);
    times.push(time);
    await page.waitForTimeout(1000);
    await page.keyboard.press('Escape');
    await page.getByText(text).first().waitFor({ state: 'detached' });
    await home(page).waitFor();
  }
  await context.close();
  await backend.control('reset', {});
  return times;
}

/** Each tap in its middle round: that is what a borrower gets. */
export async function tapTimes(browser: Browser, url: string) {
  const rounds: Awaited<ReturnType<typeof visits>>[] = [];
  while (rounds.length < ROUNDS) rounds.push(await visits(browser, url));
  const middle = (tap: number, what: 'life' | 'usable') =>
    median(rounds.map(round => round[tap]?.[what] ?? Number.NaN));
  return taps.map(([button], tap) => ({ button, life: middle(tap, 'life'), usable: middle(tap, 'usable') }));
}
