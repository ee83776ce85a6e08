import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createPersonalStore } from '../../core/createStore';
import { keptDraft } from '../../core/drafts';
import { forgetInMemory } from '../../core/personalData';
import { emptyContacts } from '../../core/stores/dataKerabatStore';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { answer, begin, fault, requests } from '../../testApp';
import { ContactsPage } from './ContactsPage';
import { createContacts } from './createContacts';

const createProduct = () =>
  createContacts({
    store: createPersonalStore(emptyContacts),
    load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_KERABAT],
    save: [postAPIEncryptV2, Endpoints.BORROWER_SAVE_KERABAT],
    least: 1,
    most: 3,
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
  expect([one.store.name, other.store.name]).toEqual(['Dedi', '']);
});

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
  return product.store.listKontak.map(({ name, isEditable: isOpen }) => (isOpen ? name : `${name}, closed`));
}

test('contacts that were added and not saved are there again, also after a restart', async () => {
  await begin('12', 11);
  const product = createProduct();
  await open(product, [ani]);
  product.add(budi);
  product.add(cici);
  product.remove(product.store.listKontak[1] as never);
  await waitFor(async () => expect(await keptDraft('11', 'contacts')).toMatchObject({ contacts: [ani, cici] }));
  forgetInMemory();
  await begin('12', 12);
  expect(await open(createProduct(), [ani])).toEqual(['Ani']);
  await begin('12', 11);
  expect(await open(product, [ani], 'FALSE')).toEqual(['Ani, closed', 'Cici']);
  await answer(Endpoints.BORROWER_SAVE_KERABAT, { responseStatus: 'SUCCESS' });
  await product.send();
  expect(await requests(Endpoints.BORROWER_SAVE_KERABAT)).toMatchObject([{ contacts: [ani, cici] }]);
  expect(await open(product, [ani])).toEqual(['Ani']);
});

test.each<[what: string, change: (product: ReturnType<typeof createProduct>) => void, since: Contact[], flag?: string]>(
  [
    ['the server has another one since', product => product.add(cici), [ani]],
    ['one was only deleted', product => product.remove(product.store.listKontak[0] as never), [ani, budi]],
    [
      'the server has closed one that was deleted',
      product => {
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
  expect(await open(product, [ani, budi])).toEqual(['Ani', 'Budi']);
});

test('one that was added after a save whose answer got lost is there again, whether the server has the others or not', async () => {
  await begin('12', 11);
  const product = createProduct();
  await open(product, [ani]);
  product.add(budi);
  await fault(Endpoints.BORROWER_SAVE_KERABAT, 'drop', undefined, 2);
  await product.send();
  product.add(cici);
  expect(await open(product, [ani])).toEqual(['Ani', 'Budi', 'Cici']);
  expect(await open(product, [ani, budi])).toEqual(['Ani', 'Budi', 'Cici']);
});
