import { RouterDirector } from '../../core/navigation/RouterDirector';
import { AddContactPage, BankPage, ContactsPage, SectionPage } from '../../features/registration';
import * as fields from '../../features/registration/fields';
import * as pages from '../../features/registration/pages';
import { bank, contacts, personal } from './sections';

const CHECKLIST = 'OMBREVIX_REGISTRATION_NAVIGATOR';

export const OmbrevixDataPersonal1 = () => (
  <SectionPage
    {...pages.person}
    fields={fields.identity}
    section={personal}
    back={() => RouterDirector(CHECKLIST)}
    next="OMBREVIX_DATA_PERSONAL_2"
  />
);

export const OmbrevixDataPersonal2 = () => (
  <SectionPage {...pages.cardAddress} section={personal} next="OMBREVIX_DATA_PERSONAL_3" />
);

const job = [fields.heading('form_job'), fields.occupation(), fields.nationality, fields.taxNumber];

export const OmbrevixDataPersonal3 = () => <SectionPage section={personal} fields={job} saves next={CHECKLIST} />;

export const OmbrevixDataBank = () => <BankPage section={bank} next={CHECKLIST} />;

export const OmbrevixDataFamily1 = () => (
  <ContactsPage contacts={contacts} add="OMBREVIX_DATA_FAMILY_ADD_LIST" next={CHECKLIST} />
);

export const OmbrevixDataFamilyAddList = () => <AddContactPage contacts={contacts} />;
