/*
 * Checks both forms of the password reset: what reaches the server, what the user is told and
 * where he ends up. Navigation is replaced by spies that write into `moves`, so no real pages are
 * needed. `ask` types an address and presses the button without waiting, which leaves it to each
 * test to wait for the result it expects.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '../../core/navigation/navigationService';
import { modalStore } from '../../core/stores/modalStore';
import { notificationStore } from '../../core/stores/notificationStore';
import { Endpoints } from '../../network/endpoints';
import { pressDialogButton } from '../../platform/dialogs/nativeDialog.sim';
import { backend } from '../../testApp';
import { ForgotPassword, ForgotPasswordNoLogin } from './ForgotPassword';

beforeAll(async () => {
  notificationStore.FCMtoken = 'token-of-this-phone';
});

const moves: string[] = [];
// The spies sit below `RouterDirector`, so they record the scene's name `usersPage` and not the
// route key `USERS_PAGE`. Going back has no name and is noted as `back`.
jest.spyOn(NavigationService, 'reset').mockImplementation(name => void moves.push(name));
jest.spyOn(NavigationService, 'pop').mockImplementation(() => void moves.push('back'));

beforeEach(async () => {
  // Emptied in place, since the spies hold on to this very array.
  moves.length = 0;
});

function ask(email: string) {
  fireEvent.changeText(screen.getByLabelText('Email aktif anda'), email);
  fireEvent.press(screen.getByRole('button', { name: 'SETEL ULANG' }));
}
const sent = (path: string) => backend.control(`requests?path=${path}`);

test('a guest gets the link, whatever capitals he typed, and goes back to the sign-in choice', async () => {
  render(<ForgotPasswordNoLogin />);
  ask('Citra.Maharani@Contoh.id');
  // The dialog appears after the server has answered, so the press is repeated until it succeeds.
  await waitFor(() => pressDialogButton('OK'));
  expect(moves).toEqual(['usersPage']);
  expect(await backend.control('outbox')).toEqual([
    expect.objectContaining({ kind: 'email', to: 'citra.maharani@contoh.id' }),
  ]);
  // The page doesn't wait for this second request, so it may arrive after the move.
  await waitFor(async () =>
    expect(await sent(Endpoints.PUSH_NOTIF_RESET_PASSWORD)).toMatchObject([
      { request: { email: 'citra.maharani@contoh.id' } },
    ]),
  );
});

test('a signed-in borrower is told, and is back where he came from', async () => {
  render(<ForgotPassword />);
  ask('citra.maharani@contoh.id');
  await waitFor(() => expect(moves).toEqual(['back']));
  expect(modalStore.confirmationText).toContain('sudah dikirim');
});

test.each([
  ['', 'Email tidak boleh kosong'],
  ['citra.maharani@contoh', 'Email tidak valid'],
])('%j is not sent', async (email, message) => {
  render(<ForgotPassword />);
  ask(email);
  // A rejected address is reported twice, in a message and below the field; typing one letter
  // takes the latter away.
  expect(modalStore.confirmationText).toBe(message);
  screen.getByText(message);
  fireEvent.changeText(screen.getByLabelText('Email aktif anda'), 'c');
  expect(screen.queryByText(message)).toBeNull();
  expect(await sent(Endpoints.FORGOT_PASSWORD_EMAIL)).toEqual([]);
});
