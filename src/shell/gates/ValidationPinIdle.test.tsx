import { act, render, screen, waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { closeConfirmation } from '../../core/dialogs';
import { keep, read } from '../../core/storage';
import { loginStore } from '../../core/stores/loginStore';
import { modalStore } from '../../core/stores/modalStore';
import { locked } from '../../core/stores/statusUserStore';
import { addNetInfoListener, removeNetInfoListener } from '../../network/connectivity';
import { connectivity, setConnection } from '../../platform/connection/connectivity.sim';
import { moves, press } from '../../testApp';
import { ValidationPinIdle } from './ValidationPinIdle';

const ONLINE = { connected: true, type: 'wifi' };
const OFFLINE = { connected: false, type: 'none' };

beforeEach(async () => {
  await signInToTestBackend('081200000003');
  locked();
  setConnection(ONLINE);
  addNetInfoListener();
  render(<ValidationPinIdle />);
});
afterEach(removeNetInfoListener);

test('says whose PIN it wants, also when somebody else has signed in since', async () => {
  screen.getByText('0812…003');
  act(() => {
    loginStore.telephone = '081200000004';
  });
  screen.getByText('0812…004');
});

test('tells screen readers how many digits are in', async () => {
  for (const digit of '123') await press(digit);
  screen.getByRole('progressbar', { name: 'Angka PIN yang terisi', value: { text: '3' } });
});

describe('"Ganti Akun"', () => {
  /** What the phone says when it is asked, whatever it has told before. */
  const asked = jest.spyOn(connectivity, 'now');
  const isNow = (connection: typeof ONLINE) => asked.mockResolvedValue(connection);
  const says = (text: string) => waitFor(() => expect(modalStore.confirmationText).toContain(text));
  const accept = () => act(async () => closeConfirmation(modalStore.confirmationAction));
  const QUESTION = 'akun lain?';
  const NO_LINE = 'Anda tidak terhubung internet';

  beforeEach(async () => {
    isNow(ONLINE);
    await keep('DATA_PERSONAL', 'a draft');
  });

  async function expectUnchanged() {
    expect([loginStore.telephone, await read('DATA_PERSONAL'), moves()]).toEqual(['081200000003', 'a draft', []]);
  }

  test('without a line says so and changes nothing, also when the phone has yet to tell that it is gone', async () => {
    isNow(OFFLINE);
    await press('Ganti Akun');
    await says(NO_LINE);
    await accept();
    await expectUnchanged();
  });

  test('changes nothing either when the line goes while the question is open', async () => {
    await press('Ganti Akun');
    await says(QUESTION);
    isNow(OFFLINE);
    await accept();
    await says(NO_LINE);
    await expectUnchanged();
  });

  test('with a line that is back, though the phone has yet to tell so, takes the account away', async () => {
    setConnection(OFFLINE);
    isNow(ONLINE);
    await press('Ganti Akun');
    await says(QUESTION);
    await accept();
    await waitFor(() => expect(moves()).toEqual(['USERS_PAGE']));
    expect([loginStore.telephone, await read('DATA_PERSONAL')]).toEqual([null, null]);
  });
});
