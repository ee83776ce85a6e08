import type { TextLine, TextWord } from '../../platform/abilities';

/** What stands on one height of a card. */
export interface Row extends Omit<TextLine, 'text'> {
  /** From left to right, each where it would be if the card lay straight. */
  words: TextWord[];
}

export const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** How far lines fall with each pixel to the right. Lines that begin one below the other on the card tell it. */
const slopeOf = (aligned: TextWord[]) =>
  median(
    aligned.flatMap((one, at) =>
      aligned.slice(at + 1).flatMap(other => (one.y === other.y ? [] : [(one.x - other.x) / (other.y - one.y)])),
    ),
  ) ?? 0;

/**
 * Some recognisers report labels and values apart, and a card may lie turned: makes one row of each. What stands left of
 * all labels is the card's edge, taken for letters.
 */
export function joinRows(lines: TextLine[], isAligned: (line: TextLine) => boolean): Row[] {
  const aligned = lines.filter(isAligned).map(line => line.words.find(word => /\w{3}/.test(word.text)) ?? line);
  const slope = slopeOf(aligned);
  const edge = median(aligned.map(label => label.x + slope * label.y)) ?? 0;
  const level = (line: TextLine) => line.y + line.height / 2 - slope * (line.x + line.width / 2);
  const rows: TextLine[][] = [];
  for (const line of [...lines].sort((a, b) => level(a) - level(b))) {
    const row = rows.at(-1);
    const isSame = row?.[0] && level(line) - level(row[0]) < Math.min(line.height, row[0].height) / 2;
    if (isSame) row.push(line);
    else rows.push([line]);
  }
  return rows.map(row => {
    const parts = [...row].sort((a, b) => a.x - b.x);
    const words = parts
      .flatMap(line => line.words.map(word => ({ ...word, x: word.x + slope * word.y })))
      .filter(word => word.x + word.width > edge);
    const [x, y] = [parts[0]?.x ?? 0, Math.min(...parts.map(part => part.y))];
    const width = Math.max(...parts.map(part => part.x + part.width)) - x;
    const height = Math.max(...parts.map(part => part.y + part.height)) - y;
    return { words, x, y, width, height };
  });
}
