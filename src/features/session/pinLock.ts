import { rememberMessage } from '../../core/dialogs';
import { isSignedIn } from '../../core/isSignedIn';
import { NavigationService } from '../../core/navigation/navigationService';
import { GetCurrentScene, RouterDirector } from '../../core/navigation/RouterDirector';
import { dismissOverlays } from '../../core/overlays/dismissOverlays';
import { isUnlocked, locked, pinMissing, statusUserStore } from '../../core/stores/statusUserStore';
import { rememberMoment, rememberVisit } from '../../core/visit';
import { isSuccess } from '../../network/answer';
import { postAPIBackground } from '../../network/clients';
import { isAtBills } from '../standing/isAtBills';
import { checkVerificationPINV3, hasPin } from './pinVerification';

const LOCK = 'ValidationPinIdle';

/** The PIN has just opened a new server session, which the other device would have ended: no check is needed. */
const goHome = () => NavigationService.reset('DashboardBorrower');

/** Gives a covered screen back, unless somebody else has signed in at the lock meanwhile. */
const backToScreenOf = (isOwner: () => boolean) => () => (isOwner() ? NavigationService.pop() : goHome());

/**
 * Locks the app and shows the PIN lock. When a session ends in the middle of something, the lock covers
 * that screen and gives it back; otherwise it leads home. So it does over his bills: he may have paid one by then, or it
 * has grown.
 */
export function goToPIN(): void {
  const covers = isUnlocked();
  const before = rememberMoment();
  locked();
  if (!isSignedIn()) {
    NavigationService.reset('usersPage');
    return;
  }
  const leavesBills = isAtBills();
  if (covers) {
    // It may have come only a moment ago: he reads it after the PIN. That he has copied an account's number would seem to
    // speak of the next bill there.
    if (!leavesBills) before.tell(rememberMessage());
    dismissOverlays();
  }
  const scenes = NavigationService.scenes();
  const isThere = scenes.includes(LOCK);
  // A new window begins with the logo, which is no screen to go back to.
  const givesBack = covers && GetCurrentScene() !== 'WelcomePage' && !leavesBills;
  const action = givesBack ? backToScreenOf(rememberVisit()) : goHome;
  NavigationService.navigate(LOCK, isThere ? undefined : { data: '', action });
  if (!hasPin()) void offerNewPin();
}

/** Who has no PIN can't pass the lock; he makes one. Without a clear answer the lock stays. */
export async function offerNewPin(): Promise<void> {
  const isSameVisit = rememberVisit();
  const answer = await checkVerificationPINV3(postAPIBackground);
  if (answer.kind === 'none' || isSuccess(answer) || !isSameVisit() || statusUserStore.lock !== 'locked') return;
  pinMissing();
  RouterDirector('CREATE_PIN');
}
