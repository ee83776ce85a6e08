import { populateMenu } from '../../../features/products/populateMenu';
import { notificationSubscriber } from '../../../features/push/notificationSubscriber';
import { getWallet, saldoVA } from '../../../features/serverData/balances';
import { loadServerTexts } from '../../../features/serverTexts/loadServerTexts';
import { loadStanding } from '../../../features/standing/loadStanding';
import { appsFlyerSetCustomerId } from '../../../network/analytics/appsFlyerEvents';
import { dashboardBorrowerUserInfo } from './dashboardBorrowerUserInfo';

/** All that the signed-in home fills, side by side: none waits for another, and each fails alone. */
export async function functionDashboardAPI(): Promise<void> {
  appsFlyerSetCustomerId();
  void notificationSubscriber();
  await Promise.allSettled([
    loadStanding(),
    populateMenu(),
    dashboardBorrowerUserInfo(),
    saldoVA({ quiet: true }),
    getWallet({ quiet: true }),
  ]);
  // They can wait, and the line is narrow.
  await loadServerTexts();
}
