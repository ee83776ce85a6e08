import { bareMark } from './logo';
import { blue, box, navy, sky, white } from './shapes';

const centred = (size: number, markSize: number, drawing: string) =>
  `<g transform="translate(${(size - markSize) / 2} ${(size - markSize) / 2}) scale(${markSize / 48})">${drawing}</g>`;
const square = (size: number, drawing: string) => ({ width: size, height: size, drawing });

/** What the phone shows outside the app; the store wants a square icon without transparency. */
export const appPictures = {
  icon: square(1024, box(0, 0, 1024, 1024, 0, navy) + centred(1024, 1024, bareMark(white, sky))),
  // Launchers cut this one to their own shape and keep only its inner two thirds for certain.
  'adaptive-icon': square(1024, centred(1024, 740, bareMark(navy, blue))),
  splash: square(1024, centred(1024, 740, bareMark(navy, blue))),
  // Android draws its outline in one colour.
  ic_notif_white: square(96, centred(96, 118, bareMark(white))),
  favicon: square(48, box(0, 0, 48, 48, 11, navy) + bareMark(white, sky)),
};
