import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { populateOwnProductCode } from '../products/populateProductCode';
import { checkEarlyLoan } from './checkEarlyLoan';
import { checkLoanProcess } from './checkLoanProcess';
import { saw } from './doubts';
import { keepStanding } from './lastStanding';
import { isUpToDate, standing } from './standingStore';

/** Loads where the borrower stands with the cash loan. Its id is known since the app's start, or comes with the codes. */
export async function loadStanding(): Promise<void> {
  const codes = populateOwnProductCode();
  if (borrowerGlobalStore.loanProductIdHolvira === null) await codes;
  const id = borrowerGlobalStore.loanProductIdHolvira;
  await Promise.all([checkEarlyLoan(id), checkLoanProcess(id)]);
  keepStanding();
  void codes.then(keepStanding);
  // An older load may end while a newer one is still to say what became of something filed meanwhile.
  if (!isUpToDate()) return;
  const stands = standing();
  saw('cashLoan', stands !== 'offer', id);
  saw('registration', stands === 'inProcess', id);
  // No page shows an account at the bank: who has been home knows.
  saw('account', false);
}
