import { tell } from '../../core/dialogs';
import { GetCurrentScene, RouterDirector } from '../../core/navigation/RouterDirector';
import { whileLoading } from '../../core/overlays/whileLoading';
import { rememberVisit } from '../../core/visit';
import { t } from '../../i18n/t';
import { loadStanding } from './loadStanding';
import { isInDebt, isUpToDate, standingStore } from './standingStore';

/** Whether something is known to be owed or in process. Then the home opens, which shows it, or says so. */
export function tellDebt(): boolean {
  if (!isInDebt()) return false;
  if (GetCurrentScene() !== 'DashboardBorrower') RouterDirector('DASHBOARD_BORROWER');
  else tell(standingStore.inProcess.value?.title || t('LABEL_DASHBOARD_PLEASE_PAY').replace('\n', ' '));
  return true;
}

/** True only when the server has said, since anything was sent, that nothing is owed or in process. */
export async function isDebtFree(): Promise<boolean> {
  const isSameVisit = rememberVisit();
  // What is sent meanwhile, such as a photo, makes the first answer old before the last is there.
  while (!isUpToDate()) {
    await whileLoading(loadStanding(), 'loading_bills');
    if (!isSameVisit()) return false;
    if (standingStore.bills.failed || standingStore.inProcess.failed) break;
  }
  if (tellDebt()) return false;
  if (!isUpToDate()) tell(t('home_failed'));
  return isUpToDate();
}
