import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { gates, setGates } from '../../core/navigation/gates';
import { NavigationService } from '../../core/navigation/navigationService';
import { whileLoading } from '../../core/overlays/whileLoading';
import { modalStore } from '../../core/stores/modalStore';
import { deviceBound, locked, pinAccepted } from '../../core/stores/statusUserStore';
import { isHeldHere } from '../../features/session/singleLogin';
import { Endpoints } from '../../network/endpoints';
import { answer, fault, requests } from '../../testApp';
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

test('names whose PIN it wants, which leaves the field once it has been judged, whatever follows', async () => {
  render(<ValidationPin data="task" action={done} />);
  screen.getByText('PIN 0812…003');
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

const usual = { ...gates };
afterEach(() => setGates(usual));

test('where another phone has taken the account, that is the reason, and no PIN is sent', async () => {
  setGates({ isHeldHere });
  deviceBound(true);
  const responseMessage = 'Anda sudah login di perangkat lain';
  await answer(Endpoints.SINGLE_LOGIN_CHECKING, { responseStatus: 'FORCE_SIGN_IN', responseMessage });
  render(<ValidationPin data="task" action={done} />);
  await enter('123456');
  expect(modalStore.confirmationText).toBe(responseMessage);
  expect(await requests(Endpoints.VALIDATION_PIN)).toEqual([]);
});

const pause = (time: number) => act(() => new Promise(resolve => setTimeout(resolve, time)));

test.each([
  ['behind the lock', 300, 0],
  ['past the lock, behind which its page has gone,', 0, 300],
])('a PIN that is judged %s approves nothing', async (_when, atLock, afterwards) => {
  const onTop = jest.spyOn(NavigationService, 'getScenewithIndex').mockReturnValue({ key: 'pin', name: '' });
  await fault(Endpoints.VALIDATION_PIN, 'delay', 200);
  render(<ValidationPin data="task" action={done} />);
  fireEvent.changeText(screen.getByLabelText('PIN'), '123456');
  act(locked);
  await pause(atLock);
  onTop.mockReturnValue({ key: 'form', name: '' });
  act(pinAccepted);
  await pause(afterwards);
  await waitFor(() => expect(screen.getByLabelText('PIN').props.value).toBe(''));
  expect(done).not.toHaveBeenCalled();
  onTop.mockRestore();
});

test('the page goes behind the lock; with an order on its way it stays until that has ended', async () => {
  const remove = jest.spyOn(NavigationService, 'remove').mockImplementation(() => {});
  let end = () => {};
  const order = () => new Promise<void>(resolve => (end = resolve));
  const open = () =>
    render(
      <NavigationRouteContext value={{ key: 'pin', name: 'ValidationPin' }}>
        <ValidationPin action={order} />
      </NavigationRouteContext>,
    );
  open();
  act(locked);
  await pause(0);
  expect(remove).toHaveBeenCalledWith('pin');

  remove.mockClear();
  act(pinAccepted);
  screen.unmount();
  open();
  await enter('123456');
  act(locked);
  await pause(0);
  expect(remove).not.toHaveBeenCalled();
  act(pinAccepted);
  end();
  await pause(0);
  expect(remove).toHaveBeenCalledWith('pin');
});
