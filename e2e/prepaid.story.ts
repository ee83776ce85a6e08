/*
 * These stories buy prepaid goods and then check what the back end has really booked. Most go from
 * the menu through a product choice to the PIN, while faults set beforehand lose, delay or replace
 * single answers. A fault therefore has to be in place before the step that sends its request.
 * Where money is spent, expectPurchases compares the whole list of effects, so a second purchase
 * fails the story as surely as a missing one. The last two stories stop short of buying: one
 * watches the order of requests, the other the layout above a keyboard.
 */
import type { Page } from 'playwright-core';
import { Endpoints } from '../src/network/endpoints';
import { enlarge, outOfSight } from './findBroken';
import { accountKept, go, openHome, orderData, payTopUp, reaches } from './journey';
import { back, borrower, closeDialog, fill, press } from './steps';
import { type Backend, phoneStory, type Stage, story } from './story';

const METER = 'Nomor Meter / ID Pelanggan';
const product = (page: Page) => page.getByRole('button', { name: /^Produk, / }).last();

/** Signs in the borrower with money in the wallet, and opens what he can buy. */
async function openMenu(stage: Stage) {
  await openHome(stage, '15');
  await go(stage.page, 'PURCHASE_PREPAID');
}

/**
 * Waits for the price at the end, so that the caller goes on only when the choice has been drawn.
 * The price is a pattern because the dot after "Rp\." has to match whatever single character
 * stands between it and the amount, be it a plain or a no-break space.
 */
async function choose(page: Page, name: string, price: RegExp) {
  await product(page).click();
  await page.getByRole('radio', { name }).click();
  await page.getByText(price).last().waitFor();
}

/** Draws the list down with a finger. */
async function drawDown(page: Page) {
  // Playwright's own touchscreen only taps, so the drag is sent through the DevTools protocol,
  // which ties it to Chromium.
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: 180, y: 350 });
  // Seven moves of 20 points lead from 360 to 480, which is 130 below the start. In one jump the
  // list might not take it for a drag.
  for (let y = 360; y <= 480; y += 20) await touch('touchMove', { x: 180, y });
  await touch('touchEnd');
}

/** The boxes wait for it with the keyboard up. */
async function typePin(page: Page, pin: string) {
  // The keyboard types into whatever has the focus, so digits sent earlier would be lost or land
  // elsewhere. After a wrong PIN this also waits until the boxes are ready again.
  await page.waitForFunction(() => document.activeElement?.getAttribute('aria-label') === 'PIN');
  await page.keyboard.type(pin);
}

/**
 * The order counts, too: each effect becomes a text such as "purchased PLN50 14022761099", and the
 * joined lists must be equal. Called without expectations, it would demand that nothing was
 * bought.
 */
async function expectPurchases(backend: Backend, ...expected: string[]) {
  const effects = await backend.control<{ kind: string; msisdn: string; productCode: string }[]>('effects');
  const bought = effects.map(({ kind, msisdn, productCode }) => `${kind} ${productCode} ${msisdn}`);
  if (bought.join() !== expected.join()) throw new Error(`expected "${expected}", got "${bought}"`);
}

phoneStory(
  'prepaid: a favourite, another number typed, two taps: one purchase, its token in the history',
  async stage => {
    const { page, backend } = stage;
    await openMenu(stage);
    await press(page, 'PLN');
    await page.getByText(/^Rp\..1\.500\.000$/).waitFor();
    await press(page, 'Favorites');
    await page.getByRole('button', { name: /^Rumah/ }).click();
    await reaches(page, 'PURCHASE_PREPAID_PLN');
    await page.waitForFunction(() =>
      [...document.querySelectorAll('input')].some(({ value }) => value === '14022761034'),
    );
    // The number of the favourite had to be there first; coming later, it could replace the one
    // typed here.
    await fill(page, METER, '14022761099');
    await choose(page, 'Token 50.000', /^Rp\..51\.500$/);
    // The second tap must not lead to a second purchase, which the list of effects and the balance
    // at the end both show.
    await page.getByRole('button', { name: 'BELI' }).last().dblclick();
    await reaches(page, 'VALIDATION_PIN');
    await typePin(page, '000000');
    await page.getByText(/^PIN salah/).waitFor();
    await closeDialog(page, 'Ok');
    await typePin(page, borrower.pin);
    await page.getByText('Token muncul di Riwayat Pembelian').waitFor();
    await press(page, 'TUTUP');
    // The newest comes first.
    await page.getByText('14022761099', { exact: true }).waitFor();
    await page.getByRole('link', { name: 'Tampilkan Token' }).first().click();
    await page
      .getByRole('dialog')
      .getByText(/^(\d{4} ){4}\d{4}$/)
      .waitFor();
    await press(page, 'Salin Token');
    await page.getByText('Token tersalin').waitFor();
    const copied = await page.evaluate(() => navigator.clipboard.readText());
    // The dialog shows the token as five groups of four digits; the copy must have the same twenty
    // without blanks.
    if (!/^\d{20}$/.test(copied)) throw new Error(`copied "${copied}"`);
    await expectPurchases(backend, 'purchased PLN50 14022761099');

    await closeDialog(page);
    await page.keyboard.press('Escape');
    await reaches(page, 'PURCHASE_PREPAID');
    await press(page, 'PLN');
    // 1.500.000 less one price of 51.500. A second charge would have left 1.397.000.
    await page.getByText(/^Rp\..1\.448\.500$/).waitFor();
  },
);

