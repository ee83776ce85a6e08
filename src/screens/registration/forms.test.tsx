/*
 * Fills in the registration forms against a test backend and checks what lands in the stores,
 * which screen comes next and what the server was sent. Pages are drawn on their own, without the
 * checklist, so a test signs in first and loads the sections it needs. What passes from one page
 * to the next goes through the sections and stores, which outlive the unmounted page.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { testBackend } from '../../../backend/startTestBackend';
import { gates } from '../../core/navigation/gates';
import { NavigationService } from '../../core/navigation/navigationService';
import { forgetPerson } from '../../core/personalData';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { modalStore } from '../../core/stores/modalStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { Endpoints } from '../../network/endpoints';
import { DataFamily1, DataKerabatAddList } from './contacts';
import { DataPersonal1, DataPersonal2, DataPersonal3, OnBoardingBorrowerDataAlamat } from './forms';
import { domicile, personal } from './sections';

const backend = testBackend();
const opened = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
/**
 * Going back is replaced too, as adding a contact ends in it and no navigator is mounted here.
 */
const back = jest.spyOn(NavigationService, 'pop').mockImplementation(() => {});

async function signIn(state: string) {
  await forgetPerson();
  const accounts: { telephone: string; about: string }[] = await backend.control('accounts');
  const account = accounts.find(({ about }) => about.startsWith(`${state}:`));
  await signInToTestBackend(account?.telephone ?? '');
  borrowerGlobalStore.borrowerLoanProductId = 12;
}

beforeEach(() => {
  let time = 0;
  // Time leaps by 2000 ms at every reading, so quick presses in a row aren't taken for a double
  // tap.
  jest.spyOn(performance, 'now').mockImplementation(() => (time += 2000));
  gates.checkOfflineSession = action => action();
  modalStore.confirmationModal = false;
  opened.mockClear();
});

const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
/**
 * The field is a button that opens a list, and its items are radios that may come later; hence
 * both are awaited.
 */
const choose = async (field: RegExp, item: string) => {
  await press(field);
  fireEvent.press(await screen.findByRole('radio', { name: item }));
};

/** Presses the page's button once its lists are there, until it leads on. */
async function pass(page: ReactElement, button: string, next: string) {
  // The page before goes first, or its button of the same name could be the one that is pressed.
  screen.unmount();
  render(page);
  // waitFor repeats the whole callback, press included, until the navigation is seen: a press that
  // came too early is simply made again. The calls aren't cleared in between, so next must be a
  // screen that this test hasn't opened before.
  await waitFor(() => {
    fireEvent.press(screen.getByRole('button', { name: button }));
    expect(opened).toHaveBeenCalledWith(next, undefined);
  });
}

test('what the server has checked stays closed, but for a value that no list holds any more', async () => {
  await signIn('halfway');
  // No checklist was passed on the way here, so the test loads the section itself.
  await personal.load();
  render(<DataPersonal1 />);
  // The name is closed, which its label says, while the blood type below still asks for a choice.
  await screen.findByRole('button', { name: 'Nama, Lukman Hakim, tidak dapat diubah' });
  await choose(/^Golongan Darah, PILIH/, 'O');
  await press('SELANJUTNYA');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('DataPersonal2', undefined));

  await pass(<DataPersonal2 />, 'SELANJUTNYA', 'DataPersonal3');
  await pass(<DataPersonal3 />, 'SIMPAN', 'registrationNavigator');
  screen.unmount();
  // Emptied first, so that the 'O' expected below can only come from the server and not from the
  // choice made above.
  onBoardingBorrowerStore.bloodType = '';
  await personal.load();
  expect(onBoardingBorrowerStore).toMatchObject({ bloodType: 'O', religion: 'ISLAM', validIdCard: 'SEUMUR HIDUP' });
});

test('the domicile can be taken over from the ID card, and what was typed before returns', async () => {
  await signIn('offer');
  await personal.load();
  await domicile.load();
  render(<OnBoardingBorrowerDataAlamat />);
  fireEvent.changeText(screen.getByLabelText('Alamat Domisili'), 'Jalan Kenanga 3');
  const toggle = () => fireEvent.press(screen.getByRole('switch'));
  toggle();
  // Turning the switch on puts the ID card's address over the typed street.
  expect(onBoardingBorrowerStore).toMatchObject({ streetName2: 'Jalan Melati Nomor 8', village2: 'Tebet Barat' });
  toggle();
  // Turning it off brings the typed street back; the village had not been chosen, so it is empty
  // again.
  expect(onBoardingBorrowerStore).toMatchObject({ streetName2: 'Jalan Kenanga 3', village2: '' });
  // On for the third time, so the form is saved with the address of the card.
  toggle();
  fireEvent.changeText(screen.getByLabelText('Nama Ibu Kandung'), 'Sri Wahyuni');
  // A list that is still loading shows as a button with this label; saving waits until none is
  // left.
  await waitFor(() => expect(screen.queryByRole('button', { name: /Memuat daftar/ })).toBeNull());
  await press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('registrationNavigator', undefined));
});

test('contacts are added here and saved as a whole; the one that was tapped goes', async () => {
  await signIn('new');
  render(<DataFamily1 />);
  await press('SIMPAN');
  expect(modalStore.confirmationText).toBe('Data kerabat minimal 1');
  // The first number has a country code, spaces and dashes, the second is plain; the form takes
  // both.
  for (const [name, number] of [
    ['Ani', '+62 812-0000-1111'],
    ['Budi', '081200002222'],
  ] as const) {
    screen.unmount();
    render(<DataKerabatAddList />);
    fireEvent.changeText(screen.getByLabelText('Nama Kontak'), name);
    fireEvent.changeText(screen.getByLabelText('Nomor Kontak'), number);
    await choose(/^Hubungan/, 'Teman');
    await press('TAMBAH KONTAK');
  }
  // Gives the work begun by the last press 50 ms to finish inside act, before going back is
  // checked.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(back).toHaveBeenCalled();
  screen.unmount();
  render(<DataFamily1 />);
  await press('Hapus Kontak, Ani');
  await press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('registrationNavigator', undefined));
  const requests = await backend.control(`requests?path=${Endpoints.BORROWER_SAVE_KERABAT}`);
  // The bracket right before Budi shows that nobody stands ahead of him, as Ani would if she had
  // not been deleted.
  expect(JSON.stringify(requests)).toContain('"contacts":[{"name":"Budi","contactNo":"081200002222"');
});
