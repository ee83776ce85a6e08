/*
 * Shows a borrower's bills, running loans and loan history, and spends the balance of the virtual
 * account. The lists store nothing about a loan's state: they derive it at each call from the
 * instalments, where the first unpaid one sets what is due and whether the loan is late. The
 * spending calls share one frame that checks the amount, runs the action and then empties the
 * balance. Payments change the instalments themselves, so the lists show them at the next call.
 */
import { Endpoints as E } from '../../src/network/endpoints';
import { asList, asNumber, asText } from '../../src/network/readAnswer';
import { type Area, signedIn } from '../area';
import { textToTime } from '../dates';
import { billsOf, type Instalment, type Loan, loansOf, penaltyOf, statusOf } from '../loans';
import { productOf, products } from '../products';
import { nothing, plainReply, refusal, reply } from '../reply';
import { savingsOf } from './home';

const LIMIT = 10;

/** A page of a list, as every paged endpoint answers. */
function pageOf<Row>(rows: Row[], pageNumber: unknown) {
  // Pages count from 1, and a missing number means the first. Page 3 starts at row 20 and ends
  // before row 30. Page 0 or one past the end gives no rows, while totalData still counts the
  // whole list.
  const from = ((asNumber(pageNumber) ?? 1) - 1) * LIMIT;
  return { data: rows.slice(from, from + LIMIT), totalData: rows.length, limit: LIMIT };
}

const isPaid = ({ paidAt }: Instalment) => paidAt !== undefined;
/**
 * The first unpaid instalment in list order, so the list has to be in the order of payment. It is
 * undefined once all are paid, and callers have to allow for that.
 */
const nextOf = ({ instalments }: Loan) => instalments.find(instalment => !isPaid(instalment));
/**
 * The penalty is worked out at each call and is not part of the stored amount.
 */
const costOf = (loan: Loan, instalment: Instalment) => instalment.amount + penaltyOf(loan, instalment);
/** An undecided loan dates from its application. */
const dateOf = (loan: Loan) => (statusOf(loan) === 'waiting' ? loan.filedAt : loan.decidedAt);
/**
 * A loan with nothing left to pay gets an infinite due time and so can't be late.
 */
const isLate = (loan: Loan) => (nextOf(loan)?.due ?? Number.POSITIVE_INFINITY) < Date.now();

/**
 * The penalty and the total are those of the next instalment, not of the whole loan: 500 due with
 * a penalty of 20 gives 520, however many instalments follow. A waiting loan is shown as PROSES
 * before lateness is looked at.
 */
const activeLoan = (loan: Loan) => {
  const next = nextOf(loan);
  return {
    loanId: loan.loanId,
    productName: loan.product.name,
    amount: loan.amount,
    penalty: next ? penaltyOf(loan, next) : 0,
    loanDate: dateOf(loan),
    totalTagihan: next ? costOf(loan, next) : 0,
    statusActiveLoan: statusOf(loan) === 'waiting' ? 'PROSES' : isLate(loan) ? 'OVERDUE' : 'AKTIF',
    isInstallment: loan.instalments.length > 1,
  };
};

const LATE = '#EE4442';

/** What the filter calls a loan, what its card says, and the colour of the dot. */
const statuses = {
  active: { key: 'ACTIVED', name: 'Aktif', color: '#8BBD85' },
  waiting: { key: 'ON_PROCESS', name: 'Dalam Proses', color: '#fdfc6d' },
  paid: { key: 'CLOSED', name: 'Lunas', color: '#608cd9' },
  rejected: { key: 'REJECTED', name: 'Ditolak', color: LATE },
} as const;

/**
 * Lateness sticks: a paid instalment that carries a penalty still counts, so a loan that is fully
 * paid can be listed as Terlambat.
 */
const standingOf = (loan: Loan) => {
  const late = isLate(loan) || loan.instalments.some(instalment => isPaid(instalment) && penaltyOf(loan, instalment));
  return late ? { key: 'OVERDUE', name: 'Terlambat' } : { key: 'CURRENT', name: 'Lancar' };
};

