import type { Product } from '../products';
import { areDocumentsComplete } from './documents';
import type { Filing } from './fields';
import { recordOf } from './records';
import { checklists } from './sections';

type Registration = Filing & { product: Product };

export const describeChecklist = (filing: Registration) =>
  (checklists[filing.product.codeName] ?? []).map(({ needs, ...row }) => ({
    ...row,
    valid: typeof needs === 'string' ? areDocumentsComplete(needs, filing) : recordOf(needs, filing) !== undefined,
  }));

/** What a registration still needs, by name. */
export const missingSections = (filing: Registration): string[] =>
  describeChecklist(filing)
    .filter(({ mandatory, valid }) => mandatory && !valid)
    .map(({ list }) => list);
