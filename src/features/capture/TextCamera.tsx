/*
 * Wraps PhotoCamera for callers that want a picture as base64 text and not as a file. A picture
 * that is used is read, let go, and its text then handed on twice: to the optional action, and to
 * the page through PageRefresh together with typeData.
 */
import type { ComponentProps } from 'react';
import { PagePop, PageRefresh } from '../../core/navigation/RouterDirector';
import { useOpenings } from '../../core/navigation/useOpening';
import type { Picture } from '../../platform/abilities';
import { dropPicture, pictureAsBase64 } from '../../platform/camera/picture';
import type { TextCameraParams } from './CameraShot';
import { PhotoCamera } from './PhotoCamera';

/** The camera for who needs nothing but the picture's text. */
export function TextCamera({
  title,
  hint,
  action,
  cameraType = 'rectangle',
  isFront,
  typeData = 'default',
  imageWidth,
  imageQuality,
  back = PagePop,
  signs,
}: TextCameraParams & Pick<Partial<ComponentProps<typeof PhotoCamera>>, 'back' | 'signs'>) {
  async function use(photo: Picture) {
    // The text has to be complete before dropPicture, as it is read from the picture's own uri.
    const base64 = await pictureAsBase64(photo.uri);
    dropPicture(photo);
    action?.(base64);
    PageRefresh({ base64, typeData });
  }
  // A 'KTP' camera passes an empty guide; other types go through under their own name, 'rectangle'
  // if none is given.
  return (
    <PhotoCamera
      // A picture that was left here belongs to another page.
      key={useOpenings()}
      title={title}
      hint={hint}
      guide={cameraType === 'KTP' ? '' : cameraType}
      startsWithFront={isFront}
      width={imageWidth}
      quality={imageQuality}
      retakesWith="back"
      signs={signs}
      back={back}
      use={photo => void use(photo)}
    />
  );
}
