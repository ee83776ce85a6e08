/*
 * Plays whole scenes on the root overlays: the core functions open things, and the checks look for
 * roles and texts as a user would meet them. The stores are shared by all tests in this file, so
 * each test begins with modalStore reset, the phone online and a fresh tree. Calls that change a
 * store from outside a press are wrapped in act, so that the observers have redrawn before the
 * next look.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AccessibilityInfo, Pressable, Text } from 'react-native';
import { resetStore } from '../../core/createStore';
import { ask, askNatively, tell } from '../../core/dialogs';
import { dismissOverlays } from '../../core/overlays/dismissOverlays';
import { toggleIconAlert } from '../../core/overlays/toggleIconAlert';
import { toggleImage } from '../../core/overlays/toggleImage';
import { whileLoading } from '../../core/overlays/whileLoading';
import { loginStore } from '../../core/stores/loginStore';
import { modalStore } from '../../core/stores/modalStore';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { locked, pinAccepted } from '../../core/stores/statusUserStore';
import { pressDialogButton } from '../../platform/dialogs/nativeDialog.sim';
import { pressHardwareBack } from '../../platform/keys/hardwareBack.sim';
import * as settling from '../parts/useSettled';
import { RootOverlays } from './RootOverlays';

/**
 * The area outside a card is looked up with hidden elements included, since queries may otherwise
 * pass over it.
 */
const tapOutside = () => fireEvent.press(screen.getByTestId('outside', { includeHiddenElements: true }));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => {
  resetStore(modalStore);
  netInfoStore.isOnline = true;
  // The button stands for a page of the app, to show whether what lies below can still be reached.
  render(
    <RootOverlays>
      <Pressable role="button">
        <Text>Ajukan</Text>
      </Pressable>
    </RootOverlays>,
  );
});

// Messages form a queue: the second is not seen until the first is answered, and a third does not
// push the second away.
test('an alert that signs out waits for its turn and closes by its button only', () => {
  const signOut = jest.fn();
  act(() => tell('Data tersimpan'));
  act(() => tell('Akun dipakai di perangkat lain', signOut, { mustBeSeen: true }));
  screen.getByText('Data tersimpan');
  // The page's button cannot be found by its role while a message covers it.
  expect(screen.queryByRole('button', { name: 'Ajukan' })).toBeNull();

  press('Ok');
  screen.getByText('Akun dipakai di perangkat lain');
  // Three things that must leave this message standing: a tap outside, the back key and a newer
  // message.
  tapOutside();
  act(() => void pressHardwareBack());
  act(() => tell('Server sibuk'));
  screen.getByText('Akun dipakai di perangkat lain');
  expect(signOut).not.toHaveBeenCalled();

  press('Ok');
  // One call after the press, and the message that had waited meanwhile now shows.
  expect(signOut).toHaveBeenCalledTimes(1);
  screen.getByText('Server sibuk');
});

test('who hears the screen begins at the first words of a message', () => {
  // The real call is replaced so that the test can see which text is given the focus.
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();
  // Texts of the test kit are none that could take the focus.
  const createNodeMock = ({ props }: ReactElement) => props;
  render(<RootOverlays>{null}</RootOverlays>, { createNodeMock });
  act(() => tell('Data tersimpan\n\nLihat di Riwayat.'));
  // The blank line splits the message into two texts, and the focus goes to the first.
  expect(lead).toHaveBeenLastCalledWith(expect.objectContaining({ children: 'Data tersimpan' }), 'focus');
});

test('the second tap on a message does not answer the one that takes its place', () => {
  jest.useFakeTimers();
  // Elsewhere in these tests the hook is mocked; this test is about the waiting itself, so it
  // takes the real one.
  jest.mocked(settling.useSettled).mockImplementation(jest.requireActual('../parts/useSettled').useSettled);
  const signOut = jest.fn();
  act(() => tell('Data tersimpan'));
  act(() => tell('Akun dipakai di perangkat lain', signOut, { mustBeSeen: true }));
  // Times add up from press to press, not from the start of the test.
  const pressAfter = (time: number) => {
    act(() => jest.advanceTimersByTime(time));
    press('Ok');
  };
  pressAfter(500);
  // The second message has stood for 400 ms here, so the press is ignored.
  pressAfter(400);
  screen.getByText('Akun dipakai di perangkat lain');
  expect(signOut).not.toHaveBeenCalled();
  // Now it has stood for 400 + 100 = 500 ms and the press counts.
  pressAfter(100);
  expect(signOut).toHaveBeenCalledTimes(1);
  // Clock and mock outlive the test, so both are put back for those that follow.
  jest.useRealTimers();
  jest.mocked(settling.useSettled).mockReturnValue(true);
});

