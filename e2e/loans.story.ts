/*
 * Takes loans from the form to the first bill, mostly on lines that fail, and checks that no loan
 * is filed twice. The faults are set at the backend just before the step they are meant for, and
 * nearly all hit one request, so the next try goes through. What the app says is compared with the
 * effects or requests that the backend has recorded, since a lost answer leaves the two apart.
 * Decision times are shortened where a story waits for the money.
 */
import type { BrowserContext, Locator, Page } from 'playwright-core';
import { Endpoints } from '../src/network/endpoints';
import { enlarge } from './findBroken';
import { home, openHome, reaches, restart, signInToHome } from './journey';
import { back, choose, closeDialog, enterPin, fill, openProduct, press, tapOutside, turn } from './steps';
import { phoneStory, type Stage, story } from './story';

/**
 * Reads what the backend has done, not what the app was told, so a loan counts here even when its
 * answer never arrived.
 */
const loansFiled = async ({ backend }: Stage) =>
  (await backend.control<{ kind: string }[]>('effects')).filter(({ kind }) => kind === 'loanFiled');

/** Decides quickly on what is handed in. */
const decideAfter = (seconds: number, { backend }: Stage) => backend.control('reset', { decisionSeconds: seconds });

/** Once the money has gone out, the next home has the first bill. */
async function paidOut(page: Page, seconds: number) {
  // Leaves the home so that the return loads it anew. The seconds must not be fewer than those
  // given to decideAfter, or the home comes back before the decision and has no bill yet.
  await page.getByRole('button', { name: 'Pinjaman', exact: true }).click();
  await page.waitForTimeout(seconds * 1000);
  await press(page, 'Beranda');
  await page.getByRole('button', { name: 'Bayar', exact: true }).waitFor();
}

/** Moves the page with a finger that comes down on this. */
async function scrollFrom(start: Locator, context: BrowserContext) {
  // hover scrolls the target into view and waits until it stands still, so the box measured next
  // is where the finger will land.
  await start.hover();
  const { x, y, width } = (await start.boundingBox()) ?? { x: 0, y: 0, width: 0 };
  const finger = await context.newCDPSession(start.page());
  // The finger comes down on the top edge, halfway across: a box at x 20 with a width of 300 is
  // touched at 170. The negative distance moves the content up, as in scrolling down.
  const gesture = { x: x + width / 2, y, yDistance: -100, gestureSourceType: 'touch' } as const;
  await finger.send('Input.synthesizeScrollGesture', gesture);
}

/** Taps its middle with a thumb that rolls a little. */
async function tapRolling(target: Locator, context: BrowserContext) {
  await target.hover();
  const box = (await target.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  const thumb = await context.newCDPSession(target.page());
  await thumb.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
  // Twelve pixels sideways, as from 170 to 182, make this more than a clean tap, yet it still has
  // to count as one.
  await thumb.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x: x + 12, y }] });
  await thumb.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

/** As people do who see nothing happen at once. The question that rises has its "Ya" where the second tap lands. */
async function tapTwice(page: Page, name: string) {
  const button = page.getByRole('button', { name, exact: true }).last();
  // Also waits until it can be tapped.
  await button.hover();
  const place = await button.boundingBox();
  if (!place) throw new Error(`${name} is out of sight`);
  // The first tap is followed by 200 ms, in which the question can rise, the second by no pause.
  // The raw mouse is used because a click on the button itself would wait until nothing covers it,
  // and so never land on the question.
  for (const pause of [200, 0]) {
    await page.mouse.click(place.x + place.width * 0.75, place.y + place.height / 2);
    await page.waitForTimeout(pause);
  }
}

