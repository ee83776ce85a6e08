/*
 * Runs the contact list of a registration against simulated server answers, partly through its
 * store alone and partly through the page. Most cases load a list, change it, and then load or
 * save again, to pin down which unsaved changes survive a restart, a lost answer or a newer list
 * on the server. An answer has to be set before the call that uses it, and begin comes before a
 * product is loaded or shown.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createPersonalStore } from '../../core/createStore';
import { keptDraft } from '../../core/drafts';
import { forgetInMemory } from '../../core/personalData';
import { emptyContacts } from '../../core/stores/dataKerabatStore';
import { modalStore } from '../../core/stores/modalStore';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { answer, begin, choose, fault, opened, press, requests, type } from '../../testApp';
import { ContactsPage } from './ContactsPage';
import { createContacts } from './createContacts';

/**
 * Each call makes a store of its own, so two products share nothing in memory. One to three
 * contacts are asked for; oneFriend adds the limit on friends.
 */
const createProduct = (rules: { oneFriend?: true } = {}) =>
  createContacts({
    store: createPersonalStore(emptyContacts),
    load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_KERABAT],
    save: [postAPIEncryptV2, Endpoints.BORROWER_SAVE_KERABAT],
    least: 1,
    most: 3,
    ...rules,
  });

test('a half-typed contact stays with its product', async () => {
  const [one, other] = [createProduct(), createProduct()];
  await begin('12', 11);
  render(<ContactsPage contacts={one} next="DASHBOARD_BORROWER" />);
  fireEvent.changeText(await screen.findByLabelText('Nama Kontak'), 'Dedi');
  screen.unmount();
  await begin('12', 12, 'PREPAID_RESELLER_FORM');
  render(<ContactsPage contacts={other} next="DASHBOARD_BORROWER" />);
  expect(await screen.findByLabelText('Nama Kontak')).toHaveDisplayValue('');
  // Checks the stores too: the first still holds the name while the second page is open.
  expect([one.store.name, other.store.name]).toEqual(['Dedi', '']);
});

/**
 * The numbers end in 100, 101 and 102, as equal ones would be refused. All three are friends,
 * which is fine only without oneFriend.
 */
const [ani, budi, cici] = ['Ani', 'Budi', 'Cici'].map((name, index) => ({
  name,
  contactNo: `08120000010${index}`,
  relationship: 'Teman',
})) as [Contact, Contact, Contact];
type Contact = { name: string; contactNo: string; relationship: string };

/** The server has these; gives who is on the list that opens, and who may be deleted. */
async function open(product: ReturnType<typeof createProduct>, contacts: Contact[], isEditable = 'TRUE') {
  await answer(Endpoints.BORROWER_SHOW_KERABAT, { responseStatus: 'SUCCESS', data: { contacts, isEditable } });
  await product.fill();
  // Puts the lock into the name, so that one comparison covers both who is listed and who can be
  // deleted.
  return product.store.listKontak.map(({ name, isEditable: isOpen }) => (isOpen ? name : `${name}, closed`));
}

test('contacts that were added and not saved are there again, also after a restart', async () => {
  await begin('12', 11);
  const product = createProduct();
  await open(product, [ani]);
  product.add(budi);
  product.add(cici);
  // Index 1 is Budi: Ani came from the server, and Budi and Cici were added behind her.
  product.remove(product.store.listKontak[1] as never);
  // The draft is written some time after the change. Forgetting the memory before it is stored
  // would lose Cici.
  await waitFor(async () => expect(await keptDraft('11', 'contacts')).toMatchObject({ contacts: [ani, cici] }));
  forgetInMemory();
  await begin('12', 12);
  // The draft belongs to 11, so 12 sees only what the server has.
  expect(await open(createProduct(), [ani])).toEqual(['Ani']);
  await begin('12', 11);
  // The server has closed its own contact meanwhile. Cici isn't there yet, so she comes back and
  // stays open.
  expect(await open(product, [ani], 'FALSE')).toEqual(['Ani, closed', 'Cici']);
  await answer(Endpoints.BORROWER_SAVE_KERABAT, { responseStatus: 'SUCCESS' });
  await product.send();
  expect(await requests(Endpoints.BORROWER_SAVE_KERABAT)).toMatchObject([{ contacts: [ani, cici] }]);
  // The successful save has ended the draft: with only Ani in the answer, Cici doesn't return.
  expect(await open(product, [ani])).toEqual(['Ani']);
});

