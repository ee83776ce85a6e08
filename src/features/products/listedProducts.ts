import type { ProductKey } from '../../core/productInProgress';
import { createLoanNavigatorStore, type ProductMenuItem } from '../../core/stores/createLoanNavigatorStore';
import { knownLoans } from './knownLoans';

export const productKey = ({ codeName, loanProductId = null }: ProductMenuItem): ProductKey => ({
  codeName,
  id: loanProductId,
});

/** What the app's start has learnt, then the server's list, which counts where it has come. */
export const listedProducts = (): ProductMenuItem[] => [
  ...knownLoans(),
  ...(createLoanNavigatorStore.listMenuKelvoraWithProvider ?? []),
];

export const menuItemOf = (codeName: string): ProductMenuItem =>
  listedProducts().findLast(item => item.codeName === codeName) ?? { codeName, name: '', description: '' };
