import type { ChoosePicture, PreparePicture } from '../abilities';
import { disk } from '../files/files.sim';

/** Measures only: the picture's content stays as it is. */
export const preparePicture: PreparePicture = async ({ uri, ...photo }, { crop, width } = {}) => {
  const whole = crop ?? photo;
  const scale = width && width < whole.width ? width / whole.width : 1;
  return { uri, width: Math.round(whole.width * scale), height: Math.round(whole.height * scale) };
};

export const dropPicture = () => {};

export const choosePicture: ChoosePicture | undefined = async () => ({
  uri: 'file:///chosen.jpg',
  width: 4000,
  height: 3000,
});

/** Begins as a JPEG does. */
export const pictureAsBase64 = async (uri: string): Promise<string> =>
  Buffer.from(`\xff\xd8\xff${uri}`, 'latin1').toString('base64');

/** Of our own files only those open that begin as a JPEG. */
export async function pictureSize(uri: string) {
  const file = disk.get(uri.replace('file:///documents/', ''));
  if (file !== undefined && !file.startsWith('\xff\xd8\xff')) throw new Error('no picture');
  return { width: 600, height: 800 };
}
