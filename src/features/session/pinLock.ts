import { isSignedIn } from '../../core/isSignedIn';
import { lock, lockStore, unlock } from '../../core/lockStore';
import { NavigationService } from '../../core/navigation/navigationService';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { dismissOverlays } from '../../core/overlays/dismissOverlays';
import { loginStore } from '../../core/stores/loginStore';
import { statusUserStore } from '../../core/stores/statusUserStore';
import { verificationStore } from '../../core/stores/verificationStore';
import { askForPin } from './pinVerification';

const LOCK = 'ValidationPinIdle';

/** Call it when the server accepted a PIN or took a new one: only then may signed-in screens show. */
export function pinAccepted(): void {
  unlock();
  loginStore.onIdle = false;
  loginStore.hasPin = true;
  verificationStore.verificationPinResponseStatus = 'SUCCESS';
}

function goHome(): void {
  RouterDirector('DASHBOARD_BORROWER');
}

/** Gives a covered screen back, unless somebody else has signed in at the lock meanwhile. */
const backToScreenOf = (owner: string | null) => () => {
  if (loginStore.telephone !== owner) {
    goHome();
    return;
  }
  statusUserStore.wasOnPin = false;
  NavigationService.pop();
};

/**
 * Locks the app and shows the PIN lock. When a session ends in the middle of something, the lock covers
 * that screen and gives it back; otherwise it leads home.
 */
export function openPinLock(): void {
  const covers = lockStore.unlocked;
  lock();
  if (!isSignedIn()) {
    NavigationService.reset('usersPage');
    return;
  }
  if (covers) dismissOverlays();
  statusUserStore.wasOnPin = true;
  loginStore.onIdle = true;
  const isThere = NavigationService.scenes().includes(LOCK);
  const action = covers ? backToScreenOf(loginStore.telephone) : goHome;
  NavigationService.navigate(LOCK, isThere ? undefined : { data: '', action });
  void offerNewPin();
}

/** Who has no PIN yet can't pass the lock; he makes one. Without a clear answer the lock stays. */
async function offerNewPin(): Promise<void> {
  if (loginStore.hasPin === true || verificationStore.verificationPinResponseStatus === 'SUCCESS') return;
  const telephone = loginStore.telephone;
  const answer = await askForPin();
  if (answer !== 'none' || lockStore.unlocked || loginStore.telephone !== telephone) return;
  loginStore.onIdle = false;
  RouterDirector('CREATE_PIN');
}
