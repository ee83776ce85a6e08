/*
 * Lets saved records, typed drafts, corrections of the ID card and slow answers meet in a set
 * order, and checks what the form shows, what the store holds and what is sent. Pages of three
 * products fill the same `onBoardingBorrowerStore`, so the order of `begin`, `load`, `take` and
 * `render` is the scenario itself and can't be rearranged. `saveDomicile` plays another phone or
 * product, `correct` the review of the card, and unmounting before a new render plays leaving and
 * coming back. The pauses give drafts time to be stored, or late answers time to arrive.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { forgetInMemory } from '../../core/personalData';
import { beginProduct } from '../../core/productInProgress';
import { dataKerabatStore } from '../../core/stores/dataKerabatStore';
import { emptyAddress } from '../../core/stores/emptyAddress';
import { modalStore } from '../../core/stores/modalStore';
import { onBoardingBorrowerStore as store } from '../../core/stores/onBoardingBorrowerStore';
import { Endpoints } from '../../network/endpoints';
import { KTPOCRRegistrationV2 } from '../../screens/cashLoan/KTPOCRRegistrationV2';
import {
  domicile as cashLoanDomicile,
  UplDataPersonal,
  UplDataPersonalInformation,
} from '../../screens/cashLoan/registration';
import {
  DataDomicile,
  DataPersonal2 as PaylaterPersonal2,
  DataPersonal3 as PaylaterPersonal3,
  personal as paylaterPersonal,
} from '../../screens/paylater/registration';
import {
  DataBank,
  DataFamily,
  DataPersonal2,
  OnBoardingBorrowerDataAlamat,
  personal,
} from '../../screens/trader/registration';
import { answer, begin, fault, forgetMoves, opened, press, requests, type } from '../../testApp';
import { photoOf } from '../capture/Photo';
import { registrationPhotosUploadStore } from '../capture/registrationPhotosUploadStore';
import { cashLoanPersonal } from '../cashLoan/personal';
import type { KtpData } from '../idCard/KtpData';
import { domicile } from '.';

/*
 * Server, phone and ID card fill the same fields. What the borrower typed or confirmed last and hasn't sent counts; once
 * it is saved, the server's record does.
 */

const [NEW, COMPLETE] = ['01', '13'];
const CASH_LOAN = 11;
const TRADER = 12;
const PAYLATER = 13;

/**
 * Runs inside `act`, so that answers which arrive during the pause are rendered before the next
 * expectation looks.
 */
const wait = (time: number) => act(() => new Promise(resolve => setTimeout(resolve, time)));
/** Typed text is kept a moment later. */
const settle = () => wait(400);
const switchAddress = () => fireEvent.press(screen.getByRole('switch', { name: 'Domisili sesuai KTP' }));
/**
 * Looks for the input anew at each call, so after a page was opened again it reads that page and
 * not the former one.
 */
const street = async () => (await screen.findByLabelText('Alamat Domisili')).props.value;

const card = {
  ...emptyAddress(),
  streetName: 'JL. MELATI NO. 12',
  rt: '003',
  rw: '007',
  province: 'Jawa Barat',
  city: 'Kota Bandung',
  subDistrict: 'Coblong',
  village: 'Dago',
  zipCode: '40135',
};

/**
 * The number agrees with the rest: its digits 450390 are the 5th of March 1990 with 40 added to
 * the day, as is done for women, and month 2 of `Date` is March because months count from 0. The
 * address repeats `card`, so the store can be compared with it later.
 */
const ktpData: KtpData = {
  ...{ provinsi: 'JAWA BARAT', kota: 'KOTA BANDUNG', kecamatan: 'COBLONG', kelurahan: 'DAGO' },
  ...{ nik: '3273024503900002', nama: 'CITRA MAHARANI', jenisKelamin: 'PEREMPUAN', golDarah: 'O' },
  ...{ alamatTglLahir: 'BANDUNG', tglLahir: new Date(1990, 2, 5).getTime() },
  ...{ alamat: card.streetName, rt: card.rt, rw: card.rw },
  ...{ agama: 'ISLAM', statusPerkawinan: 'KAWIN', pekerjaan: 'WIRASWASTA' },
  ...{ kewarganegaraan: 'WNI', berlakuHingga: 'SEUMUR HIDUP' },
};

