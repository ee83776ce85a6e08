import type { Locator, Page } from 'playwright-core';
import { Endpoints } from '../src/network/endpoints';
import { go, home, openHome, pinLock, reaches, signInToHome, typeNewPin } from './journey';
import { choose, enterPin, fill, openProduct, press } from './steps';
import { phoneStory, type Stage, story } from './story';

async function expectEffects({ page, backend }: Stage, expected = '') {
  // What a tap has set off arrives.
  await page.waitForTimeout(1000);
  const effects = await backend.control<{ kind: string }[]>('effects');
  const kinds = effects.map(({ kind }) => kind).join();
  if (kinds !== expected) throw new Error(`expected "${expected}", got "${kinds}"`);
}

/** Taps one point of the screen again and again, so many milliseconds apart by the clock of the app. */
async function tapPoint(target: Locator, gaps: number[], share = 0.5) {
  const page = target.page();
  // It has come to rest, and a button takes one press a second.
  await page.waitForTimeout(1000);
  await target.hover();
  const place = await target.boundingBox();
  if (!place) throw new Error('out of sight');
  const tap = () => page.mouse.click(place.x + place.width * share, place.y + place.height / 2);
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await tap();
  for (const gap of gaps) {
    await page.clock.runFor(gap);
    await tap();
  }
  await page.clock.resume();
}

const lastRow = (page: Page) => page.getByRole('radio').last();
const openList = (page: Page, field: string) =>
  page
    .getByRole('button', { name: new RegExp(`^${field},`) })
    .last()
    .click();

async function fillFarmLoan(page: Page) {
  await openProduct(page, '.*Modal tanam');
  await choose(page, 'Tenor', '5 Bulan');
  await choose(page, 'Jumlah Pinjaman', 'Rp. 7.500.000');
  await page.getByText('Rp. 7.425.000').waitFor();
}

const refuseLoan = ({ backend }: Stage) =>
  backend.control('faults', {
    path: Endpoints.APPLY_LOAN_AGRICULTURE,
    kind: 'answer',
    value: { responseStatus: 'FAILED', responseMessage: 'Server sibuk' },
  });

for (const gap of [120, 400]) {
  story(`two taps, ${gap} ms apart: a list and the message of a refused loan file none`, async stage => {
    const { page } = stage;
    await page.clock.install();
    await openHome(stage, '14');
    await fillFarmLoan(page);
    await page.waitForTimeout(1000);
    await openList(page, 'Jumlah Pinjaman');
    await tapPoint(lastRow(page), [gap]);
    await expectEffects(stage);
    await refuseLoan(stage);
    await press(page, 'Ajukan Pinjaman');
    await tapPoint(page.getByRole('button', { name: 'Ok', exact: true }), [gap]);
    await expectEffects(stage);
    // Whoever has read the form and taps once is heard.
    await press(page, 'Ajukan Pinjaman');
    await page.getByText(/Nomor virtual account/).waitFor();
    await expectEffects(stage, 'loanFiled');
  });
}

story('Enter pressed twice on the message of a refused loan files none', async stage => {
  const { page } = stage;
  await openHome(stage, '14');
  await fillFarmLoan(page);
  await refuseLoan(stage);
  await press(page, 'Ajukan Pinjaman');
  await page.getByRole('button', { name: 'Ok', exact: true }).focus();
  // The first one gives the focus back to the page's button, which takes one press a second.
  await page.waitForTimeout(1000);
  await page.keyboard.press('Enter');
  await page.waitForTimeout(100);
  await page.keyboard.press('Enter');
  await expectEffects(stage);
});

story('two taps on the highest limit ask for none', async stage => {
  const { page } = stage;
  await page.clock.install();
  await openHome(stage, '13');
  await openProduct(page, 'Pedagang Pulsa');
  await page.getByText('Semua langkah selesai').waitFor();
  await press(page, 'SIMPAN');
  await reaches(page, 'CREATE_PLAFON');
  await openList(page, 'Pagu Pinjaman');
  await tapPoint(lastRow(page), [200]);
  await expectEffects(stage);
});

