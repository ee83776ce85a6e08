/*
 * Runs the checklist against a test backend, with navigation replaced by a spy, so that a test
 * reads from the spy where a press would have led. A test begins with open, which signs in an
 * account in the wanted state and draws the navigator in a fake navigation context. The listeners
 * that the screen adds to that context are kept, so that a test can play leaving and coming back.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { testBackend } from '../../../backend/startTestBackend';
import { gates } from '../../core/navigation/gates';
import { NavigationService } from '../../core/navigation/navigationService';
import { forgetPerson } from '../../core/personalData';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { dataUsahaStore } from '../../core/stores/dataUsahaStore';
import { modalStore } from '../../core/stores/modalStore';
import { postAPIEncrypt } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { RegistrationNavigator } from './RegistrationNavigator';

const backend = testBackend();
const opened = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});

/**
 * The state is matched with its colon: 'halfway' finds the account whose description starts with
 * 'halfway:', and not one whose state merely begins with the same letters.
 */
async function open(state: string) {
  await forgetPerson();
  const accounts: { telephone: string; about: string }[] = await backend.control('accounts');
  const account = accounts.find(({ about }) => about.startsWith(`${state}:`));
  await signInToTestBackend(account?.telephone ?? '');
  borrowerGlobalStore.borrowerLoanProductId = 12;
  render(
    <NavigationContext value={navigation as ContextType<typeof NavigationContext>}>
      <RegistrationNavigator />
    </NavigationContext>,
  );
}

/**
 * Holds one listener per event; a later one for the same event replaces the earlier, and the
 * unsubscribe function does nothing.
 */
const listeners: Record<string, () => void> = {};
const navigation: object = {
  isFocused: () => true,
  addListener: (event: string, listener: () => void) => {
    listeners[event] = listener;
    return () => {};
  },
};

const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));

beforeEach(() => {
  let time = 0;
  // Every reading is 2000 ms after the last one (2000, 4000, 6000), so presses that follow at once
  // look far apart to code that measures the time between them.
  jest.spyOn(performance, 'now').mockImplementation(() => (time += 2000));
  gates.checkOfflineSession = action => action();
  modalStore.confirmationModal = false;
  // Forgets the recorded calls but keeps the empty implementation, so that a test counts its own
  // navigations and still leaves no screen.
  opened.mockClear();
});

test('an open registration says what is left, and opens a section once its data are here', async () => {
  await open('halfway');
  await screen.findByText('2 langkah lagi');
  await press('SIMPAN');
  expect(modalStore.confirmationText).toContain('Masih kosong: Data Bank, Data Kerabat.');
  await press(/^Data Usaha, Data Lengkap/);
  await waitFor(() =>
    expect(opened).toHaveBeenCalledWith('registrationPhotosUpload', { data: { fromWhere: 'DATA_USAHA' } }),
  );
  expect(dataUsahaStore.streetName).toBe('Pasar Tebet Timur Blok B 12');
});

test('back from a section the old rows are covered until the new ones are here', async () => {
  await open('halfway');
  await screen.findByText('2 langkah lagi');
  // Saved straight to the server, past the screen, so its rows are now out of date: two steps left
  // there, one on the server.
  await postAPIEncrypt(Endpoints.BORROWER_UPL_SAVE_DATA_BANK, { data: { nomorRekening: '0012345678', bankId: 451 } });
  // The delay keeps the new list away long enough for the cover to be seen.
  await backend.control('faults', { path: Endpoints.BORROWER_LIST_VALIDATION, kind: 'delay', value: 100 });
  act(() => {
    listeners.blur?.();
    listeners.focus?.();
  });
  expect(modalStore.loadingScreen).toBe(true);
  await screen.findByText('1 langkah lagi');
  expect(modalStore.loadingScreen).toBe(false);
});

test('a complete one goes on to the limit, unless the server refuses', async () => {
  await open('complete');
  await screen.findByText('Semua langkah selesai');
  const path = Endpoints.BORROWER_CHECK_DATA;
  // With times at 1 the fault meets the first press alone, and the second gets the real answer.
  await backend.control('faults', {
    path,
    times: 1,
    kind: 'answer',
    value: { responseStatus: 'FAILED', responseMessage: 'Belum' },
  });
  await press('SIMPAN');
  await waitFor(() => expect(modalStore.confirmationText).toBe('Belum'));
  // Checked after the refusal has shown; earlier it would hold simply because no answer had come
  // yet.
  expect(opened).not.toHaveBeenCalled();
  await press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('CreatePlafon', undefined));
});
