/*
 * Runs the same four tests over a table of pages that send something, and compares what the back
 * end did with what the borrower is told. `open` signs in, fills the stores and draws the page,
 * and `send` presses through to the request. `sent` counts the requests and `effects` what was
 * carried out, so that a repeated request is seen even if it changed nothing. Moves, dialogs and
 * the modal store are shared, and must be cleared before a sign is awaited again. Two more checks
 * look for endpoints without a row and for two answers to one question.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { forgetInMemory } from '../core/personalData';
import { isDraft } from '../core/personalKeys';
import { keptNames } from '../core/storage';
import { borrowerGlobalStore } from '../core/stores/borrowerGlobalStore';
import { dataCreditCardStore } from '../core/stores/dataCreditCardStore';
import { informationStoreBorrower } from '../core/stores/informationStoreBorrower';
import { loginStore } from '../core/stores/loginStore';
import { modalStore } from '../core/stores/modalStore';
import { locked, pinAccepted } from '../core/stores/statusUserStore';
import type { PinGateParams } from '../features/credentials/PinGateParams';
import type { ProductCode } from '../features/products/catalogue';
import { signOut } from '../features/session/signOut';
import { saw, sawHome, sawLoans } from '../features/standing/doubts';
import { loadStanding } from '../features/standing/loadStanding';
import type { RealAnswer } from '../network/answer';
import { postAPI } from '../network/clients';
import { cipherOf, Endpoints as E, type Endpoint, type EndpointName, kindOf } from '../network/endpoints';
import { asId } from '../network/readAnswer';
import { clearDialogs, shownDialogs } from '../platform/dialogs/nativeDialog.sim';
import {
  answer,
  backend,
  begin,
  choose,
  fault,
  forgetMoves,
  opened,
  press,
  requests,
  reset,
  shownTexts,
  type,
} from '../testApp';
import { CreateLoanUPLREAL } from './cashLoan/loan';
import { UplDataContacts } from './cashLoan/registration';
import { UpgradePaguUPLHome } from './cashLoan/upgrade/UpgradePaguUPLHome';
import { CreateLoan as FarmingLoan } from './farming/loan';
import { Checklist as FarmingChecklist } from './farming/registration';
import { BankPravenkoRegistration } from './partners/BankAccountForm';
import { OmbrevixCreateLoan } from './partners/loan';
import { OmbrevixRegistrationNavigator } from './partners/registration';
import { CreateLoan as PaylaterLoan } from './paylater/CreateLoan';
import { Checklist as PaylaterChecklist } from './paylater/registration';
import { PurchasePrepaidPLN, PurchasePrepaidPulsa } from './prepaid/screens';
import { BorrowerWithdrawVa1, BorrowerWithdrawVa2, BorrowerWithdrawVa3 } from './repayment/kept/spending';
import { CreatePlafon } from './trader/firstLimit';
import { PaguPinjamanData2 } from './trader/increase/forms';
import { paguPinjamanStore } from './trader/increase/paguPinjamanStore';
import { CreateLoan as TraderLoan } from './trader/loan';

/*
 * Whatever moves money or files an application happens at most once, whatever becomes of its answer, and the borrower
 * learns what it came to or where he can see it. The next one is a row here: a test below misses it.
 */

/** The last digits of the demo accounts. */
const [complete, offer, upgradeOffer, borrower, buyer] = ['13', '03', '07', '14', '15'] as const;

/**
 * One row of the table. Besides naming the way out, `unknown` sorts the rows: those with "history"
 * get only a message after a lost answer, while the others also block a second try until the
 * borrower has looked.
 */
