/*
 * Checks when a registration page says that changes are unsaved, by rendering real pages against a
 * test server whose answers and faults each test sets. A test begins a session for a product,
 * opens a page on a known record, types or chooses, and looks for the notice. The cases cover a
 * record written differently from the form, choices known by name or id alone, lost and delayed
 * saves, and a restart. `settle` separates the steps, because drafts are kept and lists arrive
 * only after a while.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType, ReactElement } from 'react';
import { forgetInMemory } from '../../core/personalData';
import { type Endpoint, Endpoints } from '../../network/endpoints';
import { UplDataBank, UplDataJob, UplDataPersonalInformation } from '../../screens/cashLoan/registration';
import { DataEmployee1, DataEmployee3, employment } from '../../screens/paylater/registration';
import { DataBank, DataBusiness1 } from '../../screens/trader/registration';
import { answer, begin, choose, fault, opened, press, requests, type } from '../../testApp';
import { business } from '.';

const [CASH_LOAN, TRADER, PAYLATER] = [11, 12, 13];
/**
 * Anchored at the start only, since a page may add what comes next after the notice.
 */
const UNSAVED = /^Perubahan belum disimpan/;
const isUnsaved = () => screen.queryByText(UNSAVED) !== null;
/** The lists have come, and typed text is kept. */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 500)));

/** The server has this of the section that the page edits. */
async function open(page: ReactElement, label: string, load: Endpoint, data?: object) {
  // `data` is spread last, so a case can override `isEditable`. Without `data` no answer is set
  // here, and the page opens on whatever the test server already has.
  if (data) await answer(load, { responseStatus: 'SUCCESS', data: { isEditable: 'TRUE', ...data } });
  render(page);
  await screen.findByLabelText(label);
  await settle();
}

const BANK = Endpoints.BORROWER_UPL_SHOW_DATA_BANK;
const account = { bankId: 1, nomorRekening: 'BPV - 0012345678' };
/**
 * Written unlike the form on purpose: capitals, a double blank, a postal code as a number.
 * "KOTABANDUNG" lacks its blank altogether, which evening out blanks can't mend, so regions are
 * also compared by `isSameName`.
 */
const home = {
  ...{ alamat: 'JALAN  KENANGA 3', rt: '001', rw: '002', kodePos: 40135, namaIbu: 'SITI' },
  ...{ provinsi: 'JAWA BARAT', kabupaten: 'KOTABANDUNG', kecamatan: 'COBLONG', kelurahan: 'DAGO' },
  ...{ statusKepemilikanRumahId: '1', lamaTinggalId: '1', educationLevelId: '1' },
};

test.each<[what: string, Page: ComponentType, label: string, load: Endpoint, data: object, other: string, old: string]>(
  [
    ['an account', DataBank, 'Nomor Rekening', BANK, account, '0099999999', '0012345678'],
    [
      'an income',
      UplDataJob,
      'Gaji per Bulan',
      Endpoints.BORROWER_SHOW_EMPLOYMENT,
      { salary: 6_500_000 },
      '7000000',
      '6500000',
    ],
    [
      'a street',
      UplDataPersonalInformation,
      'Alamat Domisili',
      Endpoints.BORROWER_UPL_SHOW_DOMISILI,
      home,
      'Jalan Dago 5',
      'Jalan Kenanga 3',
    ],
    [
      'a postal code with its regions',
      UplDataPersonalInformation,
      'Kode Pos',
      Endpoints.BORROWER_UPL_SHOW_DOMISILI,
      home,
      '40131',
      '40135',
    ],
  ],
)('%s is said to be unsaved while another stands on record, however the server writes it', async (...row) => {
  const [, Page, label, load, data, other, old] = row;
  await begin('13', CASH_LOAN);
  await open(<Page />, label, load, data);
  expect(isUnsaved()).toBe(false);
  type(label, other);
  expect(isUnsaved()).toBe(true);
  await settle();
  // The old value is typed as a borrower would write it. "Jalan Kenanga 3" and the record's "JALAN
  // KENANGA 3" both reduce to "jalan kenanga 3", so the notice must go. It is waited for, as a
  // postal code has its regions to bring back too.
  type(label, old);
  await waitFor(() => expect(isUnsaved()).toBe(false));
});

