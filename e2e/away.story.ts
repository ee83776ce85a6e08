/*
 * Tells what becomes of unfinished work when the borrower leaves the app and returns, mostly hours
 * later and past the PIN lock. Absence is played by hiding the page, moving its clock and showing
 * it again, so no story waits for hours. Where an answer has to arrive at a certain moment, the
 * back end is told to delay it, and the story watches the recorded requests or effects to know how
 * far the server is. Checks on effects then show whether something was really changed or bought.
 */
import type { Page } from 'playwright-core';
import { DAY, dateText } from '../backend/dates';
import type { Destination } from '../src/core/navigation/screens';
import { Endpoints } from '../src/network/endpoints';
import {
  go,
  home,
  newPin,
  openHome,
  orderData,
  payTopUp,
  pinLock,
  reaches,
  restart,
  signInToHome,
  typeNewPin,
  typePin,
} from './journey';
import { begin, borrower, choose, enterPin, fill, openProduct, press, setClock, signIn, turn } from './steps';
import { phoneStory, type Stage } from './story';

/**
 * In minutes, as setClock takes them: 180 are three hours, long enough for the PIN lock to come.
 */
const HOURS = 180;

/** He turns to another app for so many minutes. */
async function beAway(page: Page, minutes = HOURS) {
  // The clock moves while the page is hidden, so the app meets the whole absence at once when it
  // is shown again.
  await turn(page, 'hidden');
  await setClock(page, minutes);
  await turn(page, 'visible');
}

/**
 * The same password under another number, whose account has no PIN yet.
 */
const withoutPin = { ...borrower, telephone: '081200000002' };

const changed = (page: Page) => page.getByText('PIN Anda berhasil diubah').last();

/** Sends the page; the server does it, and its answer comes a while later. */
async function send({ page, backend }: Stage, path: string) {
  // The delay has to be set before the press, or the answer could be back at once. The loop below
  // ends when the server has recorded its effect, which leaves the caller up to 1.5 seconds in
  // which the change is made but the app does not know it. It takes any effect as the awaited one,
  // so none may have been recorded earlier in the story.
  await backend.control('faults', { path, kind: 'delay', value: 1500 });
  await press(page, 'SELANJUTNYA');
  while (!(await backend.control<unknown[]>('effects')).length) await page.waitForTimeout(50);
}

async function changePin(stage: Stage) {
  const { page } = stage;
  await signInToHome(stage);
  await typeNewPin(page);
  await send(stage, Endpoints.CHANGE_PIN_ENCRYPT3);
}

phoneStory('who makes a PIN and is back hours later is asked for it, and home', async stage => {
  const { page } = stage;
  await begin(stage);
  await go(page, 'SIGN_IN');
  await signIn(page, withoutPin);
  await fill(page, 'PIN', newPin);
  await press(page, 'Buat PIN');
  await fill(page, 'Kata Sandi', borrower.password);
  await send(stage, Endpoints.CREATE_PIN);
  await beAway(page);
  // The server has already taken the new PIN, so the lock accepts it although the app has not yet
  // told him that it was made.
  await enterPin(page, newPin);
  await page.getByText('PIN berhasil dibuat').waitFor();
  await press(page, 'TUTUP');
  await home(page).waitFor();
});

phoneStory('a PIN that was changed while he was away for hours is told past the lock', async stage => {
  const { page } = stage;
  await changePin(stage);
  await turn(page, 'hidden');
  // Longer than the delay of 1.5 seconds, so the answer arrives while the page is still hidden.
  // This is why the steps of beAway are written out here.
  await page.waitForTimeout(2000);
  await setClock(page, HOURS);
  await turn(page, 'visible');
  await enterPin(page, newPin);
  await changed(page).waitFor();
  await press(page, 'OK');
  await home(page).waitFor();
});

phoneStory('the message about a changed PIN leads home past the lock that has come below it', async stage => {
  const { page } = stage;
  await changePin(stage);
  // Waiting for the message first puts it on the screen before the lock, the reverse of the story
  // above.
  await changed(page).waitFor();
  await beAway(page);
  await pinLock(page).waitFor();
  await press(page, 'OK');
  await enterPin(page, newPin);
  await home(page).waitFor();
});

/** From now on the server says so. */
const says = ({ backend }: Stage, path: string, data: object, times = 9) =>
  backend.control('faults', { path, kind: 'answer', value: { responseStatus: 'SUCCESS', data }, times });

