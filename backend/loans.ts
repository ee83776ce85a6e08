import type { Account } from './accounts';
import { DAY, dateText } from './dates';
import { costsOf, offers, PENALTY, type Unit } from './offers';
import { type Product, productNamed, products } from './products';
import { stateOf, type World } from './world';

export interface Instalment {
  due: number;
  amount: number;
  paidAt?: number;
}

export interface Loan {
  loanId: number;
  product: Product;
  amount: number;
  tenor: number;
  unit: Unit;
  filedAt: number;
  /** When the money goes out, or the application is turned down. */
  decidedAt: number;
  rejected?: true;
  instalments: Instalment[];
  virtualAccount: string;
  /** What it has yet to pay into the wallet: a trader gets no cash, but credit to sell. */
  credit?: number;
}

type LoanStatus = 'waiting' | 'rejected' | 'active' | 'paid';

export function statusOf({ decidedAt, rejected, instalments }: Loan): LoanStatus {
  if (decidedAt > Date.now()) return 'waiting';
  if (rejected) return 'rejected';
  return instalments.every(({ paidAt }) => paidAt !== undefined) ? 'paid' : 'active';
}

/** An unpaid instalment costs more with every day; a paid one keeps what it cost. */
export function penaltyOf({ amount }: Loan, { due, paidAt }: Instalment): number {
  const daysLate = Math.floor(((paidAt ?? Date.now()) - due) / DAY);
  return Math.max(0, daysLate) * Math.round((amount * PENALTY) / 100);
}

interface Terms extends Pick<Loan, 'product' | 'amount' | 'tenor' | 'unit' | 'filedAt' | 'decidedAt'> {
  promo?: string;
}

const costsOfLoan = ({ product, amount, tenor, unit, promo }: Omit<Terms, 'filedAt' | 'decidedAt'>) => {
  const offer = offers[product.codeName];
  return offer && costsOf(offer, amount, tenor, unit, promo);
};

function createLoan({ telephone }: Account, loanId: number, { promo, ...terms }: Terms): Loan {
  const costs = costsOfLoan({ ...terms, promo });
  return {
    ...terms,
    loanId,
    instalments: costs?.dueDates(terms.decidedAt).map(due => ({ due, amount: costs.instalment })) ?? [],
    virtualAccount: `88${terms.product.loanProductId}${telephone}`,
  };
}

const named = (codeName: string) => productNamed(codeName) as Product;

/** A loan that was paid out some days ago, with its first instalments paid when they were due. */
function earlierLoan(account: Account, loanId: number, codeName: string, amount: number, daysAgo: number, paid = 0) {
  const decidedAt = Date.now() - daysAgo * DAY;
  const { tenor, unit } = offers[codeName]?.tenors[0] ?? { tenor: 1, unit: 'Bulan' };
  const terms = { product: named(codeName), amount, tenor, unit, filedAt: decidedAt - DAY, decidedAt };
  const loan = createLoan(account, loanId, terms);
  for (const instalment of loan.instalments.slice(0, paid)) instalment.paidAt = instalment.due;
  return loan;
}

/** Enough for five pages: some paid late, some turned down. */
const history = (account: Account): Loan[] =>
  Array.from({ length: 46 }, (_, index) => {
    const { codeName } = products[index % products.length] as Product;
    const loan = earlierLoan(account, 7100 + index, codeName, 500_000 * (1 + (index % 8)), 150 + index * 30, 99);
    if (index % 9 === 4) return { ...loan, rejected: true, instalments: [] };
    const last = loan.instalments.at(-1);
    if (last && index % 6 === 2) last.paidAt = last.due + 3 * DAY;
    return loan;
  });

const oneInstalment = (account: Account, daysLeft: number): Loan => ({
  ...earlierLoan(account, 7001, 'KASVIRO_FORM', 2_000_000, 30 - daysLeft),
  tenor: 1,
  instalments: [{ due: Date.now() + daysLeft * DAY, amount: 2_180_000 }],
});

const undecided = (account: Account): Loan => ({
  ...earlierLoan(account, 7001, 'KASVIRO_FORM', 2_000_000, 0),
  decidedAt: Date.now() + 3 * DAY,
});

/** Whoever takes a payment notes it at the instalment. */
export const loansOf = stateOf((account: Account): Loan[] => {
  if (account.state === 'billDue') return [oneInstalment(account, 5)];
  if (account.state === 'overdue') return [oneInstalment(account, -9)];
  if (account.state === 'inProcess') return [undecided(account)];
  if (account.state !== 'borrower') return [];
  return [
    earlierLoan(account, 7001, 'KASVIRO_FORM', 3_000_000, 50, 1),
    earlierLoan(account, 7002, 'PREPAID_RESELLER_FORM', 1_000_000, 18),
    earlierLoan(account, 7003, 'AGRICULTURE_INTEREST_PAYLATER_FORM', 5_000_000, 12),
    ...history(account),
  ];
});

/** What has been paid into the wallet since the last call. */
export function takeCredit(account: Account): number {
  let sum = 0;
  for (const loan of loansOf(account)) {
    if (!loan.credit || !['active', 'paid'].includes(statusOf(loan))) continue;
    sum += loan.credit;
    loan.credit = undefined;
  }
  return sum;
}

/** The next unpaid instalment of every running loan, the most urgent first. */
const dueOf = (account: Account) =>
  loansOf(account)
    .filter(loan => statusOf(loan) === 'active')
    .flatMap(loan => {
      const instalment = loan.instalments.find(({ paidAt }) => paidAt === undefined);
      return instalment ? [{ loan, instalment }] : [];
    })
    .sort((one, other) => one.instalment.due - other.instalment.due);

/** The same as the app lists them. */
export const billsOf = (account: Account) =>
  dueOf(account).map(({ loan, instalment }) => {
    const daysLeft = Math.round((instalment.due - Date.now()) / DAY);
    const penalty = penaltyOf(loan, instalment);
    return {
      loanProductId: loan.product.loanProductId,
      productName: loan.product.name,
      dueDate: dateText(instalment.due),
      dueDateByDay: Math.abs(daysLeft),
      dueDateByDayUnit: 'Hari',
      dueDatedescription: daysLeft < 0 ? 'Terlambat' : 'Jatuh tempo dalam',
      penalty,
      totalTagihan: instalment.amount + penalty,
      virtualAccount: loan.virtualAccount,
    };
  });

/** The bank tells of a payment: that of the most urgent bill. */
export function payFirst(account: Account): void {
  const [first] = dueOf(account);
  if (first) first.instalment.paidAt = Date.now();
}

/** Files an application. After a while it becomes a running loan with its bills. */
export function fileLoan(account: Account, world: World, terms: Omit<Terms, 'filedAt' | 'decidedAt'>): Loan {
  const loans = loansOf(account);
  const filedAt = Date.now();
  const decidedAt = filedAt + world.settings.decisionSeconds * 1000;
  const loan = createLoan(account, 7501 + loans.length, { ...terms, filedAt, decidedAt });
  loans.push(loan);
  const { product, amount, tenor, unit } = terms;
  if (product.codeName === 'PREPAID_RESELLER_FORM') loan.credit = costsOfLoan(terms)?.received;
  world.effects.push({
    kind: 'loanFiled',
    telephone: account.telephone,
    product: product.codeName,
    amount,
    tenor,
    unit,
  });
  return loan;
}
