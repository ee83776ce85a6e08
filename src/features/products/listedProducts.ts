import type { ProductKey } from '../../core/productInProgress';
import type { ServerId } from '../../core/received';
import { createLoanNavigatorStore, type ProductMenuItem } from '../../core/stores/createLoanNavigatorStore';
import { isLoan } from './catalogue';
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

/** The ids of all loans; some come twice. */
export const loanIds = (): ServerId[] =>
  listedProducts()
    .filter(({ codeName }) => isLoan(codeName))
    .map(item => productKey(item).id);

export const menuItemOf = (codeName: string): ProductMenuItem =>
  listedProducts().findLast(item => item.codeName === codeName) ?? { codeName, name: '', description: '' };
