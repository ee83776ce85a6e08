import { pdfOf } from './pdfOf';

// A4, in points
const [WIDTH, HEIGHT, MARGIN] = [595, 842, 36];
const FIRST_PAGE = 4;
const OBJECTS_A_PAGE = 3;

/** Reads the first frame of a JPEG, whose bytes are the characters of the text. */
function frameOf(jpeg: string) {
  const byte = (place: number) => jpeg.charCodeAt(place);
  const number = (place: number) => byte(place) * 256 + byte(place + 1);
  for (let place = 2; byte(place) === 0xff; place += 2 + number(place + 2)) {
    const marker = byte(place + 1);
    const isFrame = marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker);
    if (isFrame) return { height: number(place + 5), width: number(place + 7), isGrey: byte(place + 9) === 1 };
  }
  throw new Error('The picture is no JPEG.');
}

const stream = (about: string, content: string) =>
  `<< ${about} /Length ${content.length} >>\nstream\n${content}\nendstream`;

/** The page, what is drawn on it, and its picture: the numbers of these three objects begin with `first`. */
function pageOf(title: string, jpeg: string, first: number): string[] {
  const { width, height, isGrey } = frameOf(jpeg);
  const scale = Math.min((WIDTH - 2 * MARGIN) / width, (HEIGHT - 3 * MARGIN) / height);
  const [w, h] = [Math.round(width * scale), Math.round(height * scale)];
  const heading = `BT /F 14 Tf ${MARGIN} ${HEIGHT - MARGIN} Td (${title}) Tj ET`;
  const picture = `q ${w} 0 0 ${h} ${Math.round((WIDTH - w) / 2)} ${HEIGHT - 2 * MARGIN - h} cm /P Do Q`;
  return [
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${WIDTH} ${HEIGHT}] /Contents ${first + 1} 0 R /Resources << /Font << /F 3 0 R >> /XObject << /P ${first + 2} 0 R >> >> >>`,
    stream('', `${heading} ${picture}`),
    stream(
      `/Type /XObject /Subtype /Image /Width ${width} /Height ${height} /BitsPerComponent 8 /ColorSpace /${isGrey ? 'DeviceGray' : 'DeviceRGB'} /Filter /DCTDecode`,
      jpeg,
    ),
  ];
}

/** A document with one picture a page, each under the title. JPEGs come and the PDF goes as base64 text without a prefix. */
export function picturesToPdf(title: string, pictures: string[]): string {
  // Its font has the letters of western Europe only, and brackets end a text.
  const written = title.replace(/[^ -~\u00a1-\u00ff]/g, '?').replace(/[\\()]/g, '\\$&');
  const pages = pictures.map((_, index) => FIRST_PAGE + OBJECTS_A_PAGE * index);
  return pdfOf([
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map(page => `${page} 0 R`).join(' ')}] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold /Encoding /WinAnsiEncoding >>',
    ...pictures.flatMap((picture, index) => pageOf(written, atob(picture), pages[index] ?? 0)),
  ]);
}
