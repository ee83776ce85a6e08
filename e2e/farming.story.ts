/*
 * One story fills in the checklist for farming, section by section, up to a filed loan, and then
 * opens livestock to see what is carried over. Each helper starts on the checklist and gives one
 * or two sections. The number of steps left, read between them, shows that a section was saved
 * before the next one begins.
 */
import type { Page } from 'playwright-core';
import { Endpoints } from '../src/network/endpoints';
import { home, reaches, signInToHome } from './journey';
import { choose, fill, newcomer, openProduct, photograph, press, readCard } from './steps';
import { story } from './story';

/**
 * A row's name goes on after the comma, so only the section's own part is compared.
 */
const open = (page: Page, section: string) => page.getByRole('button', { name: new RegExp(`^${section},`) }).click();

/** The card fills most of the personal data. */
async function givePersonalData(page: Page) {
  await open(page, 'Data Pribadi');
  await press(page, 'Ambil foto: Foto KTP');
  await readCard(page);
  await press(page, 'SELANJUTNYA');
  await reaches(page, 'AGRICULTURE_DATA_PERSONAL_1');
  await choose(page, 'Pendidikan', 'SMA/SMK');
  await fill(page, 'Nama Ibu Kandung', 'Sri Wahyuni');
  await press(page, 'SELANJUTNYA');
  await choose(page, 'Status Perkawinan', 'CERAI');
  await fill(page, 'Jumlah Tanggungan', '2');
  await press(page, 'SELANJUTNYA');
  await choose(page, 'Pekerjaan', 'PETANI/PEKEBUN');
  await press(page, 'SIMPAN');
}

async function giveBusiness(page: Page) {
  await open(page, 'Data Usaha');
  await photograph(page, 'Data Usaha');
  await press(page, 'SELANJUTNYA');
  await fill(page, 'Nama Usaha', 'Sawah Ciwidey');
  await choose(page, 'Lama Usaha', 'Lebih dari 2 Tahun');
  await choose(page, 'Status Kepemilikan Tempat Usaha', 'Sewa');
  await fill(page, 'Alamat Usaha', 'Jalan Sawah 4');
  await fill(page, 'RT', '1');
  await fill(page, 'RW', '2');
  await choose(page, 'Provinsi', 'Jawa Barat');
  await choose(page, 'Kota', 'Kota Bandung');
  await choose(page, 'Kecamatan', 'Coblong');
  await choose(page, 'Kelurahan', 'Dago');
  await press(page, 'SIMPAN');
}

async function giveAccountAndContact(page: Page) {
  await open(page, 'Data Bank');
  await fill(page, 'Nomor Rekening', '0012345678');
  await press(page, 'SIMPAN');
  // The bank data must be counted before the last section is opened.
  await page.getByText('1 langkah lagi').waitFor();
  await open(page, 'Data Kerabat');
  await press(page, 'TAMBAH KONTAK');
  await fill(page, 'Nama Kontak', 'Rahmat Hidayat');
  await fill(page, 'Nomor Kontak', '081311110002');
  await choose(page, 'Hubungan dengan Kontak', 'Saudara Kandung');
  // The same words open the form and, once it is filled in, add the contact. One is enough here.
  await press(page, 'TAMBAH KONTAK');
  await press(page, 'SIMPAN');
}

story('farming: from the checklist to a loan with its virtual account; livestock then starts afresh', async stage => {
  const { page, backend } = stage;
  await signInToHome(stage, newcomer);
  await openProduct(page, '.*Modal tanam');
  await page.getByText('4 langkah lagi').waitFor();
  await givePersonalData(page);
  await page.getByText('3 langkah lagi').waitFor();
  // The answer is lost on its way: the client sends the section again.
  await backend.control('faults', { path: Endpoints.SAVE_BUSINESS_AGRICULTURE_DATA, times: 1, kind: 'lost' });
  await giveBusiness(page);
  // Sent twice, the section still counts once: from three to two.
  await page.getByText('2 langkah lagi').waitFor();
  await giveAccountAndContact(page);
  await page.getByText('Semua langkah selesai').waitFor();

  await press(page, 'SIMPAN');
  await choose(page, 'Tenor', '5 Bulan');
  await choose(page, 'Jumlah Pinjaman', 'Rp. 7.500.000');
  // 75.000 less than the chosen amount, one hundredth of it. Waiting for it makes sure that the
  // figures belong to this choice.
  await page.getByText('Rp. 7.425.000').waitFor();
  await press(page, 'Ajukan Pinjaman');
  await page.getByText(/Nomor virtual account Anda: \d{16}$/).waitFor();
  const effects = await backend.control<{ kind: string; amount?: number }[]>('effects');
  const loans = effects.filter(({ kind }) => kind === 'loanFiled').map(({ amount }) => amount);
  // A single loan of the chosen amount, not of the reduced one; a second would add a comma and
  // another number.
  if (loans.join() !== '7500000') throw new Error(`unexpected loans: ${loans}`);
  await press(page, 'TUTUP');
  await home(page).waitFor();

  await openProduct(page, '.*Modal pakan');
  // The bank account is the person's, whatever he borrows for.
  await page.getByText('3 langkah lagi').waitFor();
  await open(page, 'Data Usaha');
  await photograph(page, 'Data Usaha');
  await press(page, 'SELANJUTNYA');
  // Reading the fields below doesn't wait, and a page without any would pass as empty.
  await page.getByLabel('Nama Usaha').last().waitFor();
  const typed = await page
    .getByRole('textbox')
    .evaluateAll(fields => fields.map(field => (field as HTMLInputElement).value));
  // Every text field has to be empty, so their joined values are, too.
  if (typed.join('') !== '') throw new Error(`livestock got ${typed} from agriculture`);
  // Choices are buttons and not text fields, so they need a check of their own. With nothing
  // chosen, the label stands where the choice would be.
  await page.getByRole('button', { name: 'Provinsi, Provinsi' }).waitFor();
});
