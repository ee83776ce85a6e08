import { checkAhead } from '../../core/navigation/deviceCheck';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { whileLoading } from '../../core/overlays/whileLoading';
import { PermissionCameraLocationExt } from '../../core/permissions';
import { read } from '../../core/storage';
import type { KtpRecord } from '../../core/stores/emptyKtpRecord';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import { asText } from '../../network/readAnswer';
import { type ProductCode, productOf } from '../products/catalogue';
import type { Section } from '../registration';
import { isOnOffOCR } from './isOnOffOCR';

/**
 * Loads the personal data and asks whether the app may read the ID card for them. Nothing when it can't go on; the
 * borrower has been told why.
 */
export async function mayReadCard(section: Pick<Section<KtpRecord>, 'load'>, codeName: ProductCode) {
  checkAhead();
  if (!(await whileLoading(section.load(), 'kit_loading_data')) || !(await PermissionCameraLocationExt()))
    return undefined;
  return isOnOffOCR(codeName);
}

/** Opens the personal data of a product: loads them, then has the ID card read, or photographed, or shown. */
export async function beginPersonalData(section: Section<KtpRecord>, codeName: ProductCode) {
  const photoOnly = productOf(codeName)?.idCard?.photoOnly;
  if (!photoOnly) return;
  const reads = await mayReadCard(section, codeName);
  if (reads === undefined) return;
  const { idFotoKtp } = section.draft;
  // The photo may come from the review alone, which then opens again with the values that were saved there.
  const isReviewed = reads && String(idFotoKtp) === asText(await read('OCRidFotoKtp'));
  if (!reads || (hasPhotoId(idFotoKtp) && !isReviewed)) RouterDirector(photoOnly);
  else RouterDirector('BORROWER_DATA_PERSONAL_KTP_OCR', { codeName, take: section.take });
}
