import { createPersonalStore } from '../createStore';
import type { Received } from '../received';

type TimerHandle = ReturnType<typeof setTimeout>;

const store = createPersonalStore(() => ({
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
  lastLoginDate: 0,
  /** true once the server said so or accepted one, false once it said that there is none. */
  hasPin: null as Received,
  /** The server knows this phone as the account's, and sends its messages here. */
  isBound: false,
}));

/** What the transitions of `statusUserStore` write. */
type Learnt = Readonly<Pick<typeof store, 'hasPin' | 'isBound'>>;

/** The signed-in account and its server session. `telephone` null means that nobody is signed in. */
export const loginStore: Omit<typeof store, keyof Learnt> & Learnt = store;
