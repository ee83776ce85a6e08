/*
 * Runs findItem over small lists of rows and compares the name of the row it picks with the
 * expected one. The first table shares one list and varies how alike a name must be; the second
 * gives each case rows of its own and leaves that limit at its default. Nothing is kept between
 * cases, so their order doesn't matter.
 */
import { findItem } from './findItem';

/**
 * Near misses stand side by side on purpose: "Magelang" comes before "Malang", and "Malang" is
 * also the end of "Kab. Malang".
 */
const names = ['Magelang', 'Malang', 'Jakarta Selatan', 'KATOLIK', 'DI Yogyakarta', 'Kab. Malang', 'Kabupaten Bogor'];
const itemsOf = (rows: string[]) => rows.map(pickerName => ({ pickerName }));
const items = itemsOf(names);

// An undefined limit falls back to 0.9. "KATHOLIK" lies between the two limits: too far from
// "KATOLIK" for 0.9, near enough for 0.7.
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

// Numbers are compared before likeness: "MANDALA III" gives 3 and "Mandala II" gives 2, so no row
// is left to choose from. "SIMPANGTIGA" has no number of its own, yet finds "Simpang Tiga", as
// names with equal letters skip that comparison.
test.each([
  ['another number', 'Kurang dari 2 Tahun', ['Kurang dari 1 Tahun'], undefined],
  ['another number, though it is most alike', 'Kurang dari 10 Tahun', ['Kurang dari 1 Tahun'], undefined],
  ['another number in words', 'Kurang dari lima tahun', ['Kurang dari tiga tahun'], undefined],
  ['another Roman number', 'TEGAL SARI MANDALA III', ['Tegal Sari Mandala II'], undefined],
  ['another degree', 'SARJANA (S2)', ['SARJANA (S1)'], undefined],
  ['no number', 'Karang Tengah Selatan 2', ['Karang Tengah Selatan'], undefined],
  ['the same with a zero before it', 'Kurang dari 01 Tahun', ['Kurang dari 1 Tahun'], 'Kurang dari 1 Tahun'],
  ['the same with blanks of its own', '1-2 Tahun', ['1 - 2 Tahun'], '1 - 2 Tahun'],
  ['a Roman one that was read as a digit', 'TEGAL SARI MANDALA 1', ['Tegal Sari Mandala I'], 'Tegal Sari Mandala I'],
  ['a letter that was read as a digit', 'KAB. BANYUWANG1', ['Kabupaten Banyuwangi'], 'Kabupaten Banyuwangi'],
  ['a name that is written as one word', 'KABUPATEN LIMAPULUH KOTA', ['Kab. Lima Puluh Kota'], 'Kab. Lima Puluh Kota'],
  ['a word that only contains one, misread', 'KALINANTAN BARAT', ['Kalimantan Barat'], 'Kalimantan Barat'],
  ['a Roman one that was half read as a digit', 'TEGAL SARI MANDALA I1', ['Tegal Sari Mandala I'], undefined],
  ['blanks at the ends', ' Sewa ', ['Sewa'], 'Sewa'],
  ['no blank before a number', 'SIMPANGTIGA', ['Simpang Tigo', 'Simpang Tiga'], 'Simpang Tiga'],
  ['a blank too many', 'SEI DUA', ['Seidua'], 'Seidua'],
  ['a blank, where another name has none', 'KARANG ANYAR', ['Karanganyar', 'Karang Anyar'], 'Karang Anyar'],
  ['no blank behind a short form', 'DKIJAKARTA', ['DKI Jakarta'], 'DKI Jakarta'],
  ['no blank, and another number', 'SIMPANGTIGA', ['Simpang Lima'], undefined],
])('of numbers: %s', (_, name, names, found) => {
  expect(findItem(itemsOf(names), name)?.pickerName).toBe(found);
});
