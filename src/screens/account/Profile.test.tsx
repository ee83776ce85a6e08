/*
 * Checks the profile page against the test backend: when a PIN is asked about, what a borrower
 * without one is offered, and that the message switch survives a new visit. `open` signs in one of
 * the backend's borrowers and renders the page; the cases then look at the recorded moves,
 * requests and push topics.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { loginStore } from '../../core/stores/loginStore';
import { modalStore } from '../../core/stores/modalStore';
import { Endpoints } from '../../network/endpoints';
import { appPlatform } from '../../platform/device/appPlatform';
import { pushService } from '../../platform/push/push.sim';
import { backend, moves } from '../../testApp';
import { Profile } from './Profile';

async function open(telephone: string) {
  await backend.control('reset', {});
  await signInToTestBackend(telephone);
  // Nobody has typed a PIN yet.
  Object.assign(loginStore, { hasPin: null });
  render(<Profile />);
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const pinQuestions = async () => (await backend.control(`requests?path=${Endpoints.IS_HAVE_PIN}`)).length;

test('a known PIN opens the PIN change without another question; the e-mail change always asks', async () => {
  await open('081200000003');
  press('Ubah Email');
  await waitFor(() => expect(moves()).toEqual(['CHANGE_EMAIL']));
  press('Ubah Pin');
  // No `waitFor` here: with the PIN known from the first answer the route opens during the press
  // itself, and the count of questions stays at one.
  expect(moves()).toEqual(['CHANGE_EMAIL', 'CHANGE_PIN']);
  expect(await pinQuestions()).toBe(1);
});

test('a borrower without a PIN is offered one, and told how to get it', async () => {
  await open('081200000002');
  press('Ubah Email');
  await waitFor(() => screen.getByText(/Buat PIN\?/));
  press('Ya');
  await waitFor(() => expect(modalStore.confirmationText).toContain('dikirim ke email Anda'));
  expect(screen.queryByText(/Buat PIN\?/)).toBeNull();
  expect(moves()).toEqual([]);
});

test('the message switch keeps its position and follows the topic of this platform', async () => {
  await open('081200000003');
  const topic = `MESSAGE_${appPlatform().toUpperCase()}`;
  const messages = () => screen.getByRole('switch', { name: 'Notifikasi Pesan' });
  // The switch starts on, so the first press turns it off and the second on again. Only then must
  // the topic be there, and after the third it must be gone.
  fireEvent.press(messages());
  fireEvent.press(messages());
  expect(pushService.topics).toContain(topic);
  fireEvent.press(messages());
  expect(pushService.topics).not.toContain(topic);
  screen.unmount();
  render(<Profile />);
  // A fresh page shows the switch on until storage has been read, hence the wait.
  await waitFor(() => expect(messages()).not.toBeChecked());
});
