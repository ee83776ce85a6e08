import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { whileLoading } from '../../core/overlays/whileLoading';
import { modalStore } from '../../core/stores/modalStore';
import { ValidationPin } from './ValidationPin';
import '../../testApp';

beforeEach(async () => {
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
