import { ask, tell } from '../../core/dialogs';
import { NavigationService } from '../../core/navigation/navigationService';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { locked } from '../../core/stores/statusUserStore';
import { t } from '../../i18n/t';
import { writeSessionFile } from './sessionFile';

async function leave(): Promise<void> {
  locked();
  NavigationService.reset('usersPage');
  await writeSessionFile();
}

/** Leaves for the sign-in choice; the account stays on the device, behind its PIN. */
export function signOutTemporary(): void {
  if (!netInfoStore.isOnline) tell(t('INFO_GLOBAL_OFFLINE'));
  else ask(t('INFO_GLOBAL_SIGNOUT_CONFIRMATION'), leave, () => {});
}
