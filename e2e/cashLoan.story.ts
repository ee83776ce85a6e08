/*
 * Four phone stories drive the cash loan through a browser page while a controllable backend
 * delays requests and records what reached it. The first goes the whole way with a hand that
 * counts its taps, and ends by checking both that count and the number of filed applications. The
 * others call the shared steps directly and look at what could go wrong on the way: typed values
 * that vanish, a question asked twice, a checklist that belongs to another product. Pages that
 * were passed can stay in the document below the current one, which is why so many lookups take
 * the last match.
 */
import type { Page } from 'playwright-core';
import type { Destination } from '../src/core/navigation/screens';
import { Endpoints } from '../src/network/endpoints';
import { go, home, openHome, pinLock, reaches, restart, signInToHome } from './journey';
import { enterPin, fill, newcomer, openProduct, press, readOwnCard, setClock } from './steps';
import { phoneStory, type Stage } from './story';

/** A borrower's finger: what he types doesn't count, every tap does, and a choice from a list is two. */
function handOf(page: Page) {
  // The methods reach each other and the count through the name `hand`, not through `this`, so
  // they also work when passed on alone. A tap made directly on `page` is not counted.
  const hand = {
    taps: 0,
    tap: async (name: string) => {
      hand.taps++;
      await press(page, name);
    },
    pick: async (item: string) => {
      hand.taps++;
      await page.getByRole('radio', { name: item, exact: true }).last().click();
    },
    // The button is named after its field and what is chosen now, so only the start up to the
    // comma is compared. The field's name goes into the pattern as it is and must hold no
    // characters that mean something there. One tap opens the list and `pick` adds the second.
    choose: async (field: string, item: string) => {
      hand.taps++;
      await page
        .getByRole('button', { name: new RegExp(`^${field}, `) })
        .last()
        .click();
      await hand.pick(item);
    },
    /** Taps the first of these fields; from there the keyboard's "next" key leads to each of them. */
    write: async (fields: Record<string, string>) => {
      // The record's keys must stand in the order in which the keyboard walks through the fields.
      // However many there are, it costs one tap: the five fields of `office` count as one.
      const [first = '', ...others] = Object.keys(fields);
      hand.taps++;
      await page.getByLabel(first, { exact: true }).last().click();
      await page.keyboard.type(fields[first] ?? '');
      for (const label of others) {
        await page.keyboard.press('Enter');
        // Typing goes to whatever has the focus, so without this wait the text could land in the
        // field before. It also checks the order: if the key leads elsewhere, the wait runs out
        // and the story fails.
        await page.waitForFunction(name => document.activeElement?.getAttribute('aria-label') === name, label);
        await page.keyboard.type(fields[label] ?? '');
      }
    },
    /** The key after the last field presses the page's button. */
    next: () => page.keyboard.press('Enter'),
    toggle: async (role: 'switch' | 'checkbox') => {
      hand.taps++;
      await page.getByRole(role).last().click();
    },
    readCard: async () => {
      // `readOwnCard` gets the page and not the hand, so its taps are added here as a fixed
      // number. It has to follow that step whenever the step changes.
      hand.taps += 3;
      await readOwnCard(page);
    },
    photograph: async () => {
      await hand.tap('Ambil foto');
      await hand.tap('Upload');
    },
  };
  return hand;
}

/** The app goes out of sight for longer than a session lasts. */
const stayAway = (page: Page) =>
  page.evaluate(async () => {
    // The real clock is kept first; a replacement that called `Date.now` itself would never
    // return.
    const { now } = Date;
    for (const state of ['hidden', 'visible']) {
      // The document's own property hides the browser's read-only one. It must be configurable, or
      // the second round could not define it again.
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
      // Set after the event, so "hidden" is noticed at the true time and "visible" 16 minutes
      // later. The second round sets the same shift again, it doesn't add to it, and the clock
      // stays ahead until the page is loaded anew.
      Date.now = () => now() + 16 * 60_000;
    }
    // Away from the app, none comes on a phone.
    await new Promise(requestAnimationFrame);
  });

/**
 * One matching field is enough, as pages that lie below may have a field of the same label. A
 * wrong value shows up as a wait that runs out.
 */
