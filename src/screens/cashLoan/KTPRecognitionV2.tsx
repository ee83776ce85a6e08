/*
 * Hands the shared card scanner its three ways out: a read card is kept as the `ktp` photo and its
 * result goes on to the OCR page, an unreadable one leads to the camera under a warning, and
 * `byHand` opens the photo preview.
 */
import { Images } from '../../components/theme/images';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { toggleIconAlert } from '../../core/overlays/toggleIconAlert';
import { photoOf } from '../../features/capture/Photo';
import { registrationPhotosUploadStore } from '../../features/capture/registrationPhotosUploadStore';
import { type KtpScanResult, TextRecognition } from '../../features/idCard/TextRecognition';
import { t } from '../../i18n/t';

/** Reads the ID card of the cash loan, which sends the photo later, with its first form. */
export function KTPRecognitionV2() {
  async function review(result: KtpScanResult) {
    // Awaited before the move, so the next page opens with the photo already taken; if `take`
    // rejects, no page opens.
    await photoOf(registrationPhotosUploadStore.ktp).take(result.cameraData);
    RouterDirector('BORROWER_DATA_PERSONAL_KTP_OCR_V2', { codeName: 'KASVIRO_FORM', action: result });
  }

  const showPhoto = () => RouterDirector('CAMERAV2_PREVIEW', { data: { fromWhere: 'DATA_PERSONAL' } });

  function photograph() {
    toggleIconAlert(true, Images.IcoWarning, t('LABEL_PHOTO_OCR_FAILED_TITLE'), t('LABEL_PHOTO_OCR_FAILED'));
    RouterDirector('CAMERAV2', { data: { fromWhere: 'DATA_PERSONAL', isFromFailedOCR: true } });
  }
  return (
    <TextRecognition title="LABEL_GLOBAL_PHOTO_EKTP" onRead={review} onUnreadable={photograph} byHand={showPhoto} />
  );
}
