// What a browser's fake camera sees: --use-file-for-fake-video-capture=FILE.
// npx tsx e2e/cameraFile.ts FILE NAME writes the card of one of the people, or an empty table without a name.
import { writeFileSync } from 'node:fs';
import { photographed } from './cameraFaults';
import { type CardLook, onTable, type PrintedCard, render } from './drawnCard';
import { people } from './people';

/** One frame of a film without sound: first how light each pixel is, then its colour, one value for four pixels. */
function film(width: number, height: number, pixels: Uint8Array): Buffer {
  const light = Buffer.alloc(width * height);
  const blue = Buffer.alloc(light.length / 4);
  const red = Buffer.alloc(light.length / 4);
  for (let at = 0; at < light.length; at++) {
    const [r = 0, g = 0, b = 0] = pixels.subarray(at * 4, at * 4 + 3);
    light[at] = 16 + 0.257 * r + 0.504 * g + 0.098 * b;
    const [x, y] = [at % width, Math.floor(at / width)];
    if (x % 2 || y % 2) continue;
    const quarter = (y / 2) * (width / 2) + x / 2;
    blue[quarter] = 128 - 0.148 * r - 0.291 * g + 0.439 * b;
    red[quarter] = 128 + 0.439 * r - 0.368 * g - 0.071 * b;
  }
  const head = `YUV4MPEG2 W${width} H${height} F15:1 Ip A1:1 C420\nFRAME\n`;
  return Buffer.concat([Buffer.from(head), light, blue, red]);
}

/** Writes what a camera sees that is held over a table, with a card on it or without. */
export function writeCameraFile(path: string, card?: PrintedCard, look: CardLook = {}): void {
  const drawing = render(onTable(card, look), undefined, look.resolution);
  const { width, height, pixels } = photographed(drawing, look);
  writeFileSync(path, film(width, height, pixels));
}

if (require.main === module) {
  const [path = 'card.y4m', name] = process.argv.slice(2);
  writeCameraFile(path, people[name as keyof typeof people]);
}
