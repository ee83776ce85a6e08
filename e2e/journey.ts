import type { Page } from 'playwright-core';
import { type Destination, screens } from '../src/core/navigation/screens';
import { Endpoints } from '../src/network/endpoints';
import { begin, borrower, enterPin, fill, press, signIn } from './steps';
import type { Stage } from './story';

export const pinLock = (page: Page) => page.getByText('VALIDASI PIN');
export const choice = (page: Page) => page.getByText('Selamat Datang di Kelvora');
/** The shortcuts of the signed-in home. */
export const home = (page: Page) => page.getByText('Cara Bayar').first();

/** Asks the app for a screen as its own code does. */
export const go = (page: Page, constant: Destination) =>
  page.evaluate(name => (globalThis as unknown as { openScreen(name: string): void }).openScreen(name), constant);

/** Waits until a screen is on top, by the constant that opens it. */
export const reaches = (page: Page, to: Destination) =>
  page.waitForFunction(
    wanted => (globalThis as unknown as { currentScene(): string }).currentScene() === wanted,
    screens[to].screen,
  );

/** From the first start to the PIN lock, of the usual borrower if not of another. */
export async function signInToLock(stage: Stage, account = borrower) {
  await begin(stage);
  await go(stage.page, 'SIGN_IN');
  await signIn(stage.page, account);
  await pinLock(stage.page).waitFor();
}

/** From the PIN lock to the sign-in choice; the account stays on the device. */
export async function logOut(page: Page) {
  await press(page, 'Log Out');
  await press(page, 'Ya');
  await choice(page).waitFor();
}

/** Waits until the next start will know the account, and the phone is bound to it: the home is there a moment earlier. */
export const accountKept = (page: Page) =>
  page.evaluate(async () => {
    for (let looks = 0; looks < 900; looks++) {
      const file = await (await caches.open('documents')).match('/documents/accountInfo.json');
      if ((await file?.text())?.includes('"isBound":true')) return;
      await new Promise(requestAnimationFrame);
    }
    throw new Error('the account is not kept');
  });

/** Does what lets the home load, and waits until it begins to. */
export async function untilHomeLoads({ page, backend }: Stage, work: () => Promise<unknown>) {
  const loads = async () => (await backend.control<unknown[]>(`requests?path=${Endpoints.USERINFO3}`)).length;
  const before = await loads();
  await work();
  while ((await loads()) === before) await page.waitForTimeout(50);
}

/** From the PIN lock to the home, which begins to load a moment after it is there. */
const openWithPin = (stage: Stage) =>
  untilHomeLoads(stage, async () => {
    await enterPin(stage.page);
    await home(stage.page).waitFor();
  });

/** From the first start to the signed-in home, with the account kept on the device. */
export async function signInToHome(stage: Stage, account = borrower) {
  await signInToLock(stage, account);
  await openWithPin(stage);
  await accountKept(stage.page);
  // The first run of the app is its shortest.
  if (stage.restarts) await restart(stage);
}

/** The home of another demo account, by its last digits. */
export const openHome = (stage: Stage, lastDigits: string) =>
  signInToHome(stage, { ...borrower, telephone: `0812000000${lastDigits}` });

/** Ends the app and opens it again, up to the home. What was typed last is kept a moment later, so it gets that moment. */
export async function restart(stage: Stage) {
  await stage.page.waitForTimeout(600);
  await stage.page.reload();
  await openWithPin(stage);
}

/** From the home of the borrower with money in the wallet up to the PIN of a purchase. */
export async function orderData({ page }: Stage) {
  await go(page, 'PURCHASE_PREPAID_PULSA');
  await fill(page, 'Nomor HP', '081299998888');
  await page.getByRole('button', { name: /^Produk, / }).click();
  await page.getByRole('radio', { name: 'Data 3 GB' }).click();
  await page.getByText('26.000').last().waitFor();
  await press(page, 'BELI');
  await reaches(page, 'VALIDATION_PIN');
}
export const typePin = ({ page }: Stage) => page.getByLabel('PIN', { exact: true }).last().fill(borrower.pin);

/** From the form of a top-up, once it is filled in, up to its PIN. */
export async function payTopUp(page: Page) {
  await press(page, 'Bayar');
  await reaches(page, 'PURCHASE_SUMMARY_EMONEY');
  await press(page, 'Bayar');
  await press(page, 'Ya');
}

export const newPin = '246810';

/** Fills in the change of the PIN, up to its button. */
export async function typeNewPin(page: Page) {
  await go(page, 'CHANGE_PIN');
  await fill(page, 'PIN Lama', borrower.pin);
  await fill(page, 'PIN Baru', newPin);
  await fill(page, 'Konfirmasi PIN Baru', newPin);
}

/** Everything that the browser keeps for the app, by name. */
export const stored = (page: Page) =>
  page.evaluate(async () => {
    const texts: Record<string, string> = Object.fromEntries([localStorage, sessionStorage].flatMap(Object.entries));
    texts.cookies = document.cookie;
    for (const name of await caches.keys()) {
      const cache = await caches.open(name);
      for (const { url } of await cache.keys()) {
        texts[url.slice(url.lastIndexOf('/') + 1)] = (await (await cache.match(url))?.text()) ?? '';
      }
    }
    for (const { name } of await indexedDB.databases()) texts[`database ${name}`] = 'there';
    return texts;
  });

/** What of the person is left on the device, anywhere in its storage. */
export const remains = async (page: Page) =>
  Object.entries(await stored(page))
    .map(entry => entry.join(' '))
    .filter(text => /accountInfo|Citra|081200000003/.test(text));
