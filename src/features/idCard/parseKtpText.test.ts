/** @jest-environment node */
import tesseract, { type Worker } from 'tesseract.js';
import { type CardLook, onTable, type PrintedCard, render } from '../../../e2e/drawnCard';
import { people } from '../../../e2e/people';
import { textToMillis } from '../../core/dateHelpers';
import type { TextLine } from '../../platform/abilities';
import { parseKtpText } from './parseKtpText';

// Drawn cards, read by the engine of the browser build.
let engine: Worker;
beforeAll(async () => {
  engine = await tesseract.createWorker('ind', 1, { langPath: 'public/ocr', cacheMethod: 'none' });
});
afterAll(() => engine.terminate());

/** What stands left of the portrait. */
const TEXTS = { x: 125, y: 742, width: 614, height: 524 };

type Word = { text: string; bbox: { x0: number; y0: number; x1: number; y1: number } };
const lineOf = (words: Word[]): TextLine => {
  const [x, y] = [Math.min(...words.map(({ bbox }) => bbox.x0)), Math.min(...words.map(({ bbox }) => bbox.y0))];
  const right = Math.max(...words.map(({ bbox }) => bbox.x1));
  const bottom = Math.max(...words.map(({ bbox }) => bbox.y1));
  const texts = words.map(({ text }) => text);
  return { text: texts.join(' '), x, y, width: right - x, height: bottom - y, words: texts };
};

async function read(card: PrintedCard | undefined, look: CardLook) {
  const picture = Buffer.from(render(onTable(card, look), TEXTS).asPng());
  const { data } = await engine.recognize(picture, {}, { blocks: true, text: false });
  const lines = (data.blocks ?? []).flatMap(block => block.paragraphs.flatMap(paragraph => paragraph.lines));
  return lines.map(({ words }) => words);
}

const printedOn = (card: PrintedCard) => {
  const [place = '', date = ''] = card.birth.split(', ');
  const [rt, rw] = card.neighbourhood.split('/');
  return {
    provinsi: card.province,
    kota: card.city,
    nik: card.nik,
    nama: card.name,
    alamatTglLahir: place,
    tglLahir: textToMillis(date, 'DD-MM-YYYY'),
    jenisKelamin: card.gender,
    golDarah: card.bloodType,
    alamat: card.address.join(' '),
    rt,
    rw,
    kelurahan: card.village,
    kecamatan: card.district,
    agama: card.religion,
    statusPerkawinan: card.maritalStatus,
    pekerjaan: card.occupation,
    kewarganegaraan: card.nationality,
    berlakuHingga: card.validUntil.replace('17-08-2032', '17 Agt 2032'),
  };
};

const misread = { NIK: 'N1K', Nama: 'Narna', 'RT/RW': 'R7/RW', Agama: 'Aqama', 'Berlaku Hingga': 'Berlahu Hinqqa' };

test.each<[string, PrintedCard, CardLook]>([
  ['clean', people.citra, {}],
  ['with a two-line address and an end', people.rizky, {}],
  ['turned to the right', people.nana, { turned: 3 }],
  ['turned to the left and blurred', people.citra, { turned: -2, blurred: 1 }],
  ['blurred, with an end', people.rizky, { blurred: 1.3 }],
  ['with labels that came off badly', people.gede, { labels: misread }],
])('a card is read: %s', async (_, card, look) => {
  const lines = (await read(card, look)).map(lineOf);
  expect(parseKtpText(lines)?.ktpData).toEqual(printedOn(card));
});

test('a phone reports labels and values apart, here of a turned card', async () => {
  const lines = await read(people.rizky, { turned: 3 });
  const parts = lines.flatMap(words => {
    const colon = words.findIndex(({ text }) => text.startsWith(':'));
    return colon > 0 ? [words.slice(0, colon), words.slice(colon)] : [words];
  });
  expect(parts.length).toBeGreaterThan(lines.length + 8);
  expect(parseKtpText(parts.toReversed().map(lineOf))?.ktpData).toEqual(printedOn(people.rizky));
});

test.each<[string, PrintedCard | undefined, CardLook]>([
  ['no card', undefined, {}],
  ['a card too blurred to read', people.citra, { blurred: 4 }],
])('nothing is made up: %s', async (_, card, look) => {
  expect(parseKtpText((await read(card, look)).map(lineOf))).toBeUndefined();
});