interface Deed {
  /**
   * Faults are set and requests are counted by this path, so it must be the one that does the
   * deed, not one that is called on the way to it.
   */
  path: Endpoint;
  account: string;
  /**
   * Goes into the product in progress, and into the empty list of loans that `lookEverywhere`
   * reports as seen.
   */
  product: number;
  codeName?: ProductCode;
  /**
   * A function, since the page is drawn anew after the restart in one of the tests.
   */
  page: () => ReactElement;
  /** Fills the page in. */
  fill?: () => Promise<unknown>;
  /** The buttons from there, the last of which sends. */
  buttons: readonly (string | RegExp)[];
  /** What sends, if that is no button. */
  sends?: () => Promise<unknown>;
  /** The route or the words that it leads to. */
  ends: string;
  /** The way to where he can see it when nobody knows what became of it. */
  unknown: 'Lihat Pinjaman' | 'Lihat beranda' | 'Lihat produk' | 'Beranda' | 'history';
  /** The app asks the server itself whether it has it. */
  findsOut?: true;
}

/**
 * The purpose differs by page, while one source of funds serves them all. The labels are matched
 * in capitals or small letters.
 */
const reasons = async (purpose: string, source = 'Gaji') => {
  await choose(/^pinjaman untuk/i, purpose);
  await choose(/^sumber dana/i, source);
};

/**
 * Uploads through the app's own client, so that the id in the form is one that the back end has
 * given out.
 */
async function storePhoto() {
  const fields = { photo: '/9j/4AAQ', fileName: 'PHOTO.jpg', contentType: 'image/jpg', latitude: 0, longitude: 0 };
  return asId(((await postAPI(E.UPLOAD_IMAGE_LAT_LONG, { fields })) as RealAnswer).callback.uploadFileImageId);
}

/** What the PIN page runs once the PIN is right. */
async function enterPin() {
  // The newest visit to the PIN page counts. Until there is one this gives undefined, on which the
  // wait below goes on.
  const params = () => opened.mock.calls.findLast(([name]) => name === 'VALIDATION_PIN')?.[1] as PinGateParams;
  await waitFor(() => expect(params()).toBeDefined());
  const { action } = params();
  // The action is taken out before this, because clearing the moves also clears the call that
  // holds it. Left in place, the move to the PIN page would count as one made during the lock.
  forgetMoves();
  await act(async () => {
    // Both calls start without waiting for each other, like two quick taps, and still only one
    // purchase may come of them.
    for (let tap = 0; tap < 2; tap++) void action?.('', '123456');
  });
}

/**
 * Two rows share this page and path; they differ in the form, the product number and the route of
 * the result.
 */
const farmer = (codeName: ProductCode, product: number, ends: string): Deed => ({
  path: E.APPLY_LOAN_AGRICULTURE,
  account: offer,
  product,
  codeName,
  page: () => <FarmingLoan />,
  async fill() {
    await choose(/^Tenor, PILIH/, '3 Bulan');
    await choose(/^Jumlah Pinjaman, PILIH/, 'Rp. 5.000.000');
    // The chosen loan is 5.000.000, but the sum waited for starts with 4, so it cannot be mistaken
    // for the amount just picked.
    await screen.findByText(/^Rp\..4\./);
  },
  buttons: ['Ajukan Pinjaman'],
  ends,
  unknown: 'Lihat Pinjaman',
});

/**
 * What the three balance rows have in common. Without `as const`, "history" would widen to string
 * and no longer fit the type of `unknown`.
 */
const balance = { account: borrower, product: 11, buttons: ['SETUJU', 'Ya'], unknown: 'history' } as const;
/**
 * The balance has to be loaded before the first press, or the page refuses. The full stop after
 * "Rp" is optional because the pages write it differently.
 */
const balanceIsThere = () => screen.findAllByText(/^Rp\.? 350\.000$/);

/**
 * The keys become the names of the tests. A new row runs through all four, and also through the
 * one about "Tidak" if its last button is "Ya".
 */