story('loans: a trader goes from the end of his checklist to a limit, a loan and its bill', async stage => {
  const { page } = stage;
  // Comes before anything is handed in, so that both the limit and the loan are decided in six
  // seconds. paidOut below waits the same six.
  await decideAfter(6, stage);
  await openHome(stage, '13');
  await openProduct(page, 'Pedagang Pulsa');
  await page.getByText('Semua langkah selesai').waitFor();
  await press(page, 'SIMPAN');

  await reaches(page, 'CREATE_PLAFON');
  await choose(page, 'Pagu Pinjaman', 'Rp 1.000.000');
  await press(page, 'SIMPAN');
  await page.getByText('Limit pinjaman Anda disetujui.').waitFor();
  await press(page, 'SIMPAN');

  await page.getByText('Rp. 1.000.000').first().waitFor();
  await choose(page, 'TENOR', '30 Hari');
  await choose(page, 'JUMLAH PINJAMAN', 'Rp. 500.000');
  await choose(page, 'PINJAMAN UNTUK', 'Menambah Modal Konter');
  await choose(page, 'SUMBER DANA PELUNASAN', 'Hasil Penjualan Pulsa');
  await tapTwice(page, 'Ajukan Pinjaman');
  // The question must still be open here. Had the second tap already answered it, there would be
  // no "Ya" left to press.
  await press(page, 'Ya');
  await page.getByText('sudah kami terima').waitFor();
  await press(page, 'TUTUP');

  await page.getByRole('button', { name: 'Pinjaman', exact: true }).click();
  await page.getByText('Pedagang Pulsa').last().waitFor();
  // The loan is visible in the list by now, so the count is final: one means that the double tap
  // filed nothing extra.
  const filed = await loansFiled(stage);
  if (filed.length !== 1) throw new Error(`filed: ${JSON.stringify(filed)}`);
  await press(page, 'Beranda');
  await paidOut(page, 6);
});

story(
  'loans: a cash loan is filed once, as it was last shown, though costs come late and the answer never',
  async stage => {
    const { page, context, backend } = stage;
    await decideAfter(8, stage);
    await signInToHome(stage);
    await press(page, 'Lihat biaya');
    await press(page, 'Lanjut');
    const amount = page.getByRole('slider', { name: 'Nilai Pinjaman' });
    await scrollFrom(amount, context);
    // A finger that starts on the slider but moves down the page must leave it untouched, and
    // "PILIH" is its text as long as nothing is chosen.
    const chosen = await amount.getAttribute('aria-valuetext');
    if (chosen !== 'PILIH') throw new Error(`scrolling has chosen ${chosen}`);
    await tapRolling(amount, context);
    // The figure has no name of its own, so it is found as the element right after its label.
    const received = page.getByText('Nilai Pencairan').first().locator('xpath=following-sibling::*[1]');
    await received.filter({ hasText: /^Rp\.\s4/ }).waitFor();
    const path = Endpoints.BORROWER_DETAIL_NILAI_PENCAIRAN_UPL;
    // Holds back the costs of the next step only. The later steps are answered sooner, so the old
    // answer arrives last and could overwrite the right figure.
    await backend.control('faults', { path, kind: 'delay', value: 1500, times: 1 });
    await amount.focus();
    // End goes to the highest amount and ArrowLeft one step back, which gives 7.000.000. Of that
    // 6.860.000 is paid out, 140.000 less.
    for (const key of ['ArrowRight', 'ArrowRight', 'End', 'ArrowLeft']) await page.keyboard.press(key);
    await received.filter({ hasText: /^Rp\.\s6\.860\.000$/ }).waitFor();
    // The late costs of the first step come now, and belong to nothing on the screen.
    await page.waitForTimeout(1600);
    await received.filter({ hasText: /^Rp\.\s6\.860\.000$/ }).waitFor();
    // The keyboard makes the window low, and the panel stays. On a small phone with large letters it leaves the form its room.
    const staysAbove = async () => ((await received.boundingBox())?.y ?? 0) > 0;
    await page.getByLabel('Kode Promo').click();
    // No real keyboard opens in this browser, so the lower window stands in for the room it would
    // take.
    await page.setViewportSize({ width: 360, height: 440 });
    await page.waitForTimeout(700);
    if (!(await staysAbove())) throw new Error('the panel has left with the keyboard up');
    await page.getByLabel('Kode Promo').blur();
    await page.setViewportSize({ width: 360, height: 560 });
    await page.getByText('bila terlambat').waitFor();
    await page.evaluate(enlarge);
    await choose(page, 'Pinjaman Untuk', 'Renovasi Rumah');
    await choose(page, 'Sumber Dana Pelunasan', 'Gaji');
    await page.getByRole('checkbox').click();
    // The reverse of the check before: with large letters on a low window the panel has to give
    // way, and the story goes on once its top edge is no longer below 0.
    while (await staysAbove()) await page.waitForTimeout(100);
    // The loan is filed but the app never hears of it. Set only now, so that no earlier request
    // can use up the single fault.
    await backend.control('faults', { path: Endpoints.BORROWER_APPLY_LOAN_UPL2, kind: 'lost', times: 1 });
    await press(page, 'Ajukan Pinjaman');
    await press(page, 'Ya');
    await page.getByText('Kami belum tahu hasilnya').waitFor();
    await press(page, 'Lihat beranda');

    await home(page).waitFor();
    // The app got no answer to the application, so the home can know of this loan only by asking
    // the backend.
    await page.getByText('Pinjaman Anda sedang diproses').waitFor();
    await page.getByText('Rp 7.000.000').waitFor();
    const [loan, ...others] = await loansFiled(stage);
    // Compares serialised text, so amount and tenor have to stand side by side in this order. The
    // amount is the one last shown, not one of the steps passed on the way.
    if (others.length || JSON.stringify(loan).includes('"amount":7000000,"tenor":3') === false) {
      throw new Error(`filed: ${JSON.stringify([loan, ...others])}`);
    }
    await paidOut(page, 8);
  },
);

