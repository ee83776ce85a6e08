import { findItem } from './findItem';

const items = ['Magelang', 'Malang', 'Jakarta Selatan', 'KATOLIK'].map(pickerName => ({ pickerName }));

test.each([
  ['the same in capitals, though another comes first', 'MALANG', 0.7, 'Malang'],
  ['one letter misread in a long name', 'JAKARTA SELATAM', undefined, 'Jakarta Selatan'],
  ['too different for a stored name', 'KATHOLIK', undefined, undefined],
  ['near enough for one that was read', 'KATHOLIK', 0.7, 'KATOLIK'],
  ['nothing', '', 0.7, undefined],
])('a name finds its item: %s', (_, name, alike, found) => {
  expect(findItem(items, name, alike)?.pickerName).toBe(found);
});
