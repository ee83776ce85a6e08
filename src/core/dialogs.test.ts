/*
 * Plays the shared dialog, the loading screen and a simulated native dialog against each other.
 * The tests read `modalStore`, which they all share, and answer through `accept` or
 * `pressDialogButton`, since an answer is what brings up the next waiting message.
 */
import { clearDialogs, pressDialogButton, shownDialogs } from '../platform/dialogs/nativeDialog.sim';
import { ask, askNatively, closeConfirmation, tell, tellNatively } from './dialogs';
import { CustomDialogString } from './kept/namedDialogs';
import { toggleImage } from './overlays/toggleImage';
import { whileLoading, whilePhoneWorks } from './overlays/whileLoading';
import { forgetInMemory } from './personalData';
import { modalStore } from './stores/modalStore';

const mustBeSeen = { mustBeSeen: true };
/**
 * Passes on the shown action just as the accepting button does; without it the dialog would close
 * and run nothing.
 */
const accept = () => closeConfirmation(modalStore.confirmationAction);

afterEach(() => {
  // Closing one dialog can draw the next from the queue, so a single call might leave some for the
  // following test. `customDialog` is lowered by hand below because `askNatively` lowers it only
  // on an answer.
  while (modalStore.confirmationModal) accept();
  clearDialogs();
  modalStore.customDialog = false;
});

test('an alert shows any message', () => {
  tell({ code: 1 });
  expect(modalStore).toMatchObject({ confirmationModal: true, confirmationText: '{"code":1}' });
});

test('the loading screen stays until the last of several works has ended', async () => {
  const ends: (() => void)[] = [];
  const work = () => whileLoading(new Promise<void>(resolve => ends.push(resolve)));
  const works = [work(), work()];
  // The expectation is attached at once, so that the rejection has a handler before anything is
  // awaited. A failed work must also count as ended.
  const failing = expect(whileLoading(Promise.reject(new Error('disk')))).rejects.toThrow('disk');
  // The second work ends before the first: the screen has to count works and not go by the latest
  // one.
  ends[1]?.();
  await Promise.all([works[1], failing]);
  expect(modalStore.loadingScreen).toBe(true);
  ends[0]?.();
  await works[0];
  expect(modalStore.loadingScreen).toBe(false);
});

test('the loading screen says what is waited for, and does not blame the line for what the phone does', async () => {
  const ends: (() => void)[] = [];
  const work = () => new Promise<void>(resolve => ends.push(resolve));
  const saving = whileLoading(work(), 'loading_save');
  const reading = whilePhoneWorks(work(), 'loading_card');
  // The latest work decides the text; once it ends, the one still running gets its own text back.
  expect(modalStore).toMatchObject({ loadingText: 'loading_card', loadsFromServer: false });
  ends[1]?.();
  await reading;
  expect(modalStore).toMatchObject({ loadingText: 'loading_save', loadsFromServer: true });
  ends[0]?.();
  await saving;
  expect(modalStore.loadingText).toBeNull();
});

test('an alert that must be seen waits for its turn and is never replaced', () => {
  const signOut = jest.fn();
  ask('Keluar?', jest.fn(), jest.fn());
  // The open question makes this one wait, although an ordinary alert would have replaced it.
  tell('Login di perangkat lain', signOut, mustBeSeen);
  expect(modalStore.confirmationText).toBe('Keluar?');
  accept();
  expect(modalStore.confirmationText).toBe('Login di perangkat lain');
  // This time the ordinary alert queues, because the shown one can't be declined.
  tell('Koneksi bermasalah');
  expect(modalStore.confirmationText).toBe('Login di perangkat lain');
  accept();
  expect(signOut).toHaveBeenCalledTimes(1);
  expect(modalStore.confirmationText).toBe('Koneksi bermasalah');
});

test('an ordinary alert gives way to the next, and is dropped behind a native dialog', async () => {
  const [first, second, signOut] = [jest.fn(), jest.fn(), jest.fn()];
  tell('satu', first);
  tell('dua', second);
  accept();
  // "dua" overwrote "satu" together with its action, so one press gives the counts 0 and 1.
  expect([first, second].map(action => action.mock.calls.length)).toEqual([0, 1]);

  askNatively('INFO', 'offline', jest.fn(), jest.fn());
  // `customDialog` is raised before the first await, so this second question is turned away at
  // once and a single native dialog shows.
  askNatively('INFO', 'again', jest.fn(), jest.fn());
  tell('lost');
  tell('kept', signOut, mustBeSeen);
  expect(shownDialogs()).toHaveLength(1);
  expect(modalStore.confirmationModal).toBe(false);
  await pressDialogButton('Batal');
  expect(modalStore).toMatchObject({ confirmationModal: true, confirmationText: 'kept' });
});

test('a simple dialog runs its action', async () => {
  const onOk = jest.fn();
  // Not awaited: the promise settles only after the button is pressed on the next line.
  void tellNatively('Notice', 'text', onOk);
  await pressDialogButton('OK');
  expect(onOk).toHaveBeenCalled();
});

// The numbers are the expected calls of `again` and `later`, in that order.
test.each([
  ['Ulangi', [1, 0]],
  ['Nanti', [0, 1]],
])('a dialog with labels of its own runs the action of "%s"', async (label, runs) => {
  const [again, later] = [jest.fn(), jest.fn()];
  void CustomDialogString('Informasi', 'Koneksi terputus.', 'Ulangi', again, 'Nanti', later);
  await pressDialogButton(label);
  expect([again, later].map(action => action.mock.calls.length)).toEqual(runs);
});

test('a question about an account goes with it', () => {
  toggleImage(true, { uri: 'https://example.com/ktp.jpg' });
  modalStore.bankPopUp = true;
  ask('Bayar Rp 500.000?', jest.fn(), jest.fn());
  // The open question goes because it is an ordinary one; `dropConfirmations` would leave one that
  // must be seen.
  forgetInMemory();
  expect(modalStore).toMatchObject({ confirmationModal: false, bankPopUp: false, imagePopUp: false, imageURI: '' });
});
