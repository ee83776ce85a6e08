/*
 * Walks through the registration and the loan form of the farming products against the simulated
 * backend, from the spouse's data to the filed loan and the guest's example. Most tests begin with
 * `beginWith`, which puts one product in progress; from its code the screens derive their routes
 * and rules. Answers and faults are set per endpoint, ahead of the press or choice that sends the
 * request. The outcome is read from the screen, from the recorded requests and from the mocked
 * navigation.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { lookups } from '../../../backend/lookups';
import { beginProduct } from '../../core/productInProgress';
import { loginStore } from '../../core/stores/loginStore';
import { modalStore } from '../../core/stores/modalStore';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { onBoardingBorrowerStore as store } from '../../core/stores/onBoardingBorrowerStore';
import type { ProductCode } from '../../features/products/catalogue';
import { menuItemOf } from '../../features/products/listedProducts';
import { openGuestProduct } from '../../features/products/openProduct';
import { populateMenu } from '../../features/products/populateMenu';
import { postAPIEncrypt } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { pickedDates } from '../../platform/dialogs/DatePicker.sim';
import { shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { pressHardwareBack } from '../../platform/keys/hardwareBack.sim';
import { answer, begin, choose, fault, opened, press, requests, reset } from '../../testApp';
import { CreateLoan, CreateLoanNoLogin } from './loan';
import { withLoanProduct } from './products';
import { Checklist, DataPersonal2, personal } from './registration';

/**
 * `satisfies` checks the codes against the known products and still keeps the three literal keys,
 * from which `beginWith` takes its parameter type.
 */
const products = {
  AGRICULTURE_FORM: 14,
  AGRICULTURE_PAYLATER_FORM: 15,
  AGRICULTURE_INTEREST_PAYLATER_FORM: 16,
} satisfies {
  [Code in ProductCode]?: number;
};

/** With all data given, and nothing filed. */
async function beginWith(codeName: keyof typeof products) {
  await begin('13', products[codeName], codeName);
}

/**
 * One refusal answers one request. The next request to the same path gets through, which the tests
 * that press or tap a second time count on.
 */
const refuse = (path: string, responseMessage: string) => answer(path, { responseStatus: 'FAILED', responseMessage });

test.each([
  ['AGRICULTURE_FORM', ['Nama pasangan tidak boleh kosong', 'NIK pasangan tidak sesuai'], 0],
  ['AGRICULTURE_INTEREST_PAYLATER_FORM', [], 1],
] as const)('%s: whether a married farmer must tell of his family', async (codeName, messages, moves) => {
  // Agriculture demands the spouse's data, so two messages appear and no page opens. For the
  // livestock product the family may be left out, so the same press opens the next page.
  await beginWith(codeName);
  await personal.load();
  render(<DataPersonal2 />);
  await choose(/^Status Perkawinan, BELUM/, 'KAWIN');
  // The lists of the page must have arrived before the press, so that its result depends on the
  // family fields and not on a list still loading.
  await waitFor(() => expect(screen.queryByRole('button', { name: /Memuat daftar/ })).toBeNull());
  await press('SELANJUTNYA');
  for (const message of messages) await screen.findByText(message);
  // Zero calls would be true at once, so the messages are awaited first: by then the press has
  // been dealt with.
  await waitFor(() => expect(opened).toHaveBeenCalledTimes(moves));
});

test('of a spouse’s number that names another birth, the borrower learns why it is refused', async () => {
  await beginWith('AGRICULTURE_FORM');
  await personal.load();
  render(<DataPersonal2 />);
  await choose(/^Status Perkawinan, BELUM/, 'KAWIN');
  // Digits 7 to 12 of the number give the birth date as day, month and year: 010188 is 1 January
  // 1988. Months count from zero in `Date`, so this is 2 January, one day off.
  const born = new Date(1988, 0, 2).getTime();
  act(() => void Object.assign(store, { nikPasangan: '3273010101880001', dateOfPasanganSelectedMillis: born }));
  await press('SELANJUTNYA');
  await screen.findByText(/^NIK pasangan tidak sesuai. Nomornya tidak cocok dengan tanggal lahir/);
  // Queued before the press, as the simulated picker hands out the date when it opens. 1 January
  // agrees with the number, and the message must go without another press on SELANJUTNYA.
  pickedDates.push(new Date(1988, 0, 1).getTime());
  await press(/^Tanggal Lahir Pasangan/);
  await waitFor(() => expect(screen.queryByText(/^NIK pasangan tidak sesuai/)).toBeNull());
});

