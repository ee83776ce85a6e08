import { createPersonalStore } from '../createStore';
import type { ServerId } from '../received';

/** A row of the product menu: the server's fields, of which these are known. */
export interface ProductMenuItem {
  loanProductId?: ServerId;
  productCode?: string | null;
  codeName?: string | null;
  name?: string | null;
  [field: string]: unknown;
}

export const createLoanNavigatorStore = createPersonalStore(() => ({
  loanNavigatorList: [] as ProductMenuItem[],
  /** null while the signed-in home builds the menu anew. */
  listMenuKelvoraWithProvider: [] as ProductMenuItem[] | null,
  /** The product list as the server answered it. */
  listMenuFromCallback: {} as { product?: ProductMenuItem[]; [field: string]: unknown },
}));
