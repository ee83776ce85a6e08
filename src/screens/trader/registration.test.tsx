/*
 * Runs the trader's registration pages against a simulated backend, each test starting with
 * `begin` for an account whose stored data suits the case. Sections are loaded into shared stores
 * first, then a page is rendered and used, and the test looks at the stores, the requests and the
 * moves to other screens. The cases cover values already checked, lists that come late or not at
 * all, the address copied from the ID card, drafts and contacts.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { FORMER_BLOOD_TYPE } from '../../../backend/lookups';
import { keepDraft, keptDraft } from '../../core/drafts';
import { NavigationService } from '../../core/navigation/navigationService';
import { dataUsahaStore } from '../../core/stores/dataUsahaStore';
import { modalStore } from '../../core/stores/modalStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { business, domicile } from '../../features/registration';
import { Endpoints } from '../../network/endpoints';
import { answer, begin, choose, fault, moves, opened, press, requests, type } from '../../testApp';
import {
  DataAddFamily,
  DataBusiness1,
  DataFamily,
  DataPersonal1,
  DataPersonal2,
  DataPersonal3,
  OnBoardingBorrowerDataAlamat,
  personal,
} from './registration';

/**
 * Going back is replaced by a counter, so the page stays rendered until the test itself takes it
 * away.
 */
const back = jest.spyOn(NavigationService, 'pop').mockImplementation(() => {});
const PRODUCT = 12;

/** Presses the page's button once its lists are there, until it leads on. */
async function pass(page: ReactElement, button: string, next: string) {
  screen.unmount();
  render(page);
  // A press before the lists are there may lead nowhere, so each try presses again and then looks
  // for the move.
  await waitFor(() => {
    fireEvent.press(screen.getByRole('button', { name: button }));
    expect(opened).toHaveBeenCalledWith(next, undefined);
  });
}

test('what the server has checked stays closed, but for a value that no list holds any more', async () => {
  await begin('12', PRODUCT);
  await personal.load();
  render(<DataPersonal1 />);
  await screen.findByRole('button', { name: 'Nama, Lukman Hakim, tidak dapat diubah' });
  await screen.findByText('Sudah terisi. Cocokkan dengan KTP Anda');
  // The server has checked this value too, but it is not in the list, so the field stays open
  // while the name is locked.
  await choose(/^Golongan Darah, PILIH/, 'O');
  await press('SELANJUTNYA');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('BORROWER_DATA_PERSONAL_2', undefined));

  await pass(<DataPersonal2 />, 'SELANJUTNYA', 'BORROWER_DATA_PERSONAL_3');
  await pass(<DataPersonal3 />, 'SIMPAN', 'REGISTRATION_BORROWER_NAVIGATOR');
  screen.unmount();
  // Emptied first, so that the 'O' found afterwards can only have come back from the server.
  onBoardingBorrowerStore.bloodType = '';
  await personal.load();
  expect(onBoardingBorrowerStore).toMatchObject({ bloodType: 'O', religion: 'ISLAM', validIdCard: 'SEUMUR HIDUP' });
});

const pause = (time: number) => act(() => new Promise(resolve => setTimeout(resolve, time)));

