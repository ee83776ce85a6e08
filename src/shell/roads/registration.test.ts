/*
 * Fills three sections of a trader's registration, each opened from the product's page. Saving one
 * leads to words that tell how much is left: one more step, or none.
 */
import { choose, openProduct, press, seen, sees, type } from './hand';
import { search } from './search';

/**
 * The section is pressed only after the product is open, as its row is looked for on that page.
 */
const openSection = (name: RegExp) => async () => {
  await openProduct(/^Pedagang Pulsa/);
  await press(name);
};

search('a bank account', {
  account: '12',
  isLeft: true,
  open: openSection(/^Data Bank/),
  async walk() {
    // Typed as text, so the leading zeros stay.
    await type('Nomor Rekening', '0012345678');
    await press('SIMPAN');
    await sees(/1 langkah lagi/);
  },
});

search('a domicile', {
  account: '13',
  open: openSection(/^Data Informasi Pribadi/),
  async walk() {
    await type('Alamat Domisili', 'Jalan Dago 5');
    await type('RT', '001');
    await type('RW', '002');
    await type('Kode Pos', '40135');
    await choose(/^Status Kepemilikan/, 'Milik Sendiri');
    await choose(/^Lama Tinggal/, 'Lebih dari 5 Tahun');
    await choose(/^Pendidikan/, 'SMP');
    await type('Nama Ibu Kandung', 'Siti Aminah');
    await press('SIMPAN');
    await sees(/Semua langkah selesai/);
  },
});

search('a contact', {
  account: '12',
  open: openSection(/^Data Kerabat/),
  async walk() {
    // The contact may be listed already when the walk begins. He is then not added a second time,
    // and the walk goes straight on to saving.
    if (!/Budi Santoso/.test(seen())) {
      await press('TAMBAH KONTAK');
      await type('Nama Kontak', 'Budi Santoso');
      await type('Nomor Kontak', '081234567890');
      await choose(/^Hubungan dengan Kontak/, 'Saudara Kandung');
      // The same words as on the button that began the entry: the first press leads to the fields,
      // this one adds what they hold.
      await press('TAMBAH KONTAK');
    }
    await press('SIMPAN');
    await sees(/1 langkah lagi/);
  },
});
