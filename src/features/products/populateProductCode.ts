/*
 * Copies the server's codes for two known products into borrowerGlobalStore. One request is sent
 * without its outcome being reported, the other hands its answer back. Both pass their product
 * list to the same function, so whichever succeeds last wins.
 */
import type { ServerId } from '../../core/received';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { type Answer, isSuccess } from '../../network/answer';
import { postAPIBackground, postAPIEncryptBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asRecords, asText, recordOf, unlessMissing } from '../../network/readAnswer';

/**
 * Each value ends the names of four store fields: an entry with KASVIRO_FORM fills
 * codeNameHolvira, loanProductIdHolvira, nameHolvira and productCodeHolvira.
 */
const PRODUCTS = { PREPAID_RESELLER_FORM: 'PedagangPulsa', KASVIRO_FORM: 'Holvira' } as const;

/** Keeps the server's codes of the two built-in products. */
function keep(products: unknown): void {
  for (const { codeName, loanProductId, name, productCode } of asRecords(products)) {
    const product = PRODUCTS[codeName as keyof typeof PRODUCTS];
    // The cast above checks nothing at run time; a code outside the table gives undefined and is
    // passed over.
    if (!product) continue;
    borrowerGlobalStore[`codeName${product}`] = asText(codeName);
    borrowerGlobalStore[`loanProductId${product}`] = loanProductId as ServerId;
    borrowerGlobalStore[`name${product}`] = asText(name);
    borrowerGlobalStore[`productCode${product}`] = asText(productCode);
  }
}

/** Loads them at the app's start, for which nobody waits. */
export async function populateProductCode(): Promise<void> {
  const answer = await postAPIBackground(Endpoints.BORROWER_POPULATE_PRODUCT_CODE_V1);
  if (isSuccess(answer)) keep(answer.callback.product);
}

/** Loads those of the signed-in borrower. */
export async function populateOwnProductCode(): Promise<Answer> {
  const answer = await postAPIEncryptBackground(Endpoints.BORROWER_POPULATE_PRODUCT_CODE, {
    reads: unlessMissing(recordOf({ product: asRecords })),
  });
  // After a failure the codes kept before stay, and the caller still gets the answer.
  if (isSuccess(answer)) keep(answer.value.product);
  return answer;
}
