import { Endpoints } from '../src/network/endpoints';
import { reaches, signInToHome } from './journey';
import { borrower, choose, fill, openProduct, press } from './steps';
import { type Stage, story } from './story';

/** Has given the personal data, and neither bank nor contacts. */
const halfway = { ...borrower, telephone: '081200000012' };

async function expectEffect({ backend }: Stage, kind: string, wanted: object) {
  const effects = await backend.control<{ kind: string }[]>('effects');
  const found = effects.filter(effect => effect.kind === kind);
  const fits = Object.entries(wanted).every(([name, value]) => (found[0] as Record<string, unknown>)?.[name] === value);
  if (found.length !== 1 || !fits) throw new Error(`Instead of one ${kind}: ${JSON.stringify(effects)}`);
}

story(
  'partners: from the programme page over the missing data and a limit to the loan against collateral',
  async stage => {
    const { page, backend } = stage;
    await signInToHome(stage, halfway);
    await openProduct(page, 'Tolvanix');
    await press(page, 'SELANJUTNYA');
    await page.getByText('2 langkah lagi').waitFor();

    await page.getByRole('button', { name: /^Data Bank/ }).click();
    await fill(page, 'Nomor Rekening', '0012345678');
    await backend.control('faults', { path: Endpoints.OMBREVIX_SAVE_BANK_DATA, times: 1, kind: 'lost' });
    await press(page, 'SIMPAN');
    await page.getByText('1 langkah lagi').waitFor();

    await page.getByRole('button', { name: /^Data Kerabat/ }).click();
    await press(page, 'TAMBAH KONTAK');
    await reaches(page, 'OMBREVIX_DATA_FAMILY_ADD_LIST');
    await fill(page, 'Nama Kontak', 'Siti Aminah');
    await fill(page, 'Nomor Kontak', '081311112222');
    await choose(page, 'Hubungan', 'Saudara Kandung');
    await press(page, 'TAMBAH KONTAK');
    await page.getByText('Siti Aminah').waitFor();
    await press(page, 'SIMPAN');
    await page.getByText('Semua langkah selesai').waitFor();
    await press(page, 'SIMPAN');
    await page.getByText('Limit pinjaman Anda disetujui.').waitFor();
    await press(page, 'SIMPAN');

    await reaches(page, 'OMBREVIX_CREATE_LOAN');
    await choose(page, 'TENOR', '12 Bulan');
    await fill(page, 'Jumlah Pinjaman', '15000000');
    await fill(page, 'Jumlah QVX', '1250,5');
    await fill(page, 'Transaction ID', '0xfeed');
    await choose(page, 'PINJAMAN UNTUK', 'Menambah Modal Konter');
    await choose(page, 'SUMBER DANA', 'Gaji');
    await press(page, 'Ajukan Pinjaman');
    await page.getByRole('dialog').getByText('1.250,5').waitFor();
    await press(page, 'Ya');
    await reaches(page, 'CREATE_LOAN_RESULT');
    await page.getByText('Pengajuan pinjaman Anda sudah kami terima').waitFor();
    await expectEffect(stage, 'loanFiled', { product: 'OMBREVIX_FORM', amount: 15_000_000, tenor: 12 });
  },
);

story('partners: from the bank’s offer to an account; late data leave what was typed alone', async stage => {
  const { page, backend } = stage;
  await signInToHome(stage);
  await openProduct(page, 'Bank Pravenko');
  await backend.control('faults', { path: Endpoints.BANK_INFO_ACCOUNT_NEW, times: 1, kind: 'delay', value: 3000 });
  await press(page, 'SELANJUTNYA');
  await reaches(page, 'REGISTER_BANK_PRAVENKO');
  await fill(page, 'Email aktif anda', 'citra.baru@contoh.id');
  await page.waitForFunction(
    () => document.querySelector<HTMLInputElement>('[aria-label="Nama"]')?.value === 'Citra Maharani',
  );
  await press(page, 'DAFTAR BANK PRAVENKO');
  await press(page, 'Ya');
  await page.getByText('Selamat, permintaan anda akan segera diproses!').waitFor();
  await expectEffect(stage, 'bankAccountAsked', { telephone: borrower.telephone });
  const [sent] = await backend.control<unknown[]>(`requests?path=${Endpoints.BANK_REGISTRATION_NEW}`);
  if (!JSON.stringify(sent).includes('citra.baru@contoh.id')) throw new Error('The typed address was not sent');
});
