/*
 * Follows a borrower with several open bills who pays in another app, looks through his history or
 * spends his balance. `useBank` plays the trip to the bank: the page is hidden, the back end is
 * told of a payment, and the page is shown again, after which the app has to find out by itself.
 * `isToldAtHome` then checks the message and closes it, so that the next trip starts from a clear
 * home. Most stories use the same account, and its bills are settled in the order in which they
 * are due.
 */
import type { Page } from 'playwright-core';
import { Endpoints } from '../src/network/endpoints';
import { firstFilter } from '../src/screens/repayment/paymentFilter';
import { go, openHome, reaches, restart } from './journey';
import { back, closeDialog, enterPin, press, setClock, turn } from './steps';
import { phoneStory, type Stage, story } from './story';

/** He pays the bill that is due first in his bank's app, or only copies something there. */
async function useBank({ page, backend }: Stage, pays = true, minutes = 0) {
  // The payment has to fall between hiding and showing. Made earlier, it could be noticed by the
  // open page, and the return would prove nothing. The clock is moved in the same gap, so to the
  // app the minutes passed while he was away.
  await turn(page, 'hidden');
  if (pays) await backend.control('pay', { telephone: '081200000014' });
  if (minutes) await setClock(page, minutes);
  await turn(page, 'visible');
}

/**
 * The message may appear before the home does, so it is awaited first and closed last; left open,
 * it would cover the button that the next round presses.
 */
async function isToldAtHome(page: Page) {
  await page.getByText('Pembayaran Anda sudah diterima').waitFor();
  await reaches(page, 'DASHBOARD_BORROWER');
  await press(page, 'Ok');
}

phoneStory('repayment: whoever pays in his bank’s app is led home, which names what is left', async stage => {
  const { page, context } = stage;
  const open = async () => {
    await press(page, 'Bayar');
    await reaches(page, 'HOW_TO_PAY_BANK_OPTION');
  };
  await openHome(stage, '14');
  await page.getByText('Pedagang Pulsa').waitFor();
  await open();
  await press(page, 'Copy Virtual Account');
  await useBank(stage, false);
  // That nothing happens can't be awaited, so the app gets a second in which it could wrongly lead
  // him home.
  await page.waitForTimeout(1000);
  await reaches(page, 'HOW_TO_PAY_BANK_OPTION');
  await useBank(stage);
  await isToldAtHome(page);
  // The home below the bill may still be there beside the new one.
  await page.getByText('Kasviro').last().waitFor();
  // The notice about the copied number belonged to the bill's page and must not follow him to the
  // home.
  await page.getByText('Nomor berhasil disalin').waitFor({ state: 'detached' });

  await open();
  await press(page, 'Teller');
  await reaches(page, 'TELLER');
  await useBank(stage);
  await back(page, page.getByText('Langkah 1 :').first());
  await isToldAtHome(page);
  await page.getByText('Pinjaman Peternak').last().waitFor();

  await open();
  // Without a network the app can't learn of the payment when he returns, so he stays on the bill.
  // Once the network is back the message must come without another trip to the bank.
  await context.setOffline(true);
  await useBank(stage);
  await page.waitForTimeout(1000);
  await reaches(page, 'HOW_TO_PAY_BANK_OPTION');
  await context.setOffline(false);
  await isToldAtHome(page);

  await open();
  // After an hour away the PIN is asked for first, and the message about the payment has to
  // survive the lock.
  await useBank(stage, true, 60);
  await enterPin(page);
  await isToldAtHome(page);
});

phoneStory('repayment: a payment is told also when he taps the bill before the home has heard of it', async stage => {
  const { page, backend } = stage;
  await openHome(stage, '14');
  await page.getByText('Pedagang Pulsa').waitFor();
  // The delays are set before the return, because showing the page is what sets the requests off.
  // The home's list then takes at least a second, which leaves time to tap the old bill.
  const slow = (path: string, value: number) => backend.control('faults', { path, kind: 'delay', value });
  await slow(Endpoints.BORROWER_HOW_TO_PAY_LIST_DASHBOARD, 1000);
  await slow(Endpoints.SINGLE_LOGIN_CHECKING, 2000);
  await useBank(stage);
  await press(page, 'Bayar');
  await page.getByText('Pembayaran Anda sudah diterima').waitFor();
  // The bill's page opens below the message, and leads back to the home.
  await page.waitForTimeout(2500);
  await isToldAtHome(page);
  await page.getByText('Kasviro').last().waitFor();
});

phoneStory('repayment: a payment is told also when the phone ended the app while he was at his bank', async stage => {
  const { page, backend } = stage;
  await openHome(stage, '14');
  await press(page, 'Bayar');
  await reaches(page, 'HOW_TO_PAY_BANK_OPTION');
  // Else the page itself would hear of the payment.
  await page.waitForTimeout(1000);
  // The page isn't hidden or shown around this payment. The app learns of it at its next start or
  // not at all.
  await backend.control('pay', { telephone: '081200000014' });
  await restart(stage);
  await page.getByText('Pembayaran Anda sudah diterima').waitFor();
  await press(page, 'Ok');
  await page.getByText('Kasviro').last().waitFor();
});

