import type { ServerId } from '../../core/received';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { isSuccess } from '../../network/answer';
import { postAPI } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asRecords, asText } from '../../network/readAnswer';

const PRODUCTS = { PREPAID_RESELLER_FORM: 'PedagangPulsa', KASVIRO_FORM: 'Holvira' } as const;

/** Keeps the server's codes of the two built-in products. */
export async function populateProductCode(): Promise<void> {
  const answer = await postAPI(Endpoints.BORROWER_POPULATE_PRODUCT_CODE_V1);
  if (!isSuccess(answer)) return;
  for (const { codeName, loanProductId, name, productCode } of asRecords(answer.callback.product)) {
    const product = PRODUCTS[codeName as keyof typeof PRODUCTS];
    if (!product) continue;
    borrowerGlobalStore[`codeName${product}`] = asText(codeName);
    borrowerGlobalStore[`loanProductId${product}`] = loanProductId as ServerId;
    borrowerGlobalStore[`name${product}`] = asText(name);
    borrowerGlobalStore[`productCode${product}`] = asText(productCode);
  }
}
