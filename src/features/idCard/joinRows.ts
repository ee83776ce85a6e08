import type { TextLine } from '../../platform/abilities';

/** What stands on one height of a card. */
export type Row = Omit<TextLine, 'words'>;

/** How far lines fall with each pixel to the right. Lines that begin one below the other on the card tell it. */
function slopeOf(aligned: TextLine[]): number {
  const [top, ...rest] = aligned.toSorted((a, b) => a.y - b.y);
  const bottom = rest.at(-1);
  return top && bottom && bottom.y > top.y ? (top.x - bottom.x) / (bottom.y - top.y) : 0;
}

/** Some recognisers report labels and values apart, and a card may lie turned: makes one text of each row. */
export function joinRows(lines: TextLine[], isAligned: (text: string) => boolean): Row[] {
  const slope = slopeOf(lines.filter(line => isAligned(line.text)));
  const level = (line: TextLine) => line.y + line.height / 2 - slope * (line.x + line.width / 2);
  const rows: TextLine[][] = [];
  for (const line of lines.toSorted((a, b) => level(a) - level(b))) {
    const row = rows.at(-1);
    const isSame = row?.[0] && level(line) - level(row[0]) < Math.min(line.height, row[0].height) / 2;
    if (isSame) row.push(line);
    else rows.push([line]);
  }
  return rows.map(row => {
    const parts = row.toSorted((a, b) => a.x - b.x);
    const [x, y] = [parts[0]?.x ?? 0, Math.min(...parts.map(part => part.y))];
    const width = Math.max(...parts.map(part => part.x + part.width)) - x;
    const height = Math.max(...parts.map(part => part.y + part.height)) - y;
    return { text: parts.map(part => part.text).join(' '), x, y, width, height };
  });
}
