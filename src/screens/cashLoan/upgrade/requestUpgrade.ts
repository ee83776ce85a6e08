/*
 * Sends the request for a higher limit and reports how it was answered. Both pages that offer the
 * upgrade pass it to `file`, which supplies the `options` and gets the answer back.
 */
import { productInProgress } from '../../../core/productInProgress';
import { informationStoreBorrower } from '../../../core/stores/informationStoreBorrower';
import { appsFlyerTrackStatus } from '../../../network/analytics/appsFlyerEvents';
import { netcoreTrackEvent } from '../../../network/analytics/netcoreEvents';
import type { Answer } from '../../../network/answer';
import type { Submission } from '../../../network/client';
import { postAPIEncryptV2 } from '../../../network/clients';
import { Endpoints } from '../../../network/endpoints';
import { logLoanSubmit } from '../../../network/remoteLog';

/** Asks for a higher limit of the cash loan. The server looks through the borrower's data by itself. */
export async function requestUpgrade(options: Submission): Promise<Answer> {
  const data = { idProduct: productInProgress().id };
  // `data` stands after the spread, so nothing in `options` can replace it.
  const answer = await postAPIEncryptV2(Endpoints.PROCESS_UPGRADE_PAGU_UPL, { ...options, data });
  // Without an answer there is no status to report, so nothing is logged or tracked.
  if (answer.kind === 'none') return answer;
  const { name, email } = informationStoreBorrower;
  // Refusals are reported as well, each with its status. The log isn't waited for and can't hold
  // up the answer.
  void logLoanSubmit({ type: 'TRANSACTION', name: 'PROCESS_UPGRADE_PAGU_UPL' }, answer);
  appsFlyerTrackStatus('ksv_submit_upgrade', answer.status);
  netcoreTrackEvent('on submit upgrade plafon', name, email, answer.status);
  return answer;
}