story('loans: a trader asks for a higher limit with three photos, his address and his business', async stage => {
  const { page } = stage;
  await signInToHome(stage);
  await openProduct(page, 'Pedagang Pulsa');
  await press(page, 'Tambah limit');
  for (const paper of ['Foto KTP', 'Foto Kartu Keluarga', 'Foto Tempat Usaha']) {
    await press(page, `Ambil foto: ${paper}`);
    await press(page, 'Ambil foto');
    await press(page, 'Upload');
    // The button changes its name from "Ambil foto" to "Foto ulang" once the paper has its
    // picture. Waiting for that keeps the next round from starting on the camera of this one.
    await page.getByRole('button', { name: `Foto ulang: ${paper}` }).waitFor();
  }
  // nth counts from 0, so this is the third confirmation: all three uploads are through before the
  // form moves on.
  await page.getByText('Foto terkirim').nth(2).waitFor();
  await press(page, 'SELANJUTNYA');

  await fill(page, 'Nomor Rekening', '1234567890');
  await fill(page, 'Alamat Lengkap (Sesuai KTP)', 'Jalan Melati 8');
  await fill(page, 'RT', '003');
  await fill(page, 'RW', '007');
  const regions = { Provinsi: 'DKI Jakarta', Kota: 'Jakarta Selatan', Kecamatan: 'Tebet', Kelurahan: 'Tebet Barat' };
  // Object.entries keeps the order in which the names are written, so the choice runs from the
  // province down to the smallest region.
  for (const [level, name] of Object.entries(regions)) await choose(page, level, name, level);
  await press(page, 'SELANJUTNYA');

  await fill(page, 'Tempat Lahir', 'Jakarta');
  await page.getByRole('radio', { name: 'Wanita' }).click();
  await page.getByRole('button', { name: /^Tanggal Lahir/ }).click();
  await back(page, page.getByRole('dialog', { name: 'Pilih tanggal' }));
  await fill(page, 'No Handphone Lain', '081200000099');
  await fill(page, 'Nama Usaha', 'Konter Citra');
  await choose(page, 'Lama Usaha', 'Lebih dari 2 Tahun');
  await choose(page, 'Plafon', 'Rp 3.000.000', 'Pilih Plafon');
  // Handed in without a date of birth on purpose, to see that the form refuses and names the
  // field.
  await press(page, 'SELANJUTNYA');
  await closeDialog(page, 'Ok');
  // A calendar that was closed without a choice has chosen nothing.
  await page.getByText('Tanggal lahir tidak boleh kosong').waitFor();
  // The form scrolls to it, and its button takes no second press within a second.
  await page.waitForTimeout(1000);
  await page.getByRole('button', { name: /^Tanggal Lahir/ }).click();
  await fill(page, 'Hari, bulan, tahun', '1990-03-05');
  await press(page, 'Pilih');
  await press(page, 'SELANJUTNYA');
  await page.getByText('Pengajuan kenaikan limit Anda sudah kami terima.').waitFor();
  await press(page, 'TUTUP');
  await home(page).waitFor();
  const [request] = await stage.backend.control<{ request: { data: Record<string, unknown> } }[]>(
    `requests?path=${Endpoints.BORROWER_UPGRADE_PLAFON_PROCESS2}`,
  );
  // Postal code and latitude were never typed in this story, so the app has to add them itself.
  const { tglLahir, kodePos, latitudeKtp, fileName, fotoKtp } = request?.request.data ?? {};
  // Serialising keeps the types apart: the postal code must be a text, the latitude a number. The
  // photo is reduced to true, as its content would drown the message. Without any request the
  // result is [null,null,null,"unde",false], which fails with a readable error and not with a
  // crash.
  const sent = JSON.stringify([tglLahir, kodePos, latitudeKtp, String(fileName).slice(0, 4), Boolean(fotoKtp)]);
  if (sent !== '["1990-03-05","12810",-6.2,"KTP ",true]') throw new Error(`sent: ${sent}`);
});

