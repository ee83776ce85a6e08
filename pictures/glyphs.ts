/*
 * Turns a set of colours into bare SVG markup: each exported glyph is a pure function from an
 * `Ink` to a string of shapes. The strings carry no stroke width, line ends or size. `place` in
 * the shapes module supplies these through the group of `lines`, whose `fill="none"` also keeps
 * open paths from being filled black, the SVG default. Parts are joined in painting order, so soft
 * grounds come first and accents last. With an ink from `one`, soft is `none`, and whatever lies
 * beneath a part shows through it.
 */
import { area, box, disc, type Glyph, type Ink, path } from './shapes';

// Every glyph stands on a grid of 24, with its lines between 3 and 21.

const ring = (x: number, y: number, r: number, colour: string, fill = 'none') =>
  `<circle cx="${x}" cy="${y}" r="${r}" stroke="${colour}" fill="${fill}"/>`;
/**
 * Takes the whole ink but reads only `soft` and `line`, so callers that unpacked their ink pack it
 * again. `x` and `y` are the upper left corner, unlike `ring`, which takes its centre.
 */
const frame = (ink: Ink, x: number, y: number, width: number, height: number, r = 2.5) =>
  box(x, y, width, height, r, ink.soft, ink.line);

/**
 * The head is a second subpath whose middle point, 11 - 7 = 4 and 5 + 7 = 12, is the end of the
 * shaft. Move both together.
 */
export const arrowLeft: Glyph = ({ line }) => path('M20 12H4M11 5l-7 7 7 7', line);
export const arrowRight: Glyph = ({ line }) => path('M4 12h16M13 5l7 7-7 7', line);
export const arrowUp: Glyph = ({ line }) => path('M12 20V4M5 11l7-7 7 7', line);
export const arrowDown: Glyph = ({ line }) => path('M12 4v16M5 13l7 7 7-7', line);
export const chevronDown: Glyph = ({ line }) => path('M5 9l7 7 7-7', line);
export const chevronUp: Glyph = ({ line }) => path('M5 15l7-7 7 7', line);
export const cross: Glyph = ({ line }) => path('M6 6l12 12M18 6L6 18', line);
/**
 * Also the default glyph of `badge` in the scenes. There a radius of 17 gives a size of 21.08 and
 * a scale of about 0.88, so a weight of 3 becomes about 3.4 grid units.
 */
export const tick: Glyph = ({ line }) => path('M4.5 12.5l5 5 10-11', line);
export const plus: Glyph = ({ line }) => path('M12 5v14M5 12h14', line);
export const plusRing: Glyph = ({ line, accent, soft }) => ring(12, 12, 9, line, soft) + path('M12 8v8M8 12h8', accent);
export const info: Glyph = ({ line, accent, soft }) =>
  ring(12, 12, 9, line, soft) + path('M12 11.5v4.5', accent) + disc(12, 8, 1.2, accent);
/**
 * The dot is a filled disc, so it grows with the size given to `place`, while the stroke keeps its
 * weight: at size 48 the dot's radius is 3 points and the stroke still 2.
 */
export const exclaim: Glyph = ({ line }) => path('M12 4.5v9.5', line) + disc(12, 19, 1.5, line);

/**
 * The soft area has no outline of its own. Its edges at 5 and 19 lie under the wall strokes at 5.5
 * and 18.5 when the glyph is drawn at size 24 with weight 2.
 */
export const home: Glyph = ({ line, accent, soft }) =>
  area('M5 11v9h14v-9l-7-6.5z', soft) +
  path('M3 11.5L12 3.5l9 8M5.5 9.5V20.5h13V9.5', line) +
  path('M12 20v-5', accent);
/**
 * `code` repeats this bubble outline, so a change of shape belongs in both.
 */
export const chat: Glyph = ({ line, accent, soft }) =>
  `<path d="M6 4h12a3 3 0 0 1 3 3v7a3 3 0 0 1-3 3h-6l-5 4v-4H6a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3z" stroke="${line}" fill="${soft}"/>` +
  path('M8 9h8M8 12.5h5', accent);
export const person: Glyph = ({ line, accent, soft }) =>
  `${ring(12, 8, 4.2, accent, soft)}<path d="M4 20.5c0-4 3.4-6 8-6s8 2 8 6z" stroke="${line}" fill="${soft}"/>`;
/**
 * The pads come after the band, so their soft fill covers its ends, which reach down to 14 inside
 * pads that begin at 12.5.
 */