test.each<[what: string, change: (product: ReturnType<typeof createProduct>) => void, since: Contact[], flag?: string]>(
  [
    ['the server has another one since', product => product.add(cici), [ani]],
    ['one was only deleted', product => product.remove(product.store.listKontak[0] as never), [ani, budi]],
    [
      'the server has closed one that was deleted',
      product => {
        // A deletion can't be repeated on a closed list, so the whole draft goes, and Cici with
        // it.
        product.remove(product.store.listKontak[0] as never);
        product.add(cici);
      },
      [ani, budi],
      'FALSE',
    ],
  ],
)('the list is that of the server where %s', async (_what, change, since, flag = 'TRUE') => {
  await begin('12', 11);
  const product = createProduct();
  await open(product, [ani, budi]);
  change(product);
  const expected = since.map(({ name }) => (flag === 'TRUE' ? name : `${name}, closed`));
  expect(await open(product, since, flag)).toEqual(expected);
  // The draft is dropped for good: it doesn't come back even when the server gives the first list
  // again.
  expect(await open(product, [ani, budi])).toEqual(['Ani', 'Budi']);
});

test('one that was added after a save whose answer got lost is there again, whether the server has the others or not', async () => {
  await begin('12', 11);
  const product = createProduct();
  await open(product, [ani]);
  product.add(budi);
  await fault(Endpoints.BORROWER_SAVE_KERABAT, 'drop', undefined, 2);
  // Sent before Cici is added, so the save in doubt holds only Ani and Budi.
  await product.send();
  product.add(cici);
  expect(await open(product, [ani])).toEqual(['Ani', 'Budi', 'Cici']);
  // Now the save did arrive. Budi is on the server and in the draft, yet is listed once.
  expect(await open(product, [ani, budi])).toEqual(['Ani', 'Budi', 'Cici']);
});

test('who deletes a contact and types the new number, looks elsewhere and comes back, saves the new one alone', async () => {
  const data = { contacts: [ani, budi], isEditable: 'TRUE' };
  await begin('12', 11);
  await answer(Endpoints.BORROWER_SAVE_KERABAT, { responseStatus: 'SUCCESS' });
  const product = createProduct();
  const openPage = async () => {
    await answer(Endpoints.BORROWER_SHOW_KERABAT, { responseStatus: 'SUCCESS', data });
    render(<ContactsPage contacts={product} next="UPL_DATA_PHOTOS" />);
    await screen.findByLabelText('Nama Kontak');
  };
  // What was typed gets 400 ms to be stored before the page goes, since the memory is cleared
  // right after. Inside act, updates in that time are applied too.
  const leave = async () => {
    await act(() => new Promise(resolve => setTimeout(resolve, 400)));
    screen.unmount();
  };
  await openPage();
  await press('Hapus Kontak, Ani');
  type('Nama Kontak', 'Ani');
  type('Nomor Kontak', cici.contactNo);
  await leave();
  forgetInMemory();
  await begin('12', 11);
  await openPage();
  // The field can be there before the draft has filled it, hence the wait.
  await waitFor(() => expect(screen.getByLabelText('Nama Kontak')).toHaveDisplayValue('Ani'));
  await choose(/^Hubungan dengan Kontak/, 'Orang Tua');
  await press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalledTimes(1));
  const changed = { ...ani, contactNo: cici.contactNo, relationship: 'Orang Tua' };
  // Ani's old entry is gone and the new one stands at the end: from Ani, Budi to Budi, Ani with
  // the number ending in 102.
  expect(await requests(Endpoints.BORROWER_SAVE_KERABAT)).toMatchObject([{ contacts: [budi, changed] }]);
});

const UNSAVED = /^Perubahan belum disimpan/;

