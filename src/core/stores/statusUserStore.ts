import { createPersonalStore } from '../createStore';

/** Flags of the one-device check. */
export const statusUserStore = createPersonalStore(() => ({
  checkingSingleLogin: false,
  singleLoginShowAlert: false,
  checkingActiveFinish: false,
  haveUseTimeout: false,
  wasOnPin: false,
  /** An action waits for the answer of a check. */
  moveWaits: false,
}));
