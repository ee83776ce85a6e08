/*
 * Drives the PIN lock's hook against a test backend, from six typed digits to what the borrower
 * sees. Each test starts signed in and locked; some then lay a fault or a fixed answer on one
 * endpoint before `enter` types the PIN. The session request comes before the PIN check, so a
 * fault on either shows how far the entry got. Results are read from the stores, the dialogs
 * shown, the moves made and the requests that the backend has noted.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { NavigationService } from '../../core/navigation/navigationService';
import { modalStore } from '../../core/stores/modalStore';
import { isUnlocked, locked, statusUserStore } from '../../core/stores/statusUserStore';
import { Endpoints } from '../../network/endpoints';
import { device } from '../../platform/device/device';
import { shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { answer, backend, fault, moves } from '../../testApp';
import { usePinLock } from './usePinLock';

const action = jest.fn();

beforeEach(async () => {
  action.mockClear();
  await signInToTestBackend('081200000003', await device.id());
  locked();
});

async function enter(afterwards = () => {}) {
  const { result } = renderHook(() => usePinLock({ action }));
  // Each digit has its own `act`, so `result.current` is read anew after the render that the digit
  // before it caused.
  for (const digit of '123456') act(() => result.current.insertPIN(digit));
  // Nothing is awaited between the sixth digit and this call, so no answer of the server can be
  // handled first.
  afterwards();
  await waitFor(() => expect(modalStore.loadingScreen).toBe(false));
}

test('the right PIN opens the app', async () => {
  await enter();
  expect(action).toHaveBeenCalledTimes(1);
  expect(isUnlocked()).toBe(true);
});

test('whoever logs out before the answer comes stays out', async () => {
  // The hook asks `isStillHere` after the session is renewed and again after the PIN's answer.
  // Both questions come before `pinAccepted` and `action`, so neither runs.
  await enter(() => NavigationService.reset('usersPage'));
  expect(action).not.toHaveBeenCalled();
  expect(isUnlocked()).toBe(false);
});

test('whose PIN is gone makes a new one', async () => {
  // He had one on this phone, and has asked for another since.
  await signInToTestBackend('081200000002', await device.id());
  locked();
  await enter();
  expect(modalStore.confirmationText).toBe('Anda belum memiliki PIN.');
  // `check` doesn't wait for `offerNewPin`, so the loading screen may be gone before the move to
  // the new PIN is made.
  await waitFor(() => expect(moves()).toEqual(['CREATE_PIN']));
});

test('a refusal of a PIN that is there leaves the lock', async () => {
  await backend.control('faults', { path: Endpoints.VALIDATION_PIN, kind: 'answer', value: { responseStatus: 'X' } });
  await enter();
  // Waiting for this request gives the next line its meaning: without it, the list of moves could
  // be empty just because nobody had asked yet whether a PIN exists.
  await waitFor(async () => expect(await backend.control(`requests?path=${Endpoints.IS_HAVE_PIN}`)).toHaveLength(1));
  expect(moves()).toEqual([]);
  expect(statusUserStore.lock).toBe('locked');
});

test('without a new session no PIN is sent, and the borrower is told', async () => {
  await backend.control('faults', { path: Endpoints.SESSION, kind: 'drop', times: 2 });
  await enter();
  expect(shownDialogs().map(({ message }) => message)).toEqual([expect.stringContaining('tidak terhubung ke server')]);
  // A failed renewal ends the entry before `check`, so the PIN never leaves the phone.
  expect(await backend.control(`requests?path=${Endpoints.VALIDATION_PIN}`)).toEqual([]);
});

// Both answers bring no new session, yet `renewSession` lets the entry go on; just the PIN's own
// answer decides.
test.each([
  ['that there is none', { responseStatus: 'EXPKELVO45', responseMessage: 'EXPKELVO45' }],
  ['without one', { responseStatus: 'SUCCESS' }],
])('when the server answers the wish for a session %s, the PIN is checked all the same', async (_, value) => {
  await fault(Endpoints.SESSION, 'answer', value, 9);
  await answer(Endpoints.VALIDATION_PIN, { responseStatus: 'SUCCESS' });
  await enter();
  expect(isUnlocked()).toBe(true);
  expect(shownDialogs()).toEqual([]);
});

test('when the session ends during the check the borrower learns why he is asked again', async () => {
  // The status that the test above lets pass for the session request counts as the session's end
  // when it answers the PIN check.
  const value = { responseStatus: 'EXPKELVO45', responseMessage: 'EXPKELVO45' };
  await backend.control('faults', { path: Endpoints.VALIDATION_PIN, kind: 'answer', value });
  await enter();
  expect(modalStore.confirmationText).toMatch(/^Sesi anda sudah habis/);
  expect(isUnlocked()).toBe(false);
});
