import { type Account, demoAccounts } from './accounts';
import type { PushDelivery } from './pushes';

export interface Effect {
  /** What was done: "loanFiled", "pinChanged" … */
  kind: string;
  telephone?: string;
  [detail: string]: unknown;
}

interface OutboxEntry {
  kind: 'sms' | 'email' | 'log' | 'analytics';
  to?: string;
  text: string;
  /** The one-time code or the link that the message carries. */
  code?: string;
  link?: string;
  [detail: string]: unknown;
}

export interface WorldSettings {
  sessionSeconds: number;
  idleSeconds: number;
  otpValidSeconds: number;
  otpLockSeconds: number;
  /** How long an application waits before it is approved. */
  decisionSeconds: number;
  /** Answers say no more than the real server promises. */
  loose: boolean;
}

export const usualSettings: WorldSettings = {
  sessionSeconds: 900,
  idleSeconds: 300,
  otpValidSeconds: 300,
  otpLockSeconds: 300,
  decisionSeconds: 60,
  loose: false,
};

/** All that the back end remembers. A reset makes a new one. */
export interface World {
  settings: WorldSettings;
  accounts: Account[];
  /** What happened to money, papers and credentials: tests count these, not requests. */
  effects: Effect[];
  outbox: (OutboxEntry & { at: string })[];
  send(entry: OutboxEntry): void;
  /** Sends a push message to the running browser apps. */
  push(delivery: PushDelivery): void;
  accountOf(telephone: unknown): Account | undefined;
}

export function createWorld(push: World['push'], settings: Partial<WorldSettings> = {}): World {
  const world: World = {
    settings: { ...usualSettings, ...settings },
    accounts: demoAccounts(),
    effects: [],
    outbox: [],
    send: entry => void world.outbox.push({ ...entry, at: new Date().toISOString() }),
    push,
    accountOf: telephone => world.accounts.find(account => account.telephone === telephone),
  };
  return world;
}

/**
 * State of one area, made at its first use: `const threads = stateOf((account: Account) => …)`, then `threads(account)`.
 * It belongs to a world or to an account, and so ends with a reset.
 */
export function stateOf<Owner extends object, State>(create: (owner: Owner) => State): (owner: Owner) => State {
  const states = new WeakMap<Owner, State>();
  return owner => {
    const known = states.get(owner);
    if (known !== undefined) return known;
    const state = create(owner);
    states.set(owner, state);
    return state;
  };
}
