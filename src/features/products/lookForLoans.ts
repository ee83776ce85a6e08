import { beginProduct, leaveProduct } from '../../core/productInProgress';
import { doubtAbout } from '../standing/doubts';
import { keyOf, listedProducts } from './listed';

/**
 * The list of loans holds those of one product: of the cash loan, unless the borrower has yet to see whether another
 * one was filed.
 */
export async function lookForLoans(): Promise<void> {
  leaveProduct();
  for (const product of listedProducts().map(keyOf)) {
    if ((await doubtAbout('loan', product.id)) !== 'open') continue;
    beginProduct(product);
    return;
  }
}
