/*
 * Fills in the registration of a borrower and checks what becomes of data that isn't saved yet.
 * The first two stories go through the checklist of a product, leave a form in the middle by a
 * restart and look for the typed values afterwards; the last one watches the notice about unsaved
 * changes on a single form. `expectName` looks at the field itself, while the second story also
 * compares what the back end received. Values typed before a restart are deliberately not typed
 * again, so later steps depend on their having been kept.
 */
import type { Page } from 'playwright-core';
import { Endpoints } from '../src/network/endpoints';
import { accountKept, choice, go, home, openHome, reaches, restart, signInToHome } from './journey';
import { begin, borrower, choose, enterPin, fill, newcomer, openProduct, photograph, press, signIn } from './steps';
import { phoneStory, type Stage, story } from './story';

/** Has given half of the data. */
const halfway = { ...borrower, telephone: '081200000012' };
/**
 * Has to differ from the business name that the server holds for `halfway`; otherwise the first
 * story couldn't tell a kept draft from the saved value.
 */
const NAME = 'Warung Bu Siti';

async function enter(stage: Stage) {
  const { page } = stage;
  // Goes to the sign-in screen by name, so it works after a first start as well as after a
  // sign-out.
  await go(page, 'SIGN_IN');
  await signIn(page, halfway);
  await enterPin(page);
  await home(page).waitFor();
}

async function openBusiness(page: Page) {
  await openProduct(page, 'Pedagang Pulsa');
  // The count shows that the checklist has loaded. It stays at two each time this is called,
  // because nothing has been saved before any of these calls.
  await page.getByText('2 langkah lagi').waitFor();
  await openForm(page);
}

async function openForm(page: Page) {
  await page.getByRole('button', { name: /^Data Usaha/ }).click();
  await reaches(page, 'REGISTRATION_PHOTOS_UPLOAD');
  await press(page, 'SELANJUTNYA');
  await page.getByLabel('Nama Usaha').waitFor();
}

/**
 * Polls inside the page until the field has the value, since the form may be filled a little after
 * it appears. A field that isn't there yet gives undefined and the wait goes on; a wrong value
 * ends in a timeout. The name is handed over as an argument because the function runs in the
 * browser and can't see variables of this file.
 */
const expectName = (page: Page, name: string) =>
  page.waitForFunction(
    wanted => document.querySelector<HTMLInputElement>('[aria-label="Nama Usaha"]')?.value === wanted,
    name,
  );

story(
  'registration: a half-typed form outlives a restart and a lost answer, and goes with the sign-out',
  async stage => {
    const { page, backend } = stage;
    await begin(stage);
    await enter(stage);
    await accountKept(page);
    await openBusiness(page);
    const before = await page.getByLabel('Nama Usaha').inputValue();
    await fill(page, 'Nama Usaha', NAME);
    // Nothing was saved before this restart, so the name can come back from the phone alone.
    await restart(stage);
    await openBusiness(page);
    await expectName(page, NAME);

    await page.reload();
    await press(page, 'Ganti Akun');
    await press(page, 'Ya');
    // The screen after the sign-out is awaited before the storage is read, or drafts might be
    // counted that are still being removed.
    await choice(page).waitFor();
    const left = await page.evaluate(() => Object.keys(localStorage).filter(key => key.startsWith('draft/')));
    if (left.length > 0) throw new Error(`${left} is left after the sign-out`);

    await enter(stage);
    await openBusiness(page);
    // The same person signs in again and sees the name from before his typing, so the draft did
    // not come back with him.
    await expectName(page, before);
    await fill(page, 'Nama Usaha', NAME);
    // With `times: 1` a single save loses its answer, and a later one would get through.
    await backend.control('faults', { path: Endpoints.BORROWER_SAVE_DATA_USAHA, times: 1, kind: 'lost' });
    await press(page, 'SIMPAN');
    await reaches(page, 'REGISTRATION_BORROWER_NAVIGATOR');
    // He is on the checklist already, so the form is opened from there without going through the
    // product again.
    await openForm(page);
    await expectName(page, NAME);
  },
);

