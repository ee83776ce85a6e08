import { GetCurrentScene, RouterDirector } from '../../core/navigation/RouterDirector';
import { loadStanding } from './loadStanding';

/** Leads to the home, which loads where the borrower stands now; whoever is there already has it loaded anew. */
export function showHome(): void {
  if (GetCurrentScene() === 'DashboardBorrower') void loadStanding();
  else RouterDirector('DASHBOARD_BORROWER');
}
