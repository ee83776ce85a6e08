import { CustomAlert } from '../../../core/overlays/CustomAlert';
import type { ServerId } from '../../../core/received';
import { borrowerGlobalStore } from '../../../core/stores/borrowerGlobalStore';
import { dataPenghasilanStore, type LoanBillItem } from '../../../core/stores/dataPenghasilanStore';
import { isSuccess } from '../../../network/answer';
import { postAPIEncryptBackground } from '../../../network/clients';
import { Endpoints } from '../../../network/endpoints';
import { asRecord, asRecords } from '../../../network/readAnswer';
import { homeStore, learn } from './homeStore';
import { onHome } from './onHome';

/** The first unpaid bill of the first group; a bill without an amount is none. */
function firstBill(data: unknown): LoanBillItem | null {
  const [group] = asRecords(asRecord(data).data);
  const [bill] = asRecords(group?.product) as LoanBillItem[];
  return bill && Number(bill.totalTagihan ?? 0) !== 0 ? bill : null;
}

/** Loads the bill that is due next. A paid one is forgotten, also where the product menu looks. */
export async function checkEarlyLoan(loanProductId: ServerId): Promise<void> {
  const answer = await postAPIEncryptBackground(Endpoints.BORROWER_HOW_TO_PAY_LIST_DASHBOARD, {
    data: { loanProductId, pageNumber: 1 },
  });
  if (!isSuccess(answer)) {
    homeStore.bill.failed = true;
    if (answer.kind === 'answer') CustomAlert(answer.message);
    return;
  }
  const bill = firstBill(answer.data);
  learn(homeStore.bill, bill);
  borrowerGlobalStore.loan_amount = bill?.totalTagihan;
  onHome(() => {
    dataPenghasilanStore.selectedLoan = bill ?? {};
  });
}
