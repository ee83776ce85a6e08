/** What a screen that asks for the PIN gets from its caller. */
export type PinGateParams = {
  /** Handed back to `action`. */
  data?: unknown;
  /** What the PIN approves, in a line. */
  approves?: string;
  /** Runs when the server accepted the PIN. */
  action?: (data: unknown, pin: string) => void;
  /** Runs when the server blocked the PIN. */
  blockAction?: () => void;
  /** Shows no way back. */
  removeBack?: boolean;
};
