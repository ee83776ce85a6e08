import { loginStore } from '../stores/loginStore';
import { gates } from './gates';
import { rememberTurn } from './turn';

type Action = () => void;

interface Check {
  /** Whether nobody has asked for another screen since. */
  isNewest: () => boolean;
  passedAt?: number;
  /** What waits for the answer. */
  waiting: Action[];
}

/** How long a passed check serves, in milliseconds. Whoever reads a dialog for longer is checked anew. */
const HOLDS = 5000;

let ahead: Check | undefined;

const holds = (check?: Check): check is Check =>
  check?.isNewest() === true && (check.passedAt === undefined || Math.abs(Date.now() - check.passedAt) < HOLDS);

const afterwards = (check: Check, action: Action) => {
  if (check.passedAt === undefined) check.waiting.push(action);
  else action();
};

/**
 * Every move asks the server first whether this device still holds the account. Call this beside another request that
 * the next screen needs: both then go out together, and the move takes this answer instead of asking again. Gives a
 * function that runs an action once the answer has come.
 */
export function checkAhead(): (action: Action) => void {
  // Without a session the server wouldn't say.
  if (loginStore.session === null) return action => gates.singleLogin(action, 0, true);
  const check: Check = holds(ahead) ? ahead : { isNewest: rememberTurn(), waiting: [] };
  if (check !== ahead) {
    ahead = check;
    const pass = () => {
      check.passedAt = Date.now();
      for (const action of check.waiting) action();
    };
    gates.singleLogin(pass, 0, true);
  }
  return action => afterwards(check, action);
}

/** The check of a move, to be taken before its turn: the one that was asked ahead for it, or one of its own. */
export function takeCheck(): (action: Action) => void {
  const check = ahead;
  ahead = undefined;
  return holds(check) ? action => afterwards(check, action) : action => gates.singleLogin(action, 0);
}