const expectValue = async (page: Page, label: string, value: string) => {
  await page.waitForFunction(
    ([name, wanted]) =>
      [...document.querySelectorAll<HTMLInputElement>(`[aria-label="${name}"]`)].some(field => field.value === wanted),
    [label, value] as const,
  );
};

/**
 * A tab's name begins with its number, of one digit, and then its title. So "Data Pribadi" doesn't
 * find "Data Informasi Pribadi".
 */
const openStep = (page: Page, step: string) =>
  page
    .getByRole('tab', { name: new RegExp(`^Step \\d, ${step}`) })
    .last()
    .click();

/** Past the simulation. */
async function openCashLoan(page: Page, constant: Destination) {
  // Has to start on the home. Only when the simulation has come does it go on to the wanted page.
  await press(page, 'Lihat biaya');
  await reaches(page, 'CREATE_LOAN_UPL_NO_LOGIN');
  await go(page, constant);
}

const job = { 'Nama Perusahaan': 'PT Maju Bersama', 'Gaji per Bulan': '6500000' };
const office = {
  'Alamat Tempat Bekerja': 'Jalan Dago 5',
  RT: '001',
  RW: '002',
  'Kode Pos': '40135',
  'Nomor Telepon Perusahaan': '0221234567',
};

// The tap limit has no slack: the calls below add up to exactly 72. Each contact, for example,
// takes four: one for its fields, two for the relationship and one for the button. Whoever adds a
// tap must save one elsewhere or raise the limit.
phoneStory('cash loan: a new borrower gets from the home to one filed application', async (stage: Stage) => {
  const { page, backend } = stage;
  await signInToHome(stage, newcomer);
  const hand = handOf(page);

  await hand.tap('Lihat biaya');
  await hand.tap('Tambah: Nilai Pinjaman');
  await hand.tap('Tambah: Tenor');
  await hand.choose('Pinjaman Untuk', 'Modal Usaha');
  await hand.choose('Sumber Dana Pelunasan', 'Gaji');
  await hand.toggle('checkbox');
  await hand.tap('Ajukan Pinjaman');
  await hand.tap('SELANJUTNYA');

  // His ID card, read by the phone.
  await hand.readCard();
  await page.getByText('Cocokkan dengan KTP Anda').waitFor();
  await hand.tap('SELANJUTNYA');

  await reaches(page, 'UPL_DATA_PERSONAL');
  await hand.toggle('switch');
  await hand.choose('Status Kepemilikan Rumah Tinggal', 'Milik Sendiri');
  await hand.choose('Lama Tinggal', '3 - 5 Tahun');
  await hand.choose('Pendidikan', 'SARJANA (S1)');
  await hand.write({ 'Nama Ibu Kandung': 'Sri Wahyuni' });
  await hand.next();

  await reaches(page, 'UPL_DATA_JOB');
  await hand.write(job);
  // He leaves in the middle of the step, before its button was pressed, so the salary below can't
  // come back by way of a finished step.
  await stayAway(page);
  await pinLock(page).waitFor();
  await enterPin(page);
  // Typed as 6500000, shown in groups of three digits.
  await expectValue(page, 'Gaji per Bulan', '6.500.000');
  await hand.choose('Bidang Perusahaan', 'Perdagangan');
  await hand.choose('Tanggal Gajian', '25');
  await hand.choose('Posisi Pekerjaan', 'STAF');
  await hand.choose('Status Kepegawaian', 'Karyawan Tetap');
  await hand.choose('Tahun', '3');
  await hand.choose('Bulan', '6');
  await hand.write(office);
  await hand.next();

  await hand.write({ 'Nomor Rekening': '0012345678' });
  await hand.next();

  // Three is the least that is accepted; the last story in this file sees the message for fewer.
  for (const [name, number, relationship] of [
    ['Ani', '081200001111', 'Orang Tua'],
    ['Budi', '081200002222', 'Saudara Kandung'],
    ['Cici', '081200003333', 'Teman'],
  ] as const) {
    await hand.write({ 'Nama Kontak': name, 'Nomor Kontak': number });
    // The key leads to the choice that is left; it never files the application.
    await hand.next();
    // A button takes one press a second.
    await page.waitForTimeout(1000);
    await hand.choose('Hubungan dengan Kontak', relationship);
    await hand.tap('TAMBAH KONTAK');
  }
  await hand.tap('SIMPAN');
  // The server has the last word on what is missing.
  await page.getByText('Lengkapi dulu: Data Foto.').waitFor();
  await hand.tap('Ok');
  await hand.tap('Data Foto');

  await reaches(page, 'UPL_DATA_PHOTOS');
  await hand.tap('Kartu Keluarga, Wajib');
  await hand.tap('Ambil foto: Foto Kartu Keluarga');
  await hand.photograph();
  await hand.write({ 'Kartu Keluarga': '3273010101010001' });
  await hand.next();
  await hand.tap('Slip Gaji, Wajib');
  for (let photo = 1; photo <= 3; photo++) {
    await hand.tap(`Ambil foto: Foto ${photo}`);
    await hand.photograph();
  }
  await hand.tap('SELANJUTNYA');
  await hand.tap('Tagihan Listrik, Wajib');
  await hand.photograph();
  // The button to take it again shows that the photo has arrived; saving before that could miss
  // it.
  await page.getByRole('button', { name: 'Foto Ulang: Tagihan Listrik' }).waitFor();
  await hand.tap('SIMPAN');
  await page.getByText('Data Anda sudah kami terima.').last().waitFor();
  await reaches(page, 'DASHBOARD_BORROWER');

  const effects = await backend.control<{ kind: string }[]>('effects');
  // None would mean that the closing message came without an application, two that one was sent
  // twice.
  const filed = effects.filter(({ kind }) => kind === 'applicationFiled').length;
  if (filed !== 1) throw new Error(`filed ${filed} times`);
  if (hand.taps > 72) throw new Error(`took ${hand.taps} taps`);
});

