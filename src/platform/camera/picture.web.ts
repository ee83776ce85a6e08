/*
 * Reads, crops and shrinks pictures in the browser, passing them around as object URLs.
 * `preparePicture` opens the source to learn its size, has it decoded smaller where that works,
 * draws the wanted part on a canvas and gives the resulting JPEG a URL of its own. Such a URL
 * holds its data until `dropPicture` revokes it, which `preparePicture` does to its source unless
 * `keeps` is set.
 */
import type { ChoosePicture, Picture, PreparePicture } from '../abilities';
import { blobToBase64 } from '../files/blobToBase64';

/** Not in the toolkit's types yet, nor in every browser. */
declare const ImageDecoder: new (source: object) => { decode(): Promise<{ image: VideoFrame }>; close(): void };

/** Knows its size, upright, without having decoded a pixel. */
const open = (uri: string) =>
  new Promise<HTMLImageElement>((resolve, reject) => {
    const image = new Image();
    image.onload = () => resolve(image);
    image.onerror = () => reject(new Error('the picture could not be read'));
    image.src = uri;
  });

/**
 * The picture at the scale that is needed, and never smaller. 12 megapixels take 48 MB once decoded; a JPEG can be
 * decoded small right away, in steps of an eighth.
 */
async function decode(image: HTMLImageElement, scale: number): Promise<HTMLImageElement | VideoFrame> {
  // Rounding up keeps the decoded picture at least as large as the result: a scale of 0.3 gives
  // ceil(2.4) / 8 = 0.375. Above 7/8 the share is 1, and the image is used as it is.
  const share = Math.ceil(scale * 8) / 8;
  if (share === 1 || !('ImageDecoder' in globalThis)) return image;
  const file = await (await fetch(image.src)).blob();
  const decoder = new ImageDecoder({
    data: file.stream(),
    type: file.type,
    desiredWidth: Math.ceil(image.naturalWidth * share) + 1,
    desiredHeight: Math.ceil(image.naturalHeight * share) + 1,
  });
  const frame = await decoder.decode().then(
    result => result.image,
    () => undefined,
  );
  decoder.close();
  if (!frame) return image;
  // Browsers that don't turn a photo by its mark give it lying on its side.
  const isUpright = frame.displayWidth > frame.displayHeight === image.naturalWidth > image.naturalHeight;
  // The frame now belongs to the caller, who must close it after drawing.
  if (isUpright) return frame;
  frame.close();
  return image;
}

export function dropPicture({ uri }: Pick<Picture, 'uri'>) {
  // Other addresses hold nothing that could be released.
  if (uri.startsWith('blob:')) URL.revokeObjectURL(uri);
}

export const preparePicture: PreparePicture = async ({ uri }, { crop, width, quality = 0.9, keeps } = {}) => {
  const image = await open(uri);
  const whole = { x: 0, y: 0, width: image.naturalWidth, height: image.naturalHeight };
  const part = crop ?? whole;
  // Measured against the cropped part, not the whole picture, and at most 1, so a part narrower
  // than `width` isn't enlarged.
  const scale = width ? Math.min(1, width / part.width) : 1;
  const source = await decode(image, scale);
  // The crop is given in pixels of the original, but drawing reads from the decoded picture. If
  // 4000 pixels were decoded to 1500, this is 0.375, and a crop that starts at x 800 is read from
  // 300.
  const decoded = (source instanceof HTMLImageElement ? whole.width : source.displayWidth) / whole.width;
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(part.width * scale);
  canvas.height = Math.round(part.height * scale);
  const drawing = canvas.getContext('2d', { alpha: false });
  if (!drawing) throw new Error('the picture could not be drawn');
  drawing.imageSmoothingQuality = 'high';
  const [x, y, w, h] = [part.x, part.y, part.width, part.height].map(value => value * decoded) as Four;
  drawing.drawImage(source, x, y, w, h, 0, 0, canvas.width, canvas.height);
  if (!(source instanceof HTMLImageElement)) source.close();
  const result = await new Promise<Blob | null>(done => canvas.toBlob(done, 'image/jpeg', quality));
  // Copied before the canvas is emptied on the next line, which frees its pixels but sets its
  // width to 0.
  const size = { width: canvas.width, height: canvas.height };
  canvas.width = 0;
  if (!result) throw new Error('the picture could not be written');
  // Comes after the new picture is written, so a failure before this leaves the source usable.
  if (!keeps) dropPicture({ uri });
  return { uri: URL.createObjectURL(result), ...size };
};
type Four = [number, number, number, number];

export const choosePicture: ChoosePicture | undefined = async () => {
  const field = document.createElement('input');
  field.type = 'file';
  field.accept = 'image/*';
  // Cancelling has to resolve as well, or the caller would wait forever.
  const file = await new Promise<File | undefined>(resolve => {
    field.onchange = () => resolve(field.files?.[0]);
    field.oncancel = () => resolve(undefined);
    field.click();
  });
  if (!file) return undefined;
  const uri = URL.createObjectURL(file);
  return { uri, ...(await pictureSize(uri)) };
};

export const pictureAsBase64 = async (uri: string): Promise<string> => blobToBase64(await (await fetch(uri)).blob());

export const pictureSize = async (uri: string) => {
  const { naturalWidth: width, naturalHeight: height } = await open(uri);
  return { width, height };
};
