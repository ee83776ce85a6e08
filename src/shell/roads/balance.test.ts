/*
 * Takes the balance out in three ways that share one walk and differ in the page, the confirming
 * words and, for the loans, two more options.
 */
import { go, press, sees } from './hand';
import { search } from './search';

/**
 * `as const` keeps `once` as the literal `true`, which would otherwise widen to `boolean`.
 */
const spend = (page: 'BORROWER_WITHDRAW_VA_1' | 'BORROWER_WITHDRAW_VA_2' | 'BORROWER_WITHDRAW_VA_3', done: RegExp) => ({
  account: '14',
  once: true as const,
  open: () => go(page),
  async walk() {
    await press('SETUJU');
    await press('Ya');
    await sees(done);
  },
});

search('the balance to the wallet', spend('BORROWER_WITHDRAW_VA_1', /sudah bertambah/));
search('the balance to the bank', spend('BORROWER_WITHDRAW_VA_3', /segera diproses/));
search('the balance to the loans', {
  ...spend('BORROWER_WITHDRAW_VA_2', /sudah kami terima/),
  changesHome: true,
  isLeft: true,
});
