import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { beginProduct } from '../../core/productInProgress';
import { modalStore } from '../../core/stores/modalStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { postAPIEncrypt } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { backend, opened } from '../../testApp';
import { BankPage, bankSection } from '.';

const calls = {
  load: [postAPIEncrypt, Endpoints.BORROWER_UPL_SHOW_DATA_BANK],
  save: [postAPIEncrypt, Endpoints.BORROWER_UPL_SAVE_DATA_BANK],
} as const;
const section = bankSection({ ...calls, locks: ['accountNumber'] });

async function signIn(state: string, product = 12) {
  const accounts: { telephone: string; about: string }[] = await backend.control('accounts');
  const account = accounts.find(({ about }) => about.startsWith(`${state}:`));
  await signInToTestBackend(account?.telephone ?? '');
  beginProduct({ codeName: '', id: product });
}

const open = () => render(<BankPage section={section} next="REGISTRATION_BORROWER_NAVIGATOR" />);
const number = () => screen.findByLabelText('Nomor Rekening');
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a list that lacks the partner bank saves nothing, and says what is missing', async () => {
  await signIn('new');
  const result = [{ bankId: 1, bankName: 'BANK LAIN' }];
  const value = JSON.stringify({ callback: { responseStatus: 'SUCCESS', result } });
  await backend.control('faults', { path: Endpoints.BORROWER_GET_LIST_BANK, times: 1, kind: 'body', value });
  open();
  fireEvent.changeText(await number(), '0012345678');
  press('SIMPAN');
  screen.getByText('Bank belum dipilih');
});

test('a first account goes to the partner bank; what was typed survives a restart, and goes with the save', async () => {
  await signIn('new');
  open();
  fireEvent.changeText(await number(), '12345');
  press('SIMPAN');
  screen.getByText('Nomor rekening minimal 6 angka dan maksimal 16 angka');
  fireEvent.changeText(await number(), '0012345678');
  await act(() => new Promise(resolve => setTimeout(resolve, 400)));
  screen.unmount();

  onBoardingBorrowerStore.accountNumber = '';
  open();
  expect((await number()).props.value).toBe('0012345678');
  screen.getByRole('button', { name: /^Nama Bank, BANK PRAVENKO/ });
  press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('REGISTRATION_BORROWER_NAVIGATOR', undefined));
  const [sent] = await backend.control(`requests?path=${Endpoints.BORROWER_UPL_SAVE_DATA_BANK}`);
  expect(sent.data ?? sent.request?.data).toMatchObject({ nomorRekening: '0012345678' });
});

test('banks that did not come leave the form open; its button asks for them again', async () => {
  await signIn('new');
  const path = Endpoints.BORROWER_GET_LIST_BANK;
  await backend.control('faults', { path, times: 4, kind: 'drop' });
  // They are asked for beside the record, which comes later here, and again by the form: twice each.
  await backend.control('faults', { path: calls.load[1], kind: 'delay', value: 300 });
  open();
  fireEvent.changeText(await number(), '0012345678');
  await waitFor(async () => expect(await backend.control(`requests?path=${path}`)).toHaveLength(4));
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalled());
  const [sent] = await backend.control(`requests?path=${calls.save[1]}`);
  expect(sent.data ?? sent.request?.data).toMatchObject({ bankId: expect.anything() });
});

test('a bank that is given, too, says that its list is missing; a tap loads it', async () => {
  await signIn('new');
  await backend.control('faults', { path: Endpoints.BORROWER_GET_LIST_BANK, times: 4, kind: 'drop' });
  await backend.control('faults', { path: calls.load[1], kind: 'delay', value: 300 });
  open();
  await screen.findByText('Daftar belum bisa dimuat');
  expect(screen.queryByText('Bank belum dipilih')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: /^Nama Bank/ }));
  await screen.findByRole('button', { name: 'Nama Bank, BANK PRAVENKO, tidak dapat diubah' });
  expect(screen.queryByRole('radio')).toBeNull();
});

test('without the record there is nothing to save, only another try', async () => {
  await signIn('new');
  await backend.control('faults', { path: calls.load[1], times: 2, kind: 'drop' });
  open();
  await screen.findByText('Data belum bisa dimuat');
  expect(screen.queryByText('SIMPAN')).toBeNull();
  press('Muat ulang');
  await number();
});

test('who has no record yet reads so, and fills the form in', async () => {
  await signIn('new');
  modalStore.customDialog = false;
  const value = { responseStatus: 'FAILED', responseMessage: 'Data bank belum ada' };
  await backend.control('faults', { path: calls.load[1], times: 1, kind: 'answer', value });
  open();
  await number();
  expect(modalStore.confirmationText).toBe('Data bank belum ada');
});

test('an account that the server has closed stays as it is', async () => {
  await signIn('offer');
  open();
  await screen.findByRole('button', { name: /^Nomor Rekening, \d+, tidak dapat diubah/ });
});
