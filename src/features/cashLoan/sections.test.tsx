/*
 * Plays through the first two steps of the cash loan's registration, which both hold the home
 * address, and checks that what is typed in one turns up in the other. The steps are rendered for
 * real and left without saving, at once or after a restart. The requests sent and the fields shown
 * then tell which address won. Drafts are written with a delay, so the tests wait with settle()
 * wherever a draft has to be in storage before they go on.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import type { ComponentType } from 'react';
import { forgetInMemory } from '../../core/personalData';
import { beginProduct } from '../../core/productInProgress';
import { onBoardingBorrowerStore as store } from '../../core/stores/onBoardingBorrowerStore';
import { Endpoints as E } from '../../network/endpoints';
import { UplDataPersonal, UplDataPersonalInformation } from '../../screens/cashLoan/registration';
import { begin, opened, press, requests, type } from '../../testApp';
import { domicile as traderDomicile } from '../registration';
import { cashLoanPersonal } from './personal';
import { domicile } from './sections';

// Both the first and the second step ask where he lives.

const [COMPLETE, OTHER] = ['13', '07'];
/**
 * The trader's product stands for any other way of saving the same borrower's home.
 */
const [CASH_LOAN, TRADER] = [11, 12];

/** Typed text is kept a moment later. */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 500)));
/**
 * The first step's section is loaded before it is rendered. The switch appearing is the sign that
 * the form can be used.
 */
const open = async (Step: ComponentType) => {
  if (Step === UplDataPersonal) await cashLoanPersonal.load();
  render(<Step />);
  await screen.findByRole('switch');
};
/**
 * The old step is unmounted first, so that its fields aren't found in place of the new one's.
 */
const goTo = async (Step: ComponentType) => {
  screen.unmount();
  await open(Step);
};
/**
 * Read at once, so the step must be open already; street() waits for its field.
 */
const sameAsCard = () => screen.getByRole('switch', { name: 'Domisili sesuai KTP' });
const street = async () => (await screen.findByLabelText('Alamat Domisili')).props.value;

/** Into the first step, where he has lived at his card's address so far. */
async function typeHome() {
  await begin(COMPLETE, CASH_LOAN, 'KASVIRO_FORM');
  await open(UplDataPersonal);
  fireEvent.press(sameAsCard());
  type('Alamat Domisili', 'Jalan Baru 9');
  type('Nama Ibu Kandung', 'Kartini');
  // The first step has a postcode for the card and one for the home; the home's is the last.
  fireEvent.changeText(screen.getAllByLabelText('Kode Pos').at(-1) as never, '40131');
  // The village wasn't typed: it follows from the postcode a moment later, and leaving earlier
  // would keep an incomplete address.
  await waitFor(() => expect(store.village2).toBe('Cipaganti'));
}

/** As another product or phone does. */
async function saveElsewhere(streetName2: string) {
  // Both products share one store, so the trader's save changes the server's record and the store
  // alike. The cash loan is made the product in progress again at the end.
  beginProduct({ codeName: '', id: TRADER });
  await traderDomicile.load();
  const place = { province2: 'Jawa Barat', city2: 'Kota Bandung', subDistrict2: 'Coblong', village2: 'Dago' };
  runInAction(() => Object.assign(store, { ...place, streetName2, rt2: '1', rw2: '2', zipCode2: '40135' }));
  runInAction(() => Object.assign(store, { motherName: 'Siti' }));
  expect(await traderDomicile.save()).toMatchObject({ status: 'SUCCESS' });
  beginProduct({ codeName: 'KASVIRO_FORM', id: CASH_LOAN });
}

async function restart(account = COMPLETE) {
  // Without the wait the last typing might not be stored yet, and would be lost with the memory.
  await settle();
  forgetInMemory();
  await begin(account, CASH_LOAN, 'KASVIRO_FORM');
}

test.each([
  ['at once', async () => {}],
  ['after a restart', restart],
])(
  'a new home that was typed into the first step and not saved is there in the second, which files it: %s',
  async (_, meanwhile) => {
    await typeHome();
    await meanwhile();
    await goTo(UplDataPersonalInformation);
    expect(await street()).toBe('Jalan Baru 9');
    // The second step says that it shows something unsaved, though it was typed in the first.
    await screen.findByText(/^Perubahan belum disimpan/);
    await settle();
    await press('SIMPAN');
    await waitFor(() => expect(opened).toHaveBeenCalledWith('UPL_DATA_JOB', undefined));
    // One request carries the whole home, including the mother's name, which was typed in the
    // first step too.
    expect(await requests(E.BORROWER_UPL_SAVE_DOMISILI)).toMatchObject([
      { alamat: 'Jalan Baru 9', kodePos: '40131', kelurahan: 'Cipaganti', namaIbu: 'Kartini' },
    ]);
    await open(UplDataPersonal);
    expect(await street()).toBe('Jalan Baru 9');
    // Saving in the second step also settles the first, which no longer speaks of unsaved changes.
    expect(screen.queryByText(/^Perubahan belum disimpan/)).toBeNull();
  },
);