test('the family of a livestock farmer goes along with the save, and comes back', async () => {
  await beginWith('AGRICULTURE_INTEREST_PAYLATER_FORM');
  await personal.load();
  const family = {
    namaPasangan: 'Asep Sunandar',
    nikPasangan: '3273010101880001',
    dateOfPasanganSelectedMillis: new Date(1988, 0, 1).getTime(),
    jumlahTanggungan: '2',
  };
  // What the lists of the pages would have found.
  const ids = {
    religionVal: lookups.religion[0]?.lookupId,
    statusPerkawinanVal: lookups.maritalStatus[0]?.lookupId,
    occupationVal: lookups.position[0]?.lookupId,
    educationVal: lookups.education[0]?.lookupId,
  };
  // No page is mounted here, so the ids that the save needs are put into the store by hand,
  // together with the family.
  runInAction(() => Object.assign(store, ids, family));
  expect(await personal.save()).toMatchObject({ status: 'SUCCESS' });
  // Emptied so that the load has to bring them back; otherwise the values left in the store would
  // satisfy the comparison. The number of dependants is saved and loaded under two different
  // spellings, which this round trip covers.
  runInAction(() => Object.assign(store, { namaPasangan: '', jumlahTanggungan: '' }));
  await personal.load();
  expect(store).toMatchObject(family);
});

test('a refused limit is told, and leads home; an accepted one opens the loan of the same product', async () => {
  await beginWith('AGRICULTURE_INTEREST_PAYLATER_FORM');
  render(<Checklist />);
  await refuse(Endpoints.SUBMIT_LOAN_CEILING_AGRICULTURE, 'Belum dapat kami setujui');
  await screen.findByText('Semua langkah selesai');
  await press('SIMPAN');
  await waitFor(() => expect(modalStore.confirmationText).toBe('Belum dapat kami setujui'));
  expect(store.createLoanResult).toBe('Belum dapat kami setujui');
  // Does what confirming the dialog would do, which is to lead to the dashboard.
  modalStore.confirmationAction?.();
  await waitFor(() => expect(reset).toHaveBeenCalled());
  await press('SIMPAN');
  // The refusal was used up by the first press. The second is granted, and the livestock code
  // makes the route begin with PETERNAK.
  await waitFor(() => expect(opened).toHaveBeenCalledWith('PETERNAK_CREATE_LOAN', undefined));
});

test('back from the loan SIMPAN leads there again; for another product on the same page it first asks for its limit', async () => {
  await beginWith('AGRICULTURE_FORM');
  const { rerender } = render(<Checklist />);
  const limits = () => requests(Endpoints.SUBMIT_LOAN_CEILING_AGRICULTURE);
  // `times` is the total number of opened screens since the test began, not those of this press.
  const save = async (times: number) => {
    await screen.findByText('Semua langkah selesai');
    await press('SIMPAN');
    await waitFor(() => expect(opened).toHaveBeenCalledTimes(times));
  };
  await save(1);
  await save(2);
  // Two presses but one request: the second press found the limit already granted and went
  // straight to the loan.
  expect(await limits()).toMatchObject([{ loanProductId: 14 }]);
  // The id is the key of the checklist, so going from 14 to 15 mounts a fresh one that knows of no
  // limit, although the page stays the same.
  beginProduct({ codeName: 'AGRICULTURE_PAYLATER_FORM', id: 15 });
  rerender(<Checklist />);
  await save(3);
  expect(await limits()).toMatchObject([{ loanProductId: 14 }, { loanProductId: 15 }]);
  // The paylater loan shares the area of agriculture, so all three presses lead to the same route.
  expect(opened.mock.calls.map(([to]) => to)).toEqual(Array(3).fill('AGRICULTURE_CREATE_LOAN'));
});

