import { GetCurrentScene } from '../../../core/navigation/RouterDirector';

/** Runs what would disturb a later screen: an answer may come when the borrower has long gone on. */
export function onHome(action: () => void): void {
  if (GetCurrentScene() === 'DashboardBorrower') action();
}
