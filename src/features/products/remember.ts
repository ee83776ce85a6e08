import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import type { ProductMenuItem } from '../../core/stores/createLoanNavigatorStore';

/** Makes it the product in progress, which the later screens read. Nothing of the last one stays. */
export function remember({ codeName, loanProductId, providerId }: ProductMenuItem): void {
  Object.assign(borrowerGlobalStore, {
    codeNameBorrower: codeName,
    borrowerLoanProductId: loanProductId ?? null,
    providerIdAgriculture: providerId ?? 0,
  } satisfies Partial<typeof borrowerGlobalStore>);
}

/** Whoever goes home has left it. */
export function leaveProduct(): void {
  borrowerGlobalStore.codeNameBorrower = null;
  borrowerGlobalStore.borrowerLoanProductId = null;
}
