/*
 * Drives the partner screens as a borrower would, by label and button, against prepared server
 * answers. It then looks at what came of it: the text on the page, the message in modalStore, the
 * routes recorded by opened and reset, and the requests that arrived. A test signs a borrower in
 * by the last digits given to begin, and different digits bring different data; without them the
 * page is opened as a guest. Answers and faults have to be set before the step that sends the
 * request: before the press on the programme page, before the opening for the bank form.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { FORMER_BLOOD_TYPE } from '../../../backend/lookups';
import { forgetPerson } from '../../core/personalData';
import { settings } from '../../core/settings';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { modalStore } from '../../core/stores/modalStore';
import { beginDoubt, saw } from '../../features/standing/doubts';
import { Endpoints as E } from '../../network/endpoints';
import { clipboard } from '../../platform/device/clipboard.sim';
import { shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { answer, begin, choose, fault, opened, press, requests, reset, type } from '../../testApp';
import { BankPravenkoRegistration } from './BankAccountForm';
import { BankPravenkoHome } from './BankOffer';
import { OmbrevixCreateLoan } from './loan';
import { OmbrevixDisclaimer } from './Programme';
import { OmbrevixDataPersonal2, OmbrevixDataPersonal3, OmbrevixRegistrationNavigator } from './registration';

/**
 * The product in progress for the borrowers here; the saved personal data and the loan application
 * must both carry it.
 */
const COLLATERAL = 17;

/**
 * Without digits nobody is signed in, but nobody is signed out either: a test that goes from
 * borrower to guest has to call forgetPerson itself.
 */
async function open(page: ReactElement, lastDigits?: string) {
  if (lastDigits) await begin(lastDigits, COLLATERAL);
  // The bank offer sends this id with its check; it is kept apart from the product in progress.
  borrowerGlobalStore.loanProductIdPedagangPulsa = 12;
  render(page);
}
/**
 * Reads the value that the field was given, so it shows the text after formatting, not the keys
 * pressed.
 */
const shown = (label: string) => screen.getByLabelText(label).props.value;

describe('the wallet', () => {
  // 42 characters in mixed case, so a shortened address or a change of case would fail the
  // comparison.
  const wallet = `0x${'0aB1'.repeat(10)}`;

  test('is copied as it is shown', async () => {
    // Replaced before the page is drawn, since it reads the setting while rendering, and restored
    // at the end: the next test counts on there being no address.
    const partner = jest.replaceProperty(settings, 'collateralPartner', { ...settings.collateralPartner, wallet });
    await open(<OmbrevixDisclaimer />);
    screen.getByText(wallet);
    await press('Salin Omba Crypto Wallet');
    await waitFor(() => expect(modalStore.confirmationText).toBe('Omba Crypto Wallet berhasil tersalin'));
    expect(clipboard.text).toBe(wallet);
    partner.restore();
  });

  test('can’t be copied where there is none, and the page says why', async () => {
    await open(<OmbrevixDisclaimer />);
    expect(screen.getByRole('button', { name: 'Salin Omba Crypto Wallet' })).toBeDisabled();
    screen.getByText(/^Alamat Omba Crypto Wallet belum tersedia/);
  });
});

describe('the programme page leads', () => {
  // Each row gives the title, the status, the data and the expected route. In the first two the
  // registration opens although the status is 'FAILED' or empty and no usable flag came: being a
  // first-time borrower decides it.
  test.each([
    [
      'whoever never borrowed to the registration',
      'FAILED',
      { isFirstBorrower: true, flag: '' },
      'OMBREVIX_REGISTRATION_NAVIGATOR',
    ],
    ['him there without a status, too', '', { isFirstBorrower: true }, 'OMBREVIX_REGISTRATION_NAVIGATOR'],
    ['an open registration on', 'SUCCESS', { isFirstBorrower: false, flag: 'NEW' }, 'OMBREVIX_REGISTRATION_NAVIGATOR'],
    ['a complete one to the loan', 'SUCCESS', { isFirstBorrower: false, flag: 'OK' }, 'OMBREVIX_CREATE_LOAN'],
  ])('%s', async (_, responseStatus, data, next) => {
    await open(<OmbrevixDisclaimer />, '03');
    await answer(E.OMBREVIX_CHECK_STATUS_LOAN, { responseStatus, data });
    await press('SELANJUTNYA');
    await waitFor(() => expect(opened).toHaveBeenCalledWith(next, undefined));
  });

  // Two presses on one page. The first answer has no data, so only its message appears; the second
  // has data with an empty flag, which matches no outcome and leads home.
  test('everybody else home, with the reason; without data it stays', async () => {
    await open(<OmbrevixDisclaimer />, '03');
    await answer(E.OMBREVIX_CHECK_STATUS_LOAN, { responseStatus: 'FAILED', responseMessage: 'Coba lagi' });
    await press('SELANJUTNYA');
    await waitFor(() => expect(modalStore.confirmationText).toBe('Coba lagi'));
    // Has to stand before the second press, which does call reset.
    expect(reset).not.toHaveBeenCalled();
    const refusal = { responseStatus: 'SUCCESS', responseMessage: 'Belum bisa', data: { flag: '' } };
    await answer(E.OMBREVIX_CHECK_STATUS_LOAN, refusal);
    await press('SELANJUTNYA');
    await waitFor(() => expect(reset).toHaveBeenCalledWith('DASHBOARD_BORROWER', undefined));
    expect(modalStore.confirmationText).toBe('Belum bisa');
  });
});

