import { RouterDirector } from '../../core/navigation/RouterDirector';
import { dataKerabatStore } from '../../core/stores/dataKerabatStore';
import {
  AddContactPage,
  BankPage,
  bankSection,
  business,
  ContactsPage,
  createContacts,
  createSection,
  domicile,
  personalData,
  SectionPage,
} from '../../features/registration';
import * as fields from '../../features/registration/fields';
import * as pages from '../../features/registration/pages';
import { postAPIEncrypt, postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

/** The phone-credit trader's own sections. The others are also the cash loan's. */

export const personal = createSection({
  ...personalData,
  rows: { ...personalData.rows, kodeReferral: { load: 'referralCode' } },
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_PERSONAL_DATA],
  save: [postAPIEncrypt, Endpoints.BORROWER_SAVE_PERSONAL_DATA],
});

const bank = bankSection({
  load: [postAPIEncrypt, Endpoints.BORROWER_UPL_SHOW_DATA_BANK],
  save: [postAPIEncrypt, Endpoints.BORROWER_UPL_SAVE_DATA_BANK],
  locks: ['accountNumber'],
});

const contacts = createContacts({
  store: dataKerabatStore,
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_KERABAT],
  save: [postAPIEncryptV2, Endpoints.BORROWER_SAVE_KERABAT],
  least: 1,
  most: 100,
});

const CHECKLIST = 'REGISTRATION_BORROWER_NAVIGATOR';
const toChecklist = () => RouterDirector(CHECKLIST);

export const DataPersonal1 = () => (
  <SectionPage {...pages.person} section={personal} back={toChecklist} next="BORROWER_DATA_PERSONAL_2" />
);

export const DataPersonal2 = () => (
  <SectionPage {...pages.cardAddress} section={personal} next="BORROWER_DATA_PERSONAL_3" />
);

const job = [
  fields.heading('form_job'),
  fields.occupation(),
  fields.nationality,
  fields.cardValidity,
  fields.taxNumber,
];

export const DataPersonal3 = () => (
  <SectionPage section={personal} fields={job} saves next={CHECKLIST} filled="card_filled" />
);

export const DataBusiness1 = () => (
  <SectionPage
    title="borrowerPedagangPulsaDataUsahaHeader"
    section={business}
    fields={fields.business()}
    saves
    next={CHECKLIST}
  />
);

export const OnBoardingBorrowerDataAlamat = () => (
  <SectionPage {...pages.domicile} section={domicile} next={CHECKLIST} />
);

export const DataBank = () => <BankPage section={bank} next={CHECKLIST} />;

export const DataFamily = () => (
  <ContactsPage contacts={contacts} add="BORROWER_DATA_KERABAT_ADD_LIST" next={CHECKLIST} />
);

export const DataAddFamily = () => <AddContactPage contacts={contacts} />;
