/*
 * Drives the region, postal code and list fields through a form, by the labels that a user sees,
 * and then looks at what landed in the draft. `draw` mounts `Fields`, which makes the form, and
 * hands the draft back so that a test can compare it. The server's answers are steered by faults,
 * which have to be set before the action that sends the request. Lists that were loaded are kept
 * for a while, so some tests move the clock to have them asked for anew.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { observable } from 'mobx';
import type { ReactNode } from 'react';
import { type Check, type Form, needed, useForm } from '../../components/form';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { none } from '../../network/answer';
import { Endpoints } from '../../network/endpoints';
import { backend, fault, renderOnTop } from '../../testApp';
import { submitForm } from '../submitForm';
import { homeAddress, LookupField, PostalCodeFields, postalCodeChecks, RegionCascade } from '.';

interface FieldsProps<Draft extends object> {
  draft: Draft;
  checks: readonly Check<Draft>[];
  children: (form: Form<Draft>) => ReactNode;
}

/**
 * `useForm` is a hook and needs a component around it; the fields come as a function because they
 * can only be drawn once the form exists.
 */
function Fields<Draft extends object>({ draft, checks, children }: FieldsProps<Draft>) {
  return children(useForm(draft, checks));
}

/**
 * Returns the very object it was given, not a copy, so a test can go on reading it while the
 * fields write to it.
 */
function draw<Draft extends object>(
  draft: Draft,
  fields: (form: Form<Draft>) => ReactNode,
  checks: readonly Check<Draft>[] = [],
) {
  render(
    <Fields draft={draft} checks={checks}>
      {fields}
    </Fields>,
  );
  return draft;
}

/**
 * The name of a field is its label and then what it shows, so /^Kota, Kota/ doesn't match "Kota,
 * Pilih provinsi dulu". The search thus also waits until the field has opened.
 */
async function choose(field: RegExp, name: string) {
  fireEvent.press(await screen.findByRole('button', { name: field }));
  fireEvent.press(await screen.findByRole('radio', { name }));
}

/**
 * The levels go from wide to narrow and the missing ones are empty: `address('DKI Jakarta')` is a
 * province with nothing below it.
 */
const address = (province = '', city = '', subDistrict = '', village = '', zipCode = '') =>
  observable({ province, city, subDistrict, village, zipCode });

test('regions open one after another; another province empties what lay in the old one', async () => {
  const draft = draw(address(), form => <RegionCascade form={form} />);
  expect(screen.getByRole('button', { name: 'Kota, Pilih provinsi dulu' })).toBeDisabled();
  await choose(/^Provinsi, Provinsi/, 'Jawa Barat');
  await choose(/^Kota, Kota/, 'Kota Bandung');
  await choose(/^Kecamatan, Kecamatan/, 'Coblong');
  await choose(/^Kelurahan, Kelurahan/, 'Dago');
  // Nobody typed 40135: the value of a village is its postal code.
  expect(draft).toEqual(address('Jawa Barat', 'Kota Bandung', 'Coblong', 'Dago', '40135'));
  await choose(/^Provinsi/, 'DKI Jakarta');
  expect(draft).toEqual(address('DKI Jakarta'));
  await choose(/^Kota, Kota/, 'Jakarta Selatan');
});