phoneStory('repayment: a bill that he has paid in his bank’s app is gone from the list', async stage => {
  const { page } = stage;
  await openHome(stage, '14');
  await go(page, 'HOW_TO_PAY_LIST_LOAN');
  const rows = page.getByText('Denda', { exact: true });
  // `nth` counts from zero, so this awaits the third row. Afterwards the third must be gone and
  // the second still there, which leaves exactly two; a list that is merely empty while it loads
  // doesn't pass.
  await rows.nth(2).waitFor();
  await useBank(stage);
  await rows.nth(2).waitFor({ state: 'detached' });
  await rows.nth(1).waitFor();
});

story('repayment: whoever comes back without a payment finds his bills where he left them', async stage => {
  const { page } = stage;
  const path = Endpoints.BORROWER_HOW_TO_PAY_LIST;
  // Gives the height of the bill on the screen, or undefined if it isn't visible, so a bill that
  // has vanished also counts as moved.
  const place = async () => (await page.getByText('Pinjaman Peternak').last().boundingBox())?.y;
  await openHome(stage, '14');
  await go(page, 'HOW_TO_PAY_LIST_LOAN');
  await page.getByText('Pinjaman Peternak').last().waitFor();
  const atTop = await place();
  // The wheel scrolls whatever lies under the mouse, so the mouse goes to the middle of the list
  // first.
  await page.mouse.move(180, 400);
  // On a busy machine the list may not scroll yet.
  while ((await place()) === atTop) {
    await page.mouse.wheel(0, 150);
    await page.waitForTimeout(500);
  }
  const before = await place();
  // The listener is set before he comes back, as the list may be answered before a later call
  // could listen.
  const asked = page.waitForResponse(response => response.url().endsWith(path));
  await useBank(stage, false);
  await asked;
  // The answer has arrived but may not be drawn yet; measured at once, the old place would be
  // found even if the new list jumped.
  await page.waitForTimeout(500);
  const after = await place();
  if (after !== before) throw new Error(`the bill has moved from ${before} to ${after}`);
});

/**
 * Reads the real clipboard, for which the runner grants the browser context its permission.
 */
const copied = (page: Page) => page.evaluate(() => navigator.clipboard.readText());

phoneStory('repayment: the account number is two taps from home, and the guide keeps the tapped bill', async stage => {
  const { page, context } = stage;
  await openHome(stage, '14');
  await press(page, 'Bayar');
  await reaches(page, 'HOW_TO_PAY_BANK_OPTION');
  // Below it stands that of the home.
  await page.getByText('Termasuk denda').nth(1).waitFor();
  await press(page, 'Copy Virtual Account');
  await page.getByText('Nomor berhasil disalin').waitFor();
  const first = await copied(page);
  await press(page, 'Ok');

  await go(page, 'HOW_TO_PAY_LIST_LOAN');
  // Not the bill that is due first, so copying the home's number by mistake would show as a repeat
  // of the first one.
  await page.getByText('Pinjaman Peternak').click();
  await press(page, 'Teller');
  // The home below loads anew, with another bill on top.
  await context.setOffline(true);
  await context.setOffline(false);
  await page.waitForTimeout(1500);
  await press(page, 'Copy Virtual Account');
  await page.getByText('Nomor berhasil disalin').waitFor();
  const second = await copied(page);
  // Comparing with the first number catches a guide that has switched bills or a copy that did
  // nothing, since the clipboard would still hold the old one.
  if (first === second || !second.startsWith('8816')) throw new Error(`copied ${first}, then ${second}`);
});