/** The domicile as another product or phone has saved it. */
async function saveDomicile(streetName2: string) {
  // Loaded before the store is filled: done afterwards, the server's record could replace the
  // values that are to be saved.
  await domicile.load();
  const { streetName, rt, rw, province, city, subDistrict, village, zipCode } = {
    ...card,
    streetName: streetName2,
  };
  // The home has the same fields as the card's address, with a 2 at the end: 'Jalan Kenanga 3'
  // goes to `streetName2`, while `streetName` stays the card's.
  runInAction(() =>
    Object.assign(store, {
      ...{ streetName2: streetName, rt2: rt, rw2: rw, province2: province, city2: city },
      ...{ subDistrict2: subDistrict, village2: village, zipCode2: zipCode, motherName: 'Kartini' },
    }),
  );
  // A preparation that didn't work shows up here, and not later as a puzzling address in the test
  // that used it.
  expect(await domicile.save()).toMatchObject({ status: 'SUCCESS' });
}

test("an ID card's address that comes late leaves a form alone that is being filled in", async () => {
  await begin(COMPLETE, TRADER);
  await personal.load();
  await fault(Endpoints.BORROWER_SHOW_PERSONAL_DATA, 'delay', 500);
  await domicile.load();
  render(<OnBoardingBorrowerDataAlamat />);
  // Opened and left at once: what it has begun to load goes on without it and can still reach the
  // shared store.
  screen.unmount();
  render(<DataPersonal2 />);
  type('Alamat Lengkap (Sesuai KTP)', 'Jalan Baru 1');
  // 700 ms outlast the delay of 500, so the late answer has come by the time the street is looked
  // at.
  await wait(700);
  expect(store.streetName).toBe('Jalan Baru 1');
});

test("the address of a card that was just read is there, though the server's record is still empty", async () => {
  await begin(NEW, TRADER);
  await personal.load();
  // The server has nothing for this new borrower, so the address that the switch shows further
  // down can only come from this card.
  personal.take(card);
  await settle();
  await domicile.load();
  render(<OnBoardingBorrowerDataAlamat />);
  await wait(200);
  switchAddress();
  await screen.findByText(/JL\. MELATI NO\. 12/);
  expect(modalStore.confirmationText).toBe('');
});

test.each([
  ['on its own page', UplDataPersonalInformation],
  ['in the first step', UplDataPersonal],
])("who says that he lives at his card's address, or no longer, needs not say it again: %s", async (_, Page) => {
  await begin(COMPLETE, CASH_LOAN);
  // A home other than the card's. Without it the two are the same for this borrower and the switch
  // is on from the start.
  await saveDomicile('Jalan Kenanga 3');
  // Loads the server's record again before the page is rendered. The record still has the old
  // home, so a switch that stays on owes it to what the phone has kept.
  const reopen = async () => {
    await settle();
    screen.unmount();
    await cashLoanPersonal.load();
    render(<Page />);
    await screen.findByRole('switch');
  };
  await cashLoanPersonal.load();
  render(<Page />);
  expect(await street()).toBe('Jalan Kenanga 3');
  switchAddress();
  await waitFor(() => expect(screen.getByRole('switch')).toBeChecked());
  await reopen();
  await waitFor(() => expect(screen.getByRole('switch')).toBeChecked());
  await screen.findByText(/^Perubahan belum disimpan/);

  // Nothing was emptied by it.
  switchAddress();
  expect(await street()).toBe('Jalan Kenanga 3');
  await reopen();
  expect(await street()).toBe('Jalan Kenanga 3');
  // With the switch off again and the street as the server has it, nothing differs from the
  // record, so the notice has to be gone, too.
  expect(screen.queryByText(/^Perubahan belum disimpan/)).toBeNull();
});

