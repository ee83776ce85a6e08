import { joinUnderway } from '../../core/joinUnderway';
import { whileLoading } from '../../core/overlays/whileLoading';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { accepted } from '../../network/accepted';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import type { RealAnswer } from '../../network/answer';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { loadStanding } from '../standing/loadStanding';

/**
 * Hands the cash loan's registration in, once however often it is asked for. Gives the answer of a success; `tracks`
 * hears the status of any.
 */
export const fileCashLoan = joinUnderway(async (tracks?: (status: string) => void): Promise<RealAnswer | undefined> => {
  const data = { loanProductId: borrowerGlobalStore.borrowerLoanProductId };
  const answer = await whileLoading(postAPIEncryptV2(Endpoints.UPL_SUBMIT, { data }));
  if (answer.kind === 'answer') {
    appsFlyerTrackStatus('ksv_load_registration_form_submit', answer.status);
    tracks?.(answer.status);
  }
  const filed = accepted(answer);
  if (filed) void loadStanding();
  return filed;
});
