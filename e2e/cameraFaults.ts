/** What comes between a card and a good photo of it. Each is 0 in a perfect one. */
export interface CameraFaults {
  /** How much smaller the card's far side is than its near one. */
  tilted?: number;
  /** How far the card's middle bulges, as a share of the frame's width. */
  bent?: number;
  /** The share of light that one corner of the frame lacks. */
  dim?: number;
  /** The share of light that a hand's shadow takes. */
  shadow?: number;
  /** How white a lamp's reflection on the card is. */
  glare?: number;
  /** Of the sensor, in levels of grey. */
  noise?: number;
  /** How coarsely the picture is compressed: 1 is a JPEG of half quality. */
  compressed?: number;
}

/** Of one colour after the other: red, green, blue, nothing. */
export interface Pixels {
  width: number;
  height: number;
  pixels: Uint8Array;
}

/** Where a point of the frame lies, from -1 to 1 across and in the same measure down. */
const placeOf = ({ width, height }: Pixels, at: number) => {
  const half = width / 2;
  return [((at % width) - half) / half, (Math.floor(at / width) - height / 2) / half] as const;
};

/** Each pixel shows what lies at another place of the picture, between whose pixels it finds its colour. */
function bend(picture: Pixels, { tilted = 0, bent = 0 }: CameraFaults): Pixels {
  if (!tilted && !bent) return picture;
  const { width, height, pixels } = picture;
  const result = new Uint8Array(pixels.length);
  for (let at = 0; at < width * height; at++) {
    const [across, down] = placeOf(picture, at);
    const far = 1 + (tilted / 2) * (across + down / 2);
    const x = Math.min(width - 2, Math.max(0, (width / 2) * (1 + across / far)));
    const y = height / 2 + (width / 2) * (down / far + 2 * bent * (1 - across * across));
    const row = Math.min(height - 2, Math.max(0, y));
    const [left, top] = [Math.floor(x), Math.floor(row)];
    const [right, low] = [x - left, row - top];
    const from = (top * width + left) * 4;
    for (let colour = 0; colour < 3; colour++) {
      const pixel = (offset: number) => pixels[from + offset + colour] ?? 0;
      const upper = pixel(0) * (1 - right) + pixel(4) * right;
      const lower = pixel(width * 4) * (1 - right) + pixel(width * 4 + 4) * right;
      result[at * 4 + colour] = upper * (1 - low) + lower * low;
    }
  }
  return { width, height, pixels: result };
}

/** From 0 to 1 as `value` passes from one edge to the other. */
const soft = (value: number, from: number, to: number) => {
  const share = Math.min(1, Math.max(0, (value - from) / (to - from)));
  return share * share * (3 - 2 * share);
};

function light(picture: Pixels, { dim = 0, shadow = 0, glare = 0, noise = 0 }: CameraFaults): void {
  const { pixels } = picture;
  // Always the same, so that a bad card stays the same bad card.
  let seed = 1;
  const random = () => {
    seed = (seed * 48_271) % 2_147_483_647;
    return seed / 2_147_483_647 - 0.5;
  };
  for (let at = 0; at < pixels.length / 4; at++) {
    const [across, down] = placeOf(picture, at);
    const left = 1 - dim * soft(across - down, -1.2, 1.2) - shadow * soft(across + 2 * down, 0.1, 0.3);
    const white = glare * (1 - soft(Math.hypot(across + 0.2, 1.4 * down), 0.05, 0.4));
    const grain = noise && noise * 2 * (random() + random() + random());
    for (let colour = 0; colour < 3; colour++) {
      const lit = (pixels[at * 4 + colour] ?? 0) * left;
      pixels[at * 4 + colour] = Math.min(255, Math.max(0, lit + (255 - lit) * white + grain));
    }
  }
}

const SIDE = 8;
/** Eight rows of eight values, one after the other. */
type Square = Float64Array;

const squareOf = (value: (row: number, column: number) => number): Square =>
  Float64Array.from({ length: SIDE * SIDE }, (_, at) => value(Math.floor(at / SIDE), at % SIDE));

const WAVES = squareOf(
  (wave, at) => Math.cos(((2 * at + 1) * wave * Math.PI) / (2 * SIDE)) * Math.sqrt((wave ? 2 : 1) / SIDE),
);
const TURNED = squareOf((row, column) => WAVES[column * SIDE + row] ?? 0);

/** The product of two matrices. */
function times(one: Square, other: Square): Square {
  const result = new Float64Array(SIDE * SIDE);
  for (let row = 0; row < SIDE; row++) {
    for (let column = 0; column < SIDE; column++) {
      let sum = 0;
      for (let at = 0; at < SIDE; at++) sum += (one[row * SIDE + at] ?? 0) * (other[at * SIDE + column] ?? 0);
      result[row * SIDE + column] = sum;
    }
  }
  return result;
}

/** Keeps only the coarse waves of each square of the picture, as a JPEG does. */
function compress({ width, height, pixels }: Pixels, strength: number): void {
  const steps = squareOf((row, column) => strength * (10 + 7 * (row + column)));
  for (let top = 0; top + SIDE <= height; top += SIDE) {
    for (let left = 0; left + SIDE <= width; left += SIDE) {
      const placeOf = (row: number, column: number) => ((top + row) * width + left + column) * 4;
      const before = squareOf((row, column) => pixels[placeOf(row, column) + 1] ?? 0);
      const waves = times(times(WAVES, before), TURNED).map((wave, at) => {
        const step = steps[at] ?? 1;
        return Math.round(wave / step) * step;
      });
      const after = times(times(TURNED, waves), WAVES);
      for (let at = 0; at < after.length; at++) {
        const place = placeOf(Math.floor(at / SIDE), at % SIDE);
        const change = (after[at] ?? 0) - (before[at] ?? 0);
        for (let colour = place; colour < place + 3; colour++) {
          pixels[colour] = Math.min(255, Math.max(0, (pixels[colour] ?? 0) + change));
        }
      }
    }
  }
}

/** A drawing as a camera would see it. */
export function photographed(drawing: Pixels, faults: CameraFaults): Pixels {
  const { width, height, pixels } = bend(drawing, faults);
  const picture = { width, height, pixels: Uint8Array.from(pixels) };
  light(picture, faults);
  if (faults.compressed) compress(picture, faults.compressed);
  return picture;
}
