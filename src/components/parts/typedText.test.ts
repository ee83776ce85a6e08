/*
 * Checks what tidy, isDoubtful and caretIn make of typed and pasted text, without rendering a
 * field. A change is the text after it, the cursor in it and what stood there before. For numeric,
 * phone-pad and code, three or more new characters before the cursor count as pasted; single keys
 * and other types are only filtered. The tests share nothing but the helper that builds a change.
 */
import { inFours, phoneInFours } from '../inFours';
import { caretIn, type InputType, isDoubtful, tidy } from './typedText';

// A last ",00" or ".00" is dropped only if at least four digits or thousands marks stand before
// it. "1500000.00" loses it, while "1.50" has just the 1 in front and becomes 150.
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

// In a numeric field groups are joined while there is room: 32, 04, 05, 120390 and 0001 make 16
// digits. Ten digits are whole by themselves, so the 014 gives way to 1234567890. Where nothing is
// whole the longest number wins: 40132 over the 3 of "RT 3".
test.each<[InputType, string, string, length?: number]>([
  ['phone-pad', '081299998888 pulsa 50rb', '081299998888', 13],
  ['phone-pad', 'kamar 2: 0812-9999-8888', '081299998888', 13],
  ['phone-pad', 'kamar 2 0812 9999 8888', '081299998888', 13],
  ['phone-pad', '0812 9999 8888 50000', '081299998888', 13],
  ['phone-pad', '0812 9999 888 50rb', '08129999888', 13],
  ['phone-pad', '0812 9999 888 50 ribu', '08129999888', 13],
  ['phone-pad', '1) 0812-9999-8888', '081299998888', 13],
  ['phone-pad', 'kamar 12 0812 9999 8888', '081299998888', 13],
  ['phone-pad', 'RT 03/05 0812 9999 8888', '081299998888', 13],
  // As chats copy it.
  ['phone-pad', '\u202a+62 812\u20119999\u20118888\u202c', '081299998888', 13],
  // As traders write an order.
  ['phone-pad', '081299998888.50', '081299998888', 13],
  ['phone-pad', '10.08129999888', '08129999888', 13],
  ['phone-pad', 'Pulsa 100 0812 3456 7890', '081234567890', 13],
  ['phone-pad', '25.000 0812 3456 7890', '081234567890', 13],
  ['phone-pad', '0812-3456-7890.25', '081234567890', 13],
  ['phone-pad', '081234567890 5', '081234567890', 13],
  ['phone-pad', '6281234567890 5', '081234567890', 13],
  ['phone-pad', '0812-3456-7890(25rb)', '081234567890', 13],
  ['phone-pad', '0812 3456 789 10 rebu', '08123456789', 13],
  ['phone-pad', '0812 3456 789 50.000', '08123456789', 13],
  ['phone-pad', 'pulsa 50 ke (62)812 3456 7890 ya', '081234567890', 13],
  ['phone-pad', '812-3456-7890', '081234567890', 13],
  ['phone-pad', '[29/12 10.45] +62 812-3456-7890: 0812 3456 7890', '081234567890', 13],
  // As it was copied from another field.
  ['phone-pad', phoneInFours('0812345678901'), '0812345678901', 13],
  ['numeric', '1402-2761-034 kamar 2', '14022761034'],
  ['numeric', '14022761034 900VA', '14022761034'],
  ['numeric', '1234567890 lantai 25', '1234567890', 16],
  ['numeric', '1234567890-1', '12345678901', 16],
  ['numeric', 'BCA (014) 1234567890', '1234567890'],
  ['numeric', 'NIK 32 04 05 120390 0001', '3204051203900001', 16],
  ['numeric', 'Transfer 500rb ke 1234567890', '1234567890', 16],
  ['numeric', 'NPWP 12.345.678.9-012.345', '123456789012345', 15],
  ['numeric', '(021) 555-1234', '0215551234', 13],
  ['numeric', 'Rp 6.500.000,- x 12', '6500000'],
  ['numeric', 'Rp 6.500.000,00 12 bulan', '6500000'],
  ['numeric', 'Rp 6 500 000 12 bulan', '6500000'],
  ['numeric', 'Bandung 40132 RT 3', '40132', 5],
  ['numeric', '[29/12 10.46] +62 812-3456-7890: 14022761099', '14022761099'],
  ['code', ' HEMAT10 ', 'HEMAT10'],
])('a field of type %s takes of "%s" what is meant', (type, text, value, length = Number.POSITIVE_INFINITY) => {
  // A row without a length gets Infinity, but a paste is still limited to 16 digits in numeric and
  // 13 in phone-pad, as enter takes the smaller limit.
  expect(tidy({ text, old: '' }, type, length)).toBe(value);
});

