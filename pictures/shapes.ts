import { Colors } from '../src/components/theme/colors';

/** The pictures' palette, taken from the theme. */
export const navy: string = Colors.MAIN_PRIMARY;
export const blue: string = Colors.BUTTON_V2_BLUE;
export const sky: string = Colors.LIGHT_BLUE;
export const pale: string = Colors.ICON_BACKGROUND;
export const white: string = Colors.WHITE;
export const red: string = Colors.RED;
export const green = '#2E9E5B';
export const amber = '#F5A524';

/** The colours a drawing is made with: outline, the one part that stands out, and soft areas. */
export type Ink = { line: string; accent: string; soft: string };
export const duo: Ink = { line: navy, accent: blue, soft: pale };
export const one = (colour: string): Ink => ({ line: colour, accent: colour, soft: 'none' });

export const path = (d: string, stroke: string, more = '') => `<path d="${d}" stroke="${stroke}" ${more}/>`;
export const area = (d: string, fill: string) => `<path d="${d}" fill="${fill}" stroke="none"/>`;
export const disc = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" stroke="none"/>`;
export const box = (x: number, y: number, width: number, height: number, r: number, fill: string, stroke = 'none') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${r}" fill="${fill}" stroke="${stroke}"/>`;

export const words = (
  text: string,
  x: number,
  y: number,
  size: number,
  { colour = navy, weight = 700, anchor = 'middle' } = {},
) =>
  `<text x="${x}" y="${y}" font-family="Roboto" font-weight="${weight}" font-size="${size}" text-anchor="${anchor}" fill="${colour}" stroke="none">${text}</text>`;

/** Lines have round ends and one weight, given in points of the finished picture. */
export const lines = (weight: number, content: string) =>
  `<g fill="none" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round">${content}</g>`;

export type Glyph = (ink: Ink) => string;

/** Puts a glyph, drawn on a grid of 24, into a square of `size` points. */
export function place(glyph: Glyph, x: number, y: number, size: number, ink = duo, weight = 2): string {
  const scale = size / 24;
  return `<g transform="translate(${x} ${y}) scale(${scale})">${lines(weight / scale, glyph(ink))}</g>`;
}

/** A picture in points, as it is shown. */
export type Picture = { width: number; height: number; drawing: string };
