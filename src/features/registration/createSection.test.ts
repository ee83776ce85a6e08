/*
 * Checks how a section joins the server's record, the confirmed ID card and what was typed, in a
 * store that the sections of several products share. The usual path is to sign in, `open` a
 * section, change it with `type` or `take`, and open it again, which reads the draft back from the
 * phone. `fault` sets what the backend answers, so that a load can bring news, closed values or
 * none. Drafts are written with a delay: `settle` has to come before a look at the kept draft, and
 * at the end of a test it lets a pending one be written.
 */
import { runInAction } from 'mobx';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { keepDraft, keptDraft } from '../../core/drafts';
import { forgetInMemory } from '../../core/personalData';
import { beginProduct } from '../../core/productInProgress';
import { onBoardingBorrowerStore as store } from '../../core/stores/onBoardingBorrowerStore';
import { postAPIEncrypt } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { personal as paylater } from '../../screens/paylater/registration';
import { personal as trader } from '../../screens/trader/registration';
import { fault, requests } from '../../testApp';
import { cashLoanPersonal } from '../cashLoan/personal';
import { createSection } from './createSection';

const CASH_LOAN = 11;
const TRADER = 12;
const PAYLATER = 13;
const FARMING = 14;
/**
 * Its street and mother's name land in the same store fields as those of the cash loan, so only
 * the product keeps the drafts apart.
 */
const farming = createSection({
  name: 'personal',
  draft: store,
  rows: { streetName: 'alamat', motherName: 'motherMaidenName' },
  load: [postAPIEncrypt, Endpoints.SHOW_PERSONAL_AGRICULTURE_DATA],
  save: [postAPIEncrypt, Endpoints.SAVE_PERSONAL_AGRICULTURE_DATA],
});

const open = async (product: number, section: Pick<typeof farming, 'load'>) => {
  beginProduct({ codeName: '', id: product });
  await section.load();
};
/** Typed text is kept a moment later. */
const settle = () => new Promise(resolve => setTimeout(resolve, 500));
/**
 * Does what a form does: the store holds what a save sends, while `edited` marks it as unsent and
 * starts the writing of the draft. The wait of 500 ms outlasts the reaction's delay of 300.
 */
const type = async ({ edited }: Pick<typeof farming, 'edited'>, field: 'streetName' | 'motherName', text: string) => {
  runInAction(() => {
    edited.set(field, text);
    store[field] = text;
  });
  await settle();
};

test('what was typed for one product stays apart from what another one loads into the same store', async () => {
  await signInToTestBackend('081200000013');
  await open(CASH_LOAN, cashLoanPersonal);
  await type(cashLoanPersonal, 'streetName', 'Jalan Baru 1');
  await open(FARMING, farming);
  expect(store.streetName).not.toBe('Jalan Baru 1');
  await type(farming, 'motherName', 'Ani');

  // The street comes from the cash loan's own draft, the mother's name from its server record:
  // "Ani" belongs to farming.
  await open(CASH_LOAN, cashLoanPersonal);
  expect(store).toMatchObject({ streetName: 'Jalan Baru 1', motherName: 'Sri Wahyuni' });
  await settle();
  expect(await keptDraft(String(CASH_LOAN), 'personal')).toMatchObject({ typed: { streetName: 'Jalan Baru 1' } });
  expect(await keptDraft(String(FARMING), 'personal')).toMatchObject({ typed: { motherName: 'Ani' } });
});

test('a confirmed card comes back with what was typed since, and counts again when it is taken anew', async () => {
  await signInToTestBackend('081200000001');
  await open(CASH_LOAN, cashLoanPersonal);
  cashLoanPersonal.take({ streetName: 'JL. MELATI', rt: '003' });
  await type(cashLoanPersonal, 'streetName', 'Jalan Baru 1');
  await open(FARMING, farming);
  await open(CASH_LOAN, cashLoanPersonal);
  expect(store).toMatchObject({ streetName: 'Jalan Baru 1', rt: '003' });
  // The server may have taken the card over by itself, in its own letters.
  const data = { alamat: 'Jl. Melati', rt: '003', isEditable: 'TRUE' };
  // This street differs from the typed one, but it is the card's, which the draft keeps beside the
  // typed text; so it is no news that would drop "Jalan Baru 1".
  await fault(Endpoints.SHOW_PERSONAL_DATA_UPL, 'answer', { responseStatus: 'SUCCESS', data }, 2);
  await open(CASH_LOAN, cashLoanPersonal);
  expect(store).toMatchObject({ streetName: 'Jalan Baru 1', rt: '003' });
  // Another street than on the card taken last, so it replaces even what was typed. `rt` isn't on
  // this card and stays.
  cashLoanPersonal.take({ streetName: 'JL. ASEM' });
  await open(CASH_LOAN, cashLoanPersonal);
  expect(store).toMatchObject({ streetName: 'JL. ASEM', rt: '003' });
  await settle();
});

