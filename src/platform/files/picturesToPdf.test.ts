/*
 * Turns the finished PDF back into text, one character a byte, and checks the page tree, the
 * embedded pictures and the byte offsets in the closing table. The sample JPEG has two segments to
 * skip before the one with its size.
 */
import { picturesToPdf } from './picturesToPdf';

/** The parts of a JPEG that say how large it is: 640 by 480, in colour. */
const jpeg = '\xff\xd8\xff\xe0\x00\x04ab\xff\xc4\x00\x03c\xff\xc0\x00\x11\x08\x01\xe0\x02\x80\x03rest\xff\xd9';

test('each picture gets a page of its own, unchanged and under the title', () => {
  const pdf = atob(picturesToPdf('Slip gaji (Mei)', [btoa(jpeg), btoa(jpeg)]));
  expect(pdf).toContain('/Count 2 /Kids [4 0 R 7 0 R]');
  // Two hits cut the text into three pieces: one title for each page, its brackets escaped.
  expect(pdf.split('(Slip gaji \\(Mei\\)) Tj')).toHaveLength(3);
  expect(pdf.split(`/Width 640 /Height 480`)).toHaveLength(3);
  expect(pdf.split(`/Length ${jpeg.length} >>\nstream\n${jpeg}\nendstream`)).toHaveLength(3);
});

test('the table at the end leads to every object', () => {
  const pdf = atob(picturesToPdf('KTP', [btoa(jpeg)]));
  const table = Number(pdf.match(/startxref\n(\d+)/)?.[1]);
  // Three shared objects and three for the page, plus the free entry 0, make 7.
  expect(pdf.slice(table)).toMatch(/^xref\n0 7\n/);
  const places = [...pdf.slice(table).matchAll(/(\d{10}) 00000 n/g)].map(([, place]) => Number(place));
  expect(places.map(place => pdf.slice(place).split('\n')[0])).toEqual([1, 2, 3, 4, 5, 6].map(n => `${n} 0 obj`));
});

test('what is no JPEG is refused', () => {
  expect(() => picturesToPdf('KTP', [btoa('\x89PNG')])).toThrow('no JPEG');
});