story(
  'loans: a cut line costs nothing that was typed; who closes the app while his loan is on its way is shown where it is',
  async stage => {
    const { page, backend } = stage;
    const path = Endpoints.OMBREVIX_SUBMIT_LOAN;
    await signInToHome(stage);
    const openForm = async () => {
      await openProduct(page, 'Tolvanix');
      await press(page, 'SELANJUTNYA');
    };
    await openForm();
    await choose(page, 'TENOR', '6 Bulan');
    await fill(page, 'Jumlah Pinjaman', '15000000');
    await fill(page, 'Jumlah QVX', '12');
    await fill(page, 'Transaction ID', '0xfeed');
    await choose(page, 'PINJAMAN UNTUK', 'Menambah Modal Konter');
    await choose(page, 'SUMBER DANA PELUNASAN', 'Gaji');
    const apply = async () => {
      await press(page, 'Ajukan Pinjaman');
      await press(page, 'Ya');
    };
    const loan = page.getByText('Rp 15.000.000').first();

    // This request files nothing: the list of loans is still empty afterwards, and the one loan
    // counted at the end comes from the second try.
    await backend.control('faults', { path, kind: 'drop', times: 1 });
    await apply();
    await press(page, 'Lihat Pinjaman');
    await back(page, page.getByText('Tidak Ada Data'));
    // The list was opened on top of the form, so going back has to show the same form with its
    // values, not a new one.
    if ((await page.getByLabel('Transaction ID').inputValue()) !== '0xfeed') throw new Error('typed in vain');

    // The loan is filed early, but its answer takes 20 seconds, which leaves time to close the app
    // in between.
    await backend.control('faults', { path, kind: 'delay', value: 20_000, times: 1 });
    await apply();
    await press(page, 'Ajukan lagi');
    // The reload has to wait for the filing. Coming sooner, it could cut off the request, and
    // there would be no loan to find again.
    while (!(await loansFiled(stage)).length) await page.waitForTimeout(100);
    await page.reload();
    await enterPin(page);
    await home(page).waitFor();
    await openForm();
    // Opening the form again leads to the loan on its way, though the app was closed before it had
    // an answer.
    await press(page, 'Lihat Pinjaman');
    await loan.waitFor();
    const filed = await loansFiled(stage);
    if (filed.length !== 1) throw new Error(`filed: ${JSON.stringify(filed)}`);
  },
);

phoneStory(
  'loans: the line comes back after a lost answer, and one more press files no second cash loan',
  async stage => {
    const { page, context, backend } = stage;
    await signInToHome(stage);
    await press(page, 'Lihat biaya');
    await press(page, 'Lanjut');
    await press(page, 'Tambah: Nilai Pinjaman');
    await choose(page, 'Pinjaman Untuk', 'Renovasi Rumah');
    await choose(page, 'Sumber Dana Pelunasan', 'Gaji');
    await page.getByRole('checkbox').click();
    const path = Endpoints.BORROWER_APPLY_LOAN_UPL2;
    await backend.control('faults', { path, kind: 'lost', times: 1 });
    // Used twice with the same expected warning. The first time a request goes out and its answer
    // is lost, the second time the press must end in the warning without sending anything.
    const apply = async () => {
      await press(page, 'Ajukan Pinjaman');
      await press(page, 'Ya');
      await page.getByText('Jangan ajukan lagi dulu').waitFor();
    };
    await apply();

    // Going offline and back is what makes the home load again, with no tap from the borrower.
    await context.setOffline(true);
    await page.waitForTimeout(1000);
    await context.setOffline(false);
    // The home below the form loads by itself, and finds the loan.
    const inProcess = page.getByText('Pinjaman Anda sedang diproses');
    while (!(await inProcess.count())) await page.waitForTimeout(100);
    // Closes the warning, so that the button of the form below can be pressed again.
    await tapOutside(page);
    await apply();
    await press(page, 'Lihat beranda');
    await inProcess.last().waitFor();
    // Counts requests, not filed loans, because a second one would be a mistake of the app even if
    // the backend turned it down.
    const arrived = await backend.control<unknown[]>(`requests?path=${path}`);
    if (arrived.length !== 1) throw new Error(`sent ${arrived.length} times`);
  },
);

