/*
 * Answers what the home screen asks for: the product menu, the savings, the open bills, a request
 * that is still being decided and some fixed figures. Loans, limits and stages come from their own
 * modules and are put here into the field names that each endpoint uses. Savings are the one state
 * kept here, and reading them also collects the credit of loans, so readers have to go through
 * savingsOf.
 */
import { Endpoints as E } from '../../src/network/endpoints';
import type { Account } from '../accounts';
import { type Area, signedIn } from '../area';
import { activeLoanOf, limitOf, upgradeOf } from '../limits';
import { stageOf } from '../loanStage';
import { billsOf, loansOf, statusOf, takeCredit } from '../loans';
import { productOf, products } from '../products';
import { nothing, plainReply, refusal, reply } from '../reply';
import { stateOf } from '../world';

/**
 * Starting balances by account state. savingsOf adds to this object, so an account must get the
 * same one at each call.
 */
const keptSavings = stateOf(({ state }: Account) => {
  if (state === 'nothing' || state === 'new' || state === 'noPin') return { saldo: 0, wallet: 0 };
  return { saldo: 350_000, wallet: state === 'buyer' ? 1_500_000 : 125_000 };
});

/** Money that an account holds with us, in rupiah. */
export function savingsOf(account: Account) {
  const savings = keptSavings(account);
  // Runs at each reading and adds for good, so takeCredit must hand over the money of a loan just
  // once: two readings after one loan show the same wallet.
  savings.wallet += takeCredit(account);
  return savings;
}

const codes = () =>
  products.map(({ codeName, loanProductId, name, productCode }) => ({ codeName, loanProductId, name, productCode }));

const menu = (nameField: string, iconField: string, account?: Account) =>
  products.map(product => {
    // Name and icon are taken out first, because the two menu endpoints want them under different
    // names, and of the icon just its id.
    const { icon, name, ...described } = product;
    return {
      ...described,
      [nameField]: name,
      [iconField]: icon.id,
      isMaintenance: false,
      maintenanceReason: '',
      isComingSoon: false,
      activeLoan: account ? activeLoanOf(account, product) : 0,
      plafon: account ? limitOf(account, product) : null,
      value: null,
    };
  });

export const home: Area = {
  [E.BORROWER_POPULATE_PRODUCT_CODE]: () => reply({ data: { product: codes() } }),
  [E.BORROWER_POPULATE_PRODUCT_CODE_V1]: () => plainReply({ product: codes() }),
  [E.BORROWER_LOAN_NAVIGATOR_LIST]: signedIn(({ account }) =>
    reply({ data: { product: menu('name', 'IconMenu', account) } }),
  ),
  [E.BORROWER_LOAN_NAVIGATOR_LIST_NO_LOGIN]: () => reply({ data: { product: menu('namaProduk', 'icon') } }),

  [E.BORROWER_SALDO_VA]: signedIn(({ account }) => reply({ data: { saldo: savingsOf(account).saldo } })),
  [E.BORROWER_GET_WALLET]: signedIn(({ account }) => {
    const { wallet } = savingsOf(account);
    // An empty wallet is 0 and so counts as not found, not as a balance of zero.
    return wallet ? reply({ data: { lastBalanceAmount: wallet } }) : refusal('Dompet belum aktif.', 'NOTFOUND');
  }),

  [E.BORROWER_HOW_TO_PAY_LIST_DASHBOARD]: signedIn(({ account }) => {
    const bills = billsOf(account);
    if (!bills.length) return nothing('Tidak ada tagihan.');
    return reply({ data: { data: [{ product: bills }], totalData: bills.length, limit: 10 } });
  }),
  [E.DASHBOARD_CHECK_LOAN_PROCESS]: signedIn(({ account, data }) => {
    const product = productOf(data.productId);
    if (!product) return refusal('Produk tidak dikenal.');
    // Products are compared by identity, so both sides must come from the one list in products.
    const loan = loansOf(account).find(loan => loan.product === product && statusOf(loan) === 'waiting');
    // Without a waiting loan there may still be a registration under decision for this product.
    if (!loan && stageOf(account, product) !== 'waiting') return nothing('Tidak ada pengajuan.');
    // Whoever has handed in his registration has no loan yet, and no amount.
    const title = loan ? 'Pinjaman Anda sedang diproses' : 'Data Anda sedang diperiksa';
    return reply({
      data: {
        stastusActiveLoan: 'PROSES',
        stastusActiveLoanDesc1: title,
        stastusActiveLoanDesc2: product.name,
        stastusActiveLoanDesc3: loan ? `Rp ${loan.amount.toLocaleString('id-ID')}` : '',
        stastusActiveLoanDesc4: 'Kami memberi kabar paling lambat dalam 3 hari kerja.',
      },
    });
  }),
  [E.CHECK_UPGRADE_PAGU_UPL]: signedIn(({ account, data }) => {
    if (!productOf(data.idProduct)) return refusal('Produk tidak dikenal.');
    return upgradeOf(account).isOffered ? reply() : refusal('Belum ada penawaran kenaikan limit untuk Anda.');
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
