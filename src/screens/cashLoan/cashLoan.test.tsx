/*
 * Tests the cash loan's steps against a simulated backend, from the ID photo to the filed
 * application and what the home then offers. A test begins with an account, may bend single
 * endpoints with `answer` or `fault`, renders a page and presses its buttons. It then looks at
 * three places: the routes opened, the requests sent and the stores. The stores are shared with
 * the pages, so a test that needs stored data loads it before rendering, and a bent endpoint has
 * to be set before the call that it concerns.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { forgetInMemory } from '../../core/personalData';
import { keep } from '../../core/storage';
import { dformDataEmployeeStore } from '../../core/stores/dformDataEmployeeStore';
import { modalStore } from '../../core/stores/modalStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { photoOf } from '../../features/capture/Photo';
import { registrationPhotosUploadStore } from '../../features/capture/registrationPhotosUploadStore';
import { cashLoanPersonal } from '../../features/cashLoan/personal';
import { showDataPersonalDataFirstCallUPL } from '../../features/cashLoan/showDataPersonalDataFirstCallUPL';
import { type JobDraft, officePhone, payDay, typedPayDay } from '../../features/registration/fields';
import { restoreStanding } from '../../features/standing/lastStanding';
import { loadStanding } from '../../features/standing/loadStanding';
import { standing } from '../../features/standing/standingStore';
import { Endpoints } from '../../network/endpoints';
import { pressDialogButton, shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { answer, backend, begin, choose, fault, moves, opened, press, requests, type } from '../../testApp';
import { DataPersonalUPL1, DataPersonalUPL2, DataPersonalUPL3, DataPersonalUplZipCode } from './kept/older';
import { CreateLoanUPLREAL } from './loan';
import {
  bank,
  UplDataContacts,
  UplDataJob,
  UplDataPersonal,
  UplDataPersonalInformation,
  UplDataPhotos,
} from './registration';

/** With all data given, or half of them. */
const [complete, halfway] = ['13', '12'];

/**
 * Fits routes opened without params alone, as the second argument must be undefined. A route with
 * params, such as CAMERAV2_PREVIEW, needs its own expectation.
 */
const led = (route: string) => waitFor(() => expect(opened).toHaveBeenCalledWith(route, undefined));
/**
 * Passes at once when no such button is on the page, so it belongs after the render.
 */
const listsAreThere = () => waitFor(() => expect(screen.queryByRole('button', { name: /Memuat daftar/ })).toBeNull());
/**
 * For expecting that something stays away: `waitFor` would be content with the first look, before
 * a late text had its chance to appear.
 */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 100)));
/** The data of the newest request. */
const sent = async (path: string) => (await requests(path)).at(-1);

/**
 * Looks at what the backend has filed, not at how often it was asked, so a repeated request shows
 * only if it had an effect.
 */
const filed = async () =>
  (await backend.control('effects')).filter(({ kind }: { kind: string }) => kind === 'applicationFiled');

/** Presses the page's button once the lists have given the stored names their ids. */
async function save(page: ReactElement, ids: () => unknown[] = () => [], button = 'SIMPAN') {
  render(page);
  // An id is '' until its list has loaded, and pressing earlier would send or refuse a form with
  // empty ids. Without `ids` the array is empty and the wait ends at once.
  await waitFor(() => expect(ids()).not.toContain(''));
  await press(button);
}
const store = onBoardingBorrowerStore;
/**
 * A function, so that each try of `waitFor` reads the store anew instead of one old copy.
 */
const personalIds = () => [store.religionVal, store.statusPerkawinanVal, store.occupationVal];