test("who doesn't live at his card's address, though his home is still the same, stays there when the card is corrected", async () => {
  await begin(COMPLETE, CASH_LOAN);
  await cashLoanPersonal.load();
  render(<UplDataPersonal />);
  // Turns the switch off, as it starts on for this borrower. The street stays the same, so his
  // word is the only thing that changes.
  switchAddress();
  await settle();
  screen.unmount();
  // From here on only the stored draft can tell that he doesn't live at the card's address.
  forgetInMemory();
  await begin(COMPLETE, CASH_LOAN);
  await cashLoanPersonal.load();
  correct();
  render(<UplDataPersonal />);
  // The card now says 'Jalan Melati 18'. Comparing the addresses alone couldn't tell this case
  // from the one of somebody who moves along with the card.
  expect(await street()).toBe('Jalan Melati Nomor 8');
  await press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('UPL_DATA_JOB', undefined));
  const [sent] = await requests(Endpoints.SAVE_PERSONAL_DATA_UPL);
  expect(sent).toMatchObject({ alamat: 'Jalan Melati 18', alamatDom: 'Jalan Melati Nomor 8' });
  // Saved, it is his home as any other.
  expect(cashLoanPersonal.edited.has('livesAtCard')).toBe(false);
});

// The first step sends both addresses in one request and calls the home `alamatDom`; the page of
// its own sends just the home, as `alamat`.
test.each([
  ['on its own page', UplDataPersonalInformation, Endpoints.BORROWER_UPL_SAVE_DOMISILI, 'alamat'],
  ['in the first step', UplDataPersonal, Endpoints.SAVE_PERSONAL_DATA_UPL, 'alamatDom'],
])(
  'the address of the ID card takes the place of a typed one only once it is saved: %s',
  async (_, Page, path, key) => {
    await begin(COMPLETE, CASH_LOAN);
    await saveDomicile('Jalan Kenanga 3');
    await cashLoanPersonal.load();
    render(<Page />);
    fireEvent.changeText(await screen.findByLabelText('Alamat Domisili'), 'Jalan Dago 5');
    const saveAsOnCard = async () => {
      switchAddress();
      await waitFor(() => expect(screen.getByRole('switch')).toBeChecked());
      await press('SIMPAN');
    };
    // The first attempt is refused, so that the state between turning the switch and a successful
    // save can be seen.
    await answer(path, { responseStatus: 'FAILED', responseMessage: 'Belum bisa' });
    await saveAsOnCard();
    await waitFor(() => expect(modalStore.confirmationText).toBe('Belum bisa'));
    // Turning the switch off brings back the typed street, so until then it was only covered by
    // the card's address and not replaced.
    switchAddress();
    expect(await street()).toBe('Jalan Dago 5');

    await saveAsOnCard();
    await waitFor(() => expect(opened).toHaveBeenCalledWith('UPL_DATA_JOB', undefined));
    // The refused attempt is among the requests as well, hence the last one. Only now has the
    // card's street taken the place of the typed one in the store.
    expect((await requests(path)).at(-1)).toMatchObject({ [key]: 'Jalan Melati Nomor 8' });
    expect(store.streetName2).toBe('Jalan Melati Nomor 8');
  },
);

