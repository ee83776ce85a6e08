/** Black on white: a grey for each pixel, row by row. */
interface Print {
  width: number;
  grey: Uint8Array;
}
type Box = { x0: number; y0: number; x1: number; y1: number };

const [COLUMNS, ROWS] = [5, 7];
/** Digits as printers draw them for machines, each with strokes that no other has. 2 is ink, 1 half of it. */
const SHAPES = [
  '22222 20002 20002 20002 20002 20002 22222',
  '02200 00200 00200 00200 00202 00202 22222',
  '22222 00002 00002 22222 20000 20000 22222',
  '22222 00002 00002 02222 00002 00002 22222',
  '20000 20011 20011 20011 22222 00011 00011',
  '12210 11000 11000 12222 00002 00002 12222',
  '20000 20000 20000 22222 20002 20002 22222',
  '22222 20002 00022 00220 00200 00200 00200',
  '02220 02020 02020 22222 20002 20002 22222',
  '22222 20002 20002 22222 00002 00002 00002',
].map(shape => Array.from(shape.replaceAll(' ', ''), ink => Number(ink) / 2));

/** Mean differences: a digit may be this unlike its shape, and must be that much less like any other. */
const [UNLIKE, APART] = [0.35, 0.05];

/** The runs of places from `from` to `to` that hold ink. */
function runs(from: number, to: number, hasInk: (at: number) => boolean): [number, number][] {
  const found: [number, number][] = [];
  let start = -1;
  for (let at = from; at <= to; at++) {
    const isInk = at < to && hasInk(at);
    if (isInk && start < 0) start = at;
    if (!isInk && start >= 0) {
      found.push([start, at]);
      start = -1;
    }
  }
  return found;
}

/** How much ink lies in each cell of a grid over the box; the fullest has 1. */
function inkIn({ width, grey }: Print, { x0, y0, x1, y1 }: Box): number[] {
  const edge = (from: number, to: number, share: number) => Math.round(from + (to - from) * share);
  const cells = Array.from({ length: COLUMNS * ROWS }, (_, cell) => {
    const [column, row] = [cell % COLUMNS, Math.floor(cell / COLUMNS)];
    const [left, right] = [edge(x0, x1, column / COLUMNS), edge(x0, x1, (column + 1) / COLUMNS)];
    const [top, bottom] = [edge(y0, y1, row / ROWS), edge(y0, y1, (row + 1) / ROWS)];
    let ink = 0;
    for (let y = top; y < bottom; y++) for (let x = left; x < right; x++) ink += 255 - (grey[y * width + x] ?? 255);
    return ink / Math.max(1, (right - left) * (bottom - top));
  });
  const most = Math.max(1, ...cells);
  return cells.map(ink => ink / most);
}

/** The digit whose shape the ink has; "?" when none fits, or two do. */
function digitOf(cells: number[]): string {
  const differences = SHAPES.map(
    shape => shape.reduce((sum, ink, cell) => sum + Math.abs(ink - (cells[cell] ?? 0)), 0) / shape.length,
  );
  const [best = 1, next = 1] = [...differences].sort((one, other) => one - other);
  return best > UNLIKE || next - best < APART ? '?' : String(differences.indexOf(best));
}

/** The digits in a box, "?" for each that can't be told for sure. */
export function machineDigits(print: Print, { x0, y0, x1, y1 }: Box): string {
  const isInk = (x: number, y: number) => (print.grey[y * print.width + x] ?? 255) < 128;
  const inkAcross = (y: number, left: number, right: number) => runs(left, right, x => isInk(x, y)).length > 0;
  const columns = runs(x0, x1, x => runs(y0, y1, y => isInk(x, y)).length > 0);
  const boxes = columns.map(([left, right]) => {
    const rows = runs(y0, y1, y => inkAcross(y, left, right));
    return { x0: left, x1: right, y0: rows[0]?.[0] ?? y0, y1: rows.at(-1)?.[1] ?? y1 };
  });
  const tallest = Math.max(...boxes.map(box => box.y1 - box.y0));
  return boxes
    .filter(box => box.y1 - box.y0 > 0.8 * tallest)
    .map(box => digitOf(inkIn(print, box)))
    .join('');
}
