/** @jest-environment node */
import tesseract, { type Worker } from 'tesseract.js';
import { photographed } from '../../../e2e/cameraFaults';
import { type CardLook, onTable, type PrintedCard, render } from '../../../e2e/drawnCard';
import { people } from '../../../e2e/people';
import { textToMillis } from '../../core/dateHelpers';
import type { TextLine, TextWord } from '../../platform/abilities';
import { readPrint } from '../../platform/reading/print';
import { parseKtpText } from './parseKtpText';

// Drawn cards, read by the engine of the browser build.
let engine: Worker;
// One engine serves all the tests here, as starting it for each card would be slow. It takes its
// language data from the folder of the app and keeps no cache.
beforeAll(async () => {
  engine = await tesseract.createWorker('ind', 1, { langPath: 'public/ocr', cacheMethod: 'none' });
});
afterAll(() => engine.terminate());

/** What stands left of the portrait. */
const TEXTS = { x: 125, y: 742, width: 614, height: 524 };

/**
 * The look is used twice: for drawing the card on the table, and for the faults of the photograph.
 * Only the part within TEXTS is rendered, so the portrait never reaches the engine.
 */
async function read(card: PrintedCard | undefined, look: CardLook) {
  const { width, height, pixels } = photographed(render(onTable(card, look), TEXTS), look);
  return readPrint(engine, { width, height, data: Uint8ClampedArray.from(pixels) });
}

/**
 * What the parser should give for a card, taken from the same data that it was drawn from.
 * "BANDUNG, 05-03-1990" is split into the place and the milliseconds of the day, "003/007" into rt
 * and rw.
 */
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

/**
 * Five labels are printed wrong on purpose. The parser needs seven with a likeness above 0.7, so
 * the others and the near misses have to carry the card.
 */
const misread = { NIK: 'N1K', Nama: 'Narna', 'RT/RW': 'R7/RW', Agama: 'Aqama', 'Berlaku Hingga': 'Berlahu Hinqqa' };

test.each<[string, PrintedCard, CardLook]>([
  ['clean', people.citra, {}],
  ['with a two-line address and an end', people.rizky, {}],
  ['turned to the right', people.nana, { turned: 3 }],
  ['turned to the left and blurred', people.citra, { turned: -2, blurred: 1 }],
  ['blurred, with an end', people.rizky, { blurred: 1 }],
  ['in a shadow, with a strong pattern', people.citra, { shadow: 0.5, pattern: 2 }],
  ['under a lamp', people.citra, { glare: 0.7 }],
  ['worn and seen from the side', people.gede, { worn: 0.2, tilted: 0.1 }],
  ['with labels that came off badly', people.gede, { labels: misread }],
])('a card is read: %s', async (_, card, look) => {
  expect(parseKtpText(await read(card, look))?.ktpData).toEqual(printedOn(card));
});

// Cuts what the engine read into separate lines for labels and values, so that the rows have to be
// joined by their places.
test('a phone reports labels and values apart, here of a turned card', async () => {
  const lines = await read(people.rizky, { turned: 3 });
  // The box around some words: from the smallest x and y to the furthest right and bottom edge. It
  // needs at least one word, as the minimum of none is Infinity.
  const part = (words: TextWord[]): TextLine => {
    const [x, y] = [Math.min(...words.map(word => word.x)), Math.min(...words.map(word => word.y))];
    const right = Math.max(...words.map(word => word.x + word.width));
    const bottom = Math.max(...words.map(word => word.y + word.height));
    return { text: words.map(word => word.text).join(' '), x, y, width: right - x, height: bottom - y, words };
  };
  // A line is cut before its first word that starts with a colon. One without a colon (-1) or with
  // the colon in front (0) stays whole, so that no part is empty.
  const parts = lines.flatMap(({ words }) => {
    const colon = words.findIndex(({ text }) => text.startsWith(':'));
    return colon > 0 ? [part(words.slice(0, colon)), part(words.slice(colon))] : [part(words)];
  });
  // A cut adds exactly one part, so this asks for at least nine cut lines. Without it the test
  // could pass on lines that were hardly divided.
  expect(parts.length).toBeGreaterThan(lines.length + 8);
  // Reversed, because the order in which lines are reported must not matter.
  expect(parseKtpText(parts.toReversed())?.ktpData).toEqual(printedOn(people.rizky));
});

// Too few clear labels, or no number or name, must give undefined rather than a record with gaps.
test.each<[string, PrintedCard | undefined, CardLook]>([
  ['no card', undefined, {}],
  ['a card too blurred to read', people.citra, { blurred: 4 }],
])('nothing is made up: %s', async (_, card, look) => {
  expect(parseKtpText(await read(card, look))).toBeUndefined();
});