test.each([
  ['was on from the start', undefined],
  ['was turned on, and the second step saves what there was', 'Jalan Kenanga 3'],
])('the first step, waiting below, keeps what the second has saved, though its switch %s', async (_, saved) => {
  await begin(COMPLETE, CASH_LOAN);
  if (saved) await saveDomicile(saved);
  await cashLoanPersonal.load();
  render(<UplDataPersonal />);
  // In the first row the switch is on already, and a tap would turn it off. Both rows have to
  // reach the next line with it on.
  if (saved) switchAddress();
  expect(screen.getByRole('switch')).toBeChecked();
  // The second step loads and saves while the first is still mounted, as it is when one page lies
  // over the other.
  await act(async () => {
    await cashLoanDomicile.load();
    // It has opened with the switch as it was left.
    if (saved) cashLoanDomicile.draft.livesAtCard = false;
    cashLoanDomicile.draft.streetName2 = 'Jalan Kenanga 3';
    await cashLoanDomicile.save();
  });
  await press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('UPL_DATA_JOB', undefined));
  // The first step still had its switch on when the other one saved. Sending the card's address
  // now would undo that save without a word.
  expect(await requests(Endpoints.SAVE_PERSONAL_DATA_UPL)).toMatchObject([{ alamatDom: 'Jalan Kenanga 3' }]);
});

/** Corrects the ID card as its review does. */
const correct = () => act(() => cashLoanPersonal.take({ ...card, streetName: 'Jalan Melati 18' }));

// The correction comes once through the section, as from the review, and once by typing. The typed
// one has to be kept and to survive a new loading before it counts.
test.each<[when: string, correct: () => Promise<unknown>]>([
  ['before the form opens', async () => correct()],
  [
    'in the form, which he left then',
    async () => {
      render(<UplDataPersonal />);
      type('Alamat Lengkap (Sesuai KTP)', 'Jalan Melati 18');
      await settle();
      screen.unmount();
      await cashLoanPersonal.load();
    },
  ],
])("who lived at his card's address still does when the card was corrected %s", async (_, correctCard) => {
  await begin(COMPLETE, CASH_LOAN);
  await cashLoanPersonal.load();
  await correctCard();
  render(<UplDataPersonal />);
  // The saved home is still 'Jalan Melati Nomor 8' and no longer equals the card's 'Jalan Melati
  // 18'. That he lives there must therefore follow from how the two stood before the correction.
  expect(screen.getByRole('switch')).toBeChecked();
  screen.getByText(/^Perubahan belum disimpan/);
  await press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('UPL_DATA_JOB', undefined));
  const [sent] = await requests(Endpoints.SAVE_PERSONAL_DATA_UPL);
  // Both addresses go out corrected, though he has touched neither the switch nor the home.
  expect(sent).toMatchObject({ alamat: 'Jalan Melati 18', alamatDom: 'Jalan Melati 18' });
});

test('he does on the page of the home, too, while the corrected card is not saved yet', async () => {
  await begin(COMPLETE, CASH_LOAN);
  await cashLoanPersonal.load();
  correct();
  await settle();
  render(<UplDataPersonalInformation />);
  await waitFor(() => expect(screen.getByRole('switch')).toBeChecked());
  screen.getByText(/^Jalan Melati 18, RT/);
  await press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('UPL_DATA_JOB', undefined));
  // The home is saved with the corrected street even though the card itself has not been sent yet.
  expect(await requests(Endpoints.BORROWER_UPL_SAVE_DOMISILI)).toMatchObject([{ alamat: 'Jalan Melati 18' }]);
});

test('who has just said that he lives there, or that he does not, needs not say it again past the card', async () => {
  await begin(NEW, CASH_LOAN);
  await cashLoanPersonal.load();
  act(() => cashLoanPersonal.take(card));
  // The card is corrected while no form is mounted, so his choice must have outlived the page that
  // he made it on.
  const reopen = () => {
    screen.unmount();
    correct();
    render(<UplDataPersonal />);
  };
  render(<UplDataPersonal />);
  // A card that was just taken is not yet a change of his own, so the form must not call it
  // unsaved.
  expect(screen.queryByText(/^Perubahan belum disimpan/)).toBeNull();
  switchAddress();
  reopen();
  expect(screen.getByRole('switch')).toBeChecked();
  screen.getByText(/^Jalan Melati 18, RT 003/);
  switchAddress();
  reopen();
  // The same correction that kept the switch on before must not turn it on now: his last word
  // counts, in both directions.
  expect(screen.getByRole('switch')).not.toBeChecked();
});

