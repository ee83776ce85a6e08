/*
 * Drives the e-mail form against the test backend, from the press to the address kept on the
 * phone. `beforeEach` has already filled in and submitted the form, so a test begins while the
 * address is still being checked. `givePin` waits for the move to the PIN page and runs the action
 * handed to it, in place of a typed PIN. What counts afterwards is the dialog, the store and the
 * effects on the server.
 */
import { render, waitFor } from '@testing-library/react-native';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import type { PinGateParams } from '../../features/credentials/PinGateParams';
import { Endpoints as E } from '../../network/endpoints';
import { pressDialogButton, shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { backend, begin, fault, forgetMoves, opened, press, requests, type } from '../../testApp';
import { ChangeEmail } from './ChangeEmail';

const NEW = 'citra.baru@contoh.id';

beforeEach(async () => {
  await begin('03', 11);
  informationStoreBorrower.email = 'citra.maharani@contoh.id';
  render(<ChangeEmail />);
  // Typed with capitals here and without them below: the form must take the two as equal, and the
  // tests expect the lower-case one.
  type('Email aktif anda', 'Citra.Baru@contoh.id');
  type('Konfirmasi Email', NEW);
  await press('SELANJUTNYA');
});

/** What the PIN page runs once the PIN is right. */
let pinPage: PinGateParams;
/**
 * The action of this form takes no arguments, so these values do not reach the change.
 */
const approve = async () => pinPage.action?.('', '123456');
async function givePin() {
  await waitFor(() => expect(opened).toHaveBeenCalledWith('VALIDATION_PIN', expect.anything()));
  // The last call counts, because a test that presses twice opens the PIN page twice.
  pinPage = opened.mock.lastCall?.[1] as PinGateParams;
  await approve();
}
const isTold = () => waitFor(() => expect(shownDialogs()).toMatchObject([{ title: 'Berhasil' }]));
const effects = async () => (await backend.control('effects')).map(({ kind }: { kind: string }) => kind);

test('the new address takes the place of the old one, in the profile too', async () => {
  await givePin();
  await isTold();
  expect([informationStoreBorrower.email, await effects()]).toEqual([NEW, ['emailChanged']]);
});

test.each([
  ['while it is being checked', async () => {}],
  ['before the PIN page opens', () => waitFor(() => expect(opened).toHaveBeenCalled())],
])('what is approved and saved is the address at the press, however the form is changed %s', async (_when, wait) => {
  // Decides when the fields are overwritten: at once, or after the move to the PIN page.
  await wait();
  for (const field of ['Email aktif anda', 'Konfirmasi Email']) type(field, 'lain@contoh.id');
  await givePin();
  expect(pinPage.approves).toContain(NEW);
  await isTold();
  expect([informationStoreBorrower.email, await requests(E.CHANGE_EMAIL2)]).toEqual([NEW, [{ newEmail: NEW }]]);
});

test('a refusal is told over the PIN, in the phone’s own words', async () => {
  await fault(E.CHANGE_EMAIL2, 'answer', { responseStatus: 'FAILED', responseMessage: 'Email ditolak' });
  await givePin();
  await waitFor(() => expect(shownDialogs()).toMatchObject([{ title: 'Info', message: 'Email ditolak' }]));
  expect(await effects()).toEqual([]);
});

test('an address that was changed although its answer got lost is told as changed', async () => {
  await fault(E.CHANGE_EMAIL2, 'lost');
  await givePin();
  await isTold();
  // Both sides must agree: the server has made the change once, and the phone has followed
  // although it heard no answer.
  expect([informationStoreBorrower.email, await effects()]).toEqual([NEW, ['emailChanged']]);
  // One key exchange for the change, and one for the question whether it was made.
  expect(await requests(E.Mervani)).toHaveLength(2);
});

test.each([
  ['with the PIN again', approve],
  ['from the form', () => press('SELANJUTNYA').then(givePin)],
])('on a line that stays dead for a while the next try, %s, finds it out', async (_way, again) => {
  // The change is made unheard, and the question about it gets no answer either, so the first try
  // has to end in doubt.
  await fault(E.CHANGE_EMAIL2, 'lost');
  await fault(E.USERINFO3, 'drop', undefined, 2);
  await givePin();
  await waitFor(() => expect(shownDialogs()[0]?.message).toContain('Periksa riwayat'));
  await pressDialogButton('OK');
  // The next wait in `givePin` must be met by a new move to the PIN page, not by the first one.
  forgetMoves();
  await again();
  await isTold();
  // A single effect shows that the second try found the change instead of making it twice.
  expect([informationStoreBorrower.email, await effects()]).toEqual([NEW, ['emailChanged']]);
});