phoneStory('whoever left a bill for his bank hours ago finds what he owes now past the PIN', async stage => {
  const { page } = stage;
  await openHome(stage, '05');
  await press(page, 'Bayar');
  await reaches(page, 'HOW_TO_PAY_BANK_OPTION');
  // Nine days overdue, with a penalty in the sum, so the amount looked for at the end can come
  // only from this answer and not from what the home showed before.
  const known = { productName: 'Kasviro', virtualAccount: '8811081200000005', dueDate: dateText(Date.now() - 9 * DAY) };
  const bill = { ...known, totalTagihan: 2_360_000, penalty: 180_000 };
  await says(stage, Endpoints.BORROWER_HOW_TO_PAY_LIST_DASHBOARD, { data: [{ product: [bill] }] });
  await beAway(page);
  await enterPin(page);
  await reaches(page, 'DASHBOARD_BORROWER');
  await page.getByText('Rp 2.360.000').waitFor();
});

phoneStory('who has paid finds his limit freed when he is back on a loan form, also past the PIN', async stage => {
  const { page } = stage;
  // Left out, times falls back to the 9 of says, because passing undefined on brings in the
  // default there.
  const mayHave = (plafon: number, times?: number) =>
    says(stage, Endpoints.BORROWER_LOAN_NAVIGATOR_LIST, { product: [{ loanProductId: 12, plafon }] }, times);
  await signInToHome(stage);
  await openProduct(page, 'Pedagang Pulsa');
  await choose(page, 'TENOR', '30 Hari');
  await choose(page, 'JUMLAH PINJAMAN', 'Rp. 500.000');
  await page.getByText('Rp. 2.000.000').first().waitFor();
  // Just one answer, for the short absence that follows. The next limit differs, so that each
  // return shows by its number whether the form has asked again.
  await mayHave(2_222_000, 1);
  await turn(page, 'hidden');
  await turn(page, 'visible');
  await page.getByText('Rp. 2.222.000').waitFor();
  await mayHave(3_333_000);
  await beAway(page);
  await enterPin(page);
  await page.getByText('Rp. 3.333.000').waitFor();
  // The amount he had chosen has to survive the lock. \s also matches a space that does not break,
  // which a plain space in the pattern would not.
  await page.getByRole('button', { name: /^JUMLAH PINJAMAN, Rp\.\s500\.000/ }).waitFor();
});

phoneStory('whoever comes back to a loan hours later sees what it costs now before he takes it', async stage => {
  const { page } = stage;
  await signInToHome(stage);
  await openProduct(page, 'Pedagang Pulsa');
  await choose(page, 'TENOR', '30 Hari');
  await choose(page, 'JUMLAH PINJAMAN', 'Rp. 500.000');
  await choose(page, 'PINJAMAN UNTUK', 'Menambah Modal Konter');
  await choose(page, 'SUMBER DANA PELUNASAN', 'Hasil Penjualan Pulsa');
  await press(page, 'Ajukan Pinjaman');
  const question = page.getByText('Ajukan pinjaman ini?');
  await question.waitFor();
  // Set while the question is open, so the costs he was asked about are outdated by the time he
  // returns.
  await says(stage, Endpoints.BORROWER_NILAI_PENCAIRAN_PULSA, { nilaiPencairan: 444_000 });
  await beAway(page);
  await enterPin(page);
  await page.getByText('Rp. 444.000').waitFor();
  // The new amount is on the page by now, so a question that is still there would be about the old
  // one.
  if (await question.count()) throw new Error('he is asked about the costs of then');
});

/** From the PIN of an order, which has the same title as the lock. */
async function passLock(page: Page) {
  // The title cannot tell the two PIN pages apart, so the route is checked first; otherwise the
  // digits could go to the order and buy it.
  await reaches(page, 'IDLE_PIN');
  for (const digit of borrower.pin) await press(page, digit);
}

phoneStory(
  'an order that he left at its PIN hours ago is back on its page past the lock, and not bought',
  async stage => {
    const { page, backend } = stage;
    const comesBackTo = async (to: Destination) => {
      await beAway(page);
      await passLock(page);
      await reaches(page, to);
    };
    await openHome(stage, '15');
    await orderData(stage);
    await comesBackTo('PURCHASE_PREPAID_PULSA');

    await go(page, 'PURCHASE_PREPAID_PLN');
    await fill(page, 'Nomor Meter / ID Pelanggan', '14022761099');
    await choose(page, 'Produk', 'Token 50.000', 'Pilih Produk');
    await page.getByText('51.500').last().waitFor();
    await press(page, 'BELI');
    // He has to be at the PIN before he leaves. Away from the form itself, the story would prove
    // nothing about an order that waits for approval.
    await reaches(page, 'VALIDATION_PIN');
    await comesBackTo('PURCHASE_PREPAID_PLN');

    await go(page, 'PURCHASE_PREPAID_EMONEY');
    await fill(page, 'Nomor Kartu', '6032981044551207');
    await choose(page, 'Produk', 'Top-up 100.000', 'Pilih Produk');
    await payTopUp(page);
    const keys = page.getByRole('dialog').getByText('Lupa Pin');
    await keys.waitFor();
    await comesBackTo('PURCHASE_SUMMARY_EMONEY');
    // The dialog could open a moment after the page, so an immediate count might miss it.
    await page.waitForTimeout(500);
    if (await keys.count()) throw new Error('the top-up asks for its PIN');
    // One look at the end covers all three orders, since effects add up over the story.
    if ((await backend.control<unknown[]>('effects')).length) throw new Error('it was bought');
  },
);

