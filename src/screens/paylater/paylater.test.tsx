/*
 * Drives the paylater screens from outside: a test starts a session with begin, bends single
 * answers of the simulated backend with answer or fault, renders a screen and works it through its
 * visible texts. Results are read from the stores, from the navigation mocks opened and reset, and
 * from the requests that the backend recorded. A fault has to be set before the step that sends
 * its request. The stores are modules shared by all the tests, so an id or a name put there
 * directly stands for what an earlier session left behind.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { forgetInMemory } from '../../core/personalData';
import { settings } from '../../core/settings';
import { dataCreditCardStore } from '../../core/stores/dataCreditCardStore';
import { dformDataEmployeePaylaterStore as employeeStore } from '../../core/stores/dformDataEmployeePaylaterStore';
import { modalStore } from '../../core/stores/modalStore';
import { paylaterStore } from '../../core/stores/paylaterStore';
import { photoOf } from '../../features/capture/Photo';
import { idIn } from '../../features/capture/PhotoSlot';
import { postAPIEncrypt } from '../../network/clients';
import { Endpoints as E } from '../../network/endpoints';
import { comeToForeground } from '../../platform/device/appState.sim';
import { answer, backend, begin, choose, fault, opened, press, requests, reset, type } from '../../testApp';
import { CreateLoan } from './CreateLoan';
import { CreditCard } from './CreditCard';
import { invoice, loadKnown } from './loan';
import { Checklist, DataDomicile, DataPersonal1, personal } from './registration';

const PAYLATER = 13;

test('a registration is handed in once; a refused borrower goes home and reads why', async () => {
  await begin('13', PAYLATER);
  render(<Checklist />);
  await screen.findByText('Semua langkah selesai');
  // BLACKLIST_ACCOUNT is one of the statuses that submit accepts, so this answer takes the path
  // that goes home and then tells the message, not the one of a failed request.
  await fault(E.PAYLATER_SUBMIT, 'answer', { responseStatus: 'BLACKLIST_ACCOUNT', responseMessage: 'Belum bisa' });
  await press('SIMPAN');
  await waitFor(() => expect(modalStore.confirmationText).toBe('Belum bisa'));
  expect(reset).toHaveBeenCalledTimes(1);

  // Nothing is awaited between these two presses, so the second one comes while the first is still
  // being handed in.
  fireEvent.press(screen.getByRole('button', { name: 'SIMPAN' }));
  fireEvent.press(screen.getByRole('button', { name: 'SIMPAN' }));
  await press('OK');
  // One more than before: the double press has led home once, not twice.
  expect(reset).toHaveBeenCalledTimes(2);
  // Three presses leave a single effect: the refused one filed nothing, and the double one filed
  // once.
  expect(await backend.control('effects')).toEqual([expect.objectContaining({ kind: 'applicationFiled' })]);
});

test('a pay day of 0 is none, and a salary loses what is less than a rupiah', async () => {
  await begin('13', PAYLATER);
  // The point in the salary is a decimal one, while the points on screen group thousands.
  // '7500000.5' must become 7.500.000; dropping the point alone would give 75.000.005.
  const data = { salaryPaymentDate: 0, salary: '7500000.5' };
  await answer(E.SHOW_EMPLOYEE_DATA_PAYLATER, { responseStatus: 'SUCCESS', data });
  render(<Checklist />);
  await press(/^Data Pekerjaan/);
  // The row goes through openSection, which loads the section before it opens the screen, so the
  // store is filled by the time opened has been called.
  await waitFor(() => expect(opened).toHaveBeenCalled());
  expect(employeeStore).toMatchObject({ salaryPaymentDate: '', salary: '7.500.000' });
});

test('a name stays as it is known, but one that no form accepts can be typed', async () => {
  await begin('12', PAYLATER);
  await personal.load();
  const { unmount } = render(<DataPersonal1 />);
  await screen.findByRole('button', { name: 'Nama, Lukman Hakim, tidak dapat diubah' });
  unmount();
  // Written straight into the store, past take and learn, to get a known name that is too poor for
  // the form. isLocked still says true for it, yet the page has to offer a field to type in.
  paylaterStore.name = 'Li';
  render(<DataPersonal1 />);
  type('Nama', 'Li Wei');
  expect(paylaterStore.name).toBe('Li Wei');
  // A name read from the card replaces the typed one and is fixed again at once, on the page that
  // is already open.
  act(() => personal.take({ name: 'LI WEI' }));
  screen.getByRole('button', { name: 'Nama, LI WEI, tidak dapat diubah' });
});

test('a loan can be applied for though the server says nothing about the limit', async () => {
  await begin('13', PAYLATER);
  // A success without data has no amount in it. The form must come up all the same, with its
  // button.
  await fault(E.CHECK_PLAFON_PAYLATER, 'answer', { responseStatus: 'SUCCESS' }, 2);
  render(<CreateLoan />);
  await screen.findByRole('button', { name: 'Ajukan Pinjaman' });
});

test('the name of a confirmed card comes back with the rest of it, also after a restart', async () => {
  await begin('01', PAYLATER);
  await personal.load();
  personal.take({ name: 'CITRA MAHARANI', rt: '003' });
  // It is kept a moment later.
  await act(() => new Promise(resolve => setTimeout(resolve, 500)));
  // Drops what is held in memory, so that the second load can only find what was stored. Without
  // the wait above, the edits would not have been stored yet.
  forgetInMemory();
  await begin('01', PAYLATER);
  await personal.load();
  // The two fields come back by different ways: rt as an edit of its own, the name by way of
  // nameOnCard, from which personal.load learns it again.
  expect(paylaterStore).toMatchObject({ name: 'CITRA MAHARANI', rt: '003' });
  render(<DataPersonal1 />);
  await screen.findByRole('button', { name: 'Nama, CITRA MAHARANI, tidak dapat diubah' });
});

test('the address that was saved is there to be changed, and comes back when the switch goes off again', async () => {
  await begin('03', PAYLATER);
  render(<DataDomicile />);
  // Looks the field up at each call, because its value changes with the switch and an element
  // found earlier could be out of date.
  const street = () => screen.getByLabelText('Alamat Domisili').props.value;
  const same = await screen.findByRole('switch', { name: 'Domisili sesuai KTP' });
  expect(same).not.toBeChecked();
  const saved = street();
  // Without this, two empty addresses would be equal below and the test would prove nothing.
  expect(saved).not.toBe('');
  fireEvent.press(same);
  await waitFor(() => expect(screen.getByRole('switch')).toBeChecked());
  fireEvent.press(screen.getByRole('switch'));
  await waitFor(() => expect(street()).toBe(saved));
  await press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('PAYLATER_REGISTRATION_NAVIGATOR', undefined));
  // What is sent is the saved address, not the one of the card that the switch had put in its
  // place for a while.
  expect(await requests(E.SAVE_RESIDENCE_DATA_PAYLATER)).toEqual([expect.objectContaining({ alamat: saved })]);
});

test('the photo of a credit card counts once it is saved; the server judges whether both are there', async () => {
  await begin('12', PAYLATER);
  render(<CreditCard />);
  await press('SELANJUTNYA');
  expect(modalStore.confirmationText).toBe('Foto Kartu Kredit tidak boleh kosong!');

  // The first form has to go before the session changes, or it would stay mounted with the data of
  // the other borrower.
  screen.unmount();
  await begin('03', PAYLATER);
  render(<CreditCard />);
  await screen.findByRole('button', { name: 'Foto Ulang: Foto Bagian Depan Kartu Kredit' });
  // Both ids come from the server here, since nothing was photographed in this session. With them
  // SELANJUTNYA leads on instead of complaining.
  expect(dataCreditCardStore).toMatchObject({
    idFotoCreditCard: expect.any(Number),
    idFotoTagihan: expect.any(Number),
  });
  await press('SELANJUTNYA');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('PAYLATER_REGISTRATION_NAVIGATOR', undefined));
});

describe('the loan', () => {
  // The row for the source of funds reads PILIH while nothing is chosen. Waiting for it means that
  // the form is there and still empty.
  const open = async () => {
    await begin('03', PAYLATER);
    render(<CreateLoan />);
    await screen.findByRole('button', { name: /^Sumber Dana Pelunasan, PILIH/ });
  };

  // Takes and sends an invoice without the camera screen. The slot writes to idFotoInvoice, so the
  // new id is in the store when this returns; telling the server that it is an invoice may still
  // be under way then.
  async function photograph() {
    const photo = photoOf({ ...invoice, id: idIn(dataCreditCardStore, 'idFotoInvoice') });
    await photo.take({ uri: 'file:///invoice.jpg', width: 600, height: 800 });
    await photo.send();
  }

  test('says all that is missing at once', async () => {
    await open();
    await press('Ajukan Pinjaman');
    for (const message of [
      'Foto tidak boleh kosong',
      'Jumlah Pinjaman tidak boleh kosong',
      'Kegunaan Pinjaman tidak boleh kosong',
      'Sumber Dana tidak boleh kosong',
    ]) {
      await screen.findByText(message);
    }
  });

  test('a late answer shows nothing of a former amount; a shortened promo code is none', async () => {
    await open();
    // Holds back the answer for 1.000.000, so that the one for 2.000.000 overtakes it.
    await fault(E.DETAIL_LOAN_PAYLATER, 'delay', 300);
    type('Nilai Pinjaman', '1000000');
    type('Nilai Pinjaman', '2000000');
    await screen.findByText(/^Rp\.\s1\.980\.000$/);
    // 400 ms outlast the delay of 300, so the late answer has arrived by now and would show if it
    // were not dropped.
    await act(() => new Promise(resolve => setTimeout(resolve, 400)));
    // The beginning of a code changes nothing.
    type('Kode Promo', 'HEM');
    screen.getByText(/^Rp\.\s1\.980\.000$/);
    // A pasted one may have a blank at its end.
    type('Kode Promo', 'HEMAT50 ');
    // The code is worth 10.000 here: 1.990.000 instead of 1.980.000. It counts although it was
    // typed with a blank behind it.
    await screen.findByText(/^Rp\.\s1\.990\.000$/);
    // One character less is no longer the code that was accepted, so the costs are asked for again
    // without any, as the last request shows with its empty promoCode.
    type('Kode Promo', 'HEMAT5');
    await screen.findByText(/^Rp\.\s1\.980\.000$/);
    expect((await requests(E.DETAIL_LOAN_PAYLATER)).at(-1)).toMatchObject({ amount: '2000000', promoCode: '' });
    // Checked without waiting: an empty amount has no costs, and the old figure must go at once.
    type('Nilai Pinjaman', '');
    expect(screen.queryByText(/^Rp\.\s1\.9/)).toBeNull();
  });

  test('costs what its amount says once the first digit is put right', async () => {
    await open();
    const shown = (): string => screen.getByLabelText('Nilai Pinjaman').props.value;
    type('Nilai Pinjaman', '1000000');
    // Taking the 1 out of 1000000 leaves six zeros, which count as an amount of 0 but have to stay
    // on screen. Were they shortened to a single 0, the 3 put in front next would make 30 and not
    // 3.000.000.
    type('Nilai Pinjaman', shown().replace('1', ''));
    type('Nilai Pinjaman', shown().replace(/(?=\d)/, '3'));
    expect(shown()).toMatch(/^Rp\.\s3\.000\.000$/);
    await screen.findByText(/^Rp\.\s2\.970\.000$/);
    // Zeros in front say nothing: this is the same question, and another one is asked without them.
    for (const typed of ['03000000', '02000000']) type('Nilai Pinjaman', typed);
    await screen.findByText(/^Rp\.\s1\.980\.000$/);
    const asked = (await requests(E.DETAIL_LOAN_PAYLATER)).map(({ amount }) => amount);
    // Four questions for five amounts: '03000000' equals the 3000000 asked before and sends
    // nothing, while '02000000' is asked as '2000000'.
    expect(asked).toEqual(['1000000', '0', '3000000', '2000000']);
  });

  test('takes the invoice that the server keeps, though it comes late, and is filed with a figure missing', async () => {
    await begin('03', PAYLATER);
    await photograph();
    const invoicePicId = dataCreditCardStore.idFotoInvoice;
    const fileName = expect.stringMatching(/^INVOICE \w/);
    // photograph does not wait for this request, so it is awaited here; only then does the server
    // have an invoice to give back.
    await waitFor(async () => expect(await requests(E.INSERT_IMAGE_INVOICE)).toMatchObject([{ fileName }]));
    // As after a restart.
    dataCreditCardStore.idFotoInvoice = '';
    // The form is filled in and filed before this answer is there. Filing has to wait for it,
    // hence the longer timeout below.
    await fault(E.SHOW_INVOICE_PHOTO, 'delay', 800);
    render(<CreateLoan />);
    await choose(/^Pinjaman Untuk/, 'Biaya Pendidikan');
    await choose(/^Sumber Dana/, 'Gaji');
    // The sum to be received is null. The figures that did come are shown, and the loan can still
    // be filed.
    const data = { Tenor: '3 Bulan', Cicilan_per_bulan: 690_000, Uang_yang_diterima: null };
    await answer(E.DETAIL_LOAN_PAYLATER, { responseStatus: 'SUCCESS', data });
    type('Nilai Pinjaman', '2000000');
    await screen.findByText(/^Rp\.\s690\.000$/);
    await press('Ajukan Pinjaman');
    await waitFor(() => expect(opened).toHaveBeenCalledWith('CREATE_LOAN_RESULT', undefined), { timeout: 3000 });
    // The store was emptied above, so this id can only have come from the server.
    expect(await requests(E.CREATE_LOAN_PAYLATER)).toEqual([expect.objectContaining({ invoicePicId })]);
  });

  const refused = { responseStatus: 'FAILED', responseMessage: 'Jumlah pinjaman melebihi limit Anda' };

  test('that was above the limit can be had once he has paid and is back, but not before he sees what it costs', async () => {
    await open();
    await photograph();
    await choose(/^Pinjaman Untuk/, 'Biaya Pendidikan');
    await choose(/^Sumber Dana/, 'Gaji');
    await answer(E.DETAIL_LOAN_PAYLATER, refused);
    type('Nilai Pinjaman', '2000000');
    await screen.findByText(refused.responseMessage);

    // From here on neither the costs nor the limit can be had, so coming back brings no news.
    const busy = { responseStatus: 'FAILED', responseMessage: 'Sibuk' };
    await answer(E.DETAIL_LOAN_PAYLATER, busy);
    await answer(E.CHECK_PLAFON_PAYLATER, busy);
    act(comeToForeground);
    // The first question was the refused one, the second is asked because the app came to the
    // foreground.
    await waitFor(async () => expect(await requests(E.DETAIL_LOAN_PAYLATER)).toHaveLength(2));
    // Gives a wrong change the time to show itself, as the next two lines check that nothing has
    // changed.
    await act(() => new Promise(resolve => setTimeout(resolve, 100)));
    screen.getByText(refused.responseMessage);
    expect(screen.queryByText('Sibuk')).toBeNull();

    await answer(E.CHECK_PLAFON_PAYLATER, { responseStatus: 'SUCCESS', data: { amount: 7_654_000 } });
    act(comeToForeground);
    await screen.findByText(/^Rp\.\s7\.654\.000$/);
    await screen.findByText(/^Rp\.\s1\.980\.000$/);
    // The questions asked on coming back are not the borrower's own doing, so their failure must
    // not have opened a dialog.
    expect(modalStore.confirmationText).toBe('');
    // Meant for what stood there before.
    await press('Ajukan Pinjaman');
    await waitFor(() => expect(screen.queryByText('Sebentar, biaya sedang dihitung')).toBeNull());
    // The first press only leads to the new costs being seen. It takes a second one, made with
    // them on screen, to file the loan.
    expect(await requests(E.CREATE_LOAN_PAYLATER)).toEqual([]);
    await press('Ajukan Pinjaman');
    await waitFor(() => expect(opened).toHaveBeenCalledWith('CREATE_LOAN_RESULT', undefined));
    expect(await requests(E.CREATE_LOAN_PAYLATER)).toMatchObject([{ loanAmount: '2000000' }]);
  });

  test('is neither refused nor filed when it was freed while its invoice was on its way', async () => {
    await open();
    await choose(/^Pinjaman Untuk/, 'Biaya Pendidikan');
    await choose(/^Sumber Dana/, 'Gaji');
    await answer(E.DETAIL_LOAN_PAYLATER, refused);
    type('Nilai Pinjaman', '2000000');
    await screen.findByText(refused.responseMessage);
    await fault(E.UPLOAD_IMAGE_LAT_LONG, 'delay', 1500);
    // Not awaited on purpose: the upload takes 1500 ms, and both the press and the return to the
    // app have to fall within it.
    const taken = photograph();
    await waitFor(async () => expect(await requests(E.UPLOAD_IMAGE_LAT_LONG)).toHaveLength(1));
    await press('Ajukan Pinjaman');
    act(comeToForeground);
    await screen.findByText(/^Rp\.\s1\.980\.000$/);
    await taken;
    // The press holds the loading screen while it waits for the invoice. Once that is gone the
    // press is over, and what it did can be judged.
    await waitFor(() => expect(modalStore.loadingScreen).toBe(false));
    await act(() => new Promise(resolve => setTimeout(resolve, 100)));
    // When he pressed, the refusal stood there; when the invoice arrived, a price did. The press
    // fits neither, so it ends without a message and without a request.
    expect(modalStore.confirmationText).toBe('');
    expect(await requests(E.CREATE_LOAN_PAYLATER)).toEqual([]);
  });

  test('begins with the last invoice, though the server has only heard of the one before it', async () => {
    await begin('03', PAYLATER);
    await photograph();
    await answer(E.UPLOAD_IMAGE_LAT_LONG, { responseStatus: 'SUCCESS', uploadFileImageId: 777 });
    // The upload succeeds as 777 but is not accepted as the invoice, so the server still names the
    // one before.
    await answer(E.INSERT_IMAGE_INVOICE, { responseStatus: 'FAILED', responseMessage: 'Belum bisa' });
    await photograph();
    // keptInvoice is a promise inside the loaded result, hence the second await. The id known on
    // the device wins over the older one of the server.
    expect(await (await loadKnown())?.keptInvoice).toBe(777);
  });

  test('that may have been filed keeps its invoice: the next one needs its own', async () => {
    await open();
    await photograph();
    type('Nilai Pinjaman', '2000000');
    await choose(/^Pinjaman Untuk/, 'Biaya Pendidikan');
    await choose(/^Sumber Dana/, 'Gaji');
    await screen.findByText(/^Rp\.\s1\.980\.000$/);
    // The answer is lost, so the loan may or may not have been filed, and its invoice has to be
    // treated as used.
    await fault(E.CREATE_LOAN_PAYLATER, 'lost');
    await press('Ajukan Pinjaman');
    await screen.findByText('Kami belum tahu hasilnya');
    const first = dataCreditCardStore.idFotoInvoice;
    await photograph();
    const uploads = await backend.control(`requests?path=${E.UPLOAD_IMAGE_LAT_LONG}`);
    // An empty uploadFileId asks for a new file. With the first id in it, the upload would name
    // the photo that the earlier loan may depend on.
    expect(uploads.at(-1).request.uploadFileId).toBe('');
    expect(dataCreditCardStore.idFotoInvoice).not.toBe(first);

    screen.unmount();
    // As after a restart: the id still stands in the store, but is marked as spent by being equal
    // to spentInvoice.
    Object.assign(dataCreditCardStore, { idFotoInvoice: first, spentInvoice: first });
    await fault(E.SHOW_INVOICE_PHOTO, 'answer', { responseStatus: 'SUCCESS', data: { invoicePicId: null } });
    render(<CreateLoan />);
    // The question about the first one may lie above the form already.
    await screen.findByLabelText('Nilai Pinjaman', { includeHiddenElements: true });
    // Loading the form has cleared the spent id although the server named no other one to replace
    // it.
    expect(dataCreditCardStore.idFotoInvoice).toBe('');
  });

  test('waits until the server keeps its invoice, which would else be that of the next one', async () => {
    await open();
    type('Nilai Pinjaman', '2000000');
    await choose(/^Pinjaman Untuk/, 'Biaya Pendidikan');
    await choose(/^Sumber Dana/, 'Gaji');
    await screen.findByText(/^Rp\.\s1\.980\.000$/);
    // Long enough for the loan to be tempted to go ahead of the repeated request, short enough for
    // the repeat to fall within the test. The cast is needed to name the setting as writable.
    jest.replaceProperty(settings as { retryDelay: number }, 'retryDelay', 500);
    await fault(E.INSERT_IMAGE_INVOICE, 'drop');
    const taken = photograph();
    await waitFor(async () => expect(await requests(E.UPLOAD_IMAGE_LAT_LONG)).toHaveLength(1));
    await press('Ajukan Pinjaman');
    await taken;
    await waitFor(() => expect(opened).toHaveBeenCalledWith('CREATE_LOAN_RESULT', undefined), { timeout: 3000 });
    // Longer than the retry delay of 500, so an invoice request that came after the loan would
    // have reached the server by now.
    await act(() => new Promise(resolve => setTimeout(resolve, 600)));
    const shown = await postAPIEncrypt(E.SHOW_INVOICE_PHOTO, { data: {} });
    // Null means that no invoice is left over for the next loan. One registered after the filing
    // would show up here.
    expect(shown).toMatchObject({ data: { invoicePicId: null } });
  });

  test('takes no invoice from the server that belongs to a filed one', async () => {
    await begin('03', PAYLATER);
    await photograph();
    const id = dataCreditCardStore.idFotoInvoice;
    dataCreditCardStore.spentInvoice = id;
    // The id comes as text this time, while spentInvoice holds it as the store had it. The two
    // must still be recognised as the same.
    await answer(E.SHOW_INVOICE_PHOTO, { responseStatus: 'SUCCESS', data: { invoicePicId: String(id) } });
    render(<CreateLoan />);
    await press('Ajukan Pinjaman');
    await screen.findByText('Foto tidak boleh kosong');
    expect(dataCreditCardStore.idFotoInvoice).toBe('');
  });

  test('is filed with the invoice on screen, which may still be on its way', async () => {
    await open();
    type('Nilai Pinjaman', '2000000');
    await choose(/^Pinjaman Untuk/, 'Biaya Pendidikan');
    await choose(/^Sumber Dana/, 'Gaji');
    await screen.findByText(/^Rp\.\s1\.980\.000$/);
    await fault(E.UPLOAD_IMAGE_LAT_LONG, 'delay', 200);
    // Only taken, not sent: the photo is on the screen and waits there until it is sent with the
    // button below.
    await act(() =>
      photoOf({ ...invoice, id: idIn(dataCreditCardStore, 'idFotoInvoice') }).take({
        uri: 'file:///invoice.jpg',
        width: 600,
        height: 800,
      }),
    );
    await press('Coba lagi');
    // Pressed while the upload of 200 ms is still running. The loan has to wait for the id, since
    // it is filed with it.
    await press('Ajukan Pinjaman');
    await waitFor(() => expect(opened).toHaveBeenCalledWith('CREATE_LOAN_RESULT', undefined));
    expect(await requests(E.CREATE_LOAN_PAYLATER)).toEqual([
      expect.objectContaining({
        loanAmount: '2000000',
        invoicePicId: dataCreditCardStore.idFotoInvoice,
        promoCode: '',
      }),
    ]);
  });
});
