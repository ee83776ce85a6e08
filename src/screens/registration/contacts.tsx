import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { dataKerabatStore } from '../../core/stores/dataKerabatStore';
import { AddContactPage, ContactsPage, createContacts } from '../../features/registration';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

const shared = {
  store: dataKerabatStore,
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_KERABAT],
  save: [postAPIEncryptV2, Endpoints.BORROWER_SAVE_KERABAT],
} as const;

const trader = createContacts({ ...shared, least: 1, most: 100 });
const cashLoan = createContacts({
  ...shared,
  least: 3,
  most: 4,
  oneFriend: true,
  tracks: status => appsFlyerTrackStatus('ksv_reg_family_contact', status),
});

/** One checklist serves both products. */
function inProgress() {
  const { borrowerLoanProductCode: code, productCodeHolvira } = borrowerGlobalStore;
  return code && code === productCodeHolvira ? cashLoan : trader;
}

export const DataFamily1 = () => (
  <ContactsPage contacts={inProgress()} add="BORROWER_DATA_KERABAT_ADD_LIST" next="REGISTRATION_BORROWER_NAVIGATOR" />
);

export const DataKerabatAddList = () => <AddContactPage contacts={inProgress()} />;
