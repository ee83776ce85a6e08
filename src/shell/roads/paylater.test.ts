/*
 * Searches a ready paylater loan, and the limit for paylater, whose form is saved just as it
 * opens.
 */
import { paylaterLoan } from './applications';
import { openProduct, press, sees } from './hand';
import { search } from './search';

search('a paylater loan', { ...paylaterLoan, isLeft: true });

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
