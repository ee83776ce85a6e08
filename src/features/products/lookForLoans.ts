import { beginProduct } from '../../core/productInProgress';
import { doubtAbout } from '../standing/doubts';
import { listedProducts, productKey } from './listedProducts';

/**
 * The list of loans settles the doubt about one of the product in progress. For home, where none is in progress, begins
 * the one whose loan is in doubt.
 */
export async function lookForLoans(): Promise<void> {
  for (const product of listedProducts().map(productKey)) {
    if ((await doubtAbout('loan', product.id)) !== 'open') continue;
    beginProduct(product);
    return;
  }
}
