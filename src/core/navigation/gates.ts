type Action = () => void;

/** What must be asked before a move or a submit. The session feature hands the real ones in at start. */
export type Gates = {
  /** Runs the action, or locks the app when the session's time is over (`force`: the server said so). */
  checkOfflineSession: (action: Action, force?: boolean) => void;
  /** Asks the server whether this device still holds the account, then runs the action. */
  singleLogin: (action?: Action, delay?: number, showLoading?: boolean) => void;
  /** Shows the PIN lock, or the sign-in choice when nobody is signed in. */
  lock: Action;
};

export const gates: Gates = {
  checkOfflineSession: action => action(),
  singleLogin: action => action?.(),
  lock: () => {},
};

export function setGates(real: Gates): void {
  Object.assign(gates, real);
}