describe('whoever presses on before the lists are there', () => {
  const { BORROWER_LIST_BLOODTYPE: BLOOD_TYPES, CITY_LOOKUP: CITIES } = Endpoints;
  const NEXT = 'BORROWER_DATA_PERSONAL_2';

  // The blood type of account 12 is missing from the list, that of 13 is in it. So the late list
  // matters to the first and changes nothing for the second.
  const [UNLISTED, LISTED] = ['12', '13'];

  async function pressOn(account: string, path: string, kind: string, value?: number) {
    await begin(account, PRODUCT);
    await personal.load();
    // The fault is set after the section has loaded and before the page is rendered, so it meets
    // the page's own request for the list.
    await fault(path, kind, value, 2);
    render(<DataPersonal1 />);
    await press('SELANJUTNYA');
  }

  test('waits for one that may lack what he has', async () => {
    // Once the list arrives after half a second, his value proves not to be in it. The field then
    // counts as empty, and he is told instead of being moved on.
    await pressOn(UNLISTED, BLOOD_TYPES, 'delay', 500);
    expect(modalStore.loadingScreen).toBe(true);
    await screen.findByText('Golongan Darah tidak boleh kosong');
    expect(modalStore.loadingScreen).toBe(false);
    expect(moves()).toEqual([]);
  });

  test.each([
    ['doesn’t wait for one that takes nothing from him', LISTED, CITIES, 'delay', 3000, 'O'],
    ['goes on with what he has when it doesn’t come', UNLISTED, BLOOD_TYPES, 'drop', undefined, FORMER_BLOOD_TYPE],
  ])('%s', async (_, account, path, kind, value, bloodType) => {
    await pressOn(account, path, kind, value);
    // The limit of 2000 ms is shorter than the 3000 ms the cities take, so the test fails if the
    // page waits for them.
    await waitFor(() => expect(moves()).toEqual([NEXT]), { timeout: 2000 });
    // Without a list nothing shows that his value is outdated, so the former blood type is kept.
    expect(onBoardingBorrowerStore.bloodType).toBe(bloodType);
  });

  test('isn’t moved once he is elsewhere', async () => {
    const onTop = jest.spyOn(NavigationService, 'getScenewithIndex').mockReturnValue({ key: 'form', name: '' });
    await pressOn(LISTED, BLOOD_TYPES, 'delay', 300);
    // Another page comes on top before the list arrives at 300 ms. The pause of 600 ms outlasts
    // it, so a late move would be seen.
    onTop.mockReturnValue({ key: 'other', name: '' });
    await pause(600);
    expect(moves()).toEqual([]);
    onTop.mockRestore();
  });
});

test('the business keeps its postal code, whatever that of its village is in the list', async () => {
  await begin('13', PRODUCT);
  await business.load();
  // Differs on purpose from the code in the list. Finding the radio button below proves that the
  // list has loaded, which is when the code could have been overwritten.
  dataUsahaStore.zipCode = '12899';
  render(<DataBusiness1 />);
  await waitFor(() => expect(screen.getByRole('button', { name: /^Kelurahan/ })).toBeEnabled());
  await press(/^Kelurahan/);
  await screen.findByRole('radio', { name: dataUsahaStore.village });
  expect(dataUsahaStore.zipCode).toBe('12899');
});

test('the domicile can be taken over from the ID card, and what was typed before returns', async () => {
  await begin('03', PRODUCT);
  await personal.load();
  await domicile.load();
  render(<OnBoardingBorrowerDataAlamat />);
  type('Alamat Domisili', 'Jalan Kenanga 3');
  const toggle = () => fireEvent.press(screen.getByRole('switch'));
  toggle();
  await screen.findByText(
    'Jalan Melati Nomor 8, RT 003, RW 007, Tebet Barat, Tebet, Jakarta Selatan, DKI Jakarta 12810',
  );
  // Switching off brings back the typed street, so taking over the card's address must not write
  // over it.
  toggle();
  expect(screen.getByLabelText('Alamat Domisili').props.value).toBe('Jalan Kenanga 3');
  toggle();
  type('Nama Ibu Kandung', 'Sri Wahyuni');
  // No list may still be loading at the press.
  await waitFor(() => expect(screen.queryByRole('button', { name: /Memuat daftar/ })).toBeNull());
  await press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('REGISTRATION_BORROWER_NAVIGATOR', undefined));
  const address = { alamat: 'Jalan Melati Nomor 8', kelurahan: 'Tebet Barat', kodePos: '12810' };
  expect(await requests(Endpoints.BORROWER_UPL_SAVE_DOMISILI)).toEqual([expect.objectContaining(address)]);
});

