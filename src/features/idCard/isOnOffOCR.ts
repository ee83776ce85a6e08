import { whileLoading } from '../../core/overlays/whileLoading';
import { accepted } from '../../network/accepted';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import type { ProductCode } from '../products/catalogue';

/**
 * Whether the server lets a product read the ID card, or only photograph it. Ask once and go by the answer;
 * without one the borrower has been told why, and nothing opens.
 */
export async function isOnOffOCR(codeName: ProductCode): Promise<boolean | undefined> {
  const answer = accepted(await whileLoading(postAPIEncryptV2(Endpoints.ON_OFF_OCR, { data: { codeName } })));
  return answer && answer.callback.isaccocrsetup === true;
}
