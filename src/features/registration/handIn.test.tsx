import { act, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { closeConfirmation } from '../../core/dialogs';
import { forgetInMemory } from '../../core/personalData';
import { modalStore } from '../../core/stores/modalStore';
import { Endpoints as E } from '../../network/endpoints';
import * as paylater from '../../screens/paylater/registration';
import { begin, opened, press, requests, type } from '../../testApp';

const COMPLETE = '13';
const PAYLATER = 13;

/** Typed text is kept a moment later. */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 500)));

/** Changes something on a page and leaves it without saving; then the phone ends the app. */
async function leave(page: ReactElement, label: string | RegExp, change: () => unknown) {
  render(page);
  await screen.findByLabelText(label);
  await settle();
  await change();
  await settle();
  screen.unmount();
  forgetInMemory();
  await begin(COMPLETE, PAYLATER);
}

async function handIn() {
  render(<paylater.Checklist />);
  await screen.findByText('Semua langkah selesai');
  await press('SIMPAN');
}
const filed = () => requests(E.PAYLATER_SUBMIT);

test('who hands in with an account that he typed and did not save is told so, and goes there, or on', async () => {
  await begin(COMPLETE, PAYLATER);
  await leave(<paylater.DataBank />, 'Nomor Rekening', () => type('Nomor Rekening', '0099999999'));
  await handIn();
  await waitFor(() => expect(modalStore.confirmationText).toMatch(/^Perubahan belum disimpan: Data Bank\.\n/));
  expect(await filed()).toEqual([]);
  act(() => closeConfirmation(modalStore.confirmationAction));
  await waitFor(() => expect(opened).toHaveBeenCalledWith('PAYLATER_DATA_BANK', undefined));

  await press('SIMPAN');
  await waitFor(() => expect(modalStore.confirmationModal).toBe(true));
  act(() => closeConfirmation(modalStore.confirmationDeclineAction ?? undefined));
  await screen.findByText(/^Terima kasih telah mendaftar/);
  expect(await filed()).toHaveLength(1);
});