const deeds: Record<string, Deed> = {
  'the loan of a trader': {
    path: E.BORROWER_APPLY_LOAN2,
    account: offer,
    product: 12,
    page: () => <TraderLoan />,
    // The patterns include "PILIH", the text of a field in which nothing has been chosen yet. The
    // date of the application is the sign that the page is ready.
    async fill() {
      await choose(/^TENOR, PILIH/, '30 Hari');
      await choose(/^JUMLAH PINJAMAN, PILIH/, 'Rp. 1.000.000');
      await reasons('Menambah Modal Konter');
      await screen.findByText('Tanggal Pengajuan');
    },
    buttons: ['Ajukan Pinjaman', 'Ya'],
    ends: 'CREATE_LOAN_RESULT',
    unknown: 'Lihat Pinjaman',
  },
  'a cash loan': {
    path: E.BORROWER_APPLY_LOAN_UPL2,
    account: offer,
    product: 11,
    page: () => <CreateLoanUPLREAL />,
    // One tap on the plus sets an amount. The sums are awaited last, after the box has been
    // ticked.
    async fill() {
      await press('Tambah: Nilai Pinjaman');
      await reasons('Biaya Pendidikan');
      fireEvent.press(screen.getByRole('checkbox'));
      await screen.findAllByText(/^Rp\./);
    },
    buttons: ['Ajukan Pinjaman', 'Ya'],
    ends: 'CREATE_LOAN_RESULT',
    unknown: 'Lihat beranda',
  },
  'a paylater loan': {
    path: E.CREATE_LOAN_PAYLATER,
    account: offer,
    product: 13,
    page: () => <PaylaterLoan />,
    async fill() {
      // The photo is uploaded only if the store holds no id yet.
      if (!dataCreditCardStore.idFotoInvoice) dataCreditCardStore.idFotoInvoice = await storePhoto();
      // `type` does not wait for its field as `choose` and `press` do, so the field is awaited
      // here.
      await screen.findByLabelText('Nilai Pinjaman');
      type('Nilai Pinjaman', '2000000');
      await reasons('Biaya Pendidikan');
      // For 2.000.000 typed in, the page shows 1.980.000, which is 20.000 less. Waiting for
      // exactly this sum proves that it belongs to the amount above.
      await screen.findByText(/^Rp\..1\.980\.000$/);
    },
    buttons: ['Ajukan Pinjaman'],
    ends: 'CREATE_LOAN_RESULT',
    unknown: 'Lihat Pinjaman',
  },
  'the loan of a farmer': farmer('AGRICULTURE_FORM', 14, 'AGRICULTURE_CREATE_LOAN_RESULT'),
  'the loan of a livestock farmer': farmer('AGRICULTURE_INTEREST_PAYLATER_FORM', 16, 'PETERNAK_CREATE_LOAN_RESULT'),
  'a loan against collateral': {
    path: E.OMBREVIX_SUBMIT_LOAN,
    account: offer,
    product: 17,
    page: () => <OmbrevixCreateLoan />,
    async fill() {
      await choose(/^TENOR, PILIH/, '6 Bulan');
      type('Jumlah Pinjaman', '15000000');
      type('Jumlah QVX', '12');
      type('Transaction ID', '0xfeed');
      await reasons('Menambah Modal Konter');
    },
    buttons: ['Ajukan Pinjaman', 'Ya'],
    ends: 'CREATE_LOAN_RESULT',
    unknown: 'Lihat Pinjaman',
  },

  'the registration for a cash loan': {
    path: E.UPL_SUBMIT,
    account: complete,
    product: 11,
    // Has nothing to fill in. It is the one row with `findsOut`, so even a lost answer must lead
    // to the same end as a good one.
    page: () => <UplDataContacts />,
    buttons: ['SIMPAN'],
    ends: 'NOTIFICATION_SUCCESS',
    unknown: 'Lihat beranda',
    findsOut: true,
  },
  'a higher limit of the cash loan': {
    path: E.PROCESS_UPGRADE_PAGU_UPL,
    account: upgradeOffer,
    product: 11,
    page: () => <UpgradePaguUPLHome />,
    buttons: ['Ajukan'],
    ends: 'DASHBOARD_BORROWER',
    unknown: 'Lihat beranda',
  },
  'the first limit of a trader': {
    path: E.LOAN_SUBMIT3,
    account: complete,
    product: 12,
    page: () => <CreatePlafon />,
    fill: () => choose(/^Pagu Pinjaman, Pagu/, 'Rp 1.500.000'),
    buttons: ['SIMPAN'],
    ends: 'CREATE_PLAFON_RESULT',
    unknown: 'Lihat produk',
  },
  'a higher limit of a trader': {
    path: E.BORROWER_UPGRADE_PLAFON_PROCESS2,
    account: offer,
    product: 12,
    page: () => <PaguPinjamanData2 />,
    async fill() {
      // Both uploads are done before the store is touched, since the callback of `act` below is
      // synchronous.
      const [kartuKeluargaIdFoto, tempatUsahaIdFoto] = [await storePhoto(), await storePhoto()];
      await screen.findByRole('button', { name: /^Plafon/i });
      // These values are put straight into the store instead of being typed in; `act` lets the
      // page draw them before the next step looks for a field.
      act(() => {
        Object.assign(paguPinjamanStore, { kartuKeluargaIdFoto, tempatUsahaIdFoto, ktpFotoBase64: '/9j/4AAQ' });
        Object.assign(paguPinjamanStore, { placeOfBirth: 'Bandung', gender: 'P', tglInMilis: 0, namaUsaha: 'Konter' });
        Object.assign(paguPinjamanStore, { noHandphone: '081299990000' });
        Object.assign(paguPinjamanStore, { pilihPlafon: 3_000_000 });
      });
      await choose(/^Lama Usaha/, '1 - 2 Tahun');
    },
    buttons: ['SELANJUTNYA'],
    ends: 'BORROWER_PAGU_PINJAMAN_CONFIRMATION',
    unknown: 'Lihat produk',
  },
  'the limit for paylater': {
    path: E.PAYLATER_SUBMIT,
    account: complete,
    product: 13,
    page: () => <PaylaterChecklist />,
    // The steps themselves are not walked through: the account has them behind it, and the page
    // only has to find that out before it can send.
    fill: () => screen.findByText('Semua langkah selesai'),
    buttons: ['SIMPAN'],
    ends: 'Terima kasih',
    unknown: 'Lihat produk',
  },
  'the limit of a farmer': {
    path: E.SUBMIT_LOAN_CEILING_AGRICULTURE,
    account: complete,
    product: 14,
    codeName: 'AGRICULTURE_FORM',
    page: () => <FarmingChecklist />,
    fill: () => screen.findByText('Semua langkah selesai'),
    buttons: ['SIMPAN'],
    ends: 'AGRICULTURE_CREATE_LOAN',
    unknown: 'Lihat produk',
  },
  'the limit for a loan against collateral': {
    path: E.OMBREVIX_LOAN_LIST_SUBMIT,
    account: complete,
    product: 17,
    page: () => <OmbrevixRegistrationNavigator />,
    fill: () => screen.findByText('Semua langkah selesai'),
    buttons: ['SIMPAN'],
    ends: 'OMBREVIX_PENGAJUAN_PLAFON_RESULT',
    unknown: 'Lihat produk',
  },
  'an account at the partner bank': {
    path: E.BANK_REGISTRATION_NEW,
    account: offer,
    product: 11,
    page: () => <BankPravenkoRegistration />,
    async fill() {
      // The page fills in the name by itself. Sending before that would send an empty one.
      await waitFor(() => expect(screen.getByLabelText('Nama').props.value).toBeTruthy());
    },
    buttons: ['DAFTAR BANK PRAVENKO', 'Ya'],
    ends: 'NOTIFICATION_SUCCESS',
    unknown: 'Beranda',
  },

  'the balance to the wallet': {
    ...balance,
    path: E.BORROWER_WITHDRAW_DANA_PULSA2,
    page: () => <BorrowerWithdrawVa1 />,
    fill: balanceIsThere,
    ends: 'Sisa saldo Anda sudah bertambah',
  },
  'the balance to the loans': {
    ...balance,
    path: E.BORROWER_WITHDRAW_LOAN_PAYMENT2,
    page: () => <BorrowerWithdrawVa2 />,
    // The loans are needed as well as the balance, since without them the page says that there is
    // nothing to pay.
    fill: async () => [await balanceIsThere(), await screen.findByText('Kasviro')],
    ends: 'sudah kami terima',
  },
  'the balance to the bank': {
    ...balance,
    path: E.BORROWER_WITHDRAW_TRANSFER_BANK2,
    page: () => <BorrowerWithdrawVa3 />,
    fill: balanceIsThere,
    ends: 'NOTIFICATION_SUCCESS',
  },
  'a purchase of electricity': {
    path: E.PURCHASE_SAVE_PLN,
    account: buyer,
    product: 12,
    page: () => <PurchasePrepaidPLN nomor="14022761034" />,
    async fill() {
      await choose(/^Produk, Pilih Produk/, 'Token 20.000');
      // The price of the token of 20.000 is 21.500, so this text cannot come from the name of the
      // product.
      await screen.findByText(/^Rp\..21\.500$/);
    },
    buttons: ['BELI'],
    sends: enterPin,
    ends: 'NOTIFICATION_SUCCESS',
    unknown: 'history',
  },
  'a purchase of phone credit': {
    path: E.PURCHASE_PULSA_SEND3,
    account: buyer,
    product: 12,
    page: () => <PurchasePrepaidPulsa />,
    // The price of 26.000 shows that the product has been taken over; the purchase itself starts
    // only after the PIN.
    async fill() {
      type('Nomor HP', '081200000027');
      await choose(/^Produk, Pilih Produk/, 'Data 3 GB');
      await screen.findByText(/^Rp\..26\.000$/);
    },
    buttons: ['BELI'],
    sends: enterPin,
    ends: 'NOTIFICATION_SUCCESS',
    unknown: 'history',
  },
};

