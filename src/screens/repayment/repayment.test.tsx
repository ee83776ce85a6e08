/*
 * Draws the repayment screens against the test back end and checks what the borrower is told when
 * a balance, a list or an answer is empty, late or lost. The answers for loading are set before a
 * screen is drawn, since drawing asks for them. Most payment tests then wait for a text that shows
 * the data have come, because an early press gets a different reason. One sample loan, with a
 * change for each case, goes through the reader and the card.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Colors } from '../../components/theme/colors';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { modalStore } from '../../core/stores/modalStore';
import { saldoVA } from '../../features/serverData/balances';
import { beginDoubt, doubtAbout } from '../../features/standing/doubts';
import { loadStanding } from '../../features/standing/loadStanding';
import { standing } from '../../features/standing/standingStore';
import { Endpoints } from '../../network/endpoints';
import { answer, begin, choose, fault, opened, press, shownTexts } from '../../testApp';
import { HowToPayListLoan } from './HowToPayListLoan';
import { BorrowerWithdrawVa1, BorrowerWithdrawVa2, BorrowerWithdrawVa3 } from './kept/spending';
import { LoanActiveList } from './LoanActiveList';
import { PastLoanCard } from './PastLoanCard';
import { PaymentHistoryFilter } from './PaymentHistoryFilter';
import { readPastLoan } from './pastLoan';

beforeEach(async () => {
  await begin('14', 11);
  Object.assign(informationStoreBorrower, { accountNumber: '1000000014', name: 'Nanda' });
  modalStore.customDialog = false;
});

/**
 * The 9 lets the answer serve repeated loads, so that a second question does not get the account's
 * real data.
 */
const answers = (path: string, data: object) => fault(path, 'answer', { responseStatus: 'SUCCESS', data }, 9);
const told = (text: string) => waitFor(() => expect(modalStore.confirmationText).toBe(text));

// Only the busy server leaves the doubt open, even after 5 minutes. The other answers count as
// having looked, though two of them carry no list at all.
test.each<[what: string, value: object, minutes: number, doubt: string]>([
  ['finds none', { responseStatus: 'NOTFOUND' }, 60, 'looked'],
  ['is busy', { responseStatus: 'FAILED' }, 5, 'open'],
  ['sends no data', { responseStatus: 'SUCCESS' }, 0, 'looked'],
  ['sends no list', { responseStatus: 'SUCCESS', data: { data: null, totalData: 0 } }, 0, 'looked'],
])('a loan in doubt that is looked for where the server %s', async (_what, value, minutes, doubt) => {
  // Has no loan of another product.
  await begin('03', 11);
  // The doubt begins before the clock is moved, so the screen meets it as one that is `minutes`
  // old.
  await (await beginDoubt('loan'))(true);
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);
  await answer(Endpoints.BORROWER_ACTIVE_LOAN_LIST, value);
  render(<LoanActiveList />);
  await screen.findAllByText(/^(Tidak Ada Data|Tampil setelah)/);
  // The doubt is kept asynchronously and has no sign on the screen, so it gets a moment to settle.
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(await doubtAbout('loan')).toBe(doubt);
  now.mockRestore();
});

describe('the balance of the virtual account', () => {
  // The second row has neither balance nor loans, and the reason about the loans is the one that
  // must show. The account number is empty in all three, but only the transfer to the bank names
  // it.
  test.each([
    ['is empty', BorrowerWithdrawVa1, { saldo: 0 }, 'Anda tidak mempunyai saldo VA'],
    ['is empty, and there is no loan to pay', BorrowerWithdrawVa2, { saldo: 0 }, 'Anda tidak mempunyai pinjaman aktif'],
    ['has no account to go to', BorrowerWithdrawVa3, { saldo: 350_000 }, 'Nomor rekening anda belum lengkap'],
  ])('%s: nothing is asked, and nothing sent', async (_case, Screen, balance, reason) => {
    informationStoreBorrower.accountNumber = '';
    await answers(Endpoints.BORROWER_SALDO_VA, balance);
    await answers(Endpoints.BORROWER_LOAN_LIST, { product: [] });
    render(<Screen />);
    await screen.findAllByText(balance.saldo ? /^Rp.350\.000$/ : /^Rp\.?.0$/);
    // The list of loans has no sign of its own that it has come.
    await waitFor(async () => {
      // Pressed again until the reason fits, since a press before the loans have come may give
      // another one.
      fireEvent.press(screen.getByRole('button', { name: 'SETUJU' }));
      expect(modalStore.confirmationText).toBe(reason);
    });
    // Without "Ya" there is no question open from which the money could be sent.
    expect(screen.queryByRole('button', { name: 'Ya' })).toBeNull();
  });

  // The first question is put before the page is drawn. Its answer, with the 350.000 from before
  // the spending, must not replace the 0 that the page shows afterwards.
  test('that was spent does not come back with an answer to an older question', async () => {
    await fault(Endpoints.BORROWER_SALDO_VA, 'delay', 500);
    const old = { responseStatus: 'SUCCESS', data: { saldo: 350_000 } };
    await answer(Endpoints.BORROWER_SALDO_VA, old);
    void saldoVA();
    render(<BorrowerWithdrawVa1 />);
    await screen.findAllByText('Rp 350.000');
    await fault(Endpoints.BORROWER_WITHDRAW_DANA_PULSA2, 'lost');
    await press('SETUJU');
    await press('Ya');
    await screen.findAllByText('Rp 0');
    // 600 ms outlast the delay of 500, so the late answer has had its chance to do harm.
    await act(() => new Promise(resolve => setTimeout(resolve, 600)));
    expect(screen.queryByText('Rp 350.000')).toBeNull();
  });

  test('that is not known yet is not sent', async () => {
    await fault(Endpoints.BORROWER_SALDO_VA, 'status', 500, 9);
    render(<BorrowerWithdrawVa3 />);
    await press('SETUJU');
    await told('Saldo VA Anda belum dapat dimuat. Silakan coba lagi sebentar lagi.');
    expect(screen.queryByRole('button', { name: 'Ya' })).toBeNull();
  });

  // A lost answer leaves open whether the bill is paid, so the standing goes from "billDue" back
  // to "loading" instead of keeping what it knew.
  test('has paid what the home has asked for: no old bill is left there, also when the answer got lost', async () => {
    await loadStanding();
    expect(standing()).toBe('billDue');
    await fault(Endpoints.BORROWER_WITHDRAW_LOAN_PAYMENT2, 'lost');
    render(<BorrowerWithdrawVa2 />);
    await screen.findAllByText('Rp. 350.000');
    // Both the balance and the loan must be there before the press, or the page refuses with a
    // reason and asks nothing.
    await screen.findByText('Kasviro');
    await press('SETUJU');
    await press('Ya');
    await waitFor(() => expect(standing()).toBe('loading'));
  });

  test('goes to the own account only with "BERHASIL"', async () => {
    // The status alone says success; the message is what keeps the page from moving on, and it is
    // shown to the borrower.
    const done = { responseStatus: 'SUCCESS', responseMessage: 'Belum diproses' };
    await answer(Endpoints.BORROWER_WITHDRAW_TRANSFER_BANK2, done);
    render(<BorrowerWithdrawVa3 />);
    await screen.findAllByText('Rp 350.000');
    await press('SETUJU');
    await press('Ya');
    await told('Belum diproses');
    expect(opened).not.toHaveBeenCalled();
  });
});

