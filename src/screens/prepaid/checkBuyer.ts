import { asNewest } from '../../core/asNewest';
import { tell } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { pinFound } from '../../core/stores/statusUserStore';
import { verificationStore } from '../../core/stores/verificationStore';
import { hasPin } from '../../features/session/pinVerification';
import { isSuccess } from '../../network/answer';
import { type Post, postAPI, postAPIEncrypt } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asFlag, asText, recordOf } from '../../network/readAnswer';

/** Stands in place of the server's words about somebody who never borrowed. */
const FIRST = 'isFirstBorrower';

/** Asks how the borrower stands, and keeps the answer for his presses. False when there is none, or a newer question. */
export async function checkBuyer(post: Post<'long'> = postAPIEncrypt): Promise<boolean> {
  const isNewest = asNewest(checkBuyer);
  verificationStore.verificationDataServerLoaded = false;
  const answer = await post(Endpoints.CHECK_STATUS_LOAN_FOR_PURCHASE_PREPAID, {
    data: { productId: borrowerGlobalStore.loanProductIdPedagangPulsa },
    reads: recordOf({ isFirstBorrower: asFlag, flag: asText }),
  });
  if (answer.kind === 'none' || !isNewest()) return false;
  const isFirst = answer.value?.isFirstBorrower;
  Object.assign(verificationStore, {
    verificationDataServerLoaded: true,
    verificationDataServerError: true,
    verificationDataResponseStatus: isFirst ? FIRST : answer.status,
    verificationDataResponseMessage: answer.message,
    verificationDataFlag: isFirst ? FIRST : (answer.value?.flag ?? ''),
  });
  return true;
}

/** Whether he has a PIN. "unknown" when there is no answer. */
export async function checkPin(post: typeof postAPI = postAPI): Promise<'has' | 'none' | 'unknown'> {
  const answer = await post(Endpoints.IS_HAVE_PIN);
  if (answer.kind === 'none') return 'unknown';
  Object.assign(verificationStore, {
    verificationPinServerLoaded: true,
    verificationPinServerError: true,
    verificationPinResponseStatus: answer.status,
    verificationPinResponseMessage: answer.message,
  });
  if (isSuccess(answer)) pinFound();
  return hasPin() ? 'has' : 'none';
}

/** Leads home whoever may not buy at all, and says why. False when he may stay. */
export function turnAway(): boolean {
  const { verificationDataResponseStatus: status, verificationDataFlag: flag } = verificationStore;
  if (status && (status !== 'SUCCESS' || flag === 'NEW' || flag === 'OK')) return false;
  tell(verificationStore.verificationDataResponseMessage);
  RouterDirector('DASHBOARD_BORROWER');
  return true;
}

/** What stands in the way of a purchase: missing data, or a refusal. */
export function obstacle(): 'data' | 'refused' | undefined {
  const { verificationDataResponseStatus: status, verificationDataFlag: flag } = verificationStore;
  if (status === FIRST) return 'data';
  if (status !== 'SUCCESS' && status !== 'LIMITED_PAGU') return 'refused';
  return flag === 'NEW' ? 'data' : undefined;
}

/** With a limit that is used up the data are complete, and only the PIN may be missing. */
export const lacksOnlyPin = () => verificationStore.verificationDataResponseStatus === 'LIMITED_PAGU';