export const headset: Glyph = ({ line, accent, soft }) =>
  path('M4.5 14v-2.5a7.5 7.5 0 0 1 15 0V14', line) +
  frame({ line, accent, soft }, 3, 12.5, 4, 6, 2) +
  frame({ line, accent, soft }, 17, 12.5, 4, 6, 2) +
  path('M19 18.5c0 1.8-1.7 2.5-4 2.5h-1.5', accent);
/** Three sliders: settings. */
export const settings: Glyph = ({ line, accent, soft }) =>
  path('M3.5 6H12M18 6h2.5M3.5 12H6M12 12h8.5M3.5 18H12M18 18h2.5', line) +
  ring(15, 6, 2.6, accent, soft) +
  ring(9, 12, 2.6, accent, soft) +
  ring(15, 18, 2.6, accent, soft);
export const padlock: Glyph = ({ line, accent, soft }) =>
  path('M7.5 10.5V8a4.5 4.5 0 0 1 9 0v2.5', line) +
  frame({ line, accent, soft }, 4.5, 10.5, 15, 10.5) +
  path('M12 14.5v2.5', accent);
export const star: Glyph = ({ line, soft }) =>
  `<path d="M12 3.5l2.6 5.4 5.9.8-4.3 4.1 1 5.9-5.2-2.8-5.2 2.8 1-5.9-4.3-4.1 5.9-.8z" stroke="${line}" fill="${soft}"/>`;
/** An address book with a star: saved numbers. */
export const savedNumbers: Glyph = ({ line, accent, soft }) =>
  frame({ line, accent, soft }, 5.5, 3, 15, 18) +
  path('M3 7.5h3M3 12h3M3 16.5h3', line) +
  ring(13, 9.7, 2.1, accent) +
  path('M9 16.5c0-2 1.7-3 4-3s4 1 4 3', accent);
/**
 * The side path stays open at the top: the fill closes itself there, but no stroke is drawn, and
 * the lid line at 7 takes that place.
 */
export const trash: Glyph = ({ line, accent, soft }) =>
  `<path d="M6 7l1 14h10l1-14" stroke="${line}" fill="${soft}"/>` +
  path('M3.5 7h17M9 6.5V3.5h6v3', line) +
  path('M10.3 11v6M13.7 11v6', accent);
export const calendar: Glyph = ({ line, accent, soft }) =>
  frame({ line, accent, soft }, 3, 5, 18, 16) +
  path('M3.5 10h17M8 3v4M16 3v4', line) +
  path('M8.5 15.2l2.4 2.3 4.6-4.5', accent);
export const history: Glyph = ({ line, accent, soft }) =>
  ring(12, 12, 9, line, soft) + path('M12 7v5.3l3.5 2.2', accent);
/**
 * The bow is a true half circle: its radius of 2.7 is half the drop of 5.4.
 */
export const coin: Glyph = ({ line, accent, soft }) =>
  ring(12, 12, 9, line, soft) + path('M9 16.5v-9h3.2a2.7 2.7 0 0 1 0 5.4H9M12 13l3 3.5', accent);
/**
 * The two strokes of length .01 show as dots only because `lines` sets round ends; their width is
 * the stroke weight.
 */
export const banknote: Glyph = ({ line, accent, soft }) =>
  frame({ line, accent, soft }, 2.5, 6, 19, 12) + ring(12, 12, 2.6, accent) + path('M6 12h.01M18 12h.01', line);
/** A hand-over of money: banknote with an arrow coming in. */
export const loan: Glyph = ({ line, accent, soft }) =>
  frame({ line, accent, soft }, 2.5, 10.5, 19, 10.5) +
  ring(12, 15.7, 2, line) +
  path('M12 2.5v5.2M9.3 5.3L12 8l2.7-2.7', accent);
export const bill: Glyph = ({ line, accent, soft }) =>
  `<path d="M5 3h14v18l-2.4-1.8L14.3 21 12 19.2 9.7 21l-2.3-1.8L5 21z" stroke="${line}" fill="${soft}"/>` +
  path('M9 8h6M9 12h6', accent);
/**
 * The clip is painted after the sheet, so that its soft fill hides the sheet's upper edge at 4.5.
 */
export const clipboard: Glyph = ({ line, accent, soft }) =>
  frame({ line, accent, soft }, 4.5, 4.5, 15, 16.5) +
  box(9, 2.5, 6, 4, 1.5, soft, line) +
  path('M8.5 11.5h7M8.5 15.5h4.5', accent);