// Two requests in a row: the check of the list, then the request for the limit. The first press
// fails at the check, the second gets past it and is refused the limit.
test('a limit is asked for once the server has checked the registration; a refusal has its page too', async () => {
  await open(<OmbrevixRegistrationNavigator />, '13');
  await screen.findByText('Semua langkah selesai');
  await answer(E.OMBREVIX_LIST_DATA_SUBMIT, { responseStatus: 'FAILED', responseMessage: 'Belum lengkap' });
  await press('SIMPAN');
  await waitFor(() => expect(modalStore.confirmationText).toBe('Belum lengkap'));
  // Looked at only after the message has appeared, when the first press has run its course;
  // earlier an empty list would prove nothing.
  expect(await requests(E.OMBREVIX_LOAN_LIST_SUBMIT)).toEqual([]);

  await answer(E.OMBREVIX_LOAN_LIST_SUBMIT, { responseStatus: 'FAILED', responseMessage: 'Limit ditolak' });
  await press('SIMPAN');
  await waitFor(() =>
    expect(opened).toHaveBeenCalledWith('OMBREVIX_PENGAJUAN_PLAFON_RESULT', {
      data: expect.objectContaining({ status: 'FAILED', message: 'Limit ditolak' }),
    }),
  );
});

// loadPersonal finds no match for this blood type in the list and so leaves the stored text alone;
// the save must then send that same text as golDarah.
test('the personal data go back with a blood type that no list holds any more', async () => {
  await open(<OmbrevixRegistrationNavigator />, '12');
  await press(/^Data Pribadi/);
  const photo = { data: { fromWhere: 'DATA_PERSONAL' } };
  await waitFor(() => expect(opened).toHaveBeenCalledWith('REGISTRATION_PHOTOS_UPLOAD', photo));
  for (const [page, button, next] of [
    [<OmbrevixDataPersonal2 key={2} />, 'SELANJUTNYA', 'OMBREVIX_DATA_PERSONAL_3'],
    [<OmbrevixDataPersonal3 key={3} />, 'SIMPAN', 'OMBREVIX_REGISTRATION_NAVIGATOR'],
  ] as const) {
    // One page at a time, or the buttons of two pages could be mistaken for each other. What the
    // pages share lives in the stores and outlasts the unmounting.
    screen.unmount();
    render(page);
    // The press is inside the waiting on purpose: until the page is ready a press may lead
    // nowhere, so it is repeated until the route is recorded.
    await waitFor(async () => {
      await press(button);
      expect(opened).toHaveBeenCalledWith(next, undefined);
    });
  }
  const [record] = await requests(E.OMBREVIX_SAVE_PERSONAL_DATA);
  expect(record).toMatchObject({ golDarah: FORMER_BLOOD_TYPE, productId: 17, nama: 'Lukman Hakim' });
  // toMatchObject overlooks additional fields; the count notices one that was added or lost.
  expect(Object.keys(record ?? {})).toHaveLength(21);
});

