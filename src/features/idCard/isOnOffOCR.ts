import { whileLoading } from '../../core/overlays/whileLoading';
import { accepted } from '../../network/accepted';
import { isSuccess } from '../../network/answer';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import type { ProductCode } from '../products/catalogue';

/**
 * Whether the server lets a product read the ID card, or only photograph it. A refused question is asked once more;
 * without an answer the borrower has been told why, and nothing opens.
 */
export async function isOnOffOCR(codeName: ProductCode): Promise<boolean | undefined> {
  const ask = () => whileLoading(postAPIEncryptV2(Endpoints.ON_OFF_OCR, { data: { codeName } }));
  const first = await ask();
  const answer = accepted(first.kind === 'answer' && !isSuccess(first) ? await ask() : first);
  return answer && answer.callback.isaccocrsetup === true;
}
