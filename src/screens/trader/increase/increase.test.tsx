/*
 * Checks when a half-typed request for a higher limit survives a restart of the app and when it
 * goes. fillIn types into both pages, restart wipes the memory and begins an account again, and
 * the pages are then opened to read what came back. A last test looks at where the age of the
 * business comes from.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { forgetInMemory } from '../../../core/personalData';
import { dataUsahaStore } from '../../../core/stores/dataUsahaStore';
import { business } from '../../../features/registration';
import { Endpoints as E } from '../../../network/endpoints';
import { begin, choose, fault, press, requests, type } from '../../../testApp';
import { PaguPinjamanData1, PaguPinjamanData2 } from './forms';
import { paguPinjamanStore } from './paguPinjamanStore';

// The question about a lost answer lies above the form.
const above = { includeHiddenElements: true };
const textIn = async (label: string) => (await screen.findByLabelText(label, above)).props.value;

async function open(Page: () => React.ReactElement) {
  render(<Page />);
  await screen.findByText('SELANJUTNYA', above);
}

/** The phone ends the app, and somebody opens it again. */
async function restart(account = '03') {
  // The page is unmounted before the memory is wiped, so no mounted form sees its store emptied.
  // Whatever shows up after begin must have come from what was kept.
  screen.unmount();
  forgetInMemory();
  await begin(account, 12);
}

/**
 * Ends with a wait of 400 ms, longer than the 300 ms after which keptRequest.ts saves, so a
 * restart right afterwards finds the last entry too.
 */
async function fillIn() {
  render(<PaguPinjamanData1 />);
  await screen.findByRole('button', { name: 'Nama Bank, BANK PRAVENKO, tidak dapat diubah' });
  type('Nomor Rekening', '0012345678');
  type('RT', '1');
  await choose(/^Provinsi, /, 'DKI Jakarta');
  screen.unmount();
  await open(PaguPinjamanData2);
  type('Tempat Lahir', 'Bandung');
  type('Nama Usaha', 'Konter Melati');
  type('No Handphone Lain', '081299990000');
  await choose(/^Lama Usaha/, '1 - 2 Tahun');
  await choose(/^Plafon/, 'Rp 3.000.000');
  // Kept a moment later.
  await act(() => new Promise(resolve => setTimeout(resolve, 400)));
}

test('what a trader has typed for a higher limit outlives the app, for him alone', async () => {
  await begin('03', 12);
  await fillIn();
  // Both accounts have product 12 in progress, so the empty field shows that a kept request
  // belongs to its account and not just to the product.
  await restart('04');
  await open(PaguPinjamanData1);
  expect(await textIn('Nomor Rekening')).toBe('');

  await restart();
  await open(PaguPinjamanData2);
  expect(await textIn('No Handphone Lain')).toBe('0812 9999 0000');
  await screen.findByRole('button', { name: 'Lama Usaha, 1 - 2 Tahun' });
  screen.unmount();
  await open(PaguPinjamanData1);
  expect(await textIn('Nomor Rekening')).toBe('0012345678');
  await screen.findByRole('button', { name: 'Provinsi, DKI Jakarta' });
});

// The last column is the birthplace expected after the restart: 'Bandung' if the request is still
// kept, empty if it was dropped.
test.each([
  ['is there after a refusal', 'answer', { responseStatus: 'FAILED', responseMessage: 'Belum bisa' }, 'Bandung'],
  ['is there after a lost answer', 'lost', undefined, 'Bandung'],
  ['goes once it is sent', 'answer', { responseStatus: 'SUCCESS', responseMessage: 'Diterima' }, ''],
])('it %s', async (_when, kind, value, left) => {
  await begin('03', 12);
  await fillIn();
  // fillIn leaves out gender and birth date, without which the form wouldn't be sent. A date of 0
  // is a real one, the start of 1970, and counts as filled in.
  act(() => void Object.assign(paguPinjamanStore, { gender: 'P', tglInMilis: 0 }));
  await fault(E.BORROWER_UPGRADE_PLAFON_PROCESS2, kind, value);
  await press('SELANJUTNYA');
  await waitFor(async () => expect(await requests(E.BORROWER_UPGRADE_PLAFON_PROCESS2)).toHaveLength(1));
  // A request that has reached the server may still have its answer under way; this wait lets the
  // page handle it, and drop the kept copy if accepted, before the restart.
  await act(() => new Promise(resolve => setTimeout(resolve, 200)));
  await restart();
  await open(PaguPinjamanData2);
  expect(await textIn('Tempat Lahir')).toBe(left);
});

test('of the businesses that he has registered, the age of the shop is taken', async () => {
  await begin('03', 12);
  await business.load();
  // Read before the next line overwrites it, so the expected age is the one that was loaded and
  // not the one put in its place.
  const { lamaUsaha } = dataUsahaStore;
  dataUsahaStore.lamaUsaha = 'Kurang dari 1 Tahun';
  await open(PaguPinjamanData2);
  await screen.findByRole('button', { name: `Lama Usaha, ${lamaUsaha}` });
});