// The draft holds names, and both cities are called Bandung, so a change from one to the other
// can't be seen in the name alone. The ids 3204 and 3273 tell the cities apart, the codes 40135
// and 40136 the villages.
test('of two regions with one name the chosen one counts', async () => {
  const lists = {
    [Endpoints.LENDER_DATA_CITY]: [3204, 3273].map(cityId => ({ cityId, name: 'Bandung' })),
    [Endpoints.LENDER_DATA_DISTRICT]: [{ districtId: 1, name: 'Coblong' }],
    [Endpoints.LENDER_DATA_VILLAGE]: [40135, 40136].map(postalCode => ({ postalCode, name: 'Dago' })),
  };
  const answers = (path: string, provinceCity: object[], times: number) =>
    fault(path, 'answer', { responseStatus: 'SUCCESS', provinceCity }, times);
  // Set before the general lists, for one request: the districts of the first Bandung are Soreang
  // alone. Coblong can then only turn up if the districts are asked for again after the second
  // Bandung was chosen.
  await answers(Endpoints.LENDER_DATA_DISTRICT, [{ districtId: 2, name: 'Soreang' }], 1);
  for (const [path, list] of Object.entries(lists)) await answers(path, list, 9);
  // Picks by position, as a search by name would find two rows and throw.
  const chooseRow = async (field: RegExp, row: number) => {
    fireEvent.press(await screen.findByRole('button', { name: field }));
    fireEvent.press((await screen.findAllByRole('radio'))[row] as never);
  };
  const draft = draw(address('Jawa Barat'), form => <RegionCascade form={form} />);
  await chooseRow(/^Kota, Kota/, 0);
  // Lets the first Bandung's districts arrive, so that the single Soreang answer is used up before
  // the city changes.
  await screen.findByRole('button', { name: /^Kecamatan, Kecamatan/ });
  await chooseRow(/^Kota, Bandung/, 1);
  fireEvent.press(screen.getByRole('button', { name: /^Kota, Bandung/ }));
  // One row is marked, not both: the mark can't go by the name.
  expect(screen.getAllByRole('radio').map(row => row.props.accessibilityState.checked)).toEqual([false, true]);
  fireEvent.press(screen.getByRole('radio', { checked: true }));
  await choose(/^Kecamatan, Kecamatan/, 'Coblong');
  const asked = await backend.control(`requests?path=${Endpoints.LENDER_DATA_DISTRICT}`);
  expect(asked.at(-1).request).toMatchObject({ cityId: 3273 });
  await chooseRow(/^Kelurahan, Kelurahan/, 1);
  expect(draft.zipCode).toBe('40136');
  screen.unmount();
  // A stored address has no ids. Of the two villages called Dago, the code 40136 points to the
  // second; going by the name alone would end at the first, with 40135.
  const stored = address('JAWA BARAT', 'BANDUNG', 'COBLONG', 'DAGO', draft.zipCode);
  draw(stored, form => <RegionCascade form={form} />);
  await waitFor(() => expect(stored).toEqual(address('Jawa Barat', 'Bandung', 'Coblong', 'Dago', '40136')));
});

// Each row gives the stored values, the `unmatched` setting and the draft expected afterwards,
// joined by commas: 'Jawa Barat,,,,' is a province and four empty fields. In the first row the
// names match in spite of their capitals, and the village replaces the wrong code 1 by 40135.
test.each([
  [
    'written otherwise',
    ['JAWA BARAT', 'KOTA BANDUNG', 'COBLONG', 'DAGO', '1'],
    'empties',
    'Jawa Barat,Kota Bandung,Coblong,Dago,40135',
  ],
  ['with an unknown city', ['Jawa Barat', 'Bandoeng', 'Coblong', 'Dago', '40135'], 'empties', 'Jawa Barat,,,,'],
  [
    'with an unknown city that stays',
    ['Jawa Barat', 'Bandoeng', 'Coblong', 'Dago', '40135'],
    'keeps',
    'Jawa Barat,Bandoeng,Coblong,Dago,40135',
  ],
] as const)('a stored address %s', async (_, stored, unmatched, shown) => {
  const draft = draw(address(...stored), form => <RegionCascade form={form} unmatched={unmatched} />);
  await waitFor(() => expect(Object.values(draft).join()).toBe(shown));
});

test('a postal code brings its regions, and its villages to choose from', async () => {
  const empty = { zipCode2: '', province2: '', city2: '', subDistrict2: '', village2: '' };
  const draft = draw(observable(empty), form => <PostalCodeFields form={form} keys={homeAddress} />);
  // `changeText` hands over the whole new text, not one more key.
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Kode Pos'), text);
  type('12160');
  await waitFor(() => expect(draft).toMatchObject({ province2: 'DKI Jakarta', village2: 'Melawai' }));
  // One code can cover several villages: 12160 fills in Melawai, and Pulo is another to choose.
  await choose(/^Kelurahan/, 'Pulo');
  // The field is full: a sixth digit changes nothing.
  type('121604');
  // Looking up 12160 again would have brought back Melawai.
  expect(draft.village2).toBe('Pulo');
  type('1216');
  // Checked without waiting: the regions go as soon as the code is incomplete.
  expect(draft).toEqual({ ...empty, zipCode2: '1216' });
  type('99999');
  await screen.findByText('Kode pos tidak ditemukan.');
});