story('repayment: five pages of history, a lost page, another period, instalments', async stage => {
  const { page, backend } = stage;
  const path = Endpoints.BORROWER_LOAN_HISTORY;
  // Joins the page numbers of all requests for the history since the story began. Earlier searches
  // and failed attempts stay in the text, so each expected value repeats the one before and adds
  // to it.
  const pages = async () => {
    const requests = await backend.control<{ request: { data: { pageNumber: number } } }[]>(`requests?path=${path}`);
    return requests.map(({ request }) => request.data.pageNumber).join();
  };
  const scrollDown = () => page.mouse.wheel(0, 20_000);
  const until = async (asked: string) => {
    // Scrolls until the record is exactly the expected one. If the app asks for a page too many,
    // the texts can never match again, and the story fails after about thirty attempts with the
    // list it saw.
    for (let turn = 0; (await pages()) !== asked; turn++) {
      if (turn > 30) throw new Error(`asked for ${await pages()} instead of ${asked}`);
      await scrollDown();
      await page.waitForTimeout(200);
    }
  };
  await openHome(stage, '14');
  await page.getByText('Riwayat').click();
  await press(page, 'CARI');
  await page.getByText('3 Pinjaman').waitFor();
  await press(page, '3 Pinjaman Saring');
  await page.getByLabel('Status Pinjaman').last().click();
  await page.getByText('LUNAS').click();
  await press(page, 'CARI');
  await page.getByText('Tidak Ada Data').waitFor();
  await page.getByRole('button', { name: 'Saring', exact: true }).last().click();
  await page
    .getByRole('button', { name: /^Periode dari/ })
    .last()
    .click();
  await page.getByLabel('Hari, bulan, tahun').fill('2015-01-01');
  await press(page, 'Pilih');
  await press(page, 'CARI');
  await page.getByText('41 Pinjaman').waitFor();
  // Ten loans fill several screens: what nobody has scrolled to isn't asked for.
  await page.waitForTimeout(500);
  // Three searches, each with its first page: three loans, then none, then 41.
  if ((await pages()) !== '1,1,1') throw new Error(`asked for ${await pages()} before the list was scrolled`);
  await page.mouse.move(180, 400);
  // Scrolling brings pages 2 and 3; the next one needs the button.
  await until('1,1,1,2,3');

  // Both lost requests are for page 4, whose third attempt gets through, so the record grows by
  // `4,4,4`. Scrolling then adds the fifth and last page: 41 loans at ten to a page.
  await backend.control('faults', { path, kind: 'drop', times: 2 });
  await press(page, 'Muat Lebih Banyak');
  await page.getByText(/mengakses halaman LOAD MORE/).waitFor();
  await press(page, 'Ok');
  await press(page, 'Muat ulang');
  await until('1,1,1,2,3,4,4,4,5');
  await press(page, 'Cicilan');
  await page.getByText('3 dari 3 cicilan lunas').waitFor();
  await closeDialog(page);
  await page.keyboard.press('Escape');
  await reaches(page, 'LOAN_PAYMENT_HISTORY_FILTER');
});

story('repayment: on a screen that two pages of history don’t fill, the third comes by itself', async stage => {
  const { page } = stage;
  await openHome(stage, '14');
  // So tall that twenty loans leave room below them. There is nothing to scroll, so scrolling
  // can't be what asks for more.
  await page.setViewportSize({ width: 360, height: 9000 });
  // `Date.UTC` with a year alone is the first moment of that year, as a plain number of
  // milliseconds. The whole filter can therefore be passed into the page.
  const paidLoans = { ...firstFilter(), pickerFundValue: 'CLOSED', pickerfilterDateFrom: Date.UTC(2015) };
  await page.evaluate(
    defaultFilterPayment =>
      (globalThis as unknown as { openScreen(name: string, params: object): void }).openScreen('LOAN_PAYMENT_HISTORY', {
        defaultFilterPayment,
      }),
    paidLoans,
  );
  // The story before this one shows that the button stands after the third page, so its appearance
  // means that all three have loaded.
  await page.getByRole('button', { name: 'Muat Lebih Banyak' }).waitFor();
});

phoneStory('repayment: the balance is spent once for one "Ya", also when its answer is lost', async stage => {
  const { page, backend } = stage;
  await openHome(stage, '14');
  await go(page, 'BORROWER_WITHDRAW_VA_1');
  await page.getByText('Rp 475.000').waitFor();
  await press(page, 'SETUJU');
  // The answer is lost though the server has done the work, which is why the app can't say whether
  // the money has moved.
  await backend.control('faults', { path: Endpoints.BORROWER_WITHDRAW_DANA_PULSA2, kind: 'lost' });
  const yes = page.getByRole('button', { name: 'Ya', exact: true });
  // Two clicks without a pause, as a nervous finger makes them; the second must not send another
  // request to spend.
  await yes.dblclick();
  await page.getByText(/mungkin sudah diproses/).waitFor();
  await press(page, 'OK');
  await page.getByText('Rp 0').first().waitFor();
  // A button takes no second tap within a second.
  await page.waitForTimeout(1000);
  await yes.click();
  await page.getByText('Anda tidak mempunyai saldo VA').waitFor();
  const effects = await backend.control<{ kind: string }[]>('effects');
  // Counted at the very end, so it covers the double click, the lost answer and the later "Ya" on
  // an empty balance.
  if (effects.length !== 1) throw new Error(`the money moved ${effects.length} times`);
});

phoneStory(
  'repayment: on a phone that never saw him borrow, "Pinjaman" has his loans of every product, each with its instalments',
  async stage => {
    const { page } = stage;
    await openHome(stage, '14');
    await press(page, 'Pinjaman');
    for (const amount of ['3.000.000', '1.000.000', '5.000.000']) {
      await page.getByText(`Pinjaman Rp ${amount}`).waitFor();
    }
    await page.getByRole('button', { name: /Pinjaman Peternak/ }).click();
    await page.getByText(/^\d dari \d cicilan lunas$/).waitFor();
    await closeDialog(page);
    await page.getByRole('link', { name: 'Lihat pinjaman lain di Riwayat' }).click();
    await reaches(page, 'LOAN_PAYMENT_HISTORY_FILTER');
  },
);
