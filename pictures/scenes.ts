import * as glyphs from './glyphs';
import { logo } from './logo';
import { area, blue, box, disc, green, lines, navy, pale, path, place, sky, white, words } from './shapes';

// Scenes stand on a grid of 240, on one pale disc, with lines of 3.

const ground = disc(120, 120, 108, pale);
const scene = (...parts: string[]) => lines(3, ground + parts.join(''));
const handset = (x: number, y: number, inside: string) =>
  `<g transform="translate(${x} ${y})">${box(0, 0, 88, 164, 15, white, navy)}${path('M38 12h12', navy)}${inside}</g>`;
const badge = (x: number, y: number, r: number, colour: string, glyph = glyphs.tick) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${colour}" stroke="${white}" stroke-width="4"/>` +
  place(glyph, x - r * 0.62, y - r * 0.62, r * 1.24, { line: white, accent: white, soft: 'none' }, 3);
const rupiah = (x: number, y: number, r: number) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${white}" stroke="${navy}"/><circle cx="${x}" cy="${y}" r="${r - 7}" stroke="${sky}" stroke-width="2"/>` +
  words('Rp', x, y + r * 0.27, r * 0.75, { colour: navy });

/** A price list on a phone: what a loan costs, before asking for it. */
export const clearPrice = scene(
  handset(
    72,
    38,
    [44, 66, 88].map(y => path(`M14 ${y}h24`, sky) + path(`M56 ${y}h18`, navy)).join('') +
      path('M14 104h60', '#DBDBDB') +
      box(13, 120, 62, 24, 12, blue) +
      path('M34 132h20', white),
  ),
  rupiah(172, 166, 28),
  badge(74, 62, 17, green),
);

/** An identity card in the camera's frame. */
export const oneForm = scene(
  path(
    'M40 88V72a12 12 0 0 1 12-12h16M172 60h16a12 12 0 0 1 12 12v16M200 152v16a12 12 0 0 1-12 12h-16M68 180H52a12 12 0 0 1-12-12v-16',
    blue,
  ),
  box(58, 78, 124, 84, 10, white, navy),
  `<circle cx="87" cy="108" r="11" stroke="${navy}" fill="${pale}"/>`,
  `<path d="M69 144c1-13 7-18 18-18s17 5 18 18z" stroke="${navy}" fill="${pale}"/>`,
  path('M121 102h44M121 120h44M121 138h26', sky),
  badge(182, 166, 19, green),
);

/** A due date that is kept. */
export const onTime = scene(
  box(56, 58, 128, 122, 14, white, navy),
  area('M57.5 92V72a12.5 12.5 0 0 1 12.5-12.5h100a12.5 12.5 0 0 1 12.5 12.5v20z', sky),
  path('M56 93h128M88 46v24M152 46v24', navy),
  [0, 1, 2, 3].map(i => disc(80 + i * 26.7, 114, 4.5, '#BCD3E6')).join(''),
  [0, 1, 2].map(i => disc(80 + i * 26.7, 136, 4.5, '#BCD3E6')).join(''),
  disc(80, 158, 4.5, '#BCD3E6'),
  `<circle cx="160" cy="136" r="12" stroke="${blue}"/>${disc(160, 136, 4.5, blue)}`,
  rupiah(74, 178, 24),
  badge(176, 176, 20, green),
);

/** A small shop: whom the loans are for. */
export const smallShop = scene(
  path('M36 190h168', navy),
  box(58, 104, 108, 86, 4, white, navy),
  box(74, 122, 42, 34, 4, pale, navy),
  box(130, 130, 24, 60, 3, sky, navy),
  path('M148 160v3', white),
  [0, 1, 2, 3]
    .map(i => `<path d="M${48 + i * 32} 62h32v38a16 16 0 0 1-32 0z" fill="${i % 2 ? white : blue}" stroke="${navy}"/>`)
    .join(''),
  path('M46 62h132', navy),
  path('M84 146c4-9 18-9 22 0', navy),
  `<circle cx="95" cy="134" r="5" stroke="${navy}"/>`,
  rupiah(180, 170, 24),
);

/** A phone that waits for a person: the way in for newcomers. */
export const newcomer = scene(
  handset(
    76,
    38,
    `<circle cx="44" cy="58" r="15" stroke="${navy}" fill="${pale}"/><path d="M18 108c1-19 10-27 26-27s25 8 26 27z" stroke="${navy}" fill="${pale}"/>` +
      box(13, 124, 62, 22, 11, blue) +
      path('M34 135h20', white),
  ),
  badge(166, 70, 20, blue, glyphs.plus),
  path('M46 128h14M40 146h20M180 128h20M180 146h14', sky),
);

/** Money that grows by steps: a higher limit. */
export const higherLimit = scene(
  box(52, 142, 34, 38, 6, white, navy),
  box(103, 112, 34, 68, 6, white, navy),
  box(154, 78, 34, 102, 6, sky, navy),
  path('M40 180h160', navy),
  path('M56 112L124 66M104 64l20 2-6 19', blue),
);

/** A page of the welcome: scene, headline and a sentence, clear of the buttons at the foot. */
export const welcomePage = (title: string[], text: string[], scenePart: string) =>
  `<rect width="360" height="800" fill="${white}"/><g transform="translate(119.5 106)">${logo(121, 30)}</g><g transform="translate(50 176) scale(1.083)">${scenePart}</g>` +
  title.map((line, i) => words(line, 180, 490 + i * 34, 27)).join('') +
  text
    .map((line, i) => words(line, 180, 490 + title.length * 34 + 4 + i * 23, 16, { weight: 400, colour: '#555555' }))
    .join('');
