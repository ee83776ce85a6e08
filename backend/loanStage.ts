import type { Account } from './accounts';
import type { Product } from './products';
import { stateOf } from './world';

/** How far somebody has come with a product. */
export type LoanStage = 'first' | 'registering' | 'approved' | 'waiting' | 'review';

/** A stage that changes into "approved" by itself has the time at which it does. */
const stagesOf = stateOf((_account: Account) => new Map<string, { stage: LoanStage; approvedAt?: number }>());

const atFirst = ({ state }: Account, codeName: string): LoanStage => {
  if (state === 'new' || state === 'noPin') return 'first';
  if (state === 'halfway' || state === 'complete') return 'registering';
  if (codeName !== 'KASVIRO_FORM') return 'approved';
  return state === 'inProcess' ? 'waiting' : state === 'overdue' ? 'review' : 'approved';
};

export function stageOf(account: Account, { codeName }: Product): LoanStage {
  const known = stagesOf(account).get(codeName);
  if (!known) return atFirst(account, codeName);
  return known.approvedAt !== undefined && known.approvedAt <= Date.now() ? 'approved' : known.stage;
}

/** A registration that was begun, handed in or decided calls this. */
export const setStage = (account: Account, { codeName }: Product, stage: LoanStage, approvedAt?: number) =>
  void stagesOf(account).set(codeName, { stage, approvedAt });