// One long path through the form: hand it in empty, try how the fields format, look at the
// summary, go back, correct the quantity and send.
test('the loan form says all that is missing, and sends what was typed', async () => {
  await open(<OmbrevixCreateLoan />, '03');
  await screen.findByRole('button', { name: /^TENOR, PILIH/ });
  await press('Ajukan Pinjaman');
  for (const missing of [
    'Tenor tidak',
    'Jumlah Pinjaman Tidak',
    'Jumlah QVX Tidak',
    'Transaction',
    'Kegunaan',
    'Sumber',
  ]) {
    // Six messages for six entries, the tenor and the five fields, all from a single press.
    screen.getByText(new RegExp(`^${missing}.*(kosong|Valid)$`));
  }
  // Each row sets the whole text that the field would hold after a keystroke. In the third the
  // last digit was deleted, so 1234567890 is grouped anew. In the fifth the first digit is gone
  // and the zero stays, "Rp. 050.000", so that a 2 typed before it gives "Rp. 2.050.000".
  const steps: [field: string, typed: string, kept: string][] = [
    ['Jumlah Pinjaman', '12345678901', 'Rp. 12.345.678.901'],
    ['Jumlah Pinjaman', 'Rp. 12.345.678.9012', 'Rp. 12.345.678.901'],
    ['Jumlah Pinjaman', 'Rp. 12.345.678.90', 'Rp. 1.234.567.890'],
    // He puts its first digit right.
    ['Jumlah Pinjaman', '1050000', 'Rp. 1.050.000'],
    ['Jumlah Pinjaman', 'Rp. .050.000', 'Rp. 050.000'],
    ['Jumlah Pinjaman', 'Rp. 2050.000', 'Rp. 2.050.000'],
    ['Jumlah Pinjaman', '015000000', 'Rp. 015.000.000'],
    ['Jumlah QVX', '1.1234567', '1.123456'],
    ['Jumlah QVX', '5.', '5.'],
  ];
  for (const [field, typed, kept] of steps) {
    type(field, typed);
    // The formatted amount can hold non-breaking spaces; they are made plain to compare with the
    // rows above.
    expect(shown(field).replaceAll('\u00a0', ' ')).toBe(kept);
  }
  // The fields still hold the last rows: "Rp. 015.000.000", which is accepted and sent further
  // down, and "5.", which is refused.
  await press('Ajukan Pinjaman');
  screen.getByText('Jumlah QVX Tidak Valid, contoh valid 123.456');
  type('Jumlah QVX', '1.250');
  type('Transaction ID', ' 0xfeed');
  await choose(/^TENOR/, '6 Bulan');
  await choose(/^PINJAMAN UNTUK/, 'Menambah Modal Konter');
  await choose(/^SUMBER DANA/, 'Gaji');
  await press('Ajukan Pinjaman');
  // "1.250" loses its last zero and the point becomes a comma, so the borrower sees that he has
  // typed one and a quarter.
  screen.getByText('1,25');
  screen.getByText(/^Rp\.\s15\.000\.000$/);
  // Going back keeps the other entries; only the quantity is typed again.
  await press('Tidak');
  type('Jumlah QVX', '1250,50');
  await press('Ajukan Pinjaman');
  screen.getByText('1.250,5');
  await press('Ya');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('CREATE_LOAN_RESULT', undefined));
  const [application] = await requests(E.OMBREVIX_SUBMIT_LOAN);
  // The comma typed in "1250,50" has become a point and its last zero is still there, though the
  // summary left it out. The amount has lost its leading zero.
  expect(application).toMatchObject({
    tenor: 6,
    unit: 'Bulan',
    productId: 17,
    loanAmount: '15000000',
    amount: '15000000',
    qvx: '1250.50',
    transactionId: ' 0xfeed',
  });
});

