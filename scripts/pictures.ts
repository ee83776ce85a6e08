// Draws every picture of the app from the sources in pictures/: npm run pictures
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { animatedGif } from '../pictures/animatedGif';
import { appPictures } from '../pictures/appPictures';
import { animations, pictures } from '../pictures/catalogue';
import { smallPng } from '../pictures/smallPng';

const root = join(__dirname, '..');
const roboto = (weight: string) => join(root, `node_modules/@expo-google-fonts/roboto/${weight}/Roboto_${weight}.ttf`);
const font = {
  fontFiles: [roboto('400Regular'), roboto('500Medium'), roboto('700Bold')],
  loadSystemFonts: false,
  defaultFontFamily: 'Roboto',
};

/**
 * Wraps the drawing in an SVG measured in its own units, then enlarges it by scale: 24 by 24 at
 * scale 3 comes out as 72 by 72 pixels. Texts find only the Roboto files named in font, so the
 * fonts of the machine don't change the result.
 */
function render(width: number, height: number, drawing: string, scale: number) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${drawing}</svg>`;
  return new Resvg(svg, { font, fitTo: { mode: 'zoom', value: scale } }).render();
}

/**
 * Notes the absolute path in drawn as well as writing the file. A picture written into the image
 * folder without this function would be deleted by the sweep at the end.
 */
function save(file: string, data: Uint8Array) {
  const target = join(root, file);
  mkdirSync(dirname(target), { recursive: true });
  writeFileSync(target, data);
  drawn.add(target);
}

/** Every picture has all of them: the browser asks for the file of its density without looking whether it is there. */
const DENSITIES = [1, 2, 3];

const folder = 'src/Assets/Images';
const drawn = new Set<string>();

for (const [name, { width, height, drawing }] of Object.entries(pictures)) {
  for (const density of DENSITIES) {
    const suffix = density === 1 ? '' : `@${density}x`;
    const picture = render(width, height, drawing, density);
    // Where smallPng gives no result, the renderer's own PNG is written.
    save(`${folder}/${name}${suffix}.png`, smallPng(picture) ?? picture.asPng());
  }
}

for (const [name, { size, times, frames }] of Object.entries(animations)) {
  // Frames are drawn on a field of 150 by 150 units: a size of 300 means scale 2, and stills as
  // large as the GIF is told.
  const stills = frames.map(({ drawing, wait }) => ({ pixels: render(150, 150, drawing, size / 150).pixels, wait }));
  save(`${folder}/${name}.gif`, animatedGif(size, size, stills, times));
}

for (const [name, { width, height, drawing }] of Object.entries(appPictures)) {
  save(`assets/${name}.png`, render(width, height, drawing, 1).asPng());
}

// A picture that has lost its source goes.
for (const file of readdirSync(join(root, folder), { recursive: true, withFileTypes: true })) {
  // Built from the same root as the paths in drawn, so the two compare as plain strings. The sweep
  // must follow the loops that fill drawn; it doesn't touch assets.
  const path = join(file.parentPath, file.name);
  if (file.isFile() && !drawn.has(path)) rmSync(path);
}