story(
  'registration: a trader gets from a red checklist to his limit, though the app ends in the middle',
  async stage => {
    const { page, backend } = stage;
    const open = (section: string) => page.getByRole('button', { name: new RegExp(`^${section}`) }).click();
    const isLeft = (steps: string) => page.getByText(steps).waitFor();
    await signInToHome(stage, newcomer);
    await openProduct(page, 'Pedagang Pulsa');
    await isLeft('4 langkah lagi');
    // Saving an empty checklist must name all four open sections, in their order, instead of
    // sending anything on.
    await press(page, 'SIMPAN');
    await page.getByText('Masih kosong: Data Pribadi, Data Usaha, Data Bank, Data Kerabat.').waitFor();
    await press(page, 'Ok');

    await open('Data Pribadi');
    await press(page, 'Ambil foto: Foto KTP');
    await press(page, 'Ambil foto');
    await page.getByText('Cocokkan dengan KTP Anda').waitFor();
    // The first press leaves the photos and the next two turn the pages, so the last form is open
    // when the loop ends. Nothing is typed here: each page must let him on with what it already
    // holds.
    for (const form of ['BORROWER_DATA_PERSONAL_1', 'BORROWER_DATA_PERSONAL_2', 'BORROWER_DATA_PERSONAL_3'] as const) {
      await press(page, 'SELANJUTNYA');
      await reaches(page, form);
    }
    await press(page, 'SIMPAN');
    await isLeft('3 langkah lagi');

    // A server that has no record yet says so; the form opens all the same.
    const value = { responseStatus: 'EMPTY' };
    // Used up by the first opening of the form; after the restart below, the form gets the
    // server's usual answer.
    await backend.control('faults', { path: Endpoints.BORROWER_SHOW_DATA_USAHA, times: 1, kind: 'answer', value });
    await open('Data Usaha');
    await photograph(page, 'Data Usaha');
    await press(page, 'SELANJUTNYA');
    await fill(page, 'Nama Usaha', NAME);
    await choose(page, 'Lama Usaha', 'Lebih dari 2 Tahun');
    await choose(page, 'Provinsi', 'Jawa Barat', 'Provinsi');
    await choose(page, 'Kota', 'Kota Bandung', 'Kota');
    // The province and the city have been chosen but not saved. From here on the story doesn't
    // choose them again.
    await restart(stage);
    await openProduct(page, 'Pedagang Pulsa');
    await open('Data Usaha');
    await press(page, 'SELANJUTNYA');
    await expectName(page, NAME);
    await choose(page, 'Status Kepemilikan Tempat Usaha', 'Milik Sendiri');
    await fill(page, 'Alamat Usaha', 'Jalan Dago 12');
    await fill(page, 'RT', '001');
    await fill(page, 'RW', '002');
    // Districts are offered for a city, so this choice works only if the city from before the
    // restart is still set.
    await choose(page, 'Kecamatan', 'Coblong', 'Kecamatan');
    await choose(page, 'Kelurahan', 'Dago', 'Kelurahan');
    await press(page, 'SIMPAN');
    await isLeft('2 langkah lagi');

    await open('Data Bank');
    await fill(page, 'Nomor Rekening', '0012345678');
    await press(page, 'SIMPAN');
    await isLeft('1 langkah lagi');

    await open('Data Kerabat');
    await press(page, 'TAMBAH KONTAK');
    await reaches(page, 'BORROWER_DATA_KERABAT_ADD_LIST');
    await fill(page, 'Nama Kontak', 'Budi Santoso');
    await fill(page, 'Nomor Kontak', '081234567890');
    await choose(page, 'Hubungan dengan Kontak', 'Saudara Kandung');
    await press(page, 'TAMBAH KONTAK');
    await page.getByText('Budi Santoso').waitFor();
    await press(page, 'SIMPAN');
    await isLeft('Semua langkah selesai');

    // This section isn't counted among the steps: the checklist says that all are done before it
    // is filled in and says the same afterwards.
    await open('Data Informasi Pribadi');
    await page.getByRole('switch', { name: 'Domisili sesuai KTP' }).click();
    await choose(page, 'Status Kepemilikan Rumah Tinggal', 'Milik Sendiri');
    await choose(page, 'Lama Tinggal', 'Lebih dari 5 Tahun');
    await choose(page, 'Pendidikan', 'SMP');
    await fill(page, 'Nama Ibu Kandung', 'Siti Aminah');
    await press(page, 'SIMPAN');
    await isLeft('Semua langkah selesai');

    await press(page, 'SIMPAN');
    await choose(page, 'Pagu Pinjaman', 'Rp 1.000.000');
    await press(page, 'SIMPAN');
    await page.getByText('Limit pinjaman Anda disetujui.').waitFor();
    // Takes the last request to a path. If there was none it gives an empty object, so the
    // comparison below fails with a readable message and not with a TypeError.
    const sent = async (path: string) => {
      const requests = await backend.control<{ request: { data: Record<string, unknown> } }[]>(`requests?path=${path}`);
      return requests.at(-1)?.request.data ?? {};
    };
    const business = await sent(Endpoints.BORROWER_SAVE_DATA_USAHA);
    // This constant hides the imported `home` in the whole callback, also above this line, so the
    // locator of that name can't be used in this story.
    const home = await sent(Endpoints.BORROWER_UPL_SAVE_DOMISILI);
    // The postcodes and the city of his home were never typed in this story, so the app must have
    // filled them in from his other choices and data.
    const told = [business.namaUsaha, business.kabupatenUsaha, business.kodePosUsaha, home.kabupaten, home.kodePos];
    if (told.join() !== `${NAME},Kota Bandung,40135,Kota Bandung,40135`) throw new Error(`sent: ${told}`);
  },
);

