import type { Page } from 'playwright-core';
import { Endpoints } from '../src/network/endpoints';
import { home, reaches, signInToHome } from './journey';
import { choose, fill, newcomer, openProduct, photograph, press, readCard } from './steps';
import { story } from './story';

/** Opens a section of the checklist, and sees it done once the borrower is back. */
async function complete(page: Page, section: string, act: () => Promise<void>) {
  await page.getByRole('button', { name: new RegExp(`^${section}, (Tidak|Opsional)`) }).click();
  await act();
  await page.getByRole('button', { name: `${section}, Data Lengkap` }).waitFor();
}

/** Waits until the page has scrolled there by itself. */
const inSight = async (page: Page, text: string) =>
  page.waitForFunction(
    element => {
      const { top = 0, bottom = 0 } = element?.getBoundingClientRect() ?? {};
      return top > 0 && bottom < innerHeight;
    },
    await page.getByText(text).elementHandle(),
  );

async function register(page: Page) {
  await complete(page, 'Data Pribadi', async () => {
    await press(page, 'Ambil foto: Foto KTP');
    await readCard(page);
    await press(page, 'SELANJUTNYA');
    await reaches(page, 'BORROWER_PAYLATER_DATA_PERSONAL_1');
    await press(page, 'SELANJUTNYA');
    await reaches(page, 'BORROWER_PAYLATER_DATA_PERSONAL_2');
    await press(page, 'SELANJUTNYA');
    await reaches(page, 'BORROWER_PAYLATER_DATA_PERSONAL_3');
    await press(page, 'SIMPAN');
  });
  await complete(page, 'Data Informasi Pribadi', async () => {
    await page.getByRole('switch', { name: 'Domisili sesuai KTP' }).click();
    await choose(page, 'Status Kepemilikan', 'Milik Sendiri');
    await choose(page, 'Lama Tinggal', 'Lebih dari 5 Tahun');
    await choose(page, 'Pendidikan', 'SMA/SMK');
    await fill(page, 'Nama Ibu Kandung', 'Sri Wahyuni');
    await press(page, 'SIMPAN');
  });
  await complete(page, 'Data Pekerjaan', async () => {
    await photograph(page, 'Foto ID Card Pekerjaan');
    await press(page, 'SELANJUTNYA');
    await fill(page, 'Nama Perusahaan', 'Sinar Abadi');
    await choose(page, 'Bidang Perusahaan', 'Perdagangan');
    await fill(page, 'Gaji per Bulan', '7500000');
    await fill(page, 'Tanggal Gajian', '25');
    await press(page, 'SELANJUTNYA');
    await fill(page, 'Alamat Tempat Bekerja', 'Jalan Sudirman 25');
    await fill(page, 'RT', '010');
    await fill(page, 'RW', '002');
    await fill(page, 'Kode Pos', '10220');
    await page.getByLabel(/^Provinsi, DKI Jakarta/).waitFor();
    await fill(page, 'Nomor Telepon Perusahaan', '0215550100');
    await press(page, 'SELANJUTNYA');
    await choose(page, 'Posisi Pekerjaan', 'STAF');
    await choose(page, 'Status Kepegawaian', 'Karyawan Tetap');
    await choose(page, 'Tahun', '3');
    await choose(page, 'Bulan', '11');
    await press(page, 'SIMPAN');
  });
  await complete(page, 'Data Bank', async () => {
    await fill(page, 'Nomor Rekening', '1029384756');
    await press(page, 'SIMPAN');
  });
  await complete(page, 'Data Kerabat', async () => {
    for (const [name, number] of [
      ['Ani', '081311110001'],
      ['Budi', '081311110002'],
      ['Cici', '081311110003'],
    ] as const) {
      await press(page, 'TAMBAH KONTAK');
      await fill(page, 'Nama Kontak', name);
      await fill(page, 'Nomor Kontak', number);
      await choose(page, 'Hubungan', 'Teman');
      await press(page, 'TAMBAH KONTAK');
      await page.getByRole('button', { name: `Hapus Kontak, ${name}` }).waitFor();
    }
    await press(page, 'SIMPAN');
  });
  await complete(page, 'Foto Dokumen', async () => {
    await press(page, 'KTP, Wajib');
    await photograph(page, 'Foto KTP');
    await page.getByRole('textbox', { name: 'KTP', exact: true }).fill('3273024503900002');
    await press(page, 'SELANJUTNYA');
    await press(page, 'Slip Gaji, Wajib');
    for (const photo of [1, 2, 3]) await photograph(page, `Foto ${photo}`);
    await press(page, 'SELANJUTNYA');
    await page.getByRole('button', { name: 'Slip Gaji, Lengkap' }).waitFor();
    await press(page, 'SUBMIT');
  });
  await complete(page, 'Kartu Kredit', async () => {
    await photograph(page, 'Foto Bagian Depan Kartu Kredit');
    await photograph(page, 'Foto Tagihan Kartu Kredit Terakhir');
    await press(page, 'SELANJUTNYA');
  });
}

