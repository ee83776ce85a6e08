/*
 * Runs the PIN page against the test backend and checks what the server received, where the app
 * went and whether it is unlocked. Before each test an account signs in, the status is set to
 * locked and without a PIN, and the page is rendered. The tests then type digits, answer the
 * password question through `givePassword` and read the outcome. Failures are staged as faults on
 * the backend, which have to be in place before the request that should meet them.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { isSignedIn } from '../../core/isSignedIn';
import { modalStore } from '../../core/stores/modalStore';
import { isUnlocked, locked, pinMissing } from '../../core/stores/statusUserStore';
import { Endpoints } from '../../network/endpoints';
import { device } from '../../platform/device/device';
import { backend, moves } from '../../testApp';
import { CreatePin } from './CreatePin';

// The sign-in comes before `render`, so that the page finds an account to name. Starting from the
// locked state gives `isUnlocked()` its meaning later: a true value must come from the page's own
// work.
beforeEach(async () => {
  await signInToTestBackend('081200000002', await device.id());
  locked();
  pinMissing();
  render(<CreatePin />);
});

const typePin = (pin: string) => fireEvent.changeText(screen.getByLabelText('PIN'), pin);
/**
 * Hidden elements are included so that the digits can still be read while the password question
 * lies above them.
 */
const pinValue = () => screen.getByLabelText('PIN', { includeHiddenElements: true }).props.value;
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const askedForPassword = () => screen.queryByLabelText('Kata Sandi') !== null;
const sent = (path: string) => backend.control(`requests?path=${path}`);

/**
 * Answers the password question and returns when the work behind it has ended, whatever its
 * result.
 */
async function givePassword(password: string) {
  // A failed try may leave the question open, so it is opened here just when it isn't there yet.
  if (!askedForPassword()) press('Buat PIN');
  fireEvent.changeText(screen.getByLabelText('Kata Sandi'), password);
  press('SELANJUTNYA');
  // Waiting for true first matters: the flag is false before the work starts, so the second wait
  // alone would pass at once.
  await waitFor(() => expect(modalStore.loadingScreen).toBe(true));
  await waitFor(() => expect(modalStore.loadingScreen).toBe(false));
}

test('makes the PIN of the account that it names, which opens the app', async () => {
  // The number is shown shortened: 081200000002 keeps its first four and last three digits.
  screen.getByText('0812…002');
  // Five digits are one short, so the press must not open the password question; the sixth makes
  // it possible.
  typePin('12345');
  press('Buat PIN');
  expect(askedForPassword()).toBe(false);
  typePin('123456');
  await givePassword('Kelvora123');
  expect(await backend.control('effects')).toEqual([{ kind: 'pinCreated', telephone: '081200000002' }]);
  expect(isUnlocked()).toBe(true);
  expect(moves()).toEqual(['NOTIFICATION_SUCCESS']);
});

test('a PIN that was made although its answer got lost opens the app too', async () => {
  // The server makes the PIN here, but its answer never arrives.
  await backend.control('faults', { path: Endpoints.CREATE_PIN, kind: 'lost' });
  typePin('123456');
  await givePassword('Kelvora123');
  expect(isUnlocked()).toBe(true);
  expect(moves()).toEqual(['NOTIFICATION_SUCCESS']);
  // The page must find out that the PIN exists without sending the creation a second time.
  expect(await sent(Endpoints.CREATE_PIN)).toHaveLength(1);
});

test('whose PIN was made on a line that stayed dead for a while is asked for it with the next try', async () => {
  // The page's own question comes first.
  await waitFor(async () => expect(await sent(Endpoints.IS_HAVE_PIN)).toHaveLength(2));
  // Set after the two earlier questions have gone out, as these would otherwise use up the drops
  // meant for the ones that follow the creation.
  await backend.control('faults', { path: Endpoints.CREATE_PIN, kind: 'lost' });
  await backend.control('faults', { path: Endpoints.IS_HAVE_PIN, kind: 'drop', times: 2 });
  typePin('123456');
  await givePassword('Kelvora123');
  // With the creation's answer lost and the questions after it dropped, the first try can't tell
  // that there is a PIN, so the app stays locked.
  expect(isUnlocked()).toBe(false);
  await givePassword('Kelvora123');
  await waitFor(() => expect(moves()).toEqual(['IDLE_PIN']));
});

