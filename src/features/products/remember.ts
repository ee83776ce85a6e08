import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import type { ProductMenuItem } from '../../core/stores/createLoanNavigatorStore';

/** Makes it the product in progress, which the later screens read. Nothing of the last one stays. */
export function remember({ codeName, loanProductId, productCode, providerId }: ProductMenuItem): void {
  Object.assign(borrowerGlobalStore, {
    borrowerLoanProductId: loanProductId ?? null,
    borrowerLoanProductCode: productCode ?? null,
    codeNameBorrower: codeName,
    providerIdAgriculture: providerId ?? 0,
    // The photo step knows the collateral loan by it.
    productCodeOmbrevix: codeName === 'OMBREVIX_FORM' ? (productCode ?? '') : '',
  } satisfies Partial<typeof borrowerGlobalStore>);
}
