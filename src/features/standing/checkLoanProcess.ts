import { asNewest } from '../../core/asNewest';
import { joinUnderway } from '../../core/joinUnderway';
import type { ServerId } from '../../core/received';
import { sentCount } from '../../core/sentCount';
import { isEmpty, isSuccess } from '../../network/answer';
import { postAPIEncryptBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asText, recordOf } from '../../network/readAnswer';
import { type LoanInProcess, learn, miss, standingStore } from './standingStore';

const readStatus = recordOf({
  stastusActiveLoan: sent => (sent === undefined ? undefined : asText(sent)),
  stastusActiveLoanDesc1: asText,
  stastusActiveLoanDesc2: asText,
  stastusActiveLoanDesc3: asText,
  stastusActiveLoanDesc4: asText,
});

function readProcess(sent: unknown): LoanInProcess | null | undefined {
  const loan = readStatus(sent);
  if (loan?.stastusActiveLoan !== 'PROSES') return loan && null;
  const lines = [loan.stastusActiveLoanDesc2, loan.stastusActiveLoanDesc3].filter(Boolean);
  return { title: loan.stastusActiveLoanDesc1, lines, note: loan.stastusActiveLoanDesc4 };
}

/** Loads whether a cash-loan application waits for its decision. Any other refusal than "EMPTY" says nothing about that. */
export const checkLoanProcess = joinUnderway(async (productId: ServerId): Promise<void> => {
  const isNewest = asNewest(checkLoanProcess);
  const answer = await postAPIEncryptBackground(Endpoints.DASHBOARD_CHECK_LOAN_PROCESS, {
    data: { productId },
    reads: readProcess,
  });
  if (!isNewest()) return;
  if (isEmpty(answer)) learn(standingStore.inProcess, null);
  else if (isSuccess(answer)) learn(standingStore.inProcess, answer.value);
  else miss(standingStore.inProcess, answer);
}, sentCount);