describe('the partner bank', () => {
  const GUESTS = 'Login dulu, agar isian Anda tidak hilang';

  test('takes only whose personal data are there; guests may look', async () => {
    await open(<BankPravenkoHome />, '01');
    await press('SELANJUTNYA');
    await waitFor(() => expect(shownDialogs().at(-1)?.message).toBe('"Lengkapi data pribadi Anda terlebih dahulu."'));
    expect(opened).not.toHaveBeenCalled();
    screen.unmount();
    // Otherwise the second half would run as the same borrower and be stopped again.
    await forgetPerson();
    await open(<BankPravenkoHome />);
    await press('SELANJUTNYA');
    await waitFor(() => expect(opened).toHaveBeenCalledWith('REGISTER_BANK_PRAVENKO', undefined));
  });

  // missingIn at work: the name is empty and gets filled, the typed e-mail stays, and the chosen
  // province holds back all other parts of the address.
  test('late data fill only what is still empty, and never mix two places', async () => {
    await begin('03', COLLATERAL);
    // The delay leaves time to choose the province and type the e-mail before the known data
    // arrive.
    await fault(E.BANK_INFO_ACCOUNT_NEW, 'delay', 600);
    render(<BankPravenkoRegistration />);
    await choose(/^Provinsi/, 'Jawa Barat');
    type('Email aktif anda', 'baru@contoh.id');
    // Once the name is there, the late data have been merged, and the e-mail and postal code below
    // can be judged.
    await waitFor(() => expect(shown('Nama')).toBe('Citra Maharani'));
    expect(screen.queryByText(GUESTS)).toBeNull();
    expect([shown('Email aktif anda'), shown('Kode Pos')]).toEqual(['baru@contoh.id', '']);
    await press('DAFTAR BANK PRAVENKO');
    screen.getByText('Kota tidak boleh kosong');
    screen.getByText('Kelurahan tidak boleh kosong');
    screen.getByText('Kode Pos tidak boleh kosong');
  });

  // The rows follow readDay. 17:00 UTC on 4 March is midnight of the 5th seven hours further east,
  // so the moment wins over the written day. "T00.00.00" can't be read as a moment, and the first
  // ten characters are used instead. "05-08-1990" doesn't fit year, month, day and gives no date,
  // as does 0.
  test.each([
    ['a day', '1990-03-05', '05 Mar 1990'],
    ['a moment of the night before elsewhere', '1990-03-04T17:00:00.000Z', '05 Mar 1990'],
    ['midnight by clocks that stood two hours ahead', Date.UTC(1990, 2, 4, 15), '05 Mar 1990'],
    ['a moment in another form', '1990-03-05T00.00.00', '05 Mar 1990'],
    ['another order, which may be either month', '05-08-1990', undefined],
    ['none', 0, undefined],
  ])('a birthday that the server sends as %s', async (_, birthday, shownDay) => {
    await answer(E.BANK_INFO_ACCOUNT_NEW, { responseStatus: 'SUCCESS', data: { name: 'Citra', birthday } });
    await open(<BankPravenkoRegistration />, '03');
    await waitFor(() => expect(shown('Nama')).toBe('Citra'));
    // The form is handed in so that a missing birthday shows its message.
    await press('DAFTAR BANK PRAVENKO');
    if (shownDay) screen.getByRole('button', { name: `Tanggal Lahir, ${shownDay}` });
    else screen.getByText('Tanggal lahir tidak boleh kosong');
  });

  // The doubt is set up before the form is drawn. Confirming with 'Ya' then brings up the question
  // about the e-mail, and the application goes out only after 'Ajukan lagi'.
  test('is asked once more after a lost answer when no e-mail has come, the only sign of an account', async () => {
    await begin('03', COLLATERAL);
    await (await beginDoubt('account'))(true);
    saw('account', false);
    render(<BankPravenkoRegistration />);
    await waitFor(() => expect(shown('Nama')).toBe('Citra Maharani'));
    await press('DAFTAR BANK PRAVENKO');
    await press('Ya');
    await screen.findByText(/^Belum ada email setelah 3 hari\?/);
    expect(screen.queryByText(/Tidak terlihat di sana/)).toBeNull();
    await press('Ajukan lagi');
    await waitFor(() => expect(opened).toHaveBeenCalledWith('NOTIFICATION_SUCCESS', undefined));
  });

  test('a guest reads first that he needs an account, then is asked to sign in, and nothing is sent', async () => {
    await open(<BankPravenkoRegistration />);
    screen.getByText(GUESTS);
    type('Nama', 'Siti  Aminah');
    type('Nomor Handphone', '0712345678');
    // Spaces are removed while typing, but letters stay in the field: 19 characters typed leave
    // 16.
    type('KTP', '3174 0152 0390 00AB');
    expect(shown('KTP')).toBe('31740152039000AB');
    await press('DAFTAR BANK PRAVENKO');
    screen.getByText('Nama lengkap tidak bisa diisi dengan symbol, angka atau spasi ganda');
    screen.getByText("Nomor handphone harus dimulai dengan '08'");
    screen.getByText('Tanggal lahir tidak boleh kosong');
    // Waiting for the province field gives requests started by the opening time to go out; only
    // then does the empty list below show that no known data were asked for.
    await screen.findByRole('button', { name: /^Provinsi, Provinsi/ });
    expect(await requests(E.BANK_INFO_ACCOUNT_NEW)).toEqual([]);
  });
});
