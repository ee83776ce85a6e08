import type { Worker } from 'tesseract.js';
import type { TextLine, TextWord } from '../../abilities';
import { evenLight, type Pixels } from './evenLight';
import { machineDigits } from './machineDigits';

/*
 * The reader of ID cards for browsers, which bring none. `readPrint` is all that the rest needs to know of this folder.
 * It was tuned on drawn cards (e2e/drawnCard): turned, blurred, worn, bent, in a shadow, under a lamp, all at once. No
 * real card has been before it. `npm run bench card` tells how well it reads; measure before and after a change.
 */

type Part = { text: string; bbox: { x0: number; y0: number; x1: number; y1: number } };

const wordOf = ({ text, bbox: { x0, y0, x1, y1 } }: Part): TextWord => ({
  text: text.trim(),
  x: x0,
  y: y0,
  width: x1 - x0,
  height: y1 - y0,
});

const LONG_NUMBER = 16;

/** The engine doesn't know the digits in which long numbers are printed for machines: those are read here. */
function withNumber(parts: Part[], read: (box: Part['bbox']) => string): Part[] {
  const isDigits = ({ text }: Part) => /\d{3}/.test(text);
  const first = parts.findIndex(isDigits);
  const last = parts.findLastIndex(isDigits);
  const found = parts.slice(first, last + 1);
  if (found.map(part => part.text.replace(/\W/g, '')).join('').length < LONG_NUMBER - 2) return parts;
  const bbox = {
    x0: Math.min(...found.map(part => part.bbox.x0)),
    y0: Math.min(...found.map(part => part.bbox.y0)),
    x1: Math.max(...found.map(part => part.bbox.x1)),
    y1: Math.max(...found.map(part => part.bbox.y1)),
  };
  const [text] = read(bbox).match(/\d{16}$/) ?? [];
  return text ? [...parts.slice(0, first), { text, bbox }, ...parts.slice(last + 1)] : parts;
}

/** The lines of print in a photo. */
export async function readPrint(engine: Worker, photo: Pixels): Promise<TextLine[]> {
  const { width, height } = photo;
  const picture = evenLight(photo);
  const grey = picture.subarray(picture.length - width * height);
  // A single sign at the very end is what the picture was cut at.
  const isCutEdge = ({ text, bbox }: Part) => text.length === 1 && bbox.x1 >= width - 1;
  // The engine takes any bytes, though its types don't say so.
  const { data } = await engine.recognize(picture as unknown as Blob, {}, { blocks: true, text: false });
  return (data.blocks ?? []).flatMap(block =>
    block.paragraphs.flatMap(paragraph =>
      paragraph.lines.map(line => ({
        ...wordOf(line),
        words: withNumber(
          line.words.filter(word => !isCutEdge(word)),
          box => machineDigits({ width, grey }, box),
        ).map(wordOf),
      })),
    ),
  );
}
