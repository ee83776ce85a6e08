import { similarity } from '../../core/similarity';
import type { TextLine, TextWord } from '../../platform/abilities';
import { joinRows, median, type Row } from './joinRows';

/** The rows of an ID card from top to bottom, by the label in front of their value. */
const KTP_LABELS = {
  provinsi: 'provinsi',
  kota: '',
  nik: 'nik',
  nama: 'nama',
  lahir: 'tempat/tgl lahir',
  jenisKelamin: 'jenis kelamin',
  alamat: 'alamat',
  rtRw: 'rt/rw',
  kelurahan: 'kel/desa',
  kecamatan: 'kecamatan',
  agama: 'agama',
  statusPerkawinan: 'status perkawinan',
  pekerjaan: 'pekerjaan',
  kewarganegaraan: 'kewarganegaraan',
  berlakuHingga: 'berlaku hingga',
};

export type RowName = keyof typeof KTP_LABELS;
const NAMES = Object.keys(KTP_LABELS) as RowName[];

interface KtpRow extends Row {
  value: string;
  /** How much what stands in front is like the row's label: 1 is equal. */
  likeness: number;
  /** Nothing is missing before or within the value, where a lamp may have blotted it out. */
  isWhole: boolean;
}
export type KtpRows = Partial<Record<RowName, KtpRow>>;

/** Below this, what stands in front isn't taken for the label. */
const LIKELY = 0.5;
/** No two words of a value stand further apart, in heights of their row. */
const GAP = 2;

const textOf = (words: TextWord[]) => words.map(word => word.text).join(' ');
const lettersOf = (words: TextWord[]) => words.map(word => word.text.replace(/[^a-z]/gi, '')).join('');

/** How much the first words are like a label, and those that follow it. */
function cutLabel(words: TextWord[], label: string) {
  let [likeness, length] = [0, 0];
  for (let count = 1; count <= words.length; count++) {
    const own = similarity(lettersOf(words.slice(0, count)), label.replace(/[^a-z]/g, ''));
    if (own > likeness) [likeness, length] = [own, count];
  }
  if (likeness < LIKELY) length = words.findIndex(word => word.text === ':') + 1;
  const first = words.findIndex((word, at) => at >= length && /\w/.test(word.text));
  return { likeness, value: first < 0 ? [] : words.slice(first) };
}

/** Labels at the card's left edge. */
const isAligned = ({ words }: TextLine) =>
  [
    KTP_LABELS.nama,
    KTP_LABELS.lahir,
    KTP_LABELS.agama,
    KTP_LABELS.statusPerkawinan,
    KTP_LABELS.pekerjaan,
    KTP_LABELS.berlakuHingga,
  ].some(label => cutLabel(words, label).likeness > 0.8);

type LabelledRow = Row & ReturnType<typeof cutLabel>;
type Reading = { score: number; name?: RowName; row?: LabelledRow; rest?: Reading };

/**
 * Lays the rows of the card on those found, in their order and so that the labels fit best: a label that came off
 * badly is known by its neighbours, and what fits nowhere is left out.
 */
function align(found: Row[]): Reading {
  const nothing: Reading = { score: 0 };
  let below: Reading[] = Array(found.length + 1).fill(nothing);
  for (const name of NAMES.toReversed()) {
    const current: Reading[] = [nothing];
    for (const [back, row] of found.toReversed().entries()) {
      const { value, likeness } = cutLabel(row.words, KTP_LABELS[name]);
      const rest = below[back] ?? nothing;
      const taken = { score: rest.score + likeness + 0.1, name, row: { ...row, value, likeness }, rest };
      const others = [below[back + 1], current[back]].flatMap(other => other ?? []);
      current.push([taken, ...others].reduce((best, other) => (other.score > best.score ? other : best)));
    }
    below = current;
  }
  return below.at(-1) ?? nothing;
}

/** A colon may stick to its label or its value. A card has no "!" and "|": they are a thin letter. */
const wordsOf = ({ words }: TextLine): TextWord[] =>
  words.flatMap(({ text, x, width, ...word }) => {
    const perLetter = width / text.length;
    return Array.from(text.matchAll(/:|[^:]+/g), ({ 0: part, index }) => ({
      ...word,
      text: part.replace(/[!|]/g, 'I'),
      x: x + index * perLetter,
      width: part.length * perLetter,
    }));
  });

/** The words before the first wide gap: what follows belongs to the portrait, or stands behind what a lamp has blotted out. */
function untilGap(words: TextWord[], height: number): TextWord[] {
  const end = words.findIndex((word, at) => {
    const before = words[at - 1];
    return before && word.x - before.x - before.width > GAP * height;
  });
  return end < 0 ? words : words.slice(0, end);
}

/** Nothing but single signs was left out: the portrait's edge is often taken for one. */
const isAll = (words: TextWord[], kept: TextWord[]) => words.slice(kept.length).every(word => word.text.length < 2);

/** What a recogniser has found on an ID card, by the card's rows. */
export function ktpRows(lines: TextLine[]): KtpRows {
  const found = joinRows(
    lines.map(line => ({ ...line, words: wordsOf(line) })),
    isAligned,
    // A sign or two are the card's edge or its pattern.
  ).filter(row => textOf(row.words).length > 2);
  const labelled: [RowName, LabelledRow][] = [];
  for (let reading: Reading | undefined = align(found); reading; reading = reading.rest) {
    if (reading.name && reading.row) labelled.push([reading.name, reading.row]);
  }
  // All values but the title's begin one below the other.
  const column = median(labelled.flatMap(([, { value }]) => value[0]?.x ?? [])) ?? 0;
  const isAtColumn = ([first]: TextWord[], { height }: Row) => !first || first.x < column + GAP * height;
  const rows: KtpRows = {};
  for (const [name, row] of labelled) {
    // The blood type stands far behind the gender.
    const value = name === 'jenisKelamin' ? row.value : untilGap(row.value, row.height);
    const isTitle = name === 'provinsi' || name === 'kota';
    const last = value.at(-1);
    rows[name] = {
      ...row,
      // What follows the value isn't part of the row.
      width: last ? last.x + last.width - row.x : row.width,
      value: textOf(value).replace(/^\W+/, ''),
      isWhole: isAll(row.value, value) && (isTitle || isAtColumn(value, row)),
    };
  }
  const { alamat, rtRw } = rows;
  if (alamat && rtRw) {
    // A long address goes on in lines without a label, below its beginning.
    const isBelow = ({ y, words, height }: Row) => y > alamat.y && y < rtRw.y && (words[0]?.x ?? 0) > column - height;
    for (const row of found.filter(isBelow)) {
      const words = untilGap(row.words, row.height);
      alamat.value += ` ${textOf(words)}`;
      alamat.isWhole &&= isAll(row.words, words) && isAtColumn(words, row);
    }
  }
  return rows;
}
