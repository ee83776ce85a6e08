/*
 * Takes a photo and hands on its base64 text alone, first to the opener's `action` and then
 * through PageRefresh. The picture itself is dropped on the way, so nobody after this screen can
 * count on its file.
 */
import { PagePop, PageRefresh } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { PhotoCamera } from '../../features/capture/PhotoCamera';
import type { Picture } from '../../platform/abilities';
import { dropPicture, pictureAsBase64 } from '../../platform/picture';

/** The camera for who needs nothing but the picture's text. */
export function CameraActionBase64({
  action,
  cameraType = 'rectangle',
  isFront,
  typeData = 'default',
  imageWidth,
  imageQuality,
}: ScreenParams['CameraActionBase64']) {
  async function use(photo: Picture) {
    // The text is read from the picture's uri, so this must end before the picture is dropped.
    const base64 = await pictureAsBase64(photo.uri);
    dropPicture(photo);
    action?.(base64);
    PageRefresh({ base64, typeData });
  }
  return (
    <PhotoCamera
      guide={cameraType === 'KTP' ? '' : cameraType}
      startsWithFront={isFront}
      width={imageWidth}
      quality={imageQuality}
      retakesWith="back"
      back={PagePop}
      use={photo => void use(photo)}
    />
  );
}
