import { asNewest } from '../../core/asNewest';
import { joinUnderway } from '../../core/joinUnderway';
import type { ServerId } from '../../core/received';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { tellOf } from '../../network/accepted';
import { postAPIEncryptBackground } from '../../network/clients';
import { isRefusal } from '../../network/contentOf';
import { Endpoints } from '../../network/endpoints';
import { asRecord } from '../../network/readAnswer';
import { followChosen } from './chosenBill';
import { isAtBills } from './isAtBills';
import { readBills } from './readBills';
import { askedAt, isInDebt, learn, miss, standingStore } from './standingStore';

/** Loads what is to be paid. An answer without bills says that there are none; bills that can't be read say nothing. */
export const checkEarlyLoan = joinUnderway(async (loanProductId: ServerId): Promise<void> => {
  const isNewest = asNewest(checkEarlyLoan);
  // While something is owed or in process, it is asked for again at each return.
  const isTold = standingStore.bills.refusedAt < Infinity && isInDebt();
  const answer = await postAPIEncryptBackground(Endpoints.BORROWER_HOW_TO_PAY_LIST_DASHBOARD, {
    data: { loanProductId, pageNumber: 1 },
    reads: sent => readBills(asRecord(sent).data ?? []),
  });
  if (!isNewest()) return;
  if (answer.kind === 'none') {
    miss(standingStore.bills);
    return;
  }
  // A bill without an amount is none.
  const unpaid = (answer.value ?? []).filter(({ totalTagihan }) => totalTagihan !== 0);
  const isRefused = isRefusal({ ...answer, value: unpaid });
  if (isRefused && isAtBills()) {
    // No message may cover what he reads there. The home asks again, and tells.
    miss(standingStore.bills);
    return;
  }
  if (isRefused && !isTold) tellOf(answer, answer.message);
  learn(standingStore.bills, unpaid, isRefused);
  if (!isRefused) followChosen(unpaid);
  borrowerGlobalStore.loan_amount = standingStore.bills.value[0]?.totalTagihan ?? null;
}, askedAt);
