import { blue, box, lines, navy, path, sky, white, words } from './shapes';

const stem = 'M15.5 13v22';
const risingArm = 'M32 13L15.5 28.5';
const leg = 'M23 21.5L32.5 35';

/** The mark: a K whose upper arm is a rising path. It fills a square of 48. */
export const mark = lines(5.5, box(0, 0, 48, 48, 13, navy) + path(stem + leg, white) + path(risingArm, sky));
/** The K alone, for places that bring their own ground. */
export const bareMark = (colour: string, arm = colour) => lines(5.5, path(stem + leg, colour) + path(risingArm, arm));
const whiteMark = `<mask id="k">${box(0, 0, 48, 48, 13, '#fff')}${bareMark('#000')}</mask><rect width="48" height="48" mask="url(#k)" fill="#fff"/>`;

// The name, drawn with the lines of the pictures; 137 wide, capitals 28 high.
const letters = [
  'M0 2v28M16 2L1 17.5M6.5 12.5L17 30', // K
  'M23.5 21h18a9 9 0 1 0-2.6 6.4', // e
  'M50.5 2v28', // l
  'M57.5 12l8 18 8-18', // v
  'M79 21a9 9 0 1 0 18 0a9 9 0 1 0-18 0', // o
  'M105.5 12v18M105.5 20a8 8 0 0 1 9-8', // r
  'M137 12v18M119 21a9 9 0 1 0 18 0a9 9 0 1 0-18 0', // a
].join('');
const name = (colour: string) => lines(4.4, path(letters, colour));

/** Mark and name side by side, 196 by 48. */
const lockup = (markDrawing: string, colour: string) =>
  `${markDrawing}<g transform="translate(61 7.5) scale(.96)">${name(colour)}</g>`;
const within = (width: number, height: number, content: string) => {
  const scale = Math.min(width / 196, height / 48);
  return `<g transform="translate(0 ${(height - 48 * scale) / 2}) scale(${scale})">${content}</g>`;
};

export const logo = (width: number, height: number) => within(width, height, lockup(mark, navy));
export const whiteLogo = (width: number, height: number) => within(width, height, lockup(whiteMark, white));

/** A regulator's name on a white plate: their own logos need their leave. */
export const plate = (width: number, height: number, short: string, long: string[] = []) =>
  box(0.5, 0.5, width - 1, height - 1, 8, white, '#DBDBDB') +
  (long.length
    ? words(short, 12, height / 2 + 7, 20, { anchor: 'start' }) +
      long
        .map((line, i) =>
          words(line, 67, height / 2 + 3.5 + (i - (long.length - 1) / 2) * 11.5, 9.5, { anchor: 'start', weight: 500 }),
        )
        .join('')
    : words(short, width / 2, height / 2 + 7.5, 21));

/** The partner bank: an arch over a name. */
export const partnerMark = lines(4, path('M8 40V24a16 16 0 0 1 32 0v16M20 40V26a4 4 0 0 1 8 0v14M5 40h38', blue));
export const partnerLogo = (colour = navy) => partnerMark + words('Pravenko', 54, 34, 28, { anchor: 'start', colour });
