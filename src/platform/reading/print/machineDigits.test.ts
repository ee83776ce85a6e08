/*
 * Draws digits out of signs and has them read back as text, once with clear shapes and once with
 * one that fits two digits.
 */
import { machineDigits } from './machineDigits';

/** Three pixels for each sign, with a gap after each digit. */
function print(...digits: string[][]) {
  const rows = Array.from({ length: 7 }, (_, row) => digits.map(digit => digit[row]).join(' '));
  const width = 3 * (rows[0]?.length ?? 0);
  const grey = rows.flatMap(row => {
    const line = Array.from(row).flatMap(sign => Array(3).fill(sign === '#' ? 0 : 255));
    return [line, line, line].flat();
  });
  return { print: { width, grey: Uint8Array.from(grey) }, box: { x0: 0, y0: 0, x1: width, y1: 21 } };
}

const six = ['#    ', '#    ', '#    ', '#####', '#   #', '#   #', '#####'];
const eight = [' ### ', ' # # ', ' # # ', '#####', '#   #', '#   #', '#####'];
/**
 * Its ink spans 4 of 7 rows, 12 pixels of 21. That is under 0.8 of the tallest, so it is dropped.
 */
const colon = ['  ', '  ', '##', '  ', '  ', '##', '  '];

test('digits are told by their strokes, signs between them are left out', () => {
  const { print: page, box } = print(colon, six, eight);
  expect(machineDigits(page, box)).toBe('68');
});

test('what may be two digits is none', () => {
  // It differs from 6 by 4/35 and from 5 by 5/35: nearer together than 0.05, hence "?".
  const fiveOrSix = ['#### ', '#    ', '#    ', '#####', '#   #', '    #', '#####'];
  const { print: page, box } = print(six, fiveOrSix);
  expect(machineDigits(page, box)).toBe('6?');
});
