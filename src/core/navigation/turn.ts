import { createStore } from '../createStore';

let turn = 0;
const mark = createStore(() => ({ isShown: false }));

/** Whether the borrower has asked for another screen, which the server has yet to allow. */
export const moveWaits = () => mark.isShown;

/** Call it for a move that waits for the server. The next turn ends it. */
export function showWaiting(): void {
  mark.isShown = true;
}

/**
 * Call it before you ask the server what a move needs. The function that it gives tells, once the answer is there,
 * whether the borrower still waits for this move: false when he has asked for another screen or gone back meanwhile.
 */
export function rememberTurn(): () => boolean {
  const began = turn;
  return () => turn === began;
}

/** Begins a move or a step back, so that an older one that still waits is dropped. Gives what `rememberTurn` gives. */
export function takeTurn(): () => boolean {
  turn += 1;
  mark.isShown = false;
  return rememberTurn();
}