test('without its regions a postal code is the field to look at, until they have come', async () => {
  netInfoStore.isOnline = true;
  // Two drops, because a request whose line was cut is made once more before the field gives up.
  await backend.control('faults', { path: Endpoints.BORROWER_UPL_ZIPCODE_ADDRESS, times: 2, kind: 'drop' });
  const empty = { zipCode2: '', province2: '', city2: '', subDistrict2: '', village2: '' };
  let check = () => {};
  let isRight = false;
  const fields = (form: Form<typeof empty>) => {
    // Taken out of the drawing so that the test can run the check whenever it likes, as a send
    // button would.
    check = () => {
      isRight = form.check();
    };
    return <PostalCodeFields form={form} keys={homeAddress} />;
  };
  draw(empty, fields, postalCodeChecks(homeAddress, 'empty_zipcode'));
  fireEvent.changeText(screen.getByLabelText('Kode Pos'), '12160');
  const loadAgain = await screen.findByRole('button', { name: 'Muat ulang' });
  act(check);
  const message = 'Wilayah kode pos ini belum ditemukan. Periksa kembali kode posnya.';
  screen.getByText(message);
  fireEvent.press(loadAgain);
  await screen.findByRole('button', { name: /^Provinsi, DKI Jakarta/ });
  // The message goes when the regions arrive, without another check.
  expect(screen.queryByText(message)).toBeNull();
  act(check);
  expect(isRight).toBe(true);
});

test('a postal code whose regions had not come when its page was left is looked up at the next opening', async () => {
  await backend.control('faults', { path: Endpoints.BORROWER_UPL_ZIPCODE_ADDRESS, kind: 'delay', value: 200 });
  const empty = { zipCode2: '', province2: '', city2: '', subDistrict2: '', village2: '' };
  const draft = draw(observable(empty), form => <PostalCodeFields form={form} keys={homeAddress} />);
  fireEvent.changeText(screen.getByLabelText('Kode Pos'), '12160');
  screen.unmount();
  // The answer takes 200 ms, so after 300 it has come, with the page already gone.
  await act(() => new Promise(resolve => setTimeout(resolve, 300)));
  expect(draft.village2).toBe('');
  // The same draft again: it has the code 12160 but no regions, which is what must start the
  // lookup.
  draw(draft, form => <PostalCodeFields form={form} keys={homeAddress} />);
  await waitFor(() => expect(draft).toMatchObject({ province2: 'DKI Jakarta', village2: 'Melawai' }));
});

test('the answer to a postal code that is being changed is dropped', async () => {
  const empty = { zipCode2: '', province2: '', city2: '', subDistrict2: '', village2: '' };
  const draft = draw(observable(empty), form => <PostalCodeFields form={form} keys={homeAddress} />);
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Kode Pos'), text);
  await backend.control('faults', { path: Endpoints.BORROWER_UPL_ZIPCODE_ADDRESS, kind: 'delay', value: 100 });
  type('12160');
  type('1216');
  // Outlasts the delay of 100 ms, so that the late answer for 12160 has had its chance to fill the
  // draft.
  await act(() => new Promise(resolve => setTimeout(resolve, 300)));
  expect(draft).toEqual({ ...empty, zipCode2: '1216' });
});

test('a list finds the id of a stored name; one that failed loads again at a tap', async () => {
  await backend.control('faults', { path: Endpoints.BORROWER_LIST_RELIGION, times: 2, kind: 'drop' });
  let check = () => {};
  const draft = draw(observable({ religion: 'Hindu', religionVal: '' as string | number }), form => {
    check = () => form.refuse('religionVal', 'Agama tidak boleh kosong');
    return <LookupField list="religion" label="LABEL_RELIGION" {...form.choice('religion', 'religionVal')} />;
  });
  await screen.findByText('Daftar belum bisa dimuat');
  // The stored name is in sight: what is missing is the list.
  act(check);
  expect(screen.queryByText('Agama tidak boleh kosong')).toBeNull();
  // One tap loads the list and opens it: the rows are there without a second press.
  fireEvent.press(screen.getByRole('button', { name: /Daftar belum bisa dimuat/ }));
  fireEvent.press(await screen.findByRole('radio', { name: 'HINDU' }));
  // The server's spelling and its id replace the stored 'Hindu' and the empty value.
  expect(draft).toEqual({ religion: 'HINDU', religionVal: 14 });
});

