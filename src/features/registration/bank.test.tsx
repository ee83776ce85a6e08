/*
 * Drives the bank page against a test backend and checks which bank and account number it shows,
 * keeps and sends. Each test signs in first, and most then plant a fault or a fixed answer, which
 * has to happen before the call it is meant for. Then the page is opened and used by its labels,
 * as a borrower would. The outcome is read from the screen, the stores and the requests that the
 * backend has noted. One section serves all the tests.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { resetStore } from '../../core/createStore';
import { loadFromOffline } from '../../core/offlineStore';
import { beginProduct } from '../../core/productInProgress';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { modalStore } from '../../core/stores/modalStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { postAPIEncrypt } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { answer, backend, fault, opened, requests } from '../../testApp';
import { refreshUserInfo } from '../serverData/refreshUserInfo';
import { BankPage, bankSection } from '.';

/**
 * The second item of each pair is the path, by which the tests plant faults and look up requests.
 */
const calls = {
  load: [postAPIEncrypt, Endpoints.BORROWER_UPL_SHOW_DATA_BANK],
  save: [postAPIEncrypt, Endpoints.BORROWER_UPL_SAVE_DATA_BANK],
} as const;
const section = bankSection({ ...calls, locks: ['accountNumber'] });

async function signIn(state: string, product = 12) {
  const accounts: { telephone: string; about: string }[] = await backend.control('accounts');
  // The colon ends the state's name, so that "new" doesn't match a longer one that begins alike.
  const account = accounts.find(({ about }) => about.startsWith(`${state}:`));
  await signInToTestBackend(account?.telephone ?? '');
  beginProduct({ codeName: '', id: product });
}

const open = () => render(<BankPage section={section} next="REGISTRATION_BORROWER_NAVIGATOR" />);
const number = () => screen.findByLabelText('Nomor Rekening');
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * Replaces the next answer to the list of banks, once. The ids follow the order of the names, from
 * 1: of "BANK LAIN" and "BANK X" the latter gets 2.
 */
const listed = (...names: string[]) =>
  backend.control('faults', {
    path: Endpoints.BORROWER_GET_LIST_BANK,
    times: 1,
    kind: 'body',
    value: JSON.stringify({
      callback: {
        responseStatus: 'SUCCESS',
        result: names.map((bankName, index) => ({ bankId: index + 1, bankName })),
      },
    }),
  });

test('where the list lacks the partner bank, the borrower chooses, and may choose anew', async () => {
  await signIn('new');
  await listed('BANK LAIN', 'BANK X');
  open();
  fireEvent.changeText(await number(), '0012345678');
  press('SIMPAN');
  screen.getByText('Bank belum dipilih');
  for (const [before, chosen] of [
    ['Nama Bank', 'BANK LAIN'],
    ['Nama Bank, BANK LAIN', 'BANK X'],
  ] as const) {
    // Matched by its beginning. In the second round the label already has the first choice in it,
    // which proves that a chosen bank can still be opened.
    fireEvent.press(await screen.findByRole('button', { name: new RegExp(`^${before}`) }));
    fireEvent.press(await screen.findByRole('radio', { name: chosen }));
  }
  press('SIMPAN');
  // The 2 stands for "BANK X", the later choice. An array of one also demands a single request, so
  // the first press, without a bank, must have sent nothing.
  await waitFor(async () => expect(await requests(calls.save[1])).toMatchObject([{ bankId: 2 }]));
});

// After the title come the record, the bank expected and the number expected. An empty bank name
// means that none is taken over and the choice stays open.
test.each([
  ['no account, and the partner bank in other letters', {}, 'Bank Pravenko', ''],
  ['an account without the id of its bank', { nomorRekening: 'Bank X - 0012345678' }, 'BANK X', '0012345678'],
  ["the holder's name after it", { bankId: 1, nomorRekening: 'BANK X - 0012345678 - ANI' }, 'BANK X', '0012345678'],
  ['a bank that the list lacks', { nomorRekening: 'BANK Y - 0012345678' }, '', '0012345678'],
  ['a number alone', { nomorRekening: '0012345678' }, '', '0012345678'],
])('the bank on record is never taken for another: %s', async (_, data, bankName, accountNumber) => {
  await signIn('new');
  await listed('BANK X', 'Bank Pravenko');
  await answer(calls.load[1], { responseStatus: 'SUCCESS', data });
  open();
  // A string must match the whole label, so plain "Nama Bank" is found only while no bank stands
  // behind it.
  await screen.findByRole('button', { name: bankName ? `Nama Bank, ${bankName}, tidak dapat diubah` : 'Nama Bank' });
  expect(onBoardingBorrowerStore).toMatchObject({ bankName, accountNumber });
});