test('the header says how far each step is, and opens any of them', async () => {
  await begin(halfway, 11);
  render(<UplDataPersonalInformation />);
  const here = await screen.findByRole('tab', { selected: true });
  expect(here).toHaveAccessibleName('Step 2, Data Informasi Pribadi, Data Lengkap');
  await listsAreThere();
  const open = (name: string | RegExp) => fireEvent.press(screen.getByRole('tab', { name }));
  open('Step 4, Data Bank, Belum lengkap');
  await led('UPL_DATA_BANK');
  // A pattern, because the state of the first step does not matter here; the exact name of step 4
  // above also checks that it is incomplete.
  open(/^Step 1, Data Pribadi/);
  await waitFor(() => expect(opened).toHaveBeenCalledWith('CAMERAV2_PREVIEW', expect.anything()));
});

// Both rows keep the same photo id, 20001, under DATA_PERSONAL. Only the account differs, so the
// id on the device cannot be what decides between reading the card and looking at the photo.
test.each([
  ['that another product has left is no photo of this card yet', '01', 'KTP_RECOGNITION_V2'],
  ['that the server has is looked at', complete, 'CAMERAV2_PREVIEW'],
])('an ID photo %s', async (_, account, page) => {
  await begin(account, 11, 'KASVIRO_FORM');
  await keep('DATA_PERSONAL', 20_001);
  await showDataPersonalDataFirstCallUPL();
  // The whole list is compared, so a second page opened on top would fail the test as well.
  expect(moves()).toEqual([page]);
});

test('the job sends its own photo, and nothing is saved while that one is missing', async () => {
  await begin(complete, 11);
  await photoOf(registrationPhotosUploadStore.employeeCard).take({ uri: 'file:///card.jpg', width: 600, height: 400 });
  // The fault has to be used up by the time of the second press, which must get its photo through.
  await fault(Endpoints.UPLOAD_IMAGE_LAT_LONG, 'drop', undefined, 2);
  await save(<UplDataJob />);
  await waitFor(() => expect(shownDialogs()).toHaveLength(1));
  expect(shownDialogs()[0]?.message).toMatch(/Tidak perlu memotret lagi/);
  await pressDialogButton('Batal');
  // The upload comes before the save: with the photo not sent and the dialog cancelled, no
  // employment request may have left.
  expect(await sent(Endpoints.BORROWER_UPL_SAVE_EMPLOYMENT)).toBeUndefined();
  await press('SIMPAN');
  await led('UPL_DATA_BANK');
  // Read only now, as the upload has to give the id first; taken before the press it would be the
  // old value.
  const { employeeCardId } = dformDataEmployeeStore;
  const workingExperience = '3 TAHUN,11 BULAN';
  expect(await sent(Endpoints.BORROWER_UPL_SAVE_EMPLOYMENT)).toMatchObject({
    employeeCardId,
    workingExperience,
    salaryPaymentDate: expect.any(Number),
  });
  // Without this, the comparison above could match one missing id with another.
  expect(employeeCardId).toEqual(expect.any(Number));
});

test('without a new photo the personal data keep the one that they have', async () => {
  await begin(complete, 11);
  await cashLoanPersonal.load();
  // Copied before the save, so that the request is compared with what was loaded and not with what
  // the save may have written.
  const { idFotoKtp } = store;
  await save(<UplDataPersonal />, personalIds);
  await led('UPL_DATA_JOB');
  expect(await sent(Endpoints.SAVE_PERSONAL_DATA_UPL)).toMatchObject({ idFotoKtp, agamaId: expect.any(Number) });
  expect(idFotoKtp).toEqual(expect.any(Number));
  // From now on the home leads him to his data.
  expect(store.begun).toBe(true);
});

// All three answers carry the name. The first and the last differ in the birthplace alone, so
// number and birthplace together count as a read card, while the number by itself shows 0 notes.
test.each([
  ['that was read says so', { noKtp: '3171234567890001', tempatLahir: 'Bogor' }, 1],
  ['that nobody has read does not, though the server knows the name', {}, 0],
  ['whose number alone was typed does not either', { noKtp: '3171234567890001' }, 0],
])('the first step after an ID card %s', async (_, card, notes) => {
  await begin(halfway, 11);
  await answer(Endpoints.SHOW_PERSONAL_DATA_UPL, {
    responseStatus: 'SUCCESS',
    data: { nama: 'Lukman Hakim', ...card },
  });
  await cashLoanPersonal.load();
  render(<UplDataPersonal />);
  await listsAreThere();
  // Two rows expect 0 notes, which would hold at once even if a note were still to come.
  await settle();
  expect(screen.queryAllByText('Sudah terisi. Cocokkan dengan KTP Anda').length).toBe(notes);
});

