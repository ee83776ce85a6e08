import { createPersonalStore } from '../createStore';
import type { Received } from '../received';

type TimerHandle = ReturnType<typeof setTimeout>;

/** The signed-in account and its server session. `telephone` null means that nobody is signed in. */
export const loginStore = createPersonalStore(() => ({
  /** Enciphered with the device key. */
  password: null as string | null,
  availableCash: null as Received,
  prepaidReseller: null as Received,
  flag: null as Received,
  telephone: null as string | null,
  bankName: null as string | null,
  type: null as Received,
  accountNumber: null as string | null,
  responseStatus: null as string | null,
  isValidEmail: null as Received,
  codeBank: null as Received,
  name: null as string | null,
  idCardNumber: null as string | null,
  /** "B" is a borrower. */
  userType: null as string | null,
  responseMessage: null as string | null,
  virtualAccount: null as string | null,
  email: null as string | null,
  session: null as string | null,
  sessionTimeOut: null as TimerHandle | null,
  idleTimeOut: null as TimerHandle | null,
  sessionTimeInMilliseconds: 0,
  idleTimeInMilliseconds: null as number | null,
  /** The PIN lock is up, or must come before the home goes on. */
  onIdle: false,
  lastLoginDate: 0,
  /** true once a PIN of this account was accepted on this phone. */
  hasPin: null as Received,
  /** The end of the session has been handled, or none has been opened since the start. */
  inSessionEnd: true,
  isLogOut: undefined as boolean | undefined,
  /** The server knows this phone as the account's, and sends its messages here. */
  isBound: false,
}));
