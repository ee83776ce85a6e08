import { fireEvent, render, screen } from '@testing-library/react-native';
import { createPersonalStore } from '../../core/createStore';
import { emptyContacts } from '../../core/stores/dataKerabatStore';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { begin } from '../../testApp';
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
