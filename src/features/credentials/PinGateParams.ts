/** What a screen that asks for the PIN gets from its caller. */
export type PinGateParams = {
  /** Handed back to `action`. */
  data?: unknown;
  /** What the PIN approves, in a line. */
  approves?: string;
  /** Runs when the server accepted the PIN. A promise says when the borrower knows what came of it. */
  action?: (data: unknown, pin: string) => unknown;
  /** Runs when the server blocked the PIN. */
  blockAction?: () => void;
  /** Shows no way back. */
  removeBack?: boolean;
};