story('two taps on the button of a loan answer no question', async stage => {
  const { page } = stage;
  await page.clock.install();
  await openHome(stage, '14');
  await openProduct(page, 'Pedagang Pulsa');
  await choose(page, 'TENOR', '30 Hari');
  await choose(page, 'JUMLAH PINJAMAN', 'Rp. 500.000');
  await choose(page, 'PINJAMAN UNTUK', 'Menambah Modal Konter');
  await choose(page, 'SUMBER DANA PELUNASAN', 'Hasil Penjualan Pulsa');
  // "Ya" rises on its right half.
  await tapPoint(page.getByRole('button', { name: 'Ajukan Pinjaman', exact: true }).last(), [400], 0.75);
  await expectEffects(stage);
  await press(page, 'Ya');
  await page.getByText('sudah kami terima').waitFor();
  await expectEffects(stage, 'loanFiled');
});

story('three taps after a wrong old PIN or password send it once', async stage => {
  const { page, backend } = stage;
  await page.clock.install();
  await signInToHome(stage);
  const sendOnce = async (path: string, gap: number) => {
    await press(page, 'SELANJUTNYA');
    await tapPoint(page.getByRole('button', { name: /^ok$/i }), [gap, gap]);
    await expectEffects(stage);
    const sent = await backend.control<unknown[]>(`requests?path=${path}`);
    if (sent.length !== 1) throw new Error(`sent ${sent.length} times`);
  };
  await typeNewPin(page);
  await fill(page, 'PIN Lama', '999999');
  await sendOnce(Endpoints.CHANGE_PIN_ENCRYPT3, 200);
  await go(page, 'CHANGE_PASSWORD');
  await fill(page, 'Masukan Kata Sandi Lama', 'Salah12345');
  await fill(page, 'Masukan Kata Sandi Baru', 'Kelvora1234');
  await sendOnce(Endpoints.CHANGE_PASSWORDS_ENCRYPT3, 400);
});

story('three taps after a wrong PIN at the lock leave the account on the phone', async stage => {
  const { page } = stage;
  await page.clock.install();
  await signInToHome(stage);
  await page.reload();
  await enterPin(page, '999999');
  await tapPoint(page.getByRole('button', { name: 'Ok', exact: true }), [120, 320], 0.75);
  await pinLock(page).waitFor();
  await enterPin(page);
  await home(page).waitFor();
});

/** As a second tap comes: a moment after the first. A finger can't reach it then. */
const tapAtOnce = (target: Locator) =>
  target.click({ timeout: 150 }).then(
    () => {
      throw new Error('the second tap is heard');
    },
    () => {},
  );

phoneStory('the second tap on what has closed reaches nothing below it, and the next one does', async stage => {
  const { page, backend } = stage;
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  await openHome(stage, '14');
  await fillFarmLoan(page);
  await refuseLoan(stage);
  await press(page, 'Ajukan Pinjaman');
  await page.waitForTimeout(1000);
  await press(page, 'Ok');
  await tapAtOnce(button('Ajukan Pinjaman'));
  await expectEffects(stage);
  await press(page, 'Ajukan Pinjaman');
  await page.getByText(/Nomor virtual account/).waitFor();

  // The same with a message that the phone itself shows.
  await go(page, 'CHAT');
  await page.getByRole('button', { name: 'Selamat datang' }).first().click();
  await fill(page, 'Tulis Pesan', 'Halo');
  await backend.control('faults', { path: Endpoints.CHAT_SENDMESSAGEPOST, kind: 'lost' });
  await press(page, 'KIRIM');
  await page.getByRole('alertdialog').getByText('mungkin sudah diproses').waitFor();
  await page.waitForTimeout(1000);
  await press(page, 'OK');
  await tapAtOnce(button('KIRIM'));
  await expectEffects(stage, 'loanFiled,messagePosted');
});
