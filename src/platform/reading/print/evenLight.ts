/** Side of the squares in which the light is measured, in pixels: larger than a letter's line is thick. */
const SQUARE = 16;
/** Shares of the paper's brightness: what is darker than the first is ink, and what is lighter than the second never. */
const [DARKEST, LIGHTEST] = [0.35, 0.88];
/** From the paper down to the ink: up to here it counts as paper. */
const PAPER = 0.14;
/** Paper as bright as this has a lamp's reflection on it, under which ink is pale. */
const GLARE = 243;

export type Pixels = Pick<ImageData, 'width' | 'height' | 'data'>;

/** Each colour but black is bright in one of its three parts: coloured patterns fade, and letters stay. */
function brightnessOf({ data }: Pixels): Uint8Array {
  const bright = new Uint8Array(data.length / 4);
  for (let at = 0; at < bright.length; at++) {
    bright[at] = Math.max(data[at * 4] ?? 0, data[at * 4 + 1] ?? 0, data[at * 4 + 2] ?? 0);
  }
  return bright;
}

/** How bright the paper is in a square, and its darkest place. */
function measure(bright: Uint8Array, width: number, left: number, top: number) {
  const values: number[] = [];
  const bottom = Math.min(bright.length / width, top + SQUARE) - 1;
  const right = Math.min(width, left + SQUARE) - 1;
  for (let y = top; y < bottom; y++) {
    for (let at = y * width + left; at < y * width + right; at++) {
      // Four together, as a single pixel may be noise.
      const [below, beside] = [bright[at + width] ?? 0, bright[at + 1] ?? 0];
      values.push(((bright[at] ?? 0) + beside + below + (bright[at + width + 1] ?? 0)) / 4);
    }
  }
  const meanFrom = (least: number) => {
    let [sum, count] = [0, 0];
    for (const value of values) {
      if (value < least) continue;
      sum += value;
      count++;
    }
    return count ? sum / count : 255;
  };
  return { paper: meanFrom(meanFrom(0)), darkest: Math.min(255, ...values) };
}

/**
 * Turns a photo of print into black on white, whatever light fell on it: each place is compared with the paper and the
 * ink around it. Gives a PGM file, which is a line of text and the greys.
 */
export function evenLight(picture: Pixels): Uint8Array<ArrayBuffer> {
  const { width, height } = picture;
  const head = new TextEncoder().encode(`P5 ${width} ${height} 255\n`);
  const file = new Uint8Array(head.length + width * height);
  file.set(head);
  const bright = brightnessOf(picture);
  const across = Math.ceil(width / SQUARE);
  const down = Math.ceil(height / SQUARE);
  const squares = Array.from({ length: across * down }, (_, at) =>
    measure(bright, width, (at % across) * SQUARE, Math.floor(at / across) * SQUARE),
  );
  const papers = squares.map(({ paper }) => paper);
  const inks = squares.map(({ paper }, at) => {
    if (paper < GLARE) return paper * DARKEST;
    // Letters near by tell how pale.
    const near = [-across, 0, across].flatMap(row =>
      [-1, 0, 1].map(column => squares[at + row + column]?.darkest ?? 255),
    );
    const share = Math.min(...near) / paper;
    return paper * (share < LIGHTEST ? Math.max(DARKEST, share) : DARKEST);
  });
  /** The values at one height of the picture, between the middles of two rows of squares. */
  const rowAt = (values: number[], y: number) => {
    const row = Math.min(down - 1, Math.max(0, (y + 0.5) / SQUARE - 0.5));
    const upper = Math.floor(row) * across;
    const lower = Math.ceil(row) * across;
    return Float32Array.from({ length: across }, (_, column) => {
      const value = values[upper + column] ?? 0;
      return value + ((values[lower + column] ?? 0) - value) * (row % 1);
    });
  };
  for (let y = 0; y < height; y++) {
    const paper = rowAt(papers, y);
    const ink = rowAt(inks, y);
    for (let x = 0; x < width; x++) {
      const column = Math.min(across - 1, Math.max(0, (x + 0.5) / SQUARE - 0.5));
      const left = Math.floor(column);
      const right = Math.ceil(column);
      const part = column - left;
      const white = (paper[left] ?? 0) * (1 - part) + (paper[right] ?? 0) * part;
      const black = (ink[left] ?? 0) * (1 - part) + (ink[right] ?? 0) * part;
      const at = y * width + x;
      const grey = (255 * ((bright[at] ?? 0) - black)) / ((white - black) * (1 - PAPER));
      file[head.length + at] = Math.min(255, Math.max(0, grey));
    }
  }
  return file;
}
