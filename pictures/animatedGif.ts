/** Pixels as red, green, blue, opacity, the colours already weakened by the opacity; `wait` is in milliseconds. */
type Frame = { pixels: Uint8Array; wait: number };

const word = (value: number) => [value & 255, value >> 8];

/** Writes an animated GIF with one palette; colour 0 is transparent. `times` 0 repeats for ever. */
export function animatedGif(width: number, height: number, frames: Frame[], times: number): Buffer {
  const palette = new Map<number, number>();
  const indexed = frames.map(frame => toPalette(frame.pixels, palette));
  const colours = new Uint8Array(256 * 3);
  for (const [colour, index] of palette) colours.set([colour >> 16, (colour >> 8) & 255, colour & 255], index * 3);
  const repeat = times === 1 ? [] : [0x21, 0xff, 11, ...Buffer.from('NETSCAPE2.0'), 3, 1, ...word(times), 0];
  const parts: Uint8Array[] = [
    Buffer.from('GIF89a'),
    Uint8Array.from([...word(width), ...word(height), 0xf7, 0, 0]),
    colours,
    Uint8Array.from(repeat),
  ];
  frames.forEach((frame, i) => {
    // Each frame clears the one before it (disposal 2) and keeps colour 0 transparent.
    parts.push(
      Uint8Array.from([0x21, 0xf9, 4, 0x09, ...word(Math.round(frame.wait / 10)), 0, 0]),
      Uint8Array.from([0x2c, 0, 0, 0, 0, ...word(width), ...word(height), 0, 8]),
      blocks(compress(indexed[i] ?? new Uint8Array())),
    );
  });
  return Buffer.concat([...parts, Uint8Array.from([0x3b])]);
}

/** GIF knows no half-transparent pixel: soft edges are laid on white, the ground of every page that shows one. */
function toPalette(pixels: Uint8Array, palette: Map<number, number>): Uint8Array {
  const indices = new Uint8Array(pixels.length / 4);
  for (let i = 0; i < indices.length; i++) {
    const opacity = (pixels[i * 4 + 3] ?? 0) / 255;
    if (opacity < 0.05) continue;
    // Steps of 17 keep flat drawings within 255 colours.
    const [red, green, blue] = [0, 1, 2].map(part => {
      const onWhite = (pixels[i * 4 + part] ?? 0) + 255 * (1 - opacity);
      return Math.round(onWhite / 8.5) * 8.5;
    }) as [number, number, number];
    const colour = (Math.round(red) << 16) | (Math.round(green) << 8) | Math.round(blue);
    let index = palette.get(colour);
    if (index === undefined) {
      index = palette.size + 1;
      if (index > 255) throw new Error('An animated picture has more than 255 colours.');
      palette.set(colour, index);
    }
    indices[i] = index;
  }
  return indices;
}

/** The variable-length LZW of GIF, for 8-bit colours. */
function compress(indices: Uint8Array): Uint8Array {
  const clear = 256;
  const out: number[] = [];
  let held = 0;
  let bits = 0;
  let codeSize = 9;
  let next = clear + 2;
  let known = new Map<number, number>();
  const write = (code: number) => {
    held |= code << bits;
    bits += codeSize;
    while (bits >= 8) {
      out.push(held & 255);
      held >>>= 8;
      bits -= 8;
    }
  };
  write(clear);
  let run = indices[0] ?? 0;
  for (const colour of indices.subarray(1)) {
    const key = (run << 8) | colour;
    const code = known.get(key);
    if (code !== undefined) {
      run = code;
      continue;
    }
    write(run);
    if (next === 4096) {
      write(clear);
      known = new Map();
      codeSize = 9;
      next = clear + 2;
    } else {
      known.set(key, next);
      if (next === 1 << codeSize) codeSize++;
      next++;
    }
    run = colour;
  }
  write(run);
  write(clear + 1);
  if (bits > 0) out.push(held & 255);
  return Uint8Array.from(out);
}

/** Data goes in blocks of at most 255 bytes, ended by an empty one. */
function blocks(data: Uint8Array): Uint8Array {
  const parts: Uint8Array[] = [];
  for (let at = 0; at < data.length; at += 255) {
    const part = data.subarray(at, at + 255);
    parts.push(Uint8Array.from([part.length]), part);
  }
  return Buffer.concat([...parts, Uint8Array.from([0])]);
}
