import type { Account } from './accounts';
import { stageOf } from './loanStage';
import { loansOf, statusOf } from './loans';
import { offers } from './offers';
import type { Product } from './products';
import { stateOf } from './world';

const grantedTo = stateOf((_account: Account) => new Map<string, number>());

export const grantLimit = (account: Account, { codeName }: Product, amount: number) =>
  void grantedTo(account).set(codeName, amount);

/** Whether the cash loan's limit may rise, which is offered until it was asked for; and whether a trader has asked. */
export const upgradeOf = stateOf(({ state }: Account) => ({
  isOffered: state === 'upgradeOffer',
  isIncreasing: false,
}));

/** What has been borrowed and not yet paid back. */
export const activeLoanOf = (account: Account, product: Product): number =>
  loansOf(account)
    .filter(loan => loan.product === product && ['waiting', 'active'].includes(statusOf(loan)))
    .reduce((sum, { amount, instalments }) => {
      const unpaid = instalments.filter(({ paidAt }) => paidAt === undefined).length;
      return sum + Math.round((amount * unpaid) / instalments.length);
    }, 0);

/** What may still be borrowed; nothing before a registration was approved. */
export function limitOf(account: Account, product: Product): number | null {
  if (stageOf(account, product) !== 'approved') return null;
  const granted = grantedTo(account).get(product.codeName) ?? offers[product.codeName]?.limit ?? 0;
  return Math.max(0, granted - activeLoanOf(account, product));
}
