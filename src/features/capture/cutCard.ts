import type { Picture } from '../../platform/abilities';
import { preparePicture } from '../../platform/camera/picture';

type Size = { width: number; height: number };

/** The drawing of the guide, and the window in it that asks for the card. */
const GUIDE = { width: 360, height: 800 };
const WINDOW = { x: 20, y: 316, width: 320, height: 202 };

const SENT_WIDTH = 1400;

/** The part of a photo that could be seen on the screen: the camera fills it and is cut at its edges. */
export function shownArea(photo: Size, screen: Size) {
  const pixelsPerPoint = Math.min(photo.width / screen.width, photo.height / screen.height);
  const width = Math.round(screen.width * pixelsPerPoint);
  const height = Math.round(screen.height * pixelsPerPoint);
  return { x: Math.round((photo.width - width) / 2), y: Math.round((photo.height - height) / 2), width, height };
}

/** The part of a photo that stood in the guide's window. Camera and guide both fill the screen, cut at its edges. */
export function cardArea(photo: Size, screen: Size) {
  const pointsPerUnit = Math.max(screen.width / GUIDE.width, screen.height / GUIDE.height);
  const pixelsPerPoint = Math.min(photo.width / screen.width, photo.height / screen.height);
  const scale = pointsPerUnit * pixelsPerPoint;
  const x = Math.max(0, Math.round(photo.width / 2 + (WINDOW.x - GUIDE.width / 2) * scale));
  const y = Math.max(0, Math.round(photo.height / 2 + (WINDOW.y - GUIDE.height / 2) * scale));
  return {
    x,
    y,
    width: Math.min(Math.round(WINDOW.width * scale), photo.width - x),
    height: Math.min(Math.round(WINDOW.height * scale), photo.height - y),
  };
}

/** The card alone; without a screen the whole picture, as no card stood in the guide. */
export const cutCard = (photo: Picture, screen?: Size): Promise<Picture> =>
  preparePicture(photo, { crop: screen && cardArea(photo, screen), width: SENT_WIDTH });
