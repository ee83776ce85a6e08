import { tell } from '../../core/dialogs';
import { GetCurrentScene, RouterDirector } from '../../core/navigation/RouterDirector';
import { whileLoading } from '../../core/overlays/whileLoading';
import { t } from '../../i18n/t';
import { loadStanding } from './loadStanding';
import { standing, standingStore } from './standingStore';

/** An older answer isn't good enough to lend on. */
const FRESH = 60_000;

const isFresh = () =>
  [standingStore.bills, standingStore.inProcess].every(
    ({ failed, knownAt }) => !failed && Math.abs(Date.now() - knownAt) < FRESH,
  );

/** Whether a loan in process or an unpaid bill is known. Then the home opens, which shows it, or says so. */
export function tellDebt(): boolean {
  const stands = standing();
  if (stands !== 'inProcess' && stands !== 'billDue') return false;
  if (GetCurrentScene() !== 'DashboardBorrower') RouterDirector('DASHBOARD_BORROWER');
  else tell(standingStore.inProcess.value?.title || t('LABEL_DASHBOARD_PLEASE_PAY').replace('\n', ' '));
  return true;
}

/** True only when the server has just said that nothing is owed or in process; asks it if need be. */
export async function isDebtFree(): Promise<boolean> {
  if (!isFresh()) await whileLoading(loadStanding());
  if (tellDebt()) return false;
  if (!isFresh()) tell(t('home_failed'));
  return isFresh();
}
