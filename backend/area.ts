import type { Account } from './accounts';
import { type Reply, sessionEnded } from './reply';
import type { World } from './world';

export interface Call {
  /** The whole body, for services without envelope. */
  body: Record<string, unknown>;
  /** The plain fields of the request. */
  request: Record<string, unknown>;
  /** The enciphered fields, opened; empty when the request had none. */
  data: Record<string, unknown>;
  /** Whoever the running session belongs to. */
  account?: Account;
  /** What the request token names, once it has been checked. */
  identity?: { sub: string; iss: string };
  /** The push token in the "auth" header of a device on which nobody is signed in. */
  pushToken?: string;
  /** This back end as the caller reaches it, without a slash at the end. */
  address: string;
  world: World;
}

export type Handler = (call: Call) => Reply;

/** Handlers by endpoint path. */
export type Area = Record<string, Handler>;

/** A handler that only a running session reaches. */
export const signedIn =
  (handler: (call: Call & { account: Account }) => Reply): Handler =>
  call =>
    call.account ? handler({ ...call, account: call.account }) : sessionEnded();