test('a home that is a record of its own follows the corrected card, unless he lived elsewhere', async () => {
  const SAVE = Endpoints.SAVE_PERSONAL_DATA_PAYLATER;
  const HOME = Endpoints.SHOW_RESIDENCE_DATA_PAYLATER;
  const SAVE_HOME = Endpoints.SAVE_RESIDENCE_DATA_PAYLATER;
  await begin(COMPLETE, PAYLATER);
  // Typing and saving happen on two pages here: the street is entered on one, and the button of
  // the next sends it. The pause in between lets the draft be kept.
  const correctTo = async (streetName: string) => {
    screen.unmount();
    await paylaterPersonal.load();
    render(<PaylaterPersonal2 />);
    type('Alamat Lengkap (Sesuai KTP)', streetName);
    await settle();
    screen.unmount();
    render(<PaylaterPersonal3 />);
    await settle();
    await press('SIMPAN');
    await settle();
  };
  const openHome = async () => {
    screen.unmount();
    render(<DataDomicile />);
    await screen.findByRole('switch');
    await settle();
  };
  // The home is looked at once before the correction, while it still equals the card's 'Jalan
  // Melati Nomor 8'.
  render(<DataDomicile />);
  expect(await street()).toBe('Jalan Melati Nomor 8');
  await correctTo('Jalan Melati 18');
  // Now the server names another home. The page has to show that one and must not follow the card,
  // although the card was just corrected.
  await answer(HOME, { responseStatus: 'SUCCESS', data: { alamat: 'Jalan Kenanga 3' } });
  await openHome();
  expect(await street()).toBe('Jalan Kenanga 3');
  // This time the record isn't the one told above, and the home goes along with the card to 'Jalan
  // Melati 18'.
  await openHome();
  screen.getByText(/^Jalan Melati 18, RT/);

  // He looks at it and corrects the card once more, and the answer to that gets lost.
  await fault(SAVE, 'lost', undefined, 2);
  // The app can't know whether this save has reached the server. The home has to follow to 'Jalan
  // Melati 80' nonetheless.
  await correctTo('Jalan Melati 80');
  await openHome();
  screen.getByText(/^Jalan Melati 80, RT/);

  // Also when he is quicker than the line.
  screen.unmount();
  forgetMoves();
  await fault(Endpoints.SHOW_PERSONAL_DATA_PAYLATER, 'delay', 1000);
  render(<DataDomicile />);
  // Pressed at once, while the card's record is still on its way for 1000 ms. The request has to
  // carry the new street without waiting for him to see it.
  await press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalled());
  expect(await requests(SAVE_HOME)).toMatchObject([{ alamat: 'Jalan Melati 80' }]);
});

test('a domicile that was saved elsewhere since is the one that the first step shows', async () => {
  await begin(COMPLETE, CASH_LOAN);
  await cashLoanPersonal.load();
  await cashLoanDomicile.load();
  // The cash loan saves its own domicile first, so it has a version that is older than the one
  // saved next through the other section.
  await cashLoanDomicile.save();
  await settle();
  await saveDomicile('Jalan Kenanga 3');
  await cashLoanPersonal.load();
  expect(store.streetName2).toBe('Jalan Kenanga 3');
});

test.each([
  ['typed', () => type('Alamat Domisili', 'Jalan Lama 1')],
  ['said', switchAddress],
])('what was %s before the same record was saved elsewhere does not come back over it', async (_, change) => {
  await begin(COMPLETE, CASH_LOAN);
  await saveDomicile('Jalan Dago 5');
  render(<UplDataPersonalInformation />);
  await street();
  change();
  await settle();
  screen.unmount();
  // The other record is saved under another product, so the draft of the cash loan stays where it
  // is. Drafts belong to a product, while the home on the server is the same.
  beginProduct({ codeName: '', id: TRADER });
  await saveDomicile('Jalan Kenanga 3');
  beginProduct({ codeName: '', id: CASH_LOAN });
  render(<UplDataPersonalInformation />);
  // Gives a stored draft the time to come back, if it were going to; looking at once could miss
  // it.
  await wait(200);
  expect(await street()).toBe('Jalan Kenanga 3');
});