test('without a lender there are no tenors, and the borrower learns why, beside what there is to say of his employer', async () => {
  await beginWith('AGRICULTURE_FORM');
  const value = { responseStatus: 'SUCCESS', data: { flag: 'True', notes: 'Dipotong dari gaji' } };
  await answer(Endpoints.CHECK_USER_COMPANY, value);
  await refuse(Endpoints.CHECK_PROVIDER, 'Belum ada pemberi pinjaman');
  render(<CreateLoan />);
  await screen.findByText('Belum ada pemberi pinjaman');
  await waitFor(() => expect(shownDialogs().at(-1)?.message).toBe('"Dipotong dari gaji"'));
  // The refused lender leaves the field with a way to ask again. This time the check is answered,
  // and the tenors can be chosen.
  await press(/^Tenor, Ketuk untuk muat ulang/);
  fireEvent.press(await screen.findByRole('radio', { name: '3 Bulan' }));
});

// An empty list and an answer without `data` both end as null in `checkProvider`, which
// `loadTenors` turns into an empty list before it would ask for tenors.
test.each([{ data: [] }, {}])('nobody who lends means no tenors, and none are asked for: %j', async data => {
  await beginWith('AGRICULTURE_INTEREST_PAYLATER_FORM');
  await answer(Endpoints.CHECK_PROVIDER, { responseStatus: 'SUCCESS', data });
  render(<CreateLoan />);
  await press(/^Tenor, PILIH/);
  await screen.findByText('Tidak ada data');
  expect(await requests(Endpoints.TENOR_LIST_AGRICULTURE)).toEqual([]);
});

test.each([
  ['AGRICULTURE_FORM', 'Pertanian'],
  ['AGRICULTURE_PAYLATER_FORM', 'Pertanian Paylater'],
] as const)(
  '%s: one tap files the loan, so its product stands above the form, for guests too',
  async (codeName, name) => {
    await beginWith(codeName);
    await populateMenu();
    render(<CreateLoan />);
    screen.getByText(name);
    // Removed first, so that the name found further down can come from the guest's page alone.
    screen.unmount();
    netInfoStore.isOnline = true;
    await openGuestProduct(menuItemOf(codeName), async () => true, jest.fn());
    await waitFor(() => expect(opened).toHaveBeenCalled());
    // Gets the very parameters with which the guest's route was opened, so the test covers the
    // name being handed over as well as shown.
    render(<CreateLoanNoLogin {...opened.mock.lastCall?.[1]} />);
    screen.getByText(name);
  },
);

test('one tap files the loan, so what it pays out and when it is due stand at the button', async () => {
  await beginWith('AGRICULTURE_INTEREST_PAYLATER_FORM');
  // Files the limit directly, which spares the test the checklist that would normally come before
  // the loan.
  await postAPIEncrypt(Endpoints.SUBMIT_LOAN_CEILING_AGRICULTURE, { data: withLoanProduct() });
  render(<CreateLoan />);
  await choose(/^Tenor, PILIH/, '3 Bulan');
  const nilaiPencairan = 4_950_000;
  const costs = { nilaiPencairan, tanggalPenagihan: '25 Maret 2027', interest: null };
  // Set between the two choices: picking the amount is what asks for the costs, so a later answer
  // would miss that request.
  await answer(Endpoints.NET_VALUE_AGRICULTURAL, { responseStatus: 'SUCCESS', data: costs });
  await choose(/^Jumlah Pinjaman, PILIH/, 'Rp. 5.000.000');
  await screen.findByText('25 Maret 2027');
  screen.getByText('Rp. 4.950.000');
  expect(await requests(Endpoints.NET_VALUE_AGRICULTURAL)).toMatchObject([{ amount: 5_000_000, tenor: 3 }]);
  await press('Ajukan Pinjaman');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('PETERNAK_CREATE_LOAN_RESULT', undefined));
  // The message ends in a colon and a space, to which the form adds the 16 digits of the virtual
  // account.
  expect(store.createLoanResult).toMatch(/: \d{16}$/);
});

