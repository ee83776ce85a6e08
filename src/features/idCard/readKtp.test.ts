/*
 * Checks what readKtp makes of two looks at a card, with written lines in place of a recognised
 * picture. The rows below form a card without doubts, and linesOf lays them out as lines with
 * words after changing some. Each test fills writtenTexts with one list for the first look and one
 * for the second, in that order, before it calls readKtp.
 */
import type { TextLine } from '../../platform/abilities';
import { writtenTexts } from '../../platform/reading/textRecognition.sim';
import { readKtp } from './readKtp';

const card = { uri: 'file:///card.jpg', width: 1000, height: 630 };
const rows = {
  provinsi: 'PROVINSI JAWA BARAT',
  kota: 'KOTA BANDUNG',
  nik: 'NIK : 3273024503900002',
  nama: 'Nama : CITRA MAHARANI',
  lahir: 'Tempat/Tgl Lahir : BANDUNG, 05-03-1990',
  gender: 'Jenis Kelamin : PEREMPUAN Gol. Darah : O',
  alamat: 'Alamat : JL. MELATI NO. 12',
  rtRw: 'RT/RW : 003/007',
  kelurahan: 'Kel/Desa : DAGO',
  kecamatan: 'Kecamatan : COBLONG',
  agama: 'Agama : ISLAM',
  status: 'Status Perkawinan : KAWIN',
  pekerjaan: 'Pekerjaan : WIRASWASTA',
  negara: 'Kewarganegaraan : WNI',
  berlaku: 'Berlaku Hingga : SEUMUR HIDUP',
};
type Rows = Partial<typeof rows>;

/**
 * Spreading the changes over the rows keeps their order, so each line keeps its height on the
 * card. Only a changed name gets the given width: from x 30 a width of 700 ends at 730, beyond the
 * limit of 0.96 * 0.74 * 1000 = 710.4, while 500 ends at 530.
 */
const linesOf = (change: Rows, width = 500): TextLine[] =>
  Object.values({ ...rows, ...change }).map((text, index) => {
    const line = { text, x: 30, y: 20 + index * 40, width: change.nama === text ? width : 500, height: 24 };
    const words = text.split(' ').map(word => ({ ...line, text: word, width: 10 }));
    // The last one reaches to the line's end.
    return { ...line, words: [...words.slice(0, -1), { ...line, text: words.at(-1)?.text ?? '' }] };
  });

// Both looks agree on "1GEDE OKA", and the name becomes "IGEDE OKA"; it is doubtful only because
// the row has a digit next to a letter.
test.each<[string, Rows, Rows, number | undefined, string[]]>([
  ['the same twice', {}, {}, undefined, []],
  ['otherwise at the second look', {}, { rtRw: 'RT/RW : 003/001' }, undefined, ['rw']],
  ['a digit in a name', { nama: 'Nama : 1GEDE OKA' }, { nama: 'Nama : 1GEDE OKA' }, undefined, ['nama']],
  ['a name up to the portrait', { nama: 'Nama : SITI K' }, { nama: 'Nama : SITI K' }, 700, ['nama']],
])('what is doubtful on a card: %s', async (_, first, second, width, unclear) => {
  writtenTexts.splice(0, writtenTexts.length, linesOf(first, width), linesOf(second, width));
  expect((await readKtp(card))?.unclear).toEqual(unclear);
});

// The word with sixteen digits wins. The first sixteen of all digits would be 8132730245039000.
test('junk around the number of a card is no part of it', async () => {
  const nik = 'NIK : 81 3273024503900002 1';
  writtenTexts.splice(0, writtenTexts.length, linesOf({ nik }), linesOf({ nik }));
  expect((await readKtp(card))?.ktpData.nik).toBe('3273024503900002');
});