const pastLoan = (loan: Loan) => {
  // When nothing is left to pay, the fields that depend on the next instalment are empty texts,
  // where the list of active loans gives 0. With the first of three paid, countInstallment is 2.
  const next = nextOf(loan);
  const status = statusOf(loan);
  return {
    loanId: loan.loanId,
    productName: loan.product.name,
    // The same red as in the list of running loans.
    color: isLate(loan) ? LATE : statuses[status].color,
    loanHistoryStatus: statuses[status].name,
    loanStatus: statuses[status].key,
    loanAmount: loan.amount,
    penalty: next ? penaltyOf(loan, next) : '',
    tenor: loan.tenor,
    unit: loan.unit === 'MONTH' ? 'Bulan' : loan.unit,
    overdueStatus: status === 'rejected' ? '-' : standingOf(loan).name,
    loanDate: dateOf(loan),
    // A text here, a true or false in the list of active loans.
    isInstallment: String(loan.instalments.length > 1),
    overDueDate: next?.due ?? '',
    totalBill: next ? costOf(loan, next) : '',
    countInstallment: next ? loan.instalments.indexOf(next) + 1 : '',
  };
};

/**
 * Compares as text, so 12 and '12' find the same loan. Callers pass the loans of the signed-in
 * account, which keeps other borrowers' loans out of reach.
 */
const findLoan = (loans: Loan[], loanId: unknown) => loans.find(loan => String(loan.loanId) === asText(loanId));
const UNKNOWN = 'Pinjaman tidak ditemukan.';

const lists: Area = {
  [E.BORROWER_HOW_TO_PAY_LIST]: signedIn(({ account, data }) => {
    // The rows are taken out and the totals kept, because each bill goes out wrapped in a product
    // list of its own. The check below uses the total, so a page past the end is an empty page and
    // not the "nothing yet" answer.
    const { data: bills, ...page } = pageOf(billsOf(account), data.pageNumber);
    if (!page.totalData) return nothing('Tagihan Anda akan tampil di sini.');
    return reply({ data: { ...page, data: bills.map(bill => ({ product: [bill] })) } });
  }),
  // The one list here that needs no sign-in, as it holds nothing about a borrower.
  [E.BORROWER_LIST_HOW_TO_PAY]: () =>
    plainReply({ data: ['Bank Transfer', 'Internet Banking', 'Mobile Banking', 'Teller'] }),

  [E.BORROWER_ACTIVE_LOAN_LIST]: signedIn(({ account, data }) => {
    const product = productOf(data.loanProductId);
    if (!product) return refusal('Produk tidak dikenal.');
    // Products are compared as objects, so productOf has to return the very entry that the loan
    // refers to. Loans that are paid or rejected appear in the history instead.
    const running = loansOf(account).filter(
      loan => loan.product === product && ['active', 'waiting'].includes(statusOf(loan)),
    );
    if (!running.length) return nothing('Pinjaman Anda akan tampil di sini.');
    return reply({ data: pageOf(running.map(activeLoan), data.pageNumber) });
  }),
  /** Readable both ways. */
  [E.INSTALLMENT_LOAN_ACTIVE]: signedIn(({ account, request }) => {
    // The loan ID is read from the request itself, not from its data as in the payment history
    // further down.
    const loan = findLoan(loansOf(account), request.loanId);
    if (!loan) return refusal(UNKNOWN);
    return plainReply({
      data: loan.instalments.map((instalment, index) => ({
        period: index + 1,
        dueDate: instalment.due,
        installment: instalment.amount,
        tgl_bayar: instalment.paidAt ?? '-',
        bayar: isPaid(instalment) ? costOf(loan, instalment) : 0,
      })),
    });
  }),

  [E.NEW_LOOKUP_HISTORY]: signedIn(() =>
    plainReply({
      loanHistoryStatus: Object.values(statuses).map(({ key, name }) => ({ key, value: name.toUpperCase() })),
      overdueStatusFilter: [
        { key: 'ALL_STATUS', value: 'SEMUA STATUS' },
        { key: 'CURRENT', value: 'LANCAR' },
        { key: 'OVERDUE', value: 'TERLAMBAT' },
      ],
      productFilter: [
        { key: 'ALL_PRODUCT_FORM', value: 'SEMUA PRODUK' },
        ...products.map(({ codeName, name }) => ({ key: codeName, value: name })),
      ],
      filterPeriode: [],
    }),
  ),
  [E.BORROWER_LOAN_HISTORY]: signedIn(({ account, data }) => {
    // Both dates are required. The filter below adds 24 hours to the end and leaves that moment
    // out, so a period with the same date twice still covers one full day.
    const [from, to] = [textToTime(data.fromDate), textToTime(data.toDate)];
    if (!from || !to) return refusal('Periode tidak valid.');
    // A loan has to pass every filter. The status must match exactly, whereas lateness and product
    // each have a key that lets all loans through.
    const found = loansOf(account)
      .filter(loan => statuses[statusOf(loan)].key === data.loanHistoryStatus)
      .filter(loan => ['ALL_STATUS', standingOf(loan).key].includes(asText(data.overdueStatus)))
      .filter(({ product }) => ['ALL_PRODUCT_FORM', product.codeName].includes(asText(data.loanProductForm)))
      .filter(loan => dateOf(loan) >= from && dateOf(loan) < to + 24 * 60 * 60_000);
    return found.length
      ? reply({ data: pageOf(found.map(pastLoan), data.pageNumber) })
      : nothing('Pinjaman yang sesuai akan tampil di sini.');
  }),
  [E.AMOR_HISTORY]: signedIn(({ account, data }) => {
    const loan = findLoan(loansOf(account), data.loanId);
    if (!loan) return refusal(UNKNOWN);
    return reply({
      data: {
        data: loan.instalments.map((instalment, index) => ({
          counter: index + 1,
          dueDate: instalment.due,
          InstallmentAmount: instalment.amount,
          paymentDate: instalment.paidAt ?? '',
          paymentAmount: isPaid(instalment) ? costOf(loan, instalment) : 0,
        })),
      },
    });
  }),
};