test.each([
  '0812 9999 8888 / 0813 1111 2222',
  '0812 3456 789 20 ya bu',
  '0812 3456 789 50',
  '0812 3456 7890 5 k',
  '0812 3456 7890 1 hari',
  '08123456789 50',
  '0812 34 56 78 90',
  '0812 345 678 90 punya ibu',
  '0812 345 678 90k Made',
  '812 3456 789 20',
  '0812345678905000',
  '1. ibu 0812 3456 7890 2. adik 0857 1111 2222',
  '[29/12 10.45] +62 857-1111-2222: 0812 3456 7890',
  '[29/12 10.45] +62 857-1111-2222: 20 812-3456-7890',
  // Of Hong Kong.
  '+852 9123 4567',
  '8 812-3456-789',
])('a field for telephone numbers stays as it was where "%s" may mean several', text => {
  // The old text decides what counts as pasted. Over "0812 3456 789" the text "0812 3456 789 50"
  // has brought only " 50", just long enough to count; over the other two all of it is new.
  for (const old of ['', '0812 3456 789', '0857 1111 2222']) {
    const change = { text, old };
    // In doubt tidy still reads the old text, so it comes back without its blanks.
    expect([tidy(change, 'phone-pad', 13), isDoubtful(change, 'phone-pad')]).toEqual([old.replaceAll(' ', ''), true]);
  }
});

test.each<[InputType, string, string]>([
  ['phone-pad', '\u0660\u0668\u0661\u0662', '0812'],
  ['numeric', '\u06f1\u06f5\u06f0\u06f0', '1500'],
  ['decimal', '\u0661\u066b\u0665', '1.5'],
  ['card-number', '\u0967\u0968 \u{1d7d8}\u{1d7d9}', '1201'],
])('a field of type %s takes the digits of "%s"', (type, text, value) => {
  // Each result is the old text for the next key. Array.from splits by code points, so a digit
  // that takes two code units stays one key.
  const typed = Array.from(text).reduce((old, key) => tidy({ text: old + key, old }, type), '');
  expect([tidy({ text, old: '' }, type), typed]).toEqual([value, value]);
});

// "|" is the cursor, and what stands in brackets is selected.
test.each<[field: string, pasted: string, expected: string, type?: InputType]>([
  ['0812 9999 8888|', '0813 1111 2222', '0813 1111 2222|'],
  ['0812 |9999 8888', 'kamar 2: 081311112222', '0813 1111 2222|'],
  ['[0812 9999 8888]', '0812 1111 2222 / 0813 1111 2222', '0812 9999 8888|'],
  ['[0812 9999 8888]', '0812 9999 8888 / 0813 1111 2222', '0812 9999 8888|'],
  ['[0812 9999 8888]', '0812 9999 8888 50rb\n0813 1111 2222 20rb', '0812 9999 8888|'],
  ['0812 [9999] 8888', '0813 1111 2222', '0813 1111 2222|'],
  ['0812 [0345] 6789', '0813 1111 2222', '0813 1111 2222|'],
  ['[0812] 9999 8888', '0812 1111 2222', '0812 1111 2222|'],
  ['[0812] 9999 8888', '081211112222', '0812 1111 2222|'],
  ['0812 [9999] 8888', '77 77', '0812 7777| 8888'],
  ['0812 9999 8888|', 'kamar 2', '0812 9999 8888|'],
  ['0812 9999 8888|', ' kamar 2: 0813 1111 2222', '0813 1111 2222|'],
  ['0812 9999 8888|', '5/0813-1111-2222 Dina', '0813 1111 2222|'],
  ['0812 9999 8888|', '50000', '0812 9999 8888|'],
  ['0812 9999 8888|', '10', '0812 9999 8888|'],
  ['0812 9999 888|8', 'makasih ya bu', '0812 9999 888|8'],
  ['0812 99|', '99 8888 pulsa 50rb', '0812 9999 8888|'],
  ['0812 99|', '99 88 88 pulsa 50rb', '0812 99|'],
  ['0812 [9999] 8888', '0813 1111 222 50', '0812 9999| 8888'],
  ['08|', '81 2345 6789', '08|'],
  ['0812 3456 7|', '813-1111-2222', '0812 3456 7|'],
  // Quick keys.
  ['0812 3451| 9', '213', '0812 3451 213|9'],
  ['0812 3456 789|', ' 5', '0812 3456 789|'],
  ['08|', '1299998888', '0812 9999 8888|'],
  ['08|', '081299998888', '0812 9999 8888|'],
  ['08|', '1. 0813 1111 222', '0813 1111 222|'],
  ['1234 5678 90|', '123456', '1234 5678 9012 3456|', 'numeric'],
  ['1234 5678|', '9012 3456', '1234 5678 9012 3456|', 'numeric'],
  ['rahasia |1', 'besar ', 'rahasia besar |1', 'code'],
])('in "%s" a pasted "%s" gives "%s"', (field, pasted, expected, type = 'phone-pad') => {
  // The pattern's group puts a selection between its two sides: "0812 ", "9999" and " 8888". At a
  // "|" the group is undefined, so selected is empty and the paste replaces nothing.
  const [before = '', selected = '', behind = ''] = field.split(/\[(.*)\]|\|/);
  const start = before + pasted;
  const change = { text: start + behind, caret: start.length, old: before + selected + behind };
  const value = tidy(change, type, 16);
  const shown = type === 'code' ? value : inFours(value);
  // The place is found by counting what is kept behind the cursor, so the blanks of inFours don't
  // shift it.
  const place = caretIn(shown, change, type, 16);
  expect(`${shown.slice(0, place)}|${shown.slice(place)}`).toBe(expected);
});

