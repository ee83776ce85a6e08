import { checkAhead } from '../../core/navigation/deviceCheck';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { whileLoading } from '../../core/overlays/whileLoading';
import { PermissionCameraLocationExt } from '../../core/permissions';
import type { KtpRecord } from '../../core/stores/emptyKtpRecord';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import { photoOf } from '../capture/Photo';
import { type ProductCode, productOf } from '../products/catalogue';
import type { Section } from '../registration';
import { isOnOffOCR } from './isOnOffOCR';
import { isCardKept } from './ktpCache';

/**
 * Loads the personal data and asks whether the app may read the ID card for them. Nothing when it can't go on; the
 * borrower has been told why.
 */
export async function mayReadCard(section: Pick<Section<KtpRecord>, 'load'>, codeName: ProductCode) {
  checkAhead();
  const isLoaded = (await whileLoading(section.load(), 'kit_loading_data')) === true;
  if (!isLoaded || !(await PermissionCameraLocationExt())) return undefined;
  return isOnOffOCR(codeName);
}

/** Of a card that couldn't be read: it may still be on its way, wait for another try, or for what is typed beside it. */
async function hasPlainPhoto({ photo: slot, edited }: Section<KtpRecord>): Promise<boolean> {
  if (!slot || (await isCardKept())) return false;
  const photo = photoOf(slot);
  if (photo.state === 'none') await photo.open().catch(() => {});
  return photo.address !== '' || (Boolean(edited.get('ktp')) && hasPhotoId(slot.id.value));
}

/** Opens the personal data of a product: loads them, then has the ID card read, or photographed, or shown. */
export async function beginPersonalData(section: Section<KtpRecord>, codeName: ProductCode) {
  const photoOnly = productOf(codeName)?.idCard?.photoOnly;
  if (!photoOnly) return;
  const reads = await mayReadCard(section, codeName);
  if (reads === undefined) return;
  // Any other photo that only waits on the phone comes from the review, which then opens again, or from another product.
  if (!reads || section.isStored('idFotoKtp') || (await hasPlainPhoto(section))) RouterDirector(photoOnly);
  else RouterDirector('BORROWER_DATA_PERSONAL_KTP_OCR', { codeName, take: section.take });
}
