/*
 * Measures pictures and turns them into JPEG with bare base64 through expo-image-manipulator.
 * Preparation crops first, renders, shrinks if needed and saves last.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { PictureTools } from './abilities';

const PREFIX = /^data:[^,]*,/;

export const picture: PictureTools = {
  async size(uri) {
    const { width, height } = await ImageManipulator.manipulate(uri).renderAsync();
    return { width, height };
  },
  async prepare(uri, { crop, width, quality = 0.9 } = {}) {
    const work = ImageManipulator.manipulate(uri);
    if (crop) work.crop({ originX: crop.x, originY: crop.y, width: crop.width, height: crop.height });
    let image = await work.renderAsync();
    // The wanted width is compared with the rendered image, so after a crop it is the crop's width
    // that counts. Giving no height keeps the proportions.
    if (width && width < image.width) image = await ImageManipulator.manipulate(image).resize({ width }).renderAsync();
    const saved = await image.saveAsync({ format: SaveFormat.JPEG, compress: quality, base64: true });
    if (!saved.base64) throw new Error('the picture could not be read');
    // Callers get the base64 alone: a leading "data:...," is cut off if there is one.
    return { uri: saved.uri, width: saved.width, height: saved.height, base64: saved.base64.replace(PREFIX, '') };
  },
};
