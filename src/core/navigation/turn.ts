import { statusUserStore } from '../stores/statusUserStore';

let turn = 0;

/** Remembers that nobody asks for another screen from now on; ask the given question when an answer has come. */
export function rememberTurn(): () => boolean {
  const began = turn;
  return () => turn === began;
}

/** Another screen is asked for, or a step back: what waits to move gives way. Tells later whether this is the newest. */
export function takeTurn(): () => boolean {
  turn += 1;
  statusUserStore.moveWaits = false;
  return rememberTurn();
}
