import { observe, when } from 'mobx';
import { isSignedIn } from './isSignedIn';
import { NavigationService } from './navigation/navigationService';
import { loginStore } from './stores/loginStore';
import { isUnlocked } from './stores/statusUserStore';

let visit = 0;
observe(loginStore, 'telephone', () => {
  visit += 1;
});

/**
 * Remembers who is here now, a borrower or a guest. Ask the given question when an answer has come: what was begun
 * for one person, or before he signed in anew, is nobody else's.
 */
export function rememberVisit(): () => boolean {
  const began = visit;
  return () => visit === began;
}

/** The PIN stands between somebody and his account, whichever screen is open. */
export const isLocked = () => isSignedIn() && !isUnlocked();

type Tell = (say: () => void) => void;

export interface Moment {
  isSameVisit: () => boolean;
  /** The app was locked since: what was begun then lies behind the PIN. */
  isCovered: () => boolean;
  /** Another page lies on top since. */
  isElsewhere: () => boolean;
  /** Tells what came of it: at once, or after the PIN; never to anybody else. */
  tell: Tell;
  /** The same for what concerns the page alone: over another one nobody hears of it. */
  tellHere: Tell;
}

const pageOnTop = () => NavigationService.getScenewithIndex(0)?.key;

/** Remembers, for something that begins now, who is here and what he sees. */
export function rememberMoment(): Moment {
  const isSameVisit = rememberVisit();
  const wasLocked = isLocked();
  const page = pageOnTop();
  const isCovered = () => !wasLocked && isSameVisit() && isLocked();
  const isElsewhere = () => pageOnTop() !== page;
  const tell: Tell = say => {
    if (isCovered()) void when(() => !isLocked()).then(() => isSameVisit() && say());
    else if (isSameVisit()) say();
  };
  return { isSameVisit, isCovered, isElsewhere, tell, tellHere: say => tell(() => !isElsewhere() && say()) };
}
