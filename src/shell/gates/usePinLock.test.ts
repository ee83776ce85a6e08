import { act, renderHook, waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { NavigationService } from '../../core/navigation/navigationService';
import { modalStore } from '../../core/stores/modalStore';
import { isUnlocked, locked } from '../../core/stores/statusUserStore';
import { Endpoints } from '../../network/endpoints';
import { device } from '../../platform/device/device';
import { shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { backend } from '../../testApp';
import { usePinLock } from './usePinLock';

const action = jest.fn();

beforeEach(async () => {
  action.mockClear();
  await signInToTestBackend('081200000003', await device.id());
  locked();
});

async function enter(afterwards = () => {}) {
  const { result } = renderHook(() => usePinLock({ action }));
  for (const digit of '123456') act(() => result.current.insertPIN(digit));
  afterwards();
  await waitFor(() => expect(modalStore.loadingScreen).toBe(false));
}

test('the right PIN opens the app', async () => {
  await enter();
  expect(action).toHaveBeenCalledTimes(1);
  expect(isUnlocked()).toBe(true);
});

test('whoever logs out before the answer comes stays out', async () => {
  await enter(() => NavigationService.reset('usersPage'));
  expect(action).not.toHaveBeenCalled();
  expect(isUnlocked()).toBe(false);
});

test('without a new session no PIN is sent, and the borrower is told', async () => {
  await backend.control('faults', { path: Endpoints.SESSION, kind: 'drop', times: 2 });
  await enter();
  expect(shownDialogs().map(({ message }) => message)).toEqual([expect.stringContaining('tidak terhubung ke server')]);
  expect(await backend.control(`requests?path=${Endpoints.VALIDATION_PIN}`)).toEqual([]);
});

test('when the session ends during the check the borrower learns why he is asked again', async () => {
  const value = { responseStatus: 'EXPKELVO45', responseMessage: 'EXPKELVO45' };
  await backend.control('faults', { path: Endpoints.VALIDATION_PIN, kind: 'answer', value });
  await enter();
  expect(modalStore.confirmationText).toMatch(/^Sesi anda sudah habis/);
  expect(isUnlocked()).toBe(false);
});
