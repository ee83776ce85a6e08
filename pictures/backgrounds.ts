/*
 * Builds the background drawings as a table from a picture's path to its size and SVG markup.
 * Three helpers fix the format: whole pages, squares scaled to size, and bands that take their
 * drawing as it is. The catalogue spreads this table into its own.
 */
import { darkGround, risingPaths } from './grounds';
import { partnerMark } from './logo';
import { clearPrice, newcomer, oneForm, onTime, smallShop, welcomePage } from './scenes';
import { box, navy, type Picture, pale, words } from './shapes';

/**
 * Scenes are drawn on 240 by 240: size 324 scales them by 1.35, size 216 by 0.9.
 */
const square = (size: number, drawing: string): Picture => ({
  width: size,
  height: size,
  drawing: `<g transform="scale(${size / 240})">${drawing}</g>`,
});
const page = (drawing: string): Picture => ({ width: 360, height: 800, drawing });
const band = (width: number, height: number, drawing: string): Picture => ({ width, height, drawing });

/**
 * In the curved header one path is both the fill and the clip, so the lines end at its edge; that
 * edge sinks from 440 at the sides to 470 in the middle, within the height of 480.
 */
export const backgrounds: Record<string, Picture> = {
  'Backgrounds/S1': page(
    welcomePage(
      ['Biaya jelas', 'sejak awal'],
      ['Lihat seluruh biaya dan tanggal', 'jatuh tempo sebelum mengajukan.'],
      clearPrice,
    ),
  ),
  'Backgrounds/S2': page(
    welcomePage(['Cukup dari', 'ponsel Anda'], ['Isi data dan foto dokumen', 'langsung di aplikasi.'], oneForm),
  ),
  'Backgrounds/S3': page(
    welcomePage(['Bayar tepat', 'waktu'], ['Tagihan dan riwayat pembayaran', 'selalu dapat Anda lihat.'], onTime),
  ),
  'Backgrounds/BgNoLogin': square(324, newcomer),
  'Backgrounds/BgStatusUserPage': square(216, smallShop),
  'Backgrounds/BgKasviroHeaderV2': band(
    360,
    480,
    `<path id="e" d="M0 0h360v440q-180 60-360 0z" fill="${navy}"/><clipPath id="edge"><use href="#e"/></clipPath><g clip-path="url(#edge)">${risingPaths(360, 480, '#324360')}</g>`,
  ),
  'Backgrounds/headDisc': band(
    360,
    240,
    `${darkGround(360, 240)}<g transform="translate(90 20) scale(.75)">${smallShop}</g>`,
  ),
  'Backgrounds/bankPravenko': band(
    340,
    160,
    `<clipPath id="edge">${box(0, 0, 340, 160, 14, '#000')}</clipPath><g clip-path="url(#edge)">${box(0, 0, 340, 160, 0, pale)}${risingPaths(340, 160, '#C2E6FA')}</g>` +
      `<g transform="translate(24 24) scale(1.2)">${partnerMark}</g>${words('Bank Pravenko', 28, 118, 24, { anchor: 'start' })}`,
  ),
};
