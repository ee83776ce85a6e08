import { box, disc, lines, navy, path, red, white } from './shapes';

const ground = '#BFDCEC';

/** An ID card of 104 by 66 with its title, rows and portrait. */
const card =
  box(0, 0, 104, 66, 0, ground) +
  lines(2.4, path('M34 8h36M42 14h20', navy)) +
  lines(3, path('M8 23h52', navy)) +
  lines(1.8, path('M8 31h44M8 37h38M8 43h42M8 49h34M8 55h40', navy, 'stroke-opacity=".75"')) +
  box(74, 23, 22, 28, 1, red) +
  disc(85, 33, 5.5, '#F2D0B0') +
  `<path d="M76 51c0-8 3-12 9-12s9 4 9 12z" fill="${navy}"/>`;

const framed = (content: string) =>
  `<clipPath id="frame">${box(0, 0, 104, 66, 6, white)}</clipPath><g clip-path="url(#frame)">${content}</g>`;

/** What a photo of a card should look like, and the two ways in which most go wrong. */
export const photoExamples = {
  good: framed(card),
  glare: framed(`${card}<ellipse cx="48" cy="34" rx="30" ry="14" fill="${white}" fill-opacity=".9"/>`),
  cut: framed(`<g transform="translate(-44 -14) scale(1.5)">${card}</g>`),
};