test('a choice is unsaved until the old one is chosen again, though the server tells its name or its id alone', async () => {
  await begin('13', CASH_LOAN);
  // This record gives the bank by its id alone; the business record further down gives its choices
  // by name alone.
  const other = { ...account, bankId: '452' };
  await open(<UplDataBank />, 'Nomor Rekening', BANK, other);
  expect(isUnsaved()).toBe(false);
  await choose(/^Nama Bank/, 'BANK NUSA KARYA');
  expect(isUnsaved()).toBe(true);
  await choose(/^Nama Bank/, 'BANK MANDALA RAYA');
  expect(isUnsaved()).toBe(false);
  screen.unmount();

  await begin('13', TRADER);
  const data = { lamaUsaha: 'LEBIH DARI 2 TAHUN', statusUsaha: 'milik sendiri', isEditable: 'TRUE' };
  await answer(Endpoints.BORROWER_SHOW_DATA_USAHA, { responseStatus: 'SUCCESS', data });
  await business.load();
  render(<DataBusiness1 />);
  await settle();
  expect(isUnsaved()).toBe(false);
  await choose(/^Lama Usaha/, 'Kurang dari 1 Tahun');
  expect(isUnsaved()).toBe(true);
  await choose(/^Lama Usaha/, 'Lebih dari 2 Tahun');
  expect(isUnsaved()).toBe(false);
});

test('what was just saved is the record; after a lost answer nobody knows', async () => {
  await begin('01', TRADER);
  await open(<DataBank />, 'Nomor Rekening', BANK);
  expect(isUnsaved()).toBe(false);
  type('Nomor Rekening', '0012345678');
  await fault(Endpoints.BORROWER_UPL_SAVE_DATA_BANK, 'lost', undefined, 2);
  await press('SIMPAN');
  await settle();
  expect(isUnsaved()).toBe(true);
  // Empty is what the page opened with, yet it still counts as unsaved: the lost save may have
  // reached the server, so the earlier record can't be relied on.
  type('Nomor Rekening', '');
  expect(isUnsaved()).toBe(true);
  type('Nomor Rekening', '0012345679');
  await press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalled());
  // The saved number has become the record without another load, so the next lines compare with
  // 0012345679.
  expect(isUnsaved()).toBe(false);
  // He comes back from the next page.
  type('Nomor Rekening', '0012345678');
  expect(isUnsaved()).toBe(true);
  type('Nomor Rekening', '0012345679');
  expect(isUnsaved()).toBe(false);
});

test('what was typed while the section was on its way is not saved with it', async () => {
  await begin('01', TRADER);
  await open(<DataBank />, 'Nomor Rekening', BANK);
  type('Nomor Rekening', '0012345678');
  await fault(Endpoints.BORROWER_UPL_SAVE_DATA_BANK, 'delay', 300);
  await press('SIMPAN');
  // Waits until the request has gone out, so that the next typing falls between the sending and
  // the delayed answer.
  await waitFor(async () => expect(await requests(Endpoints.BORROWER_UPL_SAVE_DATA_BANK)).toHaveLength(1));
  type('Nomor Rekening', '00123456789');
  await waitFor(() => expect(opened).toHaveBeenCalled());
  expect(isUnsaved()).toBe(true);
  screen.unmount();
  // Opened anew, the page must show the longer number from the kept draft, not the 0012345678 that
  // was sent.
  await open(<DataBank />, 'Nomor Rekening', BANK);
  expect([isUnsaved(), screen.getByLabelText('Nomor Rekening').props.value]).toEqual([true, '00123456789']);
});

test('each page of a section says so, also after a restart, and still what comes next', async () => {
  await begin('13', PAYLATER);
  await employment.load();
  render(<DataEmployee1 />);
  await screen.findByText('Setelah ini: alamat kantor');
  type('Nama Perusahaan', 'PT Maju Bersama');
  screen.getByText('Perubahan belum disimpan. Setelah ini: alamat kantor');
  screen.unmount();
  render(<DataEmployee3 />);
  // The company name was typed on the first page, but the notice belongs to the whole section.
  // This page names no next one, so the text stands alone.
  screen.getByText('Perubahan belum disimpan');
  await settle();
  screen.unmount();

  // Drops what is held in memory, so the notice below can only come from the kept draft. The
  // `settle` before the unmount gave that draft time to be written.
  forgetInMemory();
  await begin('13', PAYLATER);
  await employment.load();
  render(<DataEmployee1 />);
  screen.getByText('Perubahan belum disimpan. Setelah ini: alamat kantor');
  await settle();
});