story('prepaid: a purchase whose answer is lost is made once, and the history tells', async stage => {
  const { page, backend } = stage;
  await openMenu(stage);
  await press(page, 'Pulsa');
  await fill(page, 'Nomor HP', '081299998888');
  await choose(page, 'Data 3 GB', /^Rp\..26\.000$/);
  await press(page, 'BELI');
  await reaches(page, 'VALIDATION_PIN');
  // Set only now, since filling in the PIN on the next line sends the purchase. It is carried out
  // all the same, as the effects show at the end; just the answer goes missing.
  await backend.control('faults', { path: Endpoints.PURCHASE_PULSA_SEND3, kind: 'lost' });
  await page.getByLabel('PIN', { exact: true }).last().fill(borrower.pin);
  // The history may know of it only a moment later.
  const empty = { responseStatus: 'EMPTY' };
  // Must be set before OK is pressed, because that opens the history, whose first look is to find
  // nothing. Drawing the list down then asks again.
  await backend.control('faults', { path: Endpoints.PURCHASE_PULSA_HISTORY, kind: 'answer', value: empty });
  await page.getByRole('alertdialog').getByText('mungkin sudah diproses').waitFor();
  await press(page, 'OK');
  await reaches(page, 'PURCHASE_PREPAID_HISTORY');
  // Where it is seen, and no move goes on any more.
  await page.getByText('Tidak Ada Data').hover();
  await drawDown(page);
  await page.getByText('081299998888', { exact: true }).waitFor();
  await page.keyboard.press('Escape');
  // Not to the PIN, which would buy once more.
  await reaches(page, 'PURCHASE_PREPAID');
  await expectPurchases(backend, 'purchased SELD3 081299998888');
});

phoneStory('prepaid: the history says that a purchase may still come, and asks for a late token', async stage => {
  const { page, backend } = stage;
  await openHome(stage, '15');
  await orderData(stage);
  // Lets the history answer with a single purchase of another number, so that the one just made is
  // missing from it. The token is passed as sn: empty while it is still to come, twenty digits
  // once it is there.
  const lists = (sn: string) => {
    const other = { provider: 'PLN', msisdn: '14022761099', productName: 'Token 50.000', productPrice: 51_500, sn };
    const value = { responseStatus: 'SUCCESS', transactionHistories: [other], lastPage: 1 };
    return backend.control('faults', { path: Endpoints.PURCHASE_PULSA_HISTORY, kind: 'answer', value });
  };
  await backend.control('faults', { path: Endpoints.PURCHASE_PULSA_SEND3, kind: 'lost' });
  await lists('');
  await typePin(page, borrower.pin);
  await page.getByText('mungkin sudah diproses').waitFor();
  await press(page, 'OK');
  const hint = page.getByText('bisa muncul beberapa saat kemudian');
  await hint.waitFor();

  await page.getByRole('link', { name: 'Tampilkan Token' }).click();
  await page.getByText('Token belum tersedia').waitFor();
  await lists('12345678901234567890');
  await press(page, 'Muat ulang');
  await page.getByText('1234 5678 9012 3456 7890').waitFor();
  await closeDialog(page);

  // No answer is prepared for this reload, so the back end tells its own history, with the
  // purchase whose answer was lost.
  await press(page, 'Muat ulang');
  await page.getByText('081299998888', { exact: true }).waitFor();
  // It may have been another one of his.
  await hint.waitFor();
});

story('prepaid: a card is topped up after a wrong PIN, once', async stage => {
  const { page, backend } = stage;
  await openMenu(stage);
  await press(page, 'Uang Elektronik');
  await press(page, 'Favorites');
  await page.getByRole('button', { name: /^Kartu tol/ }).click();
  await reaches(page, 'PURCHASE_PREPAID_EMONEY');
  // The pattern is the product's name and not a price, so choose waits for that text to stand
  // alone.
  await choose(page, 'Top-up 100.000', /^Top-up 100\.000$/);
  await payTopUp(page);
  await page.getByText('0812…015').waitFor();
  // The small window and the large letters stay until the end, so the digits below are pressed
  // under the same conditions in which the keys were measured.
  await page.setViewportSize({ width: 320, height: 520 });
  await page.evaluate(enlarge);
  const hidden = await page.getByRole('dialog').last().evaluate(outOfSight);
  if (hidden > 0) throw new Error(`${hidden} points of the keys are out of sight on a small phone with large letters`);
  for (const digit of '999999') await press(page, digit);
  await page.getByText('PIN salah. Kesempatan tersisa 2.').waitFor();
  await press(page, 'Ok');
  for (const digit of borrower.pin) await press(page, digit);
  await reaches(page, 'NOTIF_PREPAID');
  // He goes back while he waits for it: that leaves the page only once he has seen it.
  const number = page.getByText('6032 9810 4455 1207').last();
  await back(page, number);
  // Gives a wrong move time to happen; checked at once, the page would still be there even if it
  // were about to leave.
  await page.waitForTimeout(1000);
  await reaches(page, 'NOTIF_PREPAID');
  await back(page, number);
  await reaches(page, 'PURCHASE_PREPAID');
  // The page shows the card number in groups of four, the back end notes it without blanks. The
  // wrong PIN before must have left no effect.
  await expectPurchases(backend, 'purchased EMO100 6032981044551207');
});