test('who is too young goes no further, and hears it before he fills in the rest', async () => {
  await begin(complete, 11);
  await cashLoanPersonal.load();
  // An empty field that the form would complain about. The age refusal must appear all the same,
  // which shows that the server is asked before the rest has to be filled in.
  store.rt = '';
  const responseMessage = 'Usia belum cukup';
  const value = { responseStatus: 'FAILED', responseMessage };
  await answer(Endpoints.CHECK_AGE_SERVER, value);
  await save(<UplDataPersonal />, personalIds);
  await waitFor(() => expect(modalStore.confirmationText).toBe(responseMessage));
  expect(await sent(Endpoints.SAVE_PERSONAL_DATA_UPL)).toBeUndefined();
});

test('a domicile saved on its own page reaches the first step, too', async () => {
  await begin(complete, 11);
  // Fills the shared store first; the other page then has to change the same `motherName` that the
  // first step reads.
  await cashLoanPersonal.load();
  render(<UplDataPersonalInformation />);
  fireEvent.changeText(await screen.findByLabelText('Nama Ibu Kandung'), 'Kartini');
  await listsAreThere();
  await press('SIMPAN');
  await led('UPL_DATA_JOB');
  expect(store.motherName).toBe('Kartini');
});

test('a half-typed contact holds nobody up; two presses file one application', async () => {
  await begin(complete, 11);
  render(<UplDataContacts />);
  // Only the name is typed, without number or relation, so the contact is incomplete and must not
  // stop the save.
  fireEvent.changeText(await screen.findByLabelText('Nama Kontak'), 'Dedi');
  await press('SIMPAN');
  await press('SIMPAN');
  const textTop = 'Data Anda sudah kami terima.';
  await waitFor(() =>
    expect(opened).toHaveBeenCalledWith('NOTIFICATION_SUCCESS', expect.objectContaining({ textTop, textBottom: '' })),
  );
  expect((await sent(Endpoints.BORROWER_SAVE_KERABAT))?.contacts).toHaveLength(3);
  // Two presses, one effect: the second must not file again.
  expect(await filed()).toHaveLength(1);
});

// The second column is the contact to type. The empty one leaves `name` and `number` undefined, so
// the typing below is skipped.
test.each([
  ['', []],
  [', also when one more contact went along', ['Dedi', '081200009999']],
])(
  'the server decides what is missing, not the list of steps; after its refusal the page shows the way%s',
  async (_, [name, number]) => {
    await begin(complete, 11, 'KASVIRO_FORM');
    // The list goes on naming the photos as missing, whatever the page saves, so the submission
    // has to be decided elsewhere.
    const open = { code: 'PERSONAL_PHOTO_DATA_TITLE', list: 'Data Foto', valid: false, mandatory: true };
    await fault(
      Endpoints.BORROWER_LIST_VALIDATION_UPL,
      'answer',
      { responseStatus: 'SUCCESS', data: { data: [open] } },
      9,
    );
    const responseMessage = 'Foto belum kami terima';
    // Holds for the first submission only; the later press in this test is expected to be
    // accepted.
    await answer(Endpoints.UPL_SUBMIT, { responseStatus: 'FAILED', responseMessage });
    render(<UplDataContacts />);
    await screen.findByText('Masih kosong: Data Foto.');
    // The relation is chosen too, since a contact without it would be only half given and would
    // not go along.
    if (name && number) {
      type('Nama Kontak', name);
      type('Nomor Kontak', number);
      await choose(/^Hubungan dengan Kontak/, 'Saudara Kandung');
    }
    await press('SIMPAN');
    await waitFor(() => expect(modalStore.confirmationText).toBe(responseMessage));
    // The last one is filled.
    const filled = () => screen.getAllByRole('button').slice(-1);
    // Before the refusal the page merely names the gap; the button to the missing step comes after
    // it, so it has to be waited for.
    await waitFor(() => expect(filled()[0]).toHaveTextContent('Data Foto'));
    for (const way of filled()) fireEvent.press(way);
    await led('UPL_DATA_PHOTOS');
    // Nothing was photographed in between. The application goes out although the list still had
    // its gap, because the server now accepts it.
    await press('SIMPAN');
    await waitFor(() => expect(opened).toHaveBeenCalledWith('NOTIFICATION_SUCCESS', expect.anything()));
    expect(await filed()).toHaveLength(1);
  },
);

