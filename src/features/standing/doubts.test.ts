import { forgetInMemory, forgetPerson } from '../../core/personalData';
import { beginProduct } from '../../core/productInProgress';
import { loginStore } from '../../core/stores/loginStore';
import { beginDoubt, doubtAbout, type Filed, saw, sawLoans } from './doubts';

const DAY = 24 * 60 * 60_000;

function arrive(telephone = '0811') {
  loginStore.telephone = telephone;
  beginProduct({ codeName: 'PREPAID_RESELLER_FORM', id: 12, providerId: 0 });
}
beforeEach(async () => {
  await forgetPerson();
  arrive();
  jest.spyOn(Date, 'now').mockReturnValue(Date.UTC(2026, 7, 5, 3));
});
const later = () => jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
const loan = (amount: number, daysAgo = 0) => ({ amount, loanDate: String(Date.now() - daysAgo * DAY) });

test.each<[what: string, filed: Filed, look: () => unknown, doubt: string]>([
  ['nothing was looked at', 'loan', () => {}, 'open'],
  ['the list shows the loan', 'loan', () => sawLoans([loan(500_000, 40), loan(1_000_000)]), 'none'],
  ['the list shows an older loan', 'loan', () => sawLoans([loan(1_000_000, 3)]), 'looked'],
  ['the list shows another amount', 'cashLoan', () => sawLoans([loan(500_000)]), 'looked'],
  ['the server knows the limit', 'limit', () => saw('limit', true), 'none'],
  ['the server knows that of another product', 'limit', () => saw('limit', true, 11), 'open'],
])('in doubt when %s', async (_what, filed, look, doubt) => {
  await beginDoubt(filed, '1000000');
  later();
  await look();
  expect(await doubtAbout(filed)).toBe(doubt);
});

test('the doubt outlives a restart, but is nobody else’s', async () => {
  const endDoubt = await beginDoubt('loan', 1);
  forgetInMemory();
  arrive('0812');
  expect(await doubtAbout('loan')).toBe('none');
  arrive();
  expect(await doubtAbout('loan')).toBe('open');
  // The answer to who was here before the restart.
  endDoubt();
  expect(await doubtAbout('loan')).toBe('open');
});
