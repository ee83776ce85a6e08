/*
 * Draws the list of contacts and the page that adds one. Both ask inProgress while rendering, so
 * they work on the same contacts as long as the product stays the same.
 */
import { productInProgress } from '../../core/productInProgress';
import { dataKerabatStore } from '../../core/stores/dataKerabatStore';
import { AddContactPage, ContactsPage, cashLoanContacts, createContacts } from '../../features/registration';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

/**
 * With least at 1, saving an empty list is refused with a message that names this number.
 */
const trader = createContacts({
  store: dataKerabatStore,
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_KERABAT],
  save: [postAPIEncryptV2, Endpoints.BORROWER_SAVE_KERABAT],
  least: 1,
  most: 100,
});

/** One checklist serves both products. */
const inProgress = () => (productInProgress().codeName === 'KASVIRO_FORM' ? cashLoanContacts : trader);

export const DataFamily1 = () => (
  <ContactsPage contacts={inProgress()} add="BORROWER_DATA_KERABAT_ADD_LIST" next="REGISTRATION_BORROWER_NAVIGATOR" />
);

export const DataKerabatAddList = () => <AddContactPage contacts={inProgress()} />;