/**
 * A whole address, as its parts are taken together or not at all.
 */
const place = {
  province: 'Jawa Barat',
  city: 'Kota Bandung',
  subDistrict: 'Coblong',
  village: 'Dago',
  zipCode: '40135',
};

test('a card that is confirmed once more fills what is empty by now, and takes nothing else back', async () => {
  await signInToTestBackend('081200000001');
  const card = { ktp: '3273024503900002', placeOfBirth: 'BANDUNG', religion: 'ISLAM', religionVal: 1, ...place };
  await open(CASH_LOAN, cashLoanPersonal);
  cashLoanPersonal.take(card);
  await type(cashLoanPersonal, 'motherName', 'Ani');
  // His home was saved at another product since.
  const data = { namaIbuDom: 'Siti', agama: 'KATOLIK', isEditable: 'TRUE' };
  await fault(Endpoints.SHOW_PERSONAL_DATA_UPL, 'answer', { responseStatus: 'SUCCESS', data });
  await open(CASH_LOAN, cashLoanPersonal);
  // The news drops the kept draft as a whole, also the fields that the answer doesn't mention.
  expect([store.ktp, store.placeOfBirth, store.village]).toEqual(['', '', '']);
  // The section still remembers this card, so only empty fields are filled. The religion's id is
  // empty too, but the card's 1 belongs to "ISLAM" and would contradict "KATOLIK".
  cashLoanPersonal.take(card);
  // The id is found by its name.
  expect(store).toMatchObject({ ...card, motherName: 'Siti', religion: 'KATOLIK', religionVal: '' });
  await settle();
});

const other = { ...place, village: 'Cipaganti', zipCode: '40131' };

test.each([
  ['begun to choose: the card’s comes whole', { province: 'Banten', city: 'Kota Serang', village: '' }, place],
  ['chosen: it stays', other, other],
])('a card is confirmed once more over a place that he has %s', async (_, chosen, expected) => {
  await signInToTestBackend('081200000001');
  await open(CASH_LOAN, cashLoanPersonal);
  cashLoanPersonal.take(place);
  // Goes into the store alone, so the outcome hangs on what stands there. The empty village makes
  // the first place incomplete, and its province and city give way as well.
  runInAction(() => Object.assign(store, chosen));
  cashLoanPersonal.take(place);
  expect(store).toMatchObject(expected);
  await settle();
});

test('a confirmed card replaces closed values, too, which stay closed, also after a restart', async () => {
  await signInToTestBackend('081200000001');
  // "FALSE" closes the fields that have a value, such as the name.
  const data = { nama: 'CITRA', tglLahir: 1, alamat: 'Jalan Lama 1', isEditable: 'FALSE' };
  await fault(Endpoints.BORROWER_SHOW_PERSONAL_DATA, 'answer', { responseStatus: 'SUCCESS', data }, 3);
  const card = { name: 'CITRA MAHARANI', dateSelectedMillis: 636_570_000_000 };
  await open(TRADER, trader);
  trader.take(card);
  // A closed field's new value must not get into `edited`, which would open it for typing.
  const isTaken = () => {
    expect(store).toMatchObject({ ...card, streetName: 'Jalan Lama 1' });
    expect([trader.isLocked('name'), trader.edited.has('name')]).toEqual([true, false]);
  };
  isTaken();
  // Forgetting empties the section's memory, so the draft has to be on the phone by then.
  await settle();
  forgetInMemory();
  await signInToTestBackend('081200000001');
  await open(TRADER, trader);
  isTaken();
  await fault(Endpoints.BORROWER_SAVE_PERSONAL_DATA, 'answer', { responseStatus: 'SUCCESS' });
  await trader.save();
  expect(await requests(Endpoints.BORROWER_SAVE_PERSONAL_DATA)).toMatchObject([{ nama: 'CITRA MAHARANI' }]);
  // The save was accepted, so nothing unsent lies over the server's answer any more, which still
  // has the old name.
  await open(TRADER, trader);
  expect(store.name).toBe('CITRA');
});