// The steps are opened by their tabs and left without pressing their buttons, so what returns
// can't depend on a finished step. The first half checks this within one run, the second after a
// restart.
phoneStory('cash loan: each step opens again with what was typed, also after a restart', async (stage: Stage) => {
  const { page } = stage;
  await signInToHome(stage, newcomer);
  await openCashLoan(page, 'BORROWER_UPL_CONFIRMATION');
  await press(page, 'SELANJUTNYA');
  await readOwnCard(page);
  await page.getByText('Cocokkan dengan KTP Anda').waitFor();
  await press(page, 'SELANJUTNYA');
  await reaches(page, 'UPL_DATA_PERSONAL');
  await fill(page, 'Nama Ibu Kandung', 'Sri Wahyuni');
  await fill(page, 'Alamat Lengkap (Sesuai KTP)', 'Jalan Melati 14');
  // A step back to the card and on again.
  await page.keyboard.press('Escape');
  await reaches(page, 'BORROWER_DATA_PERSONAL_KTP_OCR_V2');
  // A button takes one press a second.
  await page.waitForTimeout(1000);
  await press(page, 'SELANJUTNYA');
  await reaches(page, 'UPL_DATA_PERSONAL');
  // Passing the card's page once more must not replace the address he typed.
  await expectValue(page, 'Alamat Lengkap (Sesuai KTP)', 'Jalan Melati 14');
  await openStep(page, 'Data Informasi Pribadi');
  await reaches(page, 'UPL_DATA_PERSONAL_INFORMATION');
  // The first step, which lies below, has the same field.
  await page.getByLabel('Alamat Domisili').nth(1).fill('Jalan Dago 5');
  await openStep(page, 'Data Pekerjaan');
  await fill(page, 'Nama Perusahaan', 'PT Maju Bersama');
  await openStep(page, 'Data Kontak');
  await fill(page, 'Nama Kontak', 'Ani');
  await openStep(page, 'Data Bank');
  await fill(page, 'Nomor Rekening', '0012345678');
  await openStep(page, 'Data Kontak');
  await expectValue(page, 'Nama Kontak', 'Ani');

  await restart(stage);
  await openCashLoan(page, 'UPL_DATA_BANK');
  await expectValue(page, 'Nomor Rekening', '0012345678');
  await openStep(page, 'Data Pekerjaan');
  await expectValue(page, 'Nama Perusahaan', 'PT Maju Bersama');
  await openStep(page, 'Data Informasi Pribadi');
  await expectValue(page, 'Alamat Domisili', 'Jalan Dago 5');
  // The photo of his ID card waits on the phone, too.
  await openStep(page, 'Data Pribadi');
  await press(page, 'Gunakan');
  await expectValue(page, 'Nama Ibu Kandung', 'Sri Wahyuni');
  // The card's number is shown in groups of four digits.
  await expectValue(page, 'KTP', '3273 0245 0390 0002');
});