// A draft gives way to a newer saved address, and doesn't pass to another account.
test.each([
  ['a newer one was saved elsewhere', () => saveElsewhere('Jalan Kenanga 3'), 'Jalan Kenanga 3'],
  ['somebody else uses the phone', () => restart(OTHER), 'Jalan Melati Nomor 8'],
])('it is not when %s', async (_, meanwhile, home) => {
  await typeHome();
  await settle();
  await meanwhile();
  await goTo(UplDataPersonalInformation);
  // While the switch is on, the home's own street isn't there to be read.
  if (screen.getByRole('switch').props['aria-checked']) fireEvent.press(sameAsCard());
  expect(await street()).toBe(home);
});

test("that he lives at his card's address goes along, and what he says in the second step since counts there", async () => {
  await begin(COMPLETE, CASH_LOAN, 'KASVIRO_FORM');
  // Gives him a home that differs from the card's, so that the switch starts off and the press
  // below turns it on.
  await saveElsewhere('Jalan Kenanga 3');
  await open(UplDataPersonal);
  fireEvent.press(sameAsCard());
  await goTo(UplDataPersonalInformation);
  await waitFor(() => expect(sameAsCard()).toBeChecked());
  // Now it is turned off again in the second step, and this later word has to outlive the restart.
  fireEvent.press(sameAsCard());
  type('Alamat Domisili', 'Jalan Dago 5');
  await restart();
  await goTo(UplDataPersonalInformation);
  expect(await street()).toBe('Jalan Dago 5');
});

// The draft has been seen by the second step, which must not hold on to it once the first step
// takes it back.
test.each([
  ['typed back', async () => {}],
  ['typed back and saved', () => press('SIMPAN')],
])('a new home that was only seen in the second step, and %s in the first, is nowhere any more', async (_, end) => {
  await begin(COMPLETE, CASH_LOAN, 'KASVIRO_FORM');
  await saveElsewhere('Jalan Kenanga 3');
  await open(UplDataPersonal);
  type('Alamat Domisili', 'Jalan Baru 9');
  await goTo(UplDataPersonalInformation);
  expect(await street()).toBe('Jalan Baru 9');
  await settle();
  await goTo(UplDataPersonal);
  type('Alamat Domisili', 'Jalan Kenanga 3');
  await end();
  await settle();
  // Asked of the section itself, as a leftover draft might not show on screen.
  expect(await domicile.isLeftUnsaved()).toBe(false);
  await goTo(UplDataPersonalInformation);
  expect(await street()).toBe('Jalan Kenanga 3');
});

// The first step's draft holds the address and a referral code. Saving the second step may end the
// address part alone, whether the street is put back to the saved one or changed to a third.
test.each([
  ['put back', 'Jalan Kenanga 3'],
  ['corrected', 'Jalan Dago 5'],
])('after a restart, a new home that was %s in the second step is over, and nothing else', async (_, home) => {
  await begin(COMPLETE, CASH_LOAN, 'KASVIRO_FORM');
  await saveElsewhere('Jalan Kenanga 3');
  await open(UplDataPersonal);
  type('Alamat Domisili', 'Jalan Baru 9');
  type('Kode Referral (Opsional)', 'MELATI7');
  await restart();
  await goTo(UplDataPersonalInformation);
  type('Alamat Domisili', home);
  await press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalledWith('UPL_DATA_JOB', undefined));
  await goTo(UplDataPersonalInformation);
  expect(await street()).toBe(home);
  await goTo(UplDataPersonal);
  await settle();
  expect(await street()).toBe(home);
  // The code was never saved, so it can only come from the draft that survived.
  expect(screen.getByLabelText('Kode Referral (Opsional)').props.value).toBe('MELATI7');
});

// The title uses the first two values; the other two are the step where the switch is pressed and
// what happens between the saves.
test.each([
  ['the first step', 'at once', UplDataPersonal, async () => {}],
  ['the second', 'at once', UplDataPersonalInformation, async () => {}],
  ['the second', 'after a restart', UplDataPersonalInformation, restart],
])(
  "who says in %s that he doesn't live at his card's new address stays where he is, when he saves the second first: %s",
  async (_step, _when, Step, meanwhile) => {
    await begin(COMPLETE, CASH_LOAN, 'KASVIRO_FORM');
    await open(UplDataPersonal);
    // Only the card's street changes, from number 8 to 18. As long as the switch is on, the home
    // would follow it.
    type('Alamat Lengkap (Sesuai KTP)', 'Jalan Melati 18');
    await settle();
    if (Step !== UplDataPersonal) await goTo(Step);
    await waitFor(() => expect(sameAsCard()).toBeChecked());
    fireEvent.press(sameAsCard());
    if (Step === UplDataPersonal) await goTo(UplDataPersonalInformation);
    // Turning the switch off brings back the home as it was before the card's new address.
    expect(await street()).toBe('Jalan Melati Nomor 8');
    await press('SIMPAN');
    await waitFor(() => expect(opened).toHaveBeenCalledWith('UPL_DATA_JOB', undefined));
    await meanwhile();
    await goTo(UplDataPersonal);
    expect(await street()).toBe('Jalan Melati Nomor 8');
    await press('SIMPAN');
    await waitFor(async () => expect(await requests(E.SAVE_PERSONAL_DATA_UPL)).toHaveLength(1));
    const [sent] = await requests(E.SAVE_PERSONAL_DATA_UPL);
    // The first step, saved last, sends the new card address beside the old home and doesn't
    // overwrite one with the other.
    expect(sent).toMatchObject({ alamat: 'Jalan Melati 18', alamatDom: 'Jalan Melati Nomor 8' });
  },
);
