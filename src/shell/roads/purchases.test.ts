/*
 * Buys electricity, phone credit and e-money from the same menu, each up to the words that tell
 * how it went. The first two type the PIN into a field, the third presses it digit by digit.
 */
import { choose, go, press, sees, type } from './hand';
import { search } from './search';

const openMenu = (purchase: string) => async () => {
  await go('PURCHASE_PREPAID');
  await press(purchase);
};

search('a purchase of electricity', {
  account: '15',
  open: openMenu('PLN'),
  async walk() {
    await type('Nomor Meter / ID Pelanggan', '14022761034');
    await choose(/^Produk/, 'Token 20.000');
    await press('BELI');
    await type('PIN', '123456');
    await sees(/Token muncul/);
  },
});

search('a purchase of phone credit', {
  account: '15',
  open: openMenu('Pulsa'),
  async walk() {
    await type('Nomor HP', '081299998888');
    await choose(/^Produk/, 'Data 3 GB');
    await press('BELI');
    await type('PIN', '123456');
    await sees(/periksa nanti/);
  },
});

search('a top-up of e-money', {
  account: '15',
  open: openMenu('Uang Elektronik'),
  async walk() {
    await press('Favorites');
    await press(/^Kartu tol/);
    await choose(/^Produk/, 'Top-up 100.000');
    await press('Bayar');
    // The same label is pressed twice on purpose: `press` settles in between, so the second press
    // meets whatever the first has brought up.
    await press('Bayar');
    await press('Ya');
    // Each digit is a button of its own here, so `type` would find no field to fill.
    for (const digit of '123456') await press(digit);
    await sees(/diproses/);
  },
});
