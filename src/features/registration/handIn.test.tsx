/*
 * Checks what happens when a registration is handed in while the phone still keeps something that
 * was typed and not saved. The tests type on a page, leave it, and then press the button of the
 * checklist or of the last step; they look at the question in `modalStore`, at the pages opened
 * and at the requests the server got. `leave` creates the unsaved draft, `restart` drops what is
 * in memory so that only the stored draft remains, and `question` and `say` wait for the dialog
 * and answer it. The pauses matter, as drafts are stored with a delay.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType, ReactElement } from 'react';
import { closeConfirmation } from '../../core/dialogs';
import { setGates } from '../../core/navigation/gates';
import { forgetInMemory } from '../../core/personalData';
import { keep, read } from '../../core/storage';
import { modalStore } from '../../core/stores/modalStore';
import { Endpoints as E, type Endpoint } from '../../network/endpoints';
import { Checklist } from '../../screens/cashLoan/kept/checklist';
import * as cashLoan from '../../screens/cashLoan/registration';
import { UpgradePaguUPLHome } from '../../screens/cashLoan/upgrade/UpgradePaguUPLHome';
import * as paylater from '../../screens/paylater/registration';
import { answer, begin, choose, fault, opened, press, requests, reset, type } from '../../testApp';
import { cashLoanCheck } from '../cashLoan/statusCheck';

const COMPLETE = '13';
const [CASH_LOAN, PAYLATER] = [11, 13];

/** Typed text is kept a moment later. */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 500)));

/** Changes something on a page, and leaves it without saving. */
async function leave(page: ReactElement, label: string, change: () => unknown) {
  // The label shows that the form is there, and the first pause lets its loading come to rest
  // before the change. The second has to outlast the delay with which text is kept; without it the
  // page could be gone before there is a draft to ask about.
  render(page);
  await screen.findByLabelText(label);
  await settle();
  await change();
  await settle();
  screen.unmount();
}

async function restart(product: number) {
  // Memory goes first, then the same product begins again, so whatever the page or checklist still
  // knows afterwards was read from storage.
  forgetInMemory();
  await begin(COMPLETE, product);
}

const question = () => waitFor(() => expect(modalStore.confirmationText).toMatch(/^Perubahan belum disimpan: /));
/**
 * Yes runs the action that opens the first unsaved section, no the one that sends what the server
 * has. Closing with no action at all, as one test does, runs neither.
 */
const say = (yes: boolean) =>
  act(() =>
    closeConfirmation(yes ? modalStore.confirmationAction : (modalStore.confirmationDeclineAction ?? undefined)),
  );

const typeAccount = () => type('Nomor Rekening', '0099999999');

test('a checklist whose account was typed and not saved says so after a restart, too, and leads there or on', async () => {
  await begin(COMPLETE, PAYLATER);
  await leave(<paylater.DataBank />, 'Nomor Rekening', typeAccount);
  await restart(PAYLATER);
  render(<paylater.Checklist />);
  await screen.findByText('Semua langkah selesai');
  await press('SIMPAN');
  await question();
  // The full stop and line break right after the title make sure that no second section is named.
  expect(modalStore.confirmationText).toMatch(/: Data Bank\.\n/);
  say(true);
  await waitFor(() => expect(opened).toHaveBeenCalledWith('PAYLATER_DATA_BANK', undefined));
  expect(await requests(E.PAYLATER_SUBMIT)).toEqual([]);

  // Going to the page has saved nothing, so the next tap has to ask again. Only the refusal sends
  // the application, and just once.
  await press('SIMPAN');
  await waitFor(() => expect(modalStore.confirmationModal).toBe(true));
  say(false);
  await screen.findByText(/^Terima kasih telah mendaftar/);
  expect(await requests(E.PAYLATER_SUBMIT)).toHaveLength(1);
});

test('while the way to what is unsaved still waits for the server, a further tap asks nothing that would lie over it', async () => {
  await begin(COMPLETE, PAYLATER);
  await leave(<paylater.DataBank />, 'Nomor Rekening', typeAccount);
  render(<paylater.Checklist />);
  await press('SIMPAN');
  await question();
  // The gate's promise stays open until `allow(true)`, which keeps the move to the bank page
  // waiting. That is the state in which `handIn` returns without asking.
  let allow = (_isHeld: boolean) => {};
  setGates({ isHeldHere: () => new Promise(resolve => (allow = resolve)) });
  say(true);
  await press('SIMPAN');
  await settle();
  // The further tap has come to nothing: no page was opened yet, and no second question lies over
  // the one that is on its way.
  expect([opened.mock.calls, modalStore.confirmationModal]).toEqual([[], false]);
  setGates({ isHeldHere: () => true });
  allow(true);
  await waitFor(() => expect(opened).toHaveBeenCalledWith('PAYLATER_DATA_BANK', undefined));
});