phoneStory('loans: a success that comes while he is in another app counts only once he is back', async stage => {
  const { page, backend } = stage;
  const path = Endpoints.BORROWER_APPLY_LOAN2;
  async function applyAndTurnAway() {
    // The function runs twice, so it waits for one loan more than before: from 0 to 1, then from 1
    // to 2.
    const before = (await loansFiled(stage)).length;
    await openProduct(page, 'Pedagang Pulsa');
    await choose(page, 'TENOR', '30 Hari');
    await choose(page, 'JUMLAH PINJAMAN', 'Rp. 500.000');
    await choose(page, 'PINJAMAN UNTUK', 'Menambah Modal Konter');
    await choose(page, 'SUMBER DANA PELUNASAN', 'Hasil Penjualan Pulsa');
    // Three seconds leave room to hide the page before the answer. The 4.5 seconds waited after
    // the filing are longer, so the answer surely falls into the time when nobody is looking.
    await backend.control('faults', { path, kind: 'delay', value: 3000, times: 1 });
    await press(page, 'Ajukan Pinjaman');
    await press(page, 'Ya');
    await turn(page, 'hidden');
    while ((await loansFiled(stage)).length === before) await page.waitForTimeout(100);
    // The answer arrives.
    await page.waitForTimeout(4500);
  }
  await signInToHome(stage);
  await applyAndTurnAway();
  // Only now may the success be shown, and closing it marks the loan as one he knows about.
  await turn(page, 'visible');
  await page.getByText('sudah kami terima').waitFor();
  await press(page, 'TUTUP');

  // He has read of the first, so nothing is asked. This time the phone ends the app.
  await applyAndTurnAway();
  // The second success arrived unseen and the page ends before he returns, so the app must still
  // treat that loan as open when it starts again.
  await restart(stage);
  await turn(page, 'visible');
  await openProduct(page, 'Pedagang Pulsa');
  // Shown in place of a fresh form: the unread loan holds back another application for the same
  // product.
  await page.getByText('Jangan ajukan lagi dulu').waitFor();
  await press(page, 'Lihat Pinjaman');
  // Both loans are of the same amount, so the second match, nth(1), proves that the list has two.
  await page.getByText('Rp 500.000').nth(1).waitFor();
});

phoneStory(
  'loans: whoever has borrowed twice finds both loans from the home, also one whose answer got lost',
  async stage => {
    const { page, backend } = stage;
    const borrow = async (card: string, amount: string, received: string) => {
      await openProduct(page, card);
      await choose(page, 'Tenor', '5 Bulan');
      await choose(page, 'Jumlah Pinjaman', `Rp. ${amount}`);
      // Waits for the costs before applying. In both cases one percent is kept back: 75.000 of
      // 7.500.000 and 50.000 of 5.000.000.
      await page.getByText(`Rp. ${received}`).waitFor();
      await press(page, 'Ajukan Pinjaman');
    };
    const sees = (amount: string) => page.getByText(`Pinjaman Rp ${amount}`).waitFor();
    await signInToHome(stage);
    // Hits the first application alone. That one ends with a look at the list of loans, the second
    // with a normal success that is closed by "TUTUP".
    await backend.control('faults', { path: Endpoints.APPLY_LOAN_AGRICULTURE, kind: 'lost', times: 1 });
    await borrow('.*Modal tanam', '7.500.000', '7.425.000');
    await press(page, 'Lihat Pinjaman');
    await sees('7.500.000');
    await press(page, 'Beranda');
    await borrow('.*Modal pakan', '5.000.000', '4.950.000');
    await press(page, 'TUTUP');

    // The newer loan must not hide the older one, whose filing the app was never told of.
    await press(page, 'Pinjaman');
    await sees('5.000.000');
    await sees('7.500.000');
  },
);
