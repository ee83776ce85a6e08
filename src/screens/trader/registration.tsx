import { RouterDirector } from '../../core/navigation/RouterDirector';
import { AddContactPage, BankPage, business, ContactsPage, domicile, SectionPage } from '../../features/registration';
import * as fields from '../../features/registration/fields';
import * as pages from '../../features/registration/pages';
import { bank, contacts, personal } from './sections';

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
