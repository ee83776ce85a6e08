import { borrowerGlobalStore } from './stores/borrowerGlobalStore';

/**
 * The product that the borrower has begun: only the start of another one and the way home change it. At home, where
 * none is, the cash loan, which the home is about.
 */
export function productInProgress() {
  const begun = borrowerGlobalStore;
  if (begun.codeNameBorrower === null && begun.borrowerLoanProductId === null) {
    return { codeName: 'KASVIRO_FORM', id: begun.loanProductIdHolvira, providerId: 0 };
  }
  return {
    codeName: begun.codeNameBorrower,
    id: begun.borrowerLoanProductId,
    providerId: begun.providerIdAgriculture,
  };
}