story(
  'paylater: from the first look to a loan against an invoice, filed once though its answer was lost',
  async stage => {
    const { page, backend } = stage;
    await backend.control('reset', { decisionSeconds: 0 });
    await signInToHome(stage, newcomer);
    await openProduct(page, 'Kelvora Paylater');
    await page.getByText('Cara Menggunakan Kelvora Program').waitFor();
    await press(page, 'SELANJUTNYA');
    await register(page);
    await press(page, 'SIMPAN');
    await page.getByText('Terima kasih telah mendaftar').waitFor();
    await press(page, 'OK');
    await home(page).waitFor();

    await openProduct(page, 'Kelvora Paylater');
    await fill(page, 'Nilai Pinjaman', '2000000');
    await choose(page, 'Pinjaman Untuk', 'Biaya Pendidikan');
    await choose(page, 'Sumber Dana', 'Gaji');
    await fill(page, 'Kode Promo', 'TANPABIAYA');
    await page.getByText('Rp. 2.000.000', { exact: true }).waitFor();
    // One tap files the loan: what is paid back stands at the button.
    await inSight(page, 'Cicilan Per-Bulan');
    await press(page, 'Ajukan Pinjaman');
    await inSight(page, 'Foto tidak boleh kosong');
    await photograph(page, 'FOTO INVOICE');
    await backend.control('faults', { path: Endpoints.CREATE_LOAN_PAYLATER, times: 1, kind: 'lost' });
    await press(page, 'Ajukan Pinjaman');
    await page.getByText('Kami belum tahu hasilnya').waitFor();
    await page.keyboard.press('Escape');
    // A button takes one press a second.
    await page.waitForTimeout(1000);
    await press(page, 'Ajukan Pinjaman');
    await press(page, 'Lihat Pinjaman');
    await page.getByText('Pinjaman Rp 2.000.000').waitFor();
    // The form has nothing more to do.
    await page.keyboard.press('Escape');
    await home(page).waitFor();

    const effects = await backend.control<{ kind: string; amount?: number }[]>('effects');
    const filed = effects.filter(({ kind }) => kind === 'loanFiled').map(({ amount }) => amount);
    if (filed.join() !== '2000000') throw new Error(`filed: ${filed}`);
  },
);

story('paylater: no frame shows the figures of another amount', async stage => {
  const { page } = stage;
  await signInToHome(stage);
  await openProduct(page, 'Kelvora Paylater');
  const amount = page.getByRole('textbox', { name: 'Nilai Pinjaman' });
  await amount.click();
  const frames = page.getByText('Uang Yang Diterima').evaluate(async label => {
    const typed = document.querySelector<HTMLInputElement>('input[aria-label="Nilai Pinjaman"]');
    const seen: [amount: string, received: string][] = [];
    while (seen.at(-1)?.[1] !== 'Rp.\u00a01.980.000') {
      await new Promise(requestAnimationFrame);
      const received = label.nextElementSibling?.textContent ?? '';
      if (received !== '-') seen.push([typed?.value ?? '', received]);
    }
    return seen;
  });
  for (const digit of '2000000') {
    await page.keyboard.press(digit);
    await page.waitForTimeout(150);
  }
  const digits = (text: string) => Number(text.replace(/\D/g, ''));
  // One percent is kept back.
  const wrong = (await frames).filter(([amount, received]) => digits(received) !== Math.round(digits(amount) * 0.99));
  if (wrong.length) throw new Error(`Amounts and what was said to be received: ${wrong.join('; ')}`);
});
