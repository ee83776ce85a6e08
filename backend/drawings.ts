/*
 * Paints icons, logos, signs and banners as PNG, and writes PDF papers of one page. Each picture
 * is composed as SVG text and goes through `draw`, which renders it once and keeps the result in
 * `drawn` under a name. A paper is put together anew at each call. An unknown icon or banner
 * number gives undefined, which the caller has to handle.
 */
import { Resvg } from '@resvg/resvg-js';
import { pdfOf } from '../src/platform/files/pdfOf';
import { type Banner, banners } from './banners';
import { providers } from './prepaid/goods';
import { products } from './products';

const font = require.resolve('@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf');
/**
 * Entries stay as long as the process runs, so a name has to say which picture it is. The prefixes
 * keep an icon and a banner of the same number apart.
 */
const drawn = new Map<string, Buffer>();

/** Drawing takes a moment, and the same pictures are asked for again and again. */
function draw(name: string, width: number, svg: () => string): Buffer {
  const known = drawn.get(name);
  if (known) return known;
  const options = {
    fitTo: { mode: 'width' as const, value: width },
    font: { fontFiles: [font], loadSystemFonts: false, defaultFontFamily: 'Roboto' },
  };
  const png = Buffer.from(new Resvg(svg(), options).render().asPng());
  drawn.set(name, png);
  return png;
}

/**
 * `y` is the baseline of the text, not its middle. That is why a sign of size 26 in a circle round
 * 40 is set at 50.
 */
const text = (x: number, y: number, size: number, colour: string, content: string, more = '') =>
  `<text x="${x}" y="${y}" font-family="Roboto" font-size="${size}" fill="${colour}" ${more}>${content}</text>`;

export function drawIcon(id: number): Buffer | undefined {
  const icon = [...products, ...providers].find(({ icon }) => icon.id === id)?.icon;
  return (
    icon &&
    draw(
      `icon ${id}`,
      160,
      () =>
        `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 80 80"><rect width="80" height="80" rx="20" fill="${icon.colour}"/><circle cx="40" cy="40" r="27" fill="#fff"/>${text(40, 50, 26, icon.colour, icon.sign, 'text-anchor="middle"')}</svg>`,
    )
  );
}

/** A name on its colour, as wide as the end of a number field. */
export const drawLogo = (name: string, colour: string): Buffer =>
  draw(
    `logo ${name}`,
    270,
    () =>
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 90 40"><rect width="90" height="40" rx="6" fill="${colour}"/>${text(45, 26, 16, '#fff', name, 'text-anchor="middle"')}</svg>`,
  );

/** A letter on a round ground, for rows whose picture the server sends along. */
export const drawSign = (sign: string): Buffer =>
  draw(
    `sign ${sign}`,
    96,
    () =>
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48"><rect width="48" height="48" fill="#fff"/><circle cx="24" cy="24" r="21" fill="#1B75BB"/>${text(24, sign.length > 1 ? 29 : 32, sign.length > 1 ? 15 : 22, '#fff', sign, 'text-anchor="middle"')}</svg>`,
  );

/** A paper of one page that says what it is. */
export function drawPaper(title: string): Buffer {
  // PDF counts from the lower left corner: the title starts 60 points in and 740 up on a page 842
  // high, and the second text stands 40 lower, at 700.
  const words = `BT /F 28 Tf 60 740 Td (${title}) Tj 0 -40 Td /F 14 Tf (Contoh dokumen) Tj ET`;
  // References such as `2 0 R` count the objects in this order, so one put in between would shift
  // the numbers of those after it.
  const pdf = pdfOf([
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Count 1 /Kids [3 0 R] >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F 5 0 R >> >> >>',
    `<< /Length ${words.length} >>\nstream\n${words}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold >>',
  ]);
  return Buffer.from(pdf, 'base64');
}

/** A sheet with a large sign, above a title and its lines. */
const popUp = ({ colour, sign, titleId, lines }: Banner) => {
  const centred = (y: number, size: number, content: string) =>
    text(160, y, size, '#fff', content, 'text-anchor="middle"');
  // Rows start at 350 and step by 25, so two lines stand at 350 and 375. A fourth, at 425, would
  // fall outside the sheet, which ends at 420.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 420"><rect width="320" height="420" rx="16" fill="${colour}"/><circle cx="160" cy="150" r="112" fill="#fff" opacity=".12"/><circle cx="160" cy="150" r="82" fill="#fff"/>${text(160, 174, 68, colour, sign, 'text-anchor="middle"')}${centred(314, 28, titleId)}${lines.map((line, index) => centred(350 + index * 25, 18, line)).join('')}</svg>`;
};

const strip = ({ colour, titleId, lines }: Banner) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 130"><rect width="320" height="130" rx="16" fill="${colour}"/><circle cx="270" cy="90" r="70" fill="#fff" opacity=".14"/><circle cx="60" cy="130" r="40" fill="#fff" opacity=".1"/>${text(24, 44, 22, '#fff', titleId)}${lines.map((line, index) => text(24, 76 + index * 24, 17, '#fff', line)).join('')}</svg>`;

export function drawBanner(id: number): Buffer | undefined {
  const banner = banners.find(({ bannerId }) => bannerId === id);
  if (!banner) return undefined;
  // The width sets the scale and the height follows: a sheet of 320 by 420 becomes 640 by 840
  // pixels.
  return banner.contentType === 'POPUP'
    ? draw(`banner ${id}`, 640, () => popUp(banner))
    : draw(`banner ${id}`, 720, () => strip(banner));
}
