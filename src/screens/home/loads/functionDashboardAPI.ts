import { borrowerGlobalStore } from '../../../core/stores/borrowerGlobalStore';
import { populateOwnProductCode } from '../../../features/products/populateProductCode';
import { notificationSubscriber } from '../../../features/push/notificationSubscriber';
import { getWallet, saldoVA } from '../../../features/serverData/balances';
import { loadMissingTexts } from '../../../features/serverTexts/loadServerTexts';
import { appsFlyerSetCustomerId } from '../../../network/analytics/appsFlyerEvents';
import { checkEarlyLoan } from './checkEarlyLoan';
import { checkLoanProcess } from './checkLoanProcess';
import { dashboardBorrowerUserInfo } from './dashboardBorrowerUserInfo';
import { keepLastKnown } from './lastKnown';
import { populateMenu } from './populateMenu';

/** Where the borrower stands with the cash loan. Its id is known since the app's start, or comes with the codes. */
async function loadStanding(codes: Promise<unknown>): Promise<void> {
  if (borrowerGlobalStore.loanProductIdHolvira === null) await codes;
  const id = borrowerGlobalStore.loanProductIdHolvira;
  await Promise.all([checkEarlyLoan(id), checkLoanProcess(id)]);
}

/** All that the signed-in home fills, side by side: none waits for another, and each fails alone. */
export async function functionDashboardAPI(): Promise<void> {
  appsFlyerSetCustomerId();
  void notificationSubscriber();
  const codes = populateOwnProductCode();
  await Promise.allSettled([
    loadStanding(codes),
    populateMenu(),
    codes,
    dashboardBorrowerUserInfo(),
    saldoVA({ quiet: true }),
    getWallet({ quiet: true }),
    loadMissingTexts(),
  ]);
  keepLastKnown();
}
