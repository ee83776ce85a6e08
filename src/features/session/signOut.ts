import { NavigationService } from '../../core/navigation/navigationService';
import { whileLoading } from '../../core/overlays/whileLoading';
import { loginStore } from '../../core/stores/loginStore';
import { locked } from '../../core/stores/statusUserStore';
import { asText } from '../../network/readAnswer';
import { isInForeground } from '../../platform/device/appState';
import { adoptNewestForGuest } from '../push/tokenInUse';
import { forgetAccount } from './forgetAccount';
import { readSessionFile } from './sessionFile';
import { stopSessionTimer } from './sessionTimer';

let underway: Promise<void> | undefined;

export const isSigningOut = () => underway !== undefined;

/** The full sign-out: nothing of the person stays on this device. Always ends on the sign-in choice. */
export function signOut(): Promise<void> {
  underway ??= leave().finally(() => {
    underway = undefined;
  });
  return underway;
}

/** A message may have woken the closed app, which knows nobody yet. Before his eyes nobody waits for a file. */
const storedTelephone = async () =>
  isInForeground() ? '' : asText((await readSessionFile().catch(() => null))?.telephone);

async function leave(): Promise<void> {
  stopSessionTimer();
  locked();
  try {
    await whileLoading(forgetAccount(loginStore.telephone ?? (await storedTelephone())));
    await adoptNewestForGuest();
  } finally {
    NavigationService.reset('usersPage');
  }
}
