import { asNewest } from '../../core/asNewest';
import { joinUnderway } from '../../core/joinUnderway';
import type { ServerId } from '../../core/received';
import { sentCount } from '../../core/sentCount';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { accepted } from '../../network/accepted';
import { isEmpty } from '../../network/answer';
import { postAPIEncryptBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { recordOf } from '../../network/readAnswer';
import { readBills } from './readBills';
import { learn, miss, standingStore } from './standingStore';

/** Loads what is to be paid. */
export const checkEarlyLoan = joinUnderway(async (loanProductId: ServerId): Promise<void> => {
  const isNewest = asNewest(checkEarlyLoan);
  const answer = await postAPIEncryptBackground(Endpoints.BORROWER_HOW_TO_PAY_LIST_DASHBOARD, {
    data: { loanProductId, pageNumber: 1 },
    reads: recordOf({ data: readBills }),
  });
  if (!isNewest()) return;
  const bills = isEmpty(answer) ? [] : accepted(answer)?.value.data;
  // A bill without an amount is none.
  const unpaid = bills?.filter(({ totalTagihan }) => totalTagihan !== 0);
  if (!unpaid) {
    miss(standingStore.bills, answer);
    return;
  }
  learn(standingStore.bills, unpaid);
  borrowerGlobalStore.loan_amount = unpaid[0]?.totalTagihan ?? null;
}, sentCount);
