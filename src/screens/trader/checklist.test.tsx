/*
 * Runs the checklist against the test app's server, from the rows it lists to the screens it
 * opens. Each test starts with open, which begins an account by its last digits and renders
 * Checklist inside a hand-made navigation context. That context stores its listeners, so a test
 * can play leaving the screen and returning to it.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { dataUsahaStore } from '../../core/stores/dataUsahaStore';
import { modalStore } from '../../core/stores/modalStore';
import { postAPIEncrypt } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { answer, begin, fault, opened, press } from '../../testApp';
import { Checklist } from './registration';

async function open(lastDigits: string) {
  // The product has to be in progress before the render, because Checklist reads it as it draws.
  await begin(lastDigits, 12, 'PREPAID_RESELLER_FORM');
  render(
    <NavigationContext value={navigation as ContextType<typeof NavigationContext>}>
      <Checklist />
    </NavigationContext>,
  );
}

/**
 * Holds the latest listener for each event name; a second one for the same event replaces the
 * first.
 */
const listeners: Record<string, () => void> = {};
const navigation: object = {
  isFocused: () => true,
  addListener: (event: string, listener: () => void) => {
    listeners[event] = listener;
    return () => {};
  },
};

test('an open registration says what is left, and opens a section once its data are here', async () => {
  await open('12');
  await screen.findByText('2 langkah lagi');
  await press('SIMPAN');
  expect(modalStore.confirmationText).toContain('Masih kosong: Data Bank, Data Kerabat.');
  await press(/^Data Usaha, Data Lengkap/);
  await waitFor(() =>
    expect(opened).toHaveBeenCalledWith('REGISTRATION_PHOTOS_UPLOAD', { data: { fromWhere: 'DATA_USAHA' } }),
  );
  expect(dataUsahaStore.streetName).toBe('Pasar Tebet Timur Blok B 12');
});

test('back from a section the old rows are covered until the new ones are here', async () => {
  await open('12');
  await screen.findByText('2 langkah lagi');
  // Saving the bank data settles one of the two open steps, so the count is expected to fall from
  // 2 to 1.
  await postAPIEncrypt(Endpoints.BORROWER_UPL_SAVE_DATA_BANK, { data: { nomorRekening: '0012345678', bankId: 451 } });
  // The delay holds the new rows back long enough to see the loading screen before they arrive.
  await fault(Endpoints.BORROWER_LIST_VALIDATION, 'delay', 100);
  act(() => {
    listeners.blur?.();
    listeners.focus?.();
  });
  expect(modalStore.loadingScreen).toBe(true);
  await screen.findByText('1 langkah lagi');
  expect(modalStore.loadingScreen).toBe(false);
});

test('a complete one goes on to the limit, unless the server refuses', async () => {
  await open('13');
  await screen.findByText('Semua langkah selesai');
  await answer(Endpoints.BORROWER_CHECK_DATA, { responseStatus: 'FAILED', responseMessage: 'Belum' });
  await press('SIMPAN');
  await waitFor(() => expect(modalStore.confirmationText).toBe('Belum'));
  // This is checked after the message has appeared; right after the press it would hold even if a
  // screen opened later.
  expect(opened).not.toHaveBeenCalled();
  await press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('CREATE_PLAFON', undefined));
});
