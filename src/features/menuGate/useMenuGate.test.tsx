import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { testBackend } from '../../../backend/startTestBackend';
import { settings } from '../../core/settings';
import { modalStore } from '../../core/stores/modalStore';
import { verificationStore } from '../../core/stores/verificationStore';
import { addNetInfoListener, removeNetInfoListener } from '../../network/connectivity';
import { Endpoints } from '../../network/endpoints';
import { TransactionIdentities } from '../../network/transactionIdentities';
import { setConnection } from '../../platform/connectivity.sim';
import { outside } from '../../platform/links.sim';
import { useMenuGate } from './useMenuGate';

const backend = testBackend();

const next = jest.fn();
let gate: ReturnType<typeof useMenuGate>;
function Screen() {
  gate = useMenuGate();
  return gate.updateQuestion;
}

beforeEach(async () => {
  await backend.control('reset', {});
  next.mockClear();
  verificationStore.verificationUpdateData = [];
  modalStore.confirmationModal = false;
  outside.opened = [];
  render(<Screen />);
});

const { HOLVIRA, PREPAID_TRANSACTION_BORROWER } = TransactionIdentities;
const serverSays = (responseStatus: string, responseMessage = '') =>
  backend.control('faults', {
    path: Endpoints.STATUS_MENU,
    kind: 'answer',
    value: { responseStatus, responseMessage },
  });
const requests = () => backend.control(`requests?path=${Endpoints.STATUS_MENU}`);

test('runs the next step when the menu may run; two taps ask and go once', async () => {
  await act(() => Promise.all([gate.runMenu(HOLVIRA, next), gate.runMenu(HOLVIRA, next)]));
  expect(next).toHaveBeenCalledTimes(1);
  expect((await requests()).map(({ request }: { request: object }) => request)).toEqual([
    expect.objectContaining({ menuName: 'KASVIRO', userType: 'BORROWER_NEW', deviceType: 'ANDROID' }),
  ]);
  expect(modalStore.loadingScreen).toBe(false);
});

test('asks for an update, and opens the page of the store', async () => {
  await serverSays('FORCE_UPDATE');
  await act(() => gate.runMenu(HOLVIRA, next));
  screen.getByText('Perbarui aplikasi ke terbaru untuk penggunaan lebih lanjut');
  fireEvent.press(screen.getByRole('button', { name: 'Perbaharui' }));
  await waitFor(() => expect(outside.opened).toEqual([settings.storePages.android]));
  expect(screen.queryByText('Perbaharui')).toBeNull();
  expect(next).not.toHaveBeenCalled();
});

test('shows why a menu is refused', async () => {
  await serverSays('FAILED', 'Menu sedang diperbaiki');
  await act(() => gate.runMenu(HOLVIRA, next));
  expect(modalStore.confirmationText).toBe('Menu sedang diperbaiki');
  expect(next).not.toHaveBeenCalled();
});

test('says at once that there is no connection', async () => {
  addNetInfoListener();
  setConnection({ connected: false, type: 'none' });
  await act(() => gate.runMenu(HOLVIRA, next));
  expect(modalStore.confirmationText).toBe('Anda tidak terhubung internet');
  expect(await requests()).toEqual([]);
  setConnection({ connected: true, type: 'wifi' });
  removeNetInfoListener();
});

test('a known answer serves again where that will do; no answer is never kept', async () => {
  const run = () => act(() => gate.runMenu(PREPAID_TRANSACTION_BORROWER, next, { cached: true }));
  await backend.control('faults', { path: Endpoints.STATUS_MENU, kind: 'noCallback', times: 2 });
  await run();
  expect(next).not.toHaveBeenCalled();
  await run();
  await run();
  expect(next).toHaveBeenCalledTimes(2);
  expect(await requests()).toHaveLength(3);
  await act(() => gate.runMenu(PREPAID_TRANSACTION_BORROWER, next));
  expect(await requests()).toHaveLength(4);
});

test('leads nowhere once its screen is gone', async () => {
  const answer = gate.runMenu(HOLVIRA, next);
  screen.unmount();
  await answer;
  expect(next).not.toHaveBeenCalled();
});
