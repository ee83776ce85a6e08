/*
 * Drives the password form against the test backend and compares what the borrower is told with
 * what the phone has kept and what was sent. `beforeEach` signs in and puts the login store into
 * the simulated session file. `change` only fills in and presses, so a test that expects an answer
 * has to wait for the dialog before it looks at the file. `storedPassword` reads that file, not
 * the store, because the next start of the app depends on it.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { decrypt, encryptOld } from '../../core/cryptoHelpers';
import { loginStore } from '../../core/stores/loginStore';
import { modalStore } from '../../core/stores/modalStore';
import { pinAccepted } from '../../core/stores/statusUserStore';
import { startSession } from '../../features/session/startSession';
import { Endpoints } from '../../network/endpoints';
import { comeToForeground, goToBackground } from '../../platform/device/appState.sim';
import { shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { disk } from '../../platform/files/files.sim';
import { backend, requests } from '../../testApp';
import { ChangePassword } from './ChangePassword';

beforeEach(async () => {
  await signInToTestBackend('081200000003');
  // The file must exist beforehand: the test of a refusal expects to find the old password still
  // in it.
  disk.set('accountInfo.json', JSON.stringify(loginStore));
  render(<ChangePassword />);
});

const change = (current: string, next: string) => {
  fireEvent.changeText(screen.getByLabelText('Masukan Kata Sandi Lama'), current);
  fireEvent.changeText(screen.getByLabelText('Masukan Kata Sandi Baru'), next);
  fireEvent.press(screen.getByRole('button', { name: 'SELANJUTNYA' }));
};
/** What the next start of the app would read. */
const storedPassword = () => decrypt(JSON.parse(disk.get('accountInfo.json') ?? '{}').password);

test('the phone follows the new password at once, in the session file too', async () => {
  change('Kelvora123', 'Sawah2026');
  await waitFor(() => expect(shownDialogs()).toMatchObject([{ message: 'Kata sandi Anda berhasil diubah' }]));
  expect(await decrypt(loginStore.password)).toBe('Sawah2026');
  expect(await storedPassword()).toBe('Sawah2026');
});

test('a change that was made but whose answer got lost is told as done, followed, and never sent again', async () => {
  await backend.control('faults', { path: Endpoints.CHANGE_PASSWORDS_ENCRYPT3, kind: 'lost' });
  change('Kelvora123', 'Sawah2026');
  await waitFor(() => expect(shownDialogs()).toMatchObject([{ message: 'Permintaan Anda sudah diproses.' }]));
  expect(await storedPassword()).toBe('Sawah2026');
  // The doubt was settled by another request; a second change would have carried an old password
  // that is no longer right.
  expect(await backend.control(`requests?path=${Endpoints.CHANGE_PASSWORDS_ENCRYPT3}`)).toHaveLength(1);
});

// In the last row the fields are equal as well as empty. The message about the empty field has to
// win, which depends on the order of the form's rules.
test.each([
  ['Kelvora123', 'Kelvora123', 'Password baru tidak boleh sama dengan password lama Anda'],
  ['Kelvora123', '', 'Kata sandi tidak boleh kosong'],
  ['', '', 'Kata sandi tidak boleh kosong'],
])('%j to %j is not sent', async (current, next, message) => {
  change(current, next);
  expect(modalStore.confirmationText).toBe(message);
  // Not even a key exchange has gone out, so the form itself has stopped the press.
  expect(await backend.control(`requests?path=${Endpoints.Mervani}`)).toEqual([]);
});

test('a pasted new password loses the blank at its end; an old one may have been made with it', async () => {
  change('Kelvora123 ', 'Sawah2026 ');
  await waitFor(() => expect(shownDialogs()).not.toEqual([]));
  const [sent] = await requests(Endpoints.CHANGE_PASSWORDS_ENCRYPT3);
  // Encrypted texts can be compared here because `encryptOld` gives the same result for the same
  // input. The old password keeps its blank, the new one has lost it.
  expect(sent).toMatchObject({
    currentPassword: await encryptOld('Kelvora123 '),
    newPassword: await encryptOld('Sawah2026'),
  });
});

test('a refusal is shown and changes nothing here', async () => {
  change('salah', 'Sawah2026');
  await waitFor(() => expect(shownDialogs()).toMatchObject([{ title: '', message: 'Kata sandi lama salah.' }]));
  expect(await storedPassword()).toBe('Kelvora123');
});

test('a refusal that comes while he is away for longer than his session is told past the PIN lock', async () => {
  startSession();
  const path = Endpoints.CHANGE_PASSWORDS_ENCRYPT3;
  // The answer is held back for 300 ms, long enough to send the app to the background first.
  await backend.control('faults', { path, kind: 'delay', value: 300 });
  change('salah', 'Sawah2026');
  // The request must have reached the server before he leaves; otherwise the test would not be
  // about an answer that comes while he is away.
  await waitFor(async () => expect(await backend.control(`requests?path=${path}`)).toHaveLength(1));
  goToBackground();
  // Longer than the delay of 300 ms, so the refusal has arrived when the first wait ends.
  const wait = () => act(() => new Promise(resolve => setTimeout(resolve, 500)));
  await wait();
  // A session of 1 ms that began at time 1 is over whenever the app returns, so the PIN lock comes
  // up without a long wait.
  Object.assign(loginStore, { sessionTimeInMilliseconds: 1, lastLoginDate: 1 });
  act(comeToForeground);
  await wait();
  // The refusal is there but held back: a dialog must not show over the lock. It appears once the
  // PIN is accepted.
  expect(shownDialogs()).toEqual([]);
  act(pinAccepted);
  await waitFor(() => expect(shownDialogs()).toMatchObject([{ message: 'Kata sandi lama salah.' }]));
});
