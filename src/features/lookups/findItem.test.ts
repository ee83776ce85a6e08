import { findItem } from './findItem';

const names = ['Magelang', 'Malang', 'Jakarta Selatan', 'KATOLIK', 'DI Yogyakarta', 'Kab. Malang', 'Kabupaten Bogor'];
const items = names.map(pickerName => ({ pickerName }));

test.each([
  ['the same in capitals, though another comes first', 'MALANG', 0.7, 'Malang'],
  ['one letter misread in a long name', 'JAKARTA SELATAM', undefined, 'Jakarta Selatan'],
  ['too different for a stored name', 'KATHOLIK', undefined, undefined],
  ['near enough for one that was read', 'KATHOLIK', 0.7, 'KATOLIK'],
  ['a province in full', 'DAERAH ISTIMEWA YOGYAKARTA', undefined, 'DI Yogyakarta'],
  ['a regency in full, not its city', 'KABUPATEN MALANG', undefined, 'Kab. Malang'],
  ['a shortened regency', 'KAB BOGOR', undefined, 'Kabupaten Bogor'],
  ['a part of the capital', 'KOTA ADM. JAKARTA SELATAN', undefined, 'Jakarta Selatan'],
  ['nothing', '', 0.7, undefined],
])('a name finds its item: %s', (_, name, alike, found) => {
  expect(findItem(items, name, alike)?.pickerName).toBe(found);
});