/** The page on which contacts are typed above their list, with this one typed in full. */
async function typeContact(contacts: Contact[], { name, contactNo, relationship }: Contact) {
  await begin('12', 11);
  const data = { contacts, isEditable: 'TRUE' };
  await answer(Endpoints.BORROWER_SHOW_KERABAT, { responseStatus: 'SUCCESS', data });
  await answer(Endpoints.BORROWER_SAVE_KERABAT, { responseStatus: 'SUCCESS' });
  render(<ContactsPage contacts={createProduct({ oneFriend: true })} next="UPL_DATA_PHOTOS" />);
  await screen.findByLabelText('Nama Kontak');
  // Shows that the notice seen at the end comes from the typing and not from loading.
  expect(screen.queryByText(UNSAVED)).toBeNull();
  type('Nama Kontak', name);
  type('Nomor Kontak', contactNo);
  // Half-typed, it isn't waited for.
  expect(screen.queryByText(UNSAVED)).toBeNull();
  await choose(/^Hubungan dengan Kontak/, relationship);
  // getByText throws when nothing matches, so this line is a check as well.
  screen.getByText(UNSAVED);
}
const mother = { name: 'Dewi', contactNo: '081200000109', relationship: 'Orang Tua' };

test('a contact that was typed in full and not added is saved with the others', async () => {
  await typeContact([], mother);
  // None on the list and one typed in full already make the least of 1.
  expect(screen.queryByText(/Tambahkan 1 kontak lagi/)).toBeNull();
  await press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalledTimes(1));
  expect(await requests(Endpoints.BORROWER_SAVE_KERABAT)).toMatchObject([{ contacts: [mother] }]);
  expect(screen.getByLabelText('Nama Kontak')).toHaveDisplayValue('');
  expect(screen.queryByText(UNSAVED)).toBeNull();
});

test.each<[what: string, contacts: Contact[], typed: Contact, message: string]>([
  ['is on the list', [budi], { ...mother, contactNo: budi.contactNo }, 'Kontak tidak boleh ada yang sama'],
  ['is a second friend', [ani], { ...mother, relationship: 'Teman' }, 'Kontak teman hanya diperbolehkan 1 saja'],
  [
    'is one too many',
    [1, 2, 3, 4].map(digit => ({ ...mother, contactNo: `08130000000${digit}` })),
    mother,
    'Maksimal kontak terpenuhi. Hapus satu dari daftar, atau kosongkan isian kontak ini.',
  ],
])("one that can't be added, as it %s, is not left out without a word", async (_, contacts, typed, message) => {
  // Each row breaks one rule: a number that is taken, a second friend under oneFriend, or a list
  // that is already over the limit of 3.
  await typeContact(contacts, typed);
  await press('SIMPAN');
  // The refusal may come as a dialog or as text on the page; either one ends the wait.
  await waitFor(() => expect([modalStore.confirmationText, screen.queryByText(message)]).not.toEqual(['', null]));
  if (modalStore.confirmationText) expect(modalStore.confirmationText).toBe(message);
  expect(await requests(Endpoints.BORROWER_SAVE_KERABAT)).toEqual([]);
  // Emptying the name is enough for the typed contact to be left out, though number and
  // relationship still stand. The list then goes as it was, even with four on it.
  type('Nama Kontak', '');
  await press('SIMPAN');
  await waitFor(() => expect(opened).toHaveBeenCalledTimes(1));
  expect(await requests(Endpoints.BORROWER_SAVE_KERABAT)).toMatchObject([{ contacts }]);
});

test('a changed list is unsaved until the server has it, and while nobody knows', async () => {
  await begin('12', 11);
  const product = createProduct();
  await open(product, [ani, budi]);
  expect(product.isUnsaved()).toBe(false);
  const [first] = product.store.listKontak as [never];
  act(() => product.remove(first));
  expect(product.isUnsaved()).toBe(true);
  await fault(Endpoints.BORROWER_SAVE_KERABAT, 'lost', undefined, 2);
  await product.send();
  // The same two people as at the start, but the lost save may have left the server with Budi
  // alone. So the list counts as unsaved until a save is answered.
  product.add(ani);
  expect(product.isUnsaved()).toBe(true);
  await answer(Endpoints.BORROWER_SAVE_KERABAT, { responseStatus: 'SUCCESS' });
  await product.send();
  expect(product.isUnsaved()).toBe(false);
});