phoneStory('an order that he approved and that the lock held back is told as not sent', async stage => {
  const { page, backend } = stage;
  // Requests add up too, so a new one shows as a count above the one taken before.
  const asked = async (path: string) => (await backend.control<unknown[]>(`requests?path=${path}`)).length;
  await openHome(stage, '15');
  await orderData(stage);
  // The PIN is right, and the order waits for its own check.
  const [pin, check] = [Endpoints.VALIDATION_PIN, Endpoints.SINGLE_LOGIN_CHECKING];
  // Holding back the answer about the PIN gives time to set the second delay. Without it the
  // order's own check could be asked and answered before that, and the order would be sent before
  // he leaves.
  await backend.control('faults', { path: pin, kind: 'delay', value: 1500 });
  const pins = await asked(pin);
  await typePin(stage);
  while ((await asked(pin)) === pins) await page.waitForTimeout(50);
  await backend.control('faults', { path: check, kind: 'delay', value: 1500 });
  const checks = await asked(check);
  // Ends as soon as the check has reached the server. Its answer is still 1.5 seconds away, and he
  // leaves within that time.
  while ((await asked(check)) === checks) await page.waitForTimeout(50);
  await beAway(page);
  // The answer comes while the app is locked.
  await page.waitForTimeout(2000);
  await passLock(page);
  await page.getByText('belum dikirim').waitFor();
  await press(page, 'Ok');
  await reaches(page, 'PURCHASE_PREPAID_PULSA');
  // The message alone could be wrong, so the server is asked as well whether anything was bought.
  if ((await backend.control<unknown[]>('effects')).length) throw new Error('it was bought');
});

phoneStory('contacts that were added and not saved are there when the phone has ended the app', async stage => {
  const { page } = stage;
  const openContacts = async () => {
    await openProduct(page, 'Pedagang Pulsa');
    await page.getByRole('button', { name: /^Data Kerabat/ }).click();
    await reaches(page, 'BORROWER_PEDAGANG_PULSA_DATA_KERABAT_1');
  };
  await openHome(stage, '12');
  await openContacts();
  await press(page, 'TAMBAH KONTAK');
  await fill(page, 'Nama Kontak', 'Rahmat Hidayat');
  await fill(page, 'Nomor Kontak', '+62 813-1111-0002');
  await choose(page, 'Hubungan dengan Kontak', 'Saudara Kandung');
  await press(page, 'TAMBAH KONTAK');
  await page.getByText('Rahmat Hidayat').waitFor();
  // The contact was added to the list, but the form was never sent on, so only what the phone
  // itself has kept can bring it back.
  await restart(stage);
  await openContacts();
  await page.getByText('Rahmat Hidayat').waitFor();
});

phoneStory('a typed password or PIN waits while he looks something up, and for nobody who comes later', async stage => {
  const { page } = stage;
  const expectKept = async (label: string, text: string) => {
    // Ten minutes keep the text and three hours clear it. The negative case moves the clock the
    // other way, so that setting it back does not pass for a short absence.
    const cases = [
      [10, text],
      [HOURS, ''],
      [-HOURS, ''],
    ] as const;
    for (const [minutes, expected] of cases) {
      await fill(page, label, text);
      await beAway(page, minutes);
      await page.waitForTimeout(100);
      // The exact label matters, because 'PIN' would otherwise match every label that contains it.
      const value = await page.getByLabel(label, { exact: true }).last().inputValue();
      if (value !== expected) throw new Error(`${minutes} minutes later the field "${label}" has "${value}"`);
    }
  };
  await begin(stage);
  await go(page, 'SIGN_UP');
  // That there is no selfie yet.
  await press(page, 'Ok');
  await expectKept('Kata Sandi', borrower.password);
  await go(page, 'SIGN_IN');
  await expectKept('Kata Sandi', borrower.password);
  await signIn(page, withoutPin);
  // Signing in without a PIN leads to the page that makes one, so this is the field for a new PIN
  // and not the lock.
  await expectKept('PIN', newPin);
});
