/** An answer that may have to come from the server first. */
export type Answered = boolean | Promise<boolean>;

/** What must be asked before a move or a submit. The session feature hands the real ones in at start. */
export type Gates = {
  /** False when the session's time is over; the app has then locked. */
  checkOfflineSession: () => boolean;
  /** The server said that the session is over: locks the app. */
  endSession: () => void;
  /**
   * False when another phone has taken the account over, or whoever asked has left; the borrower has been told. The
   * first check of a run takes seconds: moves don't wait for it, submits do.
   */
  isHeldHere: (before?: 'move' | 'submit') => Answered;
  /** Shows the PIN lock, or the sign-in choice when nobody is signed in. */
  lock: () => void;
  /** Opens a server session; false when there is none, which the borrower has been told. */
  renewSession: () => Promise<boolean>;
  /** Asks for a new sign-in, as the password that this phone keeps doesn't count any more. */
  signInAgain: () => void;
};

export const gates: Gates = {
  checkOfflineSession: () => true,
  endSession: () => {},
  isHeldHere: () => true,
  lock: () => {},
  renewSession: async () => true,
  signInAgain: () => {},
};

export function setGates(real: Partial<Gates>): void {
  Object.assign(gates, real);
}
