import { loginStore } from '../stores/loginStore';
import { type Answered, gates } from './gates';
import { rememberTurn } from './turn';

interface Check {
  isHeld: Answered;
  /** Whether nobody has asked for another screen since. */
  isNewest: () => boolean;
  answeredAt?: number;
}

/** How long a check serves, in milliseconds. Whoever reads a dialog for longer is checked anew. */
const HOLDS = 5000;

let ahead: Check | undefined;

const holds = (check?: Check): check is Check =>
  check?.isNewest() === true && (check.answeredAt === undefined || Math.abs(Date.now() - check.answeredAt) < HOLDS);

/**
 * Every move asks the server first whether this device still holds the account. Call this beside another request that
 * the next screen needs: both then go out together, and the move takes this answer instead of asking again.
 */
export function checkAhead(): Answered {
  // Without a session the server wouldn't say. The move asks by itself.
  if (loginStore.session === null) return true;
  if (!holds(ahead)) {
    const check: Check = { isHeld: gates.isHeldHere(), isNewest: rememberTurn() };
    void Promise.resolve(check.isHeld).then(() => {
      check.answeredAt = Date.now();
    });
    ahead = check;
  }
  return ahead.isHeld;
}

/** The check of a move, to be taken before its turn: the one that was asked ahead for it, or one of its own. */
export function takeCheck(): Answered {
  const check = ahead;
  ahead = undefined;
  return holds(check) ? check.isHeld : gates.isHeldHere();
}