/** Sent once as well, but they move no money and file nothing. */
const others: Endpoint[] = [
  E.SIGN_UP_BORROWER,
  E.REQUEST_PIN,
  E.CREATE_PIN,
  E.CHANGE_PIN_ENCRYPT3,
  E.FORGOT_PIN,
  E.CHANGE_EMAIL2,
  E.CHANGE_PASSWORDS_ENCRYPT3,
  E.FORGOT_PASSWORD_EMAIL,
  E.FORGOT_PASSWORD_EMAIL_NO_LOGIN,
  E.CHAT_SENDMESSAGEPOST,
  E.ADD_FAVORITE_PREPAID,
];

// Compares the table with the list of endpoints. One that is marked as "submit" has to be in a row
// or among `others`, so a new one fails here until somebody has decided where it belongs.
test('nothing that is sent only once is missing here', () => {
  // An endpoint whose cipher is "unknown" counts as one that the app does not call, and needs no
  // row.
  const isCalled = (name: string) => (cipherOf(name as EndpointName<'submit'>) as string) !== 'unknown';
  const sentOnce = Object.entries(E).filter(([name, path]) => kindOf(path) === 'submit' && isCalled(name));
  const known = new Set<string>([...Object.values(deeds).map(({ path }) => path), ...others]);
  // Comparing with an empty list, rather than a count, makes the failure print the names that are
  // missing.
  expect(sentOnce.filter(([, path]) => !known.has(path))).toEqual([]);
});

