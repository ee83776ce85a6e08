import { beginProduct, type ProductKey } from '../../core/productInProgress';
import { doubtAbout } from '../standing/doubts';
import { lastLoanProduct } from '../standing/lastLoan';
import { listedProducts, productKey } from './listedProducts';

async function inDoubt(): Promise<ProductKey | undefined> {
  for (const product of listedProducts().map(productKey)) {
    if ((await doubtAbout('loan', product.id)) === 'open') return product;
  }
  return undefined;
}

/**
 * The list of loans holds those of one product. For home, where none is in progress, begins the one that the borrower
 * looks for: of a loan that may have been filed, or was filed last.
 */
export async function lookForLoans(): Promise<void> {
  const product = (await inDoubt()) ?? (await lastLoanProduct());
  if (product) beginProduct(product);
}
