import { createPersonalStore } from '../createStore';
import type { ServerId } from '../received';

/** A row of the product menu, the same for guests and for signed-in borrowers. */
export interface ProductMenuItem {
  /** The code of the product's flow. */
  codeName: string;
  name: string;
  description: string;
  /** Link of the picture; the two built-in products have none and show one of the app's own. */
  icon?: string;
  loanProductId?: ServerId;
  productCode?: string | null;
  isMaintenance?: boolean;
  /** Shown instead of opening a product under maintenance. */
  maintenanceReason?: string;
}

export const createLoanNavigatorStore = createPersonalStore(() => ({
  /** The product menu's rows: what the server offers, then the two built-in ones. null until a home has loaded them. */
  listMenuKelvoraWithProvider: null as ProductMenuItem[] | null,
  /** What the server offers, with the ids of the pictures. */
  listMenuFromCallback: { product: [] as ProductMenuItem[] },
}));