/** The virtual account's balance is spent as a whole. `spend` gives the refusal, or the words of the success. */
const spending = (
  kind: string,
  success: string,
  spend: (amount: number, call: Parameters<Parameters<typeof signedIn>[0]>[0]) => { refused: string } | string,
) =>
  signedIn(call => {
    // The amount sent has to equal the balance, which catches a phone that shows an outdated one.
    // A missing amount counts as 0 and is refused, even when the balance is 0 as well.
    const savings = savingsOf(call.account);
    const amount = asNumber(call.data.amount) ?? 0;
    if (amount <= 0 || amount !== savings.saldo) return refusal('Saldo VA Anda telah berubah.');
    // The action runs before the balance is emptied, and a refusal leaves the balance as it was.
    // An action therefore has to refuse before it changes anything.
    const result = spend(amount, call);
    if (typeof result !== 'string') return refusal(result.refused);
    savings.saldo = 0;
    call.world.effects.push({ kind, telephone: call.account.telephone, amount });
    return reply({ responseStatus: success, responseMessage: result });
  });

const balance: Area = {
  [E.BORROWER_LOAN_LIST]: signedIn(({ account }) => {
    const running = loansOf(account).filter(loan => statusOf(loan) === 'active');
    return reply({ data: { product: running.map(({ loanId, product }) => ({ loanId, productName: product.name })) } });
  }),
  [E.BORROWER_WITHDRAW_DANA_PULSA2]: spending('balanceToppedUp', 'SUCCESS', (amount, { account }) => {
    savingsOf(account).wallet += amount;
    return 'Sisa saldo Anda sudah bertambah.';
  }),
  /** Pays one instalment after the other; the last one in part. */
  [E.BORROWER_WITHDRAW_LOAN_PAYMENT2]: spending('loansPaid', 'SUCCESS', (amount, { account, data }) => {
    // One unknown ID refuses the whole payment before any instalment is touched; an empty list is
    // refused too. This check is also what makes the cast to Loan[] below hold.
    const paid = asList(data.loanId).map(id => findLoan(loansOf(account), id));
    if (!paid.length || paid.some(loan => !loan)) return { refused: UNKNOWN };
    let left = amount;
    for (const loan of paid as Loan[]) {
      const next = nextOf(loan);
      // A loan with no unpaid instalment is passed over and takes nothing from the amount.
      if (!next || left <= 0) continue;
      if (costOf(loan, next) <= left) next.paidAt = Date.now();
      else next.amount -= left;
      left -= costOf(loan, next);
    }
    return 'Pembayaran pinjaman Anda sudah kami terima.';
  }),
  [E.BORROWER_WITHDRAW_TRANSFER_BANK2]: spending(
    'balanceTransferred',
    'BERHASIL',
    () => 'Dana dikirim ke rekening Anda.',
  ),
};

export const repayment: Area = { ...lists, ...balance };
