import { openProduct, photograph, press, sees, type } from './hand';
import { giveReasons } from './reasons';
import { search } from './search';

search('a paylater loan', {
  account: '03',
  isLeft: true,
  open: () => openProduct(/^Kelvora Paylater/),
  async walk() {
    await photograph('FOTO INVOICE');
    await type('Nilai Pinjaman', '2000000');
    await giveReasons('Biaya Pendidikan');
    await press('Ajukan Pinjaman');
    await sees(/sudah kami terima/);
  },
});

search('the limit for paylater', {
  account: '13',
  async open() {
    await openProduct(/^Kelvora Paylater/);
    await press('SELANJUTNYA');
  },
  async walk() {
    await press('SIMPAN');
    await sees(/Terima kasih/);
  },
});
