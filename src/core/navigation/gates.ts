type Action = () => void;

/** What must be asked before a move or a submit. The session feature hands the real ones in at start. */
export type Gates = {
  /** Runs the action, or locks the app when the session's time is over (`force`: the server said so). */
  checkOfflineSession: (action: Action, force?: boolean) => void;
  /** Asks the server whether this device still holds the account, then runs the action. */
  singleLogin: (action?: Action, delay?: number, showLoading?: boolean) => void;
  /** Shows the PIN lock, or the sign-in choice when nobody is signed in. */
  lock: Action;
  /** Opens a server session; false when there is none, which the borrower has been told. */
  renewSession: () => Promise<boolean>;
  /** Asks for a new sign-in, as the password that this phone keeps doesn't count any more. */
  signInAgain: Action;
};

export const gates: Gates = {
  checkOfflineSession: action => action(),
  singleLogin: action => action?.(),
  lock: () => {},
  renewSession: async () => true,
  signInAgain: () => {},
};

export function setGates(real: Partial<Gates>): void {
  Object.assign(gates, real);
}