// The sender's number is whole, but "token 50rb ya" has none, so pasteNumber gives nothing.
// Without that check the 50, as the longest number left, would take the place of the meter's.
test('a field for a meter stays as it was where only the sender of a message has a whole number', () => {
  const change = { text: '[29/12 10.46] +62 812-3456-7890: token 50rb ya', old: '14022761099' };
  expect([tidy(change, 'numeric'), isDoubtful(change, 'numeric')]).toEqual(['14022761099', true]);
});

// Both texts begin with the 08 that stood there, so only the rest, such as "12 9999 8888", counts
// as pasted and has to be joined to it again.
test.each(['081299998888', '0812 9999 8888'])('after 08 the phone completes it to %s', text => {
  expect(tidy({ text, old: '08' }, 'phone-pad', 13)).toBe('081299998888');
});

test.each([
  ['Km. 18,5', 'Km 18 5'],
  ['No. 12, RT 3  ', 'No 12 RT 3 '],
])('the street "%s" is the same pasted and typed', (text, value) => {
  // Typed, "12," becomes "12 " at once, and the blank that follows is merged with it by the rule
  // for blanks at the end. Otherwise typing would leave two.
  const typed = Array.from(text).reduce((old, key) => tidy({ text: old + key, old }, 'street'), '');
  expect([tidy({ text, old: '' }, 'street'), typed]).toEqual([value, value]);
});

// "|" is the cursor.
const change = (marked: string, old: string) => ({
  text: marked.replace('|', ''),
  caret: marked.indexOf('|'),
  old,
});

// The front is cut, not what stands behind the cursor: of "129|34" the 34 stays, and only 12 still
// fits. The limit is never below what the field had, so 123456 may shrink to 12356.
test.each([
  ['a key at the end', '12345|', '1234', '1234'],
  ['a key in the middle', '129|34', '1234', '1234'],
  ['the first of two pasted digits, as one has room', '1289|3', '123', '1283'],
  ['a digit less', '1|4', '1234', '14'],
  ['a value that was longer before', '123|56', '123456', '12356'],
])('a field with four places and %s', (_, typed, old, value) => {
  expect(tidy(change(typed, old), 'numeric', 4)).toBe(value);
});

// The cursor stops at the first place with no more kept characters behind it than before: in "Rp.
// 19.234" in front of 34. In a street blanks are kept and count, so it passes the one before the
// 5.
test.each<[typed: string, shown: string, expected: string, type?: InputType]>([
  ['1.92|34', 'Rp. 19.234', 'Rp. 19.2|34'],
  ['Rp. 1.5000|', 'Rp. 15.000', 'Rp. 15.000|'],
  ['1234 5|678 9', '1234 5678 9', '1234 5|678 9'],
  ['12345|678', '1234 5678', '1234 5|678'],
  ['1234 \u{1d7dd}\u0665|678', '1234 9567 8', '1234 95|67 8'],
  ['No 12/|5', 'No 12 5', 'No 12 |5', 'street'],
])('the cursor of "%s" stays behind its character in "%s"', (typed, shown, expected, type = 'numeric') => {
  const place = caretIn(shown, change(typed, ''), type);
  expect(`${shown.slice(0, place)}|${shown.slice(place)}`).toBe(expected);
});