test('whoever taps "Muat ulang" until the costs are there files nothing at costs that he has not seen', async () => {
  await beginWith('AGRICULTURE_INTEREST_PAYLATER_FORM');
  await postAPIEncrypt(Endpoints.SUBMIT_LOAN_CEILING_AGRICULTURE, { data: withLoanProduct() });
  render(<CreateLoan />);
  await choose(/^Tenor, PILIH/, '3 Bulan');
  // Two requests in a row are dropped, which leaves the form without costs and with the button to
  // ask again.
  await fault(Endpoints.NET_VALUE_AGRICULTURAL, 'drop', undefined, 2);
  await choose(/^Jumlah Pinjaman, PILIH/, 'Rp. 5.000.000');
  await press('Muat ulang');
  await screen.findByText(/^Rp\..4\./);
  // This press follows the moment the costs appear, as that of someone still tapping "Muat ulang"
  // would. It must file nothing; the 600 ms give a wrongly sent request time to show up in the
  // record.
  await press('Ajukan Pinjaman');
  await act(() => new Promise(resolve => setTimeout(resolve, 600)));
  expect(await requests(Endpoints.APPLY_LOAN_PETERNAK)).toEqual([]);
  // After the pause the same button files the loan, so the earlier press was held back and the
  // form was not blocked for good.
  await press('Ajukan Pinjaman');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('PETERNAK_CREATE_LOAN_RESULT', undefined));
});

test('the lender of the checklist, which comes late or not at all, is nothing to the loan that is being filled in', async () => {
  await beginWith('AGRICULTURE_INTEREST_PAYLATER_FORM');
  await postAPIEncrypt(Endpoints.SUBMIT_LOAN_CEILING_AGRICULTURE, { data: withLoanProduct() });
  await refuse(Endpoints.CHECK_PROVIDER, 'Server sibuk');
  // Together with the refusal above, this makes the checklist's check fail, and only after 600 ms.
  await fault(Endpoints.CHECK_PROVIDER, 'delay', 600);
  const checklist = render(<Checklist />);
  // The request must be under way before the checklist goes, or there would be no late answer to
  // test.
  await waitFor(async () => expect(await requests(Endpoints.CHECK_PROVIDER)).toHaveLength(1));
  checklist.unmount();
  render(<CreateLoan />);
  await choose(/^Tenor, PILIH/, '3 Bulan');
  // 700 ms outlast the delay of 600, so the refusal arrives between the choice of the tenor and
  // that of the amount. The chosen tenor carries its own lender and is not touched by it.
  await act(() => new Promise(resolve => setTimeout(resolve, 700)));
  await choose(/^Jumlah Pinjaman, PILIH/, 'Rp. 5.000.000');
  await screen.findByText(/^Rp\..4\./);
  await press('Ajukan Pinjaman');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('PETERNAK_CREATE_LOAN_RESULT', undefined));
});

test('a guest sees one example, and is asked to sign in whatever was chosen', async () => {
  loginStore.telephone = '';
  render(<CreateLoanNoLogin />);
  await press('Ajukan Pinjaman');
  await screen.findByText(/Silahkan login terlebih dahulu/);
  // Closes the sign-in dialog, so that the fields behind it can be used.
  act(() => void pressHardwareBack());
  await choose(/^Tenor, PILIH/, '5 Bulan');
  await choose(/^Jumlah Pinjaman, PILIH/, '7.500.000');
  // Comes from the fixed example, in which 7.500.000 over 5 months pays out 7.161.000.
  await screen.findByText('Rp. 7.161.000');
  screen.getByText('0,1% perhari setelah masa toleransi 2 hari');
});
