import type { Account } from './accounts';
import type { Product } from './products';
import { stateOf } from './world';

/** How far somebody has come with a product. */
export type Standing = 'first' | 'registering' | 'approved' | 'waiting' | 'review';

/** A standing that changes into "approved" by itself has the time at which it does. */
const standingsOf = stateOf((_account: Account) => new Map<string, { standing: Standing; approvedAt?: number }>());

const atFirst = ({ state }: Account, codeName: string): Standing => {
  if (state === 'new' || state === 'noPin') return 'first';
  if (state === 'halfway' || state === 'complete') return 'registering';
  if (codeName !== 'KASVIRO_FORM') return 'approved';
  return state === 'inProcess' ? 'waiting' : state === 'overdue' ? 'review' : 'approved';
};

export function standingOf(account: Account, { codeName }: Product): Standing {
  const known = standingsOf(account).get(codeName);
  if (!known) return atFirst(account, codeName);
  return known.approvedAt !== undefined && known.approvedAt <= Date.now() ? 'approved' : known.standing;
}

/** A registration that was begun, handed in or decided calls this. */
export const setStanding = (account: Account, { codeName }: Product, standing: Standing, approvedAt?: number) =>
  void standingsOf(account).set(codeName, { standing, approvedAt });
