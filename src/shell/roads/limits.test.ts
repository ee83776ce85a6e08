import { choose, openProduct, press, sees, type } from './hand';
import { search } from './search';

search('the first limit of a trader', {
  account: '13',
  open: () => openProduct(/^Pedagang Pulsa/),
  async walk() {
    await press('SIMPAN');
    await choose(/^Pagu Pinjaman/, 'Rp 1.500.000');
    await press('SIMPAN');
    await sees(/Limit pinjaman Anda disetujui/);
  },
});

search('the limit of a farmer', {
  account: '13',
  open: () => openProduct(/Modal tanam/),
  async walk() {
    await press('SIMPAN');
    await sees(/Pengajuan Pinjaman/);
  },
});

search('the limit for a loan against collateral', {
  account: '13',
  async open() {
    await openProduct(/^Tolvanix/);
    await press('SELANJUTNYA');
  },
  async walk() {
    await press('SIMPAN');
    await sees(/Limit pinjaman Anda disetujui/);
  },
});

search('an account at the partner bank', {
  account: '03',
  async open() {
    await openProduct(/^Bank Pravenko/);
    await press('SELANJUTNYA');
  },
  async walk() {
    await type('Email aktif anda', 'citra.baru@contoh.id');
    await press('DAFTAR BANK PRAVENKO');
    await press('Ya');
    await sees(/akan segera diproses/);
  },
});