test('the domicile waits for the ID card only once it is wanted; what the card lacks is not saved', async () => {
  await begin('03', PRODUCT);
  const path = Endpoints.BORROWER_SHOW_PERSONAL_DATA;
  // RT and the names of the places are left out, so the card's address has gaps.
  const part = { alamat: 'Jalan Mawar 5', rw: '007', kodePos: '12810' };
  // The ID card can't be loaded at first. That must stay silent until the switch asks for its
  // address.
  await fault(path, 'drop', undefined, 4);
  await domicile.load();
  render(<OnBoardingBorrowerDataAlamat />);
  expect(modalStore.confirmationText).toBe('');
  const toggle = () => fireEvent.press(screen.getByRole('switch'));
  toggle();
  await waitFor(() => expect(modalStore.confirmationText).toBe('Data belum bisa dimuat'));
  await answer(path, { responseStatus: 'SUCCESS', responseMessage: '', data: part });
  toggle();
  await waitFor(() => expect(modalStore.confirmationText).toBe('Data KTP anda belum lengkap'));
  // The switch stays on even though the card is incomplete. Saving then names the missing RT and
  // sends nothing.
  expect(screen.getByRole('switch')).toBeChecked();
  await press('SIMPAN');
  await screen.findByText('RT tidak boleh kosong');
  expect(await requests(Endpoints.BORROWER_UPL_SAVE_DOMISILI)).toEqual([]);
});

test('a contact that is half typed when the app ends is there again; one that was given up is not', async () => {
  await begin('01', PRODUCT);
  const open = () => {
    render(<DataAddFamily />);
    return screen.getByLabelText('Nama Kontak');
  };
  // As an earlier run of the app has left it.
  await keepDraft(String(PRODUCT), 'newContact', { name: 'Ani', contactNo: '0812', relationship: '' });
  open();
  await waitFor(() => expect(screen.getByLabelText('Nama Kontak').props.value).toBe('Ani'));
  screen.unmount();
  // Leaving the page gives the contact up: a new one starts empty, and the stored draft is removed
  // soon after.
  expect(open().props.value).toBe('');
  await waitFor(async () => expect(await keptDraft(String(PRODUCT), 'newContact')).toBeUndefined());
});

/** The list stays below the page that adds to it. */
const Contacts = ({ adds }: { adds?: string }) => (
  <>
    <DataFamily />
    {adds && <DataAddFamily key={adds} />}
  </>
);

test('contacts are added here and saved as a whole; the one that was tapped goes', async () => {
  await begin('01', PRODUCT);
  render(<Contacts />);
  await press('SIMPAN');
  expect(modalStore.confirmationText).toBe('Data kerabat minimal 1');
  for (const [name, number] of [
    ['Ani', '+62 812-0000-1111'],
    ['Budi', '081200002222'],
  ] as const) {
    // The name is also the key, so the page for the second contact is mounted afresh and holds
    // nothing of the first.
    screen.rerender(<Contacts adds={name} />);
    type('Nama Kontak', name);
    type('Nomor Kontak', number);
    await choose(/^Hubungan/, 'Teman');
    // The list is rendered before the page that adds to it, so the last button of this name is the
    // one on top.
    fireEvent.press(screen.getAllByRole('button', { name: 'TAMBAH KONTAK' }).at(-1) as never);
  }
  // One step back for each contact added.
  expect(back).toHaveBeenCalledTimes(2);
  screen.rerender(<Contacts />);
  await press('Hapus Kontak, Ani');
  await press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('REGISTRATION_BORROWER_NAVIGATOR', undefined));
  const [saved] = await requests(Endpoints.BORROWER_SAVE_KERABAT);
  // The number typed as 0812... is sent as it was. The contact that was deleted is missing from
  // the request, as the list is sent as a whole.
  expect(saved?.contacts).toEqual([
    { name: 'Budi', contactNo: '081200002222', relationship: 'Teman', isEditable: true },
  ]);
});
