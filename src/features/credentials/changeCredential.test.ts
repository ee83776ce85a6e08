/*
 * Changes a PIN on the test backend, once accepted and once refused, and checks what the borrower
 * is shown, whether `keep` ran and where he is led. Each test signs in anew first. The backend can
 * be told to spoil one endpoint, and lists the requests it got.
 */
import { waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { encryptOld } from '../../core/cryptoHelpers';
import { modalStore } from '../../core/stores/modalStore';
import { Endpoints } from '../../network/endpoints';
import { pressDialogButton, shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { backend, moves } from '../../testApp';
import { changeCredential } from './changeCredential';

beforeEach(async () => {
  await signInToTestBackend('081200000003');
});

/**
 * The new PIN is the same in both tests, so the old one alone decides: 123456 is taken, 000000
 * refused.
 */
const changePin = async (oldPin: string, keep?: () => Promise<void>) =>
  changeCredential(
    'pin',
    { pin: await encryptOld('654321'), oldPin: await encryptOld(oldPin) },
    { keep, wasMade: async () => false },
  );

test('a change that the server made is told as done, whatever becomes of its notice', async () => {
  const notice = { path: Endpoints.PUSH_NOTIF_CHANGE_PIN, kind: 'answer' };
  await backend.control('faults', {
    ...notice,
    value: { responseStatus: 'FAILED', responseMessage: 'Tidak terkirim' },
  });
  const keep = jest.fn(async () => {});
  await changePin('123456', keep);
  expect(keep).toHaveBeenCalledTimes(1);
  expect(shownDialogs()).toMatchObject([{ message: 'PIN Anda berhasil diubah' }]);
  expect(modalStore.confirmationModal).toBe(false);
  // The notice is sent without being awaited, so it may arrive after `changePin` has returned.
  await waitFor(async () =>
    expect(await backend.control(`requests?path=${Endpoints.PUSH_NOTIF_CHANGE_PIN}`)).toHaveLength(1),
  );
  // The way home hangs on this button; before it is pressed no route opens.
  await pressDialogButton('OK');
  expect(moves()).toEqual(['DASHBOARD_BORROWER']);
});

test('a refusal is shown and leaves everything as it was', async () => {
  const keep = jest.fn(async () => {});
  await changePin('000000', keep);
  // A refused PIN is told through the modal, not natively, hence the empty list of dialogs below.
  expect(modalStore.confirmationText).toContain('PIN salah');
  expect(keep).not.toHaveBeenCalled();
  expect(shownDialogs()).toEqual([]);
  expect(await backend.control('effects')).toEqual([]);
});
