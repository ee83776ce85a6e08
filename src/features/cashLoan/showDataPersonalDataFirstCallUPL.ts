import { RouterDirector } from '../../core/navigation/RouterDirector';
import { whilePhoneWorks } from '../../core/overlays/whileLoading';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import { netcoreTrackStatus } from '../../network/analytics/netcoreEvents';
import { pictureSize } from '../../platform/camera/picture';
import { photoOf } from '../capture/Photo';
import { registrationPhotosUploadStore } from '../capture/registrationPhotosUploadStore';
import { mayReadCard } from '../idCard/beginPersonalData';
import { readKtp } from '../idCard/readKtp';
import { cashLoanPersonal } from './personal';

const readAt = async (uri: string) => readKtp({ uri, ...(await pictureSize(uri)) });

/**
 * Opens the first step of the cash loan: loads its data, then shows the ID card's photo, or has it read or taken. False
 * when it can't; the borrower has been told why.
 */
export async function showDataPersonalDataFirstCallUPL(): Promise<boolean> {
  const load = () => cashLoanPersonal.load(() => netcoreTrackStatus('on personal data', 'SUCCESS'));
  const reads = await mayReadCard({ load }, 'KASVIRO_FORM');
  if (reads !== undefined) await routerDataPersonalPhotoUPL(reads);
  return reads !== undefined;
}

async function routerDataPersonalPhotoUPL(reads: boolean): Promise<void> {
  const data = { fromWhere: 'DATA_PERSONAL' } as const;
  const photo = photoOf(registrationPhotosUploadStore.ktp);
  await photo.open().catch(() => {});
  const { address } = photo;
  const isUnread = reads && !cashLoanPersonal.draft.ktp;
  // Left before the values were confirmed: nobody has to take the card out again, nor to type them.
  const action =
    isUnread && address ? await whilePhoneWorks(readAt(address), 'loading_card').catch(() => undefined) : undefined;
  // One that was sent for another product is still to be read.
  const isKnown = cashLoanPersonal.isStored('idFotoKtp') || !isUnread;
  if (action) RouterDirector('BORROWER_DATA_PERSONAL_KTP_OCR_V2', { codeName: 'KASVIRO_FORM', action });
  // It may still wait on the phone for the form to be saved.
  else if (address || (isKnown && hasPhotoId(registrationPhotosUploadStore.ktp.id.value)))
    RouterDirector('CAMERAV2_PREVIEW', { data });
  else if (reads) RouterDirector('KTP_RECOGNITION_V2');
  else RouterDirector('CAMERAV2', { data });
}
