import { crc32, deflateSync } from 'node:zlib';

/** Pixels as red, green, blue, opacity, the colours already weakened by the opacity. */
type Drawing = { width: number; height: number; pixels: Uint8Array };

const MOST = 256;

const number = (value: number) => {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value >>> 0);
  return bytes;
};

function chunk(type: string, data: Uint8Array) {
  const content = Buffer.concat([Buffer.from(type), data]);
  return Buffer.concat([number(data.length), content, number(crc32(content))]);
}

/** A PNG with a palette: less than half of the usual one. Nothing where a picture has more colours than fit into it. */
export function smallPng({ width, height, pixels }: Drawing): Buffer | undefined {
  const palette = new Map<number, number>();
  const rows = Buffer.alloc(height * (width + 1));
  for (let i = 0; i < width * height; i++) {
    const [red = 0, green = 0, blue = 0, opacity = 0] = pixels.subarray(4 * i, 4 * i + 4);
    const full = (part: number) => (opacity ? Math.min(255, Math.floor((part * 255) / opacity + 0.5)) : 0);
    const colour = ((full(red) << 24) | (full(green) << 16) | (full(blue) << 8) | opacity) >>> 0;
    let index = palette.get(colour);
    if (index === undefined) {
      index = palette.size;
      if (index === MOST) return undefined;
      palette.set(colour, index);
    }
    // Each row begins with a 0: its bytes are written as they are.
    rows[Math.floor(i / width) * (width + 1) + 1 + (i % width)] = index;
  }
  const colours = [...palette.keys()];
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    // 8 bits a pixel, as indices into the palette.
    chunk('IHDR', Buffer.concat([number(width), number(height), Buffer.from([8, 3, 0, 0, 0])])),
    chunk('PLTE', Buffer.from(colours.flatMap(colour => [colour >>> 24, (colour >>> 16) & 255, (colour >>> 8) & 255]))),
    chunk('tRNS', Buffer.from(colours.map(colour => colour & 255))),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
