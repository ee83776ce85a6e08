/*
 * Searches the loans of traders and farmers, one against collateral, and the list of loans. The
 * ready ones come from `applications`; the others spell out their own steps.
 */
import { farmer, traderLoan } from './applications';
import { choose, openProduct, press, sees, type } from './hand';
import { giveReasons } from './reasons';
import { search } from './search';

search('the loan of a trader', traderLoan);

search('a loan against collateral', {
  account: '03',
  async open() {
    await openProduct(/^Tolvanix/);
    await press('SELANJUTNYA');
  },
  async walk() {
    await choose(/^TENOR/, '6 Bulan');
    await type('Jumlah Pinjaman', '15000000');
    await type('Jumlah QVX', '12');
    await type('Transaction ID', '0xfeed');
    await giveReasons('Menambah Modal Konter');
    await press('Ajukan Pinjaman');
    await press('Ya');
    await sees(/sudah kami terima/);
  },
});

search('the loan of a farmer', farmer(/Modal tanam/));
search('the loan of a livestock farmer', farmer(/Modal pakan/));

search('all his loans, from the home', {
  account: '14',
  open: () => press('Pinjaman'),
  // The plain space also matches an amount written with a no-break space, since `seen` replaces
  // those. The words must stand in one text, as separate texts are joined by a bar.
  walk: () => sees(/Pinjaman Rp 5\.000\.000/),
  isLeft: true,
});
