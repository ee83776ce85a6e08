import { useEffect, useState } from 'react';
import { word } from '../../components/form/wording';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import { t } from '../../i18n/t';
import type { CameraShot } from './CameraShot';
import { type Photo, photoOf } from './Photo';
import type { PhotoSlot } from './PhotoSlot';
import { tellPhotoFault } from './tellPhotoFault';
import { useStoredPicture } from './useStoredPicture';

interface SlotPhoto {
  photo: Photo;
  /** Shows the newest picture, here or at the server; "" when there is none. */
  address: string;
  /** There is no picture, neither here nor at the server; false until that is known. */
  isMissing: boolean;
  /** Opens the camera; what it takes is sent at once, or what `onTaken` does. */
  capture: () => void;
}

/** The photo of a slot for a component that shows it, which must be an observer. */
export function usePhoto(slot: PhotoSlot, onTaken: (photo: Photo) => unknown = photo => photo.send()): SlotPhoto {
  const photo = photoOf(slot);
  const [isKnown, setKnown] = useState(false);
  useEffect(() => {
    const settle = () => setKnown(true);
    photo.open().then(settle, settle);
    // Nobody looks at it any longer, and the server has it.
    return () => {
      if (photo.state === 'sent') photo.forget();
    };
  }, [photo]);
  const stored = useStoredPicture(slot.id.value);

  async function take(taking: Promise<void>) {
    try {
      await taking;
    } catch {
      void tellPhotoFault();
      return;
    }
    await onTaken(photo);
  }
  function capture() {
    const { guide: cameraType, hint } = slot;
    const params = { title: word(slot.subject ?? slot.title), cameraType, hint: hint && t(hint) };
    if (slot.comesAs === 'text') {
      const action = (base64: string) => void take(photo.takeText(base64));
      RouterDirector('UTILS_CAMERA_ACTION_BASE64', { ...params, action });
    } else {
      const cameraAction = ({ path: uri, width, height }: CameraShot) => void take(photo.take({ uri, width, height }));
      RouterDirector('UTILS_CAMERA', { ...params, base64: false, cameraAction });
    }
  }
  const isMissing = isKnown && !photo.address && !hasPhotoId(slot.id.value);
  return { photo, address: photo.address || stored, isMissing, capture };
}