phoneStory(
  'an account number that he has corrected and not saved says so, with the keys up and at the next look',
  async stage => {
    const { page } = stage;
    const unsaved = page.getByText('Perubahan belum disimpan. Setelah ini: Data Kontak');
    // With `exact`, a longer label that merely contains these words isn't taken for the field.
    const number = page.getByLabel('Nomor Rekening', { exact: true });
    // The page left before may still be in the document beside the new one, hence `last`. The text
    // awaited at the end is also a part of the unsaved notice, so this wait succeeds whether or
    // not the notice shows.
    const openBank = async () => {
      await go(page, 'UPL_DATA_BANK');
      await number.last().waitFor();
      await page.getByText('Setelah ini: Data Kontak').last().waitFor();
    };
    await openHome(stage, '13');
    await openBank();
    if (await unsaved.count()) throw new Error('it says so before he has changed anything');
    // Kept so that he can type the saved number back, which must take the notice away without any
    // saving.
    const old = await number.last().inputValue();
    await fill(page, 'Nomor Rekening', '0099999999');
    await unsaved.waitFor();
    await press(page, 'Kembali');
    await reaches(page, 'DASHBOARD_BORROWER');
    await openBank();
    await unsaved.last().waitFor();
    await fill(page, 'Nomor Rekening', old);
    await unsaved.waitFor({ state: 'hidden' });
    await fill(page, 'Nomor Rekening', '0099999999');
    await press(page, 'SIMPAN');
    await reaches(page, 'UPL_DATA_CONTACTS');
    await press(page, 'Kembali');
    await reaches(page, 'UPL_DATA_BANK');
    // `count` doesn't wait, but `reaches` has found the screen by now. The field holds the number
    // typed last, which the server has since taken over.
    if (await unsaved.count()) throw new Error('it says so though the server has it');
  },
);
