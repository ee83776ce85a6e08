import { useEffect, useRef } from 'react';
import { Images } from '../../components/theme/images';
import { PagePop } from '../../core/navigation/RouterDirector';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { t } from '../../i18n/t';
import type { Picture } from '../../platform/abilities';
import { dropPicture } from '../../platform/picture';
import { getReadyToRead } from '../../platform/textRecognition';
import { cutCard } from '../capture/cutCard';
import { GuidedCamera } from '../capture/GuidedCamera';
import { type KtpReading, readKtp } from './readKtp';

/** A card that was photographed and read. */
export interface KtpScanResult extends KtpReading {
  /** The card alone. */
  cameraData: Picture;
}

/** Pixels of the whole photo, of which the card is less than a third. */
const FINE_PRINT = 2400;

interface Props {
  onRead: (result: KtpScanResult) => void | Promise<void>;
  /** The second picture couldn't be read, nor any after it. */
  onUnreadable: () => void;
}

/** Photographs an ID card and reads it. */
export function KtpCamera({ onRead, onUnreadable }: Props) {
  const misses = useRef(0);
  useEffect(getReadyToRead, []);

  async function read(photo: Picture, screen?: { width: number; height: number }) {
    const cameraData = await cutCard(photo, screen);
    const reading = await readKtp(cameraData).catch(() => undefined);
    if (reading) return onRead({ ...reading, cameraData });
    dropPicture(cameraData);
    misses.current++;
    if (misses.current === 1) CustomAlert(t('OCR_IS_NOT_ENOUGH_KTP_DATA'));
    else onUnreadable();
  }

  return (
    <GuidedCamera
      title={t('LABEL_GLOBAL_PHOTO_EKTP')}
      hint={t('LABEL_GLOBAL_FOTO_KTP')}
      facing="back"
      guide={Images.overlayKTPV2}
      longSide={FINE_PRINT}
      onBack={PagePop}
      onPicture={read}
    />
  );
}
