import { millisToDate, textToMillis } from '../../core/dateHelpers';
import { birthInNik } from '../../core/nik';
import { editDistance, similarity } from '../../core/similarity';
import { LIFELONG } from '../../core/stores/emptyKtpRecord';
import type { TextLine } from '../../platform/abilities';
import type { KtpData } from './KtpData';
import { type KtpRows, ktpRows, type RowName } from './ktpRows';

/** With fewer it isn't an ID card, or none that can be read. */
const LEAST_LABELS = 7;
/** Without them it isn't one either. */
const KTP_REQUIRED_WORDS = ['nik', 'nama'] as const;

const LOOK_ALIKES: Record<string, string> = { O: '0', D: '0', Q: '0', I: '1', L: '1', Z: '2', S: '5', B: '8', b: '6' };

/** A name has no digits: those are letters that were taken for them. */
const nameOf = (text: string) =>
  text
    .replace(/1/g, 'I')
    .replace(/0/g, 'O')
    .replace(/[^A-Z ]/gi, '')
    .trim();

/** "VETERAN 1I —" is "VETERAN II". */
const addressOf = (text: string) =>
  text.replace(/[^\w.)]+$/, '').replace(/\b[1I]*I[1I]*\b/g, numeral => 'I'.repeat(numeral.length));

/** The digits of a number, also those that were taken for letters. */
const digitsOf = (text: string) =>
  text
    .replace(/[ODQILZSB]/gi, letter => LOOK_ALIKES[letter] ?? LOOK_ALIKES[letter.toUpperCase()] ?? '')
    .replace(/\D/g, '');

/** Sixteen digits, among what the card's pattern was taken for. */
const nikOf = (text: string) =>
  text
    .split(' ')
    .map(digitsOf)
    .find(word => word.length === 16) ?? digitsOf(text).slice(0, 16);

/**
 * A number repeats the birth date, which is printed in plainer digits. One digit or two that differ were misread;
 * more are another matter.
 */
function withBirth(nik: string, birth: number | '', gender: string): string {
  if (nik.length !== 16 || birth === '' || !gender) return nik;
  const own = birthInNik(birth, gender === 'PEREMPUAN' ? 'P' : 'L');
  return editDistance(nik.slice(6, 12), own) > 2 ? nik : nik.slice(0, 6) + own + nik.slice(12);
}

/** The day that the last eight digits of a text name; "" for one that doesn't exist. */
const dayAt = (text: string) => textToMillis(digitsOf(text).slice(-8), 'DDMMYYYY') ?? '';

/** "BANDUNG, 05-03-1990" */
function birthOf(text: string) {
  const [whole = '', place = ''] = text.match(/^(.*?)[\s,.:;]*(?:[\dODQILZSB][\s.:-]*){8}$/i) ?? [];
  return { alamatTglLahir: whole ? place : text, tglLahir: whole && dayAt(text) };
}

/** "PEREMPUAN Gol. Darah : O" */
function genderOf(text: string) {
  const [gender = '', ...rest] = text.split(/\s+(?=g[o0]l)/i);
  const blood = rest.join(' ').match(/\W(AB|[ABO0-])\s?[+-]?$/i)?.[1] ?? '';
  const genders = ['LAKI-LAKI', 'PEREMPUAN'];
  return {
    jenisKelamin: genders.find(name => similarity(name, gender) > 0.4) ?? '',
    golDarah: blood.toUpperCase().replace('0', 'O'),
  };
}

/** "003/007", where the stroke may have been taken for a digit. */
function neighbourhoodOf(text: string) {
  const [, rt = '', rw = ''] = text.match(/^\s*(\w{3})\s*\W?\w?\s*(\w{3})$/) ?? text.match(/^(\w+)\W+(\w+)/) ?? [];
  return { rt: digitsOf(rt), rw: digitsOf(rw) };
}

const validityOf = (text: string) => (similarity(text, LIFELONG) > 0.4 ? LIFELONG : millisToDate(dayAt(text)));

/** The rows with more than one value. */
const SHARED = {
  alamatTglLahir: 'lahir',
  tglLahir: 'lahir',
  golDarah: 'jenisKelamin',
  rt: 'rtRw',
  rw: 'rtRw',
} as const;

/** The row of the card on which a value stands. */
export const rowOf = (name: keyof KtpData): RowName =>
  (name in SHARED ? SHARED[name as keyof typeof SHARED] : name) as RowName;

/** What the rows of an ID card say; nothing when they are of something else, or too few of them were found. */
export function parseKtpText(lines: TextLine[]): { ktpData: KtpData; rows: KtpRows } | undefined {
  const rows = ktpRows(lines);
  const of = (name: RowName) => rows[name]?.value ?? '';
  const birth = birthOf(of('lahir'));
  const gender = genderOf(of('jenisKelamin'));
  const ktpData = {
    provinsi: of('provinsi'),
    kota: of('kota'),
    nik: withBirth(nikOf(of('nik')), birth.tglLahir, gender.jenisKelamin),
    nama: nameOf(of('nama')),
    ...birth,
    ...gender,
    alamat: addressOf(of('alamat')),
    ...neighbourhoodOf(of('rtRw')),
    kelurahan: of('kelurahan'),
    kecamatan: of('kecamatan'),
    agama: of('agama'),
    statusPerkawinan: of('statusPerkawinan'),
    pekerjaan: of('pekerjaan'),
    kewarganegaraan: of('kewarganegaraan'),
    berlakuHingga: validityOf(of('berlakuHingga')),
  };
  const labels = Object.values(rows).filter(({ likeness }) => likeness > 0.7).length;
  return labels >= LEAST_LABELS && KTP_REQUIRED_WORDS.every(word => ktpData[word]) ? { ktpData, rows } : undefined;
}
