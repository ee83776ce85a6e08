/*
 * Measures and re-encodes pictures with the browser's own bitmap and canvas. Both methods decode
 * the address through the same loader, and each closes its bitmap once it is done with it.
 */
import type { PictureTools } from './abilities';

/** The picture as a camera held it: its orientation mark is applied. */
const load = async (uri: string) => createImageBitmap(await (await fetch(uri)).blob());

export const picture: PictureTools = {
  async size(uri) {
    const image = await load(uri);
    // Read before closing, because a closed bitmap reports a width and height of 0.
    const { width, height } = image;
    image.close();
    return { width, height };
  },
  async prepare(uri, { crop, width, quality = 0.9 } = {}) {
    const image = await load(uri);
    const part = crop ?? { x: 0, y: 0, width: image.width, height: image.height };
    // A part of 2000x1500 with width 1000 gives 0.5 and a canvas of 1000x750. A missing or zero
    // width, or one above the part's, keeps the scale at 1.
    const scale = width ? Math.min(1, width / part.width) : 1;
    const canvas = document.createElement('canvas');
    canvas.width = Math.round(part.width * scale);
    canvas.height = Math.round(part.height * scale);
    const drawing = canvas.getContext('2d');
    if (!drawing) throw new Error('the picture could not be drawn');
    drawing.imageSmoothingQuality = 'high';
    // One draw both cuts and scales: the part's rectangle is stretched over the whole canvas.
    drawing.drawImage(image, part.x, part.y, part.width, part.height, 0, 0, canvas.width, canvas.height);
    image.close();
    const result = canvas.toDataURL('image/jpeg', quality);
    return { uri: result, width: canvas.width, height: canvas.height, base64: result.slice(result.indexOf(',') + 1) };
  },
};
