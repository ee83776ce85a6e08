import { caretIn, type InputType, tidy } from './typedText';

test.each<[string, InputType, string, string]>([
  ['Rp 1.500.000,00', 'numeric', 'as banks write it', '1500000'],
  ['IDR 1,500,000.00', 'numeric', 'as others write it', '1500000'],
  ['1500000.00', 'numeric', 'as a table holds it', '1500000'],
  ['Rp. 1.50', 'numeric', 'a figure whose last digit was deleted', '150'],
  ['12-34', 'numeric', 'no amount', '1234'],
  ['Jl. Melati No. 12/5, RT-3', 'street', 'with marks', 'Jl Melati No 12 5 RT 3'],
])('"%s" in a field of type %s, %s', (text, type, _, value) => {
  expect(tidy({ text, old: '' }, type)).toBe(value);
});

test.each([
  ['Km. 18,5', 'Km 18 5'],
  ['No. 12, RT 3  ', 'No 12 RT 3 '],
])('the street "%s" is the same pasted and typed', (text, value) => {
  const typed = Array.from(text).reduce((old, key) => tidy({ text: old + key, old }, 'street'), '');
  expect([tidy({ text, old: '' }, 'street'), typed]).toEqual([value, value]);
});

// "|" is the cursor.
const change = (marked: string, old: string) => ({
  text: marked.replace('|', ''),
  caret: marked.indexOf('|'),
  old,
});

test.each([
  ['a key at the end', '12345|', '1234', '1234'],
  ['a key in the middle', '129|34', '1234', '1234'],
  ['the first of two pasted digits, as one has room', '1289|3', '123', '1283'],
  ['a digit less', '1|4', '1234', '14'],
  ['a value that was longer before', '123|56', '123456', '12356'],
])('a field with four places and %s', (_, typed, old, value) => {
  expect(tidy(change(typed, old), 'numeric', 4)).toBe(value);
});

test.each<[typed: string, shown: string, expected: string, type?: InputType]>([
  ['1.92|34', 'Rp. 19.234', 'Rp. 19.2|34'],
  ['Rp. 1.5000|', 'Rp. 15.000', 'Rp. 15.000|'],
  ['1234 5|678 9', '1234 5678 9', '1234 5|678 9'],
  ['12345|678', '1234 5678', '1234 5|678'],
  ['No 12/|5', 'No 12 5', 'No 12 |5', 'street'],
])('the cursor of "%s" stays behind its character in "%s"', (typed, shown, expected, type = 'numeric') => {
  const place = caretIn(shown, change(typed, ''), type);
  expect(`${shown.slice(0, place)}|${shown.slice(place)}`).toBe(expected);
});
