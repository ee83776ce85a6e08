/*
 * Searches the ways to a first limit and to a bank account. Only the one for collateral is written
 * out here.
 */
import { bankAccount, farmerLimit, firstLimit } from './applications';
import { openProduct, press, sees } from './hand';
import { search } from './search';

search('the first limit of a trader', firstLimit);

search('the limit of a farmer', farmerLimit);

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

search('an account at the partner bank', bankAccount);
