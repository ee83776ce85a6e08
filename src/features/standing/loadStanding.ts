import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { populateOwnProductCode } from '../products/populateProductCode';
import { checkEarlyLoan } from './checkEarlyLoan';
import { checkLoanProcess } from './checkLoanProcess';
import { keepStanding } from './lastStanding';
import { countReturn, endPaidOut, expectNews } from './standingStore';

/** Loads where the borrower stands with the cash loan. Its id is known since the app's start, or comes with the codes. */
export async function loadStanding(): Promise<void> {
  expectNews();
  const codes = populateOwnProductCode();
  if (borrowerGlobalStore.loanProductIdHolvira === null) await codes;
  const id = borrowerGlobalStore.loanProductIdHolvira;
  await Promise.all([checkEarlyLoan(id), checkLoanProcess(id)]);
  endPaidOut();
  keepStanding();
  void codes.then(keepStanding);
}

/** The same for whoever is back from another app: he may have paid there. */
export function reloadStanding(): void {
  countReturn();
  void loadStanding();
}
