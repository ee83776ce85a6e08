import { runInAction } from 'mobx';
import { asNewest } from '../../core/asNewest';
import { joinUnderway } from '../../core/joinUnderway';
import type { ServerId } from '../../core/received';
import { postAPIEncryptBackground } from '../../network/clients';
import { isRefusal } from '../../network/contentOf';
import { Endpoints } from '../../network/endpoints';
import { asText, type Reader, recordOf } from '../../network/readAnswer';
import { askedAt, type LoanInProcess, learn, miss, standingStore } from './standingStore';

const readStatus = recordOf({
  stastusActiveLoan: asText,
  stastusActiveLoanDesc1: asText,
  stastusActiveLoanDesc2: asText,
  stastusActiveLoanDesc3: asText,
  stastusActiveLoanDesc4: asText,
});

const readProcess: Reader<LoanInProcess | null> = sent => {
  const loan = readStatus(sent);
  if (loan?.stastusActiveLoan !== 'PROSES') return null;
  const lines = [loan.stastusActiveLoanDesc2, loan.stastusActiveLoanDesc3].filter(Boolean);
  return { title: loan.stastusActiveLoanDesc1, lines, note: loan.stastusActiveLoanDesc4 };
};

/**
 * A loan that is no longer in process may have been granted: that there were no bills before says nothing now. `before`
 * is when the bills were known last at the question.
 */
function learnProcess(loan: LoanInProcess | null, isRefused: boolean, before: number): void {
  const { bills, inProcess } = standingStore;
  const wasInProcess = inProcess.value !== null;
  runInAction(() => {
    learn(inProcess, loan, isRefused);
    const hasLeft = wasInProcess && inProcess.value === null;
    if (hasLeft && bills.value.length === 0 && bills.knownAt === before) bills.knownAt = 0;
  });
}

/** Loads whether a cash-loan application waits for its decision: only when the server says so. */
export const checkLoanProcess = joinUnderway(async (productId: ServerId): Promise<void> => {
  const isNewest = asNewest(checkLoanProcess);
  const { knownAt } = standingStore.bills;
  const answer = await postAPIEncryptBackground(Endpoints.DASHBOARD_CHECK_LOAN_PROCESS, {
    data: { productId },
    reads: readProcess,
  });
  if (!isNewest()) return;
  if (answer.kind === 'answer') learnProcess(answer.value ?? null, isRefusal(answer), knownAt);
  else miss(standingStore.inProcess);
}, askedAt);
