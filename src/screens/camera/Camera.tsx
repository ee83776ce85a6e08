import { PagePop } from '../../core/navigation/RouterDirector';
import { useOpenings } from '../../core/navigation/useOpening';
import type { CameraParams } from '../../features/capture/CameraShot';
import { PhotoCamera } from '../../features/capture/PhotoCamera';
import type { Picture } from '../../platform/abilities';
import { pictureAsBase64 } from '../../platform/camera/picture';

/** The camera for who needs nothing but the picture's text. */
export { TextCamera } from '../../features/capture/TextCamera';

/** Takes a photo for the screen that opened it. */
export function Camera({
  title,
  hint,
  cameraType = 'rectangle',
  isFront,
  typeData = 'default',
  cameraAction,
  action = PagePop,
  backAction = PagePop,
  imageWidth,
  imageQuality,
  base64 = true,
}: CameraParams) {
  async function use({ uri, width, height }: Picture) {
    const text = base64 ? await pictureAsBase64(uri) : '';
    action();
    cameraAction?.({ path: uri, width, height, resolution: width / height, base64: text, typeData });
  }
  return (
    <PhotoCamera
      // A picture that was left here belongs to another page.
      key={useOpenings()}
      title={title}
      hint={hint}
      guide={cameraType}
      startsWithFront={isFront}
      width={imageWidth}
      quality={imageQuality}
      back={backAction}
      use={photo => void use(photo)}
    />
  );
}
