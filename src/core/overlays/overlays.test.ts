/*
 * Drives the alerts and native dialogs through their public functions and reads the outcome from
 * `modalStore`, which holds what is shown, and from the simulated native dialog. Alerts share one
 * modal and one waiting list at module level, so each test has to leave both empty for the next.
 */
import { clearDialogs, pressDialogButton, shownDialogs } from '../../platform/nativeDialog.sim';
import { modalStore } from '../stores/modalStore';
import { CustomAlert } from './CustomAlert';
import { CustomDialog } from './CustomDialog';
import { CustomDialogString } from './CustomDialogString';
import { closeConfirmation } from './confirmationQueue';
import { SimpleDialog } from './SimpleDialog';
import { ToggleConfirmation } from './ToggleConfirmation';

const mustBeSeen = { declineAble: false };
const accept = () => closeConfirmation(modalStore.confirmationAction);

afterEach(() => {
  // Each accept may draw the next waiting alert, so one call isn't enough to empty the list.
  while (modalStore.confirmationModal) accept();
  clearDialogs();
  modalStore.customDialog = false;
  modalStore.loadingScreen = false;
});

test('an alert shows any message, and hides the loading screen that would cover it', () => {
  modalStore.loadingScreen = true;
  CustomAlert({ code: 1 });
  expect(modalStore).toMatchObject({ confirmationModal: true, confirmationText: '{"code":1}', loadingScreen: false });
});

test('an alert that must be seen waits for its turn and is never replaced', () => {
  const signOut = jest.fn();
  ToggleConfirmation('Keluar?', jest.fn(), jest.fn());
  // The question already fills the modal, so this alert goes to the waiting list and is drawn when
  // the question closes.
  CustomAlert('Login di perangkat lain', signOut, mustBeSeen);
  expect(modalStore.confirmationText).toBe('Keluar?');
  accept();
  expect(modalStore.confirmationText).toBe('Login di perangkat lain');
  // Even an ordinary alert waits here, since the one shown may not be replaced.
  CustomAlert('Koneksi bermasalah');
  expect(modalStore.confirmationText).toBe('Login di perangkat lain');
  accept();
  expect(signOut).toHaveBeenCalledTimes(1);
  expect(modalStore.confirmationText).toBe('Koneksi bermasalah');
});

test('an ordinary alert gives way to the next, and is dropped behind a native dialog', async () => {
  const [first, second, signOut] = [jest.fn(), jest.fn(), jest.fn()];
  CustomAlert('satu', first);
  CustomAlert('dua', second);
  accept();
  expect([first, second].map(action => action.mock.calls.length)).toEqual([0, 1]);

  CustomDialog('INFO', 'offline', jest.fn(), jest.fn());
  // `askNatively` sets `customDialog` before its first `await`, so this second call finds it set
  // and opens nothing, though the first is still unanswered.
  CustomDialog('INFO', 'again', jest.fn(), jest.fn());
  CustomAlert('lost');
  CustomAlert('kept', signOut, mustBeSeen);
  expect(shownDialogs()).toHaveLength(1);
  expect(modalStore.confirmationModal).toBe(false);
  // The press clears `customDialog` before it asks for the next confirmation; in the other order
  // "kept" would go on waiting.
  await pressDialogButton('Cancel');
  expect(modalStore).toMatchObject({ confirmationModal: true, confirmationText: 'kept' });
});

test('a simple dialog ends the loading screen under it, after its action', async () => {
  modalStore.loadingScreen = true;
  // The flag is checked inside the action, because after the press it is already false and the
  // order couldn't be told.
  const onOk = jest.fn(() => expect(modalStore.loadingScreen).toBe(true));
  void SimpleDialog('Notice', 'text', onOk);
  await pressDialogButton('OK');
  expect(onOk).toHaveBeenCalled();
  expect(modalStore.loadingScreen).toBe(false);
});

// The numbers are the calls of `again` and `later`. The cancel button stands first in the list, so
// "Nanti" has index 0 and "Ulangi" index 1.
test.each([
  ['Ulangi', [1, 0]],
  ['Nanti', [0, 1]],
])('a dialog with labels of its own runs the action of "%s"', async (label, runs) => {
  const [again, later] = [jest.fn(), jest.fn()];
  void CustomDialogString('Informasi', 'Koneksi terputus.', 'Ulangi', again, 'Nanti', later);
  await pressDialogButton(label);
  expect([again, later].map(action => action.mock.calls.length)).toEqual(runs);
});