test.each([
  ['a message', () => tell('Data tersimpan')],
  ['a picture', () => toggleImage(true, 1)],
])('the second tap on %s presses nothing below; the lock that takes it away hears the first digit', (_what, open) => {
  loginStore.telephone = '081200000003';
  act(pinAccepted);
  act(open);
  // An ordinary dismissal leaves the app ignoring taps, which catches the second half of a double
  // tap.
  act(dismissOverlays);
  expect(modalStore.ignoresTaps).toBe(true);
  // Cleared by hand, so that the second half of the test starts from the same state as the first.
  modalStore.ignoresTaps = false;
  act(open);
  // Locking and dismissing happen in one step, with the lock first. This time taps must count at
  // once, or the first digit of the PIN would be lost.
  act(() => {
    locked();
    dismissOverlays();
  });
  expect(modalStore.ignoresTaps).toBe(false);
});

test('a tap outside an ordinary question answers neither way, and the back key leaves it open', () => {
  const answered = jest.fn();
  // The same mock stands for yes and no, so one check at the end covers both.
  act(() => ask('Ganti akun?', answered, answered));
  act(() => void pressHardwareBack());
  screen.getByRole('button', { name: 'Ya' });
  screen.getByRole('button', { name: 'Tidak' });
  tapOutside();
  expect(screen.queryByText('Ganti akun?')).toBeNull();
  expect(answered).not.toHaveBeenCalled();
});

test('the loading screen lies over the whole app and a tap on it does nothing; an alert comes before it', async () => {
  // Takes the promise's resolve function below, which lets the test decide when the loading ends.
  let end = () => {};
  // Not awaited: the promise stays open until end is called, and waiting here would hang the test.
  act(() => void whileLoading(new Promise<void>(resolve => (end = resolve))));
  const [veil] = screen.getAllByTestId('outside', { includeHiddenElements: true });
  expect(veil).toHaveStyle({ position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 });
  // The progress bar found right after this shows that the tap closed nothing.
  tapOutside();
  screen.getByRole('progressbar', { name: 'Memuat' });
  act(() => tell('Server sibuk'));
  expect(screen.queryByRole('progressbar')).toBeNull();
  // The work is still under way, so the loading screen returns once the alert is answered.
  press('Ok');
  screen.getByRole('progressbar');
  // Nobody is told to wait while the app waits for him.
  act(() => void askNatively('Foto KTP', 'Terlalu gelap'));
  expect(screen.queryByRole('progressbar')).toBeNull();
  await act(() => pressDialogButton('OK'));
  screen.getByRole('progressbar');
  // Cleared by hand, so that the last check speaks of the end of loading and not of the dialogs
  // closed before.
  modalStore.ignoresTaps = false;
  // The async act lets what follows on the promise run before the next look.
  await act(async () => end());
  expect(screen.queryByRole('progressbar')).toBeNull();
  // The page answers at once.
  expect(modalStore.ignoresTaps).toBe(false);
});

test('one press of the back key closes the picture and the icon alert', async () => {
  // Both are opened together; the async act also gives promises begun by opening, such as the
  // lookup of the picture's size, a chance to settle.
  await act(async () => {
    toggleImage(true, { uri: 'https://example.com/ktp.jpg' });
    toggleIconAlert(true, null, 'Berhasil', 'Limit Anda naik', 'Mengerti');
  });
  screen.getByRole('button', { name: 'Mengerti' });
  act(() => void pressHardwareBack());
  // Either overlay hands the back key to closePopUps, so a single press lowers both flags.
  expect(modalStore).toMatchObject({ imagePopUp: false, alertV2PopUp: false });
  expect(screen.queryByText('Berhasil')).toBeNull();
});

test('a bar tells that the phone is offline', () => {
  // Each test starts online, so the bar has to be absent before the store changes.
  expect(screen.queryByText('Anda tidak terhubung internet')).toBeNull();
  act(() => {
    netInfoStore.isOnline = false;
  });
  screen.getByText('Anda tidak terhubung internet');
});