test('the last step of the cash loan names all that was typed on the way, and files what there is if she wants', async () => {
  await begin(COMPLETE, CASH_LOAN, 'KASVIRO_FORM');
  await leave(<cashLoan.UplDataJob />, 'Gaji per Bulan', () => type('Gaji per Bulan', '9000000'));
  await leave(<cashLoan.UplDataBank />, 'Nomor Rekening', typeAccount);
  render(<cashLoan.UplDataContacts />);
  await press('SIMPAN');
  await question();
  // The titles come in the order of the sections. The contacts are not among them, because this
  // tap has just saved them, as the next expectation shows.
  expect(modalStore.confirmationText).toMatch(/: Data Pekerjaan, Data Bank\.\n/);
  expect(await requests(E.BORROWER_SAVE_KERABAT)).toHaveLength(1);
  expect(await requests(E.UPL_SUBMIT)).toEqual([]);
  // A tap beside it answers nothing, and holds nothing up.
  act(() => closeConfirmation());
  // The question was closed without an answer, so the same button has to work again and bring it
  // back.
  await press('SIMPAN');
  await waitFor(() => expect(modalStore.confirmationModal).toBe(true));
  say(false);
  await waitFor(async () => expect(await requests(E.UPL_SUBMIT)).toHaveLength(1));
});

const contact = { name: 'Dewi', contactNo: '081200000109', relationship: 'Orang Tua' };
async function typeContact() {
  type('Nama Kontak', contact.name);
  type('Nomor Kontak', contact.contactNo);
  await choose(/^Hubungan dengan Kontak/, contact.relationship);
}
type Told = readonly [load: Endpoint<'push'>, data: object];
const has = ([load, data]: Told) => answer(load, { responseStatus: 'SUCCESS', data });
/**
 * The number comes behind a prefix, as in 'BPV - 0012', and `isEditable` comes as text. With
 * 'FALSE' the account can't be changed any more.
 */
const account = (number: string, isEditable = 'TRUE'): Told => [
  E.BORROWER_UPL_SHOW_DATA_BANK,
  { bankId: 1, nomorRekening: `BPV - ${number}`, isEditable },
];
const street = { alamat: 'JALAN KENANGA 3', rt: '1', rw: '2', kodePos: '40135' };
const place = { provinsi: 'JAWA BARAT', kabupaten: 'KOTA BANDUNG', kecamatan: 'COBLONG', kelurahan: 'DAGO' };
/**
 * Told both before the page opens and before the checklist asks, so the record is the same at both
 * moments and the turned switch is all that is unsaved.
 */
const home: Told = [E.BORROWER_UPL_SHOW_DOMISILI, { ...street, ...place }];

const { UplDataBank, UplDataContacts, UplDataJob, UplDataPersonalInformation } = cashLoan;
const typedAccount = [UplDataBank, 'Nomor Rekening', typeAccount] as const;
/**
 * Goes to another bank and back, so the draft was touched but ends where it began. Having been
 * changed is not enough for a question.
 */
async function chooseAgain() {
  await choose(/^Nama Bank/, 'BANK NUSA KARYA');
  await choose(/^Nama Bank/, 'BANK PRAVENKO');
}
const switchAddress = () => fireEvent.press(screen.getByRole('switch', { name: 'Domisili sesuai KTP' }));

// `asked` is the title that the question must name; without it the application has to go out
// unasked. `before` is the server's record while he types, `since` the one that the checklist
// finds. In the last row '0012' is open at first and closed later: what can't be saved any more is
// no reason to ask.
test.each<
  [what: string, Page: ComponentType, label: string, change: () => unknown, asked?: string, before?: Told, since?: Told]