/**
 * The plus is centred on 17, the middle of the free fourth tile: 13.5 + 7 / 2.
 */
export const grid: Glyph = ({ line, accent, soft }) =>
  frame({ line, accent, soft }, 3.5, 3.5, 7, 7, 2) +
  frame({ line, accent, soft }, 13.5, 3.5, 7, 7, 2) +
  frame({ line, accent, soft }, 3.5, 13.5, 7, 7, 2) +
  path('M17 13.7v6.6M13.7 17h6.6', accent);
export const bank: Glyph = ({ line, accent, soft }) =>
  `<path d="M3.5 9.5L12 3.5l8.5 6z" stroke="${line}" fill="${soft}"/>` +
  path('M3 20.5h18', line) +
  path('M6.5 10v10M17.5 10v10', line) +
  path('M12 13.5v3', accent);
/** A phone with waves: airtime. */
export const airtime: Glyph = ({ line, accent, soft }) =>
  frame({ line, accent, soft }, 3.5, 2.5, 11, 19, 3) +
  path('M8 18.3h2', line) +
  path('M17.5 9a4 4 0 0 1 0 6M19.8 6.5a7.6 7.6 0 0 1 0 11', accent);
/**
 * Reads no `line`: the outline itself takes the accent.
 */
export const bolt: Glyph = ({ accent, soft }) =>
  `<path d="M13.5 2.5L5 13.5h6l-1 8 9-11.5h-6.2z" stroke="${accent}" fill="${soft}"/>`;
export const bankCard: Glyph = ({ line, accent, soft }) =>
  frame({ line, accent, soft }, 2.5, 5, 19, 14) + path('M3 10h18', line) + path('M6.5 15h4', accent);
export const idCard: Glyph = ({ line, accent, soft }) =>
  frame({ line, accent, soft }, 2.5, 5, 19, 14) +
  ring(8, 10.3, 1.9, accent) +
  path('M5.3 15.8c.2-1.5 1.2-2.2 2.7-2.2s2.5.7 2.7 2.2', accent) +
  path('M14 10h4M14 14h4', line);
export const shield: Glyph = ({ line, accent, soft }) =>
  `<path d="M12 3l8 3v6c0 4.5-3.2 7.6-8 9-4.8-1.4-8-4.5-8-9V6z" stroke="${line}" fill="${soft}"/>` +
  path('M8.5 12l2.5 2.5 4.5-5', accent);
export const percent: Glyph = ({ line, accent }) =>
  path('M18 6L6 18', line) + ring(7.5, 7.5, 2.6, accent) + ring(16.5, 16.5, 2.6, accent);
export const leaf: Glyph = ({ line, accent, soft }) =>
  `<path d="M20 4c-9-1-15 3-15 9.5a6 6 0 0 0 6 6c6.5 0 10-6.5 9-15.5z" stroke="${line}" fill="${soft}"/>` +
  path('M4 21c2-5 5-8.5 9.5-11', accent);
export const door: Glyph = ({ line, accent }) =>
  path('M13 3.5H5.5v17H13', line) + path('M10 12h10.5M16.5 8l4 4-4 4', accent);
export const chart: Glyph = ({ line, accent }) =>
  path('M3.5 20.5h17', line) + path('M5 15l4.5-4.5 3.5 3L20 6M15.5 5.5H20V10', accent);
export const picture: Glyph = ({ line, accent, soft }) =>
  frame({ line, accent, soft }, 3, 4, 18, 16) + path('M3.5 17l5-5 4 4 3-3 5 5', line) + ring(15.5, 8.8, 1.5, accent);
/**
 * Three half circles of radius 3 make the awning's lower edge, 3 × 6 = 18, from 21 back to 3. A
 * new width must keep that sum.
 */
export const shop: Glyph = ({ line, accent, soft }) =>
  path('M5 12v8.5h14V12', line) +
  `<path d="M4.5 3.5h15L21 9a3 3 0 0 1-6 0 3 3 0 0 1-6 0 3 3 0 0 1-6 0z" stroke="${line}" fill="${soft}"/>` +
  path('M10 20v-4.5h4V20', accent);
/** A speech bubble with four dots: a code by message. */
export const code: Glyph = ({ line, accent, soft }) =>
  `<path d="M6 4h12a3 3 0 0 1 3 3v7a3 3 0 0 1-3 3h-6l-5 4v-4H6a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3z" stroke="${line}" fill="${soft}"/>` +
  [7.2, 10.4, 13.6, 16.8].map(x => disc(x, 10.5, 1.15, accent)).join('');
