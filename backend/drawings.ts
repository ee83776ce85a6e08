import { Resvg } from '@resvg/resvg-js';
import { banners } from './banners';
import { products } from './products';

const font = require.resolve('@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf');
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

const text = (x: number, y: number, size: number, colour: string, content: string, more = '') =>
  `<text x="${x}" y="${y}" font-family="Roboto" font-size="${size}" fill="${colour}" ${more}>${content}</text>`;

export function drawIcon(id: number): Buffer | undefined {
  const icon = products.find(product => product.icon.id === id)?.icon;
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

/** A letter on a round ground, for rows whose picture the server sends along. */
export const drawSign = (sign: string): Buffer =>
  draw(
    `sign ${sign}`,
    96,
    () =>
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48"><rect width="48" height="48" fill="#fff"/><circle cx="24" cy="24" r="21" fill="#1B75BB"/>${text(24, 32, 22, '#fff', sign, 'text-anchor="middle"')}</svg>`,
  );

export function drawBanner(id: number): Buffer | undefined {
  const banner = banners.find(({ bannerId }) => bannerId === id);
  if (!banner) return undefined;
  const { colour, titleId, lines } = banner;
  const tall = banner.contentType === 'POPUP';
  return draw(`banner ${id}`, tall ? 640 : 720, () => {
    const height = tall ? 420 : 130;
    const body = lines.map((line, index) => text(24, (tall ? 130 : 76) + index * 24, 17, '#fff', line)).join('');
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 ${height}"><rect width="320" height="${height}" rx="16" fill="${colour}"/><circle cx="270" cy="${height - 40}" r="${tall ? 110 : 70}" fill="#fff" opacity=".14"/><circle cx="60" cy="${height}" r="${tall ? 80 : 40}" fill="#fff" opacity=".1"/>${text(24, tall ? 84 : 44, tall ? 27 : 22, '#fff', titleId)}${body}</svg>`;
  });
}
