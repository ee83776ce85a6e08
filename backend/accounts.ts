/** The states in which an account can start. Areas read `account.state` when they make their part of it. */
export const scenarios = {
  new: 'just signed up, no data given yet',
  noPin: 'signed up, has not created a PIN',
  offer: 'registered, may take a cash loan',
  billDue: 'has a bill due in five days',
  overdue: 'has a bill that is nine days late',
  inProcess: 'waits for the decision on a cash loan',
  upgradeOffer: 'registered, is offered a higher limit',
  nothing: 'registered, no balance, no messages, no offer',
  blocked: 'PIN blocked after too many wrong entries',
  manyMessages: 'registered, has 2,000 conversations',
  lender: 'is a lender: this app turns it away',
  halfway: 'has given half of the data; the personal ones are locked, with a blood type that no list holds any more',
  complete: 'has given all data, nothing is filed yet',
  borrower: 'has a limit for every product, three running loans and five pages of earlier ones',
  buyer: 'has money in the wallet and 19 favourites for purchases',
} as const;

export type Scenario = keyof typeof scenarios;

/**
 * Object.hasOwn looks at own keys alone, so inherited names such as "toString" are turned down;
 * the `in` operator would let them through. The typeof test comes first because the name may be of
 * any type.
 */
export const isScenario = (name: unknown): name is Scenario =>
  typeof name === 'string' && Object.hasOwn(scenarios, name);

/**
 * Handlers change these objects in place: sign-in replaces `device`, and the credential handlers
 * overwrite `pin`, `password` and `email`. A copy would miss such changes.
 */
export interface Account {
  telephone: string;
  password: string;
  /** "" until it is created. */
  pin: string;
  name: string;
  email: string;
  emailVerified: boolean;
  state: Scenario;
  userType: 'B' | 'L';
  /** 1 means that there is no photo. */
  photoId: number;
  /** The phone that holds the account. Another sign-in takes it over. */
  device?: { token: string; udid: string; bound: boolean };
  wrongPins: number;
  wrongPasswords: number;
}

/**
 * What a caller may choose for a new account. The remaining fields of Account follow from `state`
 * or start at fixed values in createAccount.
 */
export interface NewAccount {
  telephone: string;
  password: string;
  pin: string;
  name: string;
  state: Scenario;
  email?: string;
}

/**
 * A "blocked" account starts with exactly this count of wrong entries, so changing the number
 * moves that state along with it.
 */
export const MOST_WRONG_PINS = 3;
export const MOST_WRONG_PASSWORDS = 5;

export function createAccount({ telephone, password, pin, name, state, email }: NewAccount): Account {
  return {
    telephone,
    password,
    pin: state === 'noPin' ? '' : pin,
    name,
    email: email ?? `${name.toLowerCase().replace(/[^a-z]+/g, '.')}@contoh.id`,
    emailVerified: state !== 'new',
    state,
    userType: state === 'lender' ? 'L' : 'B',
    photoId: 1,
    wrongPins: state === 'blocked' ? MOST_WRONG_PINS : 0,
    wrongPasswords: 0,
  };
}

/**
 * The Record type makes the compiler ask for a name whenever a state is added. The names have to
 * differ, because the demo accounts get their email addresses from them.
 */
const names: Record<Scenario, string> = {
  new: 'Ayu Lestari',
  noPin: 'Bagus Wirawan',
  offer: 'Citra Maharani',
  billDue: 'Dewi Anggraini',
  overdue: 'Eko Prasetyo',
  inProcess: 'Fitri Handayani',
  upgradeOffer: 'Gilang Ramadhan',
  nothing: 'Hana Pertiwi',
  blocked: 'Indra Kusuma',
  manyMessages: 'Joko Santoso',
  lender: 'Kartika Sari',
  halfway: 'Lukman Hakim',
  complete: 'Maya Puspita',
  borrower: 'Nanda Saputra',
  buyer: 'Olivia Wulandari',
};

/** One account for each state, with numbers that end in 01, 02 … */
export const demoAccounts = (): Account[] =>
  (Object.keys(scenarios) as Scenario[]).map((state, index) =>
    createAccount({
      telephone: `0812000000${String(index + 1).padStart(2, '0')}`,
      password: 'Kelvora123',
      pin: '123456',
      name: names[state],
      state,
    }),
  );

/** The list that `GET accounts` and the start show. */
export const describeAccount = ({ telephone, password, pin, name, state }: Account) => ({
  telephone,
  password,
  pin,
  name,
  about: `${state}: ${scenarios[state]}`,
});