test('whoever a busy server has sent here by mistake is asked for his PIN instead', async () => {
  // The page from `beforeEach` belongs to the other account and would go on working beside the new
  // one.
  screen.unmount();
  await signInToTestBackend('081200000003', await device.id());
  locked();
  pinMissing();
  const value = { responseStatus: 'FAILED', responseMessage: 'Server sibuk' };
  // Staged after the sign-in and before `render`, so that it is the page's question that gets the
  // busy answer.
  await backend.control('faults', { path: Endpoints.IS_HAVE_PIN, kind: 'answer', value });
  render(<CreatePin />);
  await waitFor(() => expect(moves()).toEqual(['IDLE_PIN']));
});

test('a refusal without a word gets a plain sentence', async () => {
  await backend.control('faults', {
    path: Endpoints.CREATE_PIN,
    kind: 'answer',
    value: { responseStatus: 'FAILED', responseMessage: '' },
  });
  typePin('123456');
  await givePassword('Kelvora123');
  expect(modalStore.confirmationText).toContain('belum dapat diproses');
});

test('a wrong password leaves its field, so that no further tap sends it again; why and the digits stay', async () => {
  typePin('123456');
  await givePassword('salah');
  // Had the field kept the wrong password, these taps would send it again; the single request
  // counted below shows that they don't.
  for (let taps = 0; taps < 3; taps++) {
    screen.getByText('Kata sandi salah.');
    press('SELANJUTNYA');
  }
  screen.getByText('Kata sandi salah.');
  // One letter typed and erased again removes the server's refusal, so the next press brings the
  // message for an empty field instead.
  for (const text of ['S', '']) fireEvent.changeText(screen.getByLabelText('Kata Sandi'), text);
  expect(screen.queryByText('Kata sandi salah.')).toBeNull();
  press('SELANJUTNYA');
  screen.getByText('Kata sandi tidak boleh kosong');
  expect(await sent(Endpoints.VALIDATION_PASSWORD_IS_MATCH)).toHaveLength(1);
  expect(pinValue()).toBe('123456');
  expect(await sent(Endpoints.CREATE_PIN)).toEqual([]);
});

test('a refused PIN closes the password question, says why and can never be sent empty', async () => {
  typePin('123456');
  const value = { responseStatus: 'FAILED', responseMessage: 'PIN terlalu mudah' };
  await backend.control('faults', { path: Endpoints.CREATE_PIN, kind: 'answer', value });
  await givePassword('Kelvora123');
  expect(modalStore.confirmationText).toBe('PIN terlalu mudah');
  expect(askedForPassword()).toBe(false);
  expect(pinValue()).toBe('');
  // The refusal has emptied the boxes, so this press must not lead to the password question again.
  press('Buat PIN');
  expect(askedForPassword()).toBe(false);
  expect(isUnlocked()).toBe(false);
});

test.each(['INACTIVE', 'BLOCK_ACCOUNT_LOGON'])('%s ends in a full sign-out', async responseStatus => {
  typePin('123456');
  const value = { responseStatus, responseMessage: 'Akun Anda diblokir' };
  await backend.control('faults', { path: Endpoints.VALIDATION_PASSWORD_IS_MATCH, kind: 'answer', value });
  await givePassword('Kelvora123');
  screen.getByText('Akun Anda diblokir');
  // The press starts a sign-out that goes on after the tap, hence the asynchronous `act`.
  await act(async () => press('Ok'));
  await waitFor(() => expect(moves()).toEqual(['USERS_PAGE']));
  expect(isSignedIn()).toBe(false);
});

test('who gives up goes back to the login, signed out', () => {
  press('Kembali');
  expect(moves()).toEqual(['SIGN_IN']);
  expect(isSignedIn()).toBe(false);
});