test('a list that is asked for at each visit is asked once at the first, and leaves what was chosen', async () => {
  const path = Endpoints.CATEGORY_KEKERABATAN;
  await fault(path, 'drop', undefined, 2);
  const draft = observable({ relationship: '' });
  const comeBack = renderOnTop(
    <Fields draft={draft} checks={[]}>
      {form => (
        <LookupField {...form.choice('relationship')} list="relationship" label="contact_relationship" eachVisit />
      )}
    </Fields>,
  );
  const asked = async () => (await backend.control(`requests?path=${path}`)).length;
  await screen.findByText('Daftar belum bisa dimuat');
  // Once more after the cut line.
  expect(await asked()).toBe(2);
  // A list that failed isn't kept, so this visit asks at once, although less than `MOMENT` has
  // passed.
  comeBack();
  await choose(/^Hubungan/, 'Teman');
  expect(await asked()).toBe(3);

  // `loadLookup` gives a known list without asking for 5000 ms; a clock 60 000 ms ahead is past
  // that.
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  await fault(path, 'answer', { responseStatus: 'SUCCESS', data: [{ lookupId: 9, category: 'TEMAN' }] });
  comeBack();
  await screen.findByRole('button', { name: /TEMAN/ });
  expect(await asked()).toBe(4);
  // 'Teman' was chosen and the newer list writes 'TEMAN': the choice stays and takes the new
  // spelling.
  expect(draft.relationship).toBe('TEMAN');
  later.mockRestore();
});

const religion = (form: Form<{ religion: string }>) => (
  <LookupField {...form.choice('religion')} list="religion" label="LABEL_RELIGION" />
);

// `open` is a function because each case opens twice, with a fresh draft: once to get the list
// known, once to meet the newer one.
test.each([
  ['a choice', Endpoints.BORROWER_LIST_RELIGION, () => draw(observable({ religion: 'HINDU' }), religion)],
  [
    'an address',
    Endpoints.LENDER_DATA_PROVINCE,
    () =>
      draw(address('Jawa Barat', 'Kota Bandung', 'Coblong', 'Dago', '40135'), form => <RegionCascade form={form} />),
  ],
])(
  '%s that the known list had stays when a newer list lacks it: he may have gone on with it',
  async (_, path, open) => {
    const before = { ...open() };
    // Leaving earlier could mean that no list is known yet at the second opening.
    await waitFor(() => expect(screen.queryByRole('button', { name: /Memuat daftar/ })).toBeNull());
    screen.unmount();
    const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
    // Holds both shapes of answer, so that one object serves both cases: a category is read from
    // `data`, a region from `provinceCity`.
    const rows = { data: [{ lookupId: 9, category: 'BARU' }], provinceCity: [{ provinceId: 9, name: 'Baru' }] };
    await fault(path, 'answer', { responseStatus: 'SUCCESS', ...rows });
    const draft = open();
    fireEvent.press(await screen.findByRole('button', { name: /^(Agama, HINDU|Provinsi, Jawa Barat)/ }));
    // The known rows show first and the newer ones replace them. Only once the new row is in sight
    // does the comparison with `before` prove anything.
    await screen.findByRole('radio', { name: /^baru$/i });
    expect(draft).toEqual(before);
    later.mockRestore();
  },
);

test('a form that is sent before its lists are there waits for them', async () => {
  await backend.control('faults', { path: Endpoints.BORROWER_LIST_RELIGION, times: 1, kind: 'delay', value: 200 });
  const save = jest.fn(async () => none('withheld'));
  let send = async () => {};
  const stored = observable({ religion: 'Hindu', religionVal: '' as string | number });
  const fields = (form: Form<typeof stored>) => {
    send = () => submitForm(form, save, () => {});
    return <LookupField {...form.choice('religion', 'religionVal')} list="religion" label="LABEL_RELIGION" />;
  };
  // The value is empty when the form is sent, and only the list, 200 ms away, can supply the 14.
  // Without the wait this check would refuse the form.
  draw(stored, fields, [needed('religionVal', 'LABEL_RELIGION_ERROR')]);
  await act(send);
  expect(save).toHaveBeenCalledWith({ religion: 'HINDU', religionVal: 14 });
});

test('a stored address is found to its last level before a quick press counts', async () => {
  const save = jest.fn(async () => none('withheld'));
  let send = async () => {};
  // No postal code: it comes with the village, and the village can only be asked for once the
  // province, city and district have been found one after another.
  const stored = address('JAWA BARAT', 'KOTA BANDUNG', 'COBLONG', 'DAGO');
  const fields = (form: Form<typeof stored>) => {
    send = () => submitForm(form, save, () => {});
    return <RegionCascade form={form} />;
  };
  draw(stored, fields, [needed('zipCode', 'LABEL_ZIPCODE_ERRROR')]);
  await act(send);
  expect(save).toHaveBeenCalledWith(address('Jawa Barat', 'Kota Bandung', 'Coblong', 'Dago', '40135'));
});