/** All that the app says or opens. */
const signs = () =>
  [
    ...[...opened.mock.calls, ...reset.mock.calls].map(([route, params]) => `${route} ${JSON.stringify(params)}`),
    ...shownDialogs().map(({ message }) => message),
    modalStore.confirmationText,
    modalStore.alertV2Description,
    ...shownTexts(),
  ].join(' | ');
/**
 * Looks for a part of the joined text, which is why `ends` can be a route as well as a few words
 * of a message.
 */
const says = (sign: string) => waitFor(() => expect(signs()).toContain(sign));

/** Data that are saved on the way may be saved twice. */
const effects = async () =>
  (await backend.control('effects')).filter(({ kind }: { kind: string }) => kind !== 'sectionSaved').length;
/**
 * Counts requests whether or not they were carried out, so a refused or repeated one shows here
 * too.
 */
const sent = async ({ path }: Deed) => (await requests(path)).length;

/**
 * The order matters: the sign-in comes first, then the stores, and the page last, so that its
 * first drawing finds an unlocked app and the product ids.
 */
async function open({ account, product, codeName, page, fill }: Deed) {
  await begin(account, product, codeName);
  pinAccepted();
  Object.assign(borrowerGlobalStore, { loanProductIdPedagangPulsa: 12, loanProductIdHolvira: 11 });
  Object.assign(informationStoreBorrower, { accountNumber: '1000000014', name: 'Nanda' });
  loginStore.userType = 'B';
  render(page());
  await fill?.();
}

