import { CustomAlert } from '../../core/overlays/CustomAlert';
import type { ServerId } from '../../core/received';
import { isSuccess } from '../../network/answer';
import { postAPIEncryptBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { recordOf } from '../../network/readAnswer';
import { readBills } from './readBills';
import { learn, standingStore } from './standingStore';

/** Loads what is to be paid. */
export async function checkEarlyLoan(loanProductId: ServerId): Promise<void> {
  const answer = await postAPIEncryptBackground(Endpoints.BORROWER_HOW_TO_PAY_LIST_DASHBOARD, {
    data: { loanProductId, pageNumber: 1 },
    reads: recordOf({ data: readBills }),
  });
  if (isSuccess(answer)) {
    // One without an amount is none.
    const unpaid = answer.value.data.filter(({ totalTagihan }) => totalTagihan !== 0);
    learn(standingStore.bills, unpaid);
    return;
  }
  standingStore.bills.failed = true;
  if (answer.kind === 'answer') CustomAlert(answer.message);
}