story(
  'prepaid: what was bought leaves its PIN page at once, or after the lock, so that nobody buys it again',
  async stage => {
    const { page, backend } = stage;
    const check = Endpoints.SINGLE_LOGIN_CHECKING;
    await openMenu(stage);
    await accountKept(page);
    const buy = async (number: string) => {
      await go(page, 'PURCHASE_PREPAID_PULSA');
      await fill(page, 'Nomor HP', number);
      await choose(page, 'Data 3 GB', /^Rp\..26\.000$/);
      await press(page, 'BELI');
      await reaches(page, 'VALIDATION_PIN');
      // The wait begins before the PIN is filled in, because that sends the request and a later
      // wait could miss it. As the function is async, returning the promise makes buy end when the
      // request has gone out, not when it is answered.
      const sent = page.waitForRequest(request => request.url().endsWith(Endpoints.PURCHASE_PULSA_SEND3));
      await page.getByLabel('PIN', { exact: true }).last().fill(borrower.pin);
      return sent;
    };
    const sent = await buy('081299998888');
    // On a weak line a move waits for seconds.
    await backend.control('faults', { path: check, kind: 'delay', value: 8000 });
    await sent.response();
    // Two seconds are far less than the eight by which the check is delayed, so the page can't
    // have waited for the check before it left.
    await page.getByText('Silahkan periksa nanti').waitFor({ timeout: 2000 });
    await press(page, 'TUTUP');
    await reaches(page, 'PURCHASE_PREPAID_HISTORY');

    await backend.control('faults', { path: Endpoints.PURCHASE_PULSA_SEND3, kind: 'delay', value: 3000 });
    // Comes back while the answer is still held for 3000 ms, which leaves time to end the session
    // and bring up the lock with the purchase under way.
    await buy('081299997777');
    const ended = { responseStatus: 'EXPKELVO45', responseMessage: 'EXPKELVO45' };
    await backend.control('faults', { path: check, kind: 'answer', value: ended });
    await go(page, 'PROFILE');
    await reaches(page, 'IDLE_PIN');
    for (const digit of borrower.pin) await press(page, digit);
    // Behind the lock stands the result, not the PIN page from which the purchase was sent.
    await reaches(page, 'NOTIFICATION_SUCCESS');
    await expectPurchases(backend, 'purchased SELD3 081299998888', 'purchased SELD3 081299997777');
  },
);

story('prepaid: whether this phone still holds the account is asked beside the rest, not after it', async stage => {
  const { page, backend } = stage;
  await openMenu(stage);
  await go(page, 'PURCHASE_PREPAID_PULSA');
  await fill(page, 'Nomor HP', '081299998888');
  await choose(page, 'Data 3 GB', /^Rp\..26\.000$/);
  await backend.control('faults', { path: Endpoints.STATUS_MENU, kind: 'delay', value: 2000 });
  // Both waits start before the press, so neither event can be missed.
  const rest = page.waitForResponse(response => response.url().endsWith(Endpoints.STATUS_MENU));
  const check = page.waitForRequest(request => request.url().endsWith(Endpoints.SINGLE_LOGIN_CHECKING));
  await press(page, 'BELI');
  // The rest is answered after 2000 ms at the earliest. A check sent beside it wins the race; one
  // sent after it would lose.
  const first = await Promise.race([rest.then(() => 'rest'), check.then(() => 'check')]);
  if (first !== 'check') throw new Error('the borrower waits twice');
  await reaches(page, 'VALIDATION_PIN');
});

story('prepaid: a keyboard that leaves little room leaves it to the number that is typed', async stage => {
  const { page } = stage;
  await openMenu(stage);
  await page.setViewportSize({ width: 274, height: 480 });
  await go(page, 'PURCHASE_PREPAID_PULSA');
  const field = page.getByLabel('Nomor HP', { exact: true }).last();
  await field.click();
  // Only the height shrinks, from 480 to 250, as when a keyboard takes the lower part of the
  // window.
  await page.setViewportSize({ width: 274, height: 250 });
  await page.getByText('Sisa Saldo').last().waitFor({ state: 'hidden' });
  const [number, button] = [
    await field.boundingBox(),
    await page.getByRole('button', { name: 'BELI' }).last().boundingBox(),
  ];
  // Places count from the top, so the number's lower edge may at most touch the button's upper
  // one: a field from 150 to 190 fails with a button at 180. A box is null when its element isn't
  // visible, which fails as well.
  if (!number || !button || number.y + number.height > button.y) throw new Error('the button lies over the number');
});
