import type { Locator, Page } from 'playwright-core';
import type { Stage } from './story';

type Credentials = { telephone: string; password: string; pin?: string };

/** A demo account of the back end; the others differ in their last digits. */
export const borrower = { telephone: '081200000003', password: 'Kelvora123', pin: '123456' };
/** Has signed up and given nothing yet. */
export const newcomer = { ...borrower, telephone: '081200000001' };

export const press = (page: Page | Locator, name: string) =>
  page.getByRole('button', { name, exact: true }).last().click();

/** Presses the back key, but not before that is in sight which it is to close or leave. */
export async function back(page: Page, shown: Locator) {
  await shown.waitFor();
  await page.keyboard.press('Escape');
}

/** The borrower turns to another app, or back to this one. */
export const turn = (page: Page, state: 'hidden' | 'visible') =>
  page.evaluate(now => {
    Object.defineProperty(document, 'visibilityState', { value: now, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

/** The phone's clock goes on by so many minutes, or back, until the app ends. */
export const setClock = (page: Page, minutes: number) =>
  page.evaluate(time => {
    const { now } = Date;
    Date.now = () => now() + time;
  }, minutes * 60_000);

/** Goes on with the clock of the app by hand, once what is there has come to rest. A button takes one press a second. */
export async function stopClock(page: Page) {
  await page.waitForTimeout(1000);
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
}

/** Closes the dialog on top with its button, and goes on once it is gone. */
export async function closeDialog(page: Page, button = 'Tutup') {
  const dialog = page.getByRole('dialog').last();
  await dialog.getByRole('button', { name: button, exact: true }).click();
  await dialog.waitFor({ state: 'hidden' });
}

/** Taps the dimmed page beside the dialog on top. */
export const tapOutside = (page: Page) =>
  page
    .getByTestId('outside')
    .last()
    .click({ position: { x: 5, y: 5 } });

/** The pop-up with the banners. A story about it first calls `page.removeLocatorHandler(promo(page))`. */
export const promo = (page: Page) => page.getByRole('dialog', { name: 'Promo untuk Anda' });

/** The pop-up comes when it likes, also under an alert; stories that aren't about it put it away. */
export const putPromoAway = (page: Page) =>
  page.addLocatorHandler(promo(page), pop =>
    pop
      .getByLabel('Tutup')
      // It gives way by itself when an alert opens.
      .dispatchEvent('click', undefined, { timeout: 500 })
      .catch(() => {}),
  );

/** Types into the field with this label, on the screen on top. */
export const fill = (page: Page, label: string, text: string) =>
  page.getByLabel(label, { exact: true }).last().fill(text);

/** Opens the list of a field, by how its label begins, and chooses from it. `empty` is what it shows once it may open. */
export async function choose(page: Page, field: string, item: string, empty = '') {
  const name = new RegExp(`^${field}.*${empty}`);
  await page.getByRole('button', { name }).last().click();
  await page.getByRole('radio', { name: item, exact: true }).click();
}

/** Photographs the ID card before the open camera. The phone then reads it, which takes a busy machine long. */
export async function readCard(page: Page, sign = 'Cocokkan dengan KTP Anda') {
  await press(page, 'Ambil foto');
  await page.getByText(sign, { exact: true }).last().waitFor({ timeout: 60_000 });
}

/** The same for the cash loan, which shows the photo first. */
export async function readOwnCard(page: Page) {
  await readCard(page, 'KTP terbaca');
  await closeDialog(page);
  await press(page, 'Gunakan');
}

/** With the camera open. */
async function takePhoto(page: Page) {
  await press(page, 'Ambil foto');
  await press(page, 'Upload');
}

/** Takes the photo that a page asks for. */
export async function photograph(page: Page, label: string) {
  await press(page, `Ambil foto: ${label}`);
  await takePhoto(page);
  await page.getByRole('button', { name: `Foto Ulang: ${label}` }).waitFor();
}

/** From the home to the first screen of a product, by how its card begins. */
export async function openProduct(page: Page, name: string) {
  await page.getByRole('button', { name: /^Temukan Produk/ }).click();
  await page.getByRole('button', { name: new RegExp(`^${name}`) }).click();
}

/** From the first start to the choice between signing in and up. */
export async function begin({ page, open }: Pick<Stage, 'page' | 'open'>) {
  await open();
  await press(page, 'Setuju');
  // The second start skips the slides.
  await page.getByText('LEWATI').waitFor();
  await page.reload();
  await page.getByText('Selamat Datang di Kelvora').waitFor();
}

/** Fills in the login screen and sends it. */
export async function signIn(page: Page, { telephone, password }: Credentials = borrower) {
  // The page before it may have fields of the same names.
  await page.getByRole('button', { name: 'MASUK', exact: true }).last().waitFor();
  await fill(page, 'Nomor Handphone', telephone);
  await fill(page, 'Kata Sandi', password);
  await press(page, 'MASUK');
}

/** Types the PIN on the keys of the PIN lock. */
export async function enterPin(page: Page, pin = borrower.pin) {
  await page.getByText('VALIDASI PIN').waitFor();
  for (const digit of pin) await press(page, digit);
}
