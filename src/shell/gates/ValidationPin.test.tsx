import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { whileLoading } from '../../core/overlays/whileLoading';
import { modalStore } from '../../core/stores/modalStore';
import { locked, pinAccepted } from '../../core/stores/statusUserStore';
import { Endpoints } from '../../network/endpoints';
import { fault } from '../../testApp';
import { ValidationPin } from './ValidationPin';

beforeEach(async () => {
  done.mockClear();
  await signInToTestBackend('081200000003');
});

const done = jest.fn(() => void whileLoading(new Promise(() => {})));

async function enter(pin: string) {
  fireEvent.changeText(screen.getByLabelText('PIN'), pin);
  expect(modalStore.loadingScreen).toBe(true);
  await waitFor(() => expect(screen.getByLabelText('PIN').props.value).toBe(''));
}

test('a PIN leaves the field once it has been judged, whatever follows', async () => {
  render(<ValidationPin data="task" action={done} />);
  await enter('999999');
  expect(modalStore.confirmationText).toBe('PIN salah. Kesempatan tersisa 2.');
  expect(done).not.toHaveBeenCalled();

  act(() => {
    modalStore.confirmationModal = false;
  });
  await enter('123456');
  expect(done).toHaveBeenCalledWith('task', '123456');
  expect(modalStore.loadingScreen).toBe(true);
});

test('a PIN that is judged behind the lock approves nothing', async () => {
  await fault(Endpoints.VALIDATION_PIN, 'delay', 200);
  render(<ValidationPin data="task" action={done} />);
  fireEvent.changeText(screen.getByLabelText('PIN'), '123456');
  act(locked);
  await act(() => new Promise(resolve => setTimeout(resolve, 300)));
  act(pinAccepted);
  await waitFor(() => expect(screen.getByLabelText('PIN').props.value).toBe(''));
  expect(done).not.toHaveBeenCalled();
});
