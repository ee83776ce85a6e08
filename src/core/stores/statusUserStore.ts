import { createPersonalStore } from '../createStore';

/** Flags of the one-device check. */
export const statusUserStore = createPersonalStore(() => ({
  checkingSingleLogin: false,
  singleLoginShowAlert: false,
  checkingActiveFinish: false,
  haveUseTimeout: false,
  wasOnPin: false,
  /** The borrower has asked for another screen, which the server has yet to allow. */
  moveWaits: false,
}));