test.each([
  ['Bagus, semua sudah lunas.', ['Tidak Ada Data', 'Bagus, semua sudah lunas.']],
  ['', ['Tidak Ada Data']],
])('an empty list says what the server says of it: %s', async (responseMessage, words) => {
  await fault(Endpoints.BORROWER_HOW_TO_PAY_LIST, 'answer', { responseStatus: 'EMPTY', responseMessage });
  render(<HowToPayListLoan />);
  const hint = 'Tidak ada tagihan yang harus dibayar saat ini.';
  await screen.findByText(hint);
  const texts = shownTexts();
  const at = texts.indexOf('Tidak Ada Data');
  // The slice ends before the hint, so it holds all that is drawn between the two. An empty
  // message must not leave an empty text there.
  expect(texts.slice(at, texts.indexOf(hint))).toEqual(words);
});

/**
 * Months count from 0 in Date.UTC, so 7 is August and the card shows "05 Agt 2026". The empty
 * penalty is what becomes "-".
 */
const loan = {
  loanId: 7001,
  productName: 'Kasviro',
  color: '#8BBD85',
  loanHistoryStatus: 'Aktif',
  loanStatus: 'ACTIVED',
  loanAmount: 3_000_000,
  penalty: '',
  tenor: 3,
  unit: 'Bulan',
  overdueStatus: 'Lancar',
  loanDate: Date.UTC(2026, 7, 5),
  isInstallment: 'true',
  overDueDate: Date.UTC(2026, 8, 5),
  totalBill: 1_045_000,
  countInstallment: 2,
};

// The boolean true in the second row is not the text "true", so the loan is read as one without
// instalments.
test.each([
  ['an active one in instalments', {}, ['Rp 1.045.000', 'Cicilan', 'Cicilan Ke']],
  ['one that is paid at once', { isInstallment: true }, ['Rp 1.045.000']],
  ['a paid one', { loanHistoryStatus: 'Lunas' }, ['Cicilan']],
  ['a rejected one', { loanStatus: 'REJECTED' }, []],
])('the card of a loan: %s', (_case, change, shown) => {
  const past = readPastLoan({ ...loan, ...change });
  if (!past) throw new Error('the loan was not read');
  render(<PastLoanCard loan={past} open={() => {}} />);
  screen.getByText('05 Agt 2026');
  screen.getByText('-');
  const parts = ['Rp 1.045.000', 'Cicilan', 'Cicilan Ke'];
  // The filter keeps the order of `parts`, so the rows above must list their texts in that order.
  expect(parts.filter(part => screen.queryByText(part))).toEqual(shown);
});

// Hex, names and rgb() pass through unchanged; "hijau" is no colour name that React Native knows,
// and null names none.
test.each([
  ['#8BBD85', '#8BBD85'],
  ['green', 'green'],
  ['rgb(139, 189, 133)', 'rgb(139, 189, 133)'],
  ['hijau', Colors.SOFT_GREY],
  [null, Colors.SOFT_GREY],
])('the dot of a loan whose colour is %j is %s', (color, shown) => {
  expect(readPastLoan({ ...loan, color })?.color).toBe(shown);
});

// The null list of products must not take the statuses with it: one can be chosen, and the other
// says that it has no data.
test('the loan statuses can be chosen from though the server sends no other list', async () => {
  const loanHistoryStatus = [{ key: 'CLOSED', value: 'LUNAS' }];
  await answer(Endpoints.NEW_LOOKUP_HISTORY, { responseStatus: 'SUCCESS', loanHistoryStatus, productFilter: null });
  render(<PaymentHistoryFilter />);
  await choose(/^Status Pinjaman/, 'LUNAS');
  await press(/^Produk, SEMUA PRODUK/);
  screen.getByText('Tidak ada data');
});
