import { box, lines, navy, pale, path, sky, white } from './shapes';

/** White lines with a dark edge, to be seen over any camera picture. */
const overCamera = (weight: number, d: string) =>
  `<g opacity=".45">${lines(weight * 2.2, path(d, navy))}</g>${lines(weight, path(d, white))}`;

const roundedBox = (x: number, y: number, width: number, height: number, r: number) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1-${r} ${r}h-${width - 2 * r}a${r} ${r} 0 0 1-${r}-${r}v-${height - 2 * r}a${r} ${r} 0 0 1 ${r}-${r}z`;

/** Four corners of a square of 200. */
export const frame = overCamera(
  3,
  'M8 48V24A16 16 0 0 1 24 8h24M152 8h24a16 16 0 0 1 16 16v24M192 152v24a16 16 0 0 1-16 16h-24M48 192H24a16 16 0 0 1-16-16v-24',
);

/** Face and shoulders in the middle of a square of 360 that is wider than the window. */
export const faceAndBody = overCamera(
  1.6,
  'M180 92c27 0 44 21 44 50 0 33-19 60-44 60s-44-27-44-60c0-29 17-50 44-50zM96 300c2-46 18-66 58-74M264 300c-2-46-18-66-58-74',
);

/** A bank-card shape, `width` wide, in the middle of a square of 360 that is wider than the window. */
export const cardOutline = (width: number, weight: number) => {
  const height = width * 0.63;
  return overCamera(weight, roundedBox(180 - width / 2, 180 - height / 2, width, height, width * 0.045));
};

/** Darkens the window around the place of the identity card, which is what the camera cuts out. */
export const cardWindow =
  `<path d="M0 0h360v800H0z${roundedBox(20, 316, 320, 202, 14)}" fill="${navy}" fill-opacity=".62" fill-rule="evenodd"/>` +
  lines(3, path(roundedBox(20, 316, 320, 202, 14), white));

/** The turning ring around the logo. */
export const loadingRing = lines(
  6,
  `<circle cx="87.5" cy="87.5" r="62" stroke="${pale}"/>${path('M87.5 25.5a62 62 0 0 1 62 62', sky)}`,
);

export const shutter = `<circle cx="37.5" cy="37.5" r="35" fill="none" stroke="${white}" stroke-width="3"/>${box(8.5, 8.5, 58, 58, 29, white)}`;