async function send({ buttons, sends }: Deed) {
  // Each press waits for its button, so "Ya" may appear only after the press before it.
  for (const button of buttons) await press(button);
  await sends?.();
}

/** The borrower is told that it may have been done, and shown the way to where he can see it. */
async function tellsWhereToLook({ unknown }: Deed) {
  // These rows get a message without a button, so there is no way out to look for.
  if (unknown === 'history') {
    await says('Periksa riwayat atau data anda');
    return;
  }
  await says('Kami belum tahu hasilnya');
  await screen.findAllByRole('button', { name: unknown });
}
/** The question before the last button stays after a refusal. */
function closeDialog() {
  // With no dialog open the list is empty and nothing is pressed, so this can be called at any
  // time.
  for (const outside of screen.queryAllByTestId('outside', { includeHiddenElements: true })) fireEvent.press(outside);
}

/**
 * Plays a borrower who has been to every place where the deed could show, and has found nothing:
 * the home, the three kinds of filing and an empty list of loans. Only then may he apply again.
 */
const lookEverywhere = ({ product }: Deed) =>
  act(async () => {
    await loadStanding();
    sawHome();
    for (const filed of ['limit', 'increase', 'upgrade'] as const) saw(filed, false);
    await sawLoans([], product);
  });

/**
 * Clears what `signs` collects, apart from the texts on the screen. Otherwise `says` would be
 * content with a message from an earlier round.
 */
function forgetSigns() {
  clearDialogs();
  forgetMoves();
  const closed = { customDialog: false, confirmationModal: false, confirmationText: '', alertV2Description: '' };
  Object.assign(modalStore, closed);
}
beforeEach(forgetSigns);

