import { RouterDirector } from '../../core/navigation/RouterDirector';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import { photoOf } from '../capture/Photo';
import { photos } from '../capture/photos';
import { cashLoanPersonal } from '../registration';
import { mayReadCard } from './beginPersonalData';

/**
 * Opens the first step of the cash loan: loads its data, then shows the ID card's photo, or has it read or taken. False
 * when it can't; the borrower has been told why.
 */
export async function beginCashLoan(): Promise<boolean> {
  const reads = await mayReadCard(cashLoanPersonal, 'KASVIRO_FORM');
  if (reads === undefined) return false;
  const data = { fromWhere: 'DATA_PERSONAL' } as const;
  const photo = photoOf(photos.ktp);
  await photo.open().catch(() => {});
  // It may still wait on the phone for the form to be saved.
  if (photo.address || hasPhotoId(photos.ktp.id.value)) RouterDirector('CAMERAV2_PREVIEW', { data });
  else if (reads) RouterDirector('KTP_RECOGNITION_V2');
  else RouterDirector('CAMERAV2', { data });
  return true;
}