test('a saved correction is not undone by going back over the review of the ID card', async () => {
  await begin(NEW, CASH_LOAN);
  await cashLoanPersonal.load();
  await photoOf(registrationPhotosUploadStore.ktp).take({ uri: 'file:///card.jpg', width: 600, height: 400 });
  render(<KTPOCRRegistrationV2 codeName="KASVIRO_FORM" action={{ ktpData, unclear: [], places: {} }} />);
  // Earlier moves are forgotten first. Otherwise the second call would be content with the move
  // that the first has made.
  const goOn = async () => {
    forgetMoves();
    await press('SELANJUTNYA');
    await waitFor(() => expect(opened).toHaveBeenCalledWith('UPL_DATA_PERSONAL', undefined));
  };
  await press('Gunakan');
  await goOn();
  // `ktpData` has no postal code, so the one expected here was added to what was read from the
  // card.
  expect(store).toMatchObject({ streetName: card.streetName, zipCode: card.zipCode });

  // The review stays below the form that follows.
  store.streetName = 'Jalan Baru 1';
  await answer(Endpoints.SAVE_PERSONAL_DATA_UPL, { responseStatus: 'SUCCESS' });
  await cashLoanPersonal.save();
  // The review is still mounted and still holds the street as it was read. Going on from it a
  // second time must not write that over the saved one.
  await goOn();
  expect(store.streetName).toBe('Jalan Baru 1');
});

test('a slow first opening of the bank form takes nothing from the second', async () => {
  await begin(NEW, TRADER);
  await fault(Endpoints.BORROWER_UPL_SHOW_DATA_BANK, 'delay', 800);
  render(<DataBank />);
  // The second page may open only once the first request is out, so that the delay falls on that
  // one and the second is answered quickly.
  await waitFor(async () => expect(await requests(Endpoints.BORROWER_UPL_SHOW_DATA_BANK)).toHaveLength(1));
  screen.unmount();
  render(<DataBank />);
  await screen.findByRole('button', { name: /^Nama Bank, BANK PRAVENKO/ });
  fireEvent.changeText(screen.getByLabelText('Nomor Rekening'), '0012345678');
  // 900 ms outlast the delay of 800: the first answer has come by now, and neither the bank nor
  // the typed number may have changed.
  await wait(900);
  screen.getByRole('button', { name: /^Nama Bank, BANK PRAVENKO/ });
  expect(store).toMatchObject({ bankNameVal: expect.any(Number), accountNumber: '0012345678' });
});

test('a slow first opening of the contacts leaves the list of the second alone', async () => {
  await begin(COMPLETE, TRADER);
  await fault(Endpoints.BORROWER_SHOW_KERABAT, 'delay', 500);
  render(<DataFamily />);
  await waitFor(async () => expect(await requests(Endpoints.BORROWER_SHOW_KERABAT)).toHaveLength(1));
  screen.unmount();
  render(<DataFamily />);
  // Removing one contact leaves two. Were the late answer of the first opening to replace the
  // list, there would be three again.
  await press(/^Hapus Kontak, Sri Wahyuni/);
  await wait(600);
  expect(dataKerabatStore.listKontak).toHaveLength(2);
});

test('a contact that was removed and not saved is there again at the next opening', async () => {
  await begin(COMPLETE, TRADER);
  render(<DataFamily />);
  await press(/^Hapus Kontak, Sri Wahyuni/);
  expect(dataKerabatStore.listKontak).toHaveLength(2);
  // The pause gives a draft the time to be kept, if a removal made one. The contact has to be back
  // all the same.
  await settle();
  screen.unmount();
  render(<DataFamily />);
  await screen.findByRole('button', { name: /^Hapus Kontak, Sri Wahyuni/ });
});
