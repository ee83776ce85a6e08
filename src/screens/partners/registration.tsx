import { RouterDirector } from '../../core/navigation/RouterDirector';
import { AddContactPage, BankPage, ContactsPage, SectionPage } from '../../features/registration';
import * as fields from '../../features/registration/fields';
import { bank, contacts, personal } from './sections';

const CHECKLIST = 'OMBREVIX_REGISTRATION_NAVIGATOR';

export const OmbrevixDataPersonal1 = () => (
  <SectionPage
    title="register_as_borrower"
    section={personal}
    fields={fields.identity}
    back={() => RouterDirector(CHECKLIST)}
    line="next_address"
    next="OMBREVIX_DATA_PERSONAL_2"
  />
);

export const OmbrevixDataPersonal2 = () => (
  <SectionPage
    title="register_as_borrower"
    section={personal}
    fields={[
      fields.heading('form_card_address'),
      fields.street(),
      fields.regions(),
      fields.religion,
      fields.maritalStatus,
    ]}
    line="next_job"
    next="OMBREVIX_DATA_PERSONAL_3"
  />
);

export const OmbrevixDataPersonal3 = () => (
  <SectionPage
    title="register_as_borrower"
    section={personal}
    fields={[fields.heading('form_job'), fields.occupation(), fields.nationality, fields.taxNumber]}
    saves
    next={CHECKLIST}
  />
);

export const OmbrevixDataBank = () => <BankPage section={bank} next={CHECKLIST} />;

export const OmbrevixDataFamily1 = () => (
  <ContactsPage contacts={contacts} add="OMBREVIX_DATA_FAMILY_ADD_LIST" next={CHECKLIST} />
);

export const OmbrevixDataFamilyAddList = () => <AddContactPage contacts={contacts} />;
