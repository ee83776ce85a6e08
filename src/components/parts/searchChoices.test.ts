import { searchChoices } from './searchChoices';

const cities = ['Jakarta', 'Banjar', 'Jambi'].map((pickerName, pickerValue) => ({ pickerName, pickerValue }));

test.each([
  ['', ['Jakarta', 'Banjar', 'Jambi']],
  ['ja', ['Jakarta', 'Jambi']],
  ['JA', ['Jakarta', 'Jambi']],
  ['jar', ['Banjar']],
  ['bi', []],
])('"%s" finds %j', (search, found) => {
  expect(searchChoices(cities)(search).map(item => item.pickerName)).toEqual(found);
});

test('searches 5,000 names well within one drawn frame', () => {
  const many = Array.from({ length: 5000 }, (_, index) => ({ pickerName: `Kota Nomor ${index}`, pickerValue: index }));
  const find = searchChoices(many);
  find('first'); // prepares the names
  const times = ['k', 'kota', 'kota nomor 4', '4999', 'tidak ada'].map(search => {
    const start = performance.now();
    find(search);
    return performance.now() - start;
  });
  // A frame lasts 16 ms; the median, so that a pause of a busy machine doesn't count.
  expect(times.sort((a, b) => a - b)[2]).toBeLessThan(16);
});
