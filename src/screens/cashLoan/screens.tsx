/*
 * Shows three steps of the registration, domicile, job and bank, each opening the next by its
 * route and the last one opening the contacts. The sections come from `./sections`, which wraps
 * the shared ones: saving the domicile also updates the draft of the first step.
 */
import { BankPage, personalAddress, SectionPage } from '../../features/registration';
import * as fields from '../../features/registration/fields';
import { HeaderUPL, nextStep, steps } from './HeaderUPL';
import { bank, domicile, job } from './sections';

export const UplDataPersonalInformation = () => (
  <SectionPage
    title="UPL_DATA_DATA_PERSONAL_INFORMATION_2"
    look="white"
    showHomeButton={false}
    section={domicile}
    fields={[steps('PERSONAL_INFORMATION_DATA_TITLE'), fields.domicileAddress(personalAddress), ...fields.household]}
    loads
    saves
    line={nextStep('UPL_DATA_DATA_JOB_2')}
    next="UPL_DATA_JOB"
  />
);

/**
 * `loads` runs the wrapped `load` of `job`, which also reports 'on employee data' to marketing.
 * Using `employment` directly would lose that event.
 */
export const UplDataJob = () => (
  <SectionPage
    title="UPL_DATA_DATA_JOB_2"
    look="white"
    section={job}
    fields={[
      steps('PERSONAL_EMPLOYMENT_DATA_TITLE'),
      fields.companyName,
      fields.industry,
      fields.salary,
      fields.payDay,
      fields.heading('form_office'),
      fields.officeStreet,
      fields.postalCode(),
      fields.officePhone,
      fields.heading('form_position'),
      fields.jobTitle,
      fields.employmentStatus,
      fields.lengthOfWork,
    ]}
    alerts
    loads
    saves
    line={nextStep('UPL_DATA_DATA_BANK_2')}
    next="UPL_DATA_BANK"
  />
);

/**
 * The wrapped section again matters here, as its `load` reports 'on bank data'.
 */
export const UplDataBank = () => (
  <BankPage
    title="UPL_DATA_DATA_BANK_2"
    look="white"
    section={bank}
    picks
    top={<HeaderUPL here="PERSONAL_BANK_DATA_TITLE" />}
    line={nextStep('UPL_DATA_DATA_CONTACTS_2')}
    next="UPL_DATA_CONTACTS"
  />
);