>([
  ['an account is typed', ...typedAccount, 'Data Bank'],
  ['a contact is typed', UplDataContacts, 'Nama Kontak', typeContact, 'Data Kontak'],
  [
    "he lives at his card's address",
    UplDataPersonalInformation,
    'Alamat Domisili',
    switchAddress,
    'Data Informasi Pribadi',
    home,
    home,
  ],
  ['the same bank is chosen again', UplDataBank, 'Nomor Rekening', chooseAgain],
  ['the server has the account by now', ...typedAccount, undefined, undefined, account('0099999999')],
  ['the server has a newer account', ...typedAccount, undefined, undefined, account('0055555555')],
  ['the account is closed by now', ...typedAccount, undefined, account('0012'), account('0012', 'FALSE')],
])("the cash loan's checklist goes out at once unless something would be lost: %s", async (...row) => {
  const [, Page, label, change, asked, before, since] = row;
  await begin(COMPLETE, CASH_LOAN, 'KASVIRO_FORM');
  if (before) await has(before);
  await leave(<Page />, label, change);
  // The first round finds the draft as the page left it, the second after the restart at the end
  // of the loop. Sending is refused each time, so that there is something to send again.
  for (const times of [1, 2]) {
    if (since) await has(since);
    // With an application in process the server closes what it has.
    await answer(E.UPL_SUBMIT, { responseStatus: 'FAILED', responseMessage: 'Data belum lengkap' });
    render(<Checklist />);
    await press('SIMPAN');
    if (asked) {
      await question();
      expect(modalStore.confirmationText).toContain(`: ${asked}.\n`);
      say(false);
    }
    // Requests add up over both rounds: one after the first, two after the second. In the rows
    // without `asked` this also shows that no question stood in the way.
    await waitFor(async () => expect(await requests(E.UPL_SUBMIT)).toHaveLength(times));
    await settle();
    screen.unmount();
    await restart(CASH_LOAN);
  }
});

test('a contact that was being added on its own page when the app ended holds up no checklist whose list lacks it', async () => {
  await begin(COMPLETE, PAYLATER);
  render(<paylater.AddDataFamily />);
  await screen.findByLabelText('Nama Kontak');
  await settle();
  await typeContact();
  await settle();
  // For this product the key is 'draft/13/newContact'.
  const place = `draft/${PAYLATER}/newContact` as const;
  const kept = await read(place);
  expect(kept).not.toBeNull();
  // Whoever goes back drops it; the phone gives him no time to.
  screen.unmount();
  await settle();
  // Leaving the page has removed the draft, so it is put back by hand: this is the storage as an
  // app that ended in the middle would leave it.
  await keep(place, kept);
  await restart(PAYLATER);
  render(<paylater.Checklist />);
  await press('SIMPAN');
  await screen.findByText(/^Terima kasih telah mendaftar/);
});

test('an application that lapsed is filed anew from the product itself, and asked about as well', async () => {
  await begin(COMPLETE, CASH_LOAN, 'KASVIRO_FORM');
  await leave(<UplDataBank />, 'Nomor Rekening', typeAccount);
  const lapsed = {
    kind: 'answer',
    status: 'SUCCESS',
    message: 'Kami periksa lagi',
    callback: {},
    data: undefined,
  } as const;
  // The outcome is called directly instead of going through a status check. Were there none for
  // this status, `?.` would do nothing and the wait for the question would fail.
  cashLoanCheck.outcomes.OVERDUE_REVIEW?.(lapsed);
  await question();
  expect(await requests(E.UPL_SUBMIT)).toEqual([]);
  say(false);
  await waitFor(async () => expect(await requests(E.UPL_SUBMIT)).toHaveLength(1));
});

test('whether something is lost is not known without an answer, and then he is asked', async () => {
  await begin(COMPLETE, CASH_LOAN, 'KASVIRO_FORM');
  await leave(<UplDataBank />, 'Nomor Rekening', typeAccount);
  await restart(CASH_LOAN);
  // Set only after the page was left, so its own loading got an answer and the draft exists. With
  // both requests dropped `isLeftUnsaved` gets no answer and says yes.
  await fault(E.BORROWER_UPL_SHOW_DATA_BANK, 'drop', undefined, 2);
  render(<Checklist />);
  await press('SIMPAN');
  await question();
});

test('a higher limit is asked for at once, whatever is unsaved: the server looks at what it has', async () => {
  await begin('07', CASH_LOAN, 'KASVIRO_FORM');
  await leave(<UplDataJob />, 'Gaji per Bulan', () => type('Gaji per Bulan', '9000000'));
  render(<UpgradePaguUPLHome />);
  await press('Ajukan');
  // Nobody answers a dialog here: if one were asked, the move to the dashboard would not come and
  // the test would fail.
  await waitFor(() => expect(reset).toHaveBeenCalledWith('DASHBOARD_BORROWER', undefined));
  expect(await requests(E.PROCESS_UPGRADE_PAGU_UPL)).toHaveLength(1);
});
