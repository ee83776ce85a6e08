import { RouterDirector } from '../../core/navigation/RouterDirector';
import { whileLoading } from '../../core/overlays/whileLoading';
import { PermissionCameraLocationExt } from '../../core/permissions';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import type { ProductCode } from '../products/catalogue';
import type { Section } from '../registration';
import { isOnOffOCR } from './isOnOffOCR';
import { ktpProducts } from './ktpProducts';

/** Opens the personal data of a product: loads them, then has the ID card read, or photographed, or shown. */
export async function beginPersonalData<Draft extends object>(section: Section<Draft>, codeName: ProductCode) {
  const { record, photoOnly } = ktpProducts[codeName] ?? {};
  if (!record || !photoOnly || !(await whileLoading(section.load()))) return;
  if (!(await PermissionCameraLocationExt())) return;
  const reads = await isOnOffOCR(codeName);
  // The borrower has been told why there is no answer.
  if (reads === undefined) return;
  if (!reads || hasPhotoId(record.idFotoKtp)) RouterDirector(photoOnly);
  else if (codeName === 'KASVIRO_FORM') RouterDirector('KTP_RECOGNITION_V2');
  else RouterDirector('BORROWER_DATA_PERSONAL_KTP_OCR', { codeName });
}
