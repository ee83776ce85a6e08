import { beginProduct } from '../../core/productInProgress';
import { doubtAbout } from '../standing/doubts';
import { listedProducts, productKey } from './listedProducts';

/**
 * The list of loans settles the doubt about one of the product in progress. For home, where none is in progress, begins
 * the one whose loan is in doubt. One that he has looked for in vain may be there by now.
 */
export async function lookForLoans(): Promise<void> {
  const products = listedProducts().map(productKey);
  const doubts = await Promise.all(products.map(({ id }) => doubtAbout('loan', id)));
  const product = products[doubts.indexOf('open')] ?? products[doubts.indexOf('looked')];
  if (product) beginProduct(product);
}
