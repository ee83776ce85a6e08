import { millisToDate, textToMillis } from '../../core/dateHelpers';
import { similarity } from '../../core/similarity';
import type { TextLine } from '../../platform/abilities';
import type { KtpData } from './KtpData';
import { type KtpRows, ktpRows } from './ktpRows';

export const LIFETIME = 'SEUMUR HIDUP';

const LOOK_ALIKES: Record<string, string> = {
  O: '0',
  D: '0',
  Q: '0',
  I: '1',
  L: '1',
  '|': '1',
  Z: '2',
  S: '5',
  B: '8',
};

/** A name has no digits: those are letters that were taken for them. */
const nameOf = (text: string) =>
  text
    .replace(/1/g, 'I')
    .replace(/0/g, 'O')
    .replace(/[^A-Z ]/gi, '')
    .trim();

/** The digits of a number, also those that were taken for letters. */
const digitsOf = (text: string) =>
  text.replace(/[ODQILZSB|]/gi, letter => LOOK_ALIKES[letter.toUpperCase()] ?? '').replace(/\D/g, '');

/** "05 Mar 1990" for the eight digits at the end of a text; "" for a day that doesn't exist. */
const dateAt = (text: string) => millisToDate(textToMillis(digitsOf(text).slice(-8), 'DDMMYYYY'));

/** "BANDUNG, 05-03-1990" */
function birthOf(text: string) {
  const [whole = '', place = ''] = text.match(/^(.*?)[\s,.:;]*(?:[\dODQILZSB|][\s.:-]*){8}$/i) ?? [];
  return { alamatTglLahir: whole ? place : text, tglLahir: whole && dateAt(text) };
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

/** What the text of an ID card says; nothing when the text is of something else, or too little of it was found. */
export function parseKtpText(lines: TextLine[]): { ktpData: KtpData; rows: KtpRows } | undefined {
  const rows = ktpRows(lines);
  const of = (name: keyof KtpRows) => rows[name]?.value ?? '';
  const labels = Object.values(rows).filter(({ likeness }) => likeness > 0.7).length;
  const ktpData = {
    provinsi: of('provinsi'),
    kota: of('kota'),
    nik: digitsOf(of('nik')),
    nama: nameOf(of('nama')),
    ...birthOf(of('lahir')),
    ...genderOf(of('jenisKelamin')),
    alamat: of('alamat'),
    ...neighbourhoodOf(of('rtRw')),
    kelurahan: of('kelurahan'),
    kecamatan: of('kecamatan'),
    agama: of('agama'),
    statusPerkawinan: of('statusPerkawinan'),
    pekerjaan: of('pekerjaan'),
    kewarganegaraan: of('kewarganegaraan'),
    berlakuHingga: similarity(of('berlakuHingga'), LIFETIME) > 0.4 ? LIFETIME : dateAt(of('berlakuHingga')),
  };
  return labels >= 7 && ktpData.nik && ktpData.nama ? { ktpData, rows } : undefined;
}
