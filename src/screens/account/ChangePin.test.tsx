/*
 * Drives the PIN form against the test backend: what it refuses by itself, what the server
 * changes, and what is told when the line fails. `change` draws a form, fills in its three fields
 * and presses once. `pressAgain` closes the dialog about an unknown outcome and presses the same
 * form, which still holds the PINs. Faults have to be set before the press they are meant for.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { modalStore } from '../../core/stores/modalStore';
import { Endpoints } from '../../network/endpoints';
import { pressDialogButton, shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { backend } from '../../testApp';
import { ChangePin } from './ChangePin';

beforeEach(async () => {
  await signInToTestBackend('081200000003');
});

const change = (...pins: [old: string, pin: string, again: string]) => {
  // The store outlives a test, so a dialog left open by the one before would still count as shown.
  modalStore.confirmationModal = false;
  render(<ChangePin />);
  for (const [index, label] of ['PIN Lama', 'PIN Baru', 'Konfirmasi PIN Baru'].entries()) {
    fireEvent.changeText(screen.getByLabelText(label), pins[index]);
  }
  fireEvent.press(screen.getByRole('button', { name: 'SELANJUTNYA' }));
};

// In the first row the new PIN equals its repetition, both being empty, so only the rule for a
// missing PIN can refuse it.
test.each([
  ['', '', '', 'PIN Baru tidak boleh kosong'],
  ['123456', '246810', '', 'PIN baru dan konfirmasi PIN baru tidak sama!'],
  ['123456', '246810', '246811', 'PIN baru dan konfirmasi PIN baru tidak sama!'],
])('%s to %s, confirmed as %s, is refused at its field', (old, pin, again, message) => {
  change(old, pin, again);
  screen.getByText(message);
  expect(modalStore.loadingScreen).toBe(false);
});

// The new PIN is repeated correctly in each row, so the form's rules pass and the length check in
// `submit` has to stop it.
test.each([
  ['', '246810'],
  ['12345', '246810'],
  ['123456', '24681'],
])('%s to %s is too short to be sent', (old, pin) => {
  change(old, pin, pin);
  expect(modalStore.confirmationText).toBe('PIN harus 6 angka');
  expect(modalStore.loadingScreen).toBe(false);
});

test('a whole PIN takes the place of the old one, which no further tap sends', async () => {
  change('123456', '246810', '246810');
  await waitFor(async () =>
    expect(await backend.control('effects')).toEqual([{ kind: 'pinChanged', telephone: '081200000003' }]),
  );
  // With the old PIN gone, a further tap ends at the length check instead of sending the change
  // again.
  await waitFor(() => expect(screen.getByLabelText('PIN Lama')).toHaveDisplayValue(''));
});

const LOST = { path: Endpoints.CHANGE_PIN_ENCRYPT3, kind: 'lost' };
const sentChanges = () => backend.control(`requests?path=${LOST.path}`);

test('a PIN that was changed although its answer got lost is told as changed', async () => {
  await backend.control('faults', LOST);
  change('123456', '246810', '246810');
  await waitFor(() => expect(shownDialogs()).toMatchObject([{ message: 'Permintaan Anda sudah diproses.' }]));
  // The new PIN was put to the server to learn the outcome; the change itself was sent once.
  expect(await sentChanges()).toHaveLength(1);
});

const pressAgain = async () => {
  // The dialog must be there first: it shows that the earlier press has ended without a known
  // outcome.
  await waitFor(() => expect(shownDialogs()[0]?.message).toContain('Periksa riwayat'));
  await pressDialogButton('OK');
  fireEvent.press(screen.getByRole('button', { name: 'SELANJUTNYA' }));
};

test('on a line that stays dead for a while the next press finds it out', async () => {
  await backend.control('faults', LOST);
  // The question whether the new PIN is valid is dropped too, so the first press cannot settle the
  // matter and the second has to.
  await backend.control('faults', { path: Endpoints.VALIDATION_PIN, kind: 'drop' });
  change('123456', '246810', '246810');
  await pressAgain();
  await waitFor(() => expect(shownDialogs()).toMatchObject([{ message: 'Permintaan Anda sudah diproses.' }]));
});

test('however often a change never arrives, it blocks no PIN, and is made in the end', async () => {
  await backend.control('faults', { ...LOST, kind: 'drop', times: 4 });
  change('123456', '246810', '246810');
  // Five presses meet four drops: the one in `change` and four here. The last gets through, and
  // its message is that of an ordinary change, not of one found already made.
  for (let tries = 0; tries < 4; tries++) await pressAgain();
  await waitFor(() => expect(shownDialogs()).toMatchObject([{ message: 'PIN Anda berhasil diubah' }]));
});
