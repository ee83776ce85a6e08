import { onForget } from './personalData';
import type { ServerId } from './received';
import { borrowerGlobalStore } from './stores/borrowerGlobalStore';

/**
 * What a product's requests name it by. Other teams say `codeNameBorrower` or `borrowerLoanProductCode`, and
 * `borrowerLoanProductId`.
 */
export interface ProductKey {
  /** The code of the product's flow. */
  codeName: string;
  id: ServerId;
}

let begun: ProductKey | undefined;
onForget(() => {
  begun = undefined;
});

/**
 * The product that the borrower is busy with, for everything that is asked, filled in or filed. At home, where none is
 * begun, the cash loan: the home is about it.
 */
export const productInProgress = (): ProductKey =>
  begun ?? { codeName: 'KASVIRO_FORM', id: borrowerGlobalStore.loanProductIdHolvira };

/** Call it when a product's first screen opens. What is loaded never changes the product in progress. */
export function beginProduct(product: ProductKey): void {
  begun = product;
}

/** A fresh stack of screens belongs to no product. */
export function leaveProduct(): void {
  begun = undefined;
}

/** For a screen that is left: gives what brings its product back with it, whichever was begun above it. */
export function keepProduct(): () => void {
  const kept = begun;
  return () => {
    begun = kept;
  };
}