test('a stored bank without an account can still be changed', async () => {
  await begin(complete, 11);
  const closedWith = async (nomorRekening: string) => {
    // `isEditable` is 'FALSE' both times, so the account number alone makes the difference: ''
    // locks neither field, 'BANK X - 0012345678' locks both.
    const data = { bankId: 1, nomorRekening, isEditable: 'FALSE' };
    await answer(Endpoints.BORROWER_UPL_SHOW_DATA_BANK, { responseStatus: 'SUCCESS', data });
    await bank.load();
    return ['bankNameVal', 'accountNumber'].filter(bank.isLocked);
  };
  expect(await closedWith('')).toEqual([]);
  expect(await closedWith('BANK X - 0012345678')).toHaveLength(2);
});

test('an application whose answer got lost is looked for, and found', async () => {
  await begin(complete, 11);
  // The submission reaches the server but its answer does not come back. The page must find the
  // application by asking, and the single filing shows that it was not made twice.
  await fault(Endpoints.UPL_SUBMIT, 'lost');
  render(<UplDataContacts />);
  await press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('NOTIFICATION_SUCCESS', expect.anything()));
  expect(await filed()).toHaveLength(1);
});

test('while nobody knows what became of an application, no step sends it again, and the home offers none', async () => {
  await begin(complete, 11);
  await loadStanding();
  // The starting point, so that 'loading' at the end is known to come from the submission.
  expect(standing()).toBe('offer');
  await fault(Endpoints.UPL_SUBMIT, 'lost');
  // With the answer lost and the question about the loan dropped too, the page can learn neither
  // success nor failure.
  await fault(Endpoints.DASHBOARD_CHECK_LOAN_PROCESS, 'drop', undefined, 2);
  for (const Step of [UplDataContacts, UplDataPhotos]) {
    render(<Step />);
    for (const attempt of ['first', 'second']) {
      await press('SIMPAN');
      await screen.findByText('Kami belum tahu hasilnya');
      // Closes the message so that the button can be pressed again; after the second attempt the
      // unmount clears it.
      if (attempt === 'first') fireEvent.press(screen.getByTestId('outside', { includeHiddenElements: true }));
    }
    screen.unmount();
  }
  expect(opened).not.toHaveBeenCalled();
  // Two steps with two presses each make four attempts, yet one request: the unknown outcome is
  // shared by both steps and outlives the page.
  expect(await backend.control(`requests?path=${Endpoints.UPL_SUBMIT}`)).toHaveLength(1);
  expect(standing()).toBe('loading');
});

