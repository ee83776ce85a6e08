/*
 * Asks the server about a running cash-loan application and files the reply in two places: the raw
 * status in borrowerGlobalStore, the drawable card in homeStore.inProcess, from which standing()
 * picks the home's card.
 */
import type { ServerId } from '../../../core/received';
import { borrowerGlobalStore } from '../../../core/stores/borrowerGlobalStore';
import { isSuccess } from '../../../network/answer';
import { postAPIEncryptBackground } from '../../../network/clients';
import { Endpoints } from '../../../network/endpoints';
import { asRecord, asText } from '../../../network/readAnswer';
import { homeStore, learn } from './homeStore';

/** Loads whether a cash-loan application waits for its decision. A refusal says that none does. */
export async function checkLoanProcess(productId: ServerId): Promise<void> {
  const answer = await postAPIEncryptBackground(Endpoints.DASHBOARD_CHECK_LOAN_PROCESS, { data: { productId } });
  // No answer at all only sets the flag: an application learned earlier keeps its value and time,
  // so standing() still shows it.
  if (answer.kind === 'none') {
    homeStore.inProcess.failed = true;
    return;
  }
  // A refusal leaves an empty record, so no status matches below and null is learned, with a fresh
  // time.
  const loan = isSuccess(answer) ? asRecord(answer.data) : {};
  const status = asText(loan.stastusActiveLoan);
  borrowerGlobalStore.stastusActiveLoan = status;
  const description = (line: number) => asText(loan[`stastusActiveLoanDesc${line}`]);
  // Only PROSES gives a card. Empty second or third descriptions drop out of the lines, so no
  // blank line is drawn.
  learn(
    homeStore.inProcess,
    status === 'PROSES'
      ? { title: description(1), lines: [description(2), description(3)].filter(Boolean), note: description(4) }
      : null,
  );
}
