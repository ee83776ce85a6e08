import { currentMillis, millisToDateExploreLoansFormat } from '../../../core/dateHelpers';
import { joinUnderway } from '../../../core/joinUnderway';
import { OfflineStoreKeys, saveToOffline } from '../../../core/offlineStore';
import { dashboardStore } from '../../../core/stores/dashboardStore';
import { rememberVisit } from '../../../core/visit';
import { contactUsAPI } from '../../../features/help/loadContacts';
import { createMenu, keepMenu, readProducts } from '../../../features/products/createMenu';
import { refreshDashboardStatistic } from '../../../features/serverData/refreshDashboardStatistic';
import { loadServerTexts } from '../../../features/serverTexts/loadServerTexts';
import { accepted } from '../../../network/accepted';
import { postAPIEncryptBackground } from '../../../network/clients';
import { Endpoints } from '../../../network/endpoints';
import { restoreMenu } from './lastKnown';
import { markFirstHome } from './markFirstHome';

/** Loads the products that guests may see. */
export async function populateGuestMenu(): Promise<void> {
  const isSameVisit = rememberVisit();
  const answer = await postAPIEncryptBackground(Endpoints.BORROWER_LOAN_NAVIGATOR_LIST_NO_LOGIN, {
    reads: readProducts,
  });
  // Who has signed in meanwhile has a menu of his own.
  if (!isSameVisit()) return;
  const products = accepted(answer)?.value;
  if (products && (await createMenu(products))) keepMenu();
}

function keepStatistic(): void {
  dashboardStore.lastUpdated = millisToDateExploreLoansFormat(currentMillis());
  void saveToOffline(OfflineStoreKeys.DASHBOARD_STATISTIC_STORE_CONST, dashboardStore);
}

/** What the guest home loads, side by side and without a word about a missing connection: it is whole without. */
export const startGuestHome = joinUnderway(async () => {
  void markFirstHome();
  await Promise.all([
    restoreMenu(),
    populateGuestMenu(),
    refreshDashboardStatistic(keepStatistic),
    contactUsAPI(),
    loadServerTexts(),
  ]);
});
