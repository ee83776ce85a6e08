import { useEffect, useRef } from 'react';
import { Images } from '../../components/theme/images';
import { showNatively, tell } from '../../core/dialogs';
import { PagePop } from '../../core/navigation/RouterDirector';
import { whileLoading, whilePhoneWorks } from '../../core/overlays/whileLoading';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';
import type { Picture } from '../../platform/abilities';
import { dropPicture } from '../../platform/camera/picture';
import { getReadyToRead } from '../../platform/reading/textRecognition';
import { cutCard } from '../capture/cutCard';
import { GuidedCamera } from '../capture/GuidedCamera';
import { photoOf } from '../capture/Photo';
import { registrationPhotosUploadStore } from '../capture/registrationPhotosUploadStore';
import { tellPhotoFault } from '../capture/tellPhotoFault';
import { type KtpReading, readKtp } from './readKtp';

/** A card that was photographed and read. */
export interface KtpScanResult extends KtpReading {
  /** The card alone. */
  cameraData: Picture;
}

/** Pixels of the whole photo, of which the card is less than a third. */
const FINE_PRINT = 2400;

interface Props {
  title: TextKey;
  onRead: (result: KtpScanResult) => void | Promise<void>;
  /** The borrower doesn't wait for the line. The photo is kept for the page that sends it. */
  byHand: () => void;
  /** The second picture couldn't be read, nor any after it. */
  onUnreadable: () => void;
}

/** Photographs an ID card and reads it. */
export function TextRecognition({ title, onRead, byHand, onUnreadable }: Props) {
  const misses = useRef(0);
  useEffect(() => void getReadyToRead(), []);

  async function read(cameraData: Picture) {
    if (!(await getReadyToRead())) return tellLine(cameraData);
    const reading = await whilePhoneWorks(readKtp(cameraData), 'loading_card').catch(() => undefined);
    if (reading) return onRead({ ...reading, cameraData });
    dropPicture(cameraData);
    misses.current++;
    if (misses.current === 1) tell(t('OCR_IS_NOT_ENOUGH_KTP_DATA'));
    else onUnreadable();
  }

  /** Not the card is at fault: the same photo can be read once the line is better. */
  function tellLine(card: Picture) {
    const again = () => void whileLoading(read(card)).catch(tellPhotoFault);
    const giveUp = () => void photoOf(registrationPhotosUploadStore.ktp).take(card).then(byHand, tellPhotoFault);
    void showNatively(t('ConnectionTrouble'), t('ktp_reader_missing'), [
      { label: t('ktp_by_hand'), cancel: true, action: giveUp },
      { label: t('photo_again'), action: again },
    ]);
  }

  return (
    <GuidedCamera
      title={t(title)}
      hint={t('LABEL_GLOBAL_FOTO_KTP')}
      facing="back"
      guide={Images.overlayKTPV2}
      longSide={FINE_PRINT}
      onBack={PagePop}
      onPicture={async (photo, screen) => read(await whilePhoneWorks(cutCard(photo, screen), 'loading_card'))}
    />
  );
}
