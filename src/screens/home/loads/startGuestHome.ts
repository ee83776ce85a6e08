import { CustomAlert } from '../../../core/overlays/CustomAlert';
import { refreshDashboardStatistic } from '../../../features/serverData/refreshDashboardStatistic';
import { loadMissingTexts } from '../../../features/serverTexts/loadServerTexts';
import { isSuccess } from '../../../network/answer';
import { postAPIEncrypt } from '../../../network/clients';
import { Endpoints } from '../../../network/endpoints';
import { createMenu } from './createMenu';

/** Loads the products that guests may see. */
async function populateMenu(): Promise<void> {
  const answer = await postAPIEncrypt(Endpoints.BORROWER_LOAN_NAVIGATOR_LIST_NO_LOGIN);
  if (isSuccess(answer)) await createMenu(answer.data);
  else if (answer.kind === 'answer') CustomAlert(answer.message);
}

/** What the guest home loads, side by side. */
export function startGuestHome(): void {
  void populateMenu();
  void refreshDashboardStatistic();
  void loadMissingTexts();
}