describe.each(Object.entries(deeds))('%s', (_name, deed) => {
  // Tells an application from a purchase or a payment out of the balance, which can be sent again
  // without the extra question.
  const isFiling = deed.unknown !== 'history';

  test('is refused with a reason; then it is done once, for all taps on a slow line, and told after the lock', async () => {
    await open(deed);
    await answer(deed.path, { responseStatus: 'FAILED', responseMessage: 'Belum bisa' });
    await send(deed);
    await says('Belum bisa');
    // A refusal must leave nothing behind, or the count of 1 further down would prove nothing.
    expect(await effects()).toBe(0);
    forgetSigns();
    closeDialog();

    await fault(deed.path, 'delay', 400);
    await send(deed);
    // The rows with a PIN have had their second tap in `enterPin`. For the others the button may
    // be gone by now, which is just as good.
    const last = deed.sends ? null : screen.queryByRole('button', { name: deed.buttons.at(-1) });
    if (last) for (let tap = 0; tap < 2; tap++) fireEvent.press(last);
    // Waits until the deed is done, and locks the app while its answer is still on the way.
    await waitFor(async () => expect(await effects()).toBe(1));
    locked();
    // 450 ms outlast the delay of 400, so the answer arrives behind the lock. It must not open
    // anything there, but be kept until the PIN has been accepted.
    await act(() => new Promise(resolve => setTimeout(resolve, 450)));
    expect([...opened.mock.calls, ...reset.mock.calls]).toEqual([]);
    act(pinAccepted);
    await says(deed.ends);
    expect(await effects()).toBe(1);
  });

  test('when the answer gets lost, the borrower learns where to look, and nothing goes out again, over a restart', async () => {
    await open(deed);
    await fault(deed.path, 'lost');
    await send(deed);
    // Here the app has asked the server itself, so there is no doubt left to tell of.
    if (deed.findsOut) await says(deed.ends);
    else {
      await tellsWhereToLook(deed);
      if (isFiling) {
        closeDialog();
        // The second try must end in the same warning without a request, which the count at the
        // end confirms.
        await send(deed);
        await tellsWhereToLook(deed);
        screen.unmount();
        // Only the memory is emptied, as when the app is closed. What is kept on the phone has to
        // bring the warning back.
        forgetInMemory();
        // Nothing is filled in this time, as the warning has to come from opening the page alone.
        await open({ ...deed, fill: undefined });
        await tellsWhereToLook(deed);
      }
    }
    // One request and one effect: the deed was done although its answer never came, and no later
    // step sent it again.
    expect([await sent(deed), await effects()]).toEqual([1, 1]);
  });

  test('cut, unreadable and without a status: who has looked may apply again, and it is done once', async () => {
    await open(deed);
    for (const [kind, value] of [['cut'], ['body'], ['answer', { responseStatus: null }]] as const) {
      await fault(deed.path, kind, value);
      await send(deed);
      // The first round has no doubt before it. From the second on, the doubt of the round before
      // makes the app ask whether to apply again.
      if (kind !== 'cut' && isFiling) await press('Ajukan lagi');
      await tellsWhereToLook(deed);
      forgetSigns();
      closeDialog();
      // Ends the doubt as far as looking can. Without it, the next round would stop at the
      // warning.
      await lookEverywhere(deed);
    }
    await send(deed);
    if (isFiling) await press('Ajukan lagi');
    await says(deed.ends);
    // Four rounds were sent, three of them with a broken answer, and the back end has carried out
    // one.
    expect(await effects()).toBe(1);
  });

  test('a sign-out on the way leaves nothing on the phone, and its answer reaches nobody', async () => {
    await open(deed);
    await fault(deed.path, 'delay', 300);
    await send(deed);
    // The sign-out has to fall between request and answer, so it waits until the request has been
    // counted.
    await waitFor(async () => expect(await sent(deed)).toBe(1));
    forgetMoves();
    await signOut();
    // 400 ms outlast the delay of 300, so the answer comes when nobody is signed in any more.
    await act(() => new Promise(resolve => setTimeout(resolve, 400)));
    // Signing out does not call the deed back, so the effect stays at 1, but the answer opens no
    // page and no draft is kept.
    expect([await effects(), opened.mock.calls, (await keptNames()).filter(isDraft)]).toEqual([1, [], []]);
  });
});

/**
 * Takes the rows that end in a question, since the others have no "Tidak" to press.
 */
const asked = Object.entries(deeds).filter(([, { buttons }]) => buttons.at(-1) === 'Ya');
test.each(asked)('%s: with "Tidak" and "Ya" in one moment, the first counts', async (_name, deed) => {
  await open(deed);
  for (const button of deed.buttons.slice(0, -1)) await press(button);
  // Both buttons are looked up before either is pressed, because the first press may take the
  // question away.
  const answers = ['Tidak', 'Ya'].map(name => screen.getByRole('button', { name }));
  // One `act` around both presses keeps the page from being drawn between them, so "Ya" still
  // reaches its old handler.
  act(() => {
    for (const button of answers) fireEvent.press(button);
  });
  // Gives a wrongly sent request the time to arrive; without the wait, the zeros below could come
  // too early to mean anything.
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  expect([await sent(deed), await effects()]).toEqual([0, 0]);
});
