import { keep, read } from '../../core/storage';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';

/*
 * How far the borrower has come with the cash loan, as far as this phone has seen it. What the home asks for doesn't
 * tell; the server's answer to a tap decides.
 */

export async function restoreProgress(): Promise<void> {
  const [tried, begun, filed] = await Promise.all([read('firstOpenUPL'), read('begunUPL'), read('handedInUPL')]);
  onBoardingBorrowerStore.firstOpen = !tried;
  if (begun) onBoardingBorrowerStore.begun = true;
  if (filed) onBoardingBorrowerStore.handedIn = true;
}

/** He has gone through the simulation. */
export async function triedOut(): Promise<void> {
  onBoardingBorrowerStore.firstOpen = false;
  await keep('firstOpenUPL', 'notFirst');
}

/** The server has some of his data. Until then it leads him through the simulation each time. */
export function hasBegun(): void {
  if (onBoardingBorrowerStore.begun) return;
  onBoardingBorrowerStore.begun = true;
  void keep('begunUPL', 'yes');
}

/** The server has his data: a loan is in process, or may be chosen. */
export function handedIn(): void {
  if (onBoardingBorrowerStore.handedIn) return;
  onBoardingBorrowerStore.handedIn = true;
  void keep('handedInUPL', 'yes');
}

/** Of the three steps to a loan, how many are done. */
export function stepsDone(): 0 | 1 | 2 {
  if (onBoardingBorrowerStore.handedIn) return 2;
  return onBoardingBorrowerStore.begun && !onBoardingBorrowerStore.firstOpen ? 1 : 0;
}
