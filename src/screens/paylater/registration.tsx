import { RouterDirector } from '../../core/navigation/RouterDirector';
import { AddContactPage, BankPage, ContactsPage, checkAge, SectionPage } from '../../features/registration';
import * as pages from '../../features/registration/pages';
import { postAPIEncrypt } from '../../network/clients';
import { bank, contacts, domicile, employment, personal } from './sections';

const CHECKLIST = 'PAYLATER_REGISTRATION_NAVIGATOR';
const toChecklist = () => RouterDirector(CHECKLIST);

export const DataPersonal1 = () => (
  <SectionPage
    {...pages.person}
    section={personal}
    asks={checkAge(postAPIEncrypt)}
    back={toChecklist}
    next="BORROWER_PAYLATER_DATA_PERSONAL_2"
  />
);

const address = pages.cardAddressByCode();

export const DataPersonal2 = () => (
  <SectionPage {...address} section={personal} next="BORROWER_PAYLATER_DATA_PERSONAL_3" />
);

export const DataPersonal3 = () => <SectionPage {...pages.restOfCard} section={personal} next={CHECKLIST} />;

export const DataDomicile = () => <SectionPage {...pages.domicile} section={domicile} loads next={CHECKLIST} />;

export const DataEmployee1 = () => (
  <SectionPage {...pages.company} section={employment} next="PAYLATER_DATA_EMPLOYEE_2" />
);

export const DataEmployee2 = () => (
  <SectionPage {...pages.office} section={employment} next="PAYLATER_DATA_EMPLOYEE_3" />
);

export const DataEmployee3 = () => <SectionPage {...pages.position} section={employment} next={CHECKLIST} />;

export const DataBank = () => <BankPage section={bank} next={CHECKLIST} />;

export const DataFamily = () => (
  <ContactsPage contacts={contacts} back={toChecklist} add="PAYLATER_ADD_DATA_FAMILY" next={CHECKLIST} />
);

export const AddDataFamily = () => <AddContactPage contacts={contacts} />;
