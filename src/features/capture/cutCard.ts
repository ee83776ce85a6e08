import { appPlatform } from '../../platform/appPlatform';
import { picture } from '../../platform/picture';

type Size = { width: number; height: number };

/** The part of a picture in which the guide asks for the card, in pixels; never beyond the picture's edge. */
export function cardArea({ width, height }: Size, platform = appPlatform()) {
  const [x, y] = [Math.round(platform === 'ios' ? 0.05 * width : width / 6), Math.round(height / 3)];
  const wanted = platform === 'ios' ? { width: 1280, height: 1024 } : { width: 933, height: 700 };
  return { x, y, width: Math.min(wanted.width, width - x), height: Math.min(wanted.height, height - y) };
}

/** The card alone, as base64 text. */
export async function cutCard(photo: { uri: string } & Size): Promise<string> {
  return (await picture.prepare(photo.uri, { crop: cardArea(photo) })).base64;
}