// On 4 March these hours are the midnights that begin 5 March in zones 7, 7.5 and 9 hours ahead of
// UTC. Each must give the phone's own midnight of that day.
test.each([17, 16.5, 15])('a birthday is the day that began at %d hours UTC the day before', async hour => {
  await signInToTestBackend('081200000001');
  // Phones read midnights of old years by today's clocks: late on the day before, as here.
  const data = { tglLahir: Date.UTC(1990, 2, 4) + hour * 3_600_000, isEditable: 'FALSE' };
  await fault(Endpoints.BORROWER_SHOW_PERSONAL_DATA, 'answer', { responseStatus: 'SUCCESS', data });
  await open(TRADER, trader);
  expect(store.dateSelectedMillis).toBe(new Date(1990, 2, 5).getTime());
});

test.each([0, '0'])('a photo with the id %j is none, and a new one is taken', async idFotoKtp => {
  await signInToTestBackend('081200000001');
  const data = { idFotoKtp, isEditable: 'FALSE' };
  await fault(Endpoints.BORROWER_SHOW_PERSONAL_DATA, 'answer', { responseStatus: 'SUCCESS', data }, 2);
  await open(TRADER, trader);
  trader.take({ idFotoKtp: 20_001 });
  await settle();
  await open(TRADER, trader);
  // "FALSE" closes only what is filled: with 0 read as empty, the photo stays open and the kept id
  // fills it.
  expect([store.idFotoKtp, trader.isLocked('idFotoKtp')]).toEqual([20_001, false]);
});

test.each([
  [CASH_LOAN, cashLoanPersonal, Endpoints.SHOW_PERSONAL_DATA_UPL, Endpoints.SAVE_PERSONAL_DATA_UPL],
  [PAYLATER, paylater, Endpoints.SHOW_PERSONAL_DATA_PAYLATER, Endpoints.SAVE_PERSONAL_DATA_PAYLATER],
])(
  'a referral code that was saved before goes along with the next save: product %i',
  async (id, section, load, save) => {
    await signInToTestBackend('081200000001');
    await fault(load, 'answer', { responseStatus: 'SUCCESS', data: { referralCode: 'KLV-12/ab' } });
    await open(id, section);
    // Nothing was typed, so the code can only come from the loaded answer.
    await section.save();
    expect(await requests(save)).toMatchObject([{ referralCode: 'KLV-12/ab' }]);
  },
);

test('what an earlier version of the app kept is there again', async () => {
  await signInToTestBackend('081200000001');
  // This draft has neither the `over` nor the `card` that `keep` writes today.
  await keepDraft(String(CASH_LOAN), 'personal', { taken: { rt: '003' }, typed: { streetName: 'Jalan Baru 1' } });
  await open(CASH_LOAN, cashLoanPersonal);
  expect(store.streetName).toBe('Jalan Baru 1');
  await settle();
});

test('what was typed after a save whose answer got lost counts, whether the server has saved it or not', async () => {
  await signInToTestBackend('081200000013');
  await open(FARMING, farming);
  await type(farming, 'streetName', 'Jalan Baru 1');
  await fault(Endpoints.SAVE_PERSONAL_AGRICULTURE_DATA, 'lost', undefined, 2);
  // The section no longer knows what the server has, but the typed street stays unsent.
  expect((await farming.save()).kind).toBe('none');
  await type(farming, 'streetName', 'Jalan Baru 12');
  const data = { alamat: 'Jalan Baru 1', isEditable: 'TRUE' };
  // The server did save the first text. The draft was written while the record was unknown, so
  // this answer must not pass for news and replace the longer street.
  await fault(Endpoints.SHOW_PERSONAL_AGRICULTURE_DATA, 'answer', { responseStatus: 'SUCCESS', data });
  await open(FARMING, farming);
  expect(store.streetName).toBe('Jalan Baru 12');
  await settle();
});
