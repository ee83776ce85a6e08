import { File, Paths } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { Image } from 'react-native';
import type { ChoosePicture, Picture, PreparePicture } from '../abilities';
import { timeLimit } from '../timeLimit';

const PICTURE_TIME = 20_000;

/** Deletes a picture that is no longer needed; one that isn't the app's own stays. */
export function dropPicture({ uri }: Pick<Picture, 'uri'>) {
  if (!uri.startsWith(Paths.cache.uri)) return;
  const picture = new File(uri);
  // The system empties the cache when it needs the room.
  if (picture.exists) picture.delete();
}

export const preparePicture: PreparePicture = async (photo, { crop, width, quality = 0.9, keeps } = {}) => {
  // One pass, so that no second picture of full size is held.
  const work = ImageManipulator.manipulate(photo.uri);
  if (crop) work.crop({ originX: crop.x, originY: crop.y, width: crop.width, height: crop.height });
  if (width && width < (crop ?? photo).width) work.resize({ width });
  const save = async () => {
    const image = await work.renderAsync();
    const picture = await image.saveAsync({ format: SaveFormat.JPEG, compress: quality });
    image.release();
    return picture;
  };
  const saved = await timeLimit(save(), PICTURE_TIME, 'picture');
  if (!keeps) dropPicture(photo);
  return { uri: saved.uri, width: saved.width, height: saved.height };
};

/** Every phone has a camera. */
export const choosePicture: ChoosePicture | undefined = undefined;

/** A JPEG as base64 text without a prefix. */
export const pictureAsBase64 = (uri: string): Promise<string> =>
  timeLimit(new File(uri).base64(), PICTURE_TIME, 'picture');

/** In pixels; of a file or a picture that a server sends. */
export const pictureSize = (uri: string): Promise<{ width: number; height: number }> =>
  timeLimit(Image.getSize(uri), PICTURE_TIME, 'picture');
