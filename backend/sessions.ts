import { randomUUID } from 'node:crypto';
import type { Account } from './accounts';
import { stateOf, type World } from './world';

interface Session {
  account: Account;
  ends: number;
}

const sessionsOf = stateOf((_world: World) => new Map<string, Session>());

/** An earlier session of the same phone runs on until its time is up, so that calls under way still get through. */
export function startSession(world: World, account: Account): string {
  const id = randomUUID();
  sessionsOf(world).set(id, { account, ends: Date.now() + world.settings.sessionSeconds * 1000 });
  return id;
}

export function accountOfSession(world: World, id: unknown): Account | undefined {
  const session = sessionsOf(world).get(String(id));
  return session && session.ends > Date.now() ? session.account : undefined;
}

/** After a sign-out, or when another phone takes the account over. */
export function endSessions(world: World, account: Account) {
  const sessions = sessionsOf(world);
  for (const [id, session] of sessions) if (session.account === account) sessions.delete(id);
}
