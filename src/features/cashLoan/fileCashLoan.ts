/*
 * Submits the cash loan's registration for the product in progress and gives the answer back to
 * the caller, who has to tell the borrower about it. A success is noted at once and the standing
 * is then fetched anew in the background. The client also receives a check that finds out whether
 * an application is already in process.
 */
import { joinUnderway } from '../../core/joinUnderway';
import { productInProgress } from '../../core/productInProgress';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import { isSuccess } from '../../network/answer';
import type { Submission } from '../../network/client';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { checkLoanProcess } from '../standing/checkLoanProcess';
import { knowApplication } from '../standing/lastStanding';
import { loadStanding } from '../standing/loadStanding';
import { standingStore } from '../standing/standingStore';

/** The home would show it. */
async function isInProcess(): Promise<boolean> {
  // Must be awaited, as the store is read right after it.
  await checkLoanProcess(productInProgress().id);
  return standingStore.inProcess.value !== null;
}

/** Hands the cash loan's registration in, once however often it is asked for. */
export const fileCashLoan = joinUnderway(async (options?: Pick<Submission, 'tellsUnknown'>) => {
  const data = { loanProductId: productInProgress().id };
  // The check is handed over as a function, not called here.
  const answer = await postAPIEncryptV2(Endpoints.UPL_SUBMIT, { ...options, data, wasMade: isInProcess });
  // Without an answer there is no status to report.
  if (answer.kind === 'answer') appsFlyerTrackStatus('ksv_load_registration_form_submit', answer.status);
  if (isSuccess(answer)) {
    knowApplication();
    // Not awaited: the caller gets its answer without waiting for the home's data.
    void loadStanding();
  }
  return answer;
});
