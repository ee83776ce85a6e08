/*
 * Photographs against a simulated text recognition and simulated dialogs, and checks where
 * KTPRecognition leads when no card is read. A first miss only shows a message, a second one asks
 * whether to go on with a plain photo. Where "Ya" leads depends on the product in `routeKTPMiss`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { modalStore } from '../../core/stores/modalStore';
import type { ProductCode } from '../../features/products/catalogue';
import { pressDialogButton, shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { line } from '../../platform/reading/textRecognition.sim';
import { forgetMoves, opened, reset } from '../../testApp';
import { KTPRecognition } from './KTPRecognition';

const shoot = () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Ambil foto' })));

/**
 * Leaves the question of the second miss open, for the test to answer.
 */
async function missTwice(routeKTPMiss: ProductCode) {
  render(<KTPRecognition routeKTPMiss={routeKTPMiss} />);
  await act(async () => {});
  await shoot();
  expect(modalStore.confirmationText).toBe('Gagal mendeteksi KTP, mohon ulangi');
  expect(shownDialogs()).toHaveLength(0);
  await shoot();
}

test('after two pictures without a card the plain photo is offered, and the camera stays for another try', async () => {
  await missTwice('PREPAID_RESELLER_FORM');
  await act(() => pressDialogButton('Tidak'));
  expect(opened).not.toHaveBeenCalled();
  // One more miss is enough to bring the question back; the count does not begin again after
  // "Tidak".
  await shoot();
  await act(() => pressDialogButton('Ya'));
  expect(opened).toHaveBeenCalledWith('REGISTRATION_PHOTOS_UPLOAD', undefined);
});

test('a product without a plain photo leads home and says so', async () => {
  // This product has no photo page of its own, so the same "Ya" ends at home.
  await missTwice('OMBREVIX_FORM');
  await act(() => pressDialogButton('Ya'));
  expect(modalStore.confirmationText).toBe('Terjadi kesalahan, mohon ulangi lagi');
  expect(reset).toHaveBeenCalledWith('DASHBOARD_BORROWER', undefined);
});

test('a line that is down is no bad card: who can not wait fills the form in by hand', async () => {
  line.isUp = false;
  // The message and the recorded moves are shared by the tests of this file. Leftovers would spoil
  // the check for an empty message, or let the last check pass on an earlier move.
  modalStore.confirmationText = '';
  forgetMoves();
  render(<KTPRecognition routeKTPMiss="PREPAID_RESELLER_FORM" />);
  await act(async () => {});
  await shoot();
  // The line is still down, so trying again fails too and brings the dialog back without a new
  // picture.
  await act(() => pressDialogButton('Coba lagi'));
  await act(() => pressDialogButton('Isi sendiri'));
  expect(modalStore.confirmationText).toBe('');
  expect(opened).toHaveBeenCalledWith('REGISTRATION_PHOTOS_UPLOAD', undefined);
});