test('a first account goes to the partner bank; what was typed survives a restart, and goes with the save', async () => {
  await signIn('new');
  open();
  // Five digits, one fewer than the least allowed.
  fireEvent.changeText(await number(), '12345');
  press('SIMPAN');
  screen.getByText('Nomor rekening minimal 6 angka dan maksimal 16 angka');
  fireEvent.changeText(await number(), '0012345678');
  // Leaves time for the typed number to be kept before the page closes.
  await act(() => new Promise(resolve => setTimeout(resolve, 400)));
  screen.unmount();

  // Emptied as by a restart, so the number found next can't be left over from memory.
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
  // All four planted failures must be used up before the button is pressed, or its own request for
  // the banks would be dropped as well.
  await waitFor(async () => expect(await backend.control(`requests?path=${path}`)).toHaveLength(4));
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalled());
  const [sent] = await backend.control(`requests?path=${calls.save[1]}`);
  // `expect.anything()` refuses null and undefined: the save must carry some bank.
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
  // The tap only fetched the list; it must not open a choice for a bank that is given.
  expect(screen.queryByRole('radio')).toBeNull();
});

test('without the record there is nothing to save, only another try', async () => {
  await signIn('new');
  // Two drops use up the first load with its repeat, so the press on "Muat ulang" gets through.
  await backend.control('faults', { path: calls.load[1], times: 2, kind: 'drop' });
  open();
  await screen.findByText('Data belum bisa dimuat');
  expect(screen.queryByText('SIMPAN')).toBeNull();
  press('Muat ulang');
  await number();
});

test('the account that the server has taken is the one that is his, also after a restart', async () => {
  await signIn('new');
  await refreshUserInfo();
  // Kept for comparison: a save without an answer must leave this number in place.
  const old = informationStoreBorrower.accountNumber;
  const known = () => [informationStoreBorrower.bankName, informationStoreBorrower.accountNumber];
  const saved = (count: number) => waitFor(async () => expect(await requests(calls.save[1])).toHaveLength(count));
  open();
  fireEvent.changeText(await number(), '0012345678');
  // Sent twice, as a save is, and never answered.
  await fault(calls.save[1], 'lost', undefined, 2);
  press('SIMPAN');
  await saved(2);
  // The save is over only when the loading screen has gone; before that, the unchanged number
  // would prove nothing.
  await waitFor(() => expect(modalStore.loadingScreen).toBe(false));
  expect(known()).toEqual(['BANK PRAVENKO', old]);
  // The record tells that it arrived.
  screen.unmount();
  open();
  await number();
  expect(known()).toEqual(['BANK PRAVENKO', '0012345678']);

  // What was asked for before says nothing of the next one.
  await fault(Endpoints.USERINFO3, 'delay', 300);
  // Begun before the next save and held back by 300 ms, so its answer may come after it. It must
  // not put the earlier number back.
  const asked = refreshUserInfo();
  fireEvent.changeText(await number(), '0087654321');
  press('SIMPAN');
  // The two lost requests from before and this one.
  await saved(3);
  await asked;
  expect(known()).toEqual(['BANK PRAVENKO', '0087654321']);
  // Empties the store in memory, so the next line checks the offline copy alone.
  resetStore(informationStoreBorrower);
  expect(await loadFromOffline('USER_INFO_STORE_CONST')).toMatchObject({ accountNumber: '0087654321' });
});

test('an account that the server has closed stays as it is', async () => {
  await signIn('offer');
  open();
  // The pattern asks for at least one digit, so an empty locked field would not pass.
  await screen.findByRole('button', { name: /^Nomor Rekening, \d+, tidak dapat diubah/ });
});
