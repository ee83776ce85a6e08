import { Endpoints as E } from '../../src/network/endpoints';
import type { Account } from '../accounts';
import { type Area, signedIn } from '../area';
import { productNamed, productOf, products } from '../products';
import { plainReply, refusal, reply } from '../reply';
import { stateOf } from '../world';

/** Money that an account holds with us, in rupiah. */
export const savingsOf = stateOf(({ state }: Account) => ({
  saldo: state === 'nothing' || state === 'new' || state === 'noPin' ? 0 : 350_000,
  wallet: state === 'nothing' || state === 'new' || state === 'noPin' ? 0 : 125_000,
}));

const DAY = 24 * 60 * 60_000;
const date = (time: number) =>
  new Date(time).toLocaleDateString('id-ID', {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
    timeZone: 'Asia/Jakarta',
  });

const PRINCIPAL = 2_000_000;
const PENALTY_A_DAY = 10_000;

/** The unpaid bills of an account. Whoever takes a payment removes the bill here. */
export const billsOf = stateOf(({ state, telephone }: Account) => {
  const daysLeft = { billDue: 5, overdue: -9 }[state as string];
  if (daysLeft === undefined) return [];
  const penalty = Math.max(0, -daysLeft) * PENALTY_A_DAY;
  return [
    {
      loanProductId: productNamed('KASVIRO_FORM')?.loanProductId,
      productName: 'Kasviro',
      dueDate: date(Date.now() + daysLeft * DAY),
      dueDateByDay: Math.abs(daysLeft),
      dueDateByDayUnit: 'Hari',
      dueDatedescription: daysLeft < 0 ? 'Terlambat' : 'Jatuh tempo dalam',
      penalty,
      totalTagihan: PRINCIPAL + 180_000 + penalty,
      virtualAccount: `8811${telephone}`,
    },
  ];
});

/** The cash-loan application that waits for a decision. */
export const loanInProcessOf = stateOf(({ state }: Account) => ({ waits: state === 'inProcess' }));

const codes = () =>
  products.map(({ codeName, loanProductId, name, productCode }) => ({ codeName, loanProductId, name, productCode }));

const menu = (nameField: string, iconField: string) =>
  products.map(({ icon, name, ...product }) => ({
    ...product,
    [nameField]: name,
    [iconField]: icon.id,
    isMaintenance: false,
    maintenanceReason: '',
    isComingSoon: false,
    activeLoan: 0,
    plafon: null,
    value: null,
  }));

export const home: Area = {
  [E.BORROWER_POPULATE_PRODUCT_CODE]: () => reply({ data: { product: codes() } }),
  [E.BORROWER_POPULATE_PRODUCT_CODE_V1]: () => plainReply({ product: codes() }),
  [E.BORROWER_LOAN_NAVIGATOR_LIST]: signedIn(() => reply({ data: { product: menu('name', 'IconMenu') } })),
  [E.BORROWER_LOAN_NAVIGATOR_LIST_NO_LOGIN]: () => reply({ data: { product: menu('namaProduk', 'icon') } }),

  [E.BORROWER_SALDO_VA]: signedIn(({ account }) => reply({ data: { saldo: savingsOf(account).saldo } })),
  [E.BORROWER_GET_WALLET]: signedIn(({ account }) => {
    const { wallet } = savingsOf(account);
    return wallet ? reply({ data: { lastBalanceAmount: wallet } }) : refusal('Dompet belum aktif.', 'NOTFOUND');
  }),

  [E.BORROWER_HOW_TO_PAY_LIST_DASHBOARD]: signedIn(({ account }) => {
    const bills = billsOf(account);
    return reply({ data: { data: bills.length ? [{ product: bills }] : [], totalData: bills.length, limit: 10 } });
  }),
  [E.DASHBOARD_CHECK_LOAN_PROCESS]: signedIn(({ account, data }) => {
    if (!productOf(data.productId)) return refusal('Produk tidak dikenal.');
    const { waits } = loanInProcessOf(account);
    return reply({
      data: {
        stastusActiveLoan: waits ? 'PROSES' : '',
        stastusActiveLoanDesc1: waits ? 'Pinjaman Anda sedang diproses' : '',
        stastusActiveLoanDesc2: waits ? 'Kasviro' : '',
        stastusActiveLoanDesc3: waits ? 'Rp 2.000.000' : '',
        stastusActiveLoanDesc4: waits ? 'Kami memberi kabar paling lambat dalam 3 hari kerja.' : '',
      },
    });
  }),
  [E.CHECK_UPGRADE_PAGU_UPL]: signedIn(({ account, data }) => {
    if (!productOf(data.idProduct)) return refusal('Produk tidak dikenal.');
    return account.state === 'upgradeOffer' ? reply() : refusal('Belum ada penawaran kenaikan limit untuk Anda.');
  }),

  [E.DASHBOARD_STATISTIC]: () =>
    plainReply({
      allFundingAmount: '1.254.300.000.000',
      allPaymentAmount: '1.102.450.000.000',
      allFinishLoan: '284.116',
      allLoan: '310.552',
      countLender: 18_204,
      totalUnreadMessage: 0,
    }),
};
