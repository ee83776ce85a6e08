import { similarity } from '../../core/similarity';
import type { TextLine } from '../../platform/abilities';
import { joinRows, type Row } from './joinRows';

/** The rows of an ID card from top to bottom, by the label in front of their value. */
const LABELS = {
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

export type RowName = keyof typeof LABELS;
const NAMES = Object.keys(LABELS) as RowName[];

interface KtpRow extends Row {
  value: string;
  /** How much what stands in front is like the row's label: 1 is equal. */
  likeness: number;
}
export type KtpRows = Partial<Record<RowName, KtpRow>>;

/** Below this, what stands in front isn't taken for the label. */
const LIKELY = 0.5;

const lettersOf = (text: string) => text.replace(/[^a-z]/gi, '');

/** How much the beginning of a text is like a label, and what follows it. */
function cutLabel(text: string, label: string) {
  let best = { likeness: 0, value: text };
  for (const { index } of text.matchAll(/\s|:|$/g)) {
    const likeness = similarity(lettersOf(text.slice(0, index)), lettersOf(label));
    if (likeness > best.likeness) best = { likeness, value: text.slice(index) };
  }
  const value = best.likeness < LIKELY ? text.slice(text.indexOf(':') + 1) : best.value;
  return { likeness: best.likeness, value: value.replace(/^\W+/, '').trim() };
}

/** Labels at the card's left edge. */
const isAligned = (text: string) =>
  [LABELS.nama, LABELS.lahir, LABELS.agama, LABELS.statusPerkawinan].some(
    label => cutLabel(text, label).likeness > 0.8,
  );

type Reading = { score: number; name?: RowName; row?: KtpRow; rest?: Reading };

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
      const { value, likeness } = cutLabel(row.text, LABELS[name]);
      const rest = below[back] ?? nothing;
      const taken = { score: rest.score + likeness + 0.1, name, row: { ...row, value, likeness }, rest };
      const others = [below[back + 1], current[back]].flatMap(other => other ?? []);
      current.push([taken, ...others].reduce((best, other) => (other.score > best.score ? other : best)));
    }
    below = current;
  }
  return below.at(-1) ?? nothing;
}

/** A card has no such signs: they are a thin letter. */
const withoutSigns = (line: TextLine) => ({ ...line, text: line.text.replace(/[!|]/g, 'I') });

/** What a recogniser has found on an ID card, by the card's rows. */
export function ktpRows(lines: TextLine[]): KtpRows {
  const found = joinRows(lines.map(withoutSigns), isAligned);
  const rows: KtpRows = {};
  for (let reading: Reading | undefined = align(found); reading; reading = reading.rest) {
    if (reading.name) rows[reading.name] = reading.row;
  }
  const { alamat, rtRw } = rows;
  if (alamat && rtRw) {
    // A long address goes on in lines without a label.
    const more = found.filter(({ y }) => y > alamat.y && y < rtRw.y);
    alamat.value = [alamat.value, ...more.map(row => row.text)].join(' ');
  }
  return rows;
}