phoneStory('cash loan: who taps on while he is led to what is unsaved is not asked again over it', async stage => {
  const { page, backend } = stage;
  // Slows down just one request to this path; later ones are answered as usual.
  const slow = (path: string, value: number) => backend.control('faults', { path, times: 1, kind: 'delay', value });
  // A locator looks anew at each use, so this one serves both to wait for the question and to see
  // at the end that it is gone.
  const question = page.getByText(/^Perubahan belum disimpan: Data Bank/);
  await openHome(stage, '13');
  await go(page, 'UPL_DATA_BANK');
  // Left unsaved on purpose: this is what the question on the contacts page is about.
  await fill(page, 'Nomor Rekening', '0099999999');
  await openStep(page, 'Data Kontak');
  await reaches(page, 'UPL_DATA_CONTACTS');
  await press(page, 'SIMPAN');
  await question.waitFor();
  // He reads it for so long that the way on is checked anew.
  await setClock(page, 1);
  await slow(Endpoints.SINGLE_LOGIN_CHECKING, 2500);
  await slow(Endpoints.BORROWER_SAVE_KERABAT, 2500);
  await press(page, 'Ya');
  // A button takes one press a second.
  await page.waitForTimeout(1000);
  // The second press falls into the delay of 2500, while the first is still leading him back to
  // the bank data.
  await press(page, 'SIMPAN');
  await reaches(page, 'UPL_DATA_BANK');
  // `isVisible` answers at once and doesn't wait. The pause outlasts the delays, so a question
  // that comes late is still caught.
  await page.waitForTimeout(3000);
  if (await question.isVisible()) throw new Error('asked over the page to which it has led');
});

phoneStory('the checklist and its contacts are those of the product in progress', async stage => {
  const { page, backend } = stage;
  const row = (name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) }).click();
  const asked = async (path: string) => (await backend.control<unknown[]>(`requests?path=${path}`)).length;
  // Despite its name it adds nobody: it opens the empty form and goes back. Both products share
  // these pages, so it has to work the same way from either checklist.
  async function addContact() {
    await reaches(page, 'BORROWER_PEDAGANG_PULSA_DATA_KERABAT_1');
    await press(page, 'TAMBAH KONTAK');
    await reaches(page, 'BORROWER_DATA_KERABAT_ADD_LIST');
    await page.getByLabel('Nomor Kontak', { exact: true }).last().waitFor();
    await press(page, 'Kembali');
    await reaches(page, 'BORROWER_PEDAGANG_PULSA_DATA_KERABAT_1');
  }
  await openHome(stage, '13');
  await openProduct(page, 'Pedagang Pulsa');
  await row('Data Kerabat');
  await addContact();
  await go(page, 'DASHBOARD_BORROWER');
  await reaches(page, 'DASHBOARD_BORROWER');

  // At home it is the cash loan.
  await go(page, 'REGISTRATION_BORROWER_NAVIGATOR');
  // The row has another name than in the trader's checklist, so finding it already shows that the
  // product has changed.
  await row('Data Kontak');
  await addContact();
  // Removing one leaves fewer than three, which the next press must refuse.
  await page
    .getByRole('button', { name: /^Hapus Kontak/ })
    .last()
    .click();
  await press(page, 'SIMPAN');
  await page.getByText('Data kerabat minimal 3').waitFor();
  await press(page, 'Ok');
  await press(page, 'Kembali');
  await reaches(page, 'REGISTRATION_BORROWER_NAVIGATOR');
  await press(page, 'SIMPAN');
  await press(page, 'Ok');
  await home(page).waitFor();
  // Which of the two endpoints was asked tells whose checklist was sent.
  if ((await asked(Endpoints.UPL_SUBMIT)) !== 1) throw new Error('the cash loan was not applied for once');
  if (await asked(Endpoints.BORROWER_CHECK_DATA)) throw new Error('a limit for traders was asked for');
});
