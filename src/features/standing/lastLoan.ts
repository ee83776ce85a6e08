import { keepDraft, keptDraft } from '../../core/drafts';
import { type ProductKey, productInProgress } from '../../core/productInProgress';
import { asFilled, asId, recordOf } from '../../network/readAnswer';

const readKey = recordOf<ProductKey>({ codeName: asFilled, id: asId });

/** A loan of the product in progress was filed. */
export const rememberLoan = () => keepDraft('loans', 'last', productInProgress());

/** The product of the loan that this borrower has filed last on this phone. */
export const lastLoanProduct = async () => readKey(await keptDraft('loans', 'last'));