test('a loan that the server has taken is in process at home, before anybody has asked and after a restart', async () => {
  await begin('03', 11);
  await loadStanding();
  expect(standing()).toBe('offer');
  // Counted at the end, after the restart, so that a standing got by asking the server again would
  // show as a further request.
  const isAsked = () => backend.control(`requests?path=${Endpoints.DASHBOARD_CHECK_LOAN_PROCESS}`);
  render(<CreateLoanUPLREAL />);
  await press('Tambah: Nilai Pinjaman');
  await choose(/^pinjaman untuk/i, 'Biaya Pendidikan');
  await choose(/^sumber dana/i, 'Gaji');
  fireEvent.press(screen.getByRole('checkbox'));
  // The amounts have to be on the page before the loan can be applied for.
  await screen.findAllByText(/^Rp\./);
  for (const button of ['Ajukan Pinjaman', 'Ya']) await press(button);
  await led('CREATE_LOAN_RESULT');
  expect(standing()).toBe('inProcess');
  forgetInMemory();
  await begin('03', 11);
  // Shows that memory is really empty, so the 'inProcess' after `restoreStanding` can only come
  // from storage.
  expect(standing()).toBe('loading');
  await restoreStanding();
  expect(standing()).toBe('inProcess');
  expect(await isAsked()).toHaveLength(1);
});

// The same 0 passes `payDay` but fails `typedPayDay`, which takes 31; 45 is out of range for
// `payDay`. An office number such as 02155501 passes, while one beginning with 08 is refused as
// mobile.
test.each([
  [payDay, 'salaryPaymentDate', '0', undefined],
  [payDay, 'salaryPaymentDate', '45', 'errBorrowerEmployeeDataSalaryDatePaymentRange'],
  [typedPayDay, 'salaryPaymentDate', '0', 'errBorrowerEmployeeDataSalaryDatePaymentRange'],
  [typedPayDay, 'salaryPaymentDate', '31', undefined],
  [officePhone, 'officePhone', '02155501', undefined],
  [officePhone, 'officePhone', '08123456789', 'company_phone_not_mobile'],
] as const)('a job is checked: %#', ({ checks }, field, value, message) => {
  // The value goes into the draft as well, because a check is given both and may read either.
  const draft = { ...dformDataEmployeeStore, [field]: value } as JobDraft;
  // Finds the first check that fails. When all pass it is undefined, and so is the message, as the
  // rows with undefined expect.
  const failed = checks.find(check => !(check.passes as (value: string, draft: JobDraft) => boolean)(value, draft));
  expect(failed?.message).toBe(message);
});

test('another gender takes back what was said about the number', async () => {
  await begin('01', 11);
  Object.assign(store, { name: 'Sri Wahyuni', ktp: '3201' });
  render(<DataPersonalUPL1 />);
  await press('SELANJUTNYA');
  await screen.findByText('KTP tidak sesuai!');
  fireEvent.press(screen.getByRole('radio', { name: 'Wanita' }));
  // Looked for without waiting: the message has to go with the press itself, not after another
  // check.
  expect(screen.queryByText('KTP tidak sesuai!')).toBeNull();
});

test('an older form takes the postal codes of its region alone, and saves no domicile', async () => {
  await begin(complete, 11);
  const value = { responseStatus: 'SUCCESS', checkRegion: 'True' };
  await answer(Endpoints.BORROWER_CHECK_REGION, value);
  render(<DataPersonalUplZipCode />);
  const type = async (code: string) => fireEvent.changeText(await screen.findByLabelText('Kode Pos'), code);
  // With the region limited, a code must begin with 1: 40135 is refused and leaves the city empty,
  // 12810 is looked up and fills it.
  await type('40135');
  expect(modalStore.confirmationText).toBe('Anda berada diluar jangkauan kami');
  expect(store.city).toBe('');
  await type('12810');
  await waitFor(() => expect(store.city).toBe('Jakarta Selatan'));

  screen.unmount();
  // Loaded anew, since the page before has emptied the account and home fields and changed the
  // address in the shared store.
  await cashLoanPersonal.load();
  // The slice leaves out the occupation, which is waited for with the third page.
  await save(<DataPersonalUPL2 />, () => personalIds().slice(0, 2), 'SELANJUTNYA');
  await led('BORROWER_UPL_DATA_PERSONAL_3');
  screen.unmount();
  await save(<DataPersonalUPL3 />, personalIds);
  await led('REGISTRATION_BORROWER_NAVIGATOR');
  expect(await sent(Endpoints.SAVE_PERSONAL_DATA_UPL)).not.toHaveProperty('alamatDom');
});
