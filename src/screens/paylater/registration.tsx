import { RouterDirector } from '../../core/navigation/RouterDirector';
import { AddContactPage, BankPage, ContactsPage, checkAge, SectionPage } from '../../features/registration';
import * as fields from '../../features/registration/fields';
import { postAPIEncrypt } from '../../network/clients';
import { bank, contacts, domicile, employment, personal } from './sections';

const CHECKLIST = 'PAYLATER_REGISTRATION_NAVIGATOR';
const toChecklist = () => RouterDirector(CHECKLIST);

export const DataPersonal1 = () => (
  <SectionPage
    title="register_as_borrower"
    section={personal}
    fields={[...fields.identity, fields.bloodType]}
    back={toChecklist}
    asks={checkAge(postAPIEncrypt)}
    line="next_address"
    next="BORROWER_PAYLATER_DATA_PERSONAL_2"
  />
);

export const DataPersonal2 = () => (
  <SectionPage
    title="register_as_borrower"
    section={personal}
    fields={[
      fields.heading('form_card_address'),
      fields.plainStreet,
      fields.postalCode(),
      fields.religion,
      fields.maritalStatus,
    ]}
    line="next_household"
    next="BORROWER_PAYLATER_DATA_PERSONAL_3"
  />
);

export const DataPersonal3 = () => (
  <SectionPage
    title="register_as_borrower"
    section={personal}
    fields={[
      fields.heading('form_job'),
      fields.occupation(),
      fields.nationality,
      fields.optionalCardValidity,
      fields.referralCode,
    ]}
    saves
    next={CHECKLIST}
  />
);

export const DataDomicile = () => (
  <SectionPage
    title="register_as_borrower"
    section={domicile}
    fields={[
      fields.heading('form_domicile'),
      fields.domicileAddress(),
      fields.residence,
      fields.lengthOfStay,
      fields.education,
      fields.motherName,
    ]}
    loads
    saves
    next={CHECKLIST}
  />
);

export const DataEmployee1 = () => (
  <SectionPage
    title="LABEL_GLOBAL_COMPLETE_YOUR_DATA"
    section={employment}
    fields={[fields.heading('form_company'), ...fields.company]}
    line="next_office"
    next="PAYLATER_DATA_EMPLOYEE_2"
  />
);

export const DataEmployee2 = () => (
  <SectionPage
    title="LABEL_GLOBAL_COMPLETE_YOUR_DATA"
    section={employment}
    fields={[fields.heading('form_office'), ...fields.office]}
    line="next_position"
    next="PAYLATER_DATA_EMPLOYEE_3"
  />
);

export const DataEmployee3 = () => (
  <SectionPage
    title="LABEL_GLOBAL_COMPLETE_YOUR_DATA"
    section={employment}
    fields={[fields.heading('form_position'), ...fields.position]}
    saves
    next={CHECKLIST}
  />
);

export const DataBank = () => <BankPage section={bank} next={CHECKLIST} />;

export const DataFamily = () => (
  <ContactsPage contacts={contacts} back={toChecklist} add="PAYLATER_ADD_DATA_FAMILY" next={CHECKLIST} />
);

export const AddDataFamily = () => <AddContactPage contacts={contacts} />;
